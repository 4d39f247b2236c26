import { combine, type Drawing, pictures, place } from '../../../../art/drawing';
import { thing } from '../../../../art/emoji';
import { body } from '../../../../art/people/still';
import { box, shape, stroke } from '../../../../art/shapes';
import { HERO, WIFE } from '../../../people/family';

/** An open notebook: on one page the couple, on the other one nothing yet. */
function openNotebook(): Drawing {
  const page = 'M0 14Q70 -8 150 12V196Q70 178 0 198Z';
  const mirrored = (svg: string) => `<g transform="translate(300 0) scale(-1 1)">${svg}</g>`;
  const half = shape(page, '#fffaf0') + stroke('M146 14V192', '#e2cfae', 5);
  return combine(
    340,
    236,
    box(8, 14, 324, 214, 14, '#8f4a34'),
    box(8, 14, 324, 206, 14, '#b5604a'),
    '<g transform="translate(20 10)">',
    half + mirrored(half),
    place(body({ ...HERO, mood: 'happy' }), 6, 44, { width: 96 }),
    place(body({ ...WIFE, mood: 'happy' }), 60, 44, { width: 96 }),
    place(thing('red-heart', { size: 30 }), 64, 20),
    stroke('M178 60H274M178 92H274M178 124H274M178 156H230', '#ddc9a6', 4),
    place(thing('pencil', { size: 66 }), 216, 110),
    '</g>',
  );
}

export default pictures({ openNotebook: openNotebook() });
