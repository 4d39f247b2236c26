import { beforeEach, describe, expect, it, vi } from 'vitest';
import {
  Blocker,
  Button,
  Component,
  clock,
  Mask,
  Node,
  stage,
  type Touch,
  type TouchKind,
} from '.';

const KINDS: TouchKind[] = ['start', 'move', 'end', 'cancel'];
const { touches } = stage;

let lines: string[] = [];

beforeEach(() => {
  stage.clear();
  lines = [];
});

type Reactions = Partial<Record<TouchKind, (touch: Touch) => void>>;

/** A node of 100 × 100 units that writes down its touches and can react to them. */
function area(name: string, values: Parameters<Node['set']>[0] = {}, react: Reactions = {}): Node {
  const node = new Node(name).set({ width: 100, height: 100, ...values });
  for (const kind of KINDS) {
    node.onTouch(kind, (touch) => {
      lines.push(`${name} ${kind}`);
      react[kind]?.(touch);
    });
  }
  return node;
}

function show(...nodes: Node[]): void {
  stage.root.addChildren(...nodes);
}

/** What was written since the last look. */
function news(): string {
  const text = lines.join(', ');
  lines = [];
  return text;
}

function tap(x = 0, y = 0): string {
  // Long after the last one.
  clock.time += 1;
  return tapAgain(x, y);
}

function tapAgain(x = 0, y = 0): string {
  touches.start(1, x, y);
  touches.end(1, x, y);
  return news();
}

describe('the touched node', () => {
  it('is the topmost one that is shown and listens', () => {
    const deaf = new Node('deaf').set({ width: 100, height: 100, order: 9 });
    const upper = area('upper', { order: 1, opacity: 0 });
    const hidden = new Node('layer').set({ active: false, order: 5 }).addChildren(area('hidden'));
    show(upper, area('lower'), deaf, hidden, area('flat', { scaleX: 0, order: 8 }));
    expect(tap()).toBe('upper start, upper end');
    upper.order = -1;
    expect(tap()).toBe('lower start, lower end');
    expect(tap(51, 0)).toBe('');
    expect(touches.latest).toBeUndefined();
  });

  it('is hit in its own shape, or without a size in the box of its children', () => {
    const group = new Node('group').set({ x: 200 });
    group.onTouch('start', () => lines.push('group'));
    group.addChildren(new Node('a').set({ x: 50, width: 20, height: 20 }));
    const empty = new Node('empty').set({ x: -200 });
    empty.onTouch('start', () => lines.push('empty'));
    show(area('turned', { angle: 45 }), group, empty);
    expect(tap(0, 65)).toBe('turned start, turned end');
    expect(tap(45, 45)).toBe('');
    expect(tap(255, 0)).toBe('group');
    expect(tap(200, 0)).toBe('');
    expect(tap(-200, 0)).toBe('');
  });

  function mask({ inverted = false, ...values }: Record<string, unknown>, item: Node): Node {
    const window = new Node('window').set({ width: 100, height: 100, ...values });
    return window.with(Mask, { inverted: inverted as boolean }).addChildren(item);
  }

  it.each<[string, (item: Node) => Node, number[], number[]]>([
    ['in a window', (item) => mask({}, item), [49, 0], [51, 0]],
    ['in a turned window', (item) => mask({ angle: 45 }, item), [0, 65], [45, 45]],
    ['in two windows', (item) => mask({ x: 40 }, mask({ x: -60 }, item)), [0, 0], [40, 0]],
    ['around a hole', (item) => mask({ inverted: true }, item), [51, 0], [49, 0]],
  ])('is reached %s, and only there', (_, wrap, inside, outside) => {
    show(wrap(area('item', { width: 900, height: 900 })));
    expect(tap(...inside)).toBe('item start, item end');
    expect(tap(...outside)).toBe('');
  });
});

describe('a gesture', () => {
  it('goes from the node to its ancestors, unless one keeps it', () => {
    const button = area('button');
    const panel = area('panel').addChildren(button);
    show(area('map', { width: 600, height: 600 }).addChildren(panel));
    touches.start(1, 0, 0);
    touches.move(1, 5, 0);
    stage.step(0.1);
    touches.end(1, 9, 0);
    expect(news()).toBe(
      'button start, panel start, map start, button move, panel move, map move, ' +
        'button move, panel move, map move, button end, panel end, map end',
    );
    panel.add(Blocker);
    touches.start(1, 0, 0);
    touches.end(1, 9, 0);
    expect(news()).toBe(
      'button start, panel start, button move, panel move, button end, panel end',
    );
  });

  it('tells one move a frame, and the last one before the lift', () => {
    const seen: number[][] = [];
    const tell = (touch: Touch) => seen.push([touch.x, touch.deltaX]);
    show(area('a', {}, { move: tell, end: tell }));
    touches.start(1, 0, 0);
    touches.move(1, 3, 0);
    touches.move(1, 10, 0);
    stage.step(0.1);
    stage.step(0.1);
    touches.end(1, 14, 0);
    expect(seen).toEqual([
      [10, 10],
      [14, 4],
      [14, 0],
    ]);
  });

  it.each<[string, string, (touches: typeof stage.touches) => void]>([
    ['inside', 'end', () => touches.end(1, 49, 0)],
    ['outside', 'cancel', () => touches.end(1, 51, 0)],
    ['when the system takes it', 'cancel', () => touches.cancel(1)],
    ['when the game is hidden', 'cancel', () => touches.cancelAll()],
    ['when its lift got lost', 'cancel', () => touches.start(1, 900, 0)],
  ])('that ends %s ends with "%s", also for the ancestors', (_, kind, end) => {
    show(area('map', { width: 600 }).addChildren(area('item')));
    touches.start(1, 0, 0);
    news();
    end(touches);
    expect(news()).toMatch(new RegExp(`(^|move, )item ${kind}, map ${kind}$`));
  });

  it('ends outside where a mask covers the node', () => {
    const window = new Node('window').set({ width: 100, height: 100 }).with(Mask);
    show(window.addChildren(area('item', { height: 500 })));
    touches.start(1, 0, 0);
    touches.end(1, 0, 100);
    expect(news()).toContain('item cancel');
  });

  it('leaves its old surroundings when the node is carried on another layer', () => {
    const layer = new Node('layer');
    const item: Node = area('item', {}, { move: () => item.setParent(layer) });
    show(area('map').addChildren(item), layer);
    touches.start(1, 0, 0);
    for (const x of [10, 20]) {
      touches.move(1, x, 0);
      stage.step(0.1);
    }
    touches.end(1, 20, 0);
    expect(news()).toBe('item start, map start, item move, item move, item end, map end');
  });

  it.each<[string, (node: Node) => void]>([
    ['hides', (node) => (node.active = false)],
    ['is ended', (node) => node.destroy()],
  ])('ends for the ancestors only when the node %s meanwhile', (_, go) => {
    const item: Node = area('item', {}, { move: () => go(item) });
    show(area('map').addChildren(item));
    touches.start(1, 0, 0);
    touches.move(1, 10, 0);
    stage.step(0.1);
    news();
    touches.end(1, 10, 0);
    expect(news()).toMatch(/^map (end|cancel)$/);
  });

  it('goes on moving the ancestors when the node is destroyed under the finger', () => {
    const item: Node = area('item', {}, { start: () => stage.nextFrame(() => item.destroy()) });
    show(area('map').addChildren(item));
    touches.start(1, 0, 0);
    touches.move(1, 10, 0);
    stage.step(0.1);
    expect(news()).toBe('item start, map start, map move');
  });

  it('is told to the end in spite of a stop there', () => {
    show(area('map').addChildren(area('item', {}, { end: (touch) => touch.stop() })));
    expect(tap()).toContain('map end');
  });

  it('can be taken over on its way; what lies between is cancelled', () => {
    const list: Node = area('list', {}, { move: (touch) => touch.capture(list) });
    const cell = area('cell').addChildren(area('button'));
    show(area('screen').addChildren(list.addChildren(cell)));
    touches.start(1, 0, 0);
    news();
    touches.move(1, 10, 0);
    stage.step(0.1);
    expect(news()).toBe(
      'button move, cell move, list move, button cancel, cell cancel, screen move',
    );
    touches.move(1, 20, 0);
    touches.end(1, 20, 0);
    expect(news()).toBe('list move, screen move, list end, screen end');
  });
});

describe('a listener that lets a touch through', () => {
  it.each<[string, (guide: Node) => void]>([
    ['stays', () => {}],
    ['then hides', (guide) => (guide.active = false)],
    ['is ended', (guide) => guide.destroy()],
  ])('gives the whole gesture to what lies beneath, though it %s', (_, go) => {
    const guide: Node = area(
      'guide',
      { width: 2000, height: 2000 },
      {
        start: (touch) => {
          touch.pass();
          go(guide);
        },
      },
    );
    show(area('map').addChildren(area('button')), guide);
    expect(tap()).toBe('guide start, button start, map start, button end, map end');
  });

  it('can hide what lies beneath before that is touched', () => {
    const popup = area('popup');
    const guide = area(
      'guide',
      {},
      {
        start: (touch) => {
          touch.pass();
          popup.active = false;
        },
      },
    );
    show(area('button'), popup, guide);
    expect(tap()).toBe('guide start, button start, button end');
  });

  it('gets nothing more of a touch that came from a node in it', () => {
    const guide = area('guide', {}, { start: (touch) => touch.pass() });
    show(area('map').addChildren(guide.addChildren(area('hand'))));
    expect(tap()).toBe('hand start, guide start, map start, hand end, map end');
  });
});

describe('fingers', () => {
  it('are told apart, and a move knows all that are down', () => {
    const seen: string[] = [];
    const tell = ({ id, fingers }: Touch) =>
      seen.push(`${id} of ${fingers.map((finger) => `${finger.id} at ${finger.x}`)}`);
    show(area('map', { multiTouch: true }, { start: tell, move: tell, end: tell }));
    touches.start(1, 0, 0);
    touches.start(2, 20, 0);
    touches.move(2, 30, 0);
    touches.move(1, -5, 0);
    stage.step(0.1);
    touches.end(1, -5, 0);
    touches.end(2, 30, 0);
    expect(seen).toEqual([
      '1 of 1 at 0',
      '2 of 1 at 0,2 at 20',
      '1 of 1 at -5,2 at 20',
      '2 of 1 at -5,2 at 30',
      '1 of 2 at 30',
      '2 of ',
    ]);
  });

  it('play one at a time: a second one never gets past a blocker that the first raises', () => {
    const blocker = new Node('blocker').set({ active: false }).with(Blocker);
    const left = area('left', { x: -100 }, { end: () => blocker.set({ active: true }) });
    show(left, area('right', { x: 100 }), blocker);
    touches.start(1, -100, 0);
    touches.start(2, 100, 0);
    touches.end(1, -100, 0);
    touches.end(2, 100, 0);
    expect(news()).toBe('left start, left end');
  });

  it.each<[string, number, number, string]>([
    ['both on the map', 0, 50, 'map start'],
    ['the second on an item: it is for the map alone', 0, 200, 'map start'],
    ['the first on an item', 200, 0, 'map start'],
    ['the second on a blocker in the map', 0, -200, ''],
    ['the second on a button beside the map', 0, 400, ''],
    ['the first on that button', 400, 0, ''],
  ])('share a node that allows it; %s', (_, first, second, told) => {
    const lock = new Node('lock').set({ x: -200, width: 100, height: 100 }).with(Blocker);
    const map = area('map', { width: 600, multiTouch: true });
    show(map.addChildren(area('item', { x: 200 }), lock), area('button', { x: 400 }));
    touches.start(1, first, 0);
    news();
    touches.start(2, second, 0);
    expect(news()).toBe(told);
  });
});

it('the wheel goes to the nearest node that takes it, but not through a blocker', () => {
  class Zoom extends Component {
    override onWheel(scrollY: number): void {
      lines.push(`${this.node.name} ${scrollY}`);
    }
  }
  const map = new Node('map').set({ width: 600, height: 100 }).with(Zoom);
  const lock = new Node('lock').set({ x: -200, width: 100, height: 100 }).with(Blocker);
  show(map.addChildren(area('item', { x: 200 }), lock), area('popup', { x: 100 }));
  for (const x of [0, 200, -200, 100, 400]) touches.wheel(x, 0, x + 1);
  expect(news()).toBe('map 1, map 201');
});

describe('listeners', () => {
  class Drag extends Component {
    taps = 0;
    override onLoad(): void {
      this.node.onTouch('start', this.tapped, this);
      this.node.onTouch('start', this.tapped, this);
      this.node.onTouch('end', this.tapped, this);
    }
    tapped(): void {
      this.taps++;
    }
  }

  it('are called once each, on their component, while that is switched on', () => {
    const node = new Node('a').set({ width: 100, height: 100 });
    show(node);
    const drag = node.add(Drag);
    tap();
    expect(drag.taps).toBe(2);
    drag.enabled = false;
    tap();
    expect(drag.taps).toBe(2);
    drag.enabled = true;
    node.offTouch('end', drag.tapped, drag);
    tap();
    expect(drag.taps).toBe(3);
  });

  it('can take each other off, and a faulty one harms nobody', () => {
    const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
    const node = new Node('a').set({ width: 100, height: 100 });
    const second = vi.fn();
    const third = vi.fn();
    node.onTouch('start', () => {
      node.offTouch('start', second);
      throw new Error('fault');
    });
    node.onTouch('start', second);
    node.onTouch('start', third);
    show(node);
    tap();
    expect([second, third, errors].map((spy) => spy.mock.calls.length)).toEqual([0, 1, 1]);
    errors.mockRestore();
  });
});

describe('the second tap of a double tap', () => {
  const cover = () => area('cover', { order: 1 });
  const later = (seconds: number) => {
    clock.time += seconds;
  };

  it.each<[string, () => void]>([
    ['has appeared', () => show(cover())],
    ['was uncovered', () => stage.root.child('first').destroy()],
    ['has come back', () => stage.root.child('first').set({ active: false }).set({ active: true })],
    ['has slid there', () => stage.root.child('aside').set({ x: 0, order: 1 })],
    [
      'was inactive',
      () => {
        (stage.root.child('first').get(Button) as Button).interactable = true;
      },
    ],
  ])('never reaches what %s since the first', (_, change) => {
    const first = area('first').with(Button, { interactable: false });
    show(area('beneath'), first, area('aside', { x: 200 }));
    tap();
    change();
    later(0.2);
    expect(tapAgain(20, 20)).toBe('');
    later(0.14);
    expect(tapAgain()).toBe('');
    later(0.36);
    expect(tapAgain()).not.toBe('');
  });

  it('counts on all that the first could have reached', () => {
    const button = area('button', { width: 40 });
    const screen = area('screen', { width: 600 }).addChildren(
      button,
      area('next', { x: 40, width: 40 }),
    );
    show(screen);
    tap();
    expect(tapAgain()).toMatch('button end');
    expect(tapAgain(30)).toMatch('next end');
    button.destroy();
    expect(tapAgain()).toBe('screen start, screen end');
  });

  it('counts elsewhere, after a drag, and on what the first was passed on to', () => {
    const veil = area('veil', { order: 2 }, { start: (touch) => touch.pass() });
    show(area('lock', { x: 300 }), area('key'), veil);
    tap();
    veil.destroy();
    expect(tapAgain()).toBe('key start, key end');
    show(cover());
    expect(tapAgain(300)).toBe('lock start, lock end');
    clock.time += 1;
    touches.start(1, 0, 0);
    touches.end(1, 300, 0);
    stage.root.child('cover').destroy();
    news();
    expect(tapAgain()).toBe('key start, key end');
  });
});
