import { type Clip, type PartSink, type Picture, type Rig, seeded } from '../../engine';
import { type Colour, rgb } from '../../people/colour';

/** One speck of an effect at one moment, in the space of the effect's node, y up. */
export interface Speck {
  /** From 0 at its birth to 1 at its end. */
  readonly age: number;
  /** Its place among the specks of a round, from 0 to below 1. */
  readonly share: number;
  /** Its own two chances, from -1 to 1. */
  readonly a: number;
  readonly b: number;
}

export interface SpeckPose {
  x?: number;
  y?: number;
  scale?: number;
  /** Degrees counter-clockwise. */
  turn?: number;
  /** Multiplies its width: a coin that spins. */
  squeeze?: number;
  /** 0 to 1 */
  alpha?: number;
}

/** Specks of one kind. */
export interface Swarm {
  picture: Picture;
  colour?: Colour | undefined;
  /** How many make one round. A lasting effect has so many in the air. */
  count: number;
  /** The life of each. */
  seconds: number;
  /** All of a round are born together, rather than one after the other. */
  together?: boolean;
  /** Seconds by which the swarm lags behind the others. */
  delay?: number;
  pose(speck: Speck): SpeckPose;
}

const ENDLESS: Clip = { length: Number.POSITIVE_INFINITY };
const CHANCES = Array.from({ length: 127 }, seeded(1)).map((chance) => chance * 2 - 1);
const chance = (index: number) => CHANCES[Math.abs(index) % CHANCES.length] as number;

/** Specks are a function of the time: they are no nodes, and cost nothing while nobody draws. */
export class SwarmRig implements Rig {
  /** Seconds after which no more specks are born. */
  until = Number.POSITIVE_INFINITY;
  readonly #tints: number[];

  constructor(
    private readonly swarms: Swarm[],
    private readonly rounds: number,
    /** Starts with all its specks in the air, as if it had been running for a while. */
    private readonly underWay: boolean,
  ) {
    this.#tints = swarms.map(({ colour = '#fff' }) => rgb(colour));
  }

  /** When the last speck is gone, in seconds. */
  get end(): number {
    const endOf = ({ seconds, together, delay = 0 }: Swarm) =>
      Math.min(this.until, (together ? this.rounds - 1 : this.rounds) * seconds) + seconds + delay;
    return Math.max(...this.swarms.map(endOf));
  }

  clip = () => ENDLESS;

  pose(_clip: Clip | undefined, passed: number, _skin: string, put: PartSink): void {
    const part = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };
    this.swarms.forEach((swarm, index) => {
      const { count, seconds, together, picture, delay = 0 } = swarm;
      const time = passed - delay;
      for (let i = 0; i < count; i++) {
        const share = i / count;
        const lives = time / seconds - (together ? 0 : share);
        const round = Math.floor(lives);
        const age = lives - round;
        if (round < 0 && !this.underWay) continue;
        if (round >= this.rounds || time - age * seconds > this.until) continue;
        const id = (round * count + i) * 2;
        const speck = { age, share, a: chance(id), b: chance(id + 1) };
        const { x = 0, y = 0, scale = 1, turn = 0, squeeze = 1, alpha = 1 } = swarm.pose(speck);
        const cos = Math.cos((turn * Math.PI) / 180) * scale;
        const sin = Math.sin((turn * Math.PI) / 180) * scale;
        const tint = this.#tints[index] as number;
        part.a = cos * squeeze;
        part.b = sin * squeeze;
        part.c = -sin;
        part.d = cos;
        part.tx = x;
        part.ty = y;
        put(picture, tint, part, alpha);
      }
    });
  }
}

/** Rises from 0 to 1 in the first share of a life, and falls back in the last. */
export const swell = (age: number, rise = 0.15, fall = 0.4) =>
  Math.min(1, age / rise, (1 - age) / fall);

/** Starts fast and comes to rest. */
export const slowing = (age: number) => 1 - (1 - age) ** 3;

/** A sine wave of so many turns. */
export const wave = (turns: number) => Math.sin(turns * 2 * Math.PI);
