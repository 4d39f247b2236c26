import type { Look } from '../../../../people/look';
import { cap } from '../../../../people/wardrobe/accessories';
import { shoes, suit, trousers } from '../../../../people/wardrobe/basics';
import { bob } from '../../../../people/wardrobe/hair';

/** She looks into every case. */
export const OFFICER: Look = {
  woman: true,
  mood: 'determined',
  wears: [bob(), trousers('#34487c'), suit('#4468b0', '#28345c'), shoes(), cap('#34487c')],
};
