import { layer } from '../core/base/layers';
import { Common5 } from '../core/common5';
import { GameType, PrefabManage } from '../core/screens';
import { bundles, clock, type Node, stage } from '../engine';
import { isLoading } from './inspect';

// How the benchmark goes from screen to screen in the built page, and what it counts there.

/** A screen by its name in `GameType`, or a level by its name. */
export interface Stop {
  name: string;
  isLevel?: boolean;
  /** A screen that has to be open beneath it. */
  over?: string | undefined;
}

/** Lets some seconds of the game pass, in which nothing is left loading. */
export async function wait(seconds: number, everyFrame?: () => void): Promise<void> {
  for (let end = clock.time + seconds; clock.time <= end; everyFrame?.()) {
    await new Promise<void>((resume) => stage.nextFrame(resume));
    if (isLoading()) end = clock.time + seconds;
  }
}

/** Returns a function that closes all that has opened since. */
export function noteScreens(): () => void {
  const opened = () =>
    [layer('prefabLayer'), layer('popLayer')].flatMap((it) => it?.children ?? []);
  const before = opened();
  return () => {
    for (const node of opened()) if (!before.includes(node)) node.destroy();
  };
}

/** Opens it on top of all that is there. */
export function enter({ name, isLevel }: Stop): void {
  Common5.askedLevel = isLevel ? { level: name } : null;
  PrefabManage.open(isLevel ? GameType.WZ_GameMain : GameType[name as keyof typeof GameType], {});
}

/** From now on no screen and no level is fetched ahead: nobody waits for that. */
export function fetchNothingAhead(): void {
  bundles.preload = () => {};
}

/** Listeners to events and to touches; timers, tweens, scripts and animations. */
export function census(): { listeners: number; timers: number } {
  const touchListeners = (node: Node): number =>
    node.children.reduce((sum, child) => sum + touchListeners(child), node.touchListeners.length);
  return { listeners: stage.events.size + touchListeners(stage.root), timers: clock.size };
}
