/*
 * Builds a popup with the text of one walkthrough, which destroys itself when it is closed. It
 * opens with a sample text, and whoever opens it calls initView to replace that.
 */
import { screen } from '../../../core/screens';
import { Component, Node, RichText } from '../../../engine';
import { textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';

/** Shows one walkthrough. */
export class JuQingTipView extends Component {
  contentStr!: RichText;

  initView(walkthrough: string): void {
    this.contentStr.text = walkthrough;
  }

  onBtnClose(): void {
    this.node.destroy();
  }
}

/** The screen "JuQingTipView". */
export function juQingTipView(): Node {
  const content = new Node('contentStr').set({ y: 50, width: 500, height: 560 });
  // A long walkthrough shrinks to fit the field of 500 by 560.
  const style = { size: 32, lineHeight: 46, align: 'left', overflow: 'shrink' } as const;
  const contentStr = content.add(RichText, style);
  // The handler may name script before its declaration below, because it runs only on a tap.
  const close = textButton('确定', '确 定', 'green', () => script.onBtnClose(), { y: -320 });
  const root = popup('JuQingTipView', '剧情提示', { width: 580, height: 800 }, [content, close]);
  const script = root.add(JuQingTipView, { contentStr });
  // For a start from the address bar, which hands it no walkthrough.
  script.initView('第一幕\n1.点击……');
  return root;
}

export default screen({ build: juQingTipView, script: JuQingTipView });
