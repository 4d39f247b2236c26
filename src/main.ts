/*
 * Starts the game in a browser page. The platform is connected first, then the graphics begin
 * while the game loads, and the query of the address decides what is started and on which store.
 * The gallery is the one branch that doesn't go through `start`.
 */
import { shareWith } from './app/other-windows';
import { run } from './app/run';
import { type StartOptions, startGame } from './app/start';
import { Common5 } from './core/common5';
import { SAVE_KEY } from './core/platform/app-config';
import { connectPlatform } from './core/platform/platform';
import { expose } from './dev/expose';
import { bundles, type LocalStore, stage } from './engine';
import { BrowserHost } from './hosts/browser';
import { copyForTab } from './hosts/browser-store';
import { page } from './hosts/page';
import { fetchCode } from './hosts/page-code';
import type { TaskName } from './rules/story/task-ids';

gameRuns();
bundles.fetchCode = fetchCode;
connectPlatform({ kind: 'browser', api: page });
const host = new BrowserHost(document.getElementById('stage') as HTMLCanvasElement, SAVE_KEY);
// The game loads while the graphics begin.
run(host, tell).then((renderer) =>
  expose(renderer, { inspect: () => import('./dev/inspect'), tour: () => import('./dev/tour') }),
);

/**
 * The values are strings, and whatever isn't picked out here goes on as start options. `?gm`
 * without a value gives an empty string, not undefined, and so counts as asked for.
 */
const { seed, version, task, gm, ...asked } = Object.fromEntries(
  new URLSearchParams(location.search),
);
/**
 * `?seed=0` is kept, because the string '0' is truthy and becomes a number only afterwards.
 */
const options: StartOptions = seed ? { ...asked, seed: Number(seed) } : asked;
if (version) options.version = Number(version);
// The built page is for players: the settings show the developer panel only to those who ask for it.
if (import.meta.env.PROD && gm === undefined) Common5.ISSHOWGM = false;

if (asked.scene === 'gallery') {
  bundles.load('CommonRes', async () => {
    const { gallery } = await import('./dev/gallery');
    stage.root.addChild(gallery());
    // `startGame`, which is otherwise handed the cover, doesn't run here.
    host.cover?.remove();
  });
} else if (task) {
  // '12' becomes 12, while a name gives NaN and is passed on as it stands.
  import('./dev/prepared-store').then(({ preparedStore }) =>
    start(preparedStore(Number(task) || (task as TaskName))),
  );
} else if (asked.scene || asked.level) {
  start(copyForTab(SAVE_KEY));
} else {
  start(host.store);
  // Only the ordinary start, on the host's own store, is shared with other windows.
  shareWith(host.store.windows, (callback) => host.onShow(callback));
}

function start(store: LocalStore): void {
  const onHide = (callback: () => void) => host.onHide(callback);
  // The mark shows in the browser's timeline how long the player waited.
  const { cover, reload } = host;
  startGame({ store, cover, reload, onHide }, options, () => performance.mark('open'));
}
