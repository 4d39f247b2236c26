/*
 * Drives a `Skeleton` with a made-up rig through small steps of the stage, and checks when
 * callbacks and waiting scripts learn of an end and where the tracks stand. Each test starts with
 * a new figure on a cleared stage, looping `walk`, and with an empty `story`. Callbacks from
 * `tell` and scripts from `waitFor` write into that list while `play` lets time pass.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import {
  addSkeleton,
  all,
  clock,
  Node,
  type Rig,
  ScriptRun,
  Skeleton,
  stage,
  type Waitable,
} from '.';

const lengths: Record<string, number> = { walk: 1, kneel: 0.5, still: 0 };
const rig: Rig = {
  clip: (name) =>
    name in lengths ? { length: lengths[name] as number, moments: { step: 0.3 } } : undefined,
  pose() {},
  hasSkin: (name) => name === 'coat',
  // Mirrored and turned by a quarter; it moves 100 units a second.
  bone: (name, _, time) =>
    name === 'hand' ? { a: 0, b: -1, c: -1, d: 0, tx: time * 100, ty: 0 } : undefined,
};

let figure: Skeleton;
let story: string[] = [];

beforeEach(() => {
  stage.clear();
  story = [];
  figure = stage.root.addChild(new Node('figure')).add(Skeleton, { rig, animation: 'walk' });
});

/**
 * Rounded to tenths, so a report in the very first step, at 0.05, reads 0.1.
 */
const tell = (text: string) => () => story.push(`${text} ${Math.round(clock.time * 10) / 10}`);

function play(seconds: number): void {
  // Counts whole steps, since adding up 0.05 until the time is reached could run one step too many
  // or too few.
  for (let i = Math.round(seconds * 20); i > 0; i--) stage.step(0.05);
}

it.each<[string, () => void, string[]]>([
  ['the end', () => figure.play('walk', false, tell('a')), ['a 1']],
  ['the first turn of a loop', () => figure.play('kneel', true, tell('a')), ['a 0.5']],
  ['a clip without length', () => figure.play('still', true, tell('a')), ['a 0.1']],
  ['a name that no clip has', () => figure.play('fly', true, tell('a')), ['a 0.1']],
  [
    'the end of what cut it off',
    () => {
      // The `kneel` below brings no callback and so leaves this one in place: it starts at 0.2 and
      // ends half a second later, at 0.7.
      figure.play('walk', false, tell('a'));
      play(0.2);
      figure.play('kneel', true);
    },
    ['a 0.7'],
  ],
  [
    'never, if another callback took its place',
    () => {
      figure.play('walk', false, tell('a'));
      figure.play('kneel', false, tell('b'));
    },
    ['b 0.5'],
  ],
  [
    'its end though it plays the next itself',
    () =>
      figure.play('kneel', false, () => {
        tell('a')();
        // The skeleton lets go of the first callback before calling it, so the one set here is
        // kept and comes at 1.
        figure.play('kneel', false, tell('b'));
      }),
    ['a 0.5', 'b 1'],
  ],
  [
    'never, if the figure is gone',
    () => {
      figure.play('walk', false, tell('a'));
      figure.node.destroy();
    },
    [],
  ],
  [
    'its end, later by the time for which it stood still',
    () => {
      figure.play('kneel', false, tell('a'));
      stage.pause(figure.node);
      play(1);
      stage.resume(figure.node);
    },
    ['a 1.5'],
  ],
  [
    'its end while hidden',
    () => {
      figure.play('walk', false, tell('a'));
      figure.node.active = false;
    },
    ['a 1'],
  ],
])('reports once and later: at %s', (_, act, expected) => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  act();
  // Taken before the three seconds run: `act` itself must not report, not even for a clip without
  // length.
  const before = story.length;
  play(3);
  expect([before, story]).toEqual([0, expected]);
  errors.mockRestore();
});

it('tells every turn to whoever asks for it', () => {
  figure.onTurn = tell('turn');
  play(2.5);
  // Plays once from 2.5, which gives the third turn at 3. Held after that, it gives no more.
  figure.play('kneel');
  play(2);
  expect(story).toEqual(['turn 1', 'turn 2', 'turn 3']);
});

it('loops, or holds the last moment; a copy lies as the figure lay', () => {
  play(1.25);
  expect(figure.time).toBeCloseTo(0.25);
  figure.play('kneel');
  play(0.75);
  expect(figure.time).toBe(0.5);
  const ownRig = { ...rig };
  figure.rig = { ...rig, copy: () => ownRig };
  // `play` has cleared `playsOnLoad`, so the copy stays at its held moment when it loads and
  // doesn't start over.
  const copy = stage.root.addChild(figure.node.clone()).get(Skeleton) as Skeleton;
  expect([copy.clip, copy.time]).toEqual([figure.clip, 0.5]);
  expect(copy.rig).toBe(ownRig);
});

function waitFor(name: string, waitable: Waitable): void {
  new ScriptRun(
    (function* () {
      yield waitable;
      story.push(name);
    })(),
  );
}

it.each<[string, () => void]>([
  ['its last animation ends', () => play(0.5)],
  ['it is stopped', () => figure.stop()],
  ['it is destroyed', () => figure.node.destroy()],
])('lets all scripts go on that wait for a figure when %s', (_, end) => {
  // `kneel` cuts this `walk` off in the next line, so `a` has to go on with the end of `kneel`.
  waitFor('a', figure.play('walk'));
  waitFor('b', all(figure.play('kneel'), figure.playOver('kneel')));
  play(0.2);
  expect(story).toEqual([]);
  end();
  // Needed because a script resumes only in a step after its wait is over, and a destroyed figure
  // releases its waiters in its own next step.
  play(0.1);
  expect(story).toEqual(['a', 'b']);
});

it('plays what `animation` is set to with its own loop setting, hidden figures once they show', () => {
  figure.play('walk');
  // `play` ran `walk` without a loop, but the figure's own setting is still to loop, so 0.75
  // seconds lead 0.25 into the second turn.
  figure.animation = 'kneel';
  play(0.75);
  expect(figure.time).toBeCloseTo(0.25);

  const node = stage.root.addChild(new Node().set({ active: false }));
  // While the figure is hidden the name is only kept, and `loop` is read when it loads, so it may
  // come after `animation` here.
  const late = addSkeleton(node, rig, { animation: 'kneel', loop: false });
  play(1);
  node.active = true;
  play(0.2);
  expect(late.time).toBeCloseTo(0.2);
  play(0.55);
  expect(late.time).toBe(0.5);
});

it('follows its time scale, freezes and rests', () => {
  figure.play('walk', false, tell('a'));
  // The three stretches advance the clip by 0.2, 0 and 0.8, which fills the one second of `walk`
  // at 1.2. The speed then stays at 2, so the next 0.2 seconds reach 0.4.
  for (const scale of [0.5, 0, 2]) {
    figure.timeScale = scale;
    play(0.4);
  }
  figure.play('walk', true);
  play(0.2);
  figure.stop();
  play(1);
  expect([story, figure.time]).toEqual([['a 1.2'], expect.closeTo(0.4)]);
  figure.rest();
  expect([figure.clip, figure.animation]).toEqual([undefined, '']);
});

it('plays a second track beside the first and lets go of it', () => {
  play(0.3);
  figure.playOver('kneel');
  play(0.2);
  expect([figure.time, figure.overlay?.time]).toEqual([expect.closeTo(0.5), expect.closeTo(0.2)]);
  // Brings `kneel` to its full 0.5, where the second track drops its clip while `walk` goes on.
  play(0.3);
  expect([figure.animation, figure.overlay]).toEqual(['walk', undefined]);
});

it('lets a script wait for a moment inside an animation', () => {
  waitFor('step', figure.moment('step'));
  play(0.25);
  expect(story).toEqual([]);
  play(0.1);
  expect(story).toEqual(['step']);
});

it('carries a node on a bone', () => {
  const cup = figure.attach(new Node('cup').set({ x: 10, y: 5 }), 'hand');
  play(0.5);
  // At 0.5 the bone lies at x 50. Its matrix takes the cup's (10, 5) to x = 0 * 10 - 1 * 5 + 50 =
  // 45 and y = -1 * 10 + 0 * 5 = -10. The follower has to rebuild this from a `scaleX` of -1 and
  // an angle of 90.
  expect(cup.toWorld()).toEqual({ x: expect.closeTo(45), y: expect.closeTo(-10) });
});

it('reports unknown names', () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const typed = addSkeleton(new Node('typed'), rig as Rig<'walk'>);
  // @ts-expect-error: the compiler knows the rig's names.
  typed.play('wlak');
  figure.skin = 'coat';
  figure.skin = 'caot';
  figure.attach(new Node(), 'hnad');
  expect(errors.mock.calls.join()).toMatch(/^No animation "wlak".*No skin "caot".*No bone "hnad"/);
  errors.mockRestore();
});

it('keeps no clock running for a figure that never comes on stage', () => {
  figure.node.destroy();
  const spare = new Node('spare').add(Skeleton, { rig });
  spare.play('walk', true);
  // The loop leaves the clock after its first turn, as the figure is not on stage and nobody waits
  // for it. Once on stage it joins again from the start of a turn, so half a second later it
  // stands at 0.5.
  play(2);
  expect(clock.size).toBe(0);
  stage.root.addChild(spare.node);
  play(0.5);
  expect(spare.time).toBeCloseTo(0.5);
});
