import { Sprite } from '../../../engine';
import { group, labelOf, OUTLINED, text } from '../../../ui/build';
import { scrollView } from '../../../ui/scrolling';
import { ItemIconBList, ItemIconBTouchScript } from './item-icons';

// In units.
const STRIP = { width: 600, height: 150 };
const ENTRY = { width: 135, height: STRIP.height };
const ICON = { y: 18, width: 100, height: 100 };

/** An empty strip of items that scrolls sideways. The levels have trays of their own. */
export function itemStrip(y: number): ItemIconBList {
  const { node: view, content } = scrollView('scrollView', STRIP, [], { kind: 'row' });
  // Outside the view, whose mask would cut a carried icon off.
  const moveNode = group('moveNode', {});
  const touchNode = group('icon', ICON).with(Sprite);
  const caption = text('touchName', '', { y: -54 }, { ...OUTLINED, size: 26 });
  const itemIcon = group('itemIcon', { ...ENTRY, active: false }, [touchNode, caption]).with(
    ItemIconBTouchScript,
    { touchNode, touchName: labelOf(caption), moveNode },
  );
  return group('ItemIconBList', { y }, [view, itemIcon, moveNode]).add(ItemIconBList, {
    itemIcon,
    content,
  });
}
