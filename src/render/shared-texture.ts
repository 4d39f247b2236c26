import { ExtensionType, extensions, type GlTexture, TextureSource } from 'pixi.js';
import type { ImageFile } from '../hosts/host';

/** Pixels from side to side. */
export const SHARED_SIDE = 2048;

/** A rectangle of a texture, in pixels. */
export interface Plot {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * One texture for many small pages. A draw call takes only eight textures, and a screen may show
 * pictures of fifty sets.
 */
export class SharedTexture extends TextureSource {
  override uploadMethodId = 'plots';
  readonly plots = new Set<Plot>();
  /** Pixels that the GPU doesn't have yet. */
  readonly #fresh = new Map<Plot, ImageFile>();

  constructor(autoGenerateMipmaps: boolean) {
    super({ width: SHARED_SIDE, height: SHARED_SIDE, autoGenerateMipmaps });
  }

  /** Takes the highest free place that touches another plot; nothing when there is no room. */
  reserve(width: number, height: number): Plot | undefined {
    const taken = [...this.plots];
    const corners = taken.flatMap((plot) => [
      { x: plot.x + plot.width, y: plot.y },
      { x: plot.x + plot.width, y: 0 },
      { x: plot.x, y: plot.y + plot.height },
      { x: 0, y: plot.y + plot.height },
    ]);
    const free = [{ x: 0, y: 0 }, ...corners]
      .filter(({ x, y }) => x + width <= SHARED_SIDE && y + height <= SHARED_SIDE)
      .sort((one, other) => one.y - other.y || one.x - other.x)
      .map((corner) => ({ ...corner, width, height }))
      .find((plot) => !taken.some((other) => overlap(plot, other)));
    if (free) this.plots.add(free);
    return free;
  }

  /** The image goes to the GPU with the next upload. */
  fill(plot: Plot, image: ImageFile): void {
    this.#fresh.set(plot, image);
  }

  upload(texture: GlTexture, gl: WebGL2RenderingContext): void {
    const { target, internalFormat, format, type } = texture;
    if (texture.width !== SHARED_SIDE) {
      gl.texImage2D(target, 0, internalFormat, SHARED_SIDE, SHARED_SIDE, 0, format, type, null);
      texture.width = SHARED_SIDE;
      texture.height = SHARED_SIDE;
    }
    for (const [{ x, y }, image] of this.#fresh) {
      gl.texSubImage2D(target, 0, x, y, format, type, image);
    }
    this.#fresh.clear();
  }
}

const overlap = (a: Plot, b: Plot) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

extensions.add({
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'plots' },
  id: 'plots',
  upload: (shared: SharedTexture, texture: GlTexture, gl: WebGL2RenderingContext) =>
    shared.upload(texture, gl),
});
