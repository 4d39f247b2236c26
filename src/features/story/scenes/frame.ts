import { ui } from '../../../core/pictures';
import { Fasten, type Node } from '../../../engine';
import { picture, text, textButton } from '../../../ui/build';
import { hintButton, JuQingTipNode, type Walkthrough } from '../hint';

/** The buttons hang under the title, at its ends: the lower edge belongs to the strips. */
const BUTTON = { x: 222, top: 112, scale: 0.76 };

/** What the player is to find out, along the upper edge. */
export const titleFrame = (title: string): Node =>
  picture('标题框', ui.titleFrame, { width: 560, height: 78 })
    .addChildren(text('label', title, { y: 4, width: 500, height: 56 }, { size: 35, bold: true }))
    .with(Fasten, { top: 24 });

export const sceneHint = (walkthrough: Walkthrough): Node =>
  hintButton({ x: BUTTON.x - 8, y: 0 }, walkthrough)
    .set({ scale: BUTTON.scale, height: 88 })
    .with(Fasten, { top: BUTTON.top });

/** In a room, whose own row of buttons stays at the right. */
export const roomHint = (walkthrough: Walkthrough): Node =>
  sceneHint(walkthrough).set({ x: -BUTTON.x });

/** Has the hint of a scene stress its next act, from 0. */
export const turnToAct = (hint: Node, act: number): void => {
  Object.assign(hint.get(JuQingTipNode) as JuQingTipNode, { act });
};

export const backButton = (leave: () => void): Node =>
  textButton('exitRoom', '返回', 'orange', leave, {
    x: 8 - BUTTON.x,
    scale: BUTTON.scale,
    height: 88,
  }).with(Fasten, { top: BUTTON.top });
