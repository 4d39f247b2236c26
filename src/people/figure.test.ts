/*
 * Checks figures by what they draw: a pose is caught as a flat list of parts with their numbers,
 * in which the tests look up heads, hands, limbs and clothes by name. The first tests run the
 * whole library of movements on two bodies; the later ones try resting, gliding, skins, a scene's
 * own movement and a cast of two. A rig remembers what it showed last, so the order of poses
 * counts within a test, and a fresh person is made where the past must not matter.
 */
import { describe, expect, it } from 'vitest';
import type { Rig } from '../engine/rig';
import * as family from './family';
import { figure, type MovementName, person } from './figure';
import { MOVEMENTS } from './movements';

interface Part {
  name: string;
  tint: number;
  /** The joint, and a unit of length along the part, downward. */
  x: number;
  y: number;
  downX: number;
  downY: number;
  numbers: number[];
}

/**
 * Of the numbers after the tint the first two are skipped. The next two are the part's own upward
 * axis, so their negatives lead down the limb, and the last two are the joint. For example 1, 0,
 * 0, 1, 5, 90 is a joint at (5, 90) with a downward step of (0, -1), as y points up.
 */
function parts(rig: Rig, clip?: string, time = 0, skin = ''): Part[] {
  const found: Part[] = [];
  rig.pose(clip ? rig.clip(clip) : undefined, time, skin, (picture, tint, ...numbers) => {
    const [, , c, d, x, y] = numbers;
    const { name } = picture;
    found.push({ name, tint, x, y, downX: -c, downY: -d, numbers });
  });
  return found;
}

const names = Object.keys(MOVEMENTS) as MovementName[];
/**
 * Keeps the order of drawing, by which the first upper arm is paired with the first forearm, and
 * so on.
 */
const named = (list: Part[], name: string) => list.filter((part) => part.name === `people/${name}`);
/** Where the hands, feet and the head are, rounded. */
const outline = (list: Part[]) =>
  list
    .filter(({ name }) => /hand|palm|point|head|shoe|pump/.test(name))
    .map(({ x, y }) => [Math.round(x), Math.round(y)]);

describe('the library of movements', () => {
  it.each(names)('%s: drawn parts, limbs that hang together, no jumps', (name) => {
    const { length } = MOVEMENTS[name];
    for (const look of [family.HERO, family.SISTER]) {
      const rig = person(look);
      let before: Part[] = [];
      for (let time = 0; time <= length; time += 1 / 60) {
        const now = parts(rig, name, time);
        for (const part of now) {
          expect(part.numbers.every(Number.isFinite), `${part.name} at ${time}`).toBe(true);
        }
        // The bone is the distance between two joints in the part's own units. The downward step
        // already carries the stretch of the body, so 44 and 48 hold for both looks.
        for (const [upper, lower, bone] of [
          ['arm', 'forearm', 44],
          ['thigh', look === family.HERO ? 'shin' : 'calf', 48],
        ] as const) {
          named(now, upper).forEach((joint, i) => {
            const end = named(now, lower)[i] as Part;
            expect(end.x).toBeCloseTo(joint.x + joint.downX * bone, 3);
            expect(end.y).toBeCloseTo(joint.y + joint.downY * bone, 3);
          });
        }
        const head = named(now, 'head')[0] as Part;
        // In the first frame nothing came before, so the head is compared with itself and the
        // distance is 0.
        const last = named(before, 'head')[0] ?? head;
        expect(Math.hypot(head.x - last.x, head.y - last.y)).toBeLessThan(22);
        before = now;
      }
    }
  });

  it.each(names)('%s ends as its kind does', (name) => {
    const { length, loop } = MOVEMENTS[name] as { length: number; loop?: boolean };
    // A new person for each moment, so that no glide from an earlier pose gets into the
    // comparison.
    const at = (time: number) => outline(parts(person(family.HERO), name, time));
    if (loop) expect(at(length)).toEqual(at(0));
    else expect(at(length + 5)).toEqual(at(length));
  });
});

describe('a person', () => {
  it('stands where there is no such clip', () => {
    const rig = person(family.HERO);
    expect(rig.clip('飞')).toBeUndefined();
    // Plain objects inherit this name: a lookup that reached their prototype would return a
    // function.
    expect(rig.clip('toString')).toBeUndefined();
    expect(outline(parts(rig))).toEqual(outline(parts(person(family.HERO), 'stand')));
  });

  it('glides from one movement into the next', () => {
    const rig = person(family.HERO);
    const headAt = (clip: string, time: number) => named(parts(rig, clip, time), 'head')[0]?.y ?? 0;
    const standing = headAt('stand', 1);
    expect(headAt('kneel', 0)).toBeCloseTo(standing, 0);
    const kneeling = headAt('kneel', 0.5);
    // Kneeling takes 0.45 seconds, so at 0.5 the glide is over.
    expect(kneeling).toBeLessThan(standing - 40);
    // A loop that starts again doesn't glide again.
    expect(headAt('kneel', 0.01)).toBeCloseTo(kneeling, -1);
  });

  it('changes into a skin, and back for a name that isn’t one', () => {
    const rig = person(family.HERO);
    const rags = (skin: string) => named(parts(rig, 'stand', 0, skin), 'rags').length;
    expect([rags(''), rags('bare'), rags('default')]).toEqual([0, 1, 0]);
  });
});

// The key at 1 falls on the very end, which leaves no time to return from a lean of 20 to the
// first, 30. Dividing by that empty span would give NaN or infinity, hence the check for finite
// numbers.
it('plays a movement of the scene’s own, which may name the end of its loop', () => {
  const bow = {
    length: 1,
    loop: true,
    keys: { 0: { lean: 30 }, 0.4: { lean: 40 }, 0.8: { lean: 10 }, 1: { lean: 20 } },
  };
  const rig = figure({ actors: { hero: family.HERO }, clips: { 鞠躬: { hero: { clip: bow } } } });
  for (let time = 0; time < 1; time += 0.05) {
    for (const { name, numbers } of parts(rig, '鞠躬', time)) {
      expect(numbers.every(Number.isFinite), `${name} at ${time}`).toBe(true);
    }
  }
});

describe('a cast', () => {
  const rig = figure({
    actors: { hero: family.HERO, mother: family.MOTHER },
    clips: {
      扇巴掌2: { length: 2.5, hero: 'slapped', mother: { clip: 'slap', x: 190, flip: true } },
      剪衣服: {
        hero: ['crouch', { clip: 'crouch', skin: 'bare', from: 1 }],
        mother: { clip: 'cut', from: 0.5 },
      },
      男主蹲下呼吸: 'crouch',
    },
  });

  it.each([
    ['扇巴掌2', 2.5, 2],
    ['剪衣服', 1 + MOVEMENTS.crouch.length, 2],
    ['男主蹲下呼吸', MOVEMENTS.crouch.length, 1],
    ['wave', MOVEMENTS.wave.length, 1],
  ])('%s takes %d seconds and shows %d', (name, length, people) => {
    expect(rig.clip(name)?.length).toBeCloseTo(length);
    // This counts at time 0, when the mother's part in 剪衣服 has yet to begin at 0.5: she must be
    // seen all the same.
    expect(named(parts(rig, name), 'head')).toHaveLength(people);
  });

  it('lets people change their part in the middle', () => {
    const rags = (time: number) => named(parts(rig, '剪衣服', time), 'rags').length;
    expect([rags(0.9), rags(1.1)]).toEqual([0, 1]);
  });

  it('brings the hand of the slap to the cheek', () => {
    const now = parts(rig, '扇巴掌2', 0.5);
    const [cheek] = named(now, 'head') as [Part];
    const [hand] = named(now, 'palm') as [Part];
    // The wrist; fingers and the radius of the head reach across the rest.
    expect(Math.hypot(hand.x - cheek.x, hand.y - cheek.y)).toBeLessThan(100);
  });
});
