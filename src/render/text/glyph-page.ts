import { ExtensionType, extensions, type GlTexture, TextureSource } from 'pixi.js';
import type { Pen } from '../../hosts/host';

/** Width and height of a page. */
export const PAGE_PIXELS = 1024;
/** Rows of pixels that are uploaded at once. */
export const STRIP_ROWS = 128;
/** A screen that opens with many new letters gets some of them a frame later: phones take long to copy. */
const STRIPS_IN_FRAME = 3;

/** A row of glyphs of one height. */
interface Shelf {
  y: number;
  height: number;
  /** The width in use, in pixels. */
  used: number;
  /** Whether it has letters that the GPU doesn't have yet. */
  isFresh: boolean;
}

/** A texture of glyphs, backed by a canvas that they are drawn on. */
export class GlyphPage extends TextureSource<CanvasImageSource> {
  override uploadMethodId = 'glyphs';
  /** When one of the letters was last shown, in seconds. */
  shownAt = 0;
  readonly #shelves: Shelf[] = [];

  /** `strip` is a scratch canvas of `STRIP_ROWS` rows that all pages share. */
  constructor(
    readonly pen: Pen,
    private readonly strip: Pen,
  ) {
    super({ resource: pen.canvas });
  }

  /** Reserves a place; undefined when the page is full. */
  reserve(width: number, height: number): { x: number; y: number } | undefined {
    let shelf = this.#shelves.find(
      ({ height: room, used }) =>
        room >= height && room < height * 1.3 && used + width <= PAGE_PIXELS,
    );
    if (!shelf) {
      const y = this.#bottom;
      if (y + height > PAGE_PIXELS || width > PAGE_PIXELS) return undefined;
      shelf = { y, height, used: 0, isFresh: true };
      this.#shelves.push(shelf);
    }
    const { y, used: x } = shelf;
    shelf.used += width;
    shelf.isFresh = true;
    return { x, y };
  }

  /** Whether there are letters that the GPU doesn't have yet. */
  get isFresh(): boolean {
    return this.#shelves.some(({ isFresh }) => isFresh);
  }

  /** Uploads only the shelves that changed, since a typing text adds a glyph every few frames. */
  upload(texture: GlTexture, gl: WebGL2RenderingContext): void {
    const { target, internalFormat, format, type } = texture;
    const { pen, strip } = this;
    const isNew = texture.width !== PAGE_PIXELS;
    if (isNew) {
      gl.texImage2D(target, 0, internalFormat, PAGE_PIXELS, PAGE_PIXELS, 0, format, type, null);
      for (const shelf of this.#shelves) shelf.isFresh = true;
    }
    /** The first row beneath the latest strip. */
    let next = 0;
    let strips = 0;
    for (const shelf of this.#shelves) {
      if (!shelf.isFresh) continue;
      if (strips >= STRIPS_IN_FRAME && shelf.y + shelf.height > next) break;
      shelf.isFresh = false;
      for (let row = Math.max(shelf.y, next); row < shelf.y + shelf.height; row = next) {
        const top = Math.min(row, PAGE_PIXELS - STRIP_ROWS);
        strip.clearRect(0, 0, PAGE_PIXELS, STRIP_ROWS);
        strip.drawImage(pen.canvas, 0, -top);
        gl.texSubImage2D(target, 0, 0, top, format, type, strip.canvas);
        next = top + STRIP_ROWS;
        strips++;
      }
    }
    texture.width = PAGE_PIXELS;
    texture.height = PAGE_PIXELS;
  }

  get #bottom(): number {
    const last = this.#shelves[this.#shelves.length - 1];
    return last ? last.y + last.height : 0;
  }
}

extensions.add({
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'glyphs' },
  id: 'glyphs',
  upload: (page: GlyphPage, texture: GlTexture, gl: WebGL2RenderingContext) =>
    page.upload(texture, gl),
});
