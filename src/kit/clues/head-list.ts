import { Common5 } from '../../core/common5';
import { Component, Label, type Node, Sprite } from '../../engine';
import '../node-fields';
import { MoveTouchScript } from './silhouette-drag';

/** A head that waits for its silhouette. */
export interface HeadIcon {
  bandleName: string;
  name: string;
  url: string;
}

/** One head of the row: a name and a picture that can be dragged. */
export class HeadIconScipt extends Component {
  setHeadIconData(head: HeadIcon): void {
    const label = this.node.child('labName').get(Label);
    if (label) Object.assign(label, { text: head.name, size: 30 });
    const icon = this.node.child('icon');
    icon.roleName = head.name;
    Common5.getSpriteFrameFromBundle(head.bandleName, head.url, icon.get(Sprite));
  }
}

/** The row of heads of a silhouette step. */
export class HeadNodeList extends Component {
  /** The hidden head that all others are copies of. */
  headNode!: Node;
  headNodeContent!: Node;

  /**
   * Adds the heads. Head i belongs on child i of the silhouettes and reveals figure i; the caller
   * has hidden the figures.
   */
  setHeadData(heads: HeadIcon[], silhouettes: Node, figures: Node[]): void {
    heads.forEach((head, index) => {
      const silhouette = silhouettes.children[index];
      const figure = figures[index];
      if (!silhouette || !figure) {
        console.error(`"${head.name}" has no silhouette or no figure`);
        return;
      }
      const cell = this.headNode.clone();
      cell.active = true;
      this.headNodeContent.addChild(cell);
      cell.get(HeadIconScipt)?.setHeadIconData(head);
      cell.child('icon').get(MoveTouchScript)?.setTouchNode(silhouette, figure);
    });
  }
}

/** The name that the story scenes use. */
export { HeadIconScipt as HeadIconScipt2, HeadNodeList as HeadNodeList2 };
