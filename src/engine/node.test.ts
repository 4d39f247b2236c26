/*
 * Checks nodes without a stage: boxes and points in world space, the search for children by name,
 * and copies. The nodes hang in no live tree, so they are never shown and no component is loaded;
 * geometry, names and cloning must work all the same. The tests of copies share one original and
 * one clone, while the others build small trees of their own.
 */
import { describe, expect, it, vi } from 'vitest';
import { Component, contains, Mask, Node, overlap, ProgressBar, Sprite } from '.';

/**
 * With the default anchor in the middle, the box reaches 50 to the left and right of the node's
 * position and 25 up and down.
 */
function box(name: string, values: Parameters<Node['set']>[0] = {}): Node {
  return new Node(name).set({ width: 100, height: 50, ...values });
}

/**
 * Adding 0 turns a rounded -0 into 0, which `toEqual` would otherwise tell apart.
 */
const rounded = (node: Node) => {
  const { x, y, width, height } = node.worldBox();
  return [x, y, width, height].map((value) => Math.round(value) + 0);
};

describe('boxes', () => {
  // In the case with children, `b` spans -100 to 0 and `d` 0 to 100 across. Doubled and moved by
  // 100, they reach from -100 to 300, hence the width of 400. The hidden child at 1000 would
  // stretch the box if it counted.
  it.each<[string, Node, number[]]>([
    ['of its own size', box('a', { x: 10, y: 20 }), [-40, -5, 100, 50]],
    ['with an anchor', box('a', { anchorX: 0, anchorY: 1 }), [0, -50, 100, 50]],
    ['turned', box('a', { angle: 90 }), [-25, -50, 50, 100]],
    ['mirrored', box('a', { scaleX: -2, anchorX: 0 }), [-200, -25, 200, 50]],
    ['hidden and transparent', box('a', { active: false, opacity: 0 }), [-50, -25, 100, 50]],
    [
      'of its children, if it has no size',
      new Node('a')
        .set({ x: 100, scale: 2 })
        .addChildren(
          box('b', { x: -50 }),
          new Node('c').addChildren(box('d', { x: 50, y: 50 })),
          box('hidden', { x: 1000, active: false }),
        ),
      [-100, -50, 400, 200],
    ],
    ['of nothing', new Node('a').set({ x: 7 }), [7, 0, 0, 0]],
  ])('finds the box %s', (_, node, expected) => {
    expect(rounded(node)).toEqual(expected);
  });

  it('tells overlapping boxes from an anchor that lies inside', () => {
    const target = box('target').worldBox();
    // Spans 49 to 149 and the target -50 to 50, so they share a strip one unit wide, though the
    // anchor at 99 is outside. The box at 100 only touches the edge, which is no overlap.
    const near = box('near', { x: 99 });
    expect(overlap(target, near.worldBox())).toBe(true);
    expect(contains(target, near.x, near.y)).toBe(false);
    expect(overlap(target, box('beside', { x: 100 }).worldBox())).toBe(false);
  });

  it('turns points into the world and back', () => {
    // The quarter turn takes (10, 0) to (0, 10), and the node's own x then adds 5.
    const quarter = new Node('a').set({ x: 5, angle: 90 }).toWorld(10, 0);
    expect([quarter.x, quarter.y].map(Math.round)).toEqual([5, 10]);
    const node = new Node('a').set({ x: 30, angle: 30, scaleX: -2, scaleY: 3 });
    new Node('parent').set({ y: 7, angle: 45, scale: 0.5 }).addChild(node);
    const world = node.toWorld(3, 4);
    const point = node.fromWorld(world.x, world.y);
    expect([point.x, point.y].map(Math.round)).toEqual([3, 4]);
  });
});

it('finds direct children by their exact name, and says which one is missing', () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const inner = new Node('icon');
  const scene = new Node('scene').addChildren(new Node('head ').addChildren(inner));
  expect(scene.child('head ').child('icon')).toBe(inner);
  expect(scene.find('icon')).toBeUndefined();
  scene.addChildren(new Node('twin').set({ order: 1 }), new Node('twin'));
  // The twin with order 1 was added first and is found first: the search goes by child order, not
  // by drawing order.
  expect(scene.child('twin').order).toBe(1);
  // The real name ends in a space, so this one is missing. The assignment still works because
  // `child` hands out a new empty node. The failed `find` above logs nothing, which keeps the
  // count of errors at one.
  scene.child('head').active = false;
  expect(errors).toHaveBeenCalledExactlyOnceWith('No node "head" under "scene"');
  errors.mockRestore();
});

class Cell extends Component {
  name = 'nobody';
  shown = 0;
  label?: Node;
  parts: Record<string, unknown> = {};
  list: unknown[] = [];
  /**
   * The arrow function is bound to the instance that created it. Carried over as a plain value,
   * the copy's handler would still return the original component.
   */
  handler = () => this;
  #taps = 0;
  override onLoad(): void {
    this.node.onTouch('start', () => this.#taps++, this);
  }
  get taps(): number {
    return this.#taps;
  }
}

describe('a copy', () => {
  // Built once, before the tests below run, and shared by them. `outside` and `row` are not part
  // of the copied tree, while `label` and `cell` are, so references to both sorts can be compared.
  const outside = new Node('outside');
  const row = { id: 7, tags: ['a'] };
  const label = new Node('label').set({ opacity: 9, active: false });
  const cell = new Node('cell').set({ x: 3, scaleX: -1, order: 2 }).addChildren(label);
  const component = cell.add(Cell, {
    name: '楚靓',
    shown: 3,
    label,
    parts: { label, row },
    list: [label, outside, [cell], row],
    enabled: false,
  });
  // These attributes aren't declared by the class. One points at a component inside the copied
  // tree and one at a node outside, so they need the same care as the component's fields.
  Object.assign(cell, { scr: component, touchIndex: 4, place: outside });
  const copy = cell.clone();
  const twin = copy.get(Cell) as Cell;
  const labelCopy = copy.child('label');

  it('has the values, the tree and the free attributes of the original', () => {
    expect(copy).toMatchObject({ name: 'cell', x: 3, scaleX: -1, order: 2, touchIndex: 4 });
    expect(labelCopy).toMatchObject({ opacity: 9, active: false, parent: copy });
    expect(twin).toMatchObject({ name: '楚靓', shown: 3, enabled: false, node: copy });
    expect([copy.parent, copy.shown]).toEqual([null, false]);
  });

  it('points at its own parts, and at the same things outside', () => {
    expect(labelCopy).not.toBe(label);
    expect(twin.label).toBe(labelCopy);
    expect(twin.parts.label).toBe(labelCopy);
    expect(twin.parts.row).toBe(row);
    expect(twin.handler()).toBe(twin);
    expect(copy).toMatchObject({ scr: twin, place: outside });
    // The array nested in the list must be searched too: its `cell` becomes the copied node, while
    // `row` remains the very same object.
    const [first, second, third, fourth] = twin.list as [Node, Node, Node[], object];
    expect(
      [first, second, third[0], fourth].map(
        (item, i) => item === [labelCopy, outside, copy, row][i],
      ),
    ).toEqual([true, true, true, true]);
    // The list itself must be a new array. If both components shared it, this would shorten the
    // original's to 3.
    twin.list.pop();
    expect(component.list).toHaveLength(4);
  });

  it('of a widget shows what the original showed', () => {
    const bar = new Node('bar').with(Sprite, { mode: 'filled' });
    const original = new Node('progress').addChildren(bar, new Node('window').with(Mask));
    // The progress is set before cloning, so the copy has to bring 0.4 along both in the component
    // and in the sprite that its `bar` leads to.
    const progress = original.add(ProgressBar, { bar });
    progress.progress = 0.4;
    const { progress: copied, bar: barCopy } = original.clone().get(ProgressBar) as ProgressBar;
    expect([copied, barCopy?.get(Sprite)?.fill]).toEqual([0.4, 0.4]);
  });
});
