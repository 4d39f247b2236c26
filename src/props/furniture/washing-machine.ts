import { prop } from '../prop';
import { hinged } from './opening';
import { bodySpec, type PieceOptions, spot } from './piece';
import { PLOP, RUMBLE } from './sounds';
import art from './washing-machine.pictures';

const jolt = (side: number) => ({ x: side * 2, turn: side * 1.2, y: -2 });

/** Its door opens to the right. `loop('wash')` runs it, `rest()` switches it off. */
export function washingMachine(name: string, { colour = '#fff', ...place }: PieceOptions = {}) {
  const { origin, parts } = bodySpec(art.body, colour, art.trim);
  const drum = [origin[0], origin[1] - 80] as const;
  const machine = prop(
    name,
    {
      origin,
      parts: {
        ...parts,
        body: { ...parts.body, joint: origin },
        laundry: { picture: art.laundry, on: 'body', at: drum, opacity: 0 },
      },
      clips: {
        wash: {
          length: 0.48,
          sound: RUMBLE,
          keys: {
            0: { laundry: { opacity: 1 }, body: jolt(1) },
            0.12: { laundry: { turn: 90 }, body: jolt(-1) },
            0.24: { laundry: { turn: 180 }, body: jolt(1) },
            0.36: { laundry: { turn: 270 }, body: jolt(-1) },
            0.48: { laundry: { turn: 360 }, body: jolt(1) },
          },
          loop: true,
        },
      },
    },
    place,
  );
  const inside = spot('inside', 0, 44);
  const look = { face: art.door, trim: art.glass, backTrim: art.glass, colour, openSound: PLOP };
  const door = hinged('door', { ...look, hinge: 'right' }, { y: 24 }).hides(inside);
  const members = { top: spot('top', 0, 192), inside, door };
  for (const node of Object.values(members)) machine.skeleton.attach(node, 'body');
  return Object.assign(machine, members);
}
