import { ImageSource } from 'pixi.js';
import { type Atlas, type Frame, HEIGHT, type PictureRef } from '../engine';
import type { Host, ImageFile } from '../hosts/host';
import type { Pieces } from './brush';
import type { Gpu } from './gpu';

/** Seconds until a page that did not come back is tried again. */
const RETRY = 5;

/** One picture file of an atlas. */
export interface Page {
  address: string;
  width: number;
  height: number;
  /** Nothing while no picture on the page is shown. */
  texture: ImageSource | undefined;
  /** Whether the texture is on the GPU. */
  isUploaded: boolean;
  /** When something on the page was last shown, in seconds. */
  shownAt: number;
  /** Not before this time it may be fetched again, after a failure. */
  retryAt: number;
}

export interface Picture {
  frame: Frame;
  page: Page;
  /** In its own size, with the origin in the middle. */
  centred: Pieces;
}

/** Finds pictures by their reference, in the atlases of the loaded bundles. */
export class Pictures {
  readonly pages: Page[] = [];
  readonly #pictures = new Map<PictureRef, Picture>();
  readonly #missing = new Set<PictureRef>();
  /** Pages that come back because they are shown again. */
  readonly #returning = new Set<Page>();
  #time = 0;

  constructor(private readonly host: Host) {}

  /** Fetches the pages of a bundle. */
  async add(bundle: string, atlas: Atlas): Promise<void> {
    const pages = await Promise.all(
      atlas.pages.map(async (address): Promise<Page> => {
        const image = await this.host.loadImage(address);
        const { width, height } = image;
        const texture = this.#textureOf(image);
        return {
          address,
          width,
          height,
          texture,
          isUploaded: false,
          shownAt: this.#time,
          retryAt: 0,
        };
      }),
    );
    this.pages.push(...pages);
    for (const [path, frame] of Object.entries(atlas.frames)) {
      const page = pages[frame.page];
      if (!page) continue;
      this.#pictures.set(`${bundle}/${path}`, { frame, page, centred: centre(frame, page) });
    }
  }

  /** The picture of that reference; a missing one is told in the console, once. */
  find(ref: PictureRef): Picture | undefined {
    const picture = this.#pictures.get(ref);
    if (!picture && ref && !this.#missing.has(ref)) {
      this.#missing.add(ref);
      console.error(`No picture "${ref}"`);
    }
    return picture;
  }

  /** The texture of a picture that is on the screen; nothing while it is on its way back. */
  show({ page }: Picture): ImageSource | undefined {
    page.shownAt = this.#time;
    if (!page.texture && page.retryAt <= this.#time) this.#fetch(page);
    return page.texture;
  }

  /** Whether something is shown whose texture has yet to come back. */
  get isWaiting(): boolean {
    return this.#returning.size > 0;
  }

  beginFrame(time: number): void {
    this.#time = time;
  }

  /** Brings the pages that the frame shows to the GPU. */
  upload(gpu: Gpu): void {
    for (const page of this.pages) {
      if (page.isUploaded || !page.texture || page.shownAt !== this.#time) continue;
      gpu.texture.bindSource(page.texture);
      page.isUploaded = true;
      // The GPU has the pixels now.
      close(page.texture);
    }
  }

  /** Frees the page's memory; it comes back by itself when it is shown again. */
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
      page.retryAt = this.#time + RETRY;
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
