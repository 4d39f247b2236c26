import type { RunningAudio } from './audio';
import type { AudioDevice } from './host';
import type { PlatformApi, PlatformKind } from './platform-api';

/** What the host needs of a platform's global object: canvas, touches, storage and audio. */
export interface MiniGameApi extends PlatformApi {
  /** The first canvas created is the screen. */
  createCanvas(): HTMLCanvasElement;
  createImage(): HTMLImageElement;
  getSystemInfoSync(): WindowInfo;
  onWindowResize?(handler: () => void): void;
  /** Where the platform's menu button lies over the game, in points. Douyin has the second name. */
  getMenuButtonBoundingClientRect?(): { bottom: number };
  getMenuButtonLayout?(): { bottom: number };

  onTouchStart(handler: (event: TouchList) => void): void;
  onTouchMove(handler: (event: TouchList) => void): void;
  onTouchEnd(handler: (event: TouchList) => void): void;
  onTouchCancel(handler: (event: TouchList) => void): void;
  /** Only in the desktop clients. In points; `deltaY` is positive downward. */
  onWheel?(handler: (wheel: { x: number; y: number; deltaY: number }) => void): void;

  /** Returns an empty text for a missing key. */
  getStorageSync(key: string): unknown;
  setStorageSync(key: string, text: string): void;
  removeStorageSync(key: string): void;

  loadSubpackage(options: { name: string; success(): void; fail(error?: unknown): void }): unknown;

  /** Platforms have one of these two names for it, or neither. */
  createWebAudioContext?(): AudioDevice;
  getAudioContext?(): RunningAudio;
}

export interface WindowInfo {
  /** In points. */
  screenWidth: number;
  screenHeight: number;
  windowWidth: number;
  windowHeight: number;
  /** Pixels per point. */
  pixelRatio: number;
}

export type MiniGameContext = WebGLRenderingContext & {
  /** Only on WeChat: hands over what was drawn. */
  submit?(): void;
};

export interface TouchList {
  /** All fingers that are down. */
  touches?: readonly unknown[];
  /** The touches that changed. */
  changedTouches: readonly Touch[];
}

/** In points. Douyin has only the second pair, from the corner of the screen, which its canvas fills. */
interface Touch {
  identifier: number;
  clientX?: number;
  clientY?: number;
  screenX: number;
  screenY: number;
}

declare global {
  /** The platform that a package is built for, and its global object; the build fills them in. */
  const PLATFORM: PlatformKind;
  /** True only in the packages that `npm run test:packages` builds. */
  const FOR_TESTS: boolean;
  const PLATFORM_API: MiniGameApi;
}
