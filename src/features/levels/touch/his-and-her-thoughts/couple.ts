/*
 * Dresses the couple without giving them a mood, so that the scene and the cover share the clothes
 * and the cover adds its own moods.
 */
import type { Look } from '../../../../people/look';
import { dress, pumps, shortHair, trousers } from '../../../../people/wardrobe/basics';
import { wavyHair } from '../../../../people/wardrobe/hair';
import { hoodie, sneakers } from '../../../../people/wardrobe/modern';

export const MAN: Look = {
  wears: [shortHair(), hoodie('#5aa0e0'), trousers('#4c5470'), sneakers('#fff')],
};

export const WOMAN: Look = {
  woman: true,
  wears: [wavyHair('#a8623e'), dress('#ff8fae'), pumps('#d8456c')],
};
