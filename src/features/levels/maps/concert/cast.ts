import { fixedTo, held, inFarHand, type Look } from '../../../../people/look';
import { boots, scarf, sunglasses } from '../../../../people/wardrobe/accessories';
import { armour, cape, hairpin, robe, tunic } from '../../../../people/wardrobe/ancient';
import {
  GREY_HAIR,
  longHair,
  shoes,
  shorts,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import {
  balding,
  coiledHair,
  fullBeard,
  longBeard,
  messyHair,
  twinBuns,
} from '../../../../people/wardrobe/hair';
import art from './costumes.pictures';

const MICROPHONE = held(art.microphone);

export const MONK: Look = {
  mood: 'happy',
  wears: [
    robe('#ffe08a'),
    fixedTo('gown', art.kasaya, 'over'),
    fixedTo('chest', art.stole),
    fixedTo('head', art.monkCrown, 'hair'),
    shoes(),
    MICROPHONE,
  ],
};
export const MONKEY: Look = {
  mood: 'smug',
  body: 'thin',
  wears: [
    tunic('#ffd23a', '#d8322e'),
    trousers('#d8322e'),
    fixedTo('skirt', art.tigerSkirt, 'over'),
    scarf('#3f8fd6'),
    fixedTo('back', art.tail),
    fixedTo('head', art.fur, 'hair'),
    boots(),
    MICROPHONE,
  ],
};
export const PIG: Look = {
  mood: 'happy',
  body: 'fat',
  complexion: '#ffcfc6',
  wears: [
    tunic('#565078'),
    trousers('#7a8aa8'),
    fixedTo('head', art.pigEars, 'hair'),
    fixedTo('eyes', art.snout),
    shoes(),
    MICROPHONE,
  ],
};
export const PORTER: Look = {
  body: 'muscular',
  complexion: '#ecc09a',
  wears: [
    tunic('#3f9a94'),
    trousers('#8a6248'),
    fixedTo('chest', art.beads),
    balding('#b0502c'),
    fullBeard('#b0502c'),
    boots(),
    MICROPHONE,
  ],
};

export const OX: Look = {
  mood: 'sly',
  body: 'muscular',
  complexion: '#e8b25c',
  wears: [
    trousers('#54434a'),
    armour('#8f1f2c', '#a9b0c4'),
    cape('#8f1f2c'),
    messyHair('#8a5a44'),
    fixedTo('head', art.horns, 'head'),
    fixedTo('eyes', art.muzzle),
    boots(),
  ],
};
export const FAN_PRINCESS: Look = {
  woman: true,
  mood: 'cross',
  wears: [coiledHair(), robe('#5fc0a0'), hairpin('#ff8fb0'), inFarHand(held(art.palmLeaf))],
};
export const BONE_LADY: Look = {
  woman: true,
  mood: 'love',
  complexion: '#fff0ea',
  wears: [longHair(GREY_HAIR), robe('#f6f2ff', '#9a7ad8'), hairpin('#9a7ad8')],
};
export const JUGGLER: Look = {
  age: 'child',
  mood: 'laughing',
  wears: [twinBuns(), vest('#e8483e'), shorts('#5fb356'), scarf('#ff8fb0')],
};
export const EARTH_GOD: Look = {
  age: 'old',
  wears: [balding(GREY_HAIR), longBeard(GREY_HAIR), robe('#c9974a'), fixedTo('eyes', art.flush)],
};

/** What a singer keeps on after each song. */
export const KEEPSAKES = {
  PingGuo: [fixedTo('head', art.apple)],
  ZaoGao: [fixedTo('back', art.wings)],
  KaFei: [inFarHand(held(art.cup))],
  WuHuan: [fixedTo('waist', art.hoops, 'hips')],
  ShouBiao: [fixedTo('chest', art.watch, 'neck')],
  MeiHua: [fixedTo('head', art.plum, 'head')],
  WuKong: [fixedTo('nape', art.plumes)],
  LuoShiFen: [inFarHand(held(art.bowl))],
  HeiTaoA: [fixedTo('head', art.card, 'head'), sunglasses()],
  SanErSan: [fixedTo('eyes', art.flush)],
};
