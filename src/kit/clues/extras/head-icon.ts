import { Common5 } from '../../../core/common5';
import { Component, Sprite } from '../../../engine';
import { labelOf } from '../../../ui/build';
import type { ItemIcon } from '../../drag/extras/item-icons';
import '../../node-fields';

/** A cell for one head: "icon" is dragged, "labName" stays. The scenes' rows build their cells filled. */
export class HeadIconScipt extends Component {
  setHeadIconData({ bandleName, url, name }: ItemIcon): void {
    Object.assign(labelOf(this.node.child('labName')), { text: name, size: 30 });
    const icon = this.node.child('icon');
    icon.roleName = name;
    Common5.getSpriteFrameFromBundle(bandleName, url, icon.get(Sprite));
  }
}
