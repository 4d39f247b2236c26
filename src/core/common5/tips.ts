import { Label, Node, type NodeValues, type TextBox, tween } from '../../engine';
import { canvas } from '../canvas';

/** Where tips that rise from the middle end. */
const TOP = 555;

/** The game's usual message to the player: it stands in the middle, then rises and fades. */
export function showTips_custom(text: string): void {
  float(text, { y: 0 }, 2.5, TOP, { bold: true, outlineWidth: 5 });
}

/** Shows a text above the canvas, lets it stand for some seconds, then rise to a height and fade. */
function float(
  text: string,
  place: Partial<NodeValues>,
  seconds: number,
  height: number,
  style: Partial<TextBox>,
): void {
  const tip = new Node('tips').set(place);
  tip.add(Label, { text, size: 40, color: 0xffffff, outlineColor: 0, ...style });
  canvas()?.addChild(tip);
  tween(tip)
    .delay(seconds)
    .to(1, { y: height, opacity: 0 })
    .call(() => tip.destroy())
    .start();
}
