import type { VideoOutcome } from '../../../src/core/platform/pretend-videos';
import type { MiniGameApi, TouchList } from '../../../src/hosts/mini-game-api';
import type { Answers, Launch, Reply, Request } from '../../../src/hosts/platform-api';
import { FakePlatform } from '../fake-platform';
import type { Loudspeaker } from './loudspeaker';

// The browser globals that the stand-in needs, saved before they are removed for the game.
const { OffscreenCanvas, createImageBitmap } = self;
const fetch = self.fetch.bind(self);
const clock = performance.now.bind(performance);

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
  /** Whether a phone with Douyin has HarmonyOS. */
  isHarmony?: boolean | undefined;
}

/** Milliseconds that a video takes. */
const VIDEO = 300;
/** From the call to a late video: the game, which runs faster here, has given it up by then. */
const LATE = 5000;
/** The platform's own button, which lies over the game. In points. */
export const MENU = { top: 26, bottom: 58, left: 296, right: 383, width: 87, height: 32 };

type TouchKind = 'start' | 'move' | 'end';
export type Members = readonly (keyof MiniGameApi)[];

/** The members of a global object that both platforms document. */
const COMMON_MEMBERS: Members = [
  'createCanvas',
  'createImage',
  'createRewardedVideoAd',
  'getLaunchOptionsSync',
  'getStorageSync',
  'getSystemInfoSync',
  'getUpdateManager',
  'loadSubpackage',
  'login',
  'navigateToMiniProgram',
  'offShow',
  'onHide',
  'onShareAppMessage',
  'onShow',
  'onTouchCancel',
  'onTouchEnd',
  'onTouchMove',
  'onTouchStart',
  'removeStorageSync',
  'request',
  'requestSubscribeMessage',
  'setStorageSync',
  'shareAppMessage',
  'showModal',
  'showShareMenu',
];

/** A phone on which a game can be seen, heard and touched. Each platform adds what it has of its own. */
export abstract class FakeDevice extends FakePlatform {
  readonly store: Map<string, string>;
  videos: VideoOutcome;
  /** Fetches the code of a subpackage. */
  requirePackage: (name: string) => void = () => {};
  abstract readonly loudspeaker: Loudspeaker;
  /** The images whose pixels are in memory. */
  readonly images = new Set<object>();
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

  /** What the platform documents beside the common members. */
  protected abstract readonly ownMembers: Members;
  /** What some of its phones have of the WebGL extension `OES_vertex_array_object`. */
  protected abstract readonly vertexArrays: object | null;
  /** How a touch tells its place. */
  protected abstract placeOf(x: number, y: number): object;

  /** When a touch happened, in a unit of the model's own. */
  protected get timeStamp(): number | undefined {
    return undefined;
  }

  /** What the phone says of a letter's size. */
  protected measured(letter: TextMetrics): TextMetrics | null {
    return letter;
  }

  /** The platform's global object as the game finds it: with what is documented, and no more. */
  get api(): object {
    const members = this as unknown as Record<string, (...details: unknown[]) => unknown>;
    const names = [...COMMON_MEMBERS, ...this.ownMembers];
    return Object.fromEntries(names.map((name) => [name, members[name]?.bind(this)]));
  }

  override ask(question: string): boolean {
    const { videos } = this;
    if (videos === 'failed' && question.startsWith('load ')) this.failing.push(question);
    const isWell = super.ask(question);
    if (isWell && question.startsWith('show ') && videos !== 'never') {
      const isLate = videos === 'late';
      // Nothing is heard of a late one until it begins.
      this.silentOn = isLate ? 'show' : undefined;
      const play = () => {
        this.answer();
        this.playVideo({ isEnded: videos !== 'closed' });
      };
      setTimeout(play, isLate ? LATE : 0);
    }
    return isWell;
  }

  /** The game's code stands still meanwhile. */
  playVideo(result: { isEnded: boolean }): void {
    for (const end = clock() + VIDEO; clock() < end; );
    this.closeVideo(result);
  }

  createCanvas(): HTMLCanvasElement {
    const isScreen = this.#canvases++ === 0;
    const canvas = isScreen ? this.options.canvas : new OffscreenCanvas(1, 1);
    const getContext = canvas.getContext.bind(canvas);
    Object.assign(canvas, {
      getContext: (kind: '2d' | 'webgl' | 'webgl2', options?: object) => {
        const context = kind === 'webgl2' ? null : getContext(kind, options);
        if (context && 'getExtension' in context) this.limit(context);
        if (context && 'measureText' in context) this.#limitPen(context);
        return context;
      },
    });
    return without(canvas, 'addEventListener', 'removeEventListener') as never;
  }

  protected limit(context: WebGLRenderingContext): void {
    const getExtension = context.getExtension.bind(context);
    context.getExtension = (name: string) =>
      name === 'OES_vertex_array_object' ? this.vertexArrays : getExtension(name);
  }

  #limitPen(context: OffscreenCanvasRenderingContext2D): void {
    const measureText = context.measureText.bind(context);
    Object.assign(context, { measureText: (text: string) => this.measured(measureText(text)) });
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
      this.images.add(image);
    };
    const events = image as unknown as { onload?: () => void; onerror?: (error: unknown) => void };
    Object.defineProperty(image, 'src', {
      set: (address: string) => {
        this.images.delete(image);
        if (!address) return;
        show(address).then(
          () => events.onload?.(),
          (error) => events.onerror?.(error),
        );
      },
    });
    return image as never;
  }

  getLaunchOptionsSync(): Launch {
    return { query: {}, scene: '' };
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

  /** Moves a finger on the glass; the point is in points, from the left top corner. */
  touch(kind: TouchKind, identifier: number, x: number, y: number): void {
    if (x > MENU.left && x < MENU.right && y > MENU.top && y < MENU.bottom) return;
    const touch = { identifier, ...this.placeOf(x, y) };
    const event = { changedTouches: [touch], timeStamp: this.timeStamp };
    this.#touched.get(kind)?.(event as unknown as TouchList);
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
}

/** The object without some of its methods. */
function without<T extends object>(thing: T, ...names: (keyof T)[]): T {
  for (const name of names)
    Object.defineProperty(thing, name, { value: undefined, writable: true });
  return thing;
}
