import { ImageSource } from 'pixi.js';
import { type Atlas, type AtlasPage, HEIGHT, type Picture } from '../engine';
import type { Host, ImageFile } from '../hosts/host';
import type { Pieces } from './brush';
import type { Gpu } from './gpu';
import type { Frame } from './spread';

/** Delay before a page that failed to load is requested again. */
const RETRY_SECONDS = 5;

/** One picture file of an atlas. */
export interface Page extends AtlasPage {
  /** Undefined while no picture on the page is shown. */
  texture: ImageSource | undefined;
  /** Whether the texture is on the GPU. */
  isUploaded: boolean;
  /** When something on the page was last shown, in seconds. */
  shownAt: number;
  /** After a failure, the earliest time for another try, in seconds. */
  retryAt: number;
}

/** A tile of a picture, ready to be painted. */
export interface Patch {
  frame: Frame;
  page: Page;
  /** In its own size, with the origin in the middle of the picture. */
  centred: Pieces;
}

/** Decodes the pages of pictures when they are shown. */
export class Pictures {
  readonly pages: Page[] = [];
  readonly #atlases = new WeakMap<Atlas, Page[]>();
  readonly #patches = new WeakMap<Picture, Patch[]>();
  /** Pages that are shown and not decoded yet. */
  readonly #returning = new Set<Page>();
  #time = 0;

  constructor(private readonly host: Host) {}

  /** Downloads the files of an atlas. */
  async fetch(atlas: Atlas): Promise<void> {
    await Promise.all(atlas.pages.map(({ address }) => this.host.fetchImage?.(address)));
  }

  patchesOf(picture: Picture): Patch[] {
    let patches = this.#patches.get(picture);
    if (!patches) {
      patches = picture.tiles.map((tile) => {
        const frame = { ...picture, ...tile };
        const page = this.#pagesOf(picture.atlas)[tile.page] as Page;
        return { frame, page, centred: centre(frame, page) };
      });
      this.#patches.set(picture, patches);
    }
    return patches;
  }

  #pagesOf(atlas: Atlas): Page[] {
    let pages = this.#atlases.get(atlas);
    if (!pages) {
      const idle = { texture: undefined, isUploaded: false, shownAt: 0, retryAt: 0 };
      pages = atlas.pages.map((page) => ({ ...page, ...idle }));
      this.#atlases.set(atlas, pages);
      this.pages.push(...pages);
    }
    return pages;
  }

  /** The texture of a picture that is on the screen; undefined while it is being decoded. */
  show({ page }: Patch): ImageSource | undefined {
    page.shownAt = this.#time;
    if (!page.texture && page.retryAt <= this.#time) this.#fetch(page);
    return page.texture;
  }

  /** Whether a picture on the screen is still being decoded. */
  get isWaiting(): boolean {
    return this.#returning.size > 0;
  }

  beginFrame(time: number): void {
    this.#time = time;
  }

  /** Uploads the pages that this frame shows to the GPU. */
  upload(gpu: Gpu): void {
    for (const page of this.pages) {
      if (page.isUploaded || !page.texture || page.shownAt !== this.#time) continue;
      gpu.texture.bindSource(page.texture);
      page.isUploaded = true;
      // The GPU has the pixels now.
      close(page.texture);
    }
  }

  /** Frees the page's memory. It is decoded again when it is next shown. */
  release(page: Page): void {
    const { texture } = page;
    if (!texture) return;
    close(texture);
    texture.destroy();
    page.texture = undefined;
    page.isUploaded = false;
  }

  #textureOf(resource: ImageFile): ImageSource {
    const { height, density } = this.host.screen;
    // Where pictures are drawn much smaller than they are, their edges need smoothing.
    return new ImageSource({ resource, autoGenerateMipmaps: height * density < HEIGHT });
  }

  async #fetch(page: Page): Promise<void> {
    if (this.#returning.has(page)) return;
    this.#returning.add(page);
    try {
      const image: ImageFile = await this.host.loadImage(page.address);
      page.texture = this.#textureOf(image);
    } catch (error) {
      console.error(`The pictures of ${page.address} did not come back`, error);
      page.retryAt = this.#time + RETRY_SECONDS;
    }
    this.#returning.delete(page);
  }
}

/** Frees the pixels of a bitmap; left to the garbage collector, they would stay for long. */
function close(texture: ImageSource): void {
  (texture.resource as Partial<ImageBitmap>).close?.();
}

function centre(
  { x, y, w, h, scale, width, height, left = 0, top = 0 }: Frame,
  page: Page,
): Pieces {
  return Float32Array.of(
    left - width / 2,
    height / 2 - top,
    left - width / 2 + w / scale,
    height / 2 - top - h / scale,
    x / page.width,
    y / page.height,
    (x + w) / page.width,
    (y + h) / page.height,
  );
}
