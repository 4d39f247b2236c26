/** Each card shows its piece as he would wear it, or the thing alone. */
import { underLight } from '../../../../../art/colour';
import { centred, type Drawing, drawingOf, pictures } from '../../../../../art/drawing';
import { inside, moved, round, solid } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { disc, label } from '../../../../../art/shapes';
import { dressed, JUST_OUT_OF_BED, PAIRS, type Piece } from './outfit';

const RADIUS = 64;
/** For each step: the height on the doll that the card looks at, and how large it shows it. */
const VIEWS = [
  [290, 0.66],
  [168, 1.4],
  [140, 0.9],
  [75, 0.85],
  [0, 0],
  [14, 1.3],
] as const;

const lens = (...svg: string[]) =>
  centred(
    2 * RADIUS,
    2 * RADIUS,
    disc(0, 0, RADIUS, '#ffdfae'),
    inside(round(0, 0, RADIUS), ...svg),
  );

const tube = (colour: string, letter: string) =>
  lens(
    solid('M-16 36h32v18h-32Z', '#fff', 2) + solid('M-32-50H32L20 38H-20Z', colour, 5),
    label(letter, 0, 6, 36, '#fff'),
  );

function card(piece: Piece, step: number): Drawing {
  if (piece.complexion)
    return piece.name === '洗面奶' ? tube('#5ab8f0', '净') : tube('#4a9a4a', '泥');
  // By then the face is what the player has made of it, and the card can't know.
  const [mount, glasses, colour = '#fff'] = piece.wears[0]?.pieces?.[0] ?? [];
  if (mount === 'eyes' && glasses) {
    const svg = underLight(colour, drawingOf(glasses).svg);
    return lens(moved('scale(1.2) translate(-101 -102)', svg));
  }
  const [height, scale] = VIEWS[step] ?? [0, 1];
  const look = dressed({ ...JUST_OUT_OF_BED, mood: 'happy' }, piece);
  return lens(moved(`scale(${scale}) translate(-4 ${height})`, posed(look)));
}

export default pictures(
  Object.fromEntries(
    PAIRS.flatMap((pair, step) => pair.map((piece) => [piece.name, card(piece, step)])),
  ) as Record<(typeof PAIRS)[number][number]['name'], Drawing>,
);
