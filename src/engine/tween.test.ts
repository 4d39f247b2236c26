/*
 * Checks tweens from the outside by stepping the shared stage by hand, in frames of fixed length,
 * so that no real time passes. A fresh node is the usual target, and callbacks append words to a
 * shared list, so one joined string shows both which steps ran and in what order. Values reached
 * at the end of a step are mostly compared exactly, those on the way only after rounding.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import {
  clock,
  Label,
  Node,
  pauseTweens,
  resumeTweens,
  ScriptRun,
  stage,
  stopTweens,
  type Tween,
  tween,
} from '.';

let node: Node;
let calls: string[] = [];

beforeEach(() => {
  stage.clear();
  calls = [];
  node = new Node('a');
});

/** Sums of small steps miss a round number by a hair. */
const near = (...values: number[]) => values.map((value) => Math.round(value * 1e6) / 1e6);

/**
 * Looks `calls` up when the callback runs, so it writes to the array that `beforeEach` put there
 * for the current test.
 */
const note = (text: string) => () => calls.push(text);

/**
 * Rounds the number of frames, as a quotient a hair above a whole number would otherwise run one
 * frame too many.
 */
function play(seconds: number, frame = 0.05): void {
  for (let i = Math.round(seconds / frame); i > 0; i--) stage.step(frame);
}

describe('a tween', () => {
  it('changes by steps and reaches its values exactly, on a hidden node too', () => {
    node.set({ x: 0.1, y: 5, active: false, opacity: 0 });
    tween(node)
      .to(0.3, { x: 0.7, opacity: 255 }, 'backOut')
      .by(0.3, { y: 10, angle: -90 })
      .delay(0.2)
      .call(note('done'))
      .start();
    play(0.3);
    expect([node.x, node.opacity, node.y]).toEqual([0.7, 255, 5]);
    play(0.15);
    expect(near(node.y, node.angle)).toEqual([10, -45]);
    play(0.3);
    expect(calls).toEqual([]);
    play(0.05);
    expect([node.y, node.angle, ...calls]).toEqual([15, -90, 'done']);
  });

  // Halfway the straight way is at y 10, and the arc adds 4 * 30 * 0.5 * 0.5 = 30. At the end the
  // arc's share wraps to 0, so nothing is added to 20.
  it('jumps in an arc above the straight way, and lands exactly', () => {
    tween(node).jumpTo(0.2, { x: 100, y: 20 }, 30).call(note('landed')).start();
    play(0.1);
    expect(near(node.x, node.y)).toEqual([50, 40]);
    play(0.1);
    expect([node.x, node.y, ...calls]).toEqual([100, 20, 'landed']);
  });

  it('mixes colours channel by channel', () => {
    const label = node.add(Label, { color: 0xfe0000 });
    tween(node).to(1, { tint: 0x00ff00 }).start();
    tween(label).to(1, { color: 0x0000fe }).start();
    play(0.5);
    expect([node.tint, label.color]).toEqual([0x80ff80, 0x7f007f]);
  });

  // Ten turns of 0.07 + 0.03 seconds make 1. With a frame of 1 second they all run in a single
  // step, because each step hands its unused time to the next. The comparison tolerates less than
  // 0.005, so being one short frame late would fail.
  it('takes the same time at any frame length', () => {
    const end = (frame: number) => {
      let time = 0;
      const from = clock.time;
      tween(node)
        .by(0.07, { x: 1 })
        .delay(0.03)
        .repeat(10)
        .call(() => {
          time = clock.time - from;
        })
        .start();
      play(2, frame);
      return time;
    };
    expect(end(0.01)).toBeCloseTo(1);
    expect(end(1)).toBeCloseTo(1);
  });

  // Each `repeat` wraps everything before it, so the second one also replays the first. In a turn,
  // c and d start in the same frame, and the second c follows 0.1 seconds later.
  it('repeats what came before, then goes on', () => {
    const hop = (text: string) => tween(node).call(note(text)).delay(0.1);
    tween(node)
      .delay(0.1)
      .call(note('a'))
      .repeat(2)
      .call(note('b'))
      .parallel(hop('c').repeat(2), hop('d'))
      .repeat(2)
      .call(note('e'))
      .start();
    play(2);
    expect(calls.join('')).toBe('aabcdc' + 'aabcdc' + 'e');
  });

  it('waits for the longest of parallel parts', () => {
    tween(node)
      .parallel(tween(node).to(0.1, { x: 1 }), tween(node).to(0.3, { y: 1 }), tween(node))
      .call(note('done'))
      .start();
    play(0.25);
    expect([node.x, calls.length]).toEqual([1, 0]);
    play(0.05);
    expect([node.y, calls.length]).toEqual([1, 1]);
  });

  // Five frames run. A turn that uses no time ends the frame's work, so the endless tween gives
  // one a per frame, and the other gives b in the first three only.
  it('of calls alone comes once a frame, and never holds a frame up', () => {
    tween(node).call(note('a')).repeat().start();
    tween(node)
      .parallel(tween(node).call(note('b')).delay(0))
      .repeat(3)
      .start();
    play(0.25);
    expect(calls.join('')).toBe('ababab' + 'aa');
  });

  // The last column is the expected story: a alone means that the step after the deed never ran.
  // The restarting case gives up once three notes are in, or b would never come.
  it.each<[string, (tween: Tween) => void, string]>([
    ['stops itself', (it) => it.stop(), 'a'],
    ['stops all of its node', () => stopTweens(node), 'a'],
    ['pauses all of its node', () => pauseTweens(node), 'a'],
    ['ends its node', () => node.destroy(), 'a'],
    ['starts itself anew', (it) => calls.length < 3 && it.start(), 'aaab'],
    ['is at fault', () => fail(), 'ab'],
  ])('takes part in its own end when it %s', (_, deed, story) => {
    const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
    const whole = tween(node);
    const part = tween(node)
      .call(note('a'))
      .call(() => deed(whole));
    whole.parallel(part.call(note('b'))).start();
    play(0.5);
    expect(calls.join('')).toBe(story);
    errors.mockRestore();
  });

  // Restarting at x 5 takes 5 as the new origin, hence 15. Had the double start counted twice, x
  // would already be 10 after the first half.
  it('starts from the beginning each time, and never twice at once', () => {
    const move = tween(node).by(0.1, { x: 10 }).start().start();
    play(0.05);
    expect(node.x).toBe(5);
    move.start();
    play(0.5);
    expect(node.x).toBe(15);
    node.destroy();
    move.start();
    play(0.5);
    expect(node.x).toBe(15);
  });
});

it('pauses only the tweens that exist, each where it is', () => {
  const other = new Node('b');
  tween(node).to(1, { x: 10 }).start();
  tween(other).to(1, { x: 10 }).start();
  play(0.5);
  pauseTweens(node);
  tween(node).to(1, { y: 10 }).start();
  play(1);
  expect(near(node.x, node.y, other.x)).toEqual([5, 10, 10]);
  resumeTweens(node);
  play(0.5);
  expect(node.x).toBe(10);
});

// The 9 second tweens can't finish in the half second played here, so only the stop and the
// destroyed target can let the script go on.
it('lets a waiting script go on when it is over, stopped, or without its target', () => {
  const other = new Node('b');
  new ScriptRun(
    (function* () {
      yield tween(node).to(0.1, { x: 10 }).play();
      calls.push('over');
      yield tween(node).to(9, { x: 20 }).play();
      calls.push('stopped');
      yield tween(other).to(9, { x: 20 }).play();
      calls.push('gone');
    })(),
  );
  play(0.3);
  expect(calls).toEqual(['over']);
  stopTweens(node);
  play(0.1);
  expect(calls).toEqual(['over', 'stopped']);
  other.destroy();
  play(0.1);
  expect(calls).toEqual(['over', 'stopped', 'gone']);
});

// The compiler does the checking: an expected error that doesn't occur is itself an error. None of
// these tweens is started.
it('changes only the numbers that its target has', () => {
  // @ts-expect-error the key is misspelt
  void tween(node).to(1, { opactiy: 0 });
  // @ts-expect-error a label has no position of its own
  void tween(node.add(Label)).by(1, { x: 1 });
  // @ts-expect-error not a number
  void tween(node).to(1, { active: 0 });
});

function fail(): void {
  throw new Error('fault');
}
