/*
 * Describes the performers as plain data: what stands behind each one, how she looks, what she
 * performs and what she says. A small helper builds the looks, so that they differ in hair and
 * colours but share mood and kinds of clothing. The order of the rows matters, because the hall
 * uses a row's index for the page, the tablet and the speech bubble alike.
 */
import type { Picture } from '../../../engine';
import { type Colour, type Garment, held, type Look } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { strike } from '../../../people/movements/quarrels';
import { hairpin, robe } from '../../../people/wardrobe/ancient';
import { bun, earrings, longHair, shoes } from '../../../people/wardrobe/basics';
import { ponytail, tightBun, wavyHair } from '../../../people/wardrobe/hair';
import { fan, sword } from '../../../people/wardrobe/things';
import type { Speaker } from '../../../sound/speech';
import { blowFlute, flourish, pluck, sway } from './movements';
import art from './pictures';
import views from './views.pictures';

export interface BeautyRow {
  /** The view behind her, and the face of her tablet. */
  view: Picture;
  tablet: Picture;
  look: Look;
  /** What she performs once she is unveiled, and with what. */
  act: Movement;
  /**
   * Put on as the veil flies and taken off when it is worn again, so she waits without it. The
   * first row has none and dances with empty hands.
   */
  instrument?: Garment;
  /**
   * Spoken and shown in her bubble once her face is free, provided her page is still in view.
   */
  line: string;
  voice: Speaker;
}

/**
 * The sash colour also goes to the hairpin and the shoes. The shy mood is the one that
 * Beauty.veil() returns to, so the first wait looks like the later ones.
 */
const lady = (hair: Garment, gown: Colour, sash: Colour): Look => ({
  woman: true,
  mood: 'shy',
  wears: [hair, hairpin(sash), earrings(), robe(gown, '#fff6e4', sash), shoes(sash)],
});

/** One for each page. */
export const BEAUTIES: readonly BeautyRow[] = [
  {
    view: views.peach,
    tablet: art.桃夭,
    look: lady(tightBun('#6e4a44'), '#ff9fbc', '#d8446c'),
    act: sway,
    line: '看完这支舞，记得给好评！',
    voice: 'loud-girl',
  },
  {
    view: views.moon,
    tablet: art.望舒,
    look: lady(longHair('#464060'), '#c4b0f4', '#6a54ac'),
    act: pluck,
    instrument: { slot: 'neck', pieces: [['chest', art.lute]] },
    line: '点歌另算，这首白送。',
    voice: 'woman',
  },
  {
    view: views.bamboo,
    tablet: art.青筠,
    look: lady(bun('#3f5560'), '#6cd0b0', '#22806c'),
    act: blowFlute,
    instrument: held(art.flute),
    line: '盖了一天，可算能喘气了。',
    voice: 'dry-woman',
  },
  {
    view: views.maple,
    tablet: art.丹枫,
    look: lady(wavyHair('#8a4638'), '#ffd04a', '#d8602c'),
    act: flourish,
    instrument: fan('#e2483f'),
    line: '好眼光，一翻就是台柱子！',
    voice: 'woman',
  },
  {
    view: views.snow,
    tablet: art.傲雪,
    look: lady(ponytail(), '#5c9ce0', '#c8362f'),
    act: strike,
    instrument: sword(),
    line: '站远些，这剑可是真的。',
    voice: 'dry-woman',
  },
];
