import { ImageSource, type TextureSource } from 'pixi.js';
import type { Atlas, Frame, PictureRef } from '../engine';
import type { Host } from '../hosts/host';

/** Seconds after which a texture that nothing shows leaves the GPU. */
const KEEP = 5;

export interface Page {
  texture: TextureSource;
  /** When something on it was last drawn, in seconds. */
  shownAt: number;
}

export interface Picture {
  frame: Frame;
  page: Page;
}

/** Finds pictures by their reference, in the atlases of the loaded bundles. */
export class Pictures {
  readonly #pictures = new Map<PictureRef, Picture>();
  readonly #pages: Page[] = [];
  readonly #missing = new Set<PictureRef>();

  constructor(private readonly host: Host) {}

  /** Fetches the pages of a bundle. */
  async add(bundle: string, atlas: Atlas): Promise<void> {
    const images = await Promise.all(atlas.pages.map((address) => this.host.loadImage(address)));
    const pages = images.map((resource) => ({
      texture: new ImageSource({ resource }),
      shownAt: 0,
    }));
    this.#pages.push(...pages);
    for (const [path, frame] of Object.entries(atlas.frames)) {
      const page = pages[frame.page];
      if (page) this.#pictures.set(`${bundle}/${path}`, { frame, page });
    }
  }

  /** A picture that is not there is told in the console, once. */
  find(ref: PictureRef): Picture | undefined {
    const picture = this.#pictures.get(ref);
    if (!picture && ref && !this.#missing.has(ref)) {
      this.#missing.add(ref);
      console.error(`No picture "${ref}"`);
    }
    return picture;
  }

  /** Takes textures off the GPU that nothing showed for a while; they come back by themselves. */
  release(time: number): void {
    for (const page of this.#pages) {
      if (page.shownAt && time - page.shownAt > KEEP) {
        page.texture.unload();
        page.shownAt = 0;
      }
    }
  }
}
