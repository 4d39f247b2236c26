import type { Picture } from '../../engine';
import type { Colour } from '../../people/colour';
import { prop } from '../prop';
import art from './bedding.pictures';
import { bodySpec, MATTRESS_HEIGHT, type PieceOptions, piece, spot } from './piece';
import { RUSTLE } from './sounds';

export interface BedOptions extends PieceOptions {
  quiltColour?: Colour;
}

/** The quilt is shaken up, and falls in another shape. */
const fallsAs = (picture: Picture) => ({
  length: 0.4,
  sound: RUSTLE,
  keys: {
    0: { quilt: { picture, y: -26, scaleY: 1.2 } },
    0.22: { quilt: { y: 0, scaleY: 0.9 } },
    0.4: { quilt: { scaleY: 1 } },
  },
});

/** The middle of the quilt above the floor, and its size for the finger. */
const QUILT = { x: 56, y: 84, width: 270, height: 110 };

function quilt(colour: Colour) {
  const { origin } = bodySpec(art.spread, colour);
  const node = prop('quilt', {
    origin: [origin[0] + QUILT.x, origin[1] - QUILT.y],
    parts: { quilt: { picture: art.spread, colour, joint: [origin[0], origin[1] - 40] } },
    clips: {
      spread: fallsAs(art.spread),
      rumple: fallsAs(art.rumpled),
      fold: fallsAs(art.folded),
      cover: fallsAs(art.covering),
    },
  });
  return node.set({ ...QUILT, anchorX: 0.5, anchorY: 0.5 });
}

/** A mattress with the pillow at the left. Who is put on `mattress` lies under the `quilt`. */
export const berth = (name: string, quiltColour: Colour, y = 0) =>
  piece(
    name,
    bodySpec(art.mattress, '#fff'),
    { y },
    {
      mattress: spot('mattress', 0, MATTRESS_HEIGHT),
      quilt: quilt(quiltColour),
    },
  );
