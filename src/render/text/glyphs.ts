import { estimatedWidth } from '../../engine';
import type { Host, Pen } from '../../hosts/host';
import type { Gpu } from '../gpu';
import { GlyphPage, PAGE_PIXELS, STRIP_ROWS } from './glyph-page';

/** Beyond this, the least recently shown pages are dropped, but never one that is needed. */
const MAX_PAGES = 4;
/** A page whose letters nobody needs is kept for this long. */
const KEEP_SECONDS = 5;
/** Larger letters are drawn at this size and stretched. */
const MAX_SIZE_PIXELS = 240;
/** Above and below the baseline, as a share of the size; some accents reach that far. */
const ASCENT = 1.02;
const DESCENT = 0.3;

/** The room for a letter that can't be measured, as a share of its size. */
const WIDEST = 1.3;

const FONTS =
  '"PingFang SC","HarmonyOS Sans SC","Noto Sans SC","Noto Sans CJK SC","Microsoft YaHei",sans-serif';

/** After so many new letters, a frame leaves those that can't be seen yet to the next. */
const MOST_AHEAD = 16;

const DIGITS = [...'0123456789'];
/** A number is counting if new digits come in different frames, but no further apart than this. */
const COUNT_SECONDS = 2;

/** Signs with colours of their own. */
const COLOURED =
  /[\u{1f000}-\u{1faff}⌚⌛⏩⏪⏫⏬⏰⏳◽◾☔☕♈♉♊♋♌♍♎♏♐♑♒♓♿⚓⚡⚪⚫⚽⚾⛄⛅⛎⛔⛪⛲⛳⛵⛺⛽✅✊✋✨❌❎❓❔❕❗➕➖➗➰➿⬛⬜⭐⭕]|\ufe0f/u;

/** A drawn letter. */
export interface Glyph {
  page: GlyphPage;
  /** Where it lies on its page, from 0 to 1. */
  u0: number;
  v0: number;
  u1: number;
  v1: number;
  /** In pixels. */
  width: number;
  height: number;
  /** From the left top corner to the start of the baseline, in pixels. */
  originX: number;
  originY: number;
  /** An emoji, which is not tinted. */
  coloured: boolean;
}

/** All letters of one size and kind. */
export interface Face {
  font: string;
  bold: boolean;
  /** In pixels. */
  size: number;
  /** Pixels of outline around each letter; 0 for the letters themselves. */
  outline: number;
  glyphs: Map<string, Glyph>;
  /** When a digit was last drawn, in seconds. */
  digitAt: number;
}

/**
 * Draws each letter once, in white, on pages that all texts share. Colour comes with the tint. So a
 * text that changes costs next to nothing, and all texts go into one draw call.
 */
export class Glyphs {
  readonly pages: GlyphPage[] = [];
  /** Called before anything is dropped: it marks what covered screens show. */
  keepCovered = () => {};
  readonly #faces = new Map<string, Face>();
  readonly #widths = new Map<string, number>();
  /** A scratch canvas for measuring glyphs and uploading them. */
  readonly #strip: Pen;
  #time = 0;
  /** How many letters this frame has drawn. */
  #drawn = 0;

  constructor(private readonly host: Host) {
    this.#strip = host.createPen(PAGE_PIXELS, STRIP_ROWS);
  }

  /** Width of a letter as a share of its size. */
  width(sign: string, bold: boolean): number {
    return this.#measure(sign, bold) ?? estimatedWidth(sign);
  }

  /** Undefined while the phone doesn't tell, as iPhones with WeChat during a call. */
  #measure(sign: string, bold: boolean): number | undefined {
    const code = sign.charCodeAt(0);
    // All Chinese characters have the same width.
    const twin = code >= 0x4e00 && code < 0xa000 ? '一' : sign;
    const key = bold ? `bold ${twin}` : twin;
    let width = this.#widths.get(key);
    if (width === undefined) {
      this.#strip.font = fontOf(100, bold);
      const measured = this.#strip.measureText(twin) as TextMetrics | null;
      if (!measured) return undefined;
      width = measured.width / 100;
      this.#widths.set(key, width);
    }
    return width;
  }

  /** The letters of a size, or their outlines of a width, both in pixels. */
  face(size: number, bold: boolean, outline = 0): Face {
    const rounded = Math.min(Math.max(Math.round(size), 1), MAX_SIZE_PIXELS);
    const border = Math.round((outline * rounded * 2) / size) / 2;
    const key = `${rounded} ${border} ${bold}`;
    let face = this.#faces.get(key);
    if (!face) {
      const font = fontOf(rounded, bold);
      face = {
        font,
        bold,
        size: rounded,
        outline: border,
        glyphs: new Map(),
        digitAt: Number.NEGATIVE_INFINITY,
      };
      this.#faces.set(key, face);
    }
    return face;
  }

  /** The letter, drawn if need be. */
  find(face: Face, sign: string): Glyph {
    let glyph = face.glyphs.get(sign);
    if (!glyph) {
      glyph = this.#draw(face, sign);
      face.glyphs.set(sign, glyph);
      if (DIGITS.includes(sign)) this.#drawDigits(face);
    }
    this.show(glyph.page);
    return glyph;
  }

  /** Of a number that counts, all digits are drawn at once: each that comes alone costs an upload. */
  #drawDigits(face: Face): void {
    const seconds = this.#time - face.digitAt;
    face.digitAt = this.#time;
    if (seconds === 0 || seconds > COUNT_SECONDS) return;
    for (const digit of DIGITS)
      if (!face.glyphs.has(digit)) face.glyphs.set(digit, this.#draw(face, digit));
  }

  /** Marks a page as in use. */
  show(page: GlyphPage): void {
    page.shownAt = this.#time;
  }

  beginFrame(time: number): void {
    this.#time = time;
    this.#drawn = 0;
  }

  /** Whether the frame has enough to do with letters that are seen. */
  get isBusy(): boolean {
    return this.#drawn >= MOST_AHEAD;
  }

  /** Uploads new glyphs and returns whether there were any. */
  upload(gpu: Gpu): boolean {
    const fresh = this.pages.filter((page) => page.isFresh);
    for (const page of fresh) {
      // Only a page that the GPU knows hears of an update; a new one is uploaded when it is bound.
      page.update();
      gpu.texture.bindSource(page);
    }
    return fresh.length > 0;
  }

  /** Drops what isn't needed. */
  free(): void {
    if (this.#spare().length === 0) return;
    this.keepCovered();
    for (const page of this.#spare()) {
      if (this.#isOld(page) || this.pages.length > MAX_PAGES) this.#drop(page);
    }
  }

  /** The pages that may go, the oldest first. */
  #spare(): GlyphPage[] {
    const isCrowded = this.pages.length > MAX_PAGES;
    return this.pages
      .filter((page) => page.shownAt < this.#time && (isCrowded || this.#isOld(page)))
      .sort((one, other) => one.shownAt - other.shownAt);
  }

  #isOld(page: GlyphPage): boolean {
    return page.shownAt < this.#time - KEEP_SECONDS;
  }

  /** Forgets a page with all its letters. */
  #drop(page: GlyphPage): void {
    this.pages.splice(this.pages.indexOf(page), 1);
    for (const { glyphs } of this.#faces.values()) {
      for (const [sign, glyph] of glyphs) if (glyph.page === page) glyphs.delete(sign);
    }
    page.destroy();
    // Phones limit canvas memory, and free an unused canvas late unless it is resized to nothing.
    page.pen.canvas.width = 0;
  }

  #draw({ font, bold, size, outline }: Face, sign: string): Glyph {
    this.#drawn++;
    const border = Math.ceil(outline) + 1;
    // Some letters reach a little beyond their own width.
    const originX = border + Math.ceil(size * 0.06);
    const originY = border + Math.ceil(size * ASCENT);
    const width = Math.ceil((this.#measure(sign, bold) ?? WIDEST) * size) + originX * 2;
    const height = originY + Math.ceil(size * DESCENT) + border;
    const { page, x, y } = this.#place(width, height);
    const { pen } = page;
    pen.font = font;
    pen.fillStyle = '#fff';
    if (outline) {
      pen.strokeStyle = '#fff';
      pen.lineJoin = 'round';
      pen.lineWidth = outline * 2;
      // The letter itself covers the middle.
      pen.strokeText(sign, x + originX, y + originY);
    } else {
      pen.fillText(sign, x + originX, y + originY);
    }
    return {
      page,
      u0: x / PAGE_PIXELS,
      v0: y / PAGE_PIXELS,
      u1: (x + width) / PAGE_PIXELS,
      v1: (y + height) / PAGE_PIXELS,
      width,
      height,
      originX,
      originY,
      coloured: COLOURED.test(sign),
    };
  }

  #place(width: number, height: number): { page: GlyphPage; x: number; y: number } {
    for (const page of this.pages) {
      const spot = page.reserve(width, height);
      if (spot) return { page, ...spot };
    }
    this.pages.push(new GlyphPage(this.host.createPen(PAGE_PIXELS, PAGE_PIXELS), this.#strip));
    return this.#place(width, height);
  }
}

function fontOf(size: number, bold: boolean): string {
  return `${bold ? 'bold ' : ''}${size}px ${FONTS}`;
}
