/*
 * Runs the helpers of the shared hub against the real stage, and measures random draws by their
 * frequency. Before each test the random source gets the same seed and the canvas is opened anew;
 * afterwards the stage is cleared. Animations and button locks are moved on by `stage.step`, so
 * the order and length of the steps matter. The hub itself is one object for all tests, so a flag
 * set on it outlasts the test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Node, seedRandom, stage } from '../../engine';
import { sounds } from '../../engine/sound';
import { openCanvas } from '../screens/canvas';
import { DateUtils } from './date-utils';
import { Common5 } from './extras';

let root: Node;

beforeEach(() => {
  seedRandom(7);
  root = openCanvas();
});
afterEach(() => stage.clear());

/** How often each outcome comes, in percent, to the nearest 5. */
function shares(draw: () => number | undefined): Record<string, number> {
  const counts: Record<string, number> = {};
  for (let turn = 0; turn < 10_000; turn++) {
    // As text, a draw of undefined is counted too, under the key "undefined".
    const outcome = `${draw()}`;
    counts[outcome] = (counts[outcome] ?? 0) + 1;
  }
  for (const outcome in counts) {
    // 500 of the 10,000 draws are 5 percent: a count of 2,060 gives 4.12, rounds to 4 and becomes
    // 20.
    counts[outcome] = Math.round((counts[outcome] as number) / 500) * 5;
  }
  return counts;
}

it('draws with the chances it was told', () => {
  expect(shares(() => Common5.getRandomNum(3, 5))).toEqual({ 3: 50, 4: 50 });
  // Swapped bounds give the same range, since the draw starts at the smaller one.
  expect(shares(() => Common5.getRandomNum(5, 3))).toEqual({ 3: 50, 4: 50 });
  // The weight of 0 is skipped, so key 1 must be missing altogether. A draw of 50 passes the first
  // 20, leaves 30 and lands in the 70 of index 2.
  expect(shares(() => Common5.getProbabilityResultIndex([20, 0, 70, 10]))).toEqual({
    0: 20,
    2: 70,
    3: 10,
  });
  expect(Common5.getProbabilityResultIndex([])).toBeUndefined();
  expect(Common5.getProbabilityResultIndex([0, 0])).toBeUndefined();
  // Fractional bounds skip the rounding down, which would otherwise break the range.
  const scale = Common5.getRandomNum(0.3, 0.7);
  expect(scale).toBeGreaterThan(0.3);
  expect(scale).toBeLessThan(0.7);
});

it('shuffles a list into a new one', () => {
  const list = [1, 2, 3, 4, 5];
  const shuffled = Common5.shuffle(list);
  expect(list).toEqual([]);
  expect([...shuffled].sort()).toEqual([1, 2, 3, 4, 5]);
  expect(shares(() => Common5.shuffle([0, 1, 2, 3])[0])).toEqual({ 0: 25, 1: 25, 2: 25, 3: 25 });
  // Five numbers are asked of a range that has just five, so all must come, without 9.
  expect(new Set(Common5.getNumberFromArray(4, 9, 5))).toEqual(new Set([4, 5, 6, 7, 8]));
});

it('works on lists', () => {
  const table = { rows: [{ id: 1 }], empty: null };
  const copy = Common5.deepClone(table);
  expect(copy).toEqual(table);
  // Changes a nested row, which a shallow copy would share with the table.
  (copy.rows[0] as { id: number }).id = 2;
  expect(table.rows).toEqual([{ id: 1 }]);

  const list = [1, 2, 3, 4, 5];
  // `limitArr` is the given list itself, refilled with the three elements that were not taken.
  const { returnArr, limitArr } = Common5.getMathArrInLimitArr_custom(list, 2);
  expect([returnArr.length, limitArr.length]).toEqual([2, 3]);
  // The 9 is in both lists and drops out; the taken and the remaining elements together make up 1
  // to 5.
  expect(Common5.getArrDifference([...returnArr, 9], [...list, 9]).sort()).toEqual([1, 2, 3, 4, 5]);
  expect(
    Common5.groupingArr([1, 2, 3], 2)
      .map(({ length }) => length)
      .sort(),
  ).toEqual([1, 2]);
  expect(Common5.copyex('a=<1>;b=<2>', '<', '>')).toBe('1');
  expect(Common5.copyex('a=<1', '<', '>')).toBe('');
  // The percentages add up to 80. The 20 that are lacking match no index and go to 0, hence 60.
  expect(shares(() => Common5.getTargetArrIndexId([40, 40]))).toEqual({ 0: 60, 1: 40 });
});

it('writes times', () => {
  // 3600 + 120 + 5 seconds; the fraction is cut off, not rounded.
  expect(Common5.formatTime_custom(3725.9)).toBe('01:02:05');
  expect(Common5.formatTimeHM_custom(3725.9)).toBe('01:02');
  expect(Common5.formatTime3_custom(4205)).toBe('70:05');
  // From 3600 on the hours appear and lose one leading zero, which "24:00:00" doesn't have.
  expect([1799, 3600, 86_400, -1].map(DateUtils.formatTime_custom)).toEqual([
    '29:59',
    '1:00:00',
    '24:00:00',
    '00:00',
  ]);
});

it('finds places across parents that are moved, turned and scaled', () => {
  const turned = new Node('turned').set({ x: 100, y: 40, angle: 90, scale: 2 });
  const target = turned.addChild(new Node('target').set({ x: 10, width: 20, height: 60 }));
  const item = new Node('item').set({ width: 10, height: 10 });
  const tray = new Node('tray').set({ x: -50, scale: 0.5 }).addChildren(item);
  stage.root.addChildren(turned, tray);

  expect(Common5.checkIntersectsBox(item, target)).toBe(false);
  // The place is in the space of the tray, the item's parent, not in world units.
  const place = Common5.setNodeToTargetPos(item, target);
  expect(place).toEqual({ x: item.x, y: item.y });
  expect(Common5.makeNodeDistance_custom(item, target)).toBeCloseTo(0);
  expect(Common5.checkIntersectsBox(item, target)).toBe(true);
  // Turned, the target is 120 wide and 40 high.
  item.x += 100;
  // The tray halves the 100 to 50 world units, less than the 60 from the target's middle to its
  // side.
  expect(Common5.checkContainsNode(target, item)).toBe(true);
  item.y += 50;
  // Here 50 become 25 world units, more than the 20 from the middle to the upper edge.
  expect(Common5.checkContainsNode(target, item)).toBe(false);

  target.destroy();
  // A destroyed target gives a zero point as the answer, but the item stays where it was.
  expect(Common5.setNodeToTargetPos(item, target)).toEqual({ x: 0, y: 0 });
  expect(item.x).not.toBe(0);
});

it('lets a tip stand for 2.5 s and rise within one more; a penalty has its own time and place', () => {
  Common5.showTips_custom('广告未观看完');
  Common5.showTips_customTimeNew('-5', 9, { x: 200, y: -300 });
  const [tip, loss] = root.children.slice(-2) as [Node, Node];
  stage.step(2.4);
  const { y } = tip;
  expect([tip.opacity, loss.y]).toEqual([255, -300]);
  stage.step(0.2);
  // Now 3.1 s have passed, so the tip is on its way up and fading.
  stage.step(0.5);
  expect([tip.y > y, tip.opacity < 255]).toEqual([true, true]);
  // At 3.7 s the tip is past its 3.5 s, while the penalty still has most of its 9 s.
  stage.step(0.6);
  expect([tip.destroyed, loss.destroyed]).toEqual([true, false]);
});

it('plays what the player wants to hear', () => {
  // Empties the log as it reads, so each call returns just the sounds since the last one.
  const heard = () => sounds.log.splice(0).map(({ path }) => path);
  const playAll = () => {
    Common5.playMusic('sound/背景音');
    Common5.playEffect('ui');
    Common5.playEffectCustom('LinJiaDaYuan', 'sound/哼！');
    return heard();
  };
  heard();
  expect(playAll()).toEqual(['sound/背景音', 'ui', 'sound/哼！']);
  Common5.isNoMusic = true;
  expect(playAll()).toEqual(['ui', 'sound/哼！']);
  Common5.isMute = true;
  expect(playAll()).toEqual([]);
  // Later tests use the same hub and would inherit the flags.
  Object.assign(Common5, { isNoMusic: false, isMute: false });
});

it('cuts off a spoken line with the next one', () => {
  const heard: string[] = [];
  vi.spyOn(sounds, 'stopEffects').mockImplementation(() => void heard.push('stop'));
  vi.spyOn(sounds, 'playEffect').mockImplementation((_, path) => void heard.push(path));
  Common5.playEffect('click');
  Common5.playEffectCustom('LinJiaDaYuan', 'sound/哼！');
  // The line before is stopped even if the new sound doesn't exist.
  Common5.playEffectCustom('LinJiaDaYuan', 'sound/missing');
  // Restored before the check, so that a failure leaves no mocks behind.
  vi.restoreAllMocks();
  expect(heard).toEqual(['click', 'stop', 'sound/哼！', 'stop', 'sound/missing']);
});

it('presses a registered button in, and lets it go, over its press time', () => {
  const node = stage.root.addChild(new Node('button').set({ width: 80, height: 80 }));
  Common5.btnRegister_custom(node, () => {}, 0, 0.4);
  stage.touches.start(0, 0, 0);
  stage.step(0.2);
  // Half of the 0.4 s has passed, so half of the way from 1 to 0.8.
  expect(node.scaleX).toBeCloseTo(0.9);
  stage.step(0.2);
  expect(node.scaleX).toBeCloseTo(0.8);
  stage.touches.cancel(0);
  // A moment after the release the button must not have sprung back yet; the next 0.35 s complete
  // the 0.4.
  stage.step(0.05);
  expect(node.scaleX).toBeLessThan(0.95);
  stage.step(0.35);
  expect(node.scaleX).toBeCloseTo(1);
});

it('locks registered buttons for a moment, also when one fails', () => {
  const errors = vi.spyOn(console, 'error').mockReturnValue();
  const tapped: string[] = [];
  const buttons = ['fails', 'works'].map((name, index) => {
    // 80 wide and 100 apart, the buttons don't overlap, so a tap hits one of them.
    const node = new Node(name).set({ x: index * 100, width: 80, height: 80 });
    Common5.btnRegister_custom(node, () => {
      tapped.push(name);
      if (name === 'fails') throw new Error('A faulty screen');
    });
    return stage.root.addChild(node);
  });
  const tap = ({ x, y }: Node) => {
    stage.touches.start(0, x, y);
    stage.touches.end(0, x, y);
  };

  // No time passes between the two taps, so the second meets the lock that the failing button had
  // set before it threw.
  for (const node of buttons) tap(node as Node);
  expect(tapped).toEqual(['fails']);
  // Just over the default lock of 0.1 s. It opens although the callback threw, because its end was
  // scheduled first.
  stage.step(0.11);
  tap(buttons[1] as Node);
  expect(tapped).toEqual(['fails', 'works']);
  expect(errors).toHaveBeenCalledOnce();
  errors.mockRestore();
});
