import { RenderContainer, WebGLRenderer } from 'pixi.js';
import { bundles, HEIGHT, stage } from '../engine';
import type { Host } from '../hosts/host';
import { Painter } from './painter';
import { Pictures } from './pictures';
import { Quads } from './quads';
import { Glyphs } from './text/glyphs';

/** Seconds after which a texture that nothing shows leaves the GPU. */
const KEEP = 5;

/** Numbers for developers. */
export interface Counters {
  /** Of the latest frame that was drawn. */
  drawCalls: number;
  quads: number;
  /** Textures on the GPU, and the bytes that they take. */
  textures: number;
  textureBytes: number;
}

/** Draws the stage on the host's screen. */
export class Renderer {
  readonly #pixi = new WebGLRenderer();
  readonly #quads = new Quads();
  readonly #pictures: Pictures;
  readonly #glyphs: Glyphs;
  readonly #painter: Painter;
  readonly #scene = new RenderContainer(() => {
    this.#drawCalls = this.#quads.draw(this.#pixi);
  });
  #drawCalls = 0;
  /** Whether the next frame has to be drawn, even when it is like the one before. */
  #stale = true;

  constructor(private readonly host: Host) {
    this.#pictures = new Pictures(host);
    this.#glyphs = new Glyphs(host);
    this.#painter = new Painter(this.#quads, this.#pictures, this.#glyphs);
    bundles.preparePictures = (bundle, atlas) => this.#pictures.add(bundle, atlas);
  }

  async start(): Promise<void> {
    const { canvas, context = null } = this.host.screen;
    await this.#pixi.init({
      canvas,
      context: context as WebGL2RenderingContext | null,
      skipExtensionImports: true,
      // Textures leave by our own rule, which knows what was shown.
      gcActive: false,
    });
    this.#pixi.runners.contextChange.add({
      contextChange: () => {
        this.#stale = true;
      },
    });
    this.resize();
  }

  /** Follows the size of the screen. */
  resize(): void {
    const { width, height, density } = this.host.screen;
    this.#pixi.resize(width, height, density);
    stage.resize(width, height);
    this.#stale = true;
  }

  /** Draws a frame, unless it would look like the one before. `time` is in seconds. */
  draw(time: number): void {
    if (this.#pixi.context.isLost) return;
    const { width, height } = this.host.screen.canvas;
    const density = height / HEIGHT;
    const view = { a: density, b: 0, c: 0, d: -density, tx: width / 2, ty: height / 2 };
    this.#glyphs.beginFrame(time);
    this.#pictures.beginFrame(time);
    this.#quads.begin(width, height);
    this.#painter.paint(stage.root, view, width, height);
    if (this.#glyphs.upload(this.#pixi)) this.#stale = true;
    if (this.#stale || this.#quads.changed) this.#pixi.render(this.#scene);
    this.#stale = false;
    this.#release(time - KEEP);
  }

  get counters(): Counters {
    const pages = this.#pictures.pages.filter(({ shownAt }) => shownAt !== undefined);
    const textures = [...pages.map((page) => page.texture), ...this.#glyphs.pages];
    return {
      drawCalls: this.#drawCalls,
      quads: this.#quads.count,
      textures: textures.length,
      textureBytes: textures.reduce((sum, { width, height }) => sum + width * height * 4, 0),
    };
  }

  /** Frees what was last shown before that time. */
  #release(time: number): void {
    for (const page of this.#pictures.pages) {
      if (page.shownAt !== undefined && page.shownAt < time) this.#pictures.release(page);
    }
    for (const page of [...this.#glyphs.pages]) if (page.shownAt < time) this.#glyphs.drop(page);
  }
}
