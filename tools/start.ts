import { spawn } from 'node:child_process';
import { relative } from 'node:path';
import { createServer, normalizePath } from 'vite';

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

/** The drawings, and the people who are in some of them. */
const DRAWN = /^art\/|^src\/people\/|\/(pictures|people)\.ts$/;

server.watcher.on('all', (_, file) => {
  if (DRAWN.test(normalizePath(relative(server.config.root, file)))) draw();
});
