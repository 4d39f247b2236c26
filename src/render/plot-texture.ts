import { ExtensionType, extensions, type GlTexture, TextureSource } from 'pixi.js';
import type { ImageFile } from '../hosts/host';

/** A rectangle of a texture, in pixels. */
export interface Plot {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Rows of an image that the GPU doesn't have yet. */
interface Strip {
  plot: Plot;
  image: ImageFile;
  from: number;
  to: number;
}

/**
 * A texture that images fill piece by piece. Small ones share it: a draw call takes only so many
 * textures, and a screen may show pictures of fifty sets.
 */
export class PlotTexture extends TextureSource {
  override uploadMethodId = 'plots';
  readonly plots = new Set<Plot>();
  #fresh: Strip[] = [];

  constructor(width: number, height: number, autoGenerateMipmaps: boolean) {
    super({ width, height, autoGenerateMipmaps });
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
      .filter(({ x, y }) => x + width <= this.width && y + height <= this.height)
      .sort((one, other) => one.y - other.y || one.x - other.x)
      .map((corner) => ({ ...corner, width, height }))
      .find((plot) => !taken.some((other) => overlap(plot, other)));
    if (free) this.plots.add(free);
    return free;
  }

  /** Some rows of the image go to the GPU with the next upload. */
  fill(plot: Plot, image: ImageFile, from: number, to: number): void {
    this.#fresh.push({ plot, image, from, to });
  }

  upload(texture: GlTexture, gl: WebGL2RenderingContext): void {
    const { target, internalFormat, format, type } = texture;
    const { width, height } = this;
    if (texture.width !== width || texture.height !== height) {
      gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
      texture.width = width;
      texture.height = height;
    }
    for (const { plot, image, from, to } of this.#fresh) {
      const { x, y, width } = plot;
      if (from === 0 && to === plot.height) {
        gl.texSubImage2D(target, 0, x, y, format, type, image);
      } else {
        gl.pixelStorei(gl.UNPACK_SKIP_ROWS, from);
        gl.texSubImage2D(target, 0, x, y + from, width, to - from, format, type, image);
        gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
      }
    }
    this.#fresh = [];
  }
}

const overlap = (a: Plot, b: Plot) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

extensions.add({
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'plots' },
  id: 'plots',
  upload: (plots: PlotTexture, texture: GlTexture, gl: WebGL2RenderingContext) =>
    plots.upload(texture, gl),
});
