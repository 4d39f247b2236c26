import { ui } from '../../../../core/pictures';
import { glide } from '../../../../engine';
import { ANodeCheckScript } from '../../../../kit/drag/onto-target';
import { show } from '../../../../kit/visibility';
import { held } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { crouch, shakeHead, sitOn, sitUp, talk } from '../../../../people/movements/basics';
import { fidget, sigh, sleep, startle, think } from '../../../../people/movements/feelings';
import { fan } from '../../../../people/wardrobe/things';
import { steam } from '../../../../props/effects/clouds';
import { bed } from '../../../../props/furniture/bed';
import { chestOfDrawers } from '../../../../props/furniture/cabinets';
import { sofa } from '../../../../props/furniture/seats';
import { table } from '../../../../props/furniture/tables';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { behindSwipe, Cast, type ClueAct, type ClueLevel, cluesBy, handTo } from '../shared';
import backdrops from './backdrops.pictures';
import { CLUES } from './lines';
import { LOOKS } from './looks';
import art from './pictures';

const cast = new Cast(LOOKS, art);
const clue = cluesBy(CLUES);
const thing = (name: keyof typeof art) => picture(name, art[name]);
const stage = (name: keyof typeof backdrops) =>
  sceneSet(name, backdrops[name], { far: [780, 1], near: [1120, 1.26] });

/** The money stays in the open hand until somebody takes it. */
const holdOut: Movement = {
  length: 2,
  keys: {
    0: { near: [72, -36], nearHand: 'open', twist: 22, lean: 8, head: -5 },
    1: { head: -9 },
  },
};

/** The parents pose on a sofa that nobody may sit on. */
export function showFlat(level: ClueLevel): ClueAct {
  const set = stage('客厅');
  const couch = set.stand(sofa('沙发', { colour: '#f0c878', scale: 1.1 }), 500, 880);
  const father = couch.left.put(cast.enter(set, '爸爸', 0, 0).starts(sitOn())).face('right');
  const mother = couch.right.put(cast.enter(set, '妈妈', 0, 0).starts(sitOn())).face('left');
  father.loop(talk);
  const teacher = cast.enter(set, '老师', 298, 1110).loop(think);
  const boy = cast.enter(set, '小川', 710, 1110).loop(sigh);
  const tea = set.stand(table('茶几', { colour: '#fff6ea', scale: 0.56 }), 500, 1070);
  tea.top.put(picture('假花', art.假花));
  const tag = set.put(thing('吊牌'), 452, 746, couch);
  const script = set.put(thing('台词'), 584, 730, couch);
  const pocket = set.put(thing('口袋'), 584, 780, script);
  const notice = set.put(thing('样板间'), 500, 440);
  const act = level.layer(set, {
    title: '这个家哪里不对',
    tip: '妈妈的口袋里露出了一个纸角，向上滑',
    answer: [
      '把四个头像拖到人影上',
      '点击爸爸的吊牌',
      '上滑妈妈的口袋，点击台词',
      '点击墙上的牌子',
      '点击小川的脸',
    ],
    speakers: [teacher, boy, father, mother],
    heads: cast.heads(teacher, father, boy, mother),
    clues: [
      // It comes off, and lies on the rug for all to see.
      clue(tag, () => {
        glide(tag, 0.5, { ...set.at(410, 1090), angle: -20 }, 'bounceOut');
      }),
      clue(script, art.小抄),
      clue(notice, () => {
        glide(notice, 0.5, { angle: -14 }, 'backOut');
        father.play(startle);
        mother.play(startle);
      }),
      cast.faceClue('黑眼圈', boy, CLUES.黑眼圈, function* () {
        yield 2;
        boy.loop(sleep);
      }),
    ],
  });
  behindSwipe(act, script, pocket, 'UP');
  return act;
}

/** He pays the man, and she watches from behind the corner. */
export function alley(level: ClueLevel): ClueAct {
  const set = stage('巷口');
  const teacher = cast.enter(set, '老师', 310, 850).mood('shocked');
  set.put(thing('墙角'), 120, 600, teacher);
  const boy = cast.enter(set, '小川', 440, 1080).loop(holdOut);
  const actor = cast.enter(set, '爸爸', 700, 1070).loop(talk);
  const money = set.put(thing('零钱'), 540, 926, boy);
  const bottles = set.put(thing('空瓶子'), 286, 1010);
  const medicine = set.put(thing('药包'), 560, 1064, boy);
  const board = set.put(thing('招牌'), 700, 450);
  return level.layer(set, {
    title: '巷口的交易',
    tip: '看看小川手里和脚边的东西',
    answer: ['把三个头像拖到人影上', '点击招牌', '点击零钱', '点击空瓶子', '点击药包'],
    speakers: [teacher, boy, actor],
    heads: cast.heads(teacher, boy, actor),
    clues: [
      clue(board, art.有人问价),
      clue(money, () => {
        handTo(actor, money);
        boy.loop(fidget);
      }),
      clue(bottles, art.倒了的瓶子),
      clue(medicine, () => {
        handTo(boy, medicine);
        actor.mood('worried').play(shakeHead);
      }),
    ],
  });
}

/** A bed, a stove and a wall of awards, by night. */
export function realHome(level: ClueLevel) {
  const set = stage('小屋');
  const shade = { width: 1000, height: 1334, tint: 0x2c2460, opacity: 120 };
  const darkness = set.put(picture('夜色', ui.white, shade), 500, 667, set.backdrop);
  const lamp = set.put(thing('灯光'), 380, 270);
  const view = set.put(thing('夜窗'), 716, 350);
  const cot = set.stand(bed('床', { colour: '#a8845c', quiltColour: '#7c9cc8' }), 410, 860);
  const granny = cot.mattress.put(cast.enter(set, '奶奶', 0, 0).starts(sitUp), -60);
  const chest = set.stand(chestOfDrawers('柜子', { colour: '#a8845c', scale: 0.9 }), 716, 810);
  const boy = cast.enter(set, '小川', 430, 1100).starts(crouch).hold(fan());
  boy.loop(fidget);
  const teacher = cast.enter(set, '老师', 1110, 1090).hold(held(art.饭盒)).set({ active: false });
  const leg = set.put(thing('奶奶的腿'), 510, 740, cot);
  const letter = set.put(thing('退学申请'), 256, 736, cot);
  const savings = set.put(thing('存折'), 716, 660, chest).set({ active: false });
  const pot = set.put(thing('药罐'), 570, 1010);
  steam(pot, { lasting: true, silent: true, y: 70, scale: 0.6 });
  const awards = set.put(thing('奖状'), 490, 400);
  const key = set.put(thing('钥匙'), 730, 1050);
  key.add(ANodeCheckScript, { checkNode: set.area('锁孔', 634, 580, 168, 240) });
  const act = level.layer(set, {
    title: '小川的秘密',
    tip: '被子和枕头都能滑开，地上的钥匙能开抽屉',
    answer: [
      '把两个头像拖到人影上',
      '右滑被子，点击奶奶的腿',
      '点击药罐和奖状',
      '上滑枕头，点击退学申请',
      '把钥匙拖到抽屉上，点击存折',
    ],
    speakers: [granny, boy],
    heads: cast.heads(granny, boy),
    clues: [
      clue(leg, art.签名的石膏),
      clue(pot, art.开锅了),
      clue(awards, art.擦亮的奖状),
      clue(letter, () => handTo(boy, letter)),
      clue(savings, art.学费),
    ],
  });
  behindSwipe(act, leg, set.area('被子', 320, 690, 300, 180), 'RIGHT', () =>
    cot.quilt.play('rumple'),
  );
  behindSwipe(act, letter, set.area('枕头', 196, 690, 124, 120), 'UP');
  act.on(key, () => {
    chest.upper.open();
    show(savings);
  });
  return { act, set, granny, boy, teacher, night: [darkness, lamp], view };
}
