/*
 * Breeds the pig, the roundest of the three, with a grunt made here and not taken from the shared
 * effects.
 */
import { effect, repeat, voice } from '../../sound/recipe';
import { breed } from './animal';
import pictures from './pig.pictures';

export const pig = breed({
  pictures,
  coat: { fur: '#ffc4bd', marks: '#f7a9a6', bib: '#ffdcd2' },
  voice: effect(0.4, repeat(2, 0.26, voice(150, 0.17, { to: 250, vowels: 'oi', vibrato: 0.2 }))),
  scale: 1.05,
  girth: 1.22,
  mouthY: 28,
});
