import { ui } from '../../../core/pictures';
import { Button, Component, type Node } from '../../../engine';
import { picture, text } from '../../../ui/build';

const SHOWN_SECONDS = 3;

/** A box that goes by itself, or when it is tapped. */
export class DiaoyuTips extends Component {
  show(): void {
    this.node.active = true;
    this.scheduleOnce(this.handleCloseTips, SHOWN_SECONDS);
  }

  handleCloseTips(): void {
    this.node.active = false;
  }
}

export function noMoneyTips(): DiaoyuTips {
  const style = { size: 30, bold: true, align: 'left' } as const;
  const box: Node = picture('tipsNode', ui.panel, {
    y: -200,
    width: 540,
    height: 130,
    active: false,
  })
    .addChildren(
      text('lbl', '没钱钓什么鱼，赶紧搞钱去吧。', { y: 4, width: 440, height: 50 }, style),
    )
    .with(Button, { handler: () => tips.handleCloseTips() });
  const tips = box.add(DiaoyuTips);
  return tips;
}
