import { combine, pictures } from '../../../../../art/drawing';
import { icon } from '../../../../../art/icons';
import { inked, rod, slab, spot } from '../../../../../art/map';
import { face } from '../../../../../art/people/still';
import { disc, label, stroke } from '../../../../../art/shapes';
import { HERO_IN_VEST, MERCHANT, MERCHANTS_SISTER, VILLAGE_HEAD } from '../../../../people/cast';
import { QIN } from '../../../../people/houses';

export default pictures({
  hero: icon(face(HERO_IN_VEST)),
  villageHead: icon(face(VILLAGE_HEAD)),
  merchant: icon(face(MERCHANT)),
  sister: icon(face(MERCHANTS_SISTER)),
  /** The speech that he has practised for thirty years, down to the ground. */
  speech: combine(
    96,
    230,
    inked('M14 12H82V190Q84 216 56 222H4Q18 212 14 190Z', '#fff3da') +
      slab(6, 4, 84, 14, '#a8442c', 7),
    [...'身世'].map((letter, i) => label(letter, 48, 58 + i * 40, 38, '#a82820')).join(''),
    stroke('M30 118V190M48 118V200M66 118V176', '#b8a088', 4),
  ),
  banner: combine(
    130,
    440,
    rod('M65 436V16M10 34H120', '#8a5634', 7) + spot(65, 12, 9, QIN.metal),
    inked('M14 38H116V214L65 184L14 214Z', QIN.cloth),
    disc(65, 108, 44, QIN.metal) + label('秦', 65, 130, 60, '#a82820'),
  ),
});
