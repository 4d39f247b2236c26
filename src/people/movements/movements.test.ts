/*
 * Poses a doll in each frame of the exported movements and checks the bones it yields against what
 * a body can do. The movements are gathered from the modules themselves, so a new export is tested
 * without being listed here. The first two tests collect the names of offenders and compare them
 * with an empty list, so one run reports all of them. The last test sets two dolls against each
 * other to see that blows reach a face.
 */
import { describe, expect, it } from 'vitest';
import { contains, type Matrix } from '../../engine';
import { Doll } from '../doll/doll';
import type { Look } from '../look';
import type { Movement } from '../movement';
import * as basics from './basics';
import * as chores from './chores';
import * as feelings from './feelings';
import * as quarrels from './quarrels';

/**
 * Keeps the exports that have keys. Makers such as `sitOn` are functions without them and drop
 * out; an exported number or string would make `in` throw.
 */
const MOVEMENTS = [basics, chores, feelings, quarrels]
  .flatMap((module) => Object.entries<unknown>(module))
  .filter((entry): entry is [string, Movement] => 'keys' in (entry[1] as object));
const STANCES = [
  basics.stand,
  basics.kneel,
  basics.crouch,
  basics.sitOn(),
  basics.lieOn(),
  basics.sitUp,
];
const LOOKS: Look[] = [{ wears: [] }, { wears: [], body: 'fat', age: 'old' }];
const FRAME_SECONDS = 1 / 60;

/** Degrees counter-clockwise from one bone to the next. */
const bend = (from: Matrix, to: Matrix) =>
  (Math.atan2(from.a * to.b - from.b * to.a, from.a * to.a + from.b * to.b) * 180) / Math.PI;

/** The bones in every frame of the movement. */
function* film(look: Look, movement: Movement, stance: Movement) {
  // One doll serves for the whole movement. Frames come at 0, 1/60, 2/60 and so on: the 0.34
  // seconds of clap give 21, the last at about 0.333.
  const doll = new Doll(look);
  // The movement's own stance wins, so the stance passed in matters only to movements without one.
  doll.stance = movement.stance ?? stance.stance ?? {};
  for (let time = 0; time <= movement.length; time += FRAME_SECONDS)
    yield doll.at(movement, time).bones;
}

describe('every movement', () => {
  it('bends necks, elbows and knees only as real ones bend, in every stance', () => {
    const wrong = new Set<string>();
    for (const [name, movement] of MOVEMENTS) {
      const within = (joint: string, degrees: number, low: number, high: number) => {
        // Written as a negation so that NaN counts as wrong, too. The 0.1 degrees leave room for
        // rounding.
        if (!(degrees > low - 0.1 && degrees < high + 0.1)) wrong.add(`${name}: ${joint}`);
      };
      for (const look of LOOKS)
        for (const stance of STANCES)
          for (const { middle, near, far } of film(look, movement, stance)) {
            within('neck', bend(middle.neck, middle.head), -25, 25);
            for (const side of [near, far]) {
              // Elbows and knees fold in opposite directions, hence the opposite signs; 0 is a
              // straight limb in both.
              within('elbow', bend(side.upperArm, side.forearm), 0, 150);
              within('knee', bend(side.thigh, side.shin), -150, 0);
            }
          }
    }
    expect([...wrong]).toEqual([]);
  });

  it('keeps knees, hands and head above the floor, and has its keys and moments within its length', () => {
    const wrong = new Set<string>();
    for (const [name, movement] of MOVEMENTS) {
      const times = [
        ...Object.keys(movement.keys).map(Number),
        ...Object.values(movement.moments ?? {}),
      ];
      if (times.some((time) => time > movement.length)) wrong.add(`${name}: too short`);
      for (const { middle, near, far } of film({ wears: [] }, movement, basics.stand)) {
        // Height 0 is the floor. The head must clear it by 40 units, measured from its bone.
        const lowest = Math.min(
          near.shin.ty,
          far.shin.ty,
          near.hand.ty,
          far.hand.ty,
          middle.head.ty - 40,
        );
        if (lowest < 0) wrong.add(`${name}: in the floor`);
      }
    }
    expect([...wrong]).toEqual([]);
  });
});

it.each([
  ['slap', quarrels.slap, basics.stand],
  ['slapDown', quarrels.slapDown, basics.kneel],
  ['punch', quarrels.punch, basics.stand],
])('%s lands in the face of somebody 150 units ahead', (_, blow, stance) => {
  const victim = new Doll({ wears: [] });
  victim.stance = stance.stance ?? {};
  const [face] = victim.faces(undefined, 0);
  // The hand is taken at the impact and carried over into the victim's mirrored space: one that is
  // 140 ahead of the striker lies at 150 - 140 = 10 there.
  const hand = new Doll({ wears: [] }).bone('hand', blow, blow.moments?.impact ?? 0, '');
  // The victim faces the other way.
  expect(face && hand && contains(face, 150 - hand.tx, hand.ty)).toBe(true);
});
