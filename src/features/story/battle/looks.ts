import { ANCIENT, GARDEN_GENERAL, GENERALS, IRON_GENERAL } from '../../../people/cast';
import { LIN_SOLDIER } from '../../../people/houses';
import { type Garment, held, type Look, wearing } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { armour, cape, helmet, officialHat } from '../../../people/wardrobe/ancient';
import { moustache } from '../../../people/wardrobe/hair';
import { fan, spear, sword } from '../../../people/wardrobe/things';
import art from './pictures';
import type { Fighter } from './table';

const BLACK_IRON = '#4a4a5c';
/** A soldier without the spear. */
const OFFICER = {
  ...LIN_SOLDIER,
  wears: LIN_SOLDIER.wears.filter(({ slot }) => slot !== 'farHand'),
};

/** In the hand that strikes. */
const lance: Garment = { ...spear(), slot: 'hand', side: 'near' };

export const FIGHTERS: Record<Fighter['personName'], Look> = {
  冼英: wearing(GENERALS.冼英, sword()),
  红玉: wearing(GENERALS.红玉, held(art.mallet)),
  妇好: wearing(GENERALS.妇好, held(art.axe)),
  妙真: wearing(GENERALS.妙真, lance),
  木兰: wearing(GENERALS.木兰, lance),
  楚瑶: wearing(ANCIENT.STREAMER, fan()),
  楚靓: wearing(ANCIENT.MERCHANT, held(art.abacus)),
  楚丽: wearing(ANCIENT.MERCHANTS_SISTER, held(art.mallet)),
  顾嘉: wearing(ANCIENT.HERO, cape('#dc3a30'), sword()),
  铁将军: wearing(IRON_GENERAL, sword()),
  代班副将: wearing({ ...OFFICER, body: 'thin' }, sword()),
  戏迷守将: wearing({ ...OFFICER, body: 'fat' }, moustache(), officialHat(), fan()),
  屠万山: wearing(GARDEN_GENERAL, held(art.axe)),
  林邪: wearing(ANCIENT.BROTHER, armour(BLACK_IRON, '#7c7c94'), helmet(BLACK_IRON), sword()),
  林霸: wearing(ANCIENT.FATHER, sword()),
};

/** A lunge that lands after a third of a second, and the recoil from the other's blow. */
export const blow: Movement = {
  length: 1,
  keys: {
    0: { near: [30, -40], tilt: 10, nearHand: 'fist', farHand: 'fist', far: [-30, -60] },
    0.16: { near: [40, 16], tilt: -30, lean: -9, twist: 14, hip: [-8, 0] },
    0.33: { near: [86, -44], tilt: 62, lean: 14, twist: 30, hip: [22, -10] },
    0.52: { near: [56, -50], tilt: 26, lean: -12, head: -10, twist: 10, hip: [-12, -4] },
    0.9: { near: [44, -56], tilt: 4, lean: 0, head: 0, hip: [0, -4] },
  },
};

export const onGuard: Movement = {
  length: 0.8,
  keys: {
    0: { near: [52, -58], tilt: 4, twist: 16, nearHand: 'fist', hip: [0, -4], lean: 3 },
    0.4: { near: [54, -62], hip: [2, -10] },
  },
};

/** The weapon is shaken at arm's length, clear of the face. */
export const triumph: Movement = {
  length: 0.6,
  keys: {
    0: {
      near: [92, -30],
      far: [-30, -60],
      tilt: 22,
      twist: 34,
      nearHand: 'fist',
      lean: -4,
      head: -6,
    },
    0.3: { near: [96, 0], tilt: 14, hip: [0, 14], nearFoot: [0, 14], farFoot: [0, 14] },
  },
};
