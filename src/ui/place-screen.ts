import { ui } from '../core/pictures';
import { ExitRoom } from '../core/screens';
import { Blocker, Fasten, HEIGHT, Node } from '../engine';
import { picture, text } from './build';
import { currencyBar } from './currency-bar';
import { AboveBubbles } from './speech-bubble';

/** The drawing order of a panel that covers the place, but leaves the way out. */
export const BELOW_EXIT = 1;
/** The same for a popup that covers the way out, too. */
export const ABOVE_EXIT = 3;

const CAPTION = { size: 26, bold: true, color: 0xffffff, outlineWidth: 5, outlineColor: 0x4a2c1a };

/** The way out of a place, below the currency bar. */
export const exitButton = (name: string): Node =>
  picture(name, ui.back)
    .addChildren(text('caption', '返回', { y: -40 }, CAPTION))
    .with(Fasten, { left: 14, top: 122 })
    .with(ExitRoom);

/** The root node of a place that fills the screen, with the currency bar and the way out. */
export const placeScreen = (name: string, ...content: Node[]): Node =>
  fillPlace(new Node(name), ...content);

/** The same for a root that exists already, because its content needs its script. */
export function fillPlace(root: Node, ...content: Node[]): Node {
  return root
    .set({ width: 1000, height: HEIGHT, opaque: true })
    .with(Blocker)
    .addChildren(
      ...content,
      currencyBar().with(AboveBubbles),
      exitButton('exitRoom')
        .set({ order: BELOW_EXIT + 1 })
        .with(AboveBubbles),
    );
}
