import { ui } from '../../../core/pictures';
import { ExitRoom } from '../../../core/screens/exit-room';
import { Blocker, Button, Fasten, HEIGHT, Node } from '../../../engine';
import { group, type Place, picture, text, textButton } from '../../../ui/build';
import { beckoning, videoButton } from '../../../ui/buttons';
import { currencyBar } from '../../../ui/currency-bar';
import { AboveBubbles } from '../../../ui/speech-bubble';
import { dealerButton, purchaseList, shoppingList } from '../../goods';
import type { DrawPlace } from './places';

const HINT = '获得的物品可用于地摊和商人交易';
const SMALL = { size: 24, bold: true, color: 0xffffff, outlineWidth: 4, outlineColor: 0x4a2c1a };
/** The row of the buttons that start a go. */
const BUTTONS = { y: -548, width: 270, pitch: 292 };

/** The drawing order of a panel that covers the place, but leaves the way out. */
export const BELOW_EXIT = 1;

/**
 * The root node of a draw game. Its bars and lists take the upper 250 units, and on the left 330
 * while a task wants a good from here; the hint takes the lowest 46.
 */
export function drawScreen(name: string, place: DrawPlace, ...content: Node[]): Node {
  const shopping = shoppingList(place.key).with(Fasten, { left: 14, top: 216 });
  const purchase = purchaseList(place.areas).with(Fasten, { top: 128 });
  const exit = picture('exitRoom', ui.back, { order: BELOW_EXIT + 1 });
  const bar = currencyBar();
  const dealer = dealerButton().with(Fasten, { right: 14, top: 112 });
  for (const node of [bar, exit, dealer, ...shopping.children, ...purchase.children]) {
    node.add(AboveBubbles);
  }
  return new Node(name)
    .set({ width: 1000, height: HEIGHT })
    .with(Blocker)
    .addChildren(
      ...content,
      text('hint', place.hint ?? HINT, {}, SMALL).with(Fasten, { bottom: 10 }),
      shopping,
      purchase,
      dealer,
      bar,
      exit.with(Fasten, { left: 14, top: 122 }).with(ExitRoom),
    );
}

type Action = [name: string, caption: string, handler: () => void];

/** The plain go and, beside it, the five that a video pays for. */
export function goButtons(place: DrawPlace, once: Action, five: Action) {
  const at = (side: number): Place => ({ x: (side * BUTTONS.pitch) / 2, width: BUTTONS.width });
  const onceButton = textButton(once[0], once[1], 'green', once[2], at(-1));
  const fiveButton = videoButton(five[0], five[1], 'orange', five[2], at(1)).addChildren(
    text('promise', '必出稀有物品', { x: -22, y: 58 }, { ...SMALL, color: 0xffe45c }),
  );
  for (const button of [onceButton, fiveButton]) clicking(place, button);
  const node = group('buttons', { y: BUTTONS.y }, [beckoning(onceButton), fiveButton]);
  return { node, once: onceButton, five: fiveButton };
}

/** Gives a button the click of its place. */
export function clicking({ click = '' }: DrawPlace, button: Node): Node {
  (button.get(Button) as Button).sound = click;
  return button;
}
