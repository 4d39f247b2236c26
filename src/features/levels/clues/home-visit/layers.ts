import { ANodeCheckScript } from '../../../../kit/drag/onto-target';
import { show } from '../../../../kit/visibility';
import { held } from '../../../../people/look';
import { foldArms, give, sitUp, talk } from '../../../../people/movements/basics';
import { fidget, sigh, think } from '../../../../people/movements/feelings';
import { steam } from '../../../../props/effects/clouds';
import { bed } from '../../../../props/furniture/bed';
import { chestOfDrawers } from '../../../../props/furniture/cabinets';
import { sofa } from '../../../../props/furniture/seats';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { behindSwipe, Cast, type ClueAct, type ClueLevel, cluesBy } from '../shared';
import { CLUES } from './lines';
import { LOOKS } from './looks';
import art from './pictures';

const cast = new Cast(LOOKS, art);
const clue = cluesBy(CLUES);
const thing = (name: keyof typeof art) => picture(name, art[name]);
const stage = (name: '客厅' | '巷口' | '小屋') =>
  sceneSet(name, art[name], { far: [740, 0.98], near: [1140, 1.2] });

export function showFlat(level: ClueLevel): ClueAct {
  const set = stage('客厅');
  set.stand(sofa('沙发', { colour: '#e8d8b8' }), 500, 700);
  const father = cast.enter(set, '爸爸', 340, 790).loop(talk);
  const mother = cast.enter(set, '妈妈', 670, 790).loop(fidget);
  const teacher = cast.enter(set, '老师', 344, 1146).loop(think);
  const boy = cast.enter(set, '小川', 560, 1150).loop(sigh);
  const script = set.put(thing('台词'), 700, 730, mother);
  const pocket = set.put(thing('口袋'), 690, 720, script);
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
      clue(set.put(thing('吊牌'), 410, 690, father)),
      clue(script),
      clue(set.put(thing('样板间'), 500, 340)),
      cast.faceClue('黑眼圈', boy, CLUES.黑眼圈),
    ],
  });
  behindSwipe(act, script, pocket, 'UP');
  return act;
}

export function alley(level: ClueLevel): ClueAct {
  const set = stage('巷口');
  const teacher = cast.enter(set, '老师', 330, 760).mood('shocked');
  const boy = cast.enter(set, '小川', 420, 1120).loop(give);
  const actor = cast.enter(set, '爸爸', 680, 1100).loop(foldArms);
  return level.layer(set, {
    title: '巷口的交易',
    tip: '看看小川手里和脚边的东西',
    answer: ['把三个头像拖到人影上', '点击招牌', '点击零钱', '点击空瓶子', '点击药包'],
    speakers: [teacher, boy, actor],
    heads: cast.heads(teacher, boy, actor),
    clues: [
      clue(set.put(thing('招牌'), 630, 510)),
      clue(set.put(thing('零钱'), 530, 990, boy)),
      clue(set.put(thing('空瓶子'), 276, 1050)),
      clue(set.put(thing('药包'), 540, 1110, boy)),
    ],
  });
}

export function realHome(level: ClueLevel) {
  const set = stage('小屋');
  const cot = set.stand(bed('床', { colour: '#a8845c', quiltColour: '#8ca0b8' }), 410, 800);
  const granny = cot.mattress.put(
    cast.enter(set, '奶奶', 0, 0).set({ scale: 1 }).starts(sitUp),
    -60,
  );
  const chest = set.stand(chestOfDrawers('柜子', { colour: '#a8845c', scale: 0.9 }), 710, 800);
  const boy = cast.enter(set, '小川', 400, 1130).loop(fidget);
  const teacher = cast.enter(set, '老师', 900, 1130).hold(held(art.饭盒)).set({ active: false });
  const leg = set.put(thing('奶奶的腿'), 500, 690, cot);
  const letter = set.put(thing('退学申请'), 256, 680, cot);
  const savings = set.put(thing('存折'), 710, 660, chest).set({ active: false });
  const pot = set.put(thing('药罐'), 262, 1060);
  steam(pot, { lasting: true, silent: true, y: 60, scale: 0.5 });
  const key = set.put(thing('钥匙'), 640, 940);
  key.add(ANodeCheckScript, { checkNode: set.area('锁孔', 628, 576, 168, 234) });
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
      clue(leg),
      clue(pot),
      clue(set.put(thing('奖状'), 560, 350)),
      clue(letter),
      clue(savings),
    ],
  });
  behindSwipe(act, leg, set.area('被子', 330, 640, 284, 172), 'RIGHT', () =>
    cot.quilt.play('rumple'),
  );
  behindSwipe(act, letter, set.area('枕头', 205, 645, 124, 114), 'UP');
  act.on(key, () => {
    chest.upper.open();
    show(savings);
  });
  return { act, set, granny, boy, teacher };
}
