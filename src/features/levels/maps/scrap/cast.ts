/*
 * Defines how the three people of the farmyard look: the scene stands two of them up as moving
 * figures, and the third is painted into the backdrop.
 */
import type { Look } from '../../../../people/look';
import { strawHat } from '../../../../people/wardrobe/accessories';
import {
  perm,
  shirt,
  shoes,
  shortHair,
  tee,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { balding } from '../../../../people/wardrobe/hair';
import { apron, gloves, slippers } from '../../../../people/wardrobe/modern';

/**
 * The level's bark routine puts him back to this same mood afterwards, so change both together.
 */
export const BUYER: Look = {
  mood: 'happy',
  wears: [shortHair(), strawHat(), tee('#f89840'), gloves('#fff'), trousers('#54607c'), shoes()],
};
export const AUNTIE: Look = {
  woman: true,
  body: 'fat',
  mood: 'smug',
  wears: [perm(), shirt('#d85878'), apron('#78b8a0'), trousers('#6c5470'), slippers('#d85878')],
};
export const UNCLE: Look = {
  body: 'thin',
  mood: 'shocked',
  wears: [balding(), vest(), trousers('#8c7c68'), slippers('#58a8d8')],
};
