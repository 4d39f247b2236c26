import { createServer } from 'vite';

// Serves the game; pictures are drawn when the page asks for them. "npm start -- --host" serves
// phones in the same network, too.
const server = await createServer({ server: { host: process.argv.includes('--host') } });
await server.listen();
console.log('\nThe game is served here:');
server.printUrls();
console.log('\nCtrl+C ends it.');
