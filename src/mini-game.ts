import { run } from './app/run';
import { startGame } from './app/start';
import { connectPlatform } from './core/platform/platform';
import { expose } from './dev/expose';
import * as inspect from './dev/inspect';
import { bundles } from './engine';
import { fetchCode, MiniGameHost } from './hosts/mini-game';
import { drawWithoutPage } from './render/without-page';

// The entry of the packages for mini-game platforms; that of the page is main.ts.
bundles.fetchCode = fetchCode;
connectPlatform({ kind: PLATFORM, api: PLATFORM_API });
const host = new MiniGameHost(PLATFORM_API);
drawWithoutPage(host.screen);
const running = run(host, (content) =>
  PLATFORM_API.showModal?.({ title: '提示', content, showCancel: false }),
);
// Imported statically, so that other builds drop it.
if (FOR_TESTS) running.then((renderer) => expose(renderer, { inspect: async () => inspect }));
startGame(host);
