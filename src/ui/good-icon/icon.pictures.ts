import { type Drawing, pictures } from '../../../art/drawing';
import { ICONS } from '../../../art/goods';
import { emoji, icon, WHITE } from '../../../art/goods/kit';
import { label } from '../../../art/shapes';
import { ALL_GOODS } from '../../rules/goods/catalogue';

// In the order of the tables, so that what one place gives shares its pages.
const icons = ALL_GOODS.flatMap(({ goodId, descStr }) => {
  const drawing = ICONS[descStr];
  return drawing ? [[`icon/${goodId}`, drawing] as const] : [];
});

const unknown = icon(emoji('package'), [label('?', 50, 78, 70, WHITE)]);

export default pictures<Record<string, Drawing>>(
  { ...Object.fromEntries(icons), 'icon/unknown': unknown },
  { onDemand: true },
);
