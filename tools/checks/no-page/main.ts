import { spawnSync } from 'node:child_process';

// The game imports its pictures, so the compiler reads their drawings, too. Those run in Node.js and
// are never shipped: what it finds in them doesn't count here.
const DRAWING = /^(art\/|[^(]*[/.]pictures\.ts\()/;

const { stdout, stderr, status } = spawnSync('npx tsc -p tools/checks/no-page --pretty false', {
  shell: true,
  encoding: 'utf8',
});
// The further lines of an error are indented.
const errors = `${stdout}${stderr}`.split(/\n(?! )/).filter((error) => error.trim());
const inGame = errors.filter((error) => !DRAWING.test(error));
for (const error of inGame) console.error(error);
if (inGame.length > 0 || (status !== 0 && errors.length === 0)) process.exitCode = 1;
