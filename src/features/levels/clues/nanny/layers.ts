import { glide } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { fixedTo, held, inFarHand } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { foldArms, give, point, sitOn, talk, wave } from '../../../../people/movements/basics';
import { browse, drink, eat } from '../../../../people/movements/chores';
import { clap, fidget, sleep, startle, think } from '../../../../people/movements/feelings';
import { belt } from '../../../../people/wardrobe/basics';
import { cup } from '../../../../people/wardrobe/things';
import { cat } from '../../../../props/animals/cat';
import { steam } from '../../../../props/effects/clouds';
import { sleep as snores } from '../../../../props/effects/signs';
import { diningTable } from '../../../../props/furniture/dining-table';
import { chair, stool } from '../../../../props/furniture/seats';
import { table } from '../../../../props/furniture/tables';
import { wardrobe } from '../../../../props/furniture/wardrobe';
import { swaying } from '../../../../props/idling';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import {
  behindSwipe,
  Cast,
  type ClueAct,
  type ClueLevel,
  cluesBy,
  handTo,
  spotOver,
  standing,
  tellSituation,
  turnInto,
} from '../shared';
import backdrops from './backdrops.pictures';
import { CLUES } from './lines';
import { LOOKS } from './looks';
import art from './pictures';

const PURPLE = '#c890f0';
const FUR = '#f08838';

const cast = new Cast(LOOKS, art);
const clue = cluesBy(CLUES);
const thing = (name: keyof typeof art) => picture(name, art[name]);

function stage(name: keyof typeof backdrops, situation: string): SceneSet {
  const set = sceneSet(name, backdrops[name], { far: [780, 1], near: [1120, 1.26] });
  tellSituation(set, situation);
  return set;
}

/** What gives her away in the end. */
const FOX_EARS = fixedTo('head', art.狐狸耳朵, 'head');

/** Too weak to sit up: the head sinks towards the table. */
const slump: Movement = {
  length: 3,
  keys: {
    0: { mood: 'dizzy', lean: 30, head: 22, near: [30, -50], far: [60, -46], farInFront: true },
    1.5: { lean: 34, head: 26 },
  },
};

/** She stands in the open door, and only the cat and the wife have their doubts. */
export function hallway(level: ClueLevel) {
  const set = stage('玄关', '家里来了一位不要工资的保姆。');
  const tail = swaying(set.put(thing('尾巴'), 740, 880), 8, 0.7);
  const nanny = cast.enter(set, '保姆', 660, 960).loop(wave);
  const wife = cast.enter(set, '妻子', 468, 800).loop(think);
  const husband = cast.enter(set, '丈夫', 290, 1010).loop(clap);
  const kitten = set.stand(cat('猫咪', {}, { scale: 0.7 }), 350, 1110).loop('sleep');
  const suitcase = set.put(thing('皮箱'), 516, 960);
  const resume = set.put(thing('简历'), 516, 974, suitcase);
  const prints = set.put(thing('爪印'), 650, 1070, set.backdrop);
  const trail = set.put(forLater(picture('更多爪印', art.爪印)), 730, 980, set.backdrop);
  const act = level.layer(set, {
    title: '新来的保姆',
    tip: '留意猫、地面和保姆的身后',
    answer: ['把三个头像拖到人影上', '点击猫', '点击尾巴', '点击简历', '点击地上的爪印'],
    speakers: [nanny, wife, husband],
    heads: cast.heads(husband, wife, nanny),
    clues: [
      {
        name: '炸毛的猫',
        icon: art.炸毛的猫,
        spot: spotOver(kitten, '猫'),
        line: CLUES.炸毛的猫,
        // It hides behind her.
        after: () => void kitten.runTo(set.at(400, 0).x, set.at(0, 796).y),
      },
      clue(tail, () => {
        tail.active = false;
        nanny.wear(belt(FUR));
      }),
      clue(resume, art.录用),
      clue(prints, () => show(trail)),
    ],
  });
  return { act, kitten };
}

/** Chicken for three; only one bowl smokes in purple. */
export function dinner(level: ClueLevel) {
  const set = stage('餐厅', '三天后，家里的饭桌变了样。');
  const nanny = cast.enter(set, '保姆', 500, 880).loop(give);
  set.stand(chair('丈夫的椅子'), 300, 1018);
  set.stand(chair('妻子的椅子').face('left'), 700, 1018);
  const husband = cast.enter(set, '丈夫', 300, 1020).starts(sitOn()).become({ body: 'thin' });
  const wife = cast.enter(set, '妻子', 700, 1020).starts(sitOn()).loop(fidget);
  husband.mood('tired').loop(eat);
  const board = set.stand(diningTable('桌子', { colour: '#f8ecd8' }), 500, 1130);
  const chicken = set.put(thing('全鸡宴'), 450, 920, board);
  const soup = set.put(thing('紫色的汤'), 626, 950, board);
  const smoke = steam(soup, { lasting: true, silent: true, colour: PURPLE, scale: 0.6 });
  const feather = set.put(thing('鸡毛'), 584, 668, nanny);
  const act = level.layer(set, {
    title: '奇怪的晚饭',
    tip: '看看桌上的菜，和每个人的脸',
    answer: [
      '把三个头像拖到人影上',
      '点击烧鸡',
      '点击紫色的汤',
      '点击丈夫的脸',
      '点击保姆嘴边的鸡毛',
    ],
    speakers: [nanny, wife, husband],
    heads: cast.heads(husband, nanny, wife),
    clues: [
      clue(chicken, art.啃光了),
      clue(soup, () => {
        smoke.stop();
        turnInto(soup, art.空碗);
        wife.hold(cup(PURPLE)).loop(drink);
      }),
      cast.faceClue('丈夫的脸', husband, CLUES.丈夫的脸, () => {
        husband.takeOff('farHand').loop(sleep);
        snores(husband, { lasting: true, silent: true });
      }),
      clue(feather, () => {
        glide(feather, 1.4, { ...set.at(590, 850), angle: 200 }, 'sineInOut');
      }),
    ],
  });
  const faint = () => void wife.takeOff('hand').loop(slump);
  return { act, wife, faint };
}

/** The master has his stall between two lanes of a city that never sleeps. */
export function bridge(level: ClueLevel): ClueAct {
  const set = stage('天桥', '妻子醒来，连夜跑上了天桥。');
  set.stand(stool('凳子'), 660, 1000);
  const priest = cast.enter(set, '道士', 660, 1002).starts(sitOn(50)).loop(foldArms);
  const wife = cast.enter(set, '妻子', 300, 1080).loop(talk);
  const stall = set.stand(diningTable('摊子', { colour: '#d83c3c', scale: 0.84 }), 570, 1120);
  const mirror = set.put(thing('照妖镜'), 500, 938, stall);
  const charm = set.put(thing('符纸'), 626, 934, stall);
  return level.layer(set, {
    title: '天桥上的高人',
    tip: '道士的摊子上有两件法宝',
    answer: ['把两个头像拖到人影上', '点击镜子', '点击符纸'],
    speakers: [priest, wife],
    heads: cast.heads(wife, priest),
    clues: [
      clue(mirror, () => handTo(wife, mirror)),
      clue(charm, () => {
        handTo(wife, charm, inFarHand(held(art.符纸)));
        wife.loop(point);
      }),
    ],
  });
}

/** The mirror shows who she is; he only sees his phone. */
export function bedroom(level: ClueLevel) {
  const set = stage('卧室', '镜子挂好了，保姆走了进来。');
  const closet = set.stand(
    wardrobe('衣柜', { colour: '#a07cb0', empty: true, scale: 0.92 }),
    320,
    790,
  );
  const bones = closet.inside.put(standing('鸡骨头', art.鸡骨头));
  const stand = set.stand(table('香案', { colour: '#a07cb0', scale: 0.44 }), 270, 1030);
  const incense = set.put(thing('迷魂香'), 270, 906, stand);
  const smoke = steam(incense, { lasting: true, silent: true, colour: PURPLE, y: 40 });
  const mirror = set.put(thing('镜中的脸'), 690, 430);
  set.stand(stool('凳子', { colour: '#f0c060' }), 440, 1070);
  const husband = cast.enter(set, '丈夫', 440, 1072).starts(sitOn(50)).become({ body: 'thin' });
  husband.mood('love').loop(browse);
  const nanny = cast.enter(set, '保姆', 690, 1060).loop(wave);
  const ledger = set.put(thing('账本'), 590, 1090);
  const fox = set.put(thing('狐妖').set({ active: false }), 640, 880, nanny);
  const hen = set.put(forLater(thing('母鸡')), 290, 1066);
  const wife = cast.enter(set, '妻子', -100, 990).hold(held(art.符纸)).set({ active: false });
  const act = level.layer(set, {
    title: '让她现出原形',
    tip: '衣柜可以向右滑开',
    answer: [
      '把两个头像拖到人影上',
      '点击镜子',
      '右滑衣柜，点击鸡骨头',
      '点击香炉和账本',
      '点击保姆的脸',
    ],
    speakers: [nanny],
    heads: cast.heads(husband, nanny),
    clues: [
      clue(mirror, () => void nanny.wear(FOX_EARS)),
      clue(bones),
      clue(incense, () => {
        smoke.stop();
        turnInto(incense, art.灭了的香);
        husband.mood('worried').takeOff('hand').loop(think);
      }),
      clue(ledger, art.销账),
      cast.faceClue('保姆的脸', nanny, CLUES.保姆的脸, () => void nanny.loop(startle)),
    ],
  });
  behindSwipe(act, bones, set.area('柜门', 210, 430, 220, 330), 'RIGHT', () => closet.doors.open());
  return { act, set, nanny, husband, wife, fox, hen, trickery: [stand, incense, ledger] };
}
