import type { Clip, PartSink, Rig } from '../engine/rig';
import { drawPerson, placePerson } from './doll';
import { dress, type Look, type Outfit } from './look';
import {
  type Motion,
  type Movement,
  type Posture,
  poseAt,
  prepare,
  standing,
  stateAt,
  swing,
  within,
} from './motion';
import { MOVEMENTS } from './movements';

export type MovementName = keyof typeof MOVEMENTS;

/** What somebody does during a clip. */
export interface Role {
  /** A movement of the library, or one of the scene's own. */
  clip: MovementName | Movement;
  /** Begins after so many seconds. Of several roles the last that has begun is played. */
  from?: number;
  /** Where the person stands, seen from the figure's node. */
  x?: number;
  y?: number;
  /** Faces left. */
  flip?: boolean;
  /** Name of one of the person's skins. */
  skin?: string;
}

/** Who does what. People that it doesn't name are not to be seen. */
export interface Scene {
  /** In seconds; by default until the last movement ends. */
  length?: number;
  [actor: string]: number | MovementName | Role | (MovementName | Role)[] | undefined;
}

export interface Cast {
  /** The first is the one whom the figure shows; the others only come into clips that name them. */
  actors: Record<string, Look>;
  /** Clips by name. A single word lets the first actor play that movement. */
  clips?: Record<string, MovementName | Scene>;
}

interface StagedClip extends Clip {
  /** Nobody else has to be met at the right moment. */
  readonly alone: boolean;
  readonly roles: Record<string, Role[]>;
}

interface Actor {
  name: string;
  outfit: Outfit;
  skins: Record<string, Outfit>;
  posture: Posture;
  /** What is played now. */
  role?: Role;
  /** The posture before that, while the body glides out of it. */
  before: Posture;
  gliding: boolean;
  /** Seconds by which movements that repeat are shifted, lest people breathe in step. */
  phase: number;
}

/** Seconds that somebody takes to glide from one movement into the next. */
const GLIDE = 0.16;

const motions = new WeakMap<Movement, Motion>();
function motionOf(movement: Movement): Motion {
  const motion = motions.get(movement) ?? prepare(movement);
  motions.set(movement, motion);
  return motion;
}

const movementOf = (clip: Role['clip']): Movement =>
  typeof clip === 'string' ? MOVEMENTS[clip] : clip;

function stage({ length, ...parts }: Scene): StagedClip {
  const roles: Record<string, Role[]> = {};
  let end = 0;
  for (const [name, part] of Object.entries(parts)) {
    roles[name] = [part]
      .flat()
      .map((role) => (typeof role === 'object' ? role : { clip: role as MovementName }));
    for (const { clip, from = 0 } of roles[name])
      end = Math.max(end, from + movementOf(clip).length);
  }
  return { length: length ?? end, alone: Object.keys(roles).length === 1, roles };
}

/** People who act together under one node. Nodes that show at the same time need a figure each. */
export function figure({ actors, clips = {} }: Cast): Rig {
  const cast = Object.entries(actors).map(([name, { skins = {}, ...look }]): Actor => {
    const outfit = dress(look);
    return {
      name,
      outfit,
      skins: Object.fromEntries(
        Object.entries(skins).map(([skin, other]) => [skin, dress({ ...look, ...other })]),
      ),
      posture: standing(),
      before: standing(),
      gliding: false,
      phase: ((outfit.hair ^ outfit.top[0]) % 97) / 30,
    };
  });
  const lead = cast[0]?.name ?? '';
  const staged = new Map<string, StagedClip>();
  for (const name of Object.keys(MOVEMENTS))
    staged.set(name, stage({ [lead]: name as MovementName }));
  for (const [name, scene] of Object.entries(clips)) {
    staged.set(name, stage(typeof scene === 'string' ? { [lead]: scene } : scene));
  }
  const rest = staged.get('stand') as StagedClip;

  // Copies share all but the state of their people.
  const rigOf = (cast: Actor[]): Rig => ({
    clip: (name) => staged.get(name),
    copy: () =>
      rigOf(
        cast.map(({ role, ...actor }) => ({ ...actor, posture: standing(), before: standing() })),
      ),
    pose(playing, time, skin, put) {
      const { roles, alone } = (playing as StagedClip | undefined) ?? rest;
      for (let i = 0; i < cast.length; i++) {
        const actor = cast[i] as Actor;
        const parts = roles[actor.name];
        if (parts) act(actor, parts, playing ? time : 0, alone, skin, put);
        else actor.role = undefined;
      }
    },
  });
  return rigOf(cast);
}

function act(
  actor: Actor,
  roles: Role[],
  time: number,
  alone: boolean,
  skin: string,
  put: PartSink,
) {
  let role = roles[0] as Role;
  for (let i = 1; i < roles.length; i++) {
    const next = roles[i] as Role;
    if ((next.from ?? 0) <= time) role = next;
  }
  const { clip, from = 0, x = 0, y = 0, flip } = role;
  const { posture, before } = actor;
  if (actor.role !== role) {
    Object.assign(before, posture);
    actor.gliding = actor.role !== undefined;
    actor.role = role;
  }
  const motion = motionOf(movementOf(clip));
  const passed = time - from;
  const moment = within(motion, motion.loop && alone ? passed + actor.phase : passed);
  const side = flip ? -1 : 1;
  poseAt(motion, moment, posture);
  posture.placeX = x + posture.placeX * side;
  posture.placeY += y;
  actor.gliding &&= passed < GLIDE;
  if (actor.gliding) mix(posture, before, 1 - passed / GLIDE);
  const outfit = actor.skins[role.skin ?? skin] ?? actor.outfit;
  placePerson(put, posture.placeX, posture.placeY, outfit.size, side);
  const blink = motion.length > 2 && moment > 1.9 && moment < 2.04;
  drawPerson(outfit, posture, stateAt(motion, moment), moment, swing(motion, moment), blink);
}

function mix(posture: Posture, other: Posture, share: number) {
  for (const name in posture) {
    const key = name as keyof Posture;
    posture[key] += (other[key] - posture[key]) * share * share;
  }
}

/** One person, who can play every movement of the library by its name. */
export const person = (look: Look): Rig => figure({ actors: { self: look } });
