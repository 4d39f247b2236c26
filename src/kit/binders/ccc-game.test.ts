/*
 * Drives the code binders of `CccGame` with simulated touches and compares what their listeners
 * hear, and where the nodes end up, with fixed results. The touch tests put boxes on the shared
 * stage, bind them, then send a finger through `finger` or `press`. `play` lets time pass, which
 * returns, long presses and animations need to finish. Calls gathered by `log` keep their order,
 * so one comparison shows both what fired and what stayed silent.
 */
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { box, finger, heard, play } from '../../../tests/kit-fixture';
import { kpd_Event } from '../../core/events';
import { pretendVideos } from '../../core/platform/pretend-videos';
import { Button, Node, type Rig, Skeleton, stage } from '../../engine';
import type { TouchListener } from './bindings';
import { CccGame } from './extras/ccc-game';

beforeEach(() => stage.clear());
afterEach(() => {
  // The property sits on the one shared `CccGame` object, so a node left here could go on
  // narrowing the drops of the next test.
  CccGame.SpecilalShowNode = null;
});

/** Takes down what listeners are told. */
function log() {
  // One list serves the listeners of several nodes: `hear('hit')` on a node named "item" adds "hit
  // item".
  const told: string[] = [];
  const hear =
    (what: string): TouchListener =>
    ({ targetNode }) =>
      told.push(`${what} ${targetNode.name}`);
  return { told, hear };
}

function hidden(node: Node): Node {
  node.active = false;
  return node;
}

describe('drags bound from code', () => {
  it('hit when the anchor lies in the target, and come home in any case', () => {
    const { told, hear } = log();
    const layer = stage.root.addChild(new Node('layer').set({ x: 70 }));
    const home = stage.root.addChild(new Node('home').set({ x: -50 }));
    const item = box('item', 50, 0, home);
    const target = box('target', 300);
    const drag = CccGame.onNodeTouchCheckEvent(item, target, { touchIndex: 3 }, layer);
    drag.setSuccessListener((touched) => {
      hear('hit')(touched);
      drag.closeTouchEvent();
    });
    drag.setFailListener(hear('miss'));

    // The target begins at 250: an anchor carried from 0 to 249 misses it, one carried to 251
    // hits.
    finger([0, 0], [249, 0]);
    // Right after the miss the item still hangs in the layer that carried it; it is back under
    // `home` once the return has played.
    expect([told, item.parent, target.active]).toEqual([['miss item'], layer, true]);
    play(0.25);
    expect([item.parent, item.x, item.touchIndex]).toEqual([home, 50, 3]);

    finger([0, 0], [251, 0]);
    expect([told, item.active, target.active]).toEqual([['miss item', 'hit item'], false, false]);
    play(0.25);
    // The hit has hidden the item. It is shown again so that the third drag fails because the
    // listener closed the binding, not because the node is inactive.
    item.active = true;
    finger([0, 0], [300, 0]);
    expect([told.length, item.x]).toEqual([2, 50]);
  });

  it.each([
    ['the first that is shown', undefined, 'second'],
    ['only the one that is named', 'third', 'third'],
    ['all of them, when the named one is gone', 'gone', 'second'],
  ])('of several targets know %s', (_, named, hit) => {
    const names = ['first', 'second', 'third', 'gone'];
    // Set 10 apart, the boxes overlap at 315, so the order of the array or the named node decides
    // which one is hit.
    const targets = names.map((name, index) => box(name, 300 + index * 10));
    hidden(targets[0] as Node);
    CccGame.SpecilalShowNode = targets.find(({ name }) => name === named) ?? null;
    // Takes "gone" out of the list in each case. Where it is also the named node, `takesDrops`
    // finds it destroyed and lets the others take the drop.
    targets.pop()?.destroy();
    const item = box('item');
    CccGame.onNodeTouchMoreCheckEvent(item, targets);
    finger([0, 0], [315, 0]);
    expect([item.checkNode?.name, item.active]).toEqual([hit, false]);
  });

  it('keep the place of the moment in which they were bound; copies are free', () => {
    const item = hidden(box('item', -200));
    CccGame.onNodeTouchCheckEvent(item, box('target', 300));
    // Moved after the binding: the miss below must send it to -200, where it was bound, and not to
    // 0.
    item.set({ x: 0, active: true });
    const copy = stage.root.addChild(item.clone().set({ x: 0, y: 300 }));
    play(0.05);
    finger([0, 300], [100, 300]);
    finger([0, 0], [100, 0]);
    play(0.25);
    expect([item.x, copy.x]).toEqual([-200, 0]);
  });

  it('follow one axis, or carry a copy', () => {
    const { told, hear } = log();
    const slide = box('slide');
    CccGame.onNodeUnidirMoveCheckEvent(slide, [box('end', 300)]).setSuccessListener(hear('hit'));
    // Axis 0 keeps y, so the slide meets `end` at y 0 although the finger climbs to 400.
    finger([0, 0], [300, 400]);
    const item = box('item', 0, 300);
    const target = box('target', 300, 300);
    CccGame.onCloneNodeTouchCheckEvent(item, target).setCompleteListener(hear('copy on target'));
    // 210 stops short of the edge at 250, yet the copy counts as on the target, so more than its
    // anchor is tested. The listener gets the clone, which carries the name "item" too.
    finger([0, 300], [210, 300]);
    expect(told).toEqual(['hit slide', 'copy on target item']);
    expect([item.x, item.active, target.active]).toEqual([0, true, true]);
  });
});

describe('taps bound from code', () => {
  const press = (seconds: number, x = 0) => {
    stage.touches.start(1, 0, 0);
    play(seconds);
    stage.touches.end(1, x, 0);
  };

  it('count however long they take, but not when the finger slips off', () => {
    const { told, hear } = log();
    CccGame.onNodeTouchMoreClickEvent(box('key'), false).setCompleteListener(hear('tap'));
    press(0.1);
    press(3);
    press(0.1, 200);
    expect(told).toEqual(['tap key', 'tap key']);
  });

  it('are told from long presses', () => {
    const { told, hear } = log();
    const binding = CccGame.onNodeTouchLongClickEvent(box('key'), false);
    binding.setShortClickListener(hear('short'));
    binding.setLongClickListener(hear('long'));
    press(0.5);
    press(1.1);
    press(0.5, 200);
    // The slip leaves the press pending, since `touchCancelNode` does nothing. Its timer reaches
    // one second during this wait and adds the second "long key".
    play(1);
    // The last finger slips off, which is no short press.
    expect(told).toEqual(['short key', 'long key', 'long key']);
  });

  it('are told from drags', () => {
    const { told, hear } = log();
    const key = box('key');
    // The lock at 20 already covers the key's anchor at 0, so a long enough touch drops onto it
    // without moving.
    const binding = CccGame.onNodeTouchClickAndCheckEvent(key, box('lock', 20));
    binding.setClickListener(hear('tap'));
    binding.setCheckListener(hear('drop'));
    press(0.1);
    // The tap has hidden the key. The next touch lasts 300 milliseconds, over the limit of 200,
    // and so ends as a drag.
    key.active = true;
    play(0.4);
    press(0.3);
    expect(told).toEqual(['tap key', 'drop key']);
  });

  it('are told from swipes, which hold the background', () => {
    const { told, hear } = log();
    const moves = heard(kpd_Event.openBGMove);
    CccGame.onNodeDirTouchEvent(box('lid')).setCompleteListener(hear('swipe'));
    finger([0, 0], [0, 49]);
    finger([0, 0], [0, 50]);
    // 49 falls short of the default 50 and gives just a hold and a release. The swipe of 50 adds
    // one more `true`, as `swiped` frees the background itself before the touch ends.
    expect([told, moves.map(({ open }) => open)]).toEqual([
      ['swipe lid'],
      [false, true, false, true, true],
    ]);
  });
});

it('plays figures, for a time or to their end', () => {
  const rig: Rig = { clip: () => ({ length: 1 }), pose() {} };
  const figure = hidden(box('figure')).with(Skeleton, { rig });
  const block = hidden(box('block'));
  const ends: string[] = [];
  CccGame.playAnimation(figure, 'wave', true, 0.5, true, block).setEndListener(() =>
    ends.push('wave'),
  );
  expect([figure.active, block.active]).toEqual([true, true]);
  play(0.6);
  expect([figure.active, block.active, ends]).toEqual([false, false, ['wave']]);
  CccGame.playAnimation2(figure, 'bow', false, 'coat', ({ name }) => ends.push(name));
  play(1.1);
  expect([figure.get(Skeleton)?.skin, ends]).toEqual(['coat', ['wave', 'figure']]);
});

it('gives another try for a video that was watched, and only then', async () => {
  const answers: string[] = [];
  const press = async (name: string) => {
    const buttons = stage.root
      .find('AddTimesView')
      ?.child('frame')
      .child('board')
      .child('btnLayout');
    buttons
      ?.child(name)
      .get(Button)
      ?.handler?.('', {} as Button);
    // Each round passes a frame and then yields to the event loop, so that promises and timers
    // behind the video can settle.
    for (let frame = 0; frame < 10; frame++) {
      play(0.05);
      await new Promise((done) => setTimeout(done));
    }
  };
  for (const outcome of ['closed', 'failed', 'watched'] as const) {
    pretendVideos(outcome);
    CccGame.showAddTimesView(
      stage.root,
      () => answers.push(outcome),
      () => answers.push('no'),
    );
    await press('加次数');
    // An unrewarded video leaves the view open, so cancelling is still possible; a reward has
    // already closed it.
    if (outcome !== 'watched') await press('取消');
  }
  expect([answers, stage.root.find('AddTimesView')]).toEqual([['no', 'no', 'watched'], undefined]);
});
