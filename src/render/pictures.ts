import { ImageSource } from 'pixi.js';
import type { Atlas, Frame, PictureRef } from '../engine';
import type { Host } from '../hosts/host';
import type { Pieces } from './brush';

/** One picture file of an atlas. */
export interface Page {
  texture: ImageSource;
  /** When something on it was last shown, in seconds; nothing while it isn't on the GPU. */
  shownAt: number | undefined;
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
  #time = 0;

  constructor(private readonly host: Host) {}

  /** Fetches the pages of a bundle. */
  async add(bundle: string, atlas: Atlas): Promise<void> {
    const images = await Promise.all(atlas.pages.map((address) => this.host.loadImage(address)));
    const pages = images.map((resource): Page => {
      return { texture: new ImageSource({ resource }), shownAt: undefined };
    });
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

  /** Keeps the picture's page, as it is on the screen. */
  show({ page }: Picture): Page {
    page.shownAt = this.#time;
    return page;
  }

  beginFrame(time: number): void {
    this.#time = time;
  }

  /** Takes a page off the GPU; it comes back when one of its pictures is shown again. */
  release(page: Page): void {
    page.texture.unload();
    page.shownAt = undefined;
  }
}

function centre(
  { x, y, w, h, scale, width, height, left = 0, top = 0 }: Frame,
  page: Page,
): Pieces {
  const { pixelWidth, pixelHeight } = page.texture;
  return Float32Array.of(
    left - width / 2,
    height / 2 - top,
    left - width / 2 + w / scale,
    height / 2 - top - h / scale,
    x / pixelWidth,
    y / pixelHeight,
    (x + w) / pixelWidth,
    (y + h) / pixelHeight,
  );
}
