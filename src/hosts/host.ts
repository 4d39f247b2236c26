import type { LocalStore } from '../engine';
import type { SoundOutput } from '../engine/sound';

/** What letters are drawn with; its canvas is never seen itself. */
export type Pen = CanvasRenderingContext2D;

export interface Screen {
  /** What the game is drawn on. */
  readonly canvas: HTMLCanvasElement;
  /** What draws there, where the platform has opened it already. */
  readonly context?: WebGLRenderingContext | undefined;
  /** Size in the points of the page. */
  readonly width: number;
  readonly height: number;
  /** Pixels per point. */
  readonly density: number;
}

/** What a platform gives. */
export interface Host {
  readonly screen: Screen;
  readonly store: LocalStore;
  readonly sound: SoundOutput;
  createPen(width: number, height: number): Pen;
  loadImage(address: string): Promise<HTMLImageElement>;
  /** Calls back before each frame, with a time in seconds, for as long as the game is seen. */
  onFrame(callback: (time: number) => void): void;
  onResize(callback: () => void): void;
  onShow(callback: () => void): void;
  onHide(callback: () => void): void;
}
