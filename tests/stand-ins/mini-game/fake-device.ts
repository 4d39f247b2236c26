import type { VideoOutcome } from '../../../src/core/platform/pretend-videos';
import type { AudioDevice } from '../../../src/hosts/host';
import type { MiniGameApi, TouchList } from '../../../src/hosts/mini-game-api';
import type { Answers, Reply, Request } from '../../../src/hosts/platform-api';
import { FakePlatform } from '../fake-platform';

// The browser globals that the stand-in needs, saved before they are removed for the game.
const { OffscreenCanvas, createImageBitmap } = self;
const fetch = self.fetch.bind(self);

export interface DeviceOptions {
  /** The screen. */
  canvas: OffscreenCanvas;
  /** In points, and pixels per point. */
  width: number;
  height: number;
  density: number;
  /** What earlier games left in the store. */
  stored: Record<string, string>;
  /** How the player deals with rewarded videos. */
  videos: VideoOutcome;
}

/** Milliseconds that a video takes. */
const VIDEO = 300;

type TouchKind = 'start' | 'move' | 'end';

/** A platform's global object with all that a game needs to be seen, heard and touched. */
export class FakeDevice extends FakePlatform implements MiniGameApi {
  readonly store: Map<string, string>;
  videos: VideoOutcome;
  /** Fetches the code of a subpackage. */
  requirePackage: (name: string) => void = () => {};
  readonly loudspeaker = new Loudspeaker();
  /** What a player sends when he shares the game from the platform's menu. */
  shared?: () => { title: string };
  /** Turns the mouse wheel, as on a desktop. */
  turnWheel: (wheel: { x: number; y: number; deltaY: number }) => void = () => {};
  #canvases = 0;
  readonly #touched = new Map<TouchKind, (event: TouchList) => void>();

  constructor(readonly options: DeviceOptions) {
    super();
    this.videos = options.videos;
    this.store = new Map(Object.entries(options.stored));
  }

  override ask(question: string): boolean {
    const { videos } = this;
    if (videos === 'failed' && question.startsWith('load ')) this.failing.push(question);
    const isWell = super.ask(question);
    const isVideo = isWell && question.startsWith('show ') && videos !== 'never';
    if (isVideo) setTimeout(() => this.closeVideo({ isEnded: videos === 'watched' }), VIDEO);
    return isWell;
  }

  createCanvas(): HTMLCanvasElement {
    const isScreen = this.#canvases++ === 0;
    const canvas = isScreen ? this.options.canvas : new OffscreenCanvas(1, 1);
    return without(canvas, 'addEventListener', 'removeEventListener') as never;
  }

  /** Workers have no Image, so this is a canvas that loads its `src` itself. */
  createImage(): HTMLImageElement {
    const image = new OffscreenCanvas(1, 1);
    const show = async (address: string) => {
      const reply = await fetch(address);
      if (!reply.ok) throw new Error(`${address}: ${reply.status}`);
      const bitmap = await createImageBitmap(await reply.blob());
      Object.assign(image, { width: bitmap.width, height: bitmap.height });
      image.getContext('2d')?.drawImage(bitmap, 0, 0);
    };
    const events = image as unknown as { onload?: () => void; onerror?: (error: unknown) => void };
    Object.defineProperty(image, 'src', {
      set: (address: string) =>
        show(address).then(
          () => events.onload?.(),
          (error) => events.onerror?.(error),
        ),
    });
    return image as never;
  }

  getSystemInfoSync() {
    const { width, height, density } = this.options;
    return { windowWidth: width, windowHeight: height, pixelRatio: density };
  }

  getMenuButtonBoundingClientRect() {
    return { bottom: 80 };
  }

  onTouchStart(handler: (event: TouchList) => void): void {
    this.#touched.set('start', handler);
  }

  onTouchMove(handler: (event: TouchList) => void): void {
    this.#touched.set('move', handler);
  }

  onTouchEnd(handler: (event: TouchList) => void): void {
    this.#touched.set('end', handler);
  }

  onTouchCancel(): void {}

  onWheel(handler: FakeDevice['turnWheel']): void {
    this.turnWheel = handler;
  }

  /** Moves a finger on the glass; the point is in points, from the left top corner. */
  touch(kind: TouchKind, identifier: number, clientX: number, clientY: number): void {
    this.#touched.get(kind)?.({ changedTouches: [{ identifier, clientX, clientY }] });
  }

  getStorageSync(key: string): string {
    return this.store.get(key) ?? '';
  }

  setStorageSync(key: string, text: string): void {
    this.store.set(key, text);
  }

  removeStorageSync(key: string): void {
    this.store.delete(key);
  }

  loadSubpackage({ name, success, fail }: Parameters<MiniGameApi['loadSubpackage']>[0]): void {
    const isThere = this.ask(`package ${name}`);
    setTimeout(() => {
      if (!isThere) return fail({ errMsg: 'loadSubpackage:fail' });
      this.requirePackage(name);
      success();
    });
  }

  onShareAppMessage(content: () => { title: string }): void {
    this.shared = content;
  }

  async request({ url, method, header, data, success, fail }: Answers<Reply> & Request) {
    try {
      const reply = await fetch(url, { method, headers: header, body: data });
      success?.({ statusCode: reply.status, data: await reply.text() });
    } catch {
      fail?.({ errMsg: 'request:fail' });
    }
  }

  createWebAudioContext(): AudioDevice {
    return this.loudspeaker as unknown as AudioDevice;
  }
}

/** Counts the notes that it would play. */
class Loudspeaker {
  state = 'running';
  notes = 0;
  readonly destination = {};
  readonly #begin = Date.now();

  get currentTime(): number {
    return (Date.now() - this.#begin) / 1000;
  }

  createBuffer(_channels: number, length: number) {
    return { getChannelData: () => new Float32Array(length) };
  }

  createGain() {
    const gain = { value: 1, setValueAtTime() {}, linearRampToValueAtTime() {} };
    return { gain, connect() {} };
  }

  createBufferSource() {
    return { connect() {}, start: () => this.notes++ };
  }

  async suspend(): Promise<void> {
    this.state = 'suspended';
  }

  async resume(): Promise<void> {
    this.state = 'running';
  }
}

/** The object without some of its methods. */
function without<T extends object>(thing: T, ...names: (keyof T)[]): T {
  for (const name of names)
    Object.defineProperty(thing, name, { value: undefined, writable: true });
  return thing;
}
