import { Common5 } from '../../core/common5';
import { EventMgr, kpd_Event } from '../../core/events';
import { ui } from '../../core/pictures';
import { Button, Component, Layout, type Node } from '../../engine';
import { group, picture, text, write } from '../../ui/build';
import { PopIn } from '../../ui/pop-in';
import { unasked } from '../../ui/popup';
import { Common } from '../level';
import { reportTouch } from '../report';
import { hide } from '../visibility';
import '../node-fields';

/** Offers the choices of `Common.GameSubChooseArray`, and raises `chooseResult` with the pick. */
export class ChooseBtnLayer extends Component {
  /** The hidden button that all others are copies of; its child "lab" takes the text. */
  btnNode!: Node;
  btnNodeContent!: Node;

  override onEnable(): void {
    this.setCloseBtnShow(false);
  }

  /** Builds the buttons, in place of those of an earlier choice. */
  setChooseBtnView(): void {
    const { btnArray = [], chooseTitle = '', isRow } = Common.GameSubChooseArray ?? {};
    unasked(this.node);
    this.btnNodeContent.destroyChildren();
    const layout = this.btnNodeContent.get(Layout);
    if (layout) layout.columns = isRow ? btnArray.length : 1;
    btnArray.forEach((option, index) => {
      const node = this.btnNode.clone().set({ name: `选项：${option}`, x: 0, y: 0, active: true });
      if (isRow) node.width /= btnArray.length;
      node.touchIndex = index;
      write(node.child('lab'), option);
      (node.get(Button) ?? node.add(Button)).handler = () => this.chooseBtnClickEvent(node);
      this.btnNodeContent.addChild(node);
    });
    const title = this.node.find('title');
    if (title) write(title, chooseTitle);
  }

  chooseBtnClickEvent({ name, touchIndex = 0 }: Node): void {
    Common5.playEffect('点击音效');
    reportTouch(name);
    hide(this.node);
    const result = Common.GameSubChooseArray?.btnArrayResult?.[touchIndex];
    const choice = result === undefined ? { touchIndex } : { touchIndex, result };
    EventMgr.emitEvent_custom(kpd_Event.chooseResult, choice);
    // Also if a listener has shown it again: the next choice comes after the scene's reaction.
    hide(this.node);
  }

  /** For a layer that has a child "closeBtn". */
  setCloseBtnShow(isShown: boolean): void {
    this.node.find('closeBtn')?.set({ active: isShown });
  }

  closeBtnClickEvent(): void {
    Common5.playEffect('点击音效');
    hide(this.node);
    EventMgr.emitEvent_custom(kpd_Event.chooseResult, { touchIndex: -1 });
  }
}

const LETTERS = { bold: true, color: 0xffffff, outlineWidth: 5 };

/** A hidden choice layer in the usual look: the question at `y`, the buttons below it. */
export function choiceLayer(y = -200): Node {
  const btnNode = picture('btnNode', ui.buttonOrange, { width: 500, active: false })
    .with(Button, { sound: '' })
    .addChildren(
      text(
        'lab',
        '',
        { y: 5, width: 450, height: 64 },
        { ...LETTERS, size: 36, outlineColor: 0x9a4f0b },
      ),
    );
  const btnNodeContent = group('btnNodeContent', { y: -60, anchorY: 1 }).with(Layout, {
    kind: 'grid',
    gapX: 36,
    gapY: 18,
  });
  return group('ChooseLayer', { y, active: false }, [
    text('title', '', { width: 580, height: 96 }, { ...LETTERS, size: 40 }),
    btnNode,
    btnNodeContent,
  ])
    .with(ChooseBtnLayer, { btnNode, btnNodeContent })
    .with(PopIn, { from: 0.85 });
}
