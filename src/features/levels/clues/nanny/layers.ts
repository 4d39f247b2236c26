import { foldArms, give, talk, wave } from '../../../../people/movements/basics';
import { eat } from '../../../../people/movements/chores';
import { fidget, think } from '../../../../people/movements/feelings';
import { cat } from '../../../../props/animals/cat';
import { steam } from '../../../../props/effects/clouds';
import { door } from '../../../../props/furniture/door';
import { table } from '../../../../props/furniture/tables';
import { wardrobe } from '../../../../props/furniture/wardrobe';
import { swaying } from '../../../../props/idling';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import {
  behindSwipe,
  Cast,
  type ClueAct,
  type ClueLevel,
  cluesBy,
  standing,
  tellSituation,
} from '../shared';
import { CLUES } from './lines';
import { LOOKS } from './looks';
import art from './pictures';

const PURPLE = '#c890f0';

const cast = new Cast(LOOKS, art);
const clue = cluesBy(CLUES);
const thing = (name: keyof typeof art) => picture(name, art[name]);

function stage(name: '玄关' | '餐厅' | '天桥' | '卧室', situation: string): SceneSet {
  const set = sceneSet(name, art[name], { far: [760, 0.98], near: [1140, 1.2] });
  tellSituation(set, situation);
  return set;
}

export function hallway(level: ClueLevel) {
  const set = stage('玄关', '家里来了一位不要工资的保姆。');
  set.put(door('门', { colour: '#a8744c' }), 690, 720);
  const tail = swaying(set.put(thing('尾巴'), 700, 872), 8, 0.7);
  const nanny = cast.enter(set, '保姆', 630, 960).loop(wave);
  const wife = cast.enter(set, '妻子', 450, 790).loop(think);
  const husband = cast.enter(set, '丈夫', 296, 1000);
  set.put(thing('皮箱'), 500, 916);
  const kitten = set.stand(cat('猫咪', {}, { scale: 0.7 }), 410, 1130).loop('sleep');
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
        spot: set.area('猫', 340, 1010, 150, 120),
        line: CLUES.炸毛的猫,
      },
      clue(tail),
      clue(set.put(thing('简历'), 500, 926)),
      clue(set.put(thing('爪印'), 650, 1070, set.backdrop)),
    ],
  });
  return { act, kitten };
}

export function dinner(level: ClueLevel) {
  const set = stage('餐厅', '三天后，家里的饭桌变了样。');
  const nanny = cast.enter(set, '保姆', 500, 780).loop(give);
  const husband = cast
    .enter(set, '丈夫', 292, 1060)
    .become({ body: 'thin' })
    .mood('tired')
    .loop(eat);
  const wife = cast.enter(set, '妻子', 704, 1060).loop(fidget);
  const board = set.stand(table('桌子', { scale: 0.86 }), 500, 1140);
  const soup = set.put(thing('紫色的汤'), 590, 976, board);
  steam(soup, { lasting: true, silent: true, colour: PURPLE, scale: 0.5 });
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
      clue(set.put(thing('全鸡宴'), 450, 956, board)),
      clue(soup),
      cast.faceClue('丈夫的脸', husband, CLUES.丈夫的脸),
      clue(set.put(thing('鸡毛'), 566, 570, nanny)),
    ],
  });
  return { act, wife };
}

export function bridge(level: ClueLevel): ClueAct {
  const set = stage('天桥', '妻子醒来，连夜跑上了天桥。');
  const wife = cast.enter(set, '妻子', 300, 1100).loop(talk);
  const priest = cast.enter(set, '道士', 690, 1060).loop(foldArms);
  const stall = set.stand(table('摊子', { colour: '#c8483c', scale: 0.7 }), 510, 1140);
  return level.layer(set, {
    title: '天桥上的高人',
    tip: '道士的摊子上有两件法宝',
    answer: ['把两个头像拖到人影上', '点击镜子', '点击符纸'],
    speakers: [priest, wife],
    heads: cast.heads(wife, priest),
    clues: [
      clue(set.put(thing('照妖镜'), 460, 984, stall)),
      clue(set.put(thing('符纸'), 566, 984, stall)),
    ],
  });
}

export function bedroom(level: ClueLevel) {
  const set = stage('卧室', '镜子挂好了，保姆走了进来。');
  const closet = set.stand(
    wardrobe('衣柜', { colour: '#8c6c90', empty: true, scale: 0.9 }),
    320,
    750,
  );
  const bones = closet.inside.put(standing('鸡骨头', art.鸡骨头));
  const husband = cast.enter(set, '丈夫', 330, 1146).become({ body: 'thin' }).mood('dizzy');
  const nanny = cast.enter(set, '保姆', 670, 1120).loop(wave);
  const stand = set.stand(table('香案', { colour: '#8c6c90', scale: 0.5 }), 520, 830);
  const incense = set.put(thing('迷魂香'), 520, 704, stand);
  steam(incense, { lasting: true, silent: true, colour: PURPLE, y: 40 });
  const fox = set.put(thing('狐妖').set({ active: false }), 640, 916);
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
      clue(set.put(thing('镜中的脸'), 660, 470)),
      clue(bones),
      clue(incense),
      clue(set.put(thing('账本'), 510, 1070)),
      cast.faceClue('保姆的脸', nanny, CLUES.保姆的脸),
    ],
  });
  behindSwipe(act, bones, set.area('柜门', 210, 420, 200, 300), 'RIGHT', () => closet.doors.open());
  return { act, nanny, husband, fox };
}
