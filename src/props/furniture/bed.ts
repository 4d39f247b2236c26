import { prop } from '../prop';
import art from './bed.pictures';
import { type BedOptions, berth } from './bedding';
import { Opening } from './opening';
import { bodySpec, piece, spot, WOOD } from './piece';
import { RUSTLE } from './sounds';

/** Seen from its side, the head at the left. Opening the `valance` shows what lies `under` it. */
export function bed(name: string, options: BedOptions = {}) {
  const { colour = WOOD, quiltColour = '#8fb9e0', ...place } = options;
  const under = spot('under', 0, -10);
  const lifted = { cloth: { scaleY: -0.45 } };
  const valance = new Opening('valance').build({
    parts: { cloth: { picture: art.valance, colour: quiltColour, joint: [192, 20] } },
    clips: {
      open: { length: 0.3, sound: RUSTLE, keys: { 0.3: lifted } },
      shut: { length: 0.3, sound: RUSTLE, keys: { 0: lifted, 0.3: { cloth: { scaleY: 1 } } } },
    },
  });
  const bedding = berth('bedding', quiltColour);
  const node = piece(name, bodySpec(art.frame, colour), place, {
    under,
    valance: valance.hides(under),
    bedding,
    posts: prop('posts', bodySpec(art.posts, colour)),
  });
  return Object.assign(node, { mattress: bedding.mattress, quilt: bedding.quilt });
}
