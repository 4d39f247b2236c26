import { animals } from './animals';
import { antiques } from './antiques';
import { artefacts } from './artefacts';
import { beasts } from './beasts';
import { catches } from './catches';
import { famousTeas } from './famous-teas';
import { groceries } from './groceries';
import { herbs } from './herbs';
import { icePrizes } from './ice-prizes';
import { jewels } from './jewels';
import type { Icons } from './kit';
import { operas } from './operas';
import { palaceGifts } from './palace-gifts';
import { parcels } from './parcels';
import { porcelain } from './porcelain';
import { qinRelics } from './qin-relics';
import { rareHerbs } from './rare-herbs';
import { recipes } from './recipes';
import { rubbish } from './rubbish';
import { sewerFinds } from './sewer-finds';
import { statues } from './statues';
import { story } from './story';
import { swords } from './swords';
import { teas } from './teas';
import { tombTreasures } from './tomb-treasures';
import { trees } from './trees';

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
  ...teas,
  ...herbs,
  ...trees,
  ...recipes,
  ...tombTreasures,
  ...palaceGifts,
  ...antiques,
  ...jewels,
  ...porcelain,
  ...statues,
  ...artefacts,
  ...swords,
  ...beasts,
  ...operas,
  ...famousTeas,
  ...rareHerbs,
  ...qinRelics,
};
