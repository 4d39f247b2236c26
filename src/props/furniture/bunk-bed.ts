import type { Colour } from '../../people/colour';
import { prop } from '../prop';
import { type BedOptions, berth } from './bedding';
import art from './bunk-bed.pictures';
import { bodySpec, piece, spot, WOOD } from './piece';

/** From the lower mattress to the upper one: room for the doll to sit up. */
const STOREY = 330;

/** `lower` and `upper` each have a `mattress` and a `quilt`; `ladder` is its second rung. */
export function bunkBed(name: string, options: BedOptions & { upperQuiltColour?: Colour } = {}) {
  const {
    colour = WOOD,
    quiltColour = '#8fb9e0',
    upperQuiltColour = '#f4a6b0',
    ...place
  } = options;
  return piece(name, bodySpec(art.back, colour), place, {
    lower: berth('lower', quiltColour),
    upper: berth('upper', upperQuiltColour, STOREY),
    front: prop('front', bodySpec(art.front, colour)),
    ladder: spot('ladder', 153, 122),
  });
}
