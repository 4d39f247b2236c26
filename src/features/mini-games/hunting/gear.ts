import type { Picture } from '../../../engine';
import type { Movement } from '../../../people/movement';
import { aim, fling, recoil, twirl } from './movements';
import art from './pictures';
import type { ShouLieProp } from './tools';

/** How a tool looks in use. Nobody gets hurt: the bolt has a sucker, and the gun shoots corks. */
export interface Gear {
  held: Picture;
  missile: Picture;
  /** It is whirled overhead and thrown on a rope, rather than shot. */
  isThrown: boolean;
  windUp: Movement;
  release: Movement;
  flightSeconds: number;
  /** How far the missile rises above the straight way, in units. */
  arc: number;
}

const THROWN = { held: art.coil, isThrown: true, windUp: twirl, release: fling };
const SHOT = { isThrown: false, windUp: aim, release: recoil };

export const GEAR: Record<ShouLieProp, Gear> = {
  ShengZi: { ...THROWN, missile: art.noose, flightSeconds: 0.28, arc: 70 },
  GongNu: { ...SHOT, held: art.crossbow, missile: art.bolt, flightSeconds: 0.2, arc: 24 },
  LieQiang: { ...SHOT, held: art.gun, missile: art.cork, flightSeconds: 0.12, arc: 0 },
  Wang: { ...THROWN, missile: art.net, flightSeconds: 0.55, arc: 150 },
};
