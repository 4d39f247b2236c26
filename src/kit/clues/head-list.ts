import { ui } from '../../core/pictures';
import { Component, type Node, type Picture } from '../../engine';
import { group, picture, text } from '../../ui/build';
import '../node-fields';
import { MoveTouchScript } from './silhouette-drag';
import { fitted, STRIP_Y, tray } from './tray';

/** A head that waits for its silhouette. */
export interface HeadIcon {
  name: string;
  icon: Picture;
}

/** In units: four cells fill a narrow phone. */
const CELL_WIDTH = 146;
const NAME = { size: 30, lineHeight: 29, bold: true };

/** The row of heads of a silhouette step. */
export class HeadNodeList extends Component {
  headNodeContent!: Node;
  /** What is dragged, in the order of the heads. */
  readonly icons: Node[] = [];

  /**
   * Adds the heads to the row. Head i belongs on silhouette i and reveals figure i; the caller has
   * hidden the figures.
   */
  setHeadData(heads: readonly HeadIcon[], silhouettes: Node[], figures: Node[]): void {
    // Who somebody is stands in brackets, in a row of its own.
    const rows = heads.some(({ name }) => name.includes('(')) ? 2 : 1;
    heads.forEach(({ name, icon: face }, index) => {
      const x = this.icons.length * CELL_WIDTH;
      // Above all cells, over which it may be dragged.
      const icon = fitted('icon', face, 138 - rows * 22).set({ x, y: 4 + rows * 16, order: 1 });
      icon.roleName = name;
      const tick = picture('tick', ui.tick, { y: 16, width: 52, height: 52, active: false });
      this.headNodeContent.addChildren(
        group('head', { x }, [
          picture('plate', ui.cell, { width: CELL_WIDTH - 4, height: 148 }),
          tick,
          text('labName', name.replace('(', '\n('), { y: rows * 15 - 70 }, NAME),
        ]),
        icon,
      );
      icon
        .add(MoveTouchScript, { tiggerNodeArray: [tick] })
        .setTouchNode(silhouettes[index] as Node, figures[index] as Node);
      this.icons.push(icon);
    });
    this.headNodeContent.x = ((1 - this.icons.length) / 2) * CELL_WIDTH;
  }
}

/** The hidden strip of heads. */
export function headStrip(y = STRIP_Y): HeadNodeList {
  const headNodeContent = group('content', {});
  return group('HeadNodeList', { y, active: false }, [tray(), headNodeContent]).add(HeadNodeList, {
    headNodeContent,
  });
}
