/** From a look to the pictures and colours on each bone. */
import type { Picture } from '../../engine/picture';
import { rgb } from '../colour';
import { type Cloth, COMPLEXION, type Garment, type Limb, type Look, SLOTS } from '../look';
import { shorts, vest } from '../wardrobe/basics';
import art from '../wardrobe/doll.pictures';
import type { MiddleBone } from './bones';
import { buildOf } from './build';

export interface Part {
  picture: Picture;
  tint: number;
}
export type Parts<Bone extends string> = { [bone in Bone]?: Part[] };

export const WHITE = 0xffffff;
const BROWS = '#5a4038';
/** What is left on when all is taken off. */
const SHORTS = shorts('#8fb4dc');
const UNDERSHIRT = vest('#cfe4f7');

/** Limbs on the far side lie in the shade. */
const shaded = (tint: number) =>
  (((tint >> 16) * 0.94) << 16) | ((((tint >> 8) & 255) * 0.91) << 8) | ((tint & 255) * 0.91);

/** Trousers fall over the shoes, but stockings, which cover the feet, lie inside them. */
const depthOf = ({ slot = 'neck', dyes }: Garment) =>
  slot === 'legs' && dyes?.foot ? -1 : SLOTS.indexOf(slot);

export type Outfit = ReturnType<typeof outfitOf>;

export function outfitOf(look: Look) {
  const build = buildOf(look);
  const skin = rgb(look.complexion ?? COMPLEXION);
  const worn = look.wears
    .filter(({ slot }, i) => !slot || !look.wears.slice(i + 1).some((later) => later.slot === slot))
    .sort((a, b) => depthOf(a) - depthOf(b));
  if (!worn.some(({ dyes }) => dyes?.seat)) worn.unshift(SHORTS);
  const bareChest = !worn.some(({ dyes }) => dyes?.trunk);
  if (bareChest && (look.woman || look.age === 'child' || look.age === 'baby'))
    worn.unshift(UNDERSHIRT);
  const bareHead = !worn.some(({ slot }) => slot === 'head');
  const hair = worn.find(({ slot }) => slot === 'hair')?.pieces?.[0]?.[2];

  /** The bare parts, and over them what the garments add. A dye hides the pieces of the garments beneath it. */
  function dress<Bone extends string>(bare: { [bone in Bone]?: Picture }, side?: 'near' | 'far') {
    const light = side === 'far' ? shaded : (tint: number) => tint;
    const parts: Parts<string> = {};
    const add = (bone: string, picture: Picture, tint: number) => {
      parts[bone] = [...(parts[bone] ?? []), { picture, tint: light(tint) }];
    };
    for (const [bone, picture] of Object.entries(bare)) add(bone, picture as Picture, skin);
    for (const { dyes = {}, pieces = [], cowlick, side: only } of worn) {
      if (side && only && only !== side) continue;
      for (const [bone, colour] of Object.entries(dyes)) {
        const picture = (bare as { [bone in Cloth]?: Picture })[bone as Cloth];
        if (picture) parts[bone] = [{ picture, tint: light(rgb(colour)) }];
      }
      if (dyes.trunk) parts.chest = parts.waist = [];
      for (const [bone, picture, colour] of cowlick && bareHead ? [...pieces, cowlick] : pieces)
        add(bone, picture, colour === 'skin' ? skin : colour ? rgb(colour) : WHITE);
    }
    return parts as Parts<Bone>;
  }

  const { upperArm, forearm, looseHand: hand, thigh, shin, foot, seat, neck, head } = art;
  const limbs = { upperArm, forearm, hand, thigh, shin, foot };
  const middle = dress<MiddleBone>({ seat, trunk: build.trunk, neck, head });
  if (!hair) middle.head?.splice(1, 0, { picture: art.ear, tint: skin });
  return {
    look,
    build,
    skin,
    brows: rgb(hair && hair !== 'skin' ? hair : BROWS),
    /** A pregnant belly lies over skirts, but not over an apron, which leaves the trunk undyed. */
    bellyInFront:
      look.body === 'pregnant' && !worn.some(({ slot, dyes }) => slot === 'over' && !dyes),
    middle,
    near: dress<Limb>(limbs, 'near'),
    far: dress<Limb>(limbs, 'far'),
  };
}
