import type { BrowserHost } from '../../src/hosts/browser';

/** So many games draw on one canvas before it is replaced, which frees their textures. */
const GAMES_PER_CANVAS = 12;

/** New letters come to the GPU bit by bit, and are drawn anew when their scale has changed. */
const FRAMES_FOR_LETTERS = 5;

/** In points. */
interface Size {
  width: number;
  height: number;
}

/** A canvas that games use one after another: a new one compiles shaders and fetches files again. */
export class Glass {
  static #latest: Glass | undefined;
  /** The pictures that were asked for since the last `settle`. */
  readonly #images = new Set<Promise<unknown>>();
  #games = 0;

  private constructor(readonly host: BrowserHost) {
    const loadImage = host.loadImage.bind(host);
    host.loadImage = (...details) => {
      const image = loadImage(...details);
      this.#images.add(image);
      return image;
    };
  }

  /** For the next game. */
  static take(Host: typeof BrowserHost, size: Size): Glass {
    let glass = Glass.#latest;
    if (!glass || glass.#games === GAMES_PER_CANVAS) {
      glass?.host.screen.context?.getExtension('WEBGL_lose_context')?.loseContext();
      const canvas = document.createElement('canvas');
      document.body.replaceChildren(canvas);
      glass = new Glass(new Host(canvas, 'pictures'));
    }
    glass.resize(size);
    glass.#games++;
    Glass.#latest = glass;
    return glass;
  }

  resize({ width, height }: Size): void {
    // The page never shows it: that would cost as much again as drawing it.
    const style = `width: ${width}px; height: ${height}px; visibility: hidden`;
    this.host.screen.canvas.style.cssText = style;
  }

  /**
   * Draws until no picture is missing: drawing is what asks for them. Only the last frame fills
   * pixels, which is slow without a GPU.
   */
  async settle(draw: () => void): Promise<void> {
    const gl = this.host.screen.context as WebGL2RenderingContext;
    gl.enable(gl.RASTERIZER_DISCARD);
    for (draw(); this.#images.size > 0; draw()) {
      await Promise.allSettled(this.#images);
      this.#images.clear();
      await new Promise((resume) => setTimeout(resume));
    }
    for (let frame = 0; frame < FRAMES_FOR_LETTERS; frame++) draw();
    gl.disable(gl.RASTERIZER_DISCARD);
    draw();
  }
}
