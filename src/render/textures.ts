import { now, SMALL_PAGE_PIXELS } from '../engine';
import type { ImageFile } from '../hosts/host';
import type { TextureWindow } from './brush';
import type { Gpu } from './gpu';
import { type Plot, PlotTexture } from './plot-texture';

/** Pixels from side to side of the textures that small images share. */
const SHARED_SIDE = 2048;
/**
 * What one frame brings to the GPU at least, and how long it may take over more. A slow phone needs
 * some 10 ms for each megabyte, so the pictures of a new screen come over several frames.
 */
const UPLOAD_BYTES = 2 * 1024 * 1024;
const UPLOAD_MILLISECONDS = 8;

/** Where an image lies on the GPU. */
export interface Placement extends TextureWindow {
  texture: PlotTexture;
  plot: Plot;
}

/** An image on its way to the GPU. */
interface Arrival {
  image: ImageFile;
  /** Adds mipmaps to a new texture. */
  smooth: boolean;
  placement?: Placement;
  /** How many of its rows are there. */
  rows: number;
  whenPlaced(placement: Placement): void;
}

/** The textures of pictures: large images get one of their own, small ones share. */
export class Textures {
  readonly all = new Set<PlotTexture>();
  /** Called when the shared textures are full: it frees what nobody needs. */
  makeRoom = () => {};
  readonly #arrivals: Arrival[] = [];
  /** Bytes for a frame, as the latest uploads tell. */
  #quota = UPLOAD_BYTES;

  /** The image belongs to the textures from now on, and comes with the next uploads. */
  place(image: ImageFile, smooth: boolean, whenPlaced: Arrival['whenPlaced']): void {
    this.#arrivals.push({ image, smooth, rows: 0, whenPlaced });
  }

  /**
   * Brings the next images to the GPU, or a part of one; `isAwaited` brings all, since the picture on
   * the screen stands still until then. Returns whether there was anything.
   */
  upload(gpu: Gpu, isAwaited: boolean): boolean {
    const changed = new Set<PlotTexture>();
    const placed: Arrival[] = [];
    const canSplit = gpu.context.webGLVersion === 2;
    const begin = now();
    const limit = isAwaited ? Number.POSITIVE_INFINITY : this.#quota;
    let bytes = 0;
    while (bytes < limit && this.#arrivals.length > 0) {
      const arrival = this.#arrivals[0] as Arrival;
      const { image, smooth, rows } = arrival;
      arrival.placement ??= this.#reserve(image, smooth);
      const { texture, plot } = arrival.placement;
      const rowBytes = image.width * 4;
      arrival.rows = canSplit
        ? Math.min(rows + Math.ceil((limit - bytes) / rowBytes), image.height)
        : image.height;
      bytes += (arrival.rows - rows) * rowBytes;
      texture.fill(plot, image, rows, arrival.rows);
      changed.add(texture);
      if (arrival.rows === image.height) placed.push(this.#arrivals.shift() as Arrival);
    }
    for (const texture of changed) {
      // Only a texture that the GPU knows hears of an update; a new one is uploaded when it is bound.
      texture.update();
      gpu.texture.bindSource(texture);
    }
    if (bytes >= UPLOAD_BYTES) {
      const pace = bytes / Math.max(now() - begin, 1);
      this.#quota = Math.max(pace * UPLOAD_MILLISECONDS, UPLOAD_BYTES);
    }
    for (const { image, placement, whenPlaced } of placed) {
      // Left to the garbage collector, the pixels of a bitmap would stay for long.
      (image as Partial<ImageBitmap>).close?.();
      whenPlaced(placement as Placement);
    }
    return changed.size > 0;
  }

  /** The GPU has lost its memory: an image that was half there comes anew. */
  restart(): void {
    for (const arrival of this.#arrivals) arrival.rows = 0;
  }

  free({ texture, plot }: Placement): void {
    texture.plots.delete(plot);
    if (texture.plots.size > 0) return;
    this.all.delete(texture);
    texture.destroy();
  }

  /** Memory on the GPU. Mipmaps take a third more. */
  get bytes(): number {
    let bytes = 0;
    for (const { width, height, autoGenerateMipmaps } of this.all) {
      bytes += width * height * (autoGenerateMipmaps ? 16 / 3 : 4);
    }
    return bytes;
  }

  #reserve(image: ImageFile, smooth: boolean): Placement {
    const { width, height } = image;
    if (width * height >= SMALL_PAGE_PIXELS) return this.#open(width, height, smooth, image);
    let placement = this.#beside(image);
    if (!placement) {
      this.makeRoom();
      placement = this.#beside(image);
    }
    return placement ?? this.#open(SHARED_SIDE, SHARED_SIDE, smooth, image);
  }

  /** A place on a texture that small images share already. */
  #beside({ width, height }: ImageFile): Placement | undefined {
    for (const texture of this.all) {
      const plot = texture.width === SHARED_SIDE && texture.reserve(width, height);
      if (plot) return placementOf(texture, plot);
    }
    return undefined;
  }

  /** A place on a new texture. */
  #open(width: number, height: number, smooth: boolean, image: ImageFile): Placement {
    const texture = new PlotTexture(width, height, smooth);
    this.all.add(texture);
    return placementOf(texture, texture.reserve(image.width, image.height) as Plot);
  }
}

function placementOf(texture: PlotTexture, plot: Plot): Placement {
  return {
    texture,
    plot,
    u: plot.x / texture.width,
    v: plot.y / texture.height,
    width: plot.width / texture.width,
    height: plot.height / texture.height,
  };
}
