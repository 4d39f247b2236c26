/*
 * Describes the clothes of the game as data: the starting look, a pair of pieces for each step and
 * the side that wins it. dressed puts one piece on a look and returns the result, so repeating it
 * over the picks builds the final outfit. A side is simply the index within a pair. APPROVED runs
 * parallel to PAIRS, so adding or moving a step means changing both.
 */
import { COMPLEXION, fixedTo, type Garment, type Look, wearing } from '../../../../people/look';
import { dirt, glasses, scarf } from '../../../../people/wardrobe/accessories';
import { shoes, shorts, slickHair, trousers, vest } from '../../../../people/wardrobe/basics';
import { crewCut, messyHair } from '../../../../people/wardrobe/hair';
import { coat, jacket, slippers } from '../../../../people/wardrobe/modern';
import worn from './worn.pictures';

export interface Piece {
  name: string;
  wears: readonly Garment[];
  /** Only a wash gives one, and it takes the grime off. */
  complexion?: Look['complexion'];
}

/**
 * Made once and shared, because dressed later finds these two garments again by identity.
 */
const GRIME = [dirt(), fixedTo('face', worn.stubble)];

export const JUST_OUT_OF_BED: Look = {
  mood: 'tired',
  complexion: '#ecc8a4',
  wears: [messyHair(), vest(), shorts('#6aa8e0'), ...GRIME],
};

/**
 * Returns a copy with the extra pieces after the garment's own, and leaves the garment passed in
 * unchanged. A garment without pieces counts as having an empty list.
 */
const trimmed = (garment: Garment, ...more: NonNullable<Garment['pieces']>): Garment => ({
  ...garment,
  pieces: [...(garment.pieces ?? []), ...more],
});

/** The left and the right piece of each step. */
export const PAIRS = [
  [
    { name: '清爽短发', wears: [slickHair()] },
    { name: '彩虹刺头', wears: [trimmed(crewCut('#ff4fa0'), ['nape', worn.spikes])] },
  ],
  [
    { name: '荧光毛领', wears: [fixedTo('chest', worn.boa, 'neck')] },
    { name: '红围巾', wears: [scarf('#ee3a34')] },
  ],
  [
    {
      name: '大花袄',
      wears: [
        trimmed(
          jacket('#f0384a', '#f0384a'),
          ['chest', worn.flowers],
          ['upperArm', worn.sleeveFlowers],
          ['forearm', worn.sleeveFlowers],
        ),
      ],
    },
    { name: '呢子大衣', wears: [coat('#4a5a86')] },
  ],
  [
    { name: '黑西裤', wears: [trousers('#44424e')] },
    {
      name: '豹纹裤',
      wears: [trimmed(trousers('#f4b43c'), ['thigh', worn.leopard], ['shin', worn.leopard])],
    },
  ],
  [
    { name: '洗面奶', wears: [fixedTo('face', worn.gleam)], complexion: COMPLEXION },
    { name: '海藻泥', wears: [fixedTo('face', worn.cucumber)], complexion: '#9cd48c' },
  ],
  [
    { name: '澡堂拖鞋', wears: [slippers('#3ac0ff')] },
    { name: '黑皮鞋', wears: [shoes('#3a3238')] },
  ],
  [
    { name: '蹦迪墨镜', wears: [fixedTo('eyes', worn.partyShades, 'face')] },
    { name: '金丝眼镜', wears: [glasses('#d8a020')] },
  ],
] as const satisfies readonly (readonly [Piece, Piece])[];

/** The side that her mother approves of, step by step; 0 is left. */
export const APPROVED = [0, 1, 1, 0, 0, 1, 1];

/**
 * Most pieces are just worn over the look. One with a complexion also recolours the skin and drops
 * the grime first, so after either piece of the fifth step the dirt and stubble are gone, while
 * hair and clothes stay.
 */
export function dressed(look: Look, { wears, complexion }: Piece): Look {
  if (!complexion) return wearing(look, ...wears);
  // The comparison is by identity: a second dirt() made elsewhere would not be found in GRIME and
  // would stay on his face.
  const washed = look.wears.filter((garment) => !GRIME.includes(garment));
  return wearing({ ...look, complexion, wears: washed }, ...wears);
}

export const RED_ENVELOPES = fixedTo('chest', worn.envelopes);
