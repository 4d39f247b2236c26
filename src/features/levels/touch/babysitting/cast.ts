/*
 * Starting looks for the five people of the yard, each a mood plus a list of garments built once
 * as the module loads. The scene hands them to person(), and the level then works on the resulting
 * figures.
 */
import type { Look } from '../../../../people/look';
import { cap, glasses, hairBow, sunglasses } from '../../../../people/wardrobe/accessories';
import {
  bun,
  dress,
  GREY_HAIR,
  shoes,
  shortHair,
  shorts,
  tee,
  trousers,
  vest,
} from '../../../../people/wardrobe/basics';
import { bob, fullBeard, ponytail } from '../../../../people/wardrobe/hair';
import { apron, hoodie, jumper, slippers } from '../../../../people/wardrobe/modern';

export const MUM: Look = {
  woman: true,
  mood: 'worried',
  wears: [ponytail(), tee('#f07878'), trousers('#5c7cb0'), apron('#fff3da'), shoes()],
};
export const DAD: Look = {
  mood: 'shocked',
  wears: [shortHair(), vest(), shorts('#4c90c8'), slippers('#58b070')],
};
export const GRANNY: Look = {
  woman: true,
  age: 'old',
  mood: 'happy',
  wears: [bun(GREY_HAIR), glasses(), jumper('#9c70b8'), trousers('#54485a'), shoes()],
};
/**
 * The sly mood lasts until the hammer lands: the level then takes off 'face' and switches the mood
 * to 'dizzy' before hiding him.
 */
export const STRANGER: Look = {
  mood: 'sly',
  wears: [shortHair(), fullBeard(), cap('#44404c'), sunglasses(), hoodie('#44404c')],
};
export const TEACHER: Look = {
  woman: true,
  mood: 'happy',
  wears: [bob('#8a5a44'), hairBow(), dress('#f8d060')],
};
