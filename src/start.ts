import './bundles';
import { openCanvas } from './core/canvas';
import { GameType } from './core/game-type';
import { openMainScene } from './core/main-scene';
import { AppConfig } from './core/platform/app-config';
import { pretendVideos, type VideoOutcome } from './core/platform/pretend-videos';
import { PrefabManage } from './core/prefab-manage';
import { GameMgr } from './core/save/game-mgr';
import { bundles, type LocalStore, seedRandom } from './engine';

/** What developers and tests can ask for; in the address bar as "?scene=LinJiaDaYuan&seed=1". */
export interface StartOptions {
  /** A screen to open in place of the first one, by its name in `GameType`. */
  scene?: string;
  /** Makes the draws of chance repeatable. */
  seed?: number;
  /** How rewarded videos end, without showing any. */
  videos?: VideoOutcome;
}

/** What the game needs to begin; drawing is another matter, see run.ts. */
export interface Device {
  readonly store: LocalStore;
  /** Calls back whenever the player leaves. */
  onHide(callback: () => void): void;
}

/** Opens the game, on every platform and in tests alike; calls back when the first screen is there. */
export function startGame(
  device: Device,
  { scene, seed, videos }: StartOptions = {},
  whenOpen?: () => void,
): void {
  if (seed !== undefined) seedRandom(seed);
  if (videos) pretendVideos(videos);
  const saves = GameMgr.getInstance_custom();
  saves.loadGameData(device.store, `data${AppConfig.AppID_custom}`);
  device.onHide(() => saves.saveNow());
  const asked = GameType[scene as keyof typeof GameType];
  bundles.load('CommonRes', () => {
    if (asked === undefined) {
      openMainScene(whenOpen);
    } else {
      openCanvas();
      PrefabManage.loadPrefabByType(asked, null, whenOpen);
    }
  });
}
