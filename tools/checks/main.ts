import { exec } from 'node:child_process';

/** All that `npm run check` holds. They run side by side, and report in this order. */
const CHECKS = [
  'tsc',
  'tsx tools/checks/no-page/main.ts',
  'tsx tools/checks/forgotten/main.ts',
  'tsx tools/checks/imports.ts',
  'biome check',
];

const colours = process.stdout.isTTY ? { FORCE_COLOR: '1' } : {};
const options = { env: { ...process.env, ...colours }, maxBuffer: Number.POSITIVE_INFINITY };
const running = CHECKS.map(
  (command) =>
    new Promise<string | undefined>((done) => {
      exec(command, options, (error, out, errors) => done(error ? `${out}${errors}` : undefined));
    }),
);
for (const check of running) {
  const problems = await check;
  if (problems === undefined) continue;
  console.error(problems.trim());
  process.exitCode = 1;
}
