import { fixedTo, held, inFarHand, type Look, wearing } from '../../../../people/look';
import * as pilgrims from '../../../../people/pilgrims';
import { boots, scarf, sunglasses } from '../../../../people/wardrobe/accessories';
import { armour, cape, hairpin, robe } from '../../../../people/wardrobe/ancient';
import { GREY_HAIR, longHair, shorts, trousers, vest } from '../../../../people/wardrobe/basics';
import {
  balding,
  coiledHair,
  longBeard,
  messyHair,
  twinBuns,
} from '../../../../people/wardrobe/hair';
import art from './costumes.pictures';

const MICROPHONE = held(art.microphone);

export const MONK = wearing(pilgrims.MONK, MICROPHONE);
export const MONKEY = wearing(pilgrims.MONKEY, MICROPHONE);
export const PIG = wearing(pilgrims.PIG, MICROPHONE);
export const PORTER = wearing(pilgrims.PORTER, MICROPHONE);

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
