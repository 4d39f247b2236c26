import { soft } from '../../../core/pictures';
import { Node, RichText } from '../../../engine';
import { WIFE_IN_COAT } from '../../../people/cast';
import { shiver } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { Good } from '../../../rules/good';
import { picture, textButton } from '../../../ui/build';
import { beckoning } from '../../../ui/buttons';
import { goodIcon } from '../../../ui/good-icon';
import { popup } from '../../../ui/popup';
import { BELOW_EXIT, clicking, DRAW_PLACES } from '../shared';
import { BOARD_TIP } from './lines';
import art from './pictures';

/** Sends him home with the board: she is freezing beside the broken window. */
export function boardTip(goHome: () => void): Node {
  const wife = person('老婆', WIFE_IN_COAT, { x: 110, y: -122, scale: 0.7 });
  const home = picture('home', art.brokenWindow, { y: 130 }).addChildren(
    wife.face('left').mood('sad').loop(shiver),
  );
  const line = new Node('line')
    .set({ x: 70, y: -105, width: 340, height: 150 })
    .with(RichText, { text: BOARD_TIP.line, size: 32, lineHeight: 48, bold: true });
  const button = textButton('goHome', BOARD_TIP.button, 'green', goHome, { y: -250 });
  return popup('muBanTipNode', BOARD_TIP.title, { width: 560, height: 680 }, [
    home,
    picture('glow', soft.glow, { x: -170, y: -105, width: 220, height: 220 }),
    goodIcon(Good.Board, 130, { x: -170, y: -105 }),
    line,
    beckoning(clicking(DRAW_PLACES.junkyard, button)),
  ]).set({ order: BELOW_EXIT });
}
