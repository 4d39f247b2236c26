/*
 * Says for each piece which girl takes it, where it glitters and which garments she puts on. The
 * table is the single source for the rest of the level: the scene makes a tray item and a drop
 * spot from each name, and the answer text lists each girl's outfit from it.
 */
import { type Colour, fixedTo, type Garment, held } from '../../../../people/look';
import { cap, glasses, goldChain } from '../../../../people/wardrobe/accessories';
import { NECKLINE, pumps, shirt, tee, trousers } from '../../../../people/wardrobe/basics';
import { narrowSkirt, slippers, sneakers } from '../../../../people/wardrobe/modern';
import { handbag } from '../../../../people/wardrobe/things';
import type { Meeting } from './cast';
import { COLOURS } from './colours';
import worn from './worn.pictures';

/** Where it glitters when a piece is put on, as a share of the girl's height. */
export const GLITTER_AT = { head: 0.66, trunk: 0.34, hand: 0.23, legs: 0.12, feet: 0 } as const;

interface Piece {
  girl: Meeting;
  /**
   * Used as a key into GLITTER_AT, so a new zone needs a height there first.
   */
  zone: keyof typeof GLITTER_AT;
  wears: Garment[];
}

const piece = (girl: Meeting, zone: Piece['zone'], ...wears: Garment[]): Piece => ({
  girl,
  zone,
  wears,
});
/**
 * Leaves the foot out: leggings end at the ankle, and the tights add the foot themselves.
 */
const skintight = (c: Colour) => ({ seat: c, thigh: c, shin: c });
/** Without their slot, shoes go on last: over socks and tights that dye the foot. */
const overSocks = ({ pieces = [] }: Garment): Garment => ({ pieces });
const { blouse, leggings, socks, tights, dress, top, jeans } = COLOURS;

/**
 * The order of the keys is the order of the tray items and of the answer text. Left without a type
 * annotation so that PieceName stays a union of the exact names.
 */
export const PIECES = {
  上衣: piece('见父母', 'trunk', shirt(blouse), fixedTo('chest', worn.blossoms)),
  紧身裤: piece('见父母', 'legs', { slot: 'legs', dyes: skintight(leggings) }),
  袜子: piece('见父母', 'feet', {
    slot: 'feet',
    dyes: { foot: socks },
    pieces: [['shin', worn.sock, socks]],
  }),
  凉拖鞋: piece('见父母', 'feet', overSocks(slippers('#8fe0f0'))),
  眼镜: piece('见父母', 'head', glasses()),
  袋子: piece('见父母', 'hand', held(worn.tote)),
  黑丝: piece('见老公', 'legs', { slot: 'legs', dyes: { ...skintight(tights), foot: tights } }),
  高跟鞋: piece('见老公', 'feet', overSocks(pumps('#f0403c'))),
  腿环: piece('见老公', 'legs', { side: 'near', pieces: [['shin', worn.garter]] }),
  连衣裙: piece(
    '见老公',
    'trunk',
    { slot: 'body', dyes: { trunk: dress }, pieces: [NECKLINE] },
    narrowSkirt(dress),
  ),
  口红: piece('见老公', 'head', fixedTo('face', worn.lips)),
  短袖: piece('见闺蜜', 'trunk', tee(top), fixedTo('chest', worn.bolt)),
  破洞裤: piece('见闺蜜', 'legs', trousers(jeans), {
    pieces: [
      ['thigh', worn.rip],
      ['shin', worn.rip],
    ],
  }),
  鞋子: piece('见闺蜜', 'feet', sneakers('#ff8a3c')),
  帽子: piece('见闺蜜', 'head', cap('#4a90e0')),
  项链: piece('见闺蜜', 'trunk', goldChain()),
  包包: piece('见闺蜜', 'hand', handbag('#9a5ae0')),
  耳机: piece('见闺蜜', 'head', fixedTo('eyes', worn.headphones)),
};

export type PieceName = keyof typeof PIECES;
/**
 * Object.keys is typed as string[], hence the cast; names like these keep the order in which they
 * are written.
 */
export const PIECE_NAMES = Object.keys(PIECES) as PieceName[];

/**
 * Keeps table order, and outfits differ in size: six pieces for 见父母, five for 见老公, seven for 见闺蜜.
 */
export const outfitFor = (girl: Meeting) =>
  PIECE_NAMES.filter((name) => PIECES[name].girl === girl);
