import { REASONS } from './lines';

export const SEATS = [1, 2, 3] as const;
export type Seat = (typeof SEATS)[number];
export type Dish = 'wan' | 'kuaiZi' | 'jiuBei' | 'jiuShui';

/** What the servant has done. A dish is followed by its seat: the lady's, his own, the child's. */
export type Deed =
  `${Dish}${Seat}` | 'hongOuRen' | 'lanOuRen' | 'meiNv' | 'quilt' | 'queller' | 'incense' | 'hand';

const NEEDED: Deed[] = [
  'hongOuRen',
  'lanOuRen',
  'meiNv',
  'hand',
  'wan1',
  'kuaiZi1',
  'jiuShui1',
  'wan3',
  'kuaiZi3',
];

/** Why the lady turns him down; nothing if she takes him. An empty cup is no fault anywhere. */
export function objection(done: ReadonlySet<Deed>): string | undefined {
  if (done.has('wan2') || done.has('kuaiZi2') || done.has('jiuShui2')) return REASONS.seat;
  if (!done.has('quilt')) return REASONS.quilt;
  if (!done.has('incense')) return REASONS.incense;
  if (!done.has('queller')) return REASONS.queller;
  return NEEDED.every((deed) => done.has(deed)) && !done.has('jiuShui3')
    ? undefined
    : REASONS.other;
}
