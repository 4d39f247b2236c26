import { spawn } from 'node:child_process';
import { resolve } from 'node:path';
import { commandLine } from './command-line';

const { values, positionals } = commandLine({
  options: { shots: { type: 'string' } },
  allowPositionals: true,
});

/**
 * Runs the tests in the files that the command line names, or else in the given ones, and ends with
 * their outcome. They find `where` as JSON in the environment, under the given name. "--shots folder"
 * keeps a picture of every step.
 */
export function runTests(name: string, where: object, files: string[], close: () => Promise<void>) {
  const shots = values.shots && resolve(values.shots);
  const chosen = positionals.length > 0 ? positionals : files;
  const tests = spawn('npx', ['vitest', 'run', ...chosen], {
    stdio: 'inherit',
    env: { ...process.env, [name]: JSON.stringify({ ...where, shots }) },
    shell: process.platform === 'win32',
  });
  tests.on('exit', async (code) => {
    await close();
    process.exit(code ?? 1);
  });
}
