/*
 * Draws the cover: three coloured stripes with a girl on each, happy and already in her whole
 * outfit.
 */
import { cover } from '../../../../../art/cover';
import { moved } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { box } from '../../../../../art/shapes';
import { wearing } from '../../../../people/look';
import { GIRLS, MEETINGS } from './cast';
import { outfitFor, PIECES } from './pieces';

/**
 * The stripes are 84 wide but 83 apart, and the overlap of one leaves no seam between them.
 */
export default cover(
  ...['#ffc4cc', '#b8e8ee', '#dcecb4'].map((colour, i) => box(i * 83, 0, 84, 190, 0, colour)),
  ...MEETINGS.map((meeting, i) => {
    const outfit = outfitFor(meeting).flatMap((name) => PIECES[name].wears);
    const look = wearing({ ...GIRLS[meeting], mood: 'happy' }, ...outfit);
    return moved(`translate(${44 + i * 83} 182) scale(.5)`, posed(look));
  }),
);
