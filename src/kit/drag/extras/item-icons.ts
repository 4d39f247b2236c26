import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { Component, type Label, type Node, Sprite, type Touch } from '../../../engine';
import { holdBackground } from '../../motion/background';
import { hide, show } from '../../visibility';
import { Drag } from '../drag';
import { swapShuffle } from '../shuffle';

/** A thing that waits in the strip. */
export interface ItemIcon {
  name: string;
  url: string;
  bandleName: string;
}

interface Entry extends ItemIcon {
  /** The item's place in the scene's list. */
  index: number;
  /** The spots where it belongs. */
  checkNodeArray: Node[];
}

/** One entry of the strip: its icon is dragged onto one of its spots, and the entry goes. */
export class ItemIconBTouchScript extends Drag {
  /** The icon. */
  touchNode!: Node;
  touchName!: Label;
  protected override readonly bindsItself = false;
  protected override readonly pauses = false;

  setTouchNodeIcon({ bandleName, url, name, index, checkNodeArray }: Entry): void {
    Common5.getSpriteFrameFromBundle(bandleName, url, this.touchNode.get(Sprite));
    this.touchName.text = name;
    this.onTouchEvent(this.touchNode, index, checkNodeArray);
  }

  onTouchEvent(icon: Node, index: number, spots: Node[]): void {
    icon.touchIndex = index;
    this.checkNodeArray = spots;
    this.initTouchEvent(icon);
  }

  protected override pickedUp(icon: Node, touch: Touch): void {
    this.follow(icon, touch);
    holdBackground(true);
  }

  protected override isOn(icon: Node, spot: Node): boolean {
    return spot.active && super.isOn(icon, spot);
  }

  protected override hit(icon: Node, spot: Node): void {
    Common5.playEffect('放置成功');
    hide(this.node, spot);
    show(spot.targetNode);
    icon.checkNode = spot;
    EventMgr.emitEvent_custom(kpd_Event.itemIconTouchTrue, { targetNode: icon });
  }

  protected override missed(icon: Node): void {
    Common5.playEffect('放置错误');
    EventMgr.emitEvent_custom(kpd_Event.itemIconTouchFalse, { targetNode: icon });
  }

  /** Back in its entry first, which a hit has hidden. */
  override nodeMoveToRecovery(icon: Node): void {
    icon.recoveparent?.addChild(icon);
    super.nodeMoveToRecovery(icon);
  }

  protected override letGo(): void {
    holdBackground(false);
  }
}

/** A strip of items, in a random order, that the player drags into the scene. */
export class ItemIconBList extends Component {
  /** The entry that all others are copies of. */
  itemIcon!: Node;
  content!: Node;

  override start(): void {
    hide(this.itemIcon);
  }

  /**
   * Item i belongs on any child of spot group i, and shows the child at the same place of result
   * group i. A group without children is itself the one spot, or the result.
   */
  setIconListData(items: ItemIcon[], spotGroups: Node[], resultGroups: Node[]): void {
    const entries = items.map((item, index) => {
      const checkNodeArray = pairSpots(spotGroups[index] as Node, resultGroups[index]);
      return { ...item, index, checkNodeArray };
    });
    for (const entry of swapShuffle(entries)) {
      const cell = this.content.addChild(this.itemIcon.clone().set({ active: true }));
      cell.get(ItemIconBTouchScript)?.setTouchNodeIcon(entry);
    }
  }
}

function pairSpots(group: Node, results: Node | undefined): Node[] {
  if (group.children.length === 0) {
    group.targetNode = results;
    return [group];
  }
  group.children.forEach((spot, index) => {
    spot.targetNode = results?.children[index];
  });
  return [...group.children];
}
