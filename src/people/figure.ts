import type { Clip, PartSink, Rig } from '../engine/rig';
import { Doll } from './doll';
import { dress, type Look, type Outfit } from './look';
import { AT, type Motion, POSE_SIZE, poseAt, prepare, stateAt, valueAt, within } from './motion';
import { MOVEMENTS } from './movements';

export type MovementName = keyof typeof MOVEMENTS;

/** What an actor does during a clip. */
export interface Part {
  clip: MovementName;
  /** Starts after so many seconds; until then the first moment is held, or the part before it. */
  from?: number;
  /** Where the actor stands; by default where the figure's node is. */
  x?: number;
  y?: number;
  /** Looks to the other side. */
  flip?: boolean;
  /** Name of one of the actor's skins. */
  skin?: string;
}

type Role = MovementName | Part | Part[];

/** A named animation: who does what. Actors that it doesn't name are not to be seen. */
export type Scene = { length?: number } & { [actor: string]: Role | number | undefined };

export interface Cast {
  /** The first is the person whom the figure is; the others only come into the clips that name them. */
  actors: Record<string, Look>;
  /** By name; a plain word lets the first actor play a movement of the library. */
  clips?: Record<string, MovementName | Scene>;
}

const motions: Partial<Record<MovementName, Motion>> = {};
const motionOf = (name: MovementName): Motion => (motions[name] ??= prepare(MOVEMENTS[name]));

interface CastClip extends Clip {
  readonly loop: boolean;
  readonly parts: Record<string, Part[]>;
}

interface Actor {
  name: string;
  outfit: Outfit;
  skins: Record<string, Outfit>;
}

const doll = new Doll();
const pose = new Float32Array(POSE_SIZE);

/** People who act together under one node. */
export function figure({ actors, clips = {} }: Cast): Rig {
  const cast = Object.entries(actors).map(
    ([name, look]): Actor => ({
      name,
      outfit: dress(look),
      skins: Object.fromEntries(
        Object.entries(look.skins ?? {}).map(([skin, other]) => [
          skin,
          dress({ ...look, ...other }),
        ]),
      ),
    }),
  );
  const first = cast[0]!.name;
  const known = new Map<string, CastClip>();

  const stage = (scene: Scene): CastClip => {
    const parts: Record<string, Part[]> = {};
    let longest = 0;
    let loop = true;
    for (const [name, role] of Object.entries(scene)) {
      if (name === 'length' || !role || typeof role === 'number') continue;
      parts[name] = ([role].flat() as (MovementName | Part)[]).map((part) =>
        typeof part === 'string' ? { clip: part } : part,
      );
      for (const { clip, from = 0 } of parts[name]!) {
        longest = Math.max(longest, from + motionOf(clip).length);
        loop &&= motionOf(clip).loop;
      }
    }
    return { length: scene.length ?? longest, loop, parts };
  };
  const clip = (name: string): CastClip | undefined => {
    let found = known.get(name);
    if (!found) {
      const own = clips[name] ?? (name in MOVEMENTS ? (name as MovementName) : undefined);
      if (!own) return undefined;
      found = stage(typeof own === 'string' ? { [first]: own } : own);
      known.set(name, found);
    }
    return found;
  };
  const rest = stage({ [first]: 'stand' });

  return {
    clip,
    pose(playing, time, skin, put: PartSink) {
      const { parts } = (playing as CastClip | undefined) ?? rest;
      const now = playing ? time : 0;
      for (const actor of cast) {
        const roles = parts[actor.name];
        if (!roles) continue;
        let role = roles[0]!;
        for (const next of roles) if ((next.from ?? 0) <= now) role = next;
        const motion = motionOf(role.clip);
        const moment = within(motion, now - (role.from ?? 0));
        poseAt(motion, moment, pose);
        const before = within(motion, moment - 0.12);
        const sway = (valueAt(motion, AT.head, before) - valueAt(motion, AT.head, moment)) * -0.03;
        const outfit = actor.skins[role.skin ?? skin] ?? actor.outfit;
        doll.place(put, role.x ?? 0, role.y ?? 0, outfit.size, role.flip ? -1 : 1);
        doll.draw(
          outfit,
          pose,
          stateAt(motion, moment),
          moment,
          sway,
          motion.length > 2 && moment % 3 > 2.85,
        );
      }
    },
  };
}

/** One person with all movements of the library. */
export const person = (look: Look): Rig => figure({ actors: { self: look } });
