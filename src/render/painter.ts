import {
  type Component,
  drawOrder,
  Label,
  Mask,
  type Matrix,
  type Node,
  type PictureRef,
  RichText,
  Skeleton,
  Sprite,
} from '../engine';
import { clip, cut, type Region } from './clip';
import type { Picture, Pictures } from './pictures';
import type { Quads } from './quads';
import { spread } from './spread';
import type { Glyph, Glyphs } from './text/glyphs';
import { TextView } from './text/text-view';

/** Pixels themselves, for letters that stand on whole ones. */
const PIXELS: Matrix = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };

/** What the renderer remembers of a sprite from frame to frame. */
interface SpriteView {
  wanted: PictureRef;
  picture: Picture | undefined;
  mode: Sprite['mode'];
  fill: number;
  fillFrom: Sprite['fillFrom'];
  width: number;
  height: number;
  pieces: number[];
}

/** Turns the shown part of the node tree into quads. */
export class Painter {
  readonly #sprites = new WeakMap<Component, SpriteView>();
  readonly #texts = new WeakMap<Component, TextView>();
  /** One matrix for each depth of the tree, used again in every frame. */
  readonly #matrices: Matrix[] = [];
  #matrix = PIXELS;
  #region: Region | undefined;
  #alpha = 1;
  #time = 0;
  #width = 0;
  #height = 0;

  constructor(
    private readonly quads: Quads,
    private readonly pictures: Pictures,
    private readonly glyphs: Glyphs,
  ) {}

  /** `view` maps the world into pixels of the screen. */
  paint(root: Node, view: Matrix, width: number, height: number, time: number): void {
    this.#width = width;
    this.#height = height;
    this.#time = time;
    this.#visit(root, view, 0, 1, undefined);
  }

  #visit(node: Node, parent: Matrix, depth: number, above: number, region?: Region): void {
    const alpha = (above * node.opacity) / 255;
    if (!node.shown || alpha < 0.002 || !node.scaleX || !node.scaleY) return;
    const matrix = this.#place(node, parent, depth);
    this.#alpha = alpha;
    this.#matrix = matrix;
    this.#region = region;
    let inner = region;
    for (const component of node.components) {
      if (!component.enabled) continue;
      if (component instanceof Sprite) this.#sprite(component, node);
      else if (component instanceof Label || component instanceof RichText) {
        this.#text(component, node);
      } else if (component instanceof Skeleton) this.#skeleton(component, node);
      else if (component instanceof Mask) {
        inner = clip(region, matrix, node.localBox(), component.inverted);
      }
    }
    if (node.children.length === 0) return;
    for (const child of drawOrder(node)) this.#visit(child, matrix, depth + 1, alpha, inner);
  }

  #place(node: Node, parent: Matrix, depth: number): Matrix {
    let matrix = this.#matrices[depth];
    if (!matrix) {
      matrix = { ...PIXELS };
      this.#matrices[depth] = matrix;
    }
    const { x, y, angle, scaleX, scaleY } = node;
    const { a, b, c, d } = parent;
    matrix.tx = a * x + c * y + parent.tx;
    matrix.ty = b * x + d * y + parent.ty;
    if (angle) {
      const cos = Math.cos((angle * Math.PI) / 180);
      const sin = Math.sin((angle * Math.PI) / 180);
      matrix.a = (a * cos + c * sin) * scaleX;
      matrix.b = (b * cos + d * sin) * scaleX;
      matrix.c = (c * cos - a * sin) * scaleY;
      matrix.d = (d * cos - b * sin) * scaleY;
    } else {
      matrix.a = a * scaleX;
      matrix.b = b * scaleX;
      matrix.c = c * scaleY;
      matrix.d = d * scaleY;
    }
    return matrix;
  }

  #sprite(sprite: Sprite, node: Node): void {
    const view = this.#spread(sprite, node);
    if (!view.picture) return;
    const { texture } = this.#use(view.picture);
    const { pixelWidth, pixelHeight } = texture;
    this.quads.ink(texture, node.tint, this.#alpha, sprite.grey);
    const left = -view.width * node.anchorX;
    const top = view.height * (1 - node.anchorY);
    const { pieces } = view;
    for (let i = 0; i < pieces.length; i += 8) {
      this.#quad(
        left + (pieces[i] as number),
        top - (pieces[i + 1] as number),
        left + (pieces[i + 2] as number),
        top - (pieces[i + 3] as number),
        (pieces[i + 4] as number) / pixelWidth,
        (pieces[i + 5] as number) / pixelHeight,
        (pieces[i + 6] as number) / pixelWidth,
        (pieces[i + 7] as number) / pixelHeight,
      );
    }
  }

  #spread(sprite: Sprite, node: Node): SpriteView {
    let view = this.#sprites.get(sprite);
    if (!view) {
      view = {
        wanted: '',
        picture: undefined,
        mode: 'simple',
        fill: 1,
        fillFrom: 'left',
        width: 0,
        height: 0,
        pieces: [],
      };
      this.#sprites.set(sprite, view);
    }
    let isNew = false;
    if (view.wanted !== sprite.picture) {
      view.wanted = sprite.picture;
      // A missing picture keeps the old one.
      const picture = sprite.picture ? this.pictures.find(sprite.picture) : undefined;
      isNew = picture !== undefined;
      if (picture || !sprite.picture) view.picture = picture;
    }
    if (!view.picture) return view;
    const { frame } = view.picture;
    const width = node.width || frame.width;
    const height = node.height || frame.height;
    const { mode, fill, fillFrom } = sprite;
    if (
      isNew ||
      width !== view.width ||
      height !== view.height ||
      mode !== view.mode ||
      fill !== view.fill ||
      fillFrom !== view.fillFrom
    ) {
      Object.assign(view, { width, height, mode, fill, fillFrom });
      view.pieces = spread(frame, width, height, sprite);
    }
    return view;
  }

  #skeleton(skeleton: Skeleton, _node: Node): void {
    const matrix = this.#matrix;
    const alpha = this.#alpha;
    this.#matrix = this.#part;
    skeleton.rig.pose(
      skeleton.clip,
      skeleton.time,
      skeleton.skin,
      (ref, tint, a, b, c, d, x, y, visible) => {
        const picture = this.pictures.find(ref);
        if (!picture || visible <= 0) return;
        const { texture } = this.#use(picture);
        const part = this.#part;
        part.a = matrix.a * a + matrix.c * b;
        part.b = matrix.b * a + matrix.d * b;
        part.c = matrix.a * c + matrix.c * d;
        part.d = matrix.b * c + matrix.d * d;
        part.tx = matrix.a * x + matrix.c * y + matrix.tx;
        part.ty = matrix.b * x + matrix.d * y + matrix.ty;
        const { frame } = picture;
        const left = (frame.left ?? 0) - frame.width / 2;
        const top = frame.height / 2 - (frame.top ?? 0);
        this.quads.ink(texture, tint, alpha * visible);
        this.#quad(
          left,
          top,
          left + frame.w / frame.scale,
          top - frame.h / frame.scale,
          frame.x / texture.pixelWidth,
          frame.y / texture.pixelHeight,
          (frame.x + frame.w) / texture.pixelWidth,
          (frame.y + frame.h) / texture.pixelHeight,
        );
      },
    );
    this.#matrix = matrix;
  }

  readonly #part: Matrix = { ...PIXELS };

  #text(label: Label | RichText, node: Node): void {
    if (!label.text) return;
    let view = this.#texts.get(label);
    if (!view) {
      view = new TextView(this.glyphs);
      this.#texts.set(label, view);
    }
    const matrix = this.#matrix;
    const { a, b, c, d } = matrix;
    const density = Math.sqrt(Math.abs(a * d - b * c));
    view.update(label, node, density);
    const upright = a > 0 && b === 0 && c === 0 && a === -d && density === view.density;
    const letters = view.layout.letters;
    const draw = (glyphs: Glyph[], color: number, ownColors: boolean) => {
      for (let i = 0; i < glyphs.length; i++) {
        const glyph = glyphs[i] as Glyph;
        const letter = letters[i] as (typeof letters)[number];
        const tint = glyph.coloured ? 0xffffff : ownColors ? (letter.color ?? color) : color;
        this.quads.ink(glyph.page, tint, this.#alpha);
        this.#glyph(
          glyph,
          letter.x,
          letter.y,
          matrix,
          upright ? 0 : 1 / (view as TextView).density,
        );
      }
    };
    draw(view.outlines, label.outlineColor, false);
    draw(view.glyphs, label.color, true);
    this.#matrix = matrix;
  }

  /** `unit` is a pixel of the glyph in design units; 0 puts it on whole pixels of the screen. */
  #glyph(glyph: Glyph, x: number, y: number, matrix: Matrix, unit: number): void {
    const { width, height, originX, originY, page } = glyph;
    const u = glyph.x / page.pixelWidth;
    const v = glyph.y / page.pixelHeight;
    const right = (glyph.x + width) / page.pixelWidth;
    const bottom = (glyph.y + height) / page.pixelHeight;
    if (unit) {
      const left = x - originX * unit;
      const top = y + originY * unit;
      this.#quad(left, top, left + width * unit, top - height * unit, u, v, right, bottom);
      return;
    }
    // The label moves as a whole: letters don't tremble against each other.
    const left = Math.round(matrix.tx) + Math.round(x * matrix.a) - originX;
    const top = Math.round(matrix.ty) + Math.round(y * matrix.d) - originY;
    this.#matrix = PIXELS;
    this.#quad(left, top, left + width, top + height, u, v, right, bottom);
  }

  #use({ page }: Picture): Picture['page'] {
    page.shownAt = this.#time;
    return page;
  }

  /** A rectangle of the current space with its piece of the texture, inside the masks. */
  #quad(
    l: number,
    t: number,
    r: number,
    b: number,
    u: number,
    v: number,
    u2: number,
    v2: number,
  ): void {
    const { a, b: m, c, d, tx, ty } = this.#matrix;
    const x0 = a * l + c * t + tx;
    const y0 = m * l + d * t + ty;
    const x1 = a * r + c * t + tx;
    const y1 = m * r + d * t + ty;
    const x2 = a * r + c * b + tx;
    const y2 = m * r + d * b + ty;
    const x3 = x0 + x2 - x1;
    const y3 = y0 + y2 - y1;
    const { quads } = this;
    const width = this.#width;
    const height = this.#height;
    if (
      (x0 < 0 && x1 < 0 && x2 < 0 && x3 < 0) ||
      (y0 < 0 && y1 < 0 && y2 < 0 && y3 < 0) ||
      (x0 > width && x1 > width && x2 > width && x3 > width) ||
      (y0 > height && y1 > height && y2 > height && y3 > height)
    ) {
      return;
    }
    if (!this.#region) {
      quads.corner(0, x0, y0, u, v);
      quads.corner(1, x1, y1, u2, v);
      quads.corner(2, x2, y2, u2, v2);
      quads.corner(3, x3, y3, u, v2);
      return;
    }
    const polygon = [x0, y0, u, v, x1, y1, u2, v, x2, y2, u2, v2, x3, y3, u, v2];
    for (const part of this.#region) {
      const left = cut(polygon, part);
      this.#polygon(left);
      if (left === polygon) return;
    }
  }

  /** A convex polygon as quads that share its first corner. */
  #polygon(corners: number[]): void {
    const last = corners.length / 4 - 1;
    for (let first = 1; first < last; first += 2) {
      [0, first, first + 1, Math.min(first + 2, last)].forEach((corner, index) => {
        const at = corner * 4;
        this.quads.corner(
          index,
          corners[at] as number,
          corners[at + 1] as number,
          corners[at + 2] as number,
          corners[at + 3] as number,
        );
      });
    }
  }
}
