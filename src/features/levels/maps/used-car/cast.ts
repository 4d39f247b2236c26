/*
 * Dresses the three people of the showroom as plain data; the buyer's look also serves for his
 * face in the car's pictures.
 */
import { fixedTo, type Look } from '../../../../people/look';
import { bowTie, glasses } from '../../../../people/wardrobe/accessories';
import {
  dress,
  pearls,
  pumps,
  shoes,
  slickHair,
  suit,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { crewCut, moustache, tightBun } from '../../../../people/wardrobe/hair';
import { coat } from '../../../../people/wardrobe/modern';
import art from './pictures';

/**
 * Kept apart from the buyer's look because the level takes off and puts back these very pieces,
 * which BUYER spreads in last.
 */
export const FUR_COAT = [coat('#9c6840'), fixedTo('chest', art.furCollar, 'neck')];

export const BUYER: Look = {
  body: 'fat',
  mood: 'worried',
  wears: [crewCut(), vest(), trousers('#4c4858'), shoes(), ...FUR_COAT],
};
export const WIFE: Look = {
  woman: true,
  mood: 'love',
  wears: [tightBun('#8c4830'), dress('#48a888'), pearls(), pumps('#e8584c')],
};
export const DEALER: Look = {
  body: 'thin',
  mood: 'sly',
  wears: [
    slickHair(),
    moustache(),
    glasses(),
    suit('#54508c'),
    trousers('#54508c'),
    bowTie(),
    shoes(),
  ],
};
