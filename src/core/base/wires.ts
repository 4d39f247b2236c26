import type { Target } from '../../engine/event-bus';
import type { GameType } from './game-type';

/** The few calls that go from a lower floor to a higher one. src/app/wiring.ts connects them. */
export interface Wires {
  /** Opens the main scene for the first time: at that screen, else where the player left off. */
  enterMainScene(screen?: GameType): void;
  /** Opens it anew with another save record; `replace` is called when all screens have closed. */
  reopenMainScene(replace?: () => void, whenOpen?: () => void): void;
  /** Fetches what a new player will see after the first scene. */
  preloadHome(): void;
  /** Called by the main scene. The wiring runs the rules that depend on each. */
  sceneOpened(scene: Target): void;
  secondPassed(scene: Target): void;
  /** A level was won for the first time. */
  iqRaised(iq: number): void;
}

/** A call before they are connected is an error, so that no rule is skipped in silence. */
export const wires = {} as Wires;
