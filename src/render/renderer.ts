import { Rectangle } from 'pixi.js';
import { bundles, HEIGHT, stage, unitsIn } from '../engine';
import type { Host, Screen } from '../hosts/host';
import { type Gpu, openGpu } from './gpu';
import { Painter } from './painter';
import { Pictures } from './picture-pages';
import { Quads } from './quads';
import { Glyphs } from './text/glyphs';

/** How long the previous frame may stay on screen while pictures are being decoded. */
const DECODE_WAIT_SECONDS = 3;
const CLEAR_COLOR = [0.17, 0.14, 0.125, 1] as [number, number, number, number];

/** Statistics for developers. */
export interface Counters {
  /** Of the latest frame that was drawn. */
  drawCalls: number;
  quads: number;
  /** On the GPU. */
  textures: number;
  /** The memory of all decoded pictures and letters, on the GPU and off it. */
  textureBytes: number;
  /** Whether the frame before still stands, because pictures are missing. */
  isWaiting: boolean;
}

/** Bundles can fetch their pictures right away, while the GPU is being set up. */
export async function openRenderer(host: Host): Promise<Renderer> {
  const pictures = new Pictures(host);
  bundles.fetchPictures = (atlas) => pictures.fetch(atlas);
  bundles.preparePictures = (atlas) => pictures.prepare(atlas);
  return new Renderer(host.screen, await openGpu(host.screen), pictures, new Glyphs(host));
}

/** Draws the stage on a screen. */
export class Renderer {
  readonly #quads: Quads;
  readonly #painter: Painter;
  #drawCalls = 0;
  /** Whether the next frame has to be drawn, even when it is like the one before. */
  #stale = true;
  /** When pictures began to be missing, in seconds. */
  #waitsSince = 0;
  /** Whether the frame before still stands, because pictures are missing. */
  isWaiting = false;
  #isResized = false;
  /** What the stage fills of the canvas, in points: all but the bars above and below it. */
  #frame = new Rectangle();
  /** The same in pixels. */
  #pixels = { width: 0, height: 0 };

  constructor(
    private readonly screen: Screen,
    private readonly gpu: Gpu,
    private readonly pictures: Pictures,
    private readonly glyphs: Glyphs,
  ) {
    this.#quads = new Quads(gpu.limits.maxTextures);
    this.#painter = new Painter(this.#quads, pictures, glyphs);
    pictures.keepCovered = glyphs.keepCovered = () => this.#painter.keepCovered();
    gpu.runners.contextChange.add({ contextChange: () => this.#startAnew() });
    this.#fit();
  }

  /** The next frame follows the size of the screen. */
  resize(): void {
    this.#isResized = true;
  }

  /** Draws a frame, unless it would look like the one before. `time` is in seconds. */
  draw(time: number): void {
    const { gpu, glyphs, pictures } = this;
    if (gpu.context.isLost) return;
    if (this.#isResized) this.#fit();
    const { width, height } = this.#pixels;
    const density = height / HEIGHT;
    const view = { a: density, b: 0, c: 0, d: -density, tx: width / 2, ty: height / 2 };
    glyphs.beginFrame(time);
    pictures.beginFrame(time);
    // At the start, nothing on the screen moves yet.
    const isAwaited = this.isWaiting || this.#quads.count === 0;
    if (pictures.textures.upload(gpu, isAwaited)) this.#stale = true;
    this.#quads.begin(width, height);
    this.#painter.paint(stage.root, view, width, height);
    if (glyphs.upload(gpu)) this.#stale = true;
    pictures.free();
    glyphs.free();
    if (!pictures.hasWaited) this.#waitsSince = time;
    this.isWaiting = pictures.isWaiting && time - this.#waitsSince < DECODE_WAIT_SECONDS;
    if (this.isWaiting) {
      this.#stale = true;
      return;
    }
    if (this.#stale || this.#quads.changed) {
      const screen = { target: gpu.view.renderTarget, frame: this.#frame };
      gpu.renderTarget.renderStart({ ...screen, clearColor: CLEAR_COLOR });
      this.#drawCalls = this.#quads.draw(gpu, screen);
    }
    this.#stale = false;
  }

  get counters(): Counters {
    const { pictures, glyphs } = this;
    const letterBytes = glyphs.pages.reduce(
      (sum, { width, height }) => sum + width * height * 4,
      0,
    );
    return {
      drawCalls: this.#drawCalls,
      quads: this.#quads.count,
      textures: pictures.textures.all.size + glyphs.pages.length,
      textureBytes: pictures.bytes + letterBytes + this.#quads.layerBytes,
      isWaiting: this.isWaiting,
    };
  }

  /** Resizing clears the canvas, so a frame has to be drawn right after it. */
  #fit(): void {
    const { width, height, density, coveredTop } = this.screen;
    this.gpu.resize(width, height, density);
    const stageHeight = Math.min(HEIGHT / unitsIn(width, height), height);
    this.#frame = new Rectangle(0, (height - stageHeight) / 2, width, stageHeight);
    this.#pixels = {
      width: this.screen.canvas.width,
      height: Math.round(stageHeight * density),
    };
    stage.resize(width, height, coveredTop);
    this.#isResized = false;
    this.#stale = true;
  }

  /** Called when a lost WebGL context has been restored: all textures are gone. */
  #startAnew(): void {
    this.pictures.releaseAll();
    this.#stale = true;
  }
}
