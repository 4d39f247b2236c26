import type { Node } from '../../../../engine';
import { foldArms, talk, wave } from '../../../../people/movements/basics';
import { fidget, shiver } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { steam } from '../../../../props/effects/clouds';
import { snow } from '../../../../props/effects/water';
import { bed } from '../../../../props/furniture/bed';
import { chestOfDrawers } from '../../../../props/furniture/cabinets';
import { table } from '../../../../props/furniture/tables';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { behindSwipe, Cast, type ClueAct, type ClueLevel, cluesBy, tellSituation } from '../shared';
import { CLUES } from './lines';
import { DOCTOR, LOOKS } from './looks';
import art from './pictures';

const cast = new Cast(LOOKS, art);
const clue = cluesBy(CLUES);
const thing = (name: keyof typeof CLUES & keyof typeof art) => picture(name, art[name]);

function stage(name: '饭桌' | '房间' | '街头' | '病房', situation: string): SceneSet {
  const set = sceneSet(name, art[name], { far: [760, 0.95], near: [1140, 1.24] });
  tellSituation(set, situation);
  return set;
}

export function supper(level: ClueLevel): ClueAct {
  const set = stage('饭桌', '老周发现，家里的钱越来越少了。');
  const chest = set.stand(chestOfDrawers('柜子'), 500, 770);
  const father = cast.enter(set, '老周', 310, 1040).loop(foldArms);
  const wife = cast.enter(set, '妻子', 690, 1040).loop(fidget);
  const board = set.stand(table('桌子', { scale: 0.8 }), 500, 1140);
  const things: Node[] = [
    set.put(thing('白水面'), 540, 980, board),
    set.put(thing('空首饰盒'), 500, 526, chest),
    set.put(thing('创可贴'), 672, 920, wife),
    set.put(thing('止痛药'), 430, 984, board),
  ];
  return level.layer(set, {
    title: '钱去哪儿了',
    tip: '从左到右：老周、妻子',
    answer: ['点击白水面', '点击空首饰盒', '点击妻子的手', '点击桌上的药瓶'],
    heads: cast.heads(father, wife),
    clues: things.map((found) => clue(found)),
  });
}

export function daughtersRoom(level: ClueLevel): ClueAct {
  const set = stage('房间', '女儿也变了，天天半夜才回家。');
  const chest = set.stand(chestOfDrawers('书柜', { colour: '#f4b8b8' }), 690, 780);
  const father = cast.enter(set, '老周', 320, 1100).loop(talk);
  const daughter = cast.enter(set, '女儿', 660, 1120).loop(fidget);
  const diary = set.put(thing('日记'), 690, 636, chest);
  const act = level.layer(set, {
    title: '女儿的秘密',
    tip: '从左到右：老周、女儿。抽屉可以向下滑开',
    answer: ['点击碎了的存钱罐', '点击空琴盒', '点击女儿的头发', '下滑抽屉，点击日记'],
    speakers: [father, daughter],
    heads: cast.heads(father, daughter),
    clues: [
      clue(set.put(thing('碎存钱罐'), 490, 1080)),
      clue(set.put(thing('空琴盒'), 510, 680)),
      cast.faceClue('剪短的头发', daughter, CLUES.剪短的头发),
      clue(diary),
    ],
  });
  behindSwipe(act, diary, set.area('抽屉', 610, 600, 160, 110), 'DOWN', () => chest.upper.open());
  return act;
}

export function street(level: ClueLevel): ClueAct {
  const set = stage('街头', '他一路跟到了火车站门口。');
  snow(set.put(group('雪', { width: 1000, height: 800 }), 500, 640), { lasting: true, scale: 0.6 });
  const father = cast.enter(set, '老周', 320, 790).loop(shiver);
  const wife = cast.enter(set, '妻子', 690, 1000).loop(wave);
  const daughter = cast.enter(set, '女儿', 300, 1140).loop(shiver);
  const oven = set.put(thing('红薯炉'), 520, 900);
  steam(oven, { lasting: true, silent: true, y: 110 });
  return level.layer(set, {
    title: '深夜的街头',
    tip: '从左到右：老周、女儿、妻子',
    answer: ['点击红薯炉', '点击钱盒', '点击作业本', '点击妻子的脸'],
    speakers: [father, daughter, wife],
    heads: cast.heads(father, daughter, wife),
    clues: [
      clue(oven),
      clue(set.put(thing('钱盒'), 650, 1096)),
      clue(set.put(thing('作业本'), 450, 1100)),
      cast.faceClue('冻红的脸', wife, CLUES.冻红的脸, () => void wife.loop(shiver)),
    ],
  });
}

export function ward(level: ClueLevel) {
  const set = stage('病房', '他把娘俩叫到跟前，抬起了手……');
  const cot = set.stand(
    bed('病床', { colour: '#dce4ec', quiltColour: '#a8d0e8', scale: 0.9 }),
    410,
    790,
  );
  const doctor = set.stand(person('医生', DOCTOR, { active: false }), 680, 750).face('left');
  const father = cast.enter(set, '老周', 330, 1140);
  const daughter = cast.enter(set, '女儿', 490, 1150).face('left');
  const wife = cast.enter(set, '妻子', 660, 1150);
  const act = level.layer(set, {
    title: '一家人',
    tip: '从左到右：老周、女儿、妻子',
    answer: ['点击诊断书', '点击缴费单', '点击床上的小提琴', '点击全家福'],
    speakers: [father, daughter, wife],
    heads: cast.heads(father, daughter, wife),
    clues: [
      clue(set.put(thing('诊断书'), 280, 420)),
      clue(set.put(thing('缴费单'), 430, 420)),
      clue(set.put(thing('小提琴'), 490, 680, cot)),
      clue(set.put(thing('全家福'), 660, 350)),
    ],
  });
  return { act, father, daughter, wife, doctor };
}
