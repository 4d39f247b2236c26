/*
 * Describes the level's four people by build, mood and clothes. The scenes, the cover and the clue
 * icons share these looks, so a change of dress here shows in each place that uses it.
 */
import type { Look } from '../../../../people/look';
import { boots, cap, dirt, hardHat } from '../../../../people/wardrobe/accessories';
import { dress, shirt, shoes, shortHair, trousers } from '../../../../people/wardrobe/basics';
import { bob, crewCut, moustache, twinBuns } from '../../../../people/wardrobe/hair';
import { gloves, jumper } from '../../../../people/wardrobe/modern';

/**
 * The mood is only where she starts: the clue on the roof makes her scared, and the call makes her
 * happy.
 */
export const MOTHER: Look = {
  woman: true,
  mood: 'worried',
  wears: [bob(), shirt('#7cc4b4'), trousers('#f4f1ea'), shoes(), dirt()],
};

export const DAUGHTER: Look = {
  woman: true,
  age: 'child',
  mood: 'crying',
  wears: [twinBuns(), dress('#ff9cc4'), shoes('#e2574c'), dirt()],
};

export const GUARD: Look = {
  body: 'fat',
  mood: 'sleeping',
  wears: [crewCut(), moustache(), cap('#44588c'), shirt('#8cb0e0'), trousers('#3f4a6b'), shoes()],
};

/**
 * He appears in the rescue scene alone, so he has no clue icon.
 */
export const FIREMAN: Look = {
  body: 'muscular',
  mood: 'happy',
  wears: [
    shortHair(),
    hardHat('#ffd84a'),
    jumper('#f47c2c', '#fff3a0'),
    trousers('#f47c2c'),
    gloves('#55464a'),
    boots(),
  ],
};
