import type { Spot } from './layout';

/** So many holes on a circle, clockwise from the top. */
export const ring = (count: number, radius: number, x = 0, y = 0): Spot[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = (2 * Math.PI * i) / count;
    return [x + radius * Math.sin(angle), y - radius * Math.cos(angle)];
  });

const row = (y: number, ...xs: number[]): Spot[] => xs.map((x) => [x, y]);

/**
 * The holes of each part in the order in which they fill, from its middle with y downward. The parts
 * stand in the order of their screen types.
 */
// biome-ignore format: a table
export const HOLES = {
  /** A spare: no level uses it. */
  plate: [...row(-50, -90, 90), ...row(50, -90, 90)],
  gear: ring(6, 88),
  hinge: [...row(-92, -142, 142), ...row(-46, -76, 76), ...row(0, -142, 142), ...row(46, -76, 76), ...row(92, -142, 142)],
  toolbox: [...row(-36, -150, -86, 86, 150), ...row(36, -150, 150), ...row(104, -150, -75, 0, 75, 150)],
  fan: [...ring(4, 56, 0, 0), ...ring(4, 116), ...row(0, 0)],
  clock: ring(12, 116),
  star: [...ring(5, 104, 0, 12), ...ring(5, 48, 0, 12)],
  window: [...row(-116, -160, -80, 0, 80, 160), ...row(-39, -160, 160), ...row(39, -160, 160), ...row(116, -160, -80, 0, 80, 160)],
  chair: [...row(-116, -90, 0, 90), ...row(-50, -90, 0, 90), ...row(24, -100, 0, 100), ...row(104, -104, 104)],
  safe: [...row(-112, -140, -70, 0, 70, 140), ...row(-56, -140, 140), ...row(0, -140, 140), ...row(56, -140, 140), ...row(112, -140, -70, 0, 70, 140)],
  signboard: [...row(-84, -160, -80, 0, 80, 160), ...row(0, -160, 160), ...row(84, -160, -80, 0, 80, 160)],
  carBody: [...row(-8, -150, -90, -30, 30, 90, 150), ...row(50, -30, 30), ...row(88, -112, 112)],
  engine: [...row(-62, -105, -35, 35, 105), ...row(22, -105, 105), ...row(98, -105, -35, 35, 105)],
  steeringWheel: [...ring(8, 120), ...row(8, -64, 64)],
  wheel: [...ring(8, 76), ...row(0, 0)],
  robotHead: [...row(-62, -100, 0, 100), ...row(100, -100, 100), ...row(18, 0)],
  robotArms: [...row(-92, -112, 112), ...row(-20, -126, 126), ...row(50, -104, 104)],
  robotLegs: [...row(-108, -62, 62), ...row(0, -66, 66), ...row(108, -84, 84)],
  robotHeart: ring(5, 108),
  robotBody: [...row(-98, -160, -90, -30, 30, 90, 160), ...row(-32, -90, 90), ...row(34, -90, 90), ...row(104, -90, -30, 30, 90)],
} satisfies Record<string, Spot[]>;

export type PartName = keyof typeof HOLES;

/** The parts of each level. Their holes add up to its target count. */
export const LingjianConfig: PartName[][] = [
  ['gear', 'hinge'],
  ['toolbox', 'fan'],
  ['clock', 'star'],
  ['window', 'chair'],
  ['safe', 'signboard'],
  ['carBody', 'engine', 'steeringWheel'],
  ['wheel', 'wheel', 'wheel', 'wheel'],
  ['robotHead', 'robotArms', 'robotLegs', 'robotHeart', 'robotBody'],
];

/** The part in work once so many screws are in, and its filled holes. The last one stays, full. */
export function partAt(level: number, count: number) {
  const parts = LingjianConfig[level - 1] as PartName[];
  let [index, filled] = [0, count];
  const holes = () => HOLES[parts[index] as PartName].length;
  while (index < parts.length - 1 && filled >= holes()) {
    filled -= holes();
    index++;
  }
  return { name: parts[index] as PartName, index, filled };
}
