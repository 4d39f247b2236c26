import { spawn } from 'node:child_process';
import { relative, sep } from 'node:path';
import { createServer } from 'vite';

// Serves the game, and draws the pictures anew when a drawing changes. "npm start -- --host" serves
// phones in the same network, too.
const server = await createServer({ server: { host: process.argv.includes('--host') } });
await server.listen();
console.log('\nThe game is served here:');
server.printUrls();
console.log('\nCtrl+C ends it.');

let drawing = false;
let again = false;

/** In a process of its own, where no old version of a drawing is loaded. */
function draw(): void {
  again = drawing;
  if (drawing) return;
  drawing = true;
  spawn('node', ['--import', 'tsx', 'tools/draw/main.ts'], { stdio: 'inherit' }).on('exit', () => {
    drawing = false;
    if (again) draw();
  });
}

server.watcher.on('all', (_, file) => {
  const [folder, ...rest] = relative(server.config.root, file).split(sep);
  if (folder === 'art' || (folder === 'src' && rest.at(-1) === 'pictures.ts')) draw();
});
