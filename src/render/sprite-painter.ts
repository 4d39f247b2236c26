import { type Node, Sprite } from '../engine';
import type { Brush, Pieces } from './brush';
import type { Picture, Pictures } from './picture-pages';
import { GREY } from './quads';
import { spread } from './spread';

/** What is remembered of a sprite from frame to frame. */
class SpriteView {
  readonly drawn = new Sprite();
  picture: Picture | undefined;
  width = 0;
  height = 0;
  anchorX = 0;
  anchorY = 0;
  pieces: Pieces = new Float32Array();
}

export class SpritePainter {
  readonly #views = new WeakMap<Sprite, SpriteView>();

  constructor(private readonly pictures: Pictures) {}

  paint(sprite: Sprite, node: Node, brush: Brush): void {
    let view = this.#views.get(sprite);
    if (!view) {
      view = new SpriteView();
      this.#views.set(sprite, view);
    }
    if (sprite.picture !== view.drawn.picture) this.#changePicture(view, sprite.picture);
    if (!view.picture) return;
    this.#update(view, view.picture, sprite, node);
    const texture = this.pictures.show(view.picture);
    if (!texture) return;
    brush.dip(texture, undefined, undefined, sprite.grey ? GREY : 0);
    brush.paint(view.pieces);
  }

  #changePicture(view: SpriteView, ref: string): void {
    const picture = this.pictures.find(ref);
    // A missing picture keeps the old one; it may come with a bundle that is still on its way.
    if (!picture && ref) return;
    view.drawn.picture = ref;
    view.picture = picture;
    view.width = 0;
  }

  #update(view: SpriteView, picture: Picture, sprite: Sprite, node: Node): void {
    const { drawn } = view;
    const { mode, fill, fillFrom } = sprite;
    // A node without a size shows the picture in its own.
    const { anchorX, anchorY, width = 0, height = 0 } = node;
    const fullWidth = width || picture.frame.width;
    const fullHeight = height || picture.frame.height;
    if (
      fullWidth === view.width &&
      fullHeight === view.height &&
      anchorX === view.anchorX &&
      anchorY === view.anchorY &&
      mode === drawn.mode &&
      fill === drawn.fill &&
      fillFrom === drawn.fillFrom
    ) {
      return;
    }
    Object.assign(drawn, { mode, fill, fillFrom });
    Object.assign(view, { width: fullWidth, height: fullHeight, anchorX, anchorY });
    const { page } = picture;
    const left = -fullWidth * anchorX;
    const top = fullHeight * (1 - anchorY);
    view.pieces = Float32Array.from(
      spread(picture.frame, fullWidth, fullHeight, sprite),
      (value, index) => {
        if (index % 8 < 4) return index % 2 ? top - value : left + value;
        return value / (index % 2 ? page.height : page.width);
      },
    );
  }
}
