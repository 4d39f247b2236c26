import { beforeEach, expect, it, vi } from 'vitest';
import { clock, Node, type Rig, Skeleton, stage } from '.';

const lengths: Record<string, number> = { walk: 1, kneel: 0.5, still: 0 };
const rig: Rig = {
  clip: (name) => (name in lengths ? { length: lengths[name] as number } : undefined),
  pose() {},
};

let figure: Skeleton;
let story: string[] = [];

beforeEach(() => {
  stage.clear();
  story = [];
  figure = stage.root.addChild(new Node('figure')).add(Skeleton, { rig, animation: 'walk' });
});

const tell = (text: string) => () => story.push(`${text} ${Math.round(clock.time * 10) / 10}`);

function play(seconds: number): void {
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
  const before = story.length;
  play(3);
  expect([before, story]).toEqual([0, expected]);
  errors.mockRestore();
});

it('tells every turn to whoever asks for it', () => {
  figure.onTurn = tell('turn');
  play(2.5);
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
  const copy = stage.root.addChild(figure.node.clone()).get(Skeleton) as Skeleton;
  expect([copy.clip, copy.time]).toEqual([figure.clip, 0.5]);
  expect(copy.rig).toBe(ownRig);
});
