import { things } from '../../../core/pictures';
import { group, labelOf, type Place, picture, text } from '../../../ui/build';

/** A caption, a coin, and the label for a sum of gold. */
export function priceLine(caption: string, place: Place) {
  const sum = text(
    'priceLab',
    '',
    { x: 28, anchorX: 0 },
    { size: 42, bold: true, color: 0xc8402f },
  );
  const node = group('price', place, [
    text('caption', caption, { x: -24, anchorX: 1 }, { size: 32, bold: true }),
    picture('coin', things.coin, { x: -4, scale: 0.55 }),
    sum,
  ]);
  return { node, label: labelOf(sum) };
}
