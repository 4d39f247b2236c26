import type { Look } from '../../../../people/look';
import { dirt, hairBow } from '../../../../people/wardrobe/accessories';
import { shoes, shorts, slickHair, suit, tee, trousers } from '../../../../people/wardrobe/basics';
import { messyHair } from '../../../../people/wardrobe/hair';
import { slippers } from '../../../../people/wardrobe/modern';
import { bouquet } from '../../../../people/wardrobe/things';

export const GRIME = dirt();
export const SHORTS = shorts('#54607c');

/** Under her padded clothes she is dressed for sports. */
export const GIRL: Look = {
  woman: true,
  body: 'fat',
  mood: 'scared',
  wears: [
    messyHair('#6e5a44'),
    hairBow('#e8403c'),
    tee('#8cd0c4'),
    SHORTS,
    slippers('#f890b4'),
    GRIME,
  ],
};

export const BOYFRIEND: Look = {
  mood: 'happy',
  wears: [slickHair(), suit('#5c84c4'), trousers('#44507a'), shoes(), bouquet()],
};
