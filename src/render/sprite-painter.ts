import { type Node, Sprite } from '../engine';
import type { Brush } from './brush';
import type { Picture, Pictures } from './pictures';
import { GREY } from './quads';
import { renew } from './renew';
import { spread } from './spread';

/** What is remembered of a sprite from frame to frame. */
class SpriteView {
  readonly sprite = new Sprite();
  readonly size = { width: 0, height: 0 };
  picture: Picture | undefined;
  pieces: number[] = [];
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
    this.#update(view, sprite, node);
    if (!view.picture) return;
    const { pieces, size } = view;
    const { texture } = this.pictures.show(view.picture);
    const { pixelWidth, pixelHeight } = texture;
    const left = -size.width * node.anchorX;
    const top = size.height * (1 - node.anchorY);
    brush.dip(texture, undefined, undefined, sprite.grey ? GREY : 0);
    for (let i = 0; i < pieces.length; i += 8) {
      brush.paint(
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

  #update(view: SpriteView, sprite: Sprite, node: Node): void {
    let changed = renew(view.sprite, sprite, ['mode', 'fill', 'fillFrom']);
    if (renew(view.sprite, sprite, ['picture'])) {
      // A missing picture keeps the old one.
      const picture = this.pictures.find(sprite.picture);
      if (picture || !sprite.picture) view.picture = picture;
      changed = true;
    }
    if (!view.picture) return;
    const { frame } = view.picture;
    // A node without a size shows the picture in its own.
    const size = { width: node.width || frame.width, height: node.height || frame.height };
    if (renew(view.size, size, ['width', 'height']) || changed) {
      view.pieces = spread(frame, size.width, size.height, sprite);
    }
  }
}
