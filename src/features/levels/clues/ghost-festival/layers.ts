import { type Node, tween } from '../../../../engine';
import { ANodeCheckScript } from '../../../../kit/drag/onto-target';
import { wave } from '../../../../people/movements/basics';
import { shiver } from '../../../../people/movements/feelings';
import { steam } from '../../../../props/effects/clouds';
import { cupboard } from '../../../../props/furniture/cabinets';
import { table } from '../../../../props/furniture/tables';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { behindSwipe, Cast, type ClueLevel, cluesBy } from '../shared';
import { CLUES } from './lines';
import { LOOKS } from './looks';
import art from './pictures';

/** What can be taken to the door. Only the brush and the jar of blood do anything there. */
export const TAKEN = ['maobi', '狗血', '擀面杖'] as const;
export type Taken = (typeof TAKEN)[number];

/** Of 255. */
const GHOSTLY = 200;

const cast = new Cast(LOOKS, art);
const clue = cluesBy(CLUES);
const thing = (name: keyof typeof art) => picture(name, art[name]);
const stage = (name: string, backdrop: 'hall' | 'gate' | 'dawn') =>
  sceneSet(name, art[backdrop], { far: [760, 0.98], near: [1140, 1.16] });
const onto = (item: Node, checkNode: Node, allowEmitNode: Node) =>
  item.with(ANodeCheckScript, { checkNode, allowEmitNode, isHideCheckNode: false });

export function hall(level: ClueLevel) {
  const set = stage('堂屋', 'hall');
  const clock = set.put(thing('zhong'), 480, 350);
  const cabinet = set.stand(cupboard('柜子', { colour: '#8c5c48' }), 690, 790);
  const board = set.stand(table('桌子', { colour: '#8c5c48', scale: 0.9 }), 360, 800);
  const girl = cast.enter(set, '我', 340, 1150).loop(shiver);
  const shou = set.addChild(thing('shou').set({ ...set.at(520, 1220), ...HIDDEN }));
  const items = [
    set.put(thing('maobi'), 690, 720, cabinet),
    set.put(thing('狗血'), 730, 1060),
    set.put(thing('擀面杖'), 700, 616, cabinet),
  ].map((item) => onto(item, shou, shou));
  const act = level.layer(set, {
    title: '老宅的怪事',
    tip: '字条上写了该怎么做。毛笔在柜子里',
    answer: ['点击黄历、合影、碗筷、脚印和字条', '右滑打开柜子', '把毛笔拖到手上', '点击开门'],
    clues: [
      clue(set.put(thing('黄历'), 290, 400)),
      clue(set.put(thing('合影'), 690, 390)),
      clue(set.put(thing('三副碗筷'), 360, 640, board)),
      clue(set.put(thing('湿脚印'), 570, 980, set.backdrop)),
      clue(set.put(thing('字条'), 520, 530)),
    ],
  });
  behindSwipe(act, items[0] as Node, set.area('柜门', 600, 640, 180, 140), 'RIGHT', () =>
    cabinet.doors.open(),
  );
  return { act, clock, girl, shou, items };
}

export function gate(level: ClueLevel) {
  const set = stage('大门', 'gate');
  const gesao = set.put(group('gesao', { opacity: 0 }), 500, 860);
  const doors = [-1, 1].map((side) =>
    set.put(
      picture(side < 0 ? 'menl' : 'menr', art.门扇, { scaleX: -side }),
      500 + side * 106,
      620,
    ),
  );
  for (const [name, x] of [
    ['哥哥', -90],
    ['嫂子', 90],
  ] as const) {
    gesao.addChild(
      bobbing(
        cast
          .enter(set, name, 0, 0)
          .set({ x, y: 0, scale: 0.9, opacity: GHOSTLY })
          .face(x > 0 ? 'left' : 'right')
          .loop(wave),
      ),
    );
  }
  gesao.order = 1;
  const marks = {
    maobi: set.put(thing('回家').set(HIDDEN), 500, 440, doors[1]),
    狗血: set.put(thing('红渍').set(HIDDEN), 560, 740, doors[1]),
  };
  const girl = cast.enter(set, '我', 320, 1230).loop(shiver);
  const shou = set.addChild(thing('shou').set(set.at(610, 1220)));
  const target = set.area('门上', 290, 360, 420, 500);
  const items = TAKEN.map((name, i) =>
    onto(shou.addChild(thing(name).set({ x: (i - 1) * 96, y: 50, ...HIDDEN })), target, shou),
  );
  const act = level.layer(set, {
    title: '门外是谁',
    tip: '门外是自家人，别伤了他们',
    answer: ['把毛笔拖到门上'],
  });
  return { act, gesao, doors, marks, girl, shou, items };
}

export function dawn(level: ClueLevel) {
  const set = stage('天快亮了', 'dawn');
  const board = set.stand(table('桌子', { colour: '#8c5c48', scale: 0.8 }), 580, 1140);
  const brother = cast.enter(set, '哥哥', 520, 830).set({ opacity: GHOSTLY }).loop(wave);
  const wife = cast.enter(set, '嫂子', 690, 850).set({ opacity: GHOSTLY });
  const girl = cast.enter(set, '我', 326, 1120).mood('crying');
  const dumplings = set.put(thing('饺子'), 540, 990, board);
  steam(dumplings, { lasting: true, silent: true, scale: 0.5 });
  return level.layer(set, {
    title: '他们为什么回来',
    tip: '家里有三样东西变了。最后看看哥哥',
    answer: ['点击饺子', '点击屋顶', '点击存折', '点击哥哥'],
    clues: [
      clue(dumplings),
      clue(set.put(thing('补好的屋顶'), 360, 330)),
      clue(set.put(thing('存折'), 664, 990, board)),
      cast.faceClue('哥哥', brother, CLUES.哥哥, function* () {
        yield 3;
        girl.loop(wave);
        for (const ghost of [brother, wife])
          tween(ghost).by(1, { y: 120, opacity: -GHOSTLY }).start();
      }),
    ],
  });
}

/** The sister-in-law, much too close. */
export function fright() {
  const renwuNode = picture('renwuNode', art.怒容, { y: 40 });
  const zhuahengBg = picture('zhuahengBg', art.抓痕, HIDDEN);
  return {
    root: group('resultLayer', {}, [picture('bg', art.gate), renwuNode, zhuahengBg]),
    renwuNode,
    zhuahengBg,
  };
}
