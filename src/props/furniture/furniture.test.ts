import { beforeEach, expect, it } from 'vitest';
import { pictures } from '../../../art/drawing';
import { Node, stage } from '../../engine';
import { dog } from '../animals/dog';
import { sceneSet } from '../set';
import { bed } from './bed';
import { chestOfDrawers } from './cabinets';
import { door } from './door';
import { fridge } from './fridge';
import type { Opening } from './opening';
import type { Spot } from './piece';
import { sofa } from './seats';
import { wardrobe } from './wardrobe';
import { washingMachine } from './washing-machine';

function play(seconds: number): void {
  for (let i = Math.round(seconds * 20); i > 0; i--) stage.step(0.05);
}

function tap({ x, y }: { x: number; y: number }): void {
  stage.touches.start(0, x, y);
  stage.touches.end(0, x, y);
}

const staged =
  <N extends Node>(node: N, parts: (node: N) => [Opening, Spot]) =>
  () =>
    parts(stage.root.addChild(node));

beforeEach(() => stage.clear());

it.each([
  ['wardrobe', staged(wardrobe(''), (it) => [it.doors, it.inside])],
  ['fridge', staged(fridge(''), (it) => [it.door, it.shelf])],
  ['drawer', staged(chestOfDrawers(''), (it) => [it.middle, it.middle.inside])],
  ['washing machine', staged(washingMachine(''), (it) => [it.door, it.inside])],
  ['door', staged(door(''), (it) => [it.leaf, it.inside])],
  ['bed', staged(bed(''), (it) => [it.valance, it.under])],
])('what is in a %s gets the finger only while it is open', (_, build) => {
  const [opening, inside] = build();
  const key = inside.put(new Node('key').set({ width: 60, height: 60 }));
  const touched: string[] = [];
  for (const [name, node] of Object.entries({ key, opening })) {
    node.onTouch('start', (touch) => {
      touched.push(name);
      touch.stop();
    });
  }
  tap(key.toWorld());
  opening.open();
  play(1);
  tap(key.toWorld());
  // Shut again before it has come to rest.
  opening.shut();
  play(0.1);
  opening.open();
  opening.shut();
  play(1);
  tap(key.toWorld());
  expect([touched, key.shown]).toEqual([['opening', 'key', 'opening'], false]);
});

it('who goes from the floor onto furniture and back keeps the size of the place', () => {
  const { room } = pictures({ room: { width: 1000, height: 1334, svg: '' } });
  const set = stage.root.addChild(sceneSet('', room, { far: [800, 1], near: [1200, 2] }));
  const animal = set.stand(dog('', {}, { scale: 1 }), 100, 1200);
  set.stand(sofa(''), 500, 1000).cushions.put(animal);
  play(0.1);
  expect(animal.worldMatrix().a).toBeCloseTo(1.5);
  set.stand(animal, 100, 1200);
  expect(animal.worldMatrix().a).toBeCloseTo(2);
});
