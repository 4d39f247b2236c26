import { exec } from 'node:child_process';

const TYPES = 'tsc';
/** The compiler once more, so it repeats what is wrong with the types. */
const NO_PAGE = 'tsx tools/checks/no-page/main.ts';

/** All that `npm run check` holds. They run side by side, and report in this order. */
const CHECKS = [
  TYPES,
  NO_PAGE,
  'tsx tools/checks/forgotten/main.ts',
  'tsx tools/checks/imports.ts',
  'tsx tools/checks/unused/main.ts',
  'tsx tools/checks/bare-ids.ts',
  'tsx tools/checks/links.ts',
  'biome check --error-on-warnings',
];

const colours = process.stdout.isTTY ? { FORCE_COLOR: '1' } : {};
const options = { env: { ...process.env, ...colours }, maxBuffer: Number.POSITIVE_INFINITY };
const running = CHECKS.map(
  (command) =>
    new Promise<string | undefined>((done) => {
      exec(command, options, (error, out, errors) => done(error ? `${out}${errors}` : undefined));
    }),
);
const results = await Promise.all(running);
const areTypesWrong = results[CHECKS.indexOf(TYPES)] !== undefined;
for (const [index, problems] of results.entries()) {
  if (problems === undefined || (areTypesWrong && CHECKS[index] === NO_PAGE)) continue;
  console.error(problems.trim());
  process.exitCode = 1;
}
if (!process.exitCode) console.log('All is well: types, lint, imports, forgotten calls, links.');
