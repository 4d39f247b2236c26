import { type Atlas, type AtlasPage, HEIGHT, type Picture } from '../engine';
import type { Host } from '../hosts/host';
import type { Pieces } from './brush';
import type { Frame } from './spread';
import { type Placement, Textures } from './textures';

/** Delay before a page that failed to load is requested again. */
const RETRY_SECONDS = 5;
/** How long a page is kept after its last use: the player often goes straight back. */
const KEEP_SECONDS = 5;
/** How often pages are looked through for those that nobody needs any more. */
const LOOK_SECONDS = 1;
/**
 * Above this, pages that aren't on the screen are freed at once. The game may take 150 MB for
 * pictures; the rest is left for letters and for what one frame adds.
 */
const BUDGET_BYTES = 110 * 1024 * 1024;

/** One picture file of an atlas. Its pixels are nowhere, on their way, or on the GPU. */
interface Page extends AtlasPage {
  /** The pages that come and go with this one: all of its set, unless that loads on demand. */
  family: Page[];
  onDemand: boolean;
  /** Resolves when the page is on the GPU. */
  loading?: Promise<void> | undefined;
  placement?: Placement | undefined;
  /** The number of the frame that last showed or kept it. */
  shownIn: number;
  /** When it or its family was last shown or fetched, in seconds. */
  neededAt: number;
  /** Prepared for a screen that is about to open. */
  isAwaited: boolean;
  /** After a failure, the time in seconds before which it isn't tried again. */
  retryAt: number;
}

/** A tile of a picture, ready to be painted. */
export interface Patch {
  frame: Frame;
  page: Page;
  /** In its own size, with the origin in the middle of the picture. */
  centred: Pieces;
}

/** Decodes the pages of the pictures that are shown, and frees the others. */
export class Pictures {
  readonly textures = new Textures();
  /** Whether this frame lacks a picture that is about to come. Those on demand may take long. */
  isWaiting = false;
  /** Whether the frame before lacked one. */
  hasWaited = false;
  /** Called before anything is freed: it keeps what covered screens show. */
  keepCovered = () => {};
  readonly #atlases = new WeakMap<Atlas, Page[]>();
  readonly #patches = new WeakMap<Picture, Patch[]>();
  /** The pages that take memory. */
  readonly #held = new Set<Page>();
  #time = 0;
  #frame = 0;
  #nextLookAt = 0;

  constructor(private readonly host: Host) {
    this.textures.makeRoom = () => {
      this.keepCovered();
      for (const page of this.#held) if (this.#isOld(page)) this.#release(page);
    };
  }

  /** Downloads the files of an atlas. */
  async fetch(atlas: Atlas): Promise<void> {
    await Promise.all(atlas.pages.map(({ address }) => this.host.fetchImage?.(address)));
  }

  /** Brings an atlas to the GPU ahead of the frame that shows it. */
  async prepare(atlas: Atlas): Promise<void> {
    const loading = this.#pagesOf(atlas).map((page) => {
      page.neededAt = this.#time;
      page.isAwaited = true;
      return this.#held.has(page) ? page.loading : this.#load(page);
    });
    await Promise.all(loading);
  }

  /** Runs for each part of everybody in every frame: a closure in here would take memory each time. */
  patchesOf(picture: Picture): Patch[] {
    return this.#patches.get(picture) ?? this.#cut(picture);
  }

  #cut(picture: Picture): Patch[] {
    const patches = picture.tiles.map((tile) => {
      const frame = { ...picture, ...tile };
      const page = this.#pagesOf(picture.atlas)[tile.page] as Page;
      return { frame, page, centred: centre(frame, page) };
    });
    this.#patches.set(picture, patches);
    return patches;
  }

  beginFrame(time: number): void {
    this.#frame++;
    this.#time = time;
    this.hasWaited = this.isWaiting;
    this.isWaiting = false;
  }

  /** Where a picture on the screen lies on the GPU; nothing while it is being decoded. */
  show({ page }: Patch): Placement | undefined {
    if (page.shownIn === this.#frame) return page.placement;
    this.#need(page);
    this.#want(page);
    // The rest of its set is likely to be shown soon.
    for (const other of page.family) {
      if (!this.#held.has(other) && this.#hasRoomFor(other)) this.#want(other);
    }
    if (page.loading && !page.onDemand) this.isWaiting = true;
    return page.placement;
  }

  /** Keeps the pages of a picture that this frame doesn't show, but a later one will. */
  keep(picture: Picture): void {
    for (const { page } of this.patchesOf(picture)) {
      if (page.shownIn !== this.#frame) this.#need(page);
    }
  }

  /** Frees what isn't needed: at once when memory is short, or else with the next look. */
  free(): void {
    if (this.#time < this.#nextLookAt && !this.#isCrowded) return;
    this.#nextLookAt = this.#time + LOOK_SECONDS;
    if (this.#spare().length === 0) return;
    this.keepCovered();
    for (const page of this.#spare()) {
      if (this.#isOld(page) || this.#isCrowded) this.#release(page);
    }
  }

  /** The memory of all decoded pictures, on the GPU and off it. */
  get bytes(): number {
    let { bytes } = this.textures;
    for (const page of this.#held) if (!page.placement) bytes += bytesOf(page);
    return bytes;
  }

  get #isCrowded(): boolean {
    return this.bytes > BUDGET_BYTES;
  }

  /** Pages are decoded again when they are next shown. */
  releaseAll(): void {
    for (const page of this.#held) this.#release(page);
    this.textures.restart();
  }

  /**
   * The pages that may be freed, the oldest first. Those on a texture that others need take nothing
   * as long as their place isn't wanted.
   */
  #spare(): Page[] {
    const isCrowded = this.#isCrowded;
    const pages = [...this.#held];
    const isShown = ({ shownIn }: Page) => shownIn === this.#frame;
    const needed = new Set(pages.filter(isShown).map(({ placement }) => placement?.texture));
    return pages
      .filter((page) => !isShown(page) && ((isCrowded && !page.isAwaited) || this.#isOld(page)))
      .filter(({ placement }) => !placement || !needed.has(placement.texture))
      .sort((one, other) => one.neededAt - other.neededAt);
  }

  #isOld(page: Page): boolean {
    return page.neededAt < this.#time - KEEP_SECONDS;
  }

  #need(page: Page): void {
    page.shownIn = this.#frame;
    for (const other of page.family) {
      other.neededAt = this.#time;
      other.isAwaited = false;
    }
  }

  #release(page: Page): void {
    if (page.loading) return;
    if (page.placement) this.textures.free(page.placement);
    page.placement = undefined;
    this.#held.delete(page);
  }

  #hasRoomFor(page: Page): boolean {
    return this.bytes + bytesOf(page) <= BUDGET_BYTES;
  }

  #want(page: Page): void {
    if (this.#held.has(page) || page.retryAt > this.#time) return;
    this.#load(page).catch((error) => {
      console.error(`The pictures of ${page.address} did not load`, error);
      page.retryAt = this.#time + RETRY_SECONDS;
    });
  }

  #load(page: Page): Promise<void> {
    // Where pictures are drawn much smaller than they are, their edges need smoothing.
    const { height, density } = this.host.screen;
    const isSmooth = height * density < HEIGHT;
    this.#held.add(page);
    page.loading = this.host.loadImage(page.address).then(
      (image) =>
        new Promise((resolve) => {
          this.textures.place(image, isSmooth, (placement) => {
            page.placement = placement;
            page.neededAt = this.#time;
            page.loading = undefined;
            resolve();
          });
        }),
      (error) => {
        page.loading = undefined;
        this.#held.delete(page);
        throw error;
      },
    );
    return page.loading;
  }

  #pagesOf(atlas: Atlas): Page[] {
    let pages = this.#atlases.get(atlas);
    if (!pages) {
      const { onDemand = false } = atlas;
      const idle = { family: [], onDemand, shownIn: -1, neededAt: 0, isAwaited: false, retryAt: 0 };
      pages = atlas.pages.map((page): Page => ({ ...page, ...idle }));
      for (const page of pages) page.family = onDemand ? [page] : pages;
      this.#atlases.set(atlas, pages);
    }
    return pages;
  }
}

const bytesOf = ({ width, height }: Page) => width * height * 4;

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
