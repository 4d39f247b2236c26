/*
 * Breeds the cat: slimmer than the dog, with upright ears behind its head.
 */
import { effects } from '../../sound/effects';
import { breed } from './animal';
import pictures from './cat.pictures';

export const cat = breed({
  pictures,
  coat: { fur: '#f7ae5c', marks: '#d97f35', bib: '#fff6e6' },
  voice: effects.cat,
  scale: 0.78,
  girth: 0.92,
  mouthY: 23,
});
