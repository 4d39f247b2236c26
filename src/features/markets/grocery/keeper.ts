/*
 * Builds the shopkeeper as a person with a fixed look, turned to the left, and passes her to the
 * host with her lines, gestures and idle movements. The lines and the gestures share the Occasion
 * keys, so one occasion picks both what she says and how she acts it. Each call of keeper makes a
 * new person.
 */
import { held, type Look, type Mood } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { foldArms, give, shakeHead, wave } from '../../../people/movements/basics';
import { wipe } from '../../../people/movements/chores';
import { clap } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { earrings, perm, trousers } from '../../../people/wardrobe/basics';
import { apron, pyjamas } from '../../../people/wardrobe/modern';
import { host } from '../shared/host';
import { KEEPER, type Occasion } from './lines';
import art from './shop.pictures';

const AUNTIE: Look = {
  woman: true,
  body: 'fat',
  mood: 'happy',
  wears: [
    perm('#54434a'),
    pyjamas('#e8584a', '#ffe9a8'),
    apron('#5aa8e0'),
    trousers('#54485a'),
    earrings(),
  ],
};

/**
 * Occasion comes from the keys of KEEPER, so a new line there won't compile until it has a mood
 * and a movement here.
 */
const ACTING: Record<Occasion, [Mood, Movement]> = {
  greeting: ['happy', wave],
  missing: ['happy', wave],
  restocked: ['laughing', clap],
  sold: ['love', give],
  poor: ['cross', shakeHead],
  empty: ['shocked', foldArms],
};

/**
 * A copy of wipe with the cloth in hand; the shared movement stays unchanged.
 */
const polish: Movement = { ...wipe, holds: held(art.cloth) };

/** 胖婶, who keeps the shop. When nothing happens, she polishes the till. */
export const keeper = () =>
  host(person('胖婶', AUNTIE, { scale: 1.25 }).face('left'), {
    bundle: 'xiaomaibu',
    lines: KEEPER,
    acting: ACTING,
    waiting: foldArms,
    pastime: polish,
  });
