/** Where a picked character goes in the tray: beside those of a line that it belongs to. */

/** Neighbours in the tray that stand in a line in the same order. */
interface Run {
  start: number;
  text: string;
}

export interface Insertion {
  slot: number;
  /** The first slot of the run that the character joins; none when it begins a group of its own. */
  joins?: number;
}

/** A run that lacks only the picked character beats every other. */
const COMPLETING_SCORE = 110;
const JOINING_SCORE = 10;

const copiesOf = (zi: string, text: string): number => text.split(zi).length - 1;

/** Longer runs and those further left go first; among equals, that of the later line. */
export function insertionOf(zi: string, tray: string, openLines: readonly string[]): Insertion {
  let best: Insertion = { slot: tray.length };
  let bestScore = Number.NEGATIVE_INFINITY;
  for (const line of openLines.filter((open) => open.includes(zi))) {
    const others = openLines.filter((open) => open !== line);
    for (let run = runFrom(0, line, tray); run; run = runFrom(run.start + 1, line, tray)) {
      const { start, text } = run;
      if (copiesOf(zi, text) >= copiesOf(zi, line)) continue;
      const slot = start + offsetIn(text, zi, line);
      const completes = text.length === line.length - 1;
      if (!completes && splitsPair(tray, slot, others)) continue;
      const score = (completes ? COMPLETING_SCORE : JOINING_SCORE + text.length) - start;
      if (score >= bestScore) [best, bestScore] = [{ slot, joins: start }, score];
      break;
    }
  }
  return best;
}

function runFrom(from: number, line: string, tray: string): Run | undefined {
  const start = [...tray].findIndex((zi, slot) => slot >= from && line.includes(zi));
  if (start < 0) return undefined;
  let text = '';
  let place = -1;
  for (const zi of tray.slice(start)) {
    place = line.indexOf(zi, place + 1);
    if (place < 0) break;
    text += zi;
  }
  return { start, text };
}

/** How many characters of the run come before the picked one in the line. */
function offsetIn(run: string, zi: string, line: string): number {
  const first = line.indexOf(zi);
  const place = run.includes(zi) ? line.indexOf(zi, first + 1) : first;
  let before = line.slice(0, place);
  for (const other of run) before = before.replace(other, '');
  return place - before.length;
}

/** Whether the two characters around a slot stand in this order in one of the lines. */
function splitsPair(tray: string, slot: number, lines: readonly string[]): boolean {
  const [left, right] = [tray[slot - 1], tray[slot]];
  if (!left || !right) return false;
  return lines.some((line) => line.includes(left) && line.indexOf(left) < line.indexOf(right));
}
