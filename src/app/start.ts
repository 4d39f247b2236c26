import './bundles';
import './names';
import './wiring';
import { Common5 } from '../core/common5';
import { pretendVideos, type VideoOutcome } from '../core/platform/pretend-videos';
import { GameMgr } from '../core/save';
import { GameType } from '../core/screens';
import { type LocalStore, Node, seedRandom, stage } from '../engine';
import type { Reload } from '../hosts/reload';
import { watchSideBar } from './main-scene';
import { placesBefore, reopen, restartWhereNeeded } from './restart';
import { type Cover, Main } from './start-up/main';

/** What developers and tests can ask for; in the address bar as "?scene=LinJiaDaYuan&seed=1". */
export interface StartOptions {
  /** A screen to open in place of the first one, by its name in `GameType`. */
  scene?: string;
  /** A level to open in its shell, by its bundle or the id of its map. */
  level?: string;
  /** Which version of a map that has two: 4 for the later one. */
  version?: number;
  /** Seeds the random numbers, to make a run repeatable. */
  seed?: number;
  /** How rewarded videos end, without showing any. */
  videos?: VideoOutcome;
}

/** What the game needs to start. Rendering is started separately, in run.ts. */
export interface Device {
  readonly store: LocalStore;
  /** Calls back whenever the game is hidden. */
  onHide(callback: () => void): void;
  /** Only pages have it. */
  readonly reload?: Reload;
  /** The static title that is shown until the game draws its first frame. */
  readonly cover?: Cover | null;
}

/** Opens the game, on every platform and in tests alike; calls back when the first screen is there. */
export function startGame(
  device: Device,
  { level, version, scene = level && 'WZ_GameMain', seed, videos }: StartOptions = {},
  whenOpen?: () => void,
): void {
  if (seed !== undefined) seedRandom(seed);
  if (videos) pretendVideos(videos);
  watchSideBar();
  device.onHide(() => GameMgr.getInstance_custom().saveNow());
  if (level) Common5.askedLevel = { level, version };
  const asked = GameType[scene as keyof typeof GameType];
  if (scene && asked === undefined) console.warn(`GameType has no "${scene}"`);
  const { store, cover, reload } = device;
  const [place, ...others] = reload ? placesBefore(reload) : [];
  if (reload) restartWhereNeeded(reload);
  const opened = () => {
    reload?.settle();
    reopen(others);
    whenOpen?.();
  };
  const start = { store, cover, screen: place ?? asked, whenOpen: opened };
  // Drawn above the canvas, which opens beneath it.
  stage.root.addChild(new Node('LoadScene').set({ order: 1 }).with(Main, start));
}
