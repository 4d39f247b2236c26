import type { Look } from '../../../../people/look';
import { bun, shirt, shortHair, skirt, tee, trousers } from '../../../../people/wardrobe/basics';
import { pigtails } from '../../../../people/wardrobe/hair';
import { sneakers } from '../../../../people/wardrobe/modern';

const PALE = '#d8e8f8';

export const LOOKS = {
  我: {
    woman: true,
    mood: 'worried',
    wears: [pigtails(), tee('#f0a058'), skirt('#54607c'), sneakers('#fff')],
  },
  哥哥: {
    complexion: PALE,
    mood: 'happy',
    wears: [shortHair('#586888'), shirt('#c4d8f0'), trousers('#a8c0e0')],
  },
  嫂子: {
    woman: true,
    complexion: PALE,
    mood: 'happy',
    wears: [bun('#586888'), shirt('#d8d0f0'), skirt('#b8b0e0')],
  },
} satisfies Record<string, Look>;
