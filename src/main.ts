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
const removeTitle = () => document.querySelector('h1')?.remove();

if (asked.scene === 'gallery') {
  bundles.load('CommonRes', async () => {
    const { gallery } = await import('./render/gallery');
    stage.root.addChild(gallery());
    removeTitle();
  });
} else {
  const options: StartOptions = seed ? { ...asked, seed: Number(seed) } : asked;
  startGame(host, options, removeTitle);
}
