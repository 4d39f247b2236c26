import { openMainScene } from './app/main-scene';
import { run } from './app/run';
import { type StartOptions, startGame } from './app/start';
import { connectPlatform } from './core/platform/platform';
import { GameMgr } from './core/save/game-mgr';
import { expose } from './dev/expose';
import { bundles, stage } from './engine';
import { BrowserHost } from './hosts/browser';
import { page } from './hosts/page';

connectPlatform({ kind: 'browser', api: page });
const host = new BrowserHost(document.querySelector('canvas') as HTMLCanvasElement);
// The game loads while the graphics begin.
run(host, alert).then((renderer) =>
  expose(renderer, { inspect: () => import('./dev/inspect'), tour: () => import('./dev/tour') }),
);

const { seed, version, task, ...asked } = Object.fromEntries(new URLSearchParams(location.search));
const options: StartOptions = seed ? { ...asked, seed: Number(seed) } : asked;
if (version) options.version = Number(version);

if (asked.scene === 'gallery') {
  bundles.load('CommonRes', async () => {
    const { gallery } = await import('./dev/gallery');
    stage.root.addChild(gallery());
    host.cover?.remove();
  });
} else if (task) {
  import('./dev/prepared-store').then(({ preparedStore }) => {
    const onHide = (callback: () => void) => host.onHide(callback);
    startGame({ store: preparedStore(Number(task)), cover: host.cover, onHide }, options);
  });
} else {
  // Shows in the browser's timeline how long the player waited.
  startGame(host, options, () => performance.mark('open'));
  host.onShow(() => {
    if (GameMgr.getInstance_custom().catchUp()) openMainScene();
  });
}
