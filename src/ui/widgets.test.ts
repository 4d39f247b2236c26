/*
 * Drives lists, page views, tabs and a slider by touches on the shared stage, and checks what they
 * tell and where they come to rest. Handlers push into `told`, so one array shows the calls and
 * their order; it and the stage are emptied before each test. Points count from the middle of the
 * stage, with y upwards. `play` lets the time pass that glides need before a check.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { finger, play } from '../../tests/kit-fixture';
import { Button, Node, stage } from '../engine';
import { type List, ListItem } from '../engine/widgets/list';
import type { PageView } from '../engine/widgets/page-view';
import { listView, pageView, scrollView } from './scrolling';
import { slider } from './slider';
import { tabs } from './tabs';

let told: unknown[] = [];

beforeEach(() => {
  stage.clear();
  told = [];
});

/** Moves a finger from the middle at an even speed, and lifts it. */
function swipe(x: number, y: number, seconds: number): void {
  // At 60 frames a second, 0.1 s makes 6 frames. A swipe of -60 then moves 10 units a frame, but
  // only 1 if it takes a second, so distance and speed can be tested apart.
  const frames = Math.round(seconds * 60);
  stage.touches.start(1, 0, 0);
  for (let frame = 1; frame <= frames; frame++) {
    stage.touches.move(1, (x * frame) / frames, (y * frame) / frames);
    play(1 / 60);
  }
  stage.touches.end(1, x, y);
}

describe('a list view', () => {
  let list: List;

  /** Three columns of cells of 100 units in a window of 300 × 300. */
  beforeEach(() => {
    const tmpNode = new Node('cell').set({ width: 100, height: 100 }).with(Button, {
      handler: (_, { node }) => told.push(node.name, node.get(ListItem)?.index),
    });
    const renderEvent = (cell: Node, index: number) => cell.set({ name: `entry ${index}` });
    list = listView('list', { width: 300, height: 300 }, { columns: 3, tmpNode, renderEvent });
    list.numItems = 1000;
    stage.root.addChild(list.node);
  });

  const shown = () => list.content.children.filter(({ active }) => active).length;

  it('shows each entry in its place, with no more cells than the window needs', () => {
    finger([-100, 100]);
    swipe(0, 140, 0.1);
    play(3);
    expect(list.scrollY).toBeGreaterThan(300);
    // 1000 entries in 3 columns fill 333 rows and leave entry 999 alone at the left of one more.
    // At the end of the list the tap at (0, -100) therefore hits nothing, and the one at (100, 0)
    // hits 998 in the row above.
    list.scrollToItem(999);
    finger([-100, -100]);
    finger([0, -100]);
    finger([100, 0]);
    expect(told).toEqual(['entry 0', 0, 'entry 999', 999, 'entry 998', 998]);
    // A window three rows high touches four when it stands between two: 4 × 3 = 12 cells.
    expect(list.content.children.length).toBeLessThanOrEqual(12);
  });

  it('is filled anew at each count: where it stood, shorter, empty, or after a clearing', () => {
    list.scrollToItem(30);
    // The name is spoilt to show that setting the same count again renders anew. Ten rows lie
    // above entry 30, hence the 1000 units.
    list.rowOf(30)?.set({ name: 'stale' });
    list.numItems = 1000;
    expect([list.scrollY, list.rowOf(30)?.name]).toEqual([1000, 'entry 30']);
    list.numItems = 4;
    expect([list.scrollY, shown()]).toEqual([0, 4]);
    list.numItems = 0;
    expect(shown()).toBe(0);
    list.content.destroyChildren();
    list.numItems = 2;
    finger([0, 100]);
    expect([shown(), told]).toEqual([2, ['entry 1', 1]]);
  });
});

describe('a page view', () => {
  let view: PageView;

  beforeEach(() => {
    const page = () =>
      new Node('page')
        .set({ width: 400, height: 400 })
        .with(Button, { handler: () => told.push('tap') });
    view = pageView('view', { width: 400, height: 400 }, [page(), page(), page()], (turnedTo) =>
      told.push(turnedTo),
    );
    stage.root.addChild(view.node);
    play(0.1);
  });

  // Adding 0 turns the -0 that rounding can give into 0, as `toEqual` tells them apart. A page
  // that does not exist gives -1.
  const middleOf = (page: number) => Math.round(view.content.children[page]?.toWorld().x ?? -1) + 0;

  it.each([
    ['a long slow swipe turns', -150, 2, [1]],
    ['a short quick one turns', -60, 0.1, [1]],
    ['a throw turns one page only', -700, 0.1, [1]],
    ['a short slow one slides back', -60, 1, []],
    ['nothing lies before the first page', 200, 0.1, []],
  ])('%s', (_, x, seconds, turns) => {
    swipe(x, 0, seconds);
    play(1);
    expect([told, middleOf(turns.length)]).toEqual([turns, 0]);
  });

  it('finishes a turn under a tap, and turns on under a second swipe', () => {
    swipe(-100, 0, 0.1);
    play(0.05);
    swipe(-100, 0, 0.1);
    play(0.05);
    finger([0, 0]);
    play(1);
    expect([told, middleOf(2)]).toEqual([[1, 2, 'tap'], 0]);
  });

  it('while locked is turned by code alone', () => {
    view.interactable = false;
    swipe(-300, 0, 0.1);
    // There is no page 7: the view ends at the last one, 2, and tells that number.
    view.scrollToPage(7, 0.6);
    play(1);
    expect([told, middleOf(2)]).toEqual([[2], 0]);
  });
});

it('tabs show the chosen one, and tell when the player chooses another', () => {
  const choices = [
    ['a', '甲'],
    ['b', '乙'],
    ['c', '丙'],
  ] as const;
  const row = tabs('tabs', choices, (value) => told.push(value), { width: 600 });
  stage.root.addChild(row.node);
  const marks = () => row.node.children.map((tab) => tab.child('chosen').active);
  expect(marks()).toEqual([true, false, false]);
  // Tabs are (600 + 8) / 3 - 8 ≈ 195 wide, so x = 200 lies in the third. The second tap finds it
  // chosen and tells nothing.
  finger([200, 0]);
  finger([200, 0]);
  expect([told, marks()]).toEqual([['c'], [false, false, true]]);
  row.value = 'b';
  expect([told, marks()]).toEqual([['c'], [false, true, false]]);
});

it('a slider follows the finger to its ends, can snap, and keeps its touch from a scroll view', () => {
  const snap = (progress: number) => {
    // Rounds up to quarters, but not down to 0: the far left gives max(0, 1) / 4 = 0.25.
    count.progress = Math.max(Math.ceil(progress * 4), 1) / 4;
    told.push(count.progress);
  };
  const count = slider('count', snap, { width: 472 });
  const below = new Node('below').set({ height: 900 });
  const view = scrollView('view', { width: 500, height: 96 }, [count.node, below]);
  stage.root.addChild(view.node);
  play(0.1);
  finger([10, 0], [10, 80], [-900, 80], [900, 80]);
  expect([told, count.handle.x, view.scrollY]).toEqual([[0.75, 0.75, 0.25, 1], 200, 0]);
});
