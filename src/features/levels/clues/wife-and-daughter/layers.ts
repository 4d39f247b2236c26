import type { Picture } from '../../../../engine';
import { fixedTo, held, inFarHand } from '../../../../people/look';
import { cry, foldArms, sitOn, talk, wave } from '../../../../people/movements/basics';
import { eat } from '../../../../people/movements/chores';
import { fidget, shiver } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { scarf } from '../../../../people/wardrobe/accessories';
import { coat, pyjamas, slippers } from '../../../../people/wardrobe/modern';
import { bowl, fan } from '../../../../people/wardrobe/things';
import { steam } from '../../../../props/effects/clouds';
import { notes } from '../../../../props/effects/signs';
import { snow } from '../../../../props/effects/water';
import { bed } from '../../../../props/furniture/bed';
import { chestOfDrawers } from '../../../../props/furniture/cabinets';
import { stool } from '../../../../props/furniture/seats';
import { table } from '../../../../props/furniture/tables';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { sparkle } from '../../../../ui/sparkle';
import {
  behindSwipe,
  Cast,
  type ClueAct,
  type ClueLevel,
  cluesBy,
  handTo,
  tellSituation,
} from '../shared';
import backdrops from './backdrops.pictures';
import { CLUES } from './lines';
import { DOCTOR, LOOKS } from './looks';
import { coolOff, fiddle, hideHands } from './movements';
import art from './pictures';

const cast = new Cast(LOOKS, art);
const clue = cluesBy(CLUES);

/** A clue of that name, with the picture of another one while nobody has looked. */
const thing = (name: keyof typeof CLUES & keyof typeof art, shown: Picture = art[name]) =>
  picture(name, shown);

function stage(name: keyof typeof backdrops, situation: string): SceneSet {
  const set = sceneSet(name, backdrops[name], { far: [780, 1], near: [1120, 1.26] });
  tellSituation(set, situation);
  return set;
}

/** Two at the table, one bowl of noodles, and nobody says a word. */
export function supper(level: ClueLevel): ClueAct {
  const set = stage('饭桌', '老周发现，家里的钱越来越少了。');
  const chest = set.stand(chestOfDrawers('柜子'), 510, 800);
  set.stand(stool('老周的凳子'), 300, 1018);
  set.stand(stool('妻子的凳子'), 700, 1018);
  const father = cast.enter(set, '老周', 300, 1020).starts(sitOn()).loop(foldArms);
  const wife = cast.enter(set, '妻子', 700, 1020).starts(sitOn()).loop(fidget);
  const board = set.stand(table('桌子', { scale: 1.1 }), 500, 1130);
  const noodles = set.put(thing('白水面'), 566, 926, board);
  const casket = set.put(thing('空首饰盒', art.首饰盒), 510, 530, chest);
  const plaster = set.put(thing('创可贴'), 664, 900, wife);
  const pills = set.put(thing('止痛药'), 410, 918, board);
  return level.layer(set, {
    title: '钱去哪儿了',
    tip: '从左到右：老周、妻子',
    answer: ['点击白水面', '点击首饰盒', '点击妻子的手', '点击桌上的药瓶'],
    heads: cast.heads(father, wife),
    clues: [
      clue(noodles, () => {
        handTo(father, noodles, inFarHand(bowl()));
        father.mood('sad').loop(eat);
      }),
      { ...clue(casket, art.空首饰盒), icon: art.空首饰盒 },
      clue(plaster, () => {
        plaster.active = false;
        wife.mood('scared').loop(hideHands);
      }),
      clue(pills, art.倒出的药),
    ],
  });
}

/** What she loved most is gone, and she won't say why. */
export function daughtersRoom(level: ClueLevel): ClueAct {
  const set = stage('房间', '女儿也变了，天天半夜才回家。');
  set.stand(bed('床', { colour: '#f4e0d0', quiltColour: '#f08ca8', scale: 0.8 }), 350, 830);
  const chest = set.stand(chestOfDrawers('书柜', { colour: '#f4b8b8' }), 722, 800);
  const father = cast.enter(set, '老周', 300, 1070).loop(talk);
  const daughter = cast.enter(set, '女儿', 690, 1090).loop(fidget);
  const diary = set.put(thing('日记'), 722, 640, chest);
  const piggy = set.put(thing('碎存钱罐'), 500, 1070);
  const violinCase = set.put(thing('空琴盒', art.琴盒), 560, 810);
  const act = level.layer(set, {
    title: '女儿的秘密',
    tip: '从左到右：老周、女儿',
    answer: ['点击碎了的存钱罐', '点击琴盒', '点击女儿的头发', '下滑抽屉，点击日记'],
    speakers: [father, daughter],
    heads: cast.heads(father, daughter),
    clues: [
      clue(piggy, art.最后一毛),
      { ...clue(violinCase, art.空琴盒), icon: art.空琴盒 },
      cast.faceClue('剪短的头发', daughter, CLUES.剪短的头发, () => {
        daughter.hold(fan()).loop(coolOff);
      }),
      { ...clue(diary, art.翻开的日记), icon: art.翻开的日记 },
    ],
  });
  behindSwipe(act, diary, set.area('抽屉', 642, 590, 160, 120), 'DOWN', () => chest.upper.open());
  return act;
}

/** He hides behind a letter box, and sees his family sell sweet potatoes in the snow. */
export function street(level: ClueLevel): ClueAct {
  const set = stage('街头', '他一路跟到了火车站门口。');
  snow(set.put(group('雪', { width: 1000, height: 800 }), 500, 640), { lasting: true, scale: 0.6 });
  const father = cast.enter(set, '老周', 430, 810).loop(shiver);
  set.put(picture('邮筒', art.邮筒), 414, 780, father);
  const wife = cast.enter(set, '妻子', 720, 970).loop(wave);
  wife.wear(coat('#c8606c'), scarf('#f8d468'), fixedTo('face', art.冻红));
  set.stand(stool('小凳子', { scale: 0.8 }), 270, 1098);
  const daughter = cast.enter(set, '女儿', 270, 1100).starts(sitOn(46)).loop(shiver);
  daughter.wear(coat('#f0b040'), scarf('#6c9ce0'));
  const oven = set.put(thing('红薯炉'), 580, 940);
  steam(oven, { lasting: true, silent: true, y: 120 });
  const till = set.put(thing('钱盒'), 700, 1080);
  const homework = set.put(thing('作业本'), 410, 1050);
  return level.layer(set, {
    title: '深夜的街头',
    tip: '从左到右：女儿、老周、妻子',
    answer: ['点击红薯炉', '点击钱盒', '点击作业本', '点击妻子的脸'],
    speakers: [father, daughter, wife],
    heads: cast.heads(father, daughter, wife),
    clues: [
      clue(oven, art.旺火炉),
      { ...clue(till, art.零钱), icon: art.零钱 },
      clue(homework, art.写完的作业),
      cast.faceClue('冻红的脸', wife, CLUES.冻红的脸, () => {
        wife.loop(shiver);
        father.loop(cry);
      }),
    ],
  });
}

/** He sits on the bed in pyjamas, and they stand before him. */
export function ward(level: ClueLevel) {
  const set = stage('病房', '他把娘俩叫到跟前，抬起了手……');
  const cot = set.stand(bed('病床', { colour: '#dce4ec', quiltColour: '#a8d0e8' }), 400, 920);
  const doctor = set.stand(person('医生', DOCTOR, { active: false }), 1100, 830).face('left');
  const father = cast.enter(set, '老周', 400, 930).starts(sitOn(70));
  father.takeOff('over').wear(pyjamas('#a8c4e0'), slippers('#88a8c8'));
  const daughter = cast.enter(set, '女儿', 528, 1040).face('left');
  const wife = cast.enter(set, '妻子', 710, 1090);
  const diagnosis = set.put(thing('诊断书'), 262, 830, cot);
  const bill = set.put(thing('缴费单'), 720, 416);
  const violin = set.put(thing('小提琴'), 320, 1070);
  const photo = set.put(thing('全家福'), 530, 400);
  const act = level.layer(set, {
    title: '一家人',
    tip: '从左到右：老周、女儿、妻子',
    answer: ['点击枕头边的诊断书', '点击墙上的缴费单', '点击地上的小提琴', '点击全家福'],
    speakers: [father, daughter, wife],
    heads: cast.heads(father, daughter, wife),
    clues: [
      clue(diagnosis, art.加油),
      clue(bill, art.交齐了),
      clue(violin, () => {
        handTo(daughter, violin, inFarHand(held(art.小提琴)));
        daughter.face('right').loop(fiddle);
        notes(daughter, { lasting: true, silent: true });
      }),
      clue(photo, () => sparkle(photo)),
    ],
  });
  return { act, set, father, daughter, wife, doctor };
}
