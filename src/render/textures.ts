import { ImageSource, type TextureSource } from 'pixi.js';
import { SMALL_PAGE_PIXELS } from '../engine';
import type { ImageFile } from '../hosts/host';
import type { TextureWindow } from './brush';
import type { Gpu } from './gpu';
import { type Plot, SHARED_SIDE, SharedTexture } from './shared-texture';

/** Where an image lies on the GPU. */
export interface Placement extends TextureWindow {
  texture: TextureSource;
  /** Only on a texture that it shares. */
  plot?: Plot;
}

/** The textures of pictures: large images get one of their own, small ones share. */
export class Textures {
  readonly all = new Set<TextureSource>();
  readonly #changed = new Set<TextureSource>();
  /** Placed, and not uploaded yet. */
  #images: ImageFile[] = [];

  /** The image belongs to the texture from now on. `smooth` adds mipmaps to a new texture. */
  place(image: ImageFile, smooth: boolean): Placement {
    const isSmall = image.width * image.height < SMALL_PAGE_PIXELS;
    const placement = isSmall ? this.#share(image, smooth) : alone(image, smooth);
    this.all.add(placement.texture);
    this.#changed.add(placement.texture);
    this.#images.push(image);
    return placement;
  }

  /** Brings what was placed to the GPU; returns whether there was anything. */
  upload(gpu: Gpu): boolean {
    if (this.#images.length === 0) return false;
    for (const texture of this.#changed) {
      // `update` works only for a texture that is on the GPU already; binding uploads a new one.
      texture.update();
      gpu.texture.bindSource(texture);
    }
    this.#changed.clear();
    for (const image of this.#images) closeImage(image);
    this.#images = [];
    return true;
  }

  free({ texture, plot }: Placement): void {
    if (plot && texture instanceof SharedTexture) {
      texture.plots.delete(plot);
      if (texture.plots.size > 0) return;
    }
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

  #share(image: ImageFile, smooth: boolean): Placement {
    for (const texture of this.all) {
      const placement = texture instanceof SharedTexture && beside(image, texture);
      if (placement) return placement;
    }
    return beside(image, new SharedTexture(smooth)) as Placement;
  }
}

function alone(resource: ImageFile, autoGenerateMipmaps: boolean): Placement {
  const texture = new ImageSource({ resource, autoGenerateMipmaps });
  return { texture, u: 0, v: 0, width: 1, height: 1 };
}

function beside(image: ImageFile, texture: SharedTexture): Placement | undefined {
  const plot = texture.reserve(image.width, image.height);
  if (!plot) return undefined;
  texture.fill(plot, image);
  return {
    texture,
    plot,
    u: plot.x / SHARED_SIDE,
    v: plot.y / SHARED_SIDE,
    width: plot.width / SHARED_SIDE,
    height: plot.height / SHARED_SIDE,
  };
}

/** Frees the pixels of a bitmap; left to the garbage collector, they would stay for long. */
export function closeImage(image: ImageFile): void {
  (image as Partial<ImageBitmap>).close?.();
}
