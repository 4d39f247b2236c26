/*
 * Drives the touch components and the motions on a simulated stage, with scripted fingers and game
 * time that moves on through `play`. A test places its nodes, records events with `heard`, leads a
 * finger along a list of points, and then compares the events and the state of the nodes with what
 * it expects. The stage is shared by all the tests, so it is emptied before each. Much of what is
 * checked lies at a boundary: a distance just reached, a window just closed, a node hidden while
 * the finger is still down.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { box, boxWith, finger, heard, play } from '../../tests/kit-fixture';
import { kpd_Event } from '../core/events';
import { type Component, type ComponentClass, Skeleton, stage } from '../engine';
import { scrollView } from '../ui/scrolling';
import { CccGame } from './binders/extras/ccc-game';
import { TouchBEndScript } from './clues/clue-point';
import { ANodeCheckScript } from './drag/onto-target';
import { BGMaskMoveScript } from './motion/background';
import { BreathingAnimation } from './motion/extras/breathing';
import { CirculateAnimation, FollowHidden } from './motion/extras/followers';
import { ChaDianTouchMove, NodeDirMoveScript } from './swipe/extras/revealing';
import { ANodeDirectionMoveScript, SwipeDirection } from './swipe/swipe';
import { NodeTouchEndScript } from './tap/extras/trigger';
import { ANodeClickScript } from './tap/tap';

// Several tests put their node at the origin, so one left over would lie under the next test's
// finger.
beforeEach(() => stage.clear());

const tap = () => finger([0, 0]);

describe('taps', () => {
  it('fire when enough of them come within two seconds', () => {
    const taps = heard(kpd_Event.NormalTouchEndCheck);
    boxWith(ANodeClickScript, { emitTimes: 3 });
    tap();
    tap();
    expect(taps).toHaveLength(0);
    // The third tap brings the count to 3 and fires. Firing doesn't reset the count, so the fourth
    // tap, at 4, fires too.
    tap();
    tap();
    expect(taps).toHaveLength(2);
    // This outlasts the window of 2 seconds, which sets the count back to 0. The two taps that
    // follow reach only 2 of 3.
    play(2.1);
    tap();
    tap();
    expect(taps).toHaveLength(2);
  });

  it('fire although the finger is down as the time of the one before ends', () => {
    const taps = heard(kpd_Event.NormalTouchEndCheck);
    boxWith(ANodeClickScript, {});
    tap();
    play(1.9);
    // Pressed at 1.9 seconds and lifted at 2.1. Where one tap is enough, this press opens a new
    // window, so the end of the first one at 2 seconds must not clear the count before the
    // release.
    stage.touches.start(1, 0, 0);
    play(0.2);
    stage.touches.end(1, 0, 0);
    expect(taps).toHaveLength(2);
  });

  it('held too long fire nothing, and wait for their gate', () => {
    const taps = heard(kpd_Event.NormalTouchEndCheck);
    const gate = box('gate', 400);
    gate.active = false;
    const node = boxWith(ANodeClickScript, { allowEmitNode: gate, isEmitTargetHide: true });
    // The press is counted, but the hidden gate makes the release return before the node is
    // hidden.
    tap();
    expect(node.active).toBe(true);
    gate.active = true;
    play(2.1);
    stage.touches.start(1, 0, 0);
    // The window closes under the finger, so the release finds a count of 0 where 1 is needed.
    play(2.1);
    stage.touches.end(1, 0, 0);
    expect(taps).toHaveLength(0);
    tap();
    expect([taps.length, node.active]).toEqual([1, false]);
  });

  it.each([ANodeClickScript, NodeTouchEndScript])(
    'fire at every release, also while they animate: $name',
    (type) => {
      const taps = heard(kpd_Event.NormalTouchEndCheck);
      const rig = { clip: () => ({ length: 1 }), pose() {} };
      const spineNode = box('figure', 400).with(Skeleton, { rig });
      boxWith<ANodeClickScript | NodeTouchEndScript>(type, {
        isSpineAnim: true,
        spineAnim: 'open',
        spineNode,
      });
      // The second release comes 0.2 seconds into a clip of 1 second. `ANodeClickScript` raises
      // its event at the end of the animation, so neither run may swallow the other's event;
      // `NodeTouchEndScript` raises it at the release.
      tap();
      play(0.2);
      tap();
      play(2);
      expect(taps).toHaveLength(2);
    },
  );

  it("don't fire when the finger scrolls the view that they lie in", () => {
    const taps = heard(kpd_Event.NormalTouchEndCheck);
    // Content 900 high in a view of 300 leaves enough room to scroll by the full 80.
    const spot = boxWith(ANodeClickScript, {}).set({ height: 900 });
    const view = scrollView('view', { width: 100, height: 300 }, [spot]);
    stage.root.addChild(view.node);
    play(0.1);
    // Once the view has taken the touch, `Touchable` treats the gesture as interrupted and
    // `touchEndNode` isn't called.
    finger([0, 0], [0, 40], [0, 80]);
    expect([taps.length, view.scrollY]).toEqual([0, 80]);
  });

  it('of a plain trigger show a node in place of the animation', () => {
    const tiggerNode = box('shown', 400);
    tiggerNode.active = false;
    const taps = heard(kpd_Event.NormalTouchEndCheck);
    boxWith(NodeTouchEndScript, { tiggerNode });
    tap();
    expect([tiggerNode.active, taps.length]).toEqual([true, 1]);
  });
});

describe('swipes', () => {
  it.each([
    [SwipeDirection.UP, [200, 49], [0, 50]],
    [SwipeDirection.DOWN, [0, 80], [0, -50]],
    [SwipeDirection.LEFT, [80, 0], [-50, 0]],
    [SwipeDirection.RIGHT, [49, 0], [50, 30]],
  ] as const)('fire once the way is long enough: %i', (directIndex, short, long) => {
    const swipes = heard(kpd_Event.DirectTouchMoveCheck);
    // `isEmitEvent` is off by default in this class; without it nothing would be heard.
    const node = boxWith(ANodeDirectionMoveScript, { directIndex, isEmitEvent: true });
    // The short ways miss the needed 50: 49 is too little however far the finger strays sideways,
    // and 80 in the opposite direction measures as -80.
    finger([0, 0], [...short]);
    expect([swipes.length, node.active]).toEqual([0, true]);
    // Exactly 50 counts, as only less is refused. The first long move hides the node, so going
    // back and forth again adds no second event.
    finger([0, 0], [...long], [0, 0], [...long]);
    expect([swipes.length, node.active]).toEqual([1, false]);
  });

  it('reveal a clue and hold the background still meanwhile', () => {
    const ChaDianNode = box('clue', 400);
    ChaDianNode.active = false;
    const moves = heard(kpd_Event.openBGMove);
    boxWith(NodeDirMoveScript, { ChaDianNode, isEmitTargetHide: true });
    // 90 falls short of the default 100. The background is stopped at the touch and freed at the
    // lift, hence false, then true.
    finger([0, 0], [0, 90]);
    expect([ChaDianNode.active, moves.map(({ open }) => open)]).toEqual([false, [false, true]]);
    finger([0, 0], [0, 100]);
    expect([ChaDianNode.active, moves.at(-1)]).toEqual([true, { open: true }]);
  });

  it('wait for the node they depend on and report once', () => {
    const needActiveNode = box('needed', 400);
    needActiveNode.active = false;
    const swipes = heard(kpd_Event.NormalTouchMoveDirCheck);
    boxWith(ChaDianTouchMove, { needActiveNode });
    finger([0, 0], [0, 100]);
    expect(swipes).toHaveLength(0);
    needActiveNode.active = true;
    // The moves to 100 and 120 both count, and so does the next gesture, because the node stays
    // shown. `isRegist`, cleared by the first, lets just one event through.
    finger([0, 0], [0, 100], [0, 120]);
    finger([0, 0], [0, 100]);
    expect(swipes).toHaveLength(1);
  });
});

it('clue points take their index from their list, and leave a tick for a moment', () => {
  const found = heard(kpd_Event.touchChaDianCheck);
  const list = box('list', 500);
  box('other', 0, 0, list);
  // The list at 500 and the point at -500 inside it put the point at the origin, under the finger.
  // It is the list's second child, so its index is 1.
  const point = box('point', -500, 0, list).with(TouchBEndScript, { parentNode: list });
  play(0.05);
  finger([0, 0]);
  expect([found, point.active]).toEqual([[{ touchIndex: 1 }], false]);
  expect(list.find('GouYuan')?.x).toBe(-500);
  play(2.1);
  expect(list.find('GouYuan')).toBeUndefined();
});

describe('a touch on a thing inside another', () => {
  it.each<[string, ComponentClass<Component>, object]>([
    ['tap', ANodeClickScript, {}],
    ['swipe', ANodeDirectionMoveScript, { isEmitEvent: true }],
    ['drag', ANodeCheckScript, {}],
  ])("doesn't fire the %s around it", (_, type, values) => {
    const taps = heard(kpd_Event.NormalTouchEndCheck);
    const swipes = heard(kpd_Event.DirectTouchMoveCheck);
    const outer = boxWith(type, values);
    box('inner', 0, 0, outer).with(ANodeClickScript);
    // For the outer node this touch isn't direct, so its `#start` returns without holding the
    // gesture, and later moves and the end are ignored. The inner tap fires even after a way of
    // 80, since taps don't look at distance.
    finger([0, 0], [0, 80]);
    expect([taps.map(({ targetNode }) => targetNode.name), swipes, outer.y]).toEqual([
      ['inner'],
      [],
      0,
    ]);
  });

  it.each<[string, (item: ReturnType<typeof box>) => unknown]>([
    ['a swipe that hides itself', (item) => item.add(ANodeDirectionMoveScript)],
    ['a drag bound from code', (item) => CccGame.onNodeTouchCheckEvent(item, box('target', 0, 80))],
  ])('reaches a map to its end: %s', (_, bind) => {
    const told: string[] = [];
    const map = box('map');
    for (const kind of ['start', 'move', 'end', 'cancel'] as const) {
      map.onTouch(kind, () => told.push(kind));
    }
    const item = box('item', 0, 0, map);
    bind(item);
    // At 60 the swipe has passed its 50 and hides the item, with one point still to come. The map
    // must hear that move and the end as well, or its own gesture would stay open.
    finger([0, 0], [0, 60], [0, 80]);
    expect([item.active, told.join()]).toEqual([
      false,
      expect.stringMatching(/^start,move,move,(end|cancel)$/),
    ]);
  });
});

describe('motion', () => {
  it('pans the background in whole steps within its window', () => {
    const map = box('map');
    const window = box('window').set({ width: 800, height: 800 });
    window.addChild(map.set({ width: 3000, height: 3000, x: 390 }));
    window.with(BGMaskMoveScript, { mapNode: map });
    play(0.05);
    // A step of 20 would take the map from 390 to 410, past the edge at 400, and is refused whole.
    // The step of 9 fits and gives 399.
    finger([0, 0], [20, 0]);
    expect(map.x).toBe(390);
    finger([0, 0], [9, 0]);
    expect(map.x).toBe(399);
  });

  // The finger goes 30 to the right, while the swipes wait for an upward way and never count. Only
  // the plain swipe leaves the background free to pan.
  it.each<[string, way: number, ComponentClass<Component>]>([
    ['a swipe', 30, ANodeDirectionMoveScript],
    ['a swipe that holds it', 0, NodeDirMoveScript],
    ['a drag', 0, ANodeCheckScript],
  ])('pans the background under %s by %i', (_, way, type) => {
    const map = box('map');
    box('window').set({ width: 800, height: 800 }).with(BGMaskMoveScript, { mapNode: map });
    box('thing', 0, 0, map).with(type);
    play(0.05);
    finger([0, 0], [30, 0]);
    expect(map.x).toBe(way);
  });

  it('pans a background that clamps right up to the edge', () => {
    const map = box('map');
    const window = box('window').set({ width: 800, height: 0 });
    window.addChild(map.set({ width: 3000, height: 3000, x: 390 }));
    window.with(BGMaskMoveScript, { mapNode: map, clamps: true });
    play(0.05);
    // With `clamps` the step is cut instead of refused: 390 plus 20 stops at 400. `toBeCloseTo`
    // also accepts -0, which `toBe(0)` would reject.
    finger([0, 0], [20, 30]);
    expect(map.x).toBe(400);
    expect(map.y).toBeCloseTo(0);
  });

  it('moves along its line and starts again at the end', () => {
    const node = boxWith(CirculateAnimation, {
      startPoint: { x: 0, y: 100 },
      endPoint: { x: 0, y: 0 },
    });
    // At 9 seconds 10 of the 100 units are left; at 10.1 a new lap has begun near the start.
    play(9);
    expect(node.y).toBeCloseTo(10, 0);
    play(1.1);
    expect(node.y).toBeGreaterThan(90);
  });

  it('breathes around its own size, in one loop however often it is shown', () => {
    // A size other than 1 shows that the swing is relative: one percent of 2 either way gives 1.98
    // and 2.02.
    const figure = box('figure').set({ scaleY: 2 });
    const node = boxWith(BreathingAnimation, { breathingNode: figure });
    play(1);
    node.active = false;
    node.active = true;
    play(1);
    expect(figure.scaleY).toBeCloseTo(1.98, 3);
    play(2);
    expect(figure.scaleY).toBeCloseTo(2.02, 3);
  });

  it('copies whether a node is shown, also reversed', () => {
    const follower = box('follower');
    const node = boxWith(FollowHidden, {
      node_Follow: follower,
      isReverseFollow: true,
      useDisable: true,
    });
    expect(follower.active).toBe(false);
    node.active = false;
    expect(follower.active).toBe(true);
  });
});
