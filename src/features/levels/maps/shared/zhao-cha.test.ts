import { beforeEach, describe, expect, it, vi } from 'vitest';
import { finger, play } from '../../../../../tests/kit-fixture';
import {
  clearStage,
  drag,
  placeOf,
  results,
  shell,
  tap,
  tapItems,
  texts,
} from '../../../../../tests/map-fixture';
import { ui } from '../../../../core/pictures';
import { Node, stage } from '../../../../engine';
import { mapHints, mapSet, VERSION_1, VERSION_2, VERSION_4, ZhaoCha } from '.';
import type { MapRecord } from './record';

const ITEMS: MapRecord['ChaNode'] = {
  coin: { desc: '硬币', money: 10, lines: ['一', '二'].map((str) => ({ str, qiPaoPos: 0 })) },
  note: { desc: '钞票', money: 10, lines: [] },
  fake: { desc: '假币', money: 1 },
  ring: { desc: '戒指', money: 10, isCanTouch: false },
};

/** A row of items, and under it a key, a chest and a bell. */
function shop() {
  const set = mapSet('shop', { ...ui.white, width: 750, height: 1084 });
  for (const [i, name] of [...Object.keys(ITEMS), 'stray'].entries()) {
    set.item(name, ui.disc, [i * 150, 200, 100, 100]);
  }
  const key = set.area('key', 0, 500, 100, 100);
  const chest = set.area('chest', 300, 500, 100, 100);
  const bell = set.tapArea('bell', [600, 500, 100, 100]);
  set.tapArea('rope', bell);
  return { set, key, chest, bell };
}

class Shop extends ZhaoCha {
  profile = VERSION_2;
  gameInfo: MapRecord = { ChaNode: ITEMS, PrefabInfo: { num: 2, targetMoney: 20 } };
  readonly stage = shop();
  readonly hints = mapHints('', shop);
  override counter: ZhaoCha['counter'] = { title: '金额：', direction: 1, unit: '元' };
  override speakers = [this.stage.chest];
}

beforeEach(clearStage);

function open(prepare: (map: Shop) => void = () => {}): Shop {
  const map = new Node('level').add(Shop);
  prepare(map);
  stage.root.addChild(map.node);
  return map;
}

describe('the end', () => {
  it.each([
    [VERSION_1, 'note', 3.5, [1, 0]],
    [VERSION_2, 'fake', 3.5, [0, 1]],
    [VERSION_4, 'note', 4.5, [1, 0]],
    [VERSION_4, 'fake', 6.4, [0, 1]],
  ])('(%#) follows the last find; the countdown stops at once', (profile, last, seconds, ends) => {
    const map = open((map) => Object.assign(map, { profile }));
    tapItems(map, 'coin');
    expect(shell.decide).not.toHaveBeenCalled();
    tapItems(map, last);
    expect(shell.decide).toHaveBeenCalled();
    play(seconds - 0.1);
    expect(results()).toEqual([0, 0]);
    play(0.2);
    expect(results()).toEqual(ends);
  });

  it.each([
    [1.2, [0, 1]],
    [1.6, [1, 0]],
  ])('counts a find too many until the end test (%d s later)', (seconds, ends) => {
    const map = open((map) => Object.assign(map, { profile: VERSION_4 }));
    tapItems(map, 'coin', 'note');
    play(seconds);
    tapItems(map, 'fake');
    play(10);
    expect(results()).toEqual(ends);
    expect(texts()).not.toContain('假币');
  });

  it('stays a failure that came before the end test', () => {
    const map = open();
    tapItems(map, 'coin', 'note');
    map.lose();
    play(10);
    expect(results()).toEqual([0, 1]);
  });

  it('stays a success, whatever comes after the end test', () => {
    const map = open();
    tapItems(map, 'coin', 'note');
    play(0.5);
    map.lose(0);
    play(10);
    expect(results()).toEqual([1, 0]);
  });

  it('in version 4 is tested by the last find alone, which shows its caption only then', () => {
    const map = open((map) => {
      Object.assign(map, { profile: VERSION_4 });
      Object.assign(map.counter as object, { rolls: true });
      map.gameInfo.PrefabInfo = { num: 2, targetMoney: 30, endDelay: 3 };
    });
    // The first icon lands after the last find, while 10 are still to be paid.
    tapItems(map, 'coin', 'note');
    play(3.3);
    expect([map.result, texts().includes('硬币'), texts().includes('钞票')]).toEqual([
      undefined,
      true,
      false,
    ]);
    map.payMore('coin', 10);
    play(0.2);
    expect([map.result, texts().includes('钞票')]).toEqual(['won', true]);
  });
});

it.each([
  [VERSION_1, false],
  [VERSION_2, true],
  [VERSION_4, true],
])('(%#) a pinch may leave a gap at an edge, which the next pan closes', (profile, leavesGap) => {
  const { set } = open((map) => Object.assign(map, { profile })).stage;
  const pinch = (from: number, to: number) => {
    stage.touches.start(1, 0, 0);
    stage.touches.start(2, 20, 0);
    for (const distance of [from, to]) {
      stage.touches.move(2, distance, 0);
      play(0.3);
    }
    stage.touches.cancelAll();
  };
  pinch(100, 300);
  finger([0, 0], [0, 400]);
  pinch(300, 1);
  pinch(300, 1);
  const gap = () => Math.abs(set.y) - (set.height * set.scale - (set.parent as Node).height) / 2;
  expect(gap() > 1).toBe(leavesGap);
  finger([0, 0], [0, 20]);
  expect(gap()).toBeCloseTo(0);
});

it('a tap finds nothing that is locked, found, without an entry or behind the gate', () => {
  const map = open();
  tapItems(map, 'coin', 'coin', 'ring', 'stray');
  map.isCanTouchChaDian = false;
  tapItems(map, 'note');
  expect(map.findTimes).toBe(1);
});

it('all areas under a tap react, once unless they repeat', () => {
  const [bell, rope] = [vi.fn(), vi.fn()];
  const map = open((map) => {
    map.areas = { bell, rope };
    map.gameInfo.FeiChanDian = { rope: { repeats: true } };
  });
  tap(map.stage.bell, map.stage.bell);
  expect([bell.mock.calls.length, rope.mock.calls.length]).toEqual([1, 2]);
});

it('a rolling counter shows small amounts at its last step, and loses none', () => {
  const map = open((map) => Object.assign(map.counter as object, { rolls: true }));
  tapItems(map, 'coin');
  play(0.1);
  expect(texts()).toEqual(expect.arrayContaining(['0元', '+10元']));
  tapItems(map, 'note');
  play(0.3);
  expect(map.money?.contentStr.text).toBe('20元');
});

it('a dialogue cuts off the one before and the steps of the scene node, but no others', () => {
  const done: string[] = [];
  function* step(name: string) {
    yield 1;
    done.push(name);
  }
  const map = open();
  const said = vi.spyOn(map, 'say').mockReturnValue(() => {});
  tapItems(map, 'coin');
  map.runOn(map.node, step('scene'));
  map.runOn(map.stage.set, step('map'));
  tapItems(map, 'note');
  play(3);
  expect(done).toEqual(['map']);
  expect(said).toHaveBeenCalledTimes(1);
});

describe('a prop', () => {
  it('goes home unless its anchor is in its area; there it is used up', () => {
    const map = open((map) => {
      map.props = { key: { touchArea: map.stage.chest, unlocks: 'ring' } };
    });
    const { key, chest } = map.stage;
    const [home, [x, y]] = [placeOf(key), placeOf(chest)];
    drag(key, [x - 51, y]);
    expect([placeOf(key), key.order, map.item('ring').isCanTouch]).toEqual([home, 0, false]);
    drag(key, [x - 49, y]);
    expect([key.active, map.item('ring').isCanTouch]).toEqual([false, true]);
  });

  it('that is flicked onto its area takes nothing that lies there', () => {
    const map = open((map) => {
      map.props = { key: { touchArea: map.item('coin') } };
    });
    const { key } = map.stage;
    finger(placeOf(key), placeOf(map.item('coin')));
    expect([key.active, map.findTimes]).toEqual([false, 0]);
  });

  it('that is a tool works once on each area, after its swing', () => {
    const hits: string[] = [];
    const map = open((map) => {
      const { chest, bell } = map.stage;
      const on = (area: Node) => ({
        touchArea: area,
        callFunction: () => void hits.push(area.name),
      });
      map.props = {
        key: {
          uses: [on(chest), on(bell)],
          *swing() {
            yield 1;
          },
        },
      };
    });
    const { key, chest, bell } = map.stage;
    const home = placeOf(key);
    for (const area of [chest, chest, bell]) {
      drag(key, placeOf(area));
      expect(hits).not.toContain('bell');
      play(1);
      expect(placeOf(key)).toEqual(home);
    }
    expect(hits).toEqual(['chest', 'bell']);
  });

  it('that is moved away stays there, and can be moved again', () => {
    const callFunction = vi.fn();
    const { key, chest, bell } = open((map) => {
      map.props = { key: { distance: 200, callFunction } };
    }).stage;
    for (const area of [chest, bell]) drag(key, placeOf(area));
    expect(placeOf(key)).toEqual(placeOf(bell));
    expect(callFunction).toHaveBeenCalledTimes(2);
  });
});

it('a checklist ticks at once; a special item takes a second tap on its spot', () => {
  const map = open((map) => {
    const ChaNode = { ...ITEMS, note: { desc: '钞票', isSpecialType: true } };
    map.gameInfo = { ChaNode, PrefabInfo: { num: 2, zhaoChaType: 'checklist' } };
  });
  const spot = new Node('specialTouchArea').set({ x: 30, width: 20, height: 20 });
  map.item('note').addChild(spot);
  tap(spot);
  tapItems(map, 'note', 'ring');
  expect(texts()).toContain('戒指');
  expect(map.findTimes).toBe(1);
  tap(spot);
  play(5.9);
  expect(results()).toEqual([0, 0]);
  play(0.2);
  expect(results()).toEqual([1, 0]);
});

it('names the items, areas and swipes that its picture lacks', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  open((map) => {
    map.gameInfo = { ChaNode: { ...ITEMS, purse: { desc: '钱包' } }, FeiChanDian: { rop: {} } };
    map.areas = { bell() {}, chest() {} };
    map.reactions = { chest() {}, cheast() {} };
  });
  play(0.1);
  const told = error.mock.calls.map(([text]) => text);
  error.mockRestore();
  expect(told.map((text) => text.match(/"(.*?)"/)[1])).toEqual(['purse', 'chest', 'rop', 'cheast']);
});
