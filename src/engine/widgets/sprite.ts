import { Component } from '../component';
import type { Picture } from '../picture';

/** Shows a picture in the node's rectangle. */
export class Sprite extends Component {
  picture: Picture | undefined;
  /**
   * "simple" stretches the picture, "sliced" keeps its corners, "tiled" repeats it, "filled" shows
   * a share of it.
   */
  mode: 'simple' | 'sliced' | 'tiled' | 'filled' = 'simple';
  /** The share that "filled" shows, 0 to 1. */
  fill = 1;
  fillFrom: 'left' | 'right' | 'top' | 'bottom' = 'left';
  /** Without colour, for things that can't be used now. */
  grey = false;
}
