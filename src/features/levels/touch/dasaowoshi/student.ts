import type { Look } from '../../../../people/look';
import { twinBuns } from '../../../../people/wardrobe/hair';
import { pyjamas } from '../../../../people/wardrobe/modern';

export const STUDENT: Look = { woman: true, wears: [twinBuns('#6e4a44'), pyjamas('#b8a0f0')] };
