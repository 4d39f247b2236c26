import type { LocalStore } from '../engine';

/** What letters are drawn with; its canvas is never seen itself. */
export type Pen = CanvasRenderingContext2D;

/** A picture that can go to the GPU. */
export type ImageFile = HTMLImageElement | ImageBitmap;

/** How the screen is opened. Nothing here needs a stencil, but PixiJS warns where there is none. */
export const GRAPHICS: WebGLContextAttributes = { alpha: false, antialias: false, stencil: true };

/** What is used of an audio context; mini-game platforms offer this much without a page. */
export type AudioDevice = Pick<
  AudioContext,
  | 'currentTime'
  | 'state'
  | 'destination'
  | 'createBuffer'
  | 'createBufferSource'
  | 'createGain'
  | 'suspend'
  | 'resume'
>;

export interface Screen {
  /** What the game is drawn on. */
  readonly canvas: HTMLCanvasElement;
  /** Draws there; nothing where the device can't. */
  readonly context: WebGLRenderingContext | WebGL2RenderingContext | null;
  /** Size in the points of the page. */
  readonly width: number;
  readonly height: number;
  /** Pixels per point. */
  readonly density: number;
  /** Points at the upper edge that lie under the platform's own buttons. */
  readonly coveredTop?: number;
}

/** What a platform gives. */
export interface Host {
  readonly screen: Screen;
  readonly store: LocalStore;
  /** Called within the first touch. Undefined where the device has no sound. */
  openAudio(): AudioDevice | undefined;
  createPen(width: number, height: number): Pen;
  /** Brings a picture file to the device without decoding it. Packages have theirs already. */
  fetchImage?(address: string): Promise<unknown>;
  /** Asked again for the same address, it answers without the network. */
  loadImage(address: string): Promise<ImageFile>;
  /** Calls back before each frame, with a time in seconds, for as long as the game is seen. */
  onFrame(callback: (time: number) => void): void;
  onResize(callback: () => void): void;
  onShow(callback: () => void): void;
  onHide(callback: () => void): void;
}
