import { BrokenCode, type BundleSource, type LocalStore, stage, unitsIn } from '../engine';
import { sounds } from '../engine/sound';
import { suspendable } from './audio';
import { type AudioDevice, GRAPHICS, type Host, type Pen, type Screen } from './host';
import type { MiniGameApi, TouchList } from './mini-game-api';

/** The host on a mini-game platform, which has no DOM: everything comes from its global object. */
export class MiniGameHost implements Host {
  readonly screen: Screen;
  readonly store: LocalStore;

  constructor(private readonly api: MiniGameApi) {
    this.screen = openScreen(api);
    this.store = {
      read: (key) => (api.getStorageSync(key) as string) || null,
      write: (key, text) => api.setStorageSync(key, text),
      remove: (key) => api.removeStorageSync(key),
    };
    this.#followFingers();
  }

  openAudio(): AudioDevice | undefined {
    const { api } = this;
    if (api.createWebAudioContext) return api.createWebAudioContext();
    return api.getAudioContext && suspendable(api.getAudioContext());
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
    this.api.onWindowResize?.(callback);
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
        stage.touches[kind](identifier, x, y, event.timeStamp ?? Date.now());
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

function openScreen(api: MiniGameApi): Screen {
  const canvas = api.createCanvas();
  // Only WebGL 1 is available on all clients.
  const context = canvas.getContext('webgl', GRAPHICS);
  let window = api.getSystemInfoSync();
  api.onWindowResize?.(() => {
    window = api.getSystemInfoSync();
  });
  // On Douyin the canvas fills the screen, elsewhere the window.
  const isWhole = PLATFORM === 'douyin';
  return {
    canvas,
    context,
    get width() {
      return isWhole ? window.screenWidth : window.windowWidth;
    },
    get height() {
      return isWhole ? window.screenHeight : window.windowHeight;
    },
    get density() {
      return window.pixelRatio;
    },
    get coveredTop() {
      const menu = api.getMenuButtonLayout?.() ?? api.getMenuButtonBoundingClientRect?.();
      return menu?.bottom ?? 0;
    },
  };
}
