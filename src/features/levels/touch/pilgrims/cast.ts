import { fixedTo, held, inFarHand, type Look, wearing } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { run } from '../../../../people/movements/basics';
import { strike } from '../../../../people/movements/quarrels';
import { MONK, MONKEY, PIG } from '../../../../people/pilgrims';
import { dirt } from '../../../../people/wardrobe/accessories';
import { armour, cape, hairpin, robe } from '../../../../people/wardrobe/ancient';
import { rags, shorts } from '../../../../people/wardrobe/basics';
import { coiledHair, messyHair, tuft } from '../../../../people/wardrobe/hair';
import art from './pictures';

export const RAKES = {
  wooden: { back: fixedTo('back', art.rakeOnBack, 'back'), hand: held(art.rake) },
  golden: { back: fixedTo('back', art.goldRakeOnBack, 'back'), hand: held(art.goldRake) },
};
export const PEACH = inFarHand(held(art.peach));

export const MASTER: Look = { ...wearing(MONK, inFarHand(held(art.apple))), mood: 'worried' };
export const PIGSY: Look = { ...wearing(PIG, RAKES.wooden.back), mood: 'scared' };

const UNDEAD = { complexion: '#a8d890', mood: 'dizzy' } as const;
export const ZOMBIE_MONKEY: Look = { ...MONKEY, ...UNDEAD };
export const THIN_ZOMBIE: Look = {
  ...UNDEAD,
  body: 'thin',
  wears: [messyHair('#6a6488'), rags('#9a8cb8'), shorts('#54506c'), dirt()],
};
export const FAT_ZOMBIE: Look = {
  ...UNDEAD,
  body: 'fat',
  mood: 'angry',
  wears: [tuft(), rags('#b89078'), shorts('#54506c'), dirt()],
};
export const GREAT_SAGE: Look = {
  ...wearing(MONKEY, armour('#d8322e', '#ffd95a'), cape('#d8322e'), inFarHand(held(art.staff))),
  mood: 'laughing',
};
export const MOON_FAIRY: Look = {
  woman: true,
  mood: 'happy',
  wears: [coiledHair(), robe('#f4f0ff', '#ff9ec4'), hairpin('#ff9ec4')],
};

/** Storms up, and strikes a second after the start. */
export const charge: Movement = {
  length: 1.5,
  keys: {
    ...run.keys,
    0.42: { ...run.keys[0] },
    ...Object.fromEntries(
      Object.entries(strike.keys).map(([time, key]) => [Number(time) + 0.58, key]),
    ),
  },
};

/** Holds something out in the far hand. */
export const offer: Movement = {
  length: 2.4,
  keys: { 0: { far: [100, -30], near: [16, -44], nearHand: 'open' }, 1.2: { head: 5 } },
};
