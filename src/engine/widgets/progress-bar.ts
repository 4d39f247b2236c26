import { Component } from '../component';
import { clamp } from '../geometry';
import type { Node } from '../node';
import { Sprite } from './sprite';

/** Shows a share from 0 to 1 by filling the sprite of another node. */
export class ProgressBar extends Component {
  /** The node whose "filled" sprite shows the progress. */
  bar?: Node;
  private share = 0;

  override onLoad(): void {
    this.progress = this.share;
  }

  get progress(): number {
    return this.share;
  }

  set progress(value: number) {
    this.share = clamp(value, 0, 1);
    const sprite = this.bar?.get(Sprite);
    if (sprite) sprite.fill = this.share;
  }
}
