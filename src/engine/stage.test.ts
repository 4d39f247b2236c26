import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Component, Node, stage, tween } from '.';

beforeEach(() => stage.clear());
afterEach(() => vi.restoreAllMocks());

let lines: string[] = [];

/** Writes down its life; `act` can make trouble at any moment of it. */
class Diary extends Component {
  act: Record<string, () => void> = {};
  override onLoad = () => this.#write('load');
  override start = () => this.#write('start');
  override update = () => this.#write('update');
  override onEnable = () => this.#write('enable');
  override onDisable = () => this.#write('disable');
  override onDestroy = () => this.#write('destroy');

  #write(moment: string): void {
    lines.push(`${this.node.name} ${moment}`);
    this.act[moment]?.();
  }
}

function diary(name: string, act: Diary['act'] = {}, ...children: Node[]): Node {
  return new Node(name).with(Diary, { act }).addChildren(...children);
}

/** What was written since the last look. */
function news(): string {
  const text = lines.join(', ');
  lines = [];
  return text;
}

describe('life', () => {
  beforeEach(() => news());

  it('stands still where the stage is paused, and goes on from there', () => {
    const [paused, other] = [diary('a'), diary('b')];
    const passed: string[] = [];
    for (const node of [paused, other]) {
      stage.root.addChild(node);
      const script = (node.get(Diary) as Diary).run.bind(node.get(Diary));
      node.get(Diary)?.schedule(() => passed.push(`${node.name} timer`), 0.2);
      tween(node).to(0.2, { x: 20 }).start();
      script(
        (function* () {
          yield 0.2;
          passed.push(`${node.name} script`);
        })(),
      );
    }
    stage.step(0.1);
    news();
    stage.pause(paused);
    paused.addChild(diary('late'));
    stage.step(0.1);
    expect(news()).toBe('late load, late enable, b update');
    expect([passed.splice(0), paused.x, other.x]).toEqual([['b timer', 'b script'], 10, 20]);
    stage.resume(paused);
    stage.step(0.1);
    expect(news()).toBe('late start, a update, b update, late update');
    expect([passed, paused.x]).toEqual([['a timer', 'a script'], 20]);
  });

  it('loads at once, starts on the next frame, sleeps while hidden and ends once', () => {
    const inner = diary('b');
    const node = diary('a', {}, inner).set({ active: false });
    stage.root.addChild(node);
    stage.step(0.1);
    expect(news()).toBe('');
    node.active = true;
    expect(news()).toBe('a load, a enable, b load, b enable');
    stage.step(0.1);
    expect(news()).toBe('a start, b start, a update, b update');
    node.active = false;
    expect(news()).toBe('a disable, b disable');
    inner.active = false;
    node.active = true;
    stage.step(0.1);
    expect(news()).toBe('a enable, a update');
    node.destroy();
    node.destroy();
    expect(news()).toBe('a disable, a destroy, b destroy');
    node.active = true;
    stage.root.addChild(node);
    stage.step(0.1);
    expect(news()).toBe('');
  });

  it('follows the switch of a component', () => {
    const node = stage.root.addChild(diary('a'));
    const component = node.get(Diary) as Diary;
    component.enabled = false;
    stage.step(0.1);
    expect(news()).toBe('a load, a enable, a disable');
    component.enabled = true;
    stage.step(0.1);
    expect(news()).toBe('a enable, a start, a update');
  });

  it('starts before the first picture what a timer or another start opened', () => {
    const opener = diary('opener', {
      start: () => stage.root.addChild(diary('opened')),
    });
    tween(stage.root)
      .call(() => stage.root.addChild(opener))
      .start();
    stage.step(0.1);
    expect(news()).toBe(
      'opener load, opener enable, opener start, opened load, opened enable, opened start, ' +
        'opener update, opened update',
    );
  });

  it.each<[string, string, (node: Node, inner: Node) => void, string]>([
    ['hides itself', 'load', (node) => (node.active = false), 'a load'],
    ['ends itself', 'load', (node) => node.destroy(), 'a load, a destroy'],
    [
      'moves away',
      'load',
      (node) => stage.root.child('other').addChild(node),
      'a load, a enable, b load, b enable, a start, b start, a update, b update',
    ],
    ['hides itself', 'enable', (node) => (node.active = false), 'a load, a enable, a disable'],
    [
      'ends its child',
      'enable',
      (_, inner) => inner.destroy(),
      'a load, a enable, a start, a update',
    ],
    [
      'hides itself',
      'start',
      (node) => (node.active = false),
      'a load, a enable, b load, b enable, a start, a disable, b disable',
    ],
  ])('survives a node that %s in its own %s', (_, moment, deed, story) => {
    const inner = diary('b');
    const node = diary('a', { [moment]: () => deed(node, inner) }, inner);
    stage.root.addChildren(new Node('other'), node);
    stage.step(0.1);
    expect(news()).toBe(story);
  });

  it('leaves nobody asleep on a node that shows itself again when hidden', () => {
    const inner = diary('b');
    const node = diary('a', { disable: () => (node.active = true) }, inner);
    stage.root.addChild(node);
    news();
    node.active = false;
    expect(node.shown && inner.shown).toBe(true);
    stage.step(0.1);
    expect(news()).toContain('a update, b update');
  });

  it('ends everything in a node though its parts end each other', () => {
    const others: Node[] = [];
    const screen = new Node('screen');
    for (const name of ['a', 'b', 'c']) {
      const end = () => {
        for (const other of others) other.destroy();
      };
      others.push(screen.addChild(diary(name, { destroy: end })));
    }
    stage.root.addChild(screen);
    news();
    screen.destroy();
    expect(news().match(/destroy/g)).toHaveLength(3);
    // Whatever is added to a destroyed node is destroyed, too, or it would run for ever.
    expect(screen.addChild(new Node('late')).destroyed).toBe(true);
    expect(screen.add(Diary).destroyed).toBe(true);
  });

  it('keeps a fault to the one who made it', () => {
    const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
    const fail = () => {
      throw new Error('fault');
    };
    const moments = ['load', 'enable', 'start', 'update', 'disable', 'destroy'];
    const faulty = diary('a', Object.fromEntries(moments.map((moment) => [moment, fail])));
    const screen = stage.root.addChild(new Node('screen').addChildren(faulty, diary('b')));
    stage.step(0.1);
    screen.destroy();
    expect(news().match(/b \w+/g)).toEqual(moments.map((moment) => `b ${moment}`));
    expect(errors).toHaveBeenCalledTimes(moments.length);
  });
});

describe('a new parent', () => {
  it('keeps the place and puts the node on top, without disturbing what is shown', () => {
    const [from, to] = [new Node('from'), new Node('to').addChildren(new Node('first'))];
    const node = diary('a').set({ x: 5 });
    stage.root.addChildren(from.addChildren(node), to);
    news();
    node.setParent(to);
    expect([to.children.at(-1), node.x, news()]).toEqual([node, 5, '']);
    expect(from.children).toEqual([]);
    to.addChild(new Node('above'));
    node.setParent(to);
    expect(to.children.indexOf(node)).toBe(1);
    node.siblingIndex = 0;
    expect(to.children.map(({ name }) => name)).toEqual(['a', 'first', 'above']);
    node.siblingIndex = -1;
    expect([node.siblingIndex, news()]).toEqual([2, '']);
    expect(() => node.addChild(stage.root)).toThrow("can't lie inside itself");
  });

  it('sleeps outside the live tree and wakes on its return', () => {
    const node = stage.root.addChild(diary('a'));
    news();
    node.removeFromParent();
    stage.step(0.1);
    stage.root.addChild(node);
    expect(news()).toBe('a disable, a enable');
  });
});

it('tells the window size to whoever follows it', () => {
  const widths: number[] = [];
  const follower = {
    destroyed: false,
    onResize: () => widths.push(Math.round(stage.visibleWidth)),
  };
  stage.followSize(follower);
  stage.resize(390, 844);
  stage.resize(0, 0);
  stage.resize(1920, 1080);
  stage.resize(360, 900);
  follower.destroyed = true;
  stage.resize(390, 844);
  expect(widths).toEqual([750, 616, 1000, 600]);
});
