import { bundle, bundleWithPlayThroughs } from '../../tools/bundle';
import { commandLine, stop } from '../../tools/command-line';
import { CompiledGame } from '../player/bundled';
import { playFiles } from '../player/play-files';
import { type Entrance, findEntrances } from './entrances';
import { type Visit, visit } from './visit';

// Plays the game at random and tells what went wrong. See README.md beside this file.
const { values } = commandLine({
  options: {
    seed: { type: 'string', default: '1' },
    gestures: { type: 'string', default: '20000' },
    from: { type: 'string', default: '' },
    visit: { type: 'string' },
    share: { type: 'string', default: '1/1' },
  },
});
const [seed, wanted] = [Number(values.seed), Number(values.gestures)];
if (!Number.isInteger(seed) || !(wanted > 0)) stop('--seed and --gestures take numbers');
const [share = 0, shares = 0] = values.share.split('/').map(Number);
if (!(share >= 1 && share <= shares)) stop('--share is written like 2/4');
/** Lines of the way to a fault that are printed, unless its visit is asked for. */
const LAST_LINES = 25;

const [gameBundle, scripts] = await Promise.all([
  bundle('tests/player/game.ts'),
  bundleWithPlayThroughs('tests/robot/play-throughs.ts', playFiles()),
]);
const game = new CompiledGame(gameBundle);
const { playThroughs } = new Function(`${scripts.code}\nreturn bundled;`)();
const all = await findEntrances(game, playThroughs);
const entrances = all.filter(({ title }) => title.includes(values.from));
if (entrances.length === 0) stop(`No way into the game is called "${values.from}"`);

const screens = new Set<string>();
/** The visit with the shortest way to each fault; faults that differ only in numbers are one. */
const faults = new Map<string, Visit & { number: number }>();
let gestures = 0;

async function play(number: number): Promise<void> {
  const entrance = entrances[number % entrances.length] as Entrance;
  const result = await visit(game, entrance, seed * 1_000_003 + number);
  // A visit that fails at its start counts as one gesture, or the run might never end.
  gestures += Math.max(result.gestures, 1);
  for (const screen of result.screens) screens.add(screen);
  const kind = result.fault?.split('\n', 2).join().replace(/\d+/g, '');
  if (kind === undefined) return;
  const known = faults.get(kind);
  if (!known || result.way.length < known.way.length) faults.set(kind, { ...result, number });
}

if (values.visit) await play(Number(values.visit));
else {
  // However few gestures are asked for, every entrance is taken.
  for (
    let next = share - 1;
    gestures < wanted / shares || next < entrances.length;
    next += shares
  ) {
    await play(next);
  }
}

for (const { fault, way, number } of faults.values()) {
  const skipped = values.visit ? 0 : Math.max(way.length - 1 - LAST_LINES, 0);
  if (skipped > 0) way.splice(1, skipped, `… ${skipped} more`);
  const from = values.from && ` --from "${values.from}"`;
  console.log(`\n${fault}\n\nThe way there:\n  ${way.join('\n  ')}`);
  console.log(`Again: npm run robot -- --seed ${seed}${from} --visit ${number}\n`);
}
console.log([...screens].sort().join(' '));
console.log(`${screens.size} screens opened, ${gestures} gestures, ${faults.size} faults`);
process.exitCode = faults.size > 0 ? 1 : 0;
