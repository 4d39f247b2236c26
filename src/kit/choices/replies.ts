import { EventMgr, kpd_Event, type Reply } from '../../core/events';
import { ui } from '../../core/pictures';
import { Button, Component, Label, Layout, type Node } from '../../engine';
import { group, picture, text } from '../../ui/build';
import { unasked } from '../../ui/popup';
import { hide, show } from '../visibility';
import '../node-fields';

/** Offers the replies to a question, and raises `DuiChooseResult` with the pick. */
export class DuiChoosePrefab extends Component {
  /** The button that all others are copies of; its child "str" takes the text. */
  duiChoose!: Node;
  /** Holds nothing but the buttons: reply i is always on child i. */
  content!: Node;

  override start(): void {
    hide(this.duiChoose);
  }

  setDuiChooseList(replies: readonly Reply[]): void {
    unasked(this.node);
    hide(...this.content.children);
    replies.forEach((reply, index) => {
      const node = this.content.children[index] ?? this.#addButton();
      node.iteminfo = reply;
      const label = node.child('str').get(Label);
      if (label) label.text = reply.str;
      show(node);
    });
  }

  onClick({ siblingIndex: touchIndex, iteminfo }: Node): void {
    hide(...this.content.children);
    const duiChooseInfo = iteminfo as Reply;
    EventMgr.emitEvent_custom(kpd_Event.DuiChooseResult, { touchIndex, duiChooseInfo });
  }

  #addButton(): Node {
    const node = this.duiChoose.clone().set({ x: 0, y: 0 });
    (node.get(Button) ?? node.add(Button)).handler = () => this.onClick(node);
    return this.content.addChild(node);
  }
}

/** A hidden reply list in the usual look; the replies hang down from `y`. */
export function replyList(y = -200): Node {
  const size = { width: 580, height: 104, active: false };
  const duiChoose = picture('duiChoose', ui.bubble, size)
    .with(Button, { sound: '', pressedScale: 0.96 })
    .addChildren(text('str', '', { width: 520, height: 80 }, { size: 30, bold: true }));
  const content = group('content', { anchorY: 1 }).with(Layout, { kind: 'column', gapY: 14 });
  return group('DuiChoosePrefab', { y, active: false }, [duiChoose, content]).with(
    DuiChoosePrefab,
    { duiChoose, content },
  );
}
