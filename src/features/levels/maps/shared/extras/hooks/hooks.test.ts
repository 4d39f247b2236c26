/*
 * Plays the rules of the maps on a small made-up stage and checks the voices, animations, visible
 * nodes, marks and results that come of it. `open` lays out items and figures, completes the
 * abstract rules with a record, puts the level on the stage and lets it start. Each test then taps
 * or drags and moves the time on with `play`, so the seconds in the tests are sums of the delays
 * in the rules.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { finger, play } from '../../../../../../../tests/kit-fixture';
import {
  clearStage,
  drag,
  placeOf,
  results,
  tap,
  tapItems,
  texts,
} from '../../../../../../../tests/map-fixture';
import { Common5 } from '../../../../../../core/common5';
import { kpd_Event } from '../../../../../../core/events/event-enum';
import { EventMgr } from '../../../../../../core/events/event-mgr';
import { ui } from '../../../../../../core/pictures';
import { Node, Skeleton, stage } from '../../../../../../engine';
import { prop } from '../../../../../../props/prop';
import { text } from '../../../../../../ui/build';
import { type MapRecord, type MapSet, mapHints, mapSet } from '../..';
import type { HookedMap } from './hooked-map';
import { Map515, Map557, Map559, Map560, Map561 } from './maps';
import { Map556, Map558 } from './rent';
import { ZhaoChaDirectionMoveScript } from './swipe';

const ANIMATIONS = [
  'shimen',
  'zhuobu',
  'daiji',
  'shuohua',
  'shuohua1',
  '1daiji',
  '2daiji',
  '2daiji2',
];
/**
 * Each figure gets a 1 s clip for each of these names, so a rule that waits for an animation goes
 * on after 1 s.
 */
const clips = Object.fromEntries(ANIMATIONS.map((name) => [name, { length: 1, keys: {} }]));
/**
 * Nothing sounds: the spy only records the calls, and `voices` reads the path, their second
 * argument, in the order played.
 */
const voice = vi.spyOn(Common5, 'playEffectCustom').mockReturnValue();
const voices = () => voice.mock.calls.map(([, path]) => path);

beforeEach(clearStage);

/** Opens a map with a row of items, and under it a figure for each path. */
function open(
  Rules: abstract new () => HookedMap,
  ChaNode: MapRecord['ChaNode'],
  paths: string[],
  prepare: (map: HookedMap, at: (path: string) => Node) => void = () => {},
) {
  const set = mapSet('map', { ...ui.white, width: 750, height: 1084 });
  const names = Object.keys(ChaNode);
  // Items are 100 wide and 150 apart, so a tap on one can't hit its neighbour.
  for (const [i, name] of names.entries()) set.item(name, ui.disc, [i * 150, 200, 100, 100]);
  const at = (path: string) => path.split('/').reduce<Node>((node, name) => node.child(name), set);
  for (const [i, path] of paths.entries()) addFigure(set, path, i * 120 - 300);
  // The rules are abstract, so this subclass supplies record, stage and hints. The 20 of
  // `startMoney` is the rent that the amounts in the rent tests are measured against.
  class Made extends Rules {
    readonly gameInfo = { ChaNode, PrefabInfo: { num: names.length, startMoney: 20 } };
    readonly stage = { set };
    readonly hints = mapHints('', () => this.stage);
  }
  const map = new Node('level').add(Made);
  // Runs before the level joins the stage, so props can be set in time for its start. Voices may
  // be set after `open`, since the rules look them up at the find.
  prepare(map, at);
  stage.root.addChild(map.node);
  play(0.1);
  return { map, at, animationOf: (path: string) => at(path).get(Skeleton)?.animation };
}

function addFigure(set: MapSet, path: string, x: number): void {
  const names = path.split('/');
  const figure = prop(names.pop() as string, { parts: { body: { picture: ui.disc } }, clips });
  // A parent that is already there is used again: "other/guang" and "other/baozupo" hang under one
  // `other`.
  names
    .reduce<Node>((node, name) => node.find(name) ?? node.addChild(new Node(name)), set)
    .addChild(figure.set({ x, width: 100, height: 100, anchorX: 0.5, anchorY: 0.5 }));
}

const LOCKED = { desc: '妖怪', isCanTouch: false };
const worth = (money: number) => ({ desc: '家当', money });

it('515: a press of over a second opens the door, a swipe of 100 lifts the cloth', () => {
  const nodes = [
    'ShiMenTouchNode',
    'ShiMenSpine',
    'ZhuoBuTouchNode',
    'ZhuoBuSpine',
    'shuYeTouchArea',
  ];
  const paths = nodes.map((name) => `feiChaDianNode/${name}`);
  const { map, at } = open(Map515, { ZhuBaJie: LOCKED, HongHaiEr: LOCKED }, paths);
  const cloth = at('feiChaDianNode/ZhuoBuTouchNode');
  cloth.add(ZhaoChaDirectionMoveScript, { isEmitEvent: true });
  const [door, [x, y]] = [placeOf(at('feiChaDianNode/ShiMenTouchNode')), placeOf(cloth)];
  // One press on the door, then one swipe over the cloth. The 1.1 s outlast both 1 s clips, after
  // which the items unlock.
  const unlockedBy = (seconds: number, way: number) => {
    stage.touches.start(1, ...door);
    play(seconds);
    stage.touches.end(1, ...door);
    finger([x, y], [x, y + way]);
    play(1.1);
    return map.stage.set.items.map((item) => item.isCanTouch);
  };
  // The first try stays just below both limits, with 0.9 s and 99 units. The second passes them,
  // since a press must exceed 1 s and a swipe of exactly 100 is enough.
  expect(unlockedBy(0.9, 99)).toEqual([false, false]);
  expect(unlockedBy(1.1, 100)).toEqual([true, true]);
  expect(voices()).toEqual(['sound/shitou1000', 'sound/zhu2000']);
});

describe('the rent', () => {
  const NODES = ['other/guang', 'other/baozupo', 'dxdasao', 'chouwazi', 'shanyu1', 'shanyu2'];

  // Of a rent of 20, 19 paid leaves 1 and loses, while 20 or 21 wins. Map 556 ends equally late
  // either way; map 558 waits 5 s after a win but 0.1 s after a loss, hence 8.9 against 4.
  it.each([
    [556, 19, 6.3, [0, 1]],
    [556, 21, 6.3, [1, 0]],
    [558, 19, 4, [0, 1]],
    [558, 20, 8.9, [1, 0]],
  ])('of %d, with %d of 20 paid, ends after %d s', (id, money, seconds, ends) => {
    const { map } = open(id === 556 ? Map556 : Map558, { vase: worth(money) }, NODES);
    tapItems(map, 'vase');
    // Looks 0.1 s before the expected end and 0.1 s after it, so an ending that is early or late
    // fails.
    play(seconds - 0.1);
    expect(results()).toEqual([0, 0]);
    play(0.2);
    expect(results()).toEqual(ends);
  });

  it('556: the tenant speaks when the glow is over, and the thing shrinks into its slot', () => {
    const { map, at } = open(Map556, { vase: worth(20) }, [...NODES, 'xiaojiejie/dialog']);
    // The bubble starts hidden and needs a child named `str`, as the rule writes the words there
    // before it shows them.
    at('xiaojiejie/dialog').set({ active: false }).addChild(text('str', ''));
    map.voices = { vase: { say: '轻点拿' } };
    tapItems(map, 'vase');
    // The icon waits 0.4 s, moves for 0.4 s and is held for 2 s, so glow and bubble change places
    // at 2.8 s, between the looks at 2.7 and 2.9.
    play(2.7);
    expect([at('other/guang').active, texts().includes('轻点拿')]).toEqual([true, false]);
    play(0.2);
    expect([at('other/guang').active, texts().includes('轻点拿')]).toEqual([false, true]);
    play(0.4);
    const slot = map.scene.root.child('answerNode').child('xhx_0');
    // The detour enlarged the icon to 3, so 1 shows that the rest of the flight has shrunk it
    // again.
    expect(slot.child('childIcon').scale).toBe(1);
  });

  it('558: the sock is scolded until the eels are gone; a time-out fails late', () => {
    // The vase is left unfound, so that the time-out ends the map and not the last find.
    const { map, at } = open(Map558, { shanyu1: worth(5), vase: worth(5) }, NODES, (map) => {
      map.props = { chouwazi: {} };
    });
    drag(at('chouwazi'), [0, -200]);
    tapItems(map, 'shanyu1');
    // Finding one eel hides both and closes the sock to touches, so this second drag adds no
    // voice.
    drag(at('chouwazi'), [0, -200]);
    expect([voices(), at('shanyu2').active]).toEqual([['真是臭男人！(0)'], false]);
    EventMgr.emitEvent_custom(kpd_Event.timeOut);
    // The map holds the failure back for 1.5 s, which falls between the looks at 1.4 and 1.6.
    play(1.4);
    expect(results()).toEqual([0, 0]);
    play(0.2);
    expect(results()).toEqual([0, 1]);
  });
});

it('557: the man answers the parrot', () => {
  const { map, animationOf } = open(Map557, { yingwu: worth(0) }, ['dxdl']);
  map.voices = { yingwu: { sound: '鸟', time: 1, sound1: '人', time1: 2 } };
  tapItems(map, 'yingwu');
  // The parrot's voice comes after 0.5 s and lasts 1 s, so the man has been answering since 1.5 s.
  play(1.6);
  expect([voices(), animationOf('dxdl')]).toEqual([['sound/鸟', 'sound/人'], 'shuohua1']);
  // His answer takes 2 s and ends at 3.5 s; this looks at 3.6.
  play(2);
  expect(animationOf('dxdl')).toBe('daiji');
});

it('559: only the cloth that comes back from the wolf is answered', () => {
  const { at } = open(Map559, { vase: worth(0) }, ['hongbu', 'langtou'], (map) => {
    map.props = { hongbu: {} };
  });
  // Dropped away from the wolf, the cloth misses in silence.
  drag(at('hongbu'), [0, -200]);
  expect(voices()).toEqual([]);
  drag(at('hongbu'), placeOf(at('langtou')));
  expect(voices()).toEqual(['8你不认识我了吗']);
});

it('560: a tap on the twin finds the item, and both are marked once', () => {
  const { map, at } = open(Map560, { vase: worth(0), cup: worth(0) }, ['chaDianCopyNode/vase']);
  const both = [at('chaDianCopyNode/vase'), map.item('vase')];
  // The first tap hits the twin, and the other three must change nothing. The cup stays unfound,
  // so the map is still going on.
  tap(...both, ...both);
  const marks = both.map((node) => node.children.filter(({ name }) => name === 'markSp').length);
  expect([map.findTimes, marks]).toEqual([1, [1, 1]]);
});

it('561: a miss is mocked, but not behind the gate', () => {
  // Keeps the icon of the monkey king from loading a picture.
  vi.spyOn(Common5, 'getSpriteFrameFromBundle').mockReturnValue();
  const { map } = open(Map561, { vase: worth(0), cup: worth(0) }, []);
  const sign = map.item('vase').addChild(new Node('cd').set({ active: false }));
  // The first tap finds the vase and isn't mocked; the second finds nothing new and is.
  tapItems(map, 'vase', 'vase');
  // With the gate shut the third tap adds no voice, so one "miss" remains in the list.
  map.isCanTouchChaDian = false;
  tapItems(map, 'vase');
  expect([voices(), sign.active]).toEqual([['sound/miss'], true]);
});
