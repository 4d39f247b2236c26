import { fixedTo, type Look } from '../../../../people/look';
import { dirt, glasses } from '../../../../people/wardrobe/accessories';
import { dress, earrings, pearls, pumps, rags, trousers } from '../../../../people/wardrobe/basics';
import { tightBun, wavyHair } from '../../../../people/wardrobe/hair';
import { slippers } from '../../../../people/wardrobe/modern';
import { posing } from '../shared/posing';
import art from './pictures';

export const GRIME = dirt();
export const NOBODY: Look = {
  woman: true,
  mood: 'sad',
  wears: [
    tightBun('#7c6c60'),
    glasses(),
    GRIME,
    rags('#b8b0c8'),
    trousers('#6c7c9c'),
    slippers('#58b868'),
  ],
};

export const MAKE_OVER = {
  head: [wavyHair('#c8683c'), earrings(), fixedTo('head', art.catEars, 'head')],
  body: [dress('#8c50e0', '#ffd860'), pearls()],
  feet: [pumps('#ff4870')],
};

export const armUp = posing({ near: [-92, 40], nearHand: 'open', head: 8, lean: 4 });
