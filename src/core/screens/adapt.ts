import { Component, Fasten, HEIGHT, stage, WIDTH } from '../../engine';

/** Makes its node cover the window. The node's parent stands in the middle of the stage. */
export class Adapt extends Fasten {
  override left = 0;
  override right = 0;

  override onLoad(): void {
    this.node.height = HEIGHT;
    super.onLoad();
  }
}

export { Adapt as AdaptAll };

/** Makes a panel smaller where the window is narrower than the panel was drawn for. */
export class WidthAdaptor extends Component {
  /** The narrowest window that shows the whole panel, in design units. */
  width = WIDTH;
  #scaleX = 1;
  #scaleY = 1;

  override onLoad(): void {
    this.#scaleX = this.node.scaleX;
    this.#scaleY = this.node.scaleY;
    stage.followSize(this);
  }

  onResize(): void {
    const share = Math.min(stage.visibleWidth / this.width, 1);
    this.node.set({ scaleX: this.#scaleX * share, scaleY: this.#scaleY * share });
  }
}
