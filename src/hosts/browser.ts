import { stage, unitsIn } from '../engine';
import { browserStore } from './browser-store';
import { type AudioDevice, GRAPHICS, type Host, type Pen, type Screen } from './host';
import { PageAudio } from './page-audio';
import { downloadAgain, fetchFile, reload } from './page-code';

/** Some browsers count the wheel's way in lines. */
const WHEEL_LINE_POINTS = 32;

/** The game on a web page. */
export class BrowserHost implements Host {
  readonly screen: Screen;
  readonly store: ReturnType<typeof browserStore>;
  /** The compressed picture files, which are much smaller than their pixels. */
  readonly #files = new Map<string, Promise<Blob>>();
  readonly #audio = new PageAudio();
  readonly reload = reload;
  /** The page's static title, shown until the game draws its first frame. */
  readonly cover = document.getElementById('cover');

  constructor(canvas: HTMLCanvasElement, saveKey: string) {
    this.store = browserStore(saveKey);
    this.screen = {
      canvas,
      context: (canvas.getContext('webgl2', GRAPHICS) ??
        canvas.getContext('webgl', GRAPHICS)) as Screen['context'],
      get width() {
        return canvas.clientWidth;
      },
      get height() {
        return canvas.clientHeight;
      },
      get density() {
        return window.devicePixelRatio;
      },
    };
    this.#followFingers(canvas);
    this.onShow(() => this.#audio.wake());
  }

  openAudio(): AudioDevice {
    return this.#audio.context;
  }

  createPen(width: number, height: number): Pen {
    const canvas = document.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    // Outside of the page it doesn't know the page's language, on which the shapes of letters depend.
    canvas.lang = 'zh-CN';
    return canvas.getContext('2d', { willReadFrequently: true }) as Pen;
  }

  fetchImage(address: string): Promise<Blob> {
    return this.#files.get(address) ?? this.#keep(address, fetchFile(address));
  }

  #keep(address: string, file: Promise<Blob>): Promise<Blob> {
    this.#files.set(address, file);
    file.catch(() => this.#files.delete(address));
    return file;
  }

  /** A bitmap is decoded off the main thread, so the game doesn't stall. */
  async loadImage(address: string): Promise<ImageBitmap> {
    const file = await this.fetchImage(address);
    // What came may be half a picture, or the page of a network that wants a login.
    return createImageBitmap(file).catch(async () =>
      createImageBitmap(await this.#keep(address, downloadAgain(address))),
    );
  }

  onFrame(callback: (time: number) => void): void {
    const frame = (milliseconds: number) => {
      requestAnimationFrame(frame);
      callback(milliseconds / 1000);
    };
    requestAnimationFrame(frame);
  }

  onResize(callback: () => void): void {
    new ResizeObserver(callback).observe(this.screen.canvas);
  }

  onShow(callback: () => void): void {
    const shown = () => {
      if (!document.hidden) callback();
    };
    document.addEventListener('visibilitychange', shown);
    window.addEventListener('pageshow', shown);
  }

  onHide(callback: () => void): void {
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) callback();
    });
    // Not every browser raises `visibilitychange` when the page is left.
    window.addEventListener('pagehide', () => callback());
  }

  #followFingers(canvas: HTMLCanvasElement): void {
    const onStage = (event: MouseEvent) => {
      const box = canvas.getBoundingClientRect();
      const unit = unitsIn(box.width, box.height);
      const x = (event.clientX - box.left - box.width / 2) * unit;
      const y = (box.top + box.height / 2 - event.clientY) * unit;
      return { x, y, unit };
    };
    const tell = (kind: 'start' | 'move' | 'end', event: PointerEvent) => {
      const { x, y } = onStage(event);
      stage.touches[kind](event.pointerId, x, y, event.timeStamp);
    };
    const turn = (event: WheelEvent) => {
      event.preventDefault();
      const { x, y, unit } = onStage(event);
      const points = event.deltaMode === event.DOM_DELTA_PIXEL ? 1 : WHEEL_LINE_POINTS;
      if (event.deltaY) stage.touches.wheel(x, y, -event.deltaY * points * unit);
    };
    canvas.addEventListener('wheel', turn, { passive: false });
    canvas.addEventListener('pointerdown', (event) => {
      // Keeps the pointer's events coming when it leaves the canvas.
      canvas.setPointerCapture(event.pointerId);
      // Unlike a finger, it counts as soon as it is pressed.
      if (event.pointerType === 'mouse') this.#audio.unlock();
      // No other finger is down. One whose end was lost would keep all later ones out.
      if (event.isPrimary) stage.touches.cancelAll();
      tell('start', event);
    });
    canvas.addEventListener('pointermove', (event) => tell('move', event));
    canvas.addEventListener('pointerup', (event) => {
      this.#audio.unlock();
      tell('end', event);
    });
    canvas.addEventListener('pointercancel', (event) => stage.touches.cancel(event.pointerId));
    canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  }
}
