import type { Node } from '../../../engine';
import { popup } from '../../../ui/popup';
import { BLOCK_WIDTH, textBlock } from './tip-blocks';

/** In units: the board around the text. */
const MARGIN = { across: 64, up: 120 };

/** Tells the rules of a level. */
export function rulePanel(rules: string, close: () => void): Node {
  const block = textBlock('guizeLabel', rules).set({ y: -14 });
  const size = { width: BLOCK_WIDTH + MARGIN.across, height: block.height + MARGIN.up };
  return popup('guizeNode', '规则', size, [block], close);
}
