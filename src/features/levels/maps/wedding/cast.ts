import { fixedTo, held, inFarHand, type Look } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { boots, glasses, hairBow, rosette } from '../../../../people/wardrobe/accessories';
import { cape, hairpin, officialHat, robe, tunic } from '../../../../people/wardrobe/ancient';
import {
  dress,
  earrings,
  GREY_HAIR,
  perm,
  shoes,
  shorts,
  tee,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import {
  balding,
  crewCut,
  fullBeard,
  moustache,
  tightBun,
  tuft,
  twinBuns,
} from '../../../../people/wardrobe/hair';
import { cane, sword } from '../../../../people/wardrobe/things';
import art from './faces.pictures';

// Whoever isn't to be found keeps his face behind something.

export const GROOM: Look = {
  age: 'old',
  mood: 'shy',
  wears: [
    balding(GREY_HAIR),
    moustache(GREY_HAIR),
    robe('#3f5a9a', '#ffd05a'),
    rosette(),
    shoes(),
    fixedTo('eyes', art.fan, 'face'),
    inFarHand(cane()),
  ],
};
export const PIPER: Look = {
  body: 'fat',
  mood: 'laughing',
  wears: [
    crewCut(),
    tunic('#f0b03c', '#cf3b35'),
    trousers('#cf3b35'),
    shoes(),
    fixedTo('eyes', art.horn, 'face'),
  ],
};

export const BRIDE: Look = {
  woman: true,
  age: 'old',
  mood: 'happy',
  wears: [
    tightBun(GREY_HAIR),
    hairpin('#ff6f8c'),
    glasses(),
    earrings(),
    robe('#e8403c', '#ffd05a'),
    shoes('#b8303c'),
  ],
};
export const CHILD: Look = {
  age: 'child',
  mood: 'sly',
  wears: [crewCut(), tee('#4fb0e0'), shorts('#565078'), shoes(), fixedTo('eyes', art.cream)],
};
/** He changes his painted face in a flash. */
export const PAINTED_FACES = [art.redFace, art.greenFace, art.blueFace].map((face) =>
  fixedTo('eyes', face, 'face'),
);
export const ACTOR: Look = {
  wears: [
    crewCut(),
    tunic('#3a3350', '#ffd05a'),
    trousers('#3a3350'),
    cape('#2f9a8c'),
    boots(),
    ...PAINTED_FACES.slice(0, 1),
  ],
};
export const MATCHMAKER: Look = {
  woman: true,
  body: 'fat',
  mood: 'smug',
  wears: [perm(), dress('#9a5ac8'), hairBow(), fixedTo('eyes', art.halfMadeUp)],
};

// In the pictures on the wall

export const ZHONG_KUI: Look = {
  body: 'fat',
  mood: 'angry',
  complexion: '#e89070',
  wears: [crewCut(), fullBeard(), officialHat(), robe('#b8303c', '#3a3350'), boots(), sword()],
};
export const GOLDEN_BOY: Look = {
  age: 'child',
  body: 'fat',
  mood: 'happy',
  wears: [tuft(), vest('#e8403c'), trousers('#ffc83c'), inFarHand(held(art.ingot))],
};
export const JADE_GIRL: Look = {
  age: 'child',
  woman: true,
  mood: 'happy',
  wears: [twinBuns(), robe('#5fd0a8', '#ff8fb0'), inFarHand(held(art.lotus))],
};

export const hideFace: Movement = {
  length: 1.4,
  keys: {
    0: { near: [14, -12], nearHand: 'fist', twist: 12, head: 4, hip: [-3, 0] },
    0.7: { head: 8, hip: [3, -3] },
  },
};
export const blowHorn: Movement = {
  length: 0.8,
  keys: {
    0: { near: [8, -12], far: [60, -10], farInFront: true, lean: -8, hip: [0, -10] },
    0.4: { lean: 6, hip: [0, 0] },
  },
};
/** Shows what is in the far hand, stiffly, as a picture does. */
export const present: Movement = {
  length: 4,
  keys: { 0: { far: [76, -30], near: [-70, -50], tilt: -30 }, 2: { head: 2 } },
};
export const swagger: Movement = {
  length: 1.6,
  keys: {
    0: { near: [-80, -30], far: [84, 10], farHand: 'open', hip: [0, -14], farFoot: [20, 0] },
    0.8: { near: [-70, 6], far: [80, -34], hip: [-4, -6], head: -5 },
  },
};
