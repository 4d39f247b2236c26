import {
  ExtensionType,
  extensions,
  type GlTexture,
  TextureSource,
  type WebGLRenderer,
} from 'pixi.js';
import type { Canvas2d, Host } from '../../hosts/host';

/** Pixels from side to side of a texture full of letters. */
const PAGE = 1024;
/** Textures of letters that may stay before the longest unused one is wiped. */
const PAGES = 4;
/** Seconds after which a texture whose letters nobody reads leaves the GPU. */
const KEEP = 5;
/** Larger letters are drawn at this size and stretched. */
const LARGEST = 240;

/** Above and below the baseline, as a share of the size; some accents reach that high. */
const ASCENT = 1.02;
const DESCENT = 0.3;

const FONTS =
  '"PingFang SC","HarmonyOS Sans SC","Noto Sans SC","Noto Sans CJK SC","Microsoft YaHei",sans-serif';

/** Letters with pictures of their own colours. */
const COLOURED = /\p{Emoji_Presentation}|\ufe0f/u;

/** A letter as it was drawn: where it lies on its texture, in pixels. */
export interface Glyph {
  page: GlyphPage;
  x: number;
  y: number;
  width: number;
  height: number;
  /** From its left and top to the start of the baseline. */
  originX: number;
  originY: number;
  /** Takes no tint. */
  coloured: boolean;
}

interface Shelf {
  y: number;
  height: number;
  /** How far it is full. */
  used: number;
}

interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** A texture on which letters stand on shelves. */
export class GlyphPage extends TextureSource<Canvas2d['canvas']> {
  override uploadMethodId = 'glyphs';
  shownAt = 0;
  /** What was drawn since the last upload. */
  fresh: Area | undefined;
  #shelves: Shelf[] = [];

  constructor(readonly pen: Canvas2d) {
    super({ resource: pen.canvas });
  }

  place(width: number, height: number): { x: number; y: number } | undefined {
    let shelf = this.#shelves.find(
      (other) =>
        other.height >= height && other.height < height * 1.3 && other.used + width <= PAGE,
    );
    if (!shelf) {
      const last = this.#shelves.at(-1);
      const y = last ? last.y + last.height : 0;
      if (y + height > PAGE || width > PAGE) return undefined;
      shelf = { y, height, used: 0 };
      this.#shelves.push(shelf);
    }
    const x = shelf.used;
    shelf.used += width;
    const { left = PAGE, top = PAGE, right = 0, bottom = 0 } = this.fresh ?? {};
    this.fresh = {
      left: Math.min(left, x),
      top: Math.min(top, shelf.y),
      right: Math.max(right, x + width),
      bottom: Math.max(bottom, shelf.y + height),
    };
    return { x, y: shelf.y };
  }

  /** How far down letters stand. */
  get bottom(): number {
    const last = this.#shelves.at(-1);
    return last ? last.y + last.height : 0;
  }
}

extensions.add({
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'glyphs' },
  id: 'glyphs',
  /** Sends only the part with new letters, where the device can. */
  upload(page: GlyphPage, texture: GlTexture, gl: WebGL2RenderingContext, version: number) {
    const { target, internalFormat, format, type } = texture;
    const { canvas } = page.pen;
    const isNew = texture.width !== PAGE;
    if (version === 1) {
      gl.texImage2D(target, 0, internalFormat, format, type, canvas as TexImageSource);
    } else {
      if (isNew) gl.texImage2D(target, 0, internalFormat, PAGE, PAGE, 0, format, type, null);
      const all = { left: 0, top: 0, right: PAGE, bottom: page.bottom };
      const { left, top, right, bottom } = (!isNew && page.fresh) || all;
      gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, left);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, top);
      const [width, height] = [right - left, bottom - top];
      gl.texSubImage2D(target, 0, left, top, width, height, format, type, canvas as TexImageSource);
      gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, 0);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
    }
    texture.width = PAGE;
    texture.height = PAGE;
    page.fresh = undefined;
  },
});

/** All letters of one size and kind. */
export class Face {
  readonly glyphs = new Map<string, Glyph>();

  constructor(
    readonly font: string,
    /** In pixels. */
    readonly size: number,
    /** Pixels around the letter; 0 is the letter itself. */
    readonly outline: number,
  ) {}
}

/**
 * Draws each letter once, in white, on textures that all labels share. Colour comes with the tint,
 * so that a text that changes costs next to nothing.
 */
export class Glyphs {
  readonly #faces = new Map<string, Face>();
  readonly #widths = new Map<string, number>();
  readonly #measure: Canvas2d;
  #pages: GlyphPage[] = [];
  #time = 0;

  constructor(private readonly host: Host) {
    this.#measure = host.createCanvas(1, 1);
  }

  /** Width of a letter as a share of its size. */
  width(sign: string, bold: boolean): number {
    // Full-width signs are all alike.
    const code = sign.charCodeAt(0);
    const twin = code >= 0x4e00 && code < 0xa000 ? '一' : sign;
    const key = bold ? `b${twin}` : twin;
    let width = this.#widths.get(key);
    if (width === undefined) {
      this.#measure.font = fontOf(100, bold);
      width = this.#measure.measureText(twin).width / 100;
      this.#widths.set(key, width);
    }
    return width;
  }

  /** The letters of a size in pixels. */
  face(size: number, bold: boolean, outline = 0): Face {
    const pixels = Math.min(Math.max(Math.round(size), 1), LARGEST);
    const border = Math.round(((outline * pixels) / size) * 2) / 2;
    const key = `${pixels} ${border} ${bold}`;
    let face = this.#faces.get(key);
    if (!face) {
      face = new Face(fontOf(pixels, bold), pixels, border);
      this.#faces.set(key, face);
    }
    return face;
  }

  /** Keeps the letter's texture, as it is shown. */
  touch(glyph: Glyph): void {
    glyph.page.shownAt = this.#time;
  }

  glyph(face: Face, sign: string): Glyph {
    const known = face.glyphs.get(sign);
    if (known) {
      this.touch(known);
      return known;
    }
    const { size, outline, font } = face;
    const bold = font.startsWith('bold');
    const border = Math.ceil(outline) + 1;
    const originX = border + Math.ceil(size * 0.06);
    const originY = border + Math.ceil(size * ASCENT);
    const width = Math.ceil(this.width(sign, bold) * size) + originX * 2;
    const height = originY + border + Math.ceil(size * DESCENT);
    const { page, x, y } = this.#place(width, height);
    const { pen } = page;
    pen.font = font;
    pen.fillStyle = '#fff';
    if (outline) {
      pen.strokeStyle = '#fff';
      pen.lineJoin = 'round';
      pen.lineWidth = outline * 2;
      pen.strokeText(sign, x + originX, y + originY);
    }
    pen.fillText(sign, x + originX, y + originY);
    const coloured = COLOURED.test(sign);
    const glyph = { page, x, y, width, height, originX, originY, coloured };
    face.glyphs.set(sign, glyph);
    return glyph;
  }

  /** Starts a frame. */
  begin(time: number): void {
    this.#time = time;
  }

  /** Brings new letters to the GPU; answers whether there were any. */
  upload(renderer: WebGLRenderer): boolean {
    let any = false;
    for (const page of this.#pages) {
      if (!page.fresh) continue;
      any = true;
      renderer.texture.bindSource(page);
      // The first binding has uploaded it.
      if (page.fresh) page.update();
    }
    return any;
  }

  /** Forgets letters that nobody read for a while. */
  release(time: number): void {
    for (const page of this.#pages) if (time - page.shownAt > KEEP) this.#drop(page);
  }

  #place(width: number, height: number): { page: GlyphPage; x: number; y: number } {
    for (const page of this.#pages) {
      const spot = page.place(width, height);
      if (!spot) continue;
      page.shownAt = this.#time;
      return { page, ...spot };
    }
    const oldest = this.#pages.reduce<GlyphPage | undefined>(
      (old, page) => (old && old.shownAt <= page.shownAt ? old : page),
      undefined,
    );
    // What this very frame shows must stay, even beyond the number of pages.
    if (oldest && this.#pages.length >= PAGES && oldest.shownAt < this.#time) this.#drop(oldest);
    const pen = this.host.createCanvas(PAGE, PAGE);
    this.#pages.push(new GlyphPage(pen));
    return this.#place(width, height);
  }

  #drop(page: GlyphPage): void {
    this.#pages = this.#pages.filter((other) => other !== page);
    for (const face of this.#faces.values()) {
      for (const [sign, glyph] of face.glyphs) if (glyph.page === page) face.glyphs.delete(sign);
    }
    page.destroy();
  }
}

function fontOf(size: number, bold: boolean): string {
  return `${bold ? 'bold ' : ''}${size}px ${FONTS}`;
}
