import { Component, type Label, type Node } from '../engine';

/** Shows a line of text for some seconds, for speakers that have no bubble in the scene. */
export class logPrefabScript extends Component {
  tabLab!: Label;
  duihuaNode!: Node;

  setDailogShow(text: string, seconds = 3): void {
    this.tabLab.text = text;
    this.duihuaNode.active = true;
    this.scheduleOnce(this.#hide, seconds);
  }

  /** A touch that ends on the node hides the bubble at once. */
  openTouchEvent(node: Node): void {
    node.onTouch('end', this.#hide, this);
    node.onTouch('cancel', this.#hide, this);
  }

  closeTouchEvent(node: Node): void {
    node.offTouch('end', this.#hide, this);
    node.offTouch('cancel', this.#hide, this);
  }

  #hide = (): void => {
    this.duihuaNode.active = false;
  };
}
