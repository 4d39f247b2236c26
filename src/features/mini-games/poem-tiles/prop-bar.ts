/*
 * Builds the row of prop buttons and reports taps by type. It keeps no counts: the level script
 * owns them and calls showUses at its start and after each change.
 */
import { ui } from '../../../core/pictures';
import { Button, type Node } from '../../../engine';
import { group, picture, text, write } from '../../../ui/build';
import art from './pictures';
import { PROP_ICONS } from './prop-icons';
import { type DaoJuType, isStocked } from './rules/props';

/** In the order of the types. */
const CAPTIONS = ['重新排列', '返回一步', '移出文字', '字句提示', '火眼金睛'];
const PITCH = 119;
const CORNER = { x: 34, y: 36 };
const WHITE = { size: 26, bold: true, color: 0xffffff };

/** The five props along the front of the desk. */
export function propBar(onTap: (type: DaoJuType) => void) {
  // The index serves as the type, so a caption moved within the list would trigger another prop.
  const buttons = CAPTIONS.map((caption, type: DaoJuType) => {
    const corner = isStocked(type)
      ? picture('count', art.count, CORNER).addChildren(text('num', '', {}, WHITE))
      : picture('video', ui.video, { ...CORNER, scale: 0.7 });
    return group(caption, { x: (type - 2) * PITCH, width: 112, height: 140 }, [
      picture('icon', PROP_ICONS[type], { y: 16 }).addChildren(corner),
      text('caption', caption, { y: -54 }, { ...WHITE, color: 0xffe9b0 }),
    ]).with(Button, { handler: () => onTap(type) });
  });

  function showUses(uses: Record<DaoJuType, number>): void {
    buttons.forEach((button: Node, type: DaoJuType) => {
      const icon = button.child('icon');
      if (isStocked(type)) {
        // A count of 0 is falsy and shows as a plus sign; the button stays active, because a tap
        // then offers a refill.
        write(icon.child('count').child('num'), `${uses[type] || '+'}`);
      } else {
        // Once used up, such a prop loses its icon together with the video badge, and only its
        // caption remains.
        icon.active = uses[type] > 0;
        (button.get(Button) as Button).interactable = icon.active;
      }
    });
  }
  return { node: group('propNode', { y: -574 }, buttons), showUses };
}
