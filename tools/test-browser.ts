import type { Served } from '../tests/player/browser';
import { openBuiltGame } from './browser';
import { runTests } from './run-tests';

// Builds the game and plays the play-throughs in a browser.
const { address, browser, close } = await openBuiltGame();
const served: Served = { address, browser: browser.wsEndpoint() };
runTests('SERVED', served, ['.play.ts', 'page-files.ts'], close);
