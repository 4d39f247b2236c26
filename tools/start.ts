import { createServer } from 'vite';
import { commandLine, stop } from './command-line';

// Serves the game; pictures are drawn when the page asks for them. "npm start -- --host" serves
// phones in the same network, too, and "--port 8080" takes that port or none.
const { values } = commandLine({
  options: { host: { type: 'boolean' }, port: { type: 'string' } },
});
if (!/^\d*$/.test(values.port ?? '')) stop('--port takes a number');
const port = values.port === undefined ? {} : { port: Number(values.port), strictPort: true };
const server = await createServer({ server: { host: values.host ?? false, ...port } });
await server.listen().catch((error) => stop(error.message));
console.log('\nThe game is served here:');
server.printUrls();
console.log('\nCtrl+C ends it.');
