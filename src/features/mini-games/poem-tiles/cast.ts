/*
 * Holds the looks of pupil and tutor in one place, so that both result windows show the same two
 * people.
 */
import { ANCIENT } from '../../../people/cast';
import type { Look } from '../../../people/look';
import { coronet, robe } from '../../../people/wardrobe/ancient';
import { GREY_HAIR, shoes } from '../../../people/wardrobe/basics';
import { longBeard, topknot } from '../../../people/wardrobe/hair';

/**
 * Shares the common hero's look, so a change there shows here too.
 */
export const PUPIL = ANCIENT.HERO;

/** The Grand Tutor, who sets the examination. */
export const TUTOR: Look = {
  age: 'old',
  wears: [
    topknot(GREY_HAIR),
    longBeard(GREY_HAIR),
    coronet('#8fd0b4'),
    robe('#7a4aa8', '#f4c65c'),
    shoes(),
  ],
};
