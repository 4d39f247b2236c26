import { HERO_IN_VEST, WIFE } from '../../src/people/cast';
import { actor, photo } from './photo';

/** The photo of the two, which she tears up and mends. */
export const couple = photo(
  '#bfe4f5',
  '#9cd08c',
  actor(HERO_IN_VEST, 'happy', 135, { y: 420, scale: 1.15 }),
  actor(WIFE, 'happy', 285, { y: 420, scale: 1.15, left: true }),
);
