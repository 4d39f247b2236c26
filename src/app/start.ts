import './bundles';
import './wiring';
import { GameType } from '../core/base/game-type';
import { pretendVideos, type VideoOutcome } from '../core/platform/pretend-videos';
import { GameMgr } from '../core/save/game-mgr';
import { type LocalStore, Node, seedRandom, stage } from '../engine';
import { type Cover, Main } from './start-up/main';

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
  /** What is seen until the game has something to show. */
  readonly cover?: Cover | null;
}

/** Opens the game, on every platform and in tests alike; calls back when the first screen is there. */
export function startGame(
  device: Device,
  { scene, seed, videos }: StartOptions = {},
  whenOpen?: () => void,
): void {
  if (seed !== undefined) seedRandom(seed);
  if (videos) pretendVideos(videos);
  device.onHide(() => GameMgr.getInstance_custom().saveNow());
  const screen = GameType[scene as keyof typeof GameType];
  if (scene && screen === undefined) console.warn(`GameType has no "${scene}"`);
  const start = { store: device.store, cover: device.cover, screen, whenOpen };
  // It lies above the game that opens beneath it.
  stage.root.addChild(new Node('LoadScene').set({ order: 1 }).with(Main, start));
}
