// What every command needs first: installs the packages that are missing and lists the game's
// screens. Runs on a machine with nothing but Node.js, hence plain JavaScript without packages.
import { spawnSync } from 'node:child_process';
import { readFileSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = new URL('..', import.meta.url);

function fail(text) {
  console.error(`\n${text}\n`);
  process.exit(1);
}

function run(command, ...details) {
  const shell = process.platform === 'win32';
  return spawnSync(command, details, { cwd: fileURLToPath(root), stdio: 'inherit', shell }).status;
}

function changedAt(file) {
  return statSync(new URL(file, root), { throwIfNoEntry: false })?.mtimeMs ?? 0;
}

const { engines } = JSON.parse(readFileSync(new URL('package.json', root), 'utf8'));
const needed = engines.node.match(/\d+/g).map(Number);
const present = process.versions.node.split('.').map(Number);
if (present[0] < needed[0] || (present[0] === needed[0] && present[1] < needed[1])) {
  fail(
    `This needs Node.js ${needed.join('.')} or newer; here is ${process.versions.node}.\n` +
      'Get it from your package manager or from nodejs.org.',
  );
}

// npm keeps a record of what it installed, which is as new as the list it followed.
if (changedAt('node_modules/.package-lock.json') < changedAt('package-lock.json')) {
  console.log('Installing packages ...');
  const quietly = ['--no-audit', '--no-fund', '--loglevel=error'];
  if (run('npm', 'install', '--no-save', '--include=dev', ...quietly) !== 0) {
    fail(
      'The packages could not be installed. That needs a connection to the npm registry and room\n' +
        'on the disk.',
    );
  }
}

if (run('node', '--import', 'tsx', 'tools/build/write-catalogue.ts') !== 0) {
  fail('The screens could not be listed: see above.');
}
