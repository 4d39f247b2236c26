/*
 * Checks timers, scripts, the date and chance by turning the shared clock by hand. Most of the
 * tests hang work on an `Actor`, whose count shows how often it was called, or write down the
 * clock's time, and let frames pass with `play`. The count of 20 for a timer that runs every frame
 * rests on the default frame of 0.05 seconds.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import {
  Component,
  clock,
  after as later,
  Node,
  now,
  random,
  type Script,
  seedRandom,
  setNow,
  stage,
  type Waitable,
} from '.';

class Actor extends Component {
  count = 0;
  tick(): void {
    this.count++;
  }
}

let node: Node;
let actor: Actor;

beforeEach(() => {
  stage.clear();
  node = new Node('a');
  actor = node.add(Actor);
});

/**
 * Rounded, because a quotient a hair above a whole number would add a frame.
 */
function play(seconds: number, frame = 0.05): void {
  for (let i = Math.round(seconds / frame); i > 0; i--) stage.step(frame);
}

describe('timers', () => {
  // After the name come interval, times and delay, then the seconds played and the calls expected.
  // With a delay of 0.75 the calls fall at 0.75 and 0.85; the third, due at 0.95, lies beyond 0.9.
  it.each<[string, [number, number?, number?], number, number]>([
    ['again and again', [0.1], 1, 10],
    ['a number of times', [0.1, 3], 1, 3],
    ['first after another time', [0.1, 3, 0.75], 0.9, 2],
    ['every frame', [0], 1, 20],
  ])('call %s', (_, times, seconds, count) => {
    actor.schedule(actor.tick, ...times);
    play(seconds);
    expect(actor.count).toBe(count);
  });

  it('keep time in long frames', () => {
    actor.schedule(actor.tick, 0.1);
    // Each frame spans ten intervals, so the timer has to call ten times within one step.
    play(2, 1);
    expect(actor.count).toBe(20);
  });

  it('are replaced by the same callback, also from within it', () => {
    const calls: number[] = [];
    const again = () => {
      calls.push(Math.round(clock.time * 100) / 100);
      if (calls.length < 3) actor.scheduleOnce(again, 0.2);
    };
    actor.schedule(again, 0.05);
    // Replaces the schedule above, so nothing is called at 0.05.
    actor.scheduleOnce(again, 0.1);
    play(1);
    expect(calls).toEqual([0.1, 0.3, 0.5]);
    actor.schedule(actor.tick, 0.1);
    actor.unschedule(actor.tick);
    // Added before the last `tick`, it runs first in the step where both are due, and stops `tick`
    // just in time.
    actor.schedule(() => actor.unscheduleAll(), 0.1);
    actor.schedule(actor.tick, 0.1);
    play(1);
    expect(actor.count).toBe(0);
  });

  it('run on while hidden and end with their node; those of the game go on', () => {
    const game = vi.fn();
    actor.schedule(actor.tick, 0.1);
    later(0.5, game);
    later(0.5, actor.tick, actor);
    stage.root.addChild(node);
    node.active = false;
    play(0.3);
    node.destroy();
    // The owner is already destroyed, so the next step drops this timer uncalled and the count
    // stays at 3.
    actor.schedule(actor.tick, 0.1);
    play(0.3);
    expect([actor.count, game.mock.calls.length]).toEqual([3, 1]);
  });

  it('survive a fault', () => {
    const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
    actor.schedule(() => {
      actor.tick();
      throw new Error('fault');
    }, 0.1);
    play(0.5);
    expect([actor.count, errors.mock.calls.length]).toEqual([5, 5]);
    errors.mockRestore();
  });
});

describe('a script', () => {
  it('runs to its first yield at once, and waits for times, frames and reports', () => {
    const story: string[] = [];
    const tell = (text: string) => story.push(`${text} ${Math.round(clock.time * 100) / 100}`);
    let done = () => {};
    const report: Waitable = (over) => {
      done = over;
    };
    const atOnce: Waitable = (over) => over();
    function* script(): Script {
      tell('a');
      yield 0.5;
      tell('b');
      yield;
      tell('c');
      // Even a report given at once resumes the script on the next frame: c at 0.6, d at 0.7.
      yield atOnce;
      tell('d');
      yield report;
      tell('e');
    }
    actor.run(script());
    expect(story).toEqual(['a 0']);
    play(1, 0.1);
    expect(story.slice(1)).toEqual(['b 0.5', 'c 0.6', 'd 0.7']);
    done();
    play(0.1, 0.1);
    expect(story.at(-1)).toBe('e 1.1');
  });

  it('takes the same time at any frame length', () => {
    const end = (frame: number) => {
      let time = 0;
      const from = clock.time;
      function* script(): Script {
        for (let i = 0; i < 9; i++) yield 0.11;
        time = clock.time - from;
      }
      actor.run(script());
      play(3, frame);
      return time;
    };
    expect(end(0.01)).toBeCloseTo(0.99);
    // All nine waits end within one long frame, as time left over from one counts for the next. At
    // one wait per frame the script would not finish in the three seconds played.
    expect(end(1)).toBeCloseTo(1);
  });

  it.each<[string, () => void]>([
    ['its component', () => node.destroy()],
    ['a stop', () => run.stop()],
  ])('ends with %s, though it was just waiting', (_, end) => {
    let done = () => {};
    function* script(): Script {
      yield (over) => {
        done = over;
      };
      actor.tick();
    }
    run = actor.run(script());
    play(0.1);
    end();
    // This late report must not wake the script, or `tick` would be counted.
    done();
    play(0.1);
    expect(actor.count).toBe(0);
  });
  // Can stand below the table, whose functions read it only when a test calls them.
  let run: ReturnType<Actor['run']>;
});

it('keeps the date apart from the clock, and chance repeatable', () => {
  setNow(5000);
  play(1);
  expect(now()).toBe(5000);
  setNow();
  expect(now()).toBeGreaterThan(5000);
  const draw = () => {
    seedRandom(7);
    return [random(), random(), random()];
  };
  expect(draw()).toEqual(draw());
});
