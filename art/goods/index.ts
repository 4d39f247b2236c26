import type { Icons } from './kit';
import { parcels } from './parcels';

/** The icons of all goods, by name. Goods of the same name share one. */
export const ICONS: Icons = {
  ...parcels,
};
