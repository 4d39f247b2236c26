import { RenderContainer, WebGLRenderer } from 'pixi.js';
import { bundles, HEIGHT, stage } from '../engine';
import type { Host } from '../hosts/host';
import { Painter } from './painter';
import { Pictures } from './pictures';
import { Quads } from './quads';
import { Glyphs } from './text/glyphs';

/** Numbers for developers, as of the latest frame. */
export interface Counters {
  drawCalls: number;
  quads: number;
  textures: number;
  /** Bytes that textures take on the GPU. */
  textureBytes: number;
}

/** Draws the stage on the host's screen. */
export class Renderer {
  readonly #pixi = new WebGLRenderer();
  readonly #quads = new Quads();
  readonly #pictures: Pictures;
  readonly #glyphs: Glyphs;
  readonly #painter: Painter;
  readonly #scene = new RenderContainer(() => this.#draw());
  #drawCalls = 0;
  #stale = true;

  constructor(private readonly host: Host) {
    this.#pictures = new Pictures(host);
    this.#glyphs = new Glyphs(host);
    this.#painter = new Painter(this.#quads, this.#pictures, this.#glyphs);
    bundles.preparePictures = (bundle, atlas) => this.#pictures.add(bundle, atlas);
  }

  async start(): Promise<void> {
    const { canvas } = this.host.screen;
    await this.#pixi.init({
      canvas,
      skipExtensionImports: true,
      backgroundColor: 0x2b2320,
      gcActive: false,
      powerPreference: 'low-power',
    });
    canvas.addEventListener('webglcontextrestored', () => {
      this.#stale = true;
    });
    this.resize();
  }

  resize(): void {
    const { width, height, density } = this.host.screen;
    this.#pixi.resize(width, height, density);
    stage.resize(width, height);
    this.#stale = true;
  }

  /** Draws a frame, unless it would look like the one before. */
  draw(time: number): void {
    if (this.#pixi.context.isLost) return;
    const { width, height } = this.host.screen.canvas;
    const density = height / HEIGHT;
    const view = { a: density, b: 0, c: 0, d: -density, tx: width / 2, ty: height / 2 };
    this.#glyphs.begin(time);
    this.#quads.begin(width, height);
    this.#painter.paint(stage.root, view, width, height, time);
    const newLetters = this.#glyphs.upload(this.#pixi);
    if (newLetters || this.#stale || this.#quads.changed) this.#pixi.render(this.#scene);
    this.#stale = false;
    this.#pictures.release(time);
    this.#glyphs.release(time);
  }

  counters(): Counters {
    return { drawCalls: this.#drawCalls, quads: this.#quads.count, textures: 0, textureBytes: 0 };
  }

  #draw(): void {
    this.#drawCalls = this.#quads.draw(this.#pixi);
  }
}
