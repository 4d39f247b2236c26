import { Button, Fasten, type Node } from '../../../engine';
import { group, OUTLINED, type Place, text, textButton } from '../../../ui/build';
import { beckoning, videoButton } from '../../../ui/buttons';
import { BELOW_EXIT } from '../../../ui/place-screen';
import { sourceScreen } from '../../goods';
import type { DrawPlace } from './places';

const HINT = '获得的物品可用于地摊和商人交易';
/** The row of the buttons that start a go. */
const BUTTONS = { y: -548, width: 270, pitch: 292 };

export { BELOW_EXIT };

/** The root node of a draw game: a source of goods with a hint, which takes the lowest 46 units. */
export function drawScreen(name: string, place: DrawPlace, ...content: Node[]): Node {
  const hint = text('hint', place.hint ?? HINT, {}, OUTLINED).with(Fasten, { bottom: 10 });
  return sourceScreen(name, place, ...content, hint);
}

type Action = [name: string, caption: string, handler: () => void];

/** The plain go and, beside it, the five that a video pays for. */
export function goButtons(place: DrawPlace, once: Action, five: Action) {
  const at = (side: number): Place => ({ x: (side * BUTTONS.pitch) / 2, width: BUTTONS.width });
  const onceButton = textButton(once[0], once[1], 'green', once[2], at(-1));
  const fiveButton = videoButton(five[0], five[1], 'orange', five[2], at(1)).addChildren(
    text('promise', '必出稀有物品', { x: -22, y: 58 }, { ...OUTLINED, color: 0xffe45c }),
  );
  for (const button of [onceButton, fiveButton]) clicking(place, button);
  const holder = beckoning(onceButton);
  const node = group('buttons', { y: BUTTONS.y }, [holder, fiveButton]);
  /** Without the five, the plain go takes the middle. */
  const offerFive = (isOffered: boolean) => {
    fiveButton.active = isOffered;
    holder.x = isOffered ? -BUTTONS.pitch / 2 : 0;
  };
  return { node, once: onceButton, five: fiveButton, offerFive };
}

export type GoButtons = ReturnType<typeof goButtons>;

/** Gives a button the click of its place. */
export function clicking({ click = '' }: Partial<DrawPlace>, button: Node): Node {
  (button.get(Button) as Button).sound = click;
  return button;
}

/** Takes a button's click away. */
export const silent = (button: Node): Node => clicking({}, button);
