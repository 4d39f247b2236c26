import { connectPlatform } from './core/platform/platform';
import { bundles, stage } from './engine';
import { BrowserHost } from './hosts/browser';
import { page } from './hosts/page';
import { run } from './run';
import { type StartOptions, startGame } from './start';

connectPlatform({ kind: 'browser', api: page });
const host = new BrowserHost(document.querySelector('canvas') as HTMLCanvasElement);
await run(host);

const { seed, ...asked } = Object.fromEntries(new URLSearchParams(location.search));

// What the page shows on its own gives way to the first thing that the game draws.
bundles.load('Loading', () => document.querySelector('svg')?.remove());

if (asked.scene === 'gallery') {
  bundles.load('CommonRes', async () => {
    const { gallery } = await import('./render/gallery');
    stage.root.addChild(gallery());
  });
} else {
  const options: StartOptions = seed ? { ...asked, seed: Number(seed) } : asked;
  // Shows in the browser's timeline how long the player waited.
  startGame(host, options, () => performance.mark('open'));
}
