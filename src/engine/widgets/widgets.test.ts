/*
 * Drives the widgets through the shared `stage` as a player would: touches go in at world
 * positions, frames are stepped by hand, and node positions, sizes and handler calls are read
 * back. `sized` makes nodes, `play` lets time pass and `drag` moves a finger without lifting it,
 * so a test ends the touch itself. The stage is cleared before each test, and the nested
 * `beforeEach` blocks then build a fresh button or list on it. Time passes only where a test steps
 * it, so the expected numbers don't depend on the speed of the machine.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import {
  Blocker,
  Button,
  Fasten,
  Label,
  Layout,
  Node,
  ProgressBar,
  ScrollView,
  Sprite,
  stage,
  textRuns,
  tween,
} from '..';

beforeEach(() => stage.clear());

/**
 * Taken once for all tests, so it relies on `stage.clear` keeping the same `touches` object.
 */
const { touches } = stage;

/**
 * `values` is spread last and so wins over the width and height given before it.
 */
function sized(name: string, width: number, height: number, values = {}): Node {
  return new Node(name).set({ width, height, ...values });
}

/**
 * Rounds to whole frames of a sixtieth: 0.1 seconds are 6 frames, 0.3 seconds are 18.
 */
function play(seconds: number): void {
  for (let i = Math.round(seconds * 60); i > 0; i--) stage.step(1 / 60);
}

/** Moves a finger in a tenth of a second and leaves it there. */
function drag(id: number, x: number, y: number, toX: number, toY: number): void {
  touches.start(id, x, y);
  // A frame follows each sixth of the way, so widgets that derive a speed from movement per frame
  // see a steady one: 60 units in all make 10 per frame, or 600 per second. The last step lands
  // exactly on the target.
  for (let i = 1; i <= 6; i++) {
    touches.move(id, x + ((toX - x) * i) / 6, y + ((toY - y) * i) / 6);
    stage.step(1 / 60);
  }
}

describe('a button', () => {
  let taps: string[] = [];
  let node: Node;
  let button: Button;

  beforeEach(() => {
    taps = [];
    // The mirrored and enlarged scale shows whether pressing multiplies the button's own scale or
    // replaces it. In the world the button reaches from -100 to 100 on both axes.
    node = stage.root.addChild(sized('button', 100, 100, { scaleX: -2, scaleY: 2 }));
    button = node.add(Button, { value: 'yes', handler: (value) => taps.push(value) });
  });

  it('sinks under the finger, acts when it lifts, and comes back to its own size', () => {
    const sounds = vi.spyOn(Button, 'playSound');
    touches.start(1, 0, 0);
    play(0.1);
    // A pressed button has 0.92 of its own scale: 2 × 0.92 = 1.84, with the sign of each axis
    // kept.
    expect([node.scaleX, node.scaleY].map((scale) => scale.toFixed(2))).toEqual(['-1.84', '1.84']);
    expect(taps).toEqual([]);
    touches.end(1, 0, 0);
    expect([taps, sounds.mock.calls]).toEqual([['yes'], [['click']]]);
    // Tapped at its edge, and faster than it moves, it must not shrink away.
    for (let i = 0; i < 20; i++) {
      // At rest the button reaches to 100, but fully pressed only to 92, so a finger at 95 to 98
      // leaves the shrunken picture and must still count. Only one frame lies between two taps, so
      // each press begins before the button is back at its full size; taking that moment's scale
      // for its own would make it smaller with every tap.
      drag(1, 95, 0, 98, 0);
      touches.end(1, 98, 0);
      stage.step(1 / 60);
    }
    play(0.3);
    // One tap from the beginning and twenty from the loop.
    expect(taps).toHaveLength(21);
    expect([node.scaleX, node.scaleY].map((scale) => scale.toFixed(9))).toEqual([
      '-2.000000000',
      '2.000000000',
    ]);
    // The spy sits on the class, so it would go on recording in later tests if it weren't taken
    // off.
    sounds.mockRestore();
  });

  it.each<[string, () => void]>([
    ['a finger that slides off', () => touches.end(1, 300, 0)],
    ['a touch that was taken away', () => touches.cancel(1)],
    [
      'a button that was hidden meanwhile',
      () => {
        // It is active again before the finger lifts, so only the interruption itself can have
        // ended the press.
        node.active = false;
        node.active = true;
        touches.end(1, 0, 0);
      },
    ],
    [
      'a button that was switched off meanwhile',
      () => {
        button.interactable = false;
        touches.end(1, 0, 0);
      },
    ],
  ])('does nothing for %s', (_, end) => {
    touches.start(1, 0, 0);
    play(0.1);
    end();
    // Gives the button time to return: an abandoned press has to restore the size just as a tap
    // does.
    play(0.3);
    expect([taps, node.scaleY.toFixed(6)]).toEqual([[], '2.000000']);
  });

  it('inside another one acts alone', () => {
    const inner = node.addChild(sized('inner', 20, 20));
    inner.add(Button, { handler: () => taps.push('inner') });
    touches.start(1, 0, 0);
    touches.end(1, 0, 0);
    expect(taps).toEqual(['inner']);
  });

  // The second finger lands on a button that is already held, and both lift, yet the handler runs
  // once. The other two parts check that the button's way back to its own size doesn't overwrite a
  // scale that the handler sets, be it at once or through a tween.
  it('acts once for two fingers, and lets its handler scale or end it', () => {
    touches.start(1, 0, 0);
    touches.start(2, 10, 0);
    touches.end(1, 0, 0);
    touches.end(2, 10, 0);
    expect(taps).toHaveLength(1);
    button.handler = () => {
      node.scale = 3;
    };
    touches.start(1, 0, 0);
    play(0.1);
    touches.end(1, 0, 0);
    play(0.3);
    expect(node.scale).toBeCloseTo(3);
    button.handler = () => {
      tween(node).to(0.05, { scale: 0 }).start();
    };
    touches.start(1, 0, 0);
    play(0.1);
    touches.end(1, 0, 0);
    play(0.3);
    expect(node.scale).toBeCloseTo(0);
  });
});

describe('a list', () => {
  let taps = 0;
  let list: ScrollView;
  let content: Node;

  /** A window of 200 × 300 units over ten buttons of 100 units each. */
  beforeEach(() => {
    taps = 0;
    // The content has no height of its own here; the column layout gives it 10 × 100 = 1000 units.
    content = new Node('content').set({ width: 200 }).with(Layout, { kind: 'column' });
    for (let i = 0; i < 10; i++) {
      content.addChild(sized(`row${i}`, 200, 100).with(Button, { handler: () => taps++ }));
    }
    const window = sized('window', 200, 300, { x: 50 }).addChildren(content);
    list = window.add(ScrollView, { content });
    stage.root.addChild(window);
    play(0.1);
  });

  it('begins at its top and keeps its place when it grows', () => {
    // The window's top is at 150, so content 1000 high has its middle at 150 - 500 = -350. The
    // range is what doesn't fit: 1000 - 300 = 700.
    expect([content.y, list.range]).toEqual([-350, { x: 0, y: 700 }]);
    // Half of 700 puts the content's top 350 above the window's. With an eleventh row the range
    // becomes 800, where the same share would mean 400; the unchanged top shows that the distance
    // is kept, not the share.
    list.scrollTo({ y: 0.5 });
    const top = () => content.toWorld(0, content.height / 2).y;
    expect(top()).toBe(150 + 350);
    content.addChild(sized('more', 200, 100));
    play(0.1);
    expect(top()).toBe(150 + 350);
  });

  it('takes a touch from a button once the finger moves along it', () => {
    // Three units each way are still a tap. So are 40 units sideways, because this list scrolls
    // only up and down.
    touches.start(1, 0, 0);
    touches.end(1, 3, 3);
    expect(taps).toBe(1);
    drag(1, 0, 0, 40, 0);
    touches.end(1, 40, 0);
    expect([taps, list.scrollY]).toEqual([2, 0]);
    drag(1, 0, 0, 0, 60);
    // While content is held, `Track.play` halves its speed in each frame without movement. After
    // 30 frames nothing of the 600 units per second is left, so the lift throws nothing.
    play(0.5);
    touches.end(1, 0, 60);
    play(1);
    expect(taps).toBe(2);
    // A finger that rests before it lifts doesn't throw the list.
    expect(list.scrollY).toBeGreaterThan(45);
    expect(list.scrollY).toBeLessThanOrEqual(60);
  });

  it('glides on when thrown, and a finger that stops it taps nothing', () => {
    drag(1, 0, -50, 0, 50);
    touches.end(1, 0, 50);
    play(0.1);
    const { scrollY } = list;
    // The finger went 100 units, so anything above 120 was covered by gliding after the lift.
    expect(scrollY).toBeGreaterThan(120);
    // This touch lands on a row's button while the list still glides. It has to hold the list in
    // place and must not reach the button as a tap.
    touches.start(1, 0, 0);
    play(0.5);
    touches.end(1, 0, 0);
    expect([taps, list.scrollY]).toEqual([0, scrollY]);
  });

  it('can be pulled beyond its ends and swings back', () => {
    drag(1, 0, 50, 0, -100);
    // The finger pulls 150 units past the start, but beyond an end `Track.pull` follows only 0.4
    // of the way, so the content stays well behind it.
    expect(list.scrollY).toBeLessThan(-20);
    expect(list.scrollY).toBeGreaterThan(-100);
    touches.end(1, 0, -100);
    play(1);
    // Exactly 0, because `Track.play` shrinks an overpull to a ten-thousandth per second and sets
    // it on the end once less than half a unit is left. From 75 units that takes about 0.54
    // seconds.
    expect(list.scrollY).toBe(0);
    for (let i = 0; i < 12; i++) {
      drag(1, 0, -140, 0, 140);
      touches.end(1, 0, 140);
    }
    play(3);
    expect(list.scrollY).toBe(700);
  });

  it('scrolls to a share in its time, until a finger comes', () => {
    list.scrollTo({ y: 1 }, 0.3);
    play(0.1);
    expect(list.scrollY).toBeGreaterThan(100);
    play(0.3);
    expect(list.scrollY).toBe(700);
    list.scrollTo({ y: 0 }, 0.3);
    play(0.1);
    // The finger doesn't move; touching the list is enough to end the timed scroll, and the place
    // stays the same afterwards.
    touches.start(1, 0, 0);
    const { scrollY } = list;
    play(0.3);
    expect(list.scrollY).toBe(scrollY);
  });

  it('follows the wheel, up to its ends', () => {
    touches.wheel(50, 0, -120);
    expect(list.scrollY).toBe(120);
    // From 120, going back 500 would give -380. The wheel stops at the end instead of pulling
    // beyond it.
    touches.wheel(50, 0, 500);
    expect(list.scrollY).toBe(0);
  });

  it('stays where it is while switched off, or while its content fits', () => {
    list.enabled = false;
    drag(1, 0, 0, 0, 60);
    touches.end(1, 0, 60);
    list.enabled = true;
    // Three rows of 100 are left, which fill the window of 300 exactly. The range is then 0, and
    // the content's middle coincides with the window's.
    for (const row of content.children.slice(3)) row.active = false;
    play(0.1);
    drag(1, 0, 0, 0, 60);
    touches.end(1, 0, 60);
    expect([list.scrollY, list.range.y, content.y]).toEqual([0, 0, 0]);
  });

  it('leaves the list around it in peace, but lets it go its own way', () => {
    // Moves the finished list from the stage's root into a page, so one scroll view lies inside
    // another: the outer goes sideways, the inner up and down.
    const pages = sized('pages', 900, 300).addChildren(list.node.parent?.child('window'));
    const book = sized('book', 300, 300).addChildren(pages);
    const outer = book.add(ScrollView, { content: pages, horizontal: true, vertical: false });
    stage.root.addChild(book);
    play(0.1);
    const { x, y } = list.node.toWorld();
    // The longer part of the movement decides: 60 up against 20 sideways goes to the inner list,
    // and the second drag, with the two swapped, to the outer one.
    drag(1, x, y, x - 20, y + 60);
    touches.end(1, x - 20, y + 60);
    expect([outer.scrollX, list.scrollY > 40]).toEqual([0, true]);
    // Lets the inner list's glide die out, since its place is compared exactly later. From 600
    // units per second it falls below the stopping speed of 15 after about 1.15 seconds.
    play(2);
    const { scrollY } = list;
    const now = list.node.toWorld();
    drag(1, now.x, now.y, now.x - 60, now.y + 20);
    touches.end(1, now.x - 60, now.y + 20);
    expect([outer.scrollX > 40, list.scrollY]).toEqual([true, scrollY]);
  });
});

describe('a layout', () => {
  const places = (node: Node) => node.children.map(({ x, y }) => [x, y]);

  // Sizes count with their scale, so `b` takes 80 × 50. The row is 20 + 80 + 20 wide, plus two
  // gaps of 10 and padding of 5 on both sides: 150. The first child's middle is then at -75 + 5 +
  // 10 = -60. In the grid each column is as wide as its widest child: 20 + 10 + 80 = 110.
  it.each<[string, Partial<Layout>, number[], number[][]]>([
    [
      'row',
      { gapX: 10, padding: 5 },
      [150, 0],
      [
        [-60, 0],
        [0, 0],
        [60, 0],
      ],
    ],
    [
      'column',
      { kind: 'column', gapY: 10 },
      [0, 180],
      [
        [0, 60],
        [0, -5],
        [0, -65],
      ],
    ],
    [
      'grid',
      { kind: 'grid', columns: 2, gapX: 10 },
      [110, 110],
      [
        [-45, 25],
        [15, 25],
        [-45, -30],
      ],
    ],
    [
      'row in the middle',
      { grow: false, centered: true },
      [0, 0],
      [
        [-50, 0],
        [0, 0],
        [50, 0],
      ],
    ],
  ])('lines up a %s of what is active', (_, values, size, expected) => {
    const node = new Node('a').with(Layout, values);
    node.addChildren(sized('a', 20, 60), sized('b', 40, 25, { scale: 2 }));
    node.addChildren(sized('hidden', 500, 500, { active: false }), sized('c', 20, 50));
    const hidden = node.child('hidden');
    // Read before the node is on the stage: the inactive child must not count even then.
    expect([node.width, node.height]).not.toContain(500);
    hidden.destroy();
    stage.root.addChild(node);
    expect([node.width, node.height, places(node)]).toEqual([...size, expected]);
  });

  it('follows the sizes and the number of its children before they are drawn', () => {
    const inner = new Node('inner').with(Layout);
    const outer = new Node('outer').with(Layout).addChildren(inner, sized('after', 10, 10));
    stage.root.addChild(outer);
    const cell = inner.addChild(new Node('cell'));
    cell.width = 100;
    stage.step(0.1);
    // The new width passes through both layouts in one step: 100 + 10 = 110, and `after` has its
    // middle at 55 - 5 = 50.
    expect([inner.width, outer.width, outer.child('after').x]).toEqual([100, 110, 50]);
    cell.active = false;
    // No frame is stepped here, so reading the width has to bring the layout up to date by itself.
    expect(outer.width).toBe(10);
  });

  it('makes room for a child that grows later, such as a text', () => {
    const label = new Node('text').add(Label, { text: '金币', size: 20 });
    const row = new Node('row').set({ anchorX: 0 }).with(Layout);
    stage.root.addChild(row.addChildren(label.node, sized('after', 10, 10)));
    play(0.5);
    // Two signs at size 20 are 40 wide, and the row starts at 0, so the next child's middle is at
    // 40 + 5. Four signs move it to 85.
    expect(row.child('after').x).toBe(45);
    label.text = '很多金币';
    stage.step(0.1);
    expect([row.width, row.child('after').x]).toEqual([90, 85]);
  });
});

it('blocks what lies beneath, over the whole stage if it has no size', () => {
  const tapped = vi.fn();
  const node = stage.root.addChild(sized('under', 2000, 2000));
  node.onTouch('start', tapped);
  const blocker = stage.root.addChild(new Node('inputBlock').with(Blocker));
  touches.start(1, 490, 660);
  expect(tapped).not.toHaveBeenCalled();
  // The same kind of touch now gets through, which shows that it was the blocker that held back
  // the first one.
  (blocker.get(Blocker) as Blocker).enabled = false;
  touches.start(1, -490, 660);
  expect(tapped).toHaveBeenCalledOnce();
});

it.each<[string, Partial<Node>, Partial<Label>, number[]]>([
  ['takes the size of its lines', {}, { text: '一二三\n四' }, [-30, 60, 50]],
  ['grows away from the side it is aligned to', {}, { text: '一二', align: 'left' }, [0, 40, 25]],
  [
    'wraps into the height it needs',
    { width: 40 },
    { text: '一二三', overflow: 'wrap' },
    [-20, 40, 50],
  ],
  ['keeps a size that it was given', { width: 10, height: 10 }, { text: '一二三' }, [-5, 10, 10]],
])('a label %s', (_, size, values, expected) => {
  // The text is given last, so the template always starts with a single sign. The clone gets the
  // real values only afterwards and has to measure itself anew, not keep the template's size.
  const template = new Node('a').set(size).with(Label, { size: 20, ...values, text: '零' });
  const copy = stage.root.addChild(stage.root.addChild(template).clone());
  Object.assign(copy.get(Label) as Label, values);
  // Adding 0 turns -0 into 0, which `toEqual` tells apart. Lines are 1.25 × 20 = 25 high, so two
  // of them make 50.
  expect([copy.localBox().x + 0, copy.width, copy.height]).toEqual(expected);
});

it('shows progress whatever is set first', () => {
  const bar = new Node('bar').with(Sprite, { mode: 'filled' });
  // `progress` comes before `bar` here, so the value has to reach a bar that is set later. Values
  // above 1 are cut to 1.
  const progress = stage.root.addChild(new Node('a')).add(ProgressBar, { progress: 0.3, bar });
  expect(bar.get(Sprite)?.fill).toBe(0.3);
  progress.progress = 7;
  expect([progress.progress, bar.get(Sprite)?.fill]).toEqual([1, 1]);
});

it('keeps things at the edges that the window shows', () => {
  const corner = sized('a', 100, 40, { scale: 0.5 }).with(Fasten, { right: 10, top: 20 });
  const bar = sized('b', 1, 40, { scaleX: 2 }).with(Fasten, { left: 8, right: 8, bottom: 0 });
  stage.root.addChildren(corner, bar);
  stage.resize(600, 1334);
  // The window's half width is 300 and the corner's scaled half width 25, so x is 300 - 10 - 25 =
  // 265. The bar has to span 600 - 16 = 584 units; at a scale of 2 that is a width of 292.
  expect([corner.x, corner.y, bar.width, bar.x, bar.y]).toEqual([265, 637, 292, 0, -647]);
});

it.each([
  ['有 <color=#67C119>1</c>/3', '有 |1 67c119|/3'],
  ['<color=#ff0000>红<color=#0000ff>蓝</color>红</color>', '红 ff0000|蓝 ff|红 ff0000'],
  ['a < b</c> <color=red>c', 'a < b| <color=red>c'],
  ['一<br>二<br/>三', '一\n二\n三'],
  ['', ''],
])('reads the colours of "%s"', (text, expected) => {
  // Writes a coloured run as its text and the colour in hex without leading zeros, so 0x0000ff
  // reads `ff`. A closing tag with nothing to close vanishes but still splits the run, and a
  // colour that isn't in hex stays as text.
  const runs = textRuns(text).map(({ text, color }) =>
    color === undefined ? text : `${text} ${color.toString(16)}`,
  );
  expect(runs.join('|')).toBe(expected);
});
