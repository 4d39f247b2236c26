import { fixedTo, type Garment, type Look } from '../../../../people/look';
import { zombie } from '../../../../people/undead';
import { chefHat, hardHat, strawHat } from '../../../../people/wardrobe/accessories';
import { officialHat, robe } from '../../../../people/wardrobe/ancient';
import {
  BROWN_HAIR,
  dress,
  GREY_HAIR,
  longHair,
  shoes,
  shortHair,
  suit,
  trousers,
} from '../../../../people/wardrobe/basics';
import { balding, crewCut, messyHair, moustache, ponytail } from '../../../../people/wardrobe/hair';
import { apron, coat, jacket, sneakers } from '../../../../people/wardrobe/modern';
import worn from './worn.pictures';

export const REPORTER: Look = {
  woman: true,
  mood: 'worried',
  wears: [
    ponytail(BROWN_HAIR),
    trousers('#3f5c94'),
    jacket('#f8a83c'),
    sneakers('#fff'),
    fixedTo('chest', worn.camera, 'neck'),
  ],
};

/** By the item that drives each off. */
export const INFECTED = {
  牛肉: { ...zombie(crewCut(), chefHat(), apron('#fff')), body: 'fat' },
  砖: zombie(shortHair(), hardHat()),
  打火机: zombie(balding(GREY_HAIR), moustache(GREY_HAIR), strawHat()),
  手电筒: { ...zombie(longHair(), dress('#f0f0f8')), woman: true },
  鞋子道具: zombie(messyHair(), suit('#5c6078')),
  符咒: zombie(shortHair(), robe('#34508c', '#e8c45c'), officialHat()),
} satisfies Record<string, Look>;

const claw: Garment = { side: 'far', pieces: [['hand', worn.claw]] };

export const CURED_DIRECTOR: Look = {
  wears: [
    messyHair(GREY_HAIR),
    moustache(GREY_HAIR),
    trousers('#4a4c60'),
    coat('#f8f8ff'),
    shoes(),
  ],
};
export const DIRECTOR: Look = {
  mood: 'sly',
  wears: [
    ...CURED_DIRECTOR.wears,
    claw,
    fixedTo('chest', worn.slime, 'neck'),
    fixedTo('skirt', worn.key, 'hips'),
    fixedTo('eyes', worn.redEyes, 'face'),
    fixedTo('back', worn.tail, 'back'),
  ],
};
