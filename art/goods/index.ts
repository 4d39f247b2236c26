import { animals } from './animals';
import { catches } from './catches';
import { groceries } from './groceries';
import { icePrizes } from './ice-prizes';
import type { Icons } from './kit';
import { parcels } from './parcels';
import { rubbish } from './rubbish';
import { sewerFinds } from './sewer-finds';
import { story } from './story';

/** The icons of all goods, by name. Goods of the same name share one. */
export const ICONS: Icons = {
  ...parcels,
  ...rubbish,
  ...animals,
  ...catches,
  ...groceries,
  ...icePrizes,
  ...sewerFinds,
  ...story,
};
