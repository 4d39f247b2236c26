/*
 * Builds the popup that names the recipe a stall needs and shows its picture. The builder hands
 * the label and the icon's node to the script; whoever opens the popup then calls `setCaidanView`
 * with the good and with what to do on consent.
 */
import { soft } from '../../../core/pictures';
import { screen } from '../../../core/screens';
import { Component, type Label, type Node } from '../../../engine';
import { describeGood } from '../../../rules';
import { labelOf, picture, text, textButton } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';
import { popup } from '../../../ui/popup';

/** Asks for the recipe with which a stall opens. */
export class KaiYeCaidanScript extends Component {
  caidanlabel!: Label;
  iconNode!: Node;
  #confirm: (() => void) | undefined;

  /**
   * Meant for one call per popup: the text is replaced, but each call adds another icon.
   */
  setCaidanView(goodId: number, confirm: () => void): void {
    this.#confirm = confirm;
    this.caidanlabel.text = `开业需要【${describeGood(goodId).goodName}】菜单`;
    this.iconNode.addChild(goodIcon(goodId, 170));
  }

  /**
   * Runs the action before the popup's node is destroyed; closing it otherwise skips the action.
   */
  sureClickEvent(): void {
    this.#confirm?.();
    this.closeClickEvent();
  }

  closeClickEvent(): void {
    this.node.destroy();
  }
}

function kaiyeCaidanLayer(): Node {
  const iconNode = picture('iconNode', soft.glow, {
    y: 70,
    width: 300,
    height: 260,
    tint: 0xffd870,
  });
  const line = text(
    'caidanlabel',
    '',
    { y: -62, width: 520, height: 50 },
    { size: 32, bold: true },
  );
  // `script` is assigned further down; the arrow function reads it only when tapped.
  const sure = textButton('sureBtn', '确认开业', 'green', () => script.sureClickEvent(), {
    y: -160,
  });
  const size = { width: 580, height: 500 };
  const close = () => script.closeClickEvent();
  const root = popup('kaiyeCaidanLayer', '开张准备', size, [iconNode, line, sure], close);
  const script = root.add(KaiYeCaidanScript, { caidanlabel: labelOf(line), iconNode });
  return root;
}

export default screen({ build: kaiyeCaidanLayer, script: KaiYeCaidanScript });
