/*
 * Checks which touches make something in a scene react through `nod`. Each test builds its own
 * scene, sends finger paths through the simulated stage and looks a moment later at which nodes
 * are turned or, for the man, carry an overlay. Finger points count from the middle of the stage
 * with y upwards, whereas `put` counts from the set's top left corner with y downwards.
 */
import { beforeEach, expect, it } from 'vitest';
import { finger, play } from '../../tests/kit-fixture';
import { ui } from '../core/pictures';
import { Blocker, Node, stage } from '../engine';
import { HERO } from '../people/family';
import { person } from '../people/person';
import { sceneSet } from '../props/set';
import { group, picture } from '../ui/build';
import { ANodeCheckScript } from './drag/onto-target';
import { mapView } from './map/map-view';
import { nod } from './nod';
import { ANodeDirectionMoveScript, SwipeDirection } from './swipe/swipe';
import { ANodeClickScript } from './tap/tap';

beforeEach(() => {
  stage.clear();
  stage.touches.witnesses.add(nod);
});

/** A lamp with a shade, a man, a key to drag, a bell to ring and a blind to pull down, under a chill that lies over all of it. */
function room() {
  // The lamp at (100, 667) is therefore tapped at (100 - 500, 667 - 667) = (-400, 0).
  const set = sceneSet('room', ui.white);
  set.set({ width: 1000, height: 1334 }).backdrop.set({ width: 1000, height: 1334 });
  const square = (name: string) => picture(name, ui.white, { width: 100, height: 100 });
  const lamp = set.put(group('lamp', { angle: 10 }, [square('shade')]), 100, 667);
  const man = set.stand(person('man', HERO), 500, 837);
  const key = set.put(square('key'), 300, 1200).with(ANodeCheckScript, { checkNode: lamp });
  const bell = set.put(square('bell'), 700, 1200).with(ANodeClickScript);
  const blind = set.put(square('blind'), 900, 300);
  const cord = set.area('cord', 850, 250, 100, 100);
  cord.with(ANodeDirectionMoveScript, { directIndex: SwipeDirection.DOWN });
  // Foremost everywhere, but it fills the whole set, above the quarter that `nod` accepts as a
  // thing, so taps must reach what lies beneath.
  set.put(picture('chill', ui.white, { width: 1000, height: 1334 }), 500, 667);
  stage.root.addChild(new Node('screen').with(Blocker).addChildren(set));
  play(0.1);
  const restless = (...points: [x: number, y: number][]) => {
    finger(...points);
    play(0.05);
    // Read in mid-shake, 0.05 of 0.5 seconds in. The lamp rests at 10 degrees, not 0.
    const moving = [
      ...[lamp, key, bell, blind].filter(({ angle, name }) => angle !== (name === 'lamp' ? 10 : 0)),
      ...(man.skeleton.overlay ? [man] : []),
    ].map(({ name }) => name);
    // Outlasts the shake, so that the next call starts from rest.
    play(1);
    return moving;
  };
  return { lamp, key, restless };
}

it('rocks the whole of a thing that is tapped in vain, and a person looks up', () => {
  const { lamp, key, restless } = room();
  expect(restless([-400, 0])).toEqual(['lamp']);
  expect(lamp.angle).toBeCloseTo(10);
  expect(restless([0, 0])).toEqual(['man']);
  // It waits for a drag.
  expect(restless([-200, -533])).toEqual(['key']);
  expect([key.x, key.y, key.angle]).toEqual([-200, -533, 0]);
});

it('rocks what is swiped the wrong way, and not what gives way', () => {
  const { restless } = room();
  expect(restless([400, 367], [300, 367])).toEqual(['blind']);
  expect(restless([400, 367], [400, 267])).toEqual([]);
});

it('leaves drags, the scenery, what reacts itself and what lies under a popup alone', () => {
  const { restless } = room();
  expect(restless([-400, 0], [-400, 200])).toEqual([]);
  expect(restless([-200, -533], [0, 0])).toEqual([]);
  expect(restless([300, 300])).toEqual([]);
  expect(restless([200, -533])).toEqual([]);
  // The popup draws nothing, so the lamp is still found; it stays still because the touch is taken
  // outside the set.
  stage.root.addChild(new Node('popup').with(Blocker));
  expect(restless([-400, 0])).toEqual([]);
});

it('leaves alone what a map finds or opens at a tap', () => {
  const set = sceneSet('map', ui.white).set({ width: 720, height: 1280 });
  const vase = set.addChild(picture('vase', ui.white, { width: 100, height: 100 }));
  let isFind = true;
  const view = mapView(set, { width: 720, height: 1280 }, { onTap: () => isFind });
  stage.root.addChild(view.window);
  const rocks = () => {
    finger([0, 0]);
    play(0.05);
    return vase.angle !== 0;
  };
  // Must come first: `rocks` doesn't wait for a shake to end, so an earlier one would still show.
  expect(rocks()).toBe(false);
  isFind = false;
  expect(rocks()).toBe(true);
});
