/*
 * Breeds the dog, whose hanging ears lie before the head and take the colour of the marks.
 */
import { effects } from '../../sound/effects';
import { breed } from './animal';
import pictures from './dog.pictures';

export const dog = breed({
  pictures,
  coat: { fur: '#e3b273', marks: '#9c6238', bib: '#fff6e6' },
  voice: effects.dog,
  scale: 0.95,
  girth: 1,
  hangingEars: true,
  mouthY: 25,
});
