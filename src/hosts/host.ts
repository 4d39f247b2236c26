import type { LocalStore } from '../engine';

/** An offscreen 2D context that glyphs are drawn with. */
export type Pen = CanvasRenderingContext2D;

/** A picture that can go to the GPU. */
export type ImageFile = HTMLImageElement | ImageBitmap;

/** Attributes of the WebGL context. The game needs no stencil, but PixiJS warns without one. */
export const GRAPHICS: WebGLContextAttributes = { alpha: false, antialias: false, stencil: true };

/** What is used of an audio context. A host makes up for what its platform lacks. */
export type AudioDevice = Pick<
  AudioContext,
  | 'currentTime'
  | 'state'
  | 'createBuffer'
  | 'createBufferSource'
  | 'createGain'
  | 'suspend'
  | 'resume'
> & { readonly destination: AudioNode };

export interface Screen {
  /** What the game is drawn on. */
  readonly canvas: HTMLCanvasElement;
  /** Null where the device has no WebGL. */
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
  /**
   * The audio device, opened by the first call, within a touch. A page may have to replace it later.
   * Undefined where there is no sound.
   */
  openAudio(): AudioDevice | undefined;
  createPen(width: number, height: number): Pen;
  /**
   * Downloads a picture file without decoding it. Not needed in packages, whose files are local.
   */
  fetchImage?(address: string): Promise<unknown>;
  /** Decodes a picture. A second call for the same address doesn't use the network. */
  loadImage(address: string): Promise<ImageFile>;
  /** Calls back before each frame while the game is visible, with a time in seconds. */
  onFrame(callback: (time: number) => void): void;
  onResize(callback: () => void): void;
  onShow(callback: () => void): void;
  onHide(callback: () => void): void;
}
