import { screen } from '../core/screens';
import { Component, Label, type Node } from '../engine';
import { text, textButton } from './build';
import { popup } from './popup';

/** A message in a box that stays until the player confirms it. */
export class SpecialTipsView extends Component {
  contentStr!: Node;
  #whenClosed: (() => void) | null | undefined;

  initView(message: string, whenClosed?: (() => void) | null): void {
    this.#whenClosed = whenClosed;
    const label = this.contentStr.get(Label);
    if (label) label.text = message;
  }

  onClose(): void {
    this.#whenClosed?.();
    this.node.destroy();
  }
}

function specialTipsView(): Node {
  const contentStr = text('content', '', { y: 36, width: 460, height: 150 }, { size: 36 });
  const close = textButton('close', '确 定', 'orange', () => view.onClose(), { y: -100 });
  const box = popup('specialTipsView', '提示', { width: 560, height: 360 }, [contentStr, close]);
  const view = box.add(SpecialTipsView, { contentStr });
  return box;
}

export default screen({ build: specialTipsView, script: SpecialTipsView });
