import type { Look } from '../../../../people/look';
import { cap } from '../../../../people/wardrobe/accessories';
import { dress, perm, shoes, shortHair, trousers, vest } from '../../../../people/wardrobe/basics';
import { moustache, wavyHair } from '../../../../people/wardrobe/hair';
import { apron, pyjamas, slippers } from '../../../../people/wardrobe/modern';
import { bouquet } from '../../../../people/wardrobe/things';

export const HUSBAND: Look = {
  mood: 'smug',
  wears: [shortHair(), pyjamas('#88b4e0'), slippers('#fff')],
};
export const WIFE: Look = {
  woman: true,
  wears: [perm(), dress('#e8788c'), apron('#fff3da'), slippers('#e8788c')],
};
export const SISTER: Look = { woman: true, mood: 'happy', wears: [wavyHair('#8c4830')] };
export const NEIGHBOUR: Look = {
  body: 'muscular',
  mood: 'sly',
  wears: [cap('#48a858'), moustache(), vest(), trousers('#54607c'), shoes(), bouquet()],
};
