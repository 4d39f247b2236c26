/** Several people as one figure, for animations that a scene plays under one name on one node. */
import type { Clip, Rig } from '../engine/rig';
import { Doll } from './doll/doll';
import type { Look, Mood } from './look';
import type { Movement } from './movement';

/** What somebody does during a clip. */
export interface Role {
  /** Plays once and holds its end, unless it is to `loop`. */
  play: Movement;
  loop?: boolean;
  /** A movement whose stance the person is in, such as `kneel`. */
  stance?: Movement;
  /** Begins after so many seconds. Of several roles the last that has begun is played. */
  from?: number;
  /** Where the person stands, seen from the figure's node. */
  x?: number;
  y?: number;
  /** Faces left. */
  flip?: boolean;
  mood?: Mood;
  /** Other clothes than usual. */
  look?: Look;
}

/** Who does what. People that it doesn't name are not to be seen; later ones stand in front. */
export type Act<Who extends string> = { [who in Who]?: Role | Role[] } & {
  /** In seconds; by default until the last movement ends. */
  length?: number;
};

interface Staged extends Clip {
  /** Each person's roles, with a doll that is dressed and placed for it. */
  people: { role: Role; doll: Doll }[][];
}

function stage<Who extends string>(
  actors: Record<Who, Look>,
  { length, ...parts }: Act<Who>,
): Staged {
  const moments: Record<string, number> = {};
  let end = 0;
  const people = Object.entries(parts).map(([who, roles]) => {
    let stance: Movement['stance'];
    return [roles as Role | Role[]].flat().map((role) => {
      const { play, from = 0, x = 0, y = 0, flip, mood, look = actors[who as Who] } = role;
      end = Math.max(end, from + play.length);
      for (const [name, at] of Object.entries(play.moments ?? {})) moments[name] ??= from + at;
      const doll = new Doll(look);
      stance = play.stance ?? role.stance?.stance ?? stance;
      if (stance) doll.stance = stance;
      if (mood) doll.mood = mood;
      Object.assign(doll.spot, { x, y, side: flip ? -1 : 1 });
      return { role, doll };
    });
  });
  return { length: length ?? end, moments, people };
}

/** At rest the figure shows the beginning of its first clip. */
export function figure<Who extends string, Name extends string>(
  actors: Record<Who, Look>,
  acts: Record<Name, Act<NoInfer<Who>>>,
): Rig<Name> {
  const clips = new Map(
    Object.entries<Act<Who>>(acts).map(([name, act]) => [name, stage(actors, act)]),
  );
  const [first] = clips.values();
  const playing = (clip: Clip | undefined, time: number) =>
    ((clip as Staged | undefined) ?? first)?.people.flatMap((roles) =>
      roles
        .filter(({ role }) => (role.from ?? 0) <= time)
        .slice(-1)
        .map(({ role: { play, loop, from = 0 }, doll }) => {
          const passed = time - from;
          return { doll, play, at: loop ? passed % play.length : Math.min(passed, play.length) };
        }),
    ) ?? [];
  return {
    clip: (name) => clips.get(name),
    hasSkin: (name) => Object.values<Look>(actors).some(({ skins }) => skins?.[name]),
    pose(clip, time, skin, put) {
      for (const { doll, play, at } of playing(clip, time)) doll.pose(play, at, skin, put);
    },
    faces: (clip, time, skin) =>
      playing(clip, time).flatMap(({ doll, play, at }) => doll.faces(play, at, skin)),
  };
}
