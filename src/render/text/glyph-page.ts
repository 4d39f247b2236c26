import { ExtensionType, extensions, type GlTexture, TextureSource } from 'pixi.js';
import type { Pen } from '../../hosts/host';

/** Pixels from side to side of a page. */
export const PAGE = 1024;
/** Rows that go to the GPU at once. */
export const STRIP = 128;

/** Letters of one height stand beside each other. */
interface Shelf {
  y: number;
  height: number;
  /** How far it is full. */
  used: number;
}

/** A texture full of letters, drawn with a pen on a canvas that stays behind it. */
export class GlyphPage extends TextureSource<CanvasImageSource> {
  override uploadMethodId = 'glyphs';
  /** When one of the letters was last shown, in seconds. */
  shownAt = 0;
  /** The rows that changed since the last upload. */
  #fresh = { from: PAGE, to: 0 };
  readonly #shelves: Shelf[] = [];

  /** `strip` is a canvas of so many rows that all pages use. */
  constructor(
    readonly pen: Pen,
    private readonly strip: Pen,
  ) {
    super({ resource: pen.canvas });
  }

  /** Reserves a place, or nothing when the page is full. */
  reserve(width: number, height: number): { x: number; y: number } | undefined {
    let shelf = this.#shelves.find(
      ({ height: room, used }) => room >= height && room < height * 1.3 && used + width <= PAGE,
    );
    if (!shelf) {
      const y = this.#bottom;
      if (y + height > PAGE || width > PAGE) return undefined;
      shelf = { y, height, used: 0 };
      this.#shelves.push(shelf);
    }
    const { y, used: x } = shelf;
    shelf.used += width;
    const { from, to } = this.#fresh;
    this.#fresh = { from: Math.min(from, y), to: Math.max(to, y + height) };
    return { x, y };
  }

  /** Whether there are letters that the GPU doesn't have yet. */
  get isFresh(): boolean {
    return this.#fresh.to > 0;
  }

  /** Sends only the rows that changed: a letter comes every few frames while a text types itself. */
  upload(texture: GlTexture, gl: WebGL2RenderingContext): void {
    const { target, internalFormat, format, type } = texture;
    const { pen, strip } = this;
    const isNew = texture.width !== PAGE;
    if (isNew) gl.texImage2D(target, 0, internalFormat, PAGE, PAGE, 0, format, type, null);
    const { from, to } = isNew ? { from: 0, to: this.#bottom } : this.#fresh;
    for (let row = from; row < to; row += STRIP) {
      const top = Math.min(row, PAGE - STRIP);
      strip.clearRect(0, 0, PAGE, STRIP);
      strip.drawImage(pen.canvas, 0, -top);
      gl.texSubImage2D(target, 0, 0, top, format, type, strip.canvas);
    }
    texture.width = PAGE;
    texture.height = PAGE;
    this.#fresh = { from: PAGE, to: 0 };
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
