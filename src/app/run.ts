import { bundles, stage } from '../engine';
import { sounds } from '../engine/sound';
import type { Host } from '../hosts/host';
import { openRenderer } from '../render/renderer';
import { WebAudioOutput } from '../sound/web-audio';

/** Longer gaps between frames, as after a long task, count as this many seconds. */
const LONGEST_STEP = 0.1;

/**
 * Starts the clock and the picture of the game on a platform. `tell` shows a message to players
 * whose device can't draw the game.
 */
export async function run(host: Host, tell: (message: string) => void): Promise<void> {
  sounds.connect(new WebAudioOutput(() => host.openAudio()));
  host.onHide(() => {
    sounds.pause('hidden');
    stage.touches.cancelAll();
  });
  host.onShow(() => sounds.resume('hidden'));

  const renderer = await openRenderer(host).catch((error) => {
    console.error(error);
    tell('这台设备打不开游戏画面，请更新后再试');
  });
  if (!renderer) return;
  host.onResize(() => renderer.resize());
  let latest: number | undefined;
  host.onFrame((time) => {
    stage.step(Math.min(time - (latest ?? time), LONGEST_STEP));
    latest = time;
    sounds.update();
    renderer.draw(time);
  });

  const inspect = () => import('../dev/inspect');
  const counters = () => renderer.counters;
  Object.assign(globalThis, { game: { stage, bundles, counters, inspect } });
}
