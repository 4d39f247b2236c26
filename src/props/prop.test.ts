import { beforeEach, expect, it, vi } from 'vitest';
import { pictures } from '../../art/drawing';
import { type Node, Skeleton, stage } from '../engine';
import { sounds } from '../engine/sound';
import { dog } from './animals/dog';
import { steam } from './effects/clouds';
import { dizziness, impact } from './effects/stars';
import { pour } from './effects/water';
import { prop } from './prop';

const layer = { width: 200, height: 100, svg: '' };
const art = pictures({ pot: layer, lid: layer, dented: layer, inner: layer });

const pot = () =>
  prop('pot', {
    parts: {
      // Drawn behind the part that carries it.
      lid: { picture: art.lid, back: art.inner, on: 'pot', joint: [0, 0] },
      pot: { picture: art.pot, joint: [100, 100] },
    },
    skins: { bare: { lid: null } },
    clips: {
      boil: { length: 1, loop: true, keys: { 0.5: { lid: { y: -20 } } } },
      tip: { length: 1, keys: { 0.5: { pot: { picture: art.dented } }, 1: { pot: { turn: 90 } } } },
      swing: { length: 1, keys: { 1: { lid: { swing: 180 } } } },
    },
  });

function play(seconds: number): void {
  for (let i = Math.round(seconds * 20); i > 0; i--) stage.step(0.05);
}

/** The pictures that a figure shows, each with its middle. */
function shown(node: Node): string[] {
  const { rig, clip, time, skin, overlay } = node.get(Skeleton) as Skeleton;
  const parts: string[] = [];
  const note = (name: string, x: number, y: number) =>
    parts.push(`${name} ${Math.round(x) + 0} ${Math.round(y) + 0}`);
  rig.pose(clip, time, skin, (part, _tint, { tx, ty }) => note(part.name, tx, ty), overlay);
  return parts;
}

beforeEach(() => stage.clear());

it.each<[string, (node: ReturnType<typeof pot>) => unknown, string[]]>([
  ['lies as drawn', () => {}, ['lid 0 50', 'pot 0 50']],
  ['turns with what it carries, and stays', (it) => it.play('tip'), ['lid 50 0', 'dented 50 0']],
  ['can begin at the end of a clip', (it) => it.startAs('tip'), ['lid 50 0', 'dented 50 0']],
  [
    'shows the back of what has swung round',
    (it) => it.play('swing'),
    ['inner -200 50', 'pot 0 50'],
  ],
  ['goes back to its loop', (it) => it.loop('boil').play('tip'), ['lid 0 70', 'pot 0 50']],
  ['rests', (it) => it.loop('boil').rest(), ['lid 0 50', 'pot 0 50']],
  [
    'moves by two tracks',
    (it) => it.startAs('tip').skeleton.playOver('boil', true),
    ['lid 70 0', 'dented 50 0'],
  ],
  ['takes a skin', (it) => Object.assign(it.skeleton, { skin: 'bare' }), ['pot 0 50']],
])('a prop %s', (_, act, expected) => {
  const node = stage.root.addChild(pot());
  act(node);
  play(1.5);
  expect(shown(node)).toEqual(expected);
});

it('a copy of a prop acts by itself', () => {
  const original = stage.root.addChild(pot());
  const copy = stage.root.addChild(original.clone()) as typeof original;
  copy.play('tip');
  play(1);
  expect([shown(original)[1], shown(copy)[1]]).toEqual(['pot 0 50', 'dented 50 0']);
});

it('an animal turns, walks to its place and stands; a new order ends the way', () => {
  const animal = stage.root.addChild(dog('dog'));
  const ends: string[] = [];
  animal.walkTo(-100, -50)(() => ends.push('there'));
  play(0.5);
  expect([animal.scaleX < 0, animal.skeleton.animation, ends]).toEqual([true, 'walk', []]);
  play(1);
  expect([animal.x, animal.y, animal.skeleton.animation]).toEqual([-100, -50, 'stand']);

  animal.runTo(900, -50)(() => ends.push('stopped'));
  play(0.2);
  const { x } = animal.loop('sit');
  play(5);
  expect([animal.x, animal.skeleton.animation, ends]).toEqual([x, 'sit', ['there', 'stopped']]);
});

it.each([impact, steam, pour])('an effect shows, ends and leaves nothing behind (%#)', (effect) => {
  const node = stage.root.addChild(pot());
  const once = effect(node);
  const lasting = effect(node, { lasting: true });
  const over = vi.fn();
  once.over(over);
  play(0.2);
  expect([shown(once.node).length > 0, over.mock.calls.length]).toEqual([true, 0]);
  play(10.1);
  expect([node.children, over.mock.calls.length]).toEqual([[lasting.node], 1]);
  lasting.stop();
  play(0.05);
  expect(shown(lasting.node)).not.toEqual([]);
  play(2);
  expect(node.children).toEqual([]);
});

it('an effect is heard once, and stays over a head that moves', () => {
  const heard = vi.spyOn(sounds, 'playRecipe');
  const animal = stage.root.addChild(dog('dog'));
  const stars = dizziness(animal, { lasting: true });
  const standing = stars.node.y;
  animal.loop('sleep');
  play(5);
  expect(stars.node.y).toBeLessThan(standing - 40);
  expect(heard).toHaveBeenCalledOnce();
  heard.mockRestore();
});
