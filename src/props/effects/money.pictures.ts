/*
 * Draws the banknote that the money effects throw about.
 */
import { centred, pictures } from '../../../art/drawing';
import { slab } from '../../../art/map';
import { box, disc, label } from '../../../art/shapes';

/**
 * Later pieces cover earlier ones, so the disc must come before the sign on it.
 */
const note =
  slab(-74, -38, 148, 76, '#ff8f9c', 5) +
  box(-67, -31, 134, 62, 3, '#ffc4c8') +
  disc(-34, 0, 24, '#f0566c') +
  label('¥', -34, 13, 36, '#fff') +
  label('100', 28, 12, 36, '#d8344e');

export default pictures({ note: centred(156, 96, note) });
