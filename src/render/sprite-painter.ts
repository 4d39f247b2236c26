/*
 * Turns a sprite into pieces for the brush. The layout is kept on the sprite between frames and is
 * computed again only when something it depends on differs, while textures are asked for anew on
 * each paint.
 */
import type { Node, Picture, Sprite } from '../engine';
import type { Brush, Pieces } from './brush';
import type { Patch, Pictures } from './picture-pages';
import { GREY } from './quads';
import { spread } from './spread';

/** What is cached for a sprite between frames. */
class SpriteView {
  /**
   * Undefined at first, so the first comparison with a real picture fails and a layout is made.
   */
  picture: Picture | undefined;
  mode = '';
  fill = 0;
  fillFrom = '';
  patches: Patch[] = [];
  width = 0;
  height = 0;
  anchorX = 0;
  anchorY = 0;
  /** One entry for each patch. */
  pieces: Pieces[] = [];
}

export class SpritePainter {
  constructor(private readonly pictures: Pictures) {}

  paint(sprite: Sprite, node: Node, brush: Brush): void {
    const { picture } = sprite;
    if (!picture) return;
    sprite.painted ??= new SpriteView();
    const view = sprite.painted as SpriteView;
    this.#update(view, picture, sprite, node);
    for (let index = 0; index < view.patches.length; index++) {
      const placed = this.pictures.show(view.patches[index] as Patch);
      // A patch without a texture is left out for this frame; the others are still painted.
      if (!placed) continue;
      // Grey is read on each paint, so it can change without a new layout.
      brush.dip(placed.texture, undefined, undefined, sprite.grey ? GREY : 0, placed);
      brush.paint(view.pieces[index] as Pieces);
    }
  }

  #update(view: SpriteView, picture: Picture, sprite: Sprite, node: Node): void {
    const { mode, fill, fillFrom } = sprite;
    // A node without a size shows the picture at its natural size.
    const { anchorX, anchorY, width = 0, height = 0 } = node;
    const fullWidth = width || picture.width;
    const fullHeight = height || picture.height;
    // Whatever `#lay` reads has to be compared here, or old pieces stay on screen. The picture is
    // compared by identity, so changing it in place goes unnoticed.
    if (
      picture === view.picture &&
      fullWidth === view.width &&
      fullHeight === view.height &&
      anchorX === view.anchorX &&
      anchorY === view.anchorY &&
      mode === view.mode &&
      fill === view.fill &&
      fillFrom === view.fillFrom
    ) {
      return;
    }
    Object.assign(view, { picture, mode, fill, fillFrom });
    Object.assign(view, { width: fullWidth, height: fullHeight, anchorX, anchorY });
    // The view must be filled in before this, because `#lay` takes the size and the anchor from
    // it.
    this.#lay(view, picture, sprite);
  }

  #lay(view: SpriteView, picture: Picture, sprite: Sprite): void {
    const { width, height, anchorX, anchorY } = view;
    const left = -width * anchorX;
    // The anchor is the origin and y points up: a box of 40 × 20 anchored at 0.5, 0.5 has its left
    // at -20 and its top at 10.
    const top = height * (1 - anchorY);
    view.patches = this.pictures.patchesOf(picture);
    view.pieces = view.patches.map(({ frame, page }) =>
      Float32Array.from(spread(frame, width, height, sprite), (value, index) => {
        // The first four of eight numbers are edges in the box, where y is flipped; the rest
        // become fractions of the page, so 512 on a page 2048 wide gives 0.25. Even indices are x,
        // odd ones y.
        if (index % 8 < 4) return index % 2 ? top - value : left + value;
        return value / (index % 2 ? page.height : page.width);
      }),
    );
  }
}
