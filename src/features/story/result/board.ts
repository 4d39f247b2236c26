import { type Node, type Picture, stopTweens } from '../../../engine';
import { picture, text } from '../../../ui/build';
import { popup, unasked } from '../../../ui/popup';

const BOARD = { width: 590, height: 400 };
/** The board lies low, which leaves the end of the scene in sight above it. */
const BOARD_Y = -390;
const SHADE_OPACITY = 70;
export const BOARD_BUTTON = { y: -106, width: 250 };
const BUTTON_PITCH = 274;
/** Centred, so that the lines end where the sentence pauses. */
const CONTENT = { size: 32, lineHeight: 44, bold: true, align: 'center' } as const;

/** The face beside the sentence. */
export const portrait = (look: Picture): Node =>
  picture('face', look, { x: -190, y: 46, scale: 150 / look.width });

/** A face, a sentence and a row of buttons, over a scene that stays in sight. */
export function resultBoard(
  name: string,
  title: string,
  face: Node,
  content: string,
  buttons: Node[],
): Node {
  const panel = popup(name, title, BOARD, [
    face,
    text('contentStr', content, { x: 80, y: 44, width: 360, height: 180 }, CONTENT),
    ...buttons.map((button, i) => button.set({ x: (i - (buttons.length - 1) / 2) * BUTTON_PITCH })),
  ]);
  panel.child('frame').y = BOARD_Y;
  stopTweens(panel.child('curtain').set({ opacity: SHADE_OPACITY }));
  return unasked(panel);
}
