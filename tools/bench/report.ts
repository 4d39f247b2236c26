/** A figure, and what it was measured on. */
export type Figure = [name: string, value: number];

/** How many of the worst are named when a goal is missed. */
const NAMED_MISSES = 12;

/** Prints the worst of some figures beside the goal, and returns whether all of them meet it. */
export function row(what: string, figures: Figure[], goal: number, unit = ''): boolean {
  const sorted = [...figures].sort(([, one], [, other]) => other - one);
  const told = (value: number) => `${value.toFixed(goal < 20 && unit ? 2 : 0)} ${unit}`.trim();
  const [name = '', worst = Number.NaN] = sorted[0] ?? [];
  const isMet = worst <= goal;
  const verdict = `${isMet ? 'goal' : 'MISSED'} ${goal}`;
  console.log(`${what.padEnd(42)}${told(worst).padStart(9)}   ${verdict.padEnd(12)}${name}`);
  for (const [name, value] of sorted.slice(1, NAMED_MISSES)) {
    if (value > goal) console.log(`${told(value).padStart(51)}${''.padEnd(15)}${name}`);
  }
  return isMet;
}

/** For sizes and numbers of things, which are the same on every machine: a miss fails the run. */
export function strictRow(...details: Parameters<typeof row>): void {
  if (!row(...details)) process.exitCode = 1;
}

export const median = (figures: Figure[]): Figure[] =>
  [...figures].sort(([, one], [, other]) => one - other).splice(figures.length >> 1, 1);
