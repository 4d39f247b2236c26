import { BrokenCode, type BundleSource, type LocalStore, stage, unitsIn } from '../engine';
import { sounds } from '../engine/sound';
import { suspendable } from './audio';
import { type AudioDevice, GRAPHICS, type Host, type Pen, type Screen } from './host';
import type { MiniGameApi, MiniGameContext, TouchList } from './mini-game-api';

/**
 * On some phones with WeChat the window's size is wrong in the first frames, the menu button has no place
 * yet, and no event tells when that is over. So the host looks again after 1, 2, 4, 8 … frames, up to this
 * one.
 */
const LAST_LOOK = 256;

/** The host on a mini-game platform, which has no DOM: everything comes from its global object. */
export class MiniGameHost implements Host {
  readonly screen: Screen;
  readonly store: LocalStore;
  #audio: AudioDevice | undefined;

  constructor(private readonly api: MiniGameApi) {
    const canvas = api.createCanvas();
    // Only WebGL 1 is available on all clients.
    const context: MiniGameContext | null = canvas.getContext('webgl', GRAPHICS);
    this.screen = { canvas, context, ...sizeOf(api) };
    this.store = {
      read: (key) => (api.getStorageSync(key) as string) || null,
      write: (key, text) => api.setStorageSync(key, text),
      remove: (key) => api.removeStorageSync(key),
    };
    this.#followFingers();
    // Some phones with WeChat lose letters in the background, unless all was handed to the GPU.
    const submit = () => {
      if (!context?.submit) return;
      context.finish();
      context.submit();
    };
    api.onHide?.(submit);
    api.onShow?.(submit);
  }

  openAudio(): AudioDevice | undefined {
    const { api } = this;
    this.#audio ??=
      api.createWebAudioContext?.() ?? (api.getAudioContext && suspendable(api.getAudioContext()));
    return this.#audio;
  }

  createPen(width: number, height: number): Pen {
    const canvas = this.api.createCanvas();
    canvas.width = width;
    canvas.height = height;
    return canvas.getContext('2d') as Pen;
  }

  loadImage(address: string): Promise<HTMLImageElement> {
    return new Promise((done, fail) => {
      const image = this.api.createImage();
      // Else its pixels stay for long, and iPhones end a game that takes too much memory.
      const close = () => {
        image.src = '';
      };
      image.onload = () => done(Object.assign(image, { close }));
      image.onerror = () => fail(new Error(`The picture ${address} did not load`));
      image.src = address;
    });
  }

  onFrame(callback: (time: number) => void): void {
    // Platforms disagree about the unit of the time that comes with a frame.
    let latest = Date.now();
    let time = 0;
    const frame = () => {
      requestAnimationFrame(frame);
      const now = Date.now();
      time += Math.max(now - latest, 0) / 1000;
      latest = now;
      callback(time);
    };
    requestAnimationFrame(frame);
  }

  onResize(callback: () => void): void {
    const look = () => {
      Object.assign(this.screen, sizeOf(this.api));
      callback();
    };
    this.api.onWindowResize?.(look);
    let frames = 0;
    let next = 1;
    const lookAgain = () => {
      if (++frames === next) {
        look();
        next *= 2;
      }
      if (next <= LAST_LOOK) requestAnimationFrame(lookAgain);
    };
    requestAnimationFrame(lookAgain);
  }

  onShow(callback: () => void): void {
    this.api.onShow?.(() => callback());
  }

  onHide(callback: () => void): void {
    this.api.onHide?.(callback);
  }

  #followFingers(): void {
    const { api, screen } = this;
    const onStage = (left: number, top: number) => {
      const unit = unitsIn(screen.width, screen.height);
      return { x: (left - screen.width / 2) * unit, y: (screen.height / 2 - top) * unit, unit };
    };
    const follow = (kind: 'start' | 'move' | 'end') => (event: TouchList) => {
      if (kind !== 'move') sounds.unlock();
      // No other finger is down. One whose end was lost would keep all later ones out.
      if (kind === 'start' && event.touches?.length === 1) stage.touches.cancelAll();
      for (const touch of event.changedTouches) {
        const { identifier, clientX = touch.screenX, clientY = touch.screenY } = touch;
        const { x, y } = onStage(clientX, clientY);
        // The unit of the event's own time differs from model to model.
        stage.touches[kind](identifier, x, y, Date.now());
      }
    };
    api.onTouchStart(follow('start'));
    api.onTouchMove(follow('move'));
    api.onTouchEnd(follow('end'));
    api.onWheel?.((wheel) => {
      const { x, y, unit } = onStage(wheel.x, wheel.y);
      if (wheel.deltaY) stage.touches.wheel(x, y, -wheel.deltaY * unit);
    });
    api.onTouchCancel(({ changedTouches }) => {
      for (const { identifier } of changedTouches) stage.touches.cancel(identifier);
    });
  }
}

/** A subpackage that didn't arrive brings the platform's answer, which is no `Error`. */
export const fetchCode = (source: BundleSource): ReturnType<BundleSource> =>
  source().catch((cause) => {
    throw cause instanceof Error ? new BrokenCode(cause) : cause;
  });

/** Asking the platform takes long. */
function sizeOf(api: MiniGameApi): Omit<Screen, 'canvas' | 'context'> {
  const window = api.getSystemInfoSync();
  // On Douyin the canvas fills the screen, elsewhere the window.
  const isWhole = PLATFORM === 'douyin';
  return {
    width: isWhole ? window.screenWidth : window.windowWidth,
    height: isWhole ? window.screenHeight : window.windowHeight,
    density: window.pixelRatio,
    coveredTop: menuBottom(api),
  };
}

/** 0 until the platform knows: some clients throw before. */
function menuBottom(api: MiniGameApi): number {
  try {
    const menu = api.getMenuButtonLayout?.() ?? api.getMenuButtonBoundingClientRect?.();
    return menu?.bottom ?? 0;
  } catch {
    return 0;
  }
}
