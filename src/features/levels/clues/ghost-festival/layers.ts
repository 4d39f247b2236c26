import { glide, type Node, tween } from '../../../../engine';
import { ANodeCheckScript } from '../../../../kit/drag/onto-target';
import { wave } from '../../../../people/movements/basics';
import { push } from '../../../../people/movements/chores';
import { shiver } from '../../../../people/movements/feelings';
import { type Person, person } from '../../../../people/person';
import { steam } from '../../../../props/effects/clouds';
import { bobbing } from '../../../../props/idling';
import { type SceneSet, sceneSet } from '../../../../props/set';
import { group, HIDDEN, picture } from '../../../../ui/build';
import { behindSwipe, Cast, type ClueLevel, cluesBy } from '../shared';
import backdrops from './backdrops.pictures';
import { CLUES } from './lines';
import { LOOKS } from './looks';
import art from './pictures';

/** What can be taken to the door. Only the brush and the jar of blood do anything there. */
const TAKEN = ['maobi', '狗血', '擀面杖'] as const;
export type Taken = (typeof TAKEN)[number];

/** Of 255. */
const GHOSTLY = 225;
/** Above their heads. */
const LANTERN_Y = 400;

const cast = new Cast(LOOKS, art);
const clue = cluesBy(CLUES);
const thing = (name: keyof typeof art) => picture(name, art[name]);
const stage = (name: string, backdrop: 'hall' | 'gate' | 'dawn') =>
  sceneSet(name, backdrops[backdrop], { far: [860, 1.1], near: [1200, 1.45] });
const onto = (item: Node, checkNode: Node, allowEmitNode: Node) =>
  item.with(ANodeCheckScript, { checkNode, allowEmitNode, isHideCheckNode: false });

/** The dead don't touch the ground: they drift on a cloud. */
function adrift(ghost: Person): Person {
  ghost.addChild(thing('云').set({ y: 14, scale: 0.8 }));
  bobbing(ghost.set({ opacity: GHOSTLY }), 12, 1);
  return ghost;
}

function haunt(set: SceneSet, ...places: [x: number, y: number][]): void {
  for (const [i, place] of places.entries())
    bobbing(set.put(thing('鬼火'), ...place), 18, 0.9 + i / 4);
}

export function hall(level: ClueLevel) {
  const set = stage('堂屋', 'hall');
  const clock = set.put(thing('zhong'), 716, 340);
  const girl = cast.enter(set, '我', 330, 1200).mood('scared').loop(shiver);
  const shou = set.addChild(thing('shou').set({ ...set.at(500, 1240), ...HIDDEN }));
  const items = [
    set.put(thing('maobi').set({ angle: -14 }), 730, 714),
    set.put(thing('狗血'), 720, 532),
    set.put(thing('擀面杖').set({ angle: 14 }), 734, 1066),
  ].map((item) => onto(item, shou, shou));
  const leaves = set.put(thing('柜门板').set({ anchorX: 1 }), 794, 702, items[0]);
  haunt(set, [270, 590]);
  const act = level.layer(set, {
    title: '老宅的怪事',
    tip: '字条上写了该怎么做。毛笔在柜子里',
    answer: ['点击黄历、合影、碗筷、脚印和字条', '右滑打开柜子', '把毛笔拖到手上', '点击开门'],
    clues: [
      clue(set.put(thing('黄历'), 280, 390)),
      clue(set.put(thing('合影'), 480, 400)),
      clue(set.put(thing('三副碗筷'), 566, 1016)),
      clue(set.put(thing('湿脚印'), 660, 910)),
      clue(set.put(thing('字条'), 490, 694)),
    ],
  });
  behindSwipe(act, items[0] as Node, set.area('柜门', 640, 600, 160, 200), 'RIGHT', () =>
    glide(leaves, 0.3, { scaleX: 0.12 }, 'quadOut'),
  );
  return { act, set, clock, girl, shou, items };
}

export function gate(level: ClueLevel) {
  const set = stage('大门', 'gate');
  const gesao = set.put(group('gesao', { opacity: 0 }), 516, 850);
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
    const ghost = person(name, LOOKS[name], { x, scale: 1.1 });
    gesao.addChild(adrift(ghost.face(x > 0 ? 'left' : 'right').loop(wave)));
  }
  haunt(set, [240, 650], [764, 720]);
  gesao.order = 1;
  const marks = {
    maobi: set.put(thing('回家').set(HIDDEN), 500, 420, doors[1]),
    狗血: set.put(thing('红渍').set(HIDDEN), 560, 740, doors[1]),
  };
  const girl = cast.enter(set, '我', 330, 1320).loop(shiver);
  const shou = set.addChild(thing('shou').set(set.at(630, 1230)));
  const target = set.area('门上', 290, 360, 420, 500);
  const items = TAKEN.map((name, i) =>
    onto(shou.addChild(thing(name).set({ x: (i - 1) * 64, y: 10, ...HIDDEN })), target, shou),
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
  const brother = adrift(set.put(person('哥哥', LOOKS.哥哥, { scale: 1.15 }), 550, 880));
  const wife = adrift(set.put(person('嫂子', LOOKS.嫂子, { scale: 1.15 }), 704, 870));
  for (const ghost of [brother, wife]) ghost.face('left').loop(wave);
  const girl = cast.enter(set, '我', 334, 1200).mood('crying');
  const dumplings = set.put(thing('饺子'), 550, 1026);
  steam(dumplings, { lasting: true, silent: true, scale: 0.5 });
  return level.layer(set, {
    title: '他们为什么回来',
    tip: '家里有三样东西变了。最后看看哥哥',
    answer: ['点击饺子', '点击屋顶', '点击存折', '点击哥哥'],
    clues: [
      clue(dumplings),
      clue(set.put(thing('补好的屋顶'), 320, 360)),
      clue(set.put(thing('存折'), 708, 1040)),
      cast.faceClue('哥哥', brother, CLUES.哥哥, function* () {
        girl.mood('happy').loop(wave);
        yield 1.5;
        // They let their lanterns rise, and follow them: two seconds for the farewell.
        for (const ghost of [brother, wife]) {
          const light = set.addChild(
            thing('天灯').set({ x: ghost.x, y: ghost.y + LANTERN_Y, opacity: 0 }),
          );
          tween(light).by(0.4, { y: 20, opacity: 255 }).by(4, { y: 260 }).start();
        }
        yield 1.5;
        for (const ghost of [brother, wife]) glide(ghost, 1, { y: ghost.y + 60, opacity: 0 });
      }),
    ],
  });
}

/** The sister-in-law, much too close. */
export function fright() {
  const fury = person('嫂子', LOOKS.嫂子, { x: -150, y: -600, scale: 2.8 })
    .mood('angry')
    .loop(push);
  const flames = [-230, -170, 170, 230].map((x) =>
    bobbing(thing('鬼火').set({ x, y: 900 - Math.abs(x) * 3, scale: 1.8 }), 20, 0.3),
  );
  const renwuNode = group('renwuNode', {}, [...flames, fury]);
  const zhuahengBg = picture('zhuahengBg', art.抓痕, HIDDEN);
  return {
    root: group('resultLayer', {}, [
      picture('bg', backdrops.gate, { tint: 0x80a0a0 }),
      renwuNode,
      zhuahengBg,
    ]),
    renwuNode,
    zhuahengBg,
  };
}
