import { spawnSync } from 'node:child_process';

// The game's files import drawings (`art/` and `pictures.ts`), so the compiler checks those, too. They
// run only at build time, in Node.js, where a page isn't needed: their errors are left out.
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
