import { stage } from '../engine';
import { sounds } from '../engine/sound';
import type { Host } from '../hosts/host';
import { openRenderer, type Renderer } from '../render/renderer';
import { WebAudioOutput } from '../sound/web-audio';

/** Longer gaps between frames, as after a long task, are cut to this. */
const LONGEST_STEP_SECONDS = 0.1;

/**
 * Starts the frame loop, rendering and sound. `tell` shows a message to players whose device can't
 * draw the game.
 */
export async function run(
  host: Host,
  tell: (message: string) => void,
): Promise<Renderer | undefined> {
  sounds.connect(new WebAudioOutput(() => host.openAudio()));
  host.onHide(() => {
    sounds.pause('hidden');
    stage.touches.cancelAll();
  });
  host.onShow(() => sounds.resume('hidden'));

  const renderer = await openRenderer(host).catch((error) => {
    console.error(error);
    tell('这台设备没有 WebGL，\n画不出游戏画面。\n请更新系统或浏览器后再试。');
  });
  if (!renderer) return undefined;
  host.onResize(() => renderer.resize());
  let latest: number | undefined;
  host.onFrame((time) => {
    // No time passes until all can be drawn: nobody may speak before he is seen.
    const passed = renderer.isWaiting ? 0 : time - (latest ?? time);
    stage.step(Math.min(passed, LONGEST_STEP_SECONDS));
    latest = time;
    renderer.draw(time);
    // After the picture, which must not stand still if the sound fails.
    sounds.update();
  });
  return renderer;
}
