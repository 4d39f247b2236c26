/** Hair around the middle of the head: what lies over the skull, and what hangs behind it. */
import { faint, repeat, shape, stroke } from '../shapes';
import { HAIR, LINE_WIDTH, moved, part, round, solid, WHITE } from './part';

/**
 * Strands in the shade tone. They are handed to solid as a mark, which cuts them to the outline of
 * the hair and draws that outline afterwards, so a strand may run right up to the edge or past it
 * without sticking out. One path can hold several strands, each begun with its own M.
 */
const strands = (path: string) => stroke(path, HAIR.shade, 2);
/**
 * The highlight on the upper left of the crown: an arc from (-38, -42) to (-6, -58), then a short
 * dash from x = 4. The round caps each take 2.5 of the 10 units between them, so a gap of 5 stays
 * visible. White shows up here because the fill of HAIR is only about four fifths as bright. The
 * styles short, fringe, parted, crew, messy and drawn all share this one, so moving it moves the
 * light on each of them.
 */
const SHINE = stroke('M-38-42Q-26-56-6-58M4-58H11', WHITE, 5);

/** Casts a soft shadow onto the forehead. */
const front = (path: string, lines = '', shine = SHINE) =>
  part(
    100,
    faint(0.1, moved('translate(0 4)', shape(path, '#5a2010'))),
    solid(path, HAIR, 6, strands(lines), shine),
  );
/**
 * Only the fill is replaced, by a darker one, so that hair behind the head recedes while shade and
 * outline still match the front. It gets neither the forehead shadow nor a shine. With a depth of
 * 7, solid shifts the lit copy by (7, -4.2), which leaves the rim of shade on the left and below.
 * The path may consist of several closed pieces, as for buns. The reach of 150 has to cover the
 * lowest tips, such as those of long near y = 115.
 */
const back = (path: string, lines = '') =>
  part(150, solid(path, { ...HAIR, fill: '#bdb6b9' }, 7, strands(lines)));

/** The outline of a cloud of curls: `count` bulges around an ellipse. */
const curly = (x: number, y: number, rx: number, ry: number, count: number) =>
  `${repeat(count + 1, (i) => {
    const angle = (i / count) * 2 * Math.PI;
    const at = `${(x + rx * Math.cos(angle)).toFixed(1)} ${(y + ry * Math.sin(angle)).toFixed(1)}`;
    return i ? `A17 17 0 0 1 ${at}` : `M${at}`;
  })}Z`;

/** From the nape over the crown to the far temple; each style closes it with its own hairline. */
const CROWN = 'M-55 22C-74-8-66-68 0-69C44-70 68-42 62-2';

/** Open below, where it grows out of the short hair. */
const COWLICK = 'M-14-71Q-24-76-27-82Q-8-84 4-73Q8-79 18-80Q14-76 15-71';

/** The hair of the first scene. */
export const FAMILY_HAIR = {
  short: front(
    'M-55 24C-74-4-70-44-42-62Q-20-75 15-71C52-68 70-40 61-2Q57-14 52-24L47-17Q38-24 34-34Q26-22 12-18Q16-26 14-33Q0-20-20-17Q-16-24-16-30Q-26-20-35-16L-39 8L-46 4Z',
    'M34-34Q32-48 22-58M14-33Q10-46 0-52',
  ),
  cowlick: part(
    100,
    shape(`${COWLICK}V-66H-14Z`, HAIR.fill),
    stroke(COWLICK, HAIR.line, LINE_WIDTH),
  ),
  slick: front(
    'M-55 22C-72-4-68-46-42-60C-24-80 30-86 58-66Q72-54 62-38Q64-20 60-6Q56-24 48-34Q10-28-26-40Q-28-24-36-16L-39 9L-46 4Z',
    'M-26-40Q-32-50-42-58M-16-44Q10-64 52-58M6-40Q30-52 56-46',
    stroke('M-14-60Q10-74 38-70', WHITE, 5),
  ),
  fringe: front(
    `${CROWN}Q66 18 60 32Q58 2 51-19L38-17L35-30L31-17Q16-15 2-17L-2-31L-6-17L-31-16Q-36 14-30 46Q-52 42-55 22Z`,
    'M35-30Q32-46 24-56M-2-31Q-4-44-2-52M-31-16Q-32-34-24-48',
  ),
  parted: front(
    `${CROWN}Q66 16 60 30Q58-12 34-38C22-20-8-12-33-9Q-38 18-29 46Q-52 42-55 22Z`,
    'M34-38Q32-54 24-66M24-44Q4-28-28-24M42-44Q54-30 58-14',
  ),
  curls: front(
    'M-54 8A16 16 0 0 1-64-22A19 19 0 0 1-48-54A21 21 0 0 1-14-70A22 22 0 0 1 26-68A20 20 0 0 1 56-48A18 18 0 0 1 60-14A15 15 0 0 1 42-32A17 17 0 0 1 14-36A17 17 0 0 1-16-32A15 15 0 0 1-36-18A14 14 0 0 1-44 4Z',
    'M-46-30a9 9 0 0 1 12-12M-12-48a9 9 0 0 1 16-4M28-50a9 9 0 0 1 15 4',
    stroke('M-38-56q6-7 15-6M-2-66q8-4 16 0', WHITE, 4),
  ),
  long: back(
    'M-50-44C-78-10-70 50-78 96Q-70 118-44 112Q0 122 40 108Q60 106 58 84C54 50 74 0 54-40Z',
    'M-60 30Q-58 70-64 104M-44 60Q-42 86-46 108',
  ),
  bun: back(round(-26, -72, 27, 24), 'M-44-74Q-30-90-10-80M-38-64Q-26-78-8-70'),
  mop: back(curly(-3, -10, 68, 56, 13)),
};

/**
 * Pieces that cover little of the head call part directly, with a smaller reach. A depth of 0
 * makes solid paint flat in the fill colour, without a rim of shade. The thin hairs of balding are
 * plain strokes, since marks inside solid would be cut away over the bare crown. In whiskers the
 * second loop runs against the first, so the default fill rule leaves a hole there from x = 0 to
 * 30; drawn the other way round it would be filled.
 */
export const OTHER_HAIR = {
  crew: front(
    'M-55 20C-66-6-66-46-44-60Q0-74 44-62Q62-48 60-12Q55-26 48-35Q10-42-26-34Q-30-22-37-16L-40 6L-46 3Z',
  ),
  messy: front(
    'M-55 24L-70 10L-65-2L-78-18L-65-26L-72-48L-54-50L-50-72L-30-66L-16-84L0-70L22-82L30-66L54-68L54-50L72-40L62-28L64-4L50-24L42-14L32-30L18-15L8-30L-8-16L-16-29L-35-14L-39 8L-46 4Z',
  ),
  balding: part(
    100,
    solid('M-55 24C-72 6-70-26-54-38Q-40-34-38-18L-40 8L-46 4Z', HAIR, 4),
    solid('M52-34Q68-28 61 0Q58-18 52-34Z', HAIR, 0),
    stroke('M-30-52Q0-72 30-54M-24-46Q2-62 28-48', HAIR.fill, 2.4),
  ),
  drawn: front(
    `${CROWN}Q50-16 36-26Q24-32 17-43Q6-26-14-20Q-30-16-37-8Q-36 10-40 22L-46 4Z`,
    'M17-43Q15-56 10-67M4-46Q-20-34-52-24M28-48Q46-40 56-24',
  ),
  tuft: part(100, solid('M0-54Q-12-72 6-78Q0-68 10-64Q20-72 24-62Q14-60 12-52Z', HAIR, 0)),
  waves: back(
    'M-50-46C-82-20-66 14-80 38C-90 60-70 70-78 90Q-62 114-36 100Q10 110 44 98Q70 92 62 68C78 46 62 26 68 4Q70-28 54-42Z',
    'M-62 26Q-74 48-60 66T-58 98',
  ),
  bob: back('M-50-44C-76-14-78 36-62 56Q0 70 58 54C74 30 72-14 54-40Z'),
  topknot: back('M-18-60Q-26-92-4-95Q18-94 12-60Z', 'M-8-88Q-10-78-6-66'),
  buns: back(round(-50, -56, 23) + round(46, -58, 20), 'M-62-56q6-16 22-10M38-68q14-2 18 10'),
  coils: back(
    'M-44-50C-76-76-44-108-14-92C-4-122 50-110 38-76Q50-62 34-52Z',
    'M-14-92Q-6-80-8-66M-44-72Q-38-88-24-80M6-92Q22-100 26-82',
  ),
  ponytail: back(
    'M-40-56C-60-88-100-66-96-22C-94 10-82 30-96 62C-60 50-58 10-62-20Z',
    'M-66-60Q-88-40-78 10',
  ),
  pigtails: back(
    'M-52-24C-92-34-98 20-84 58Q-60 36-54 4ZM52-26C88-32 92 18 80 54Q60 34 56 4Z',
    'M-70-12Q-82 8-78 34M70-12Q78 8 76 30',
  ),
  beard: part(
    110,
    solid(
      'M-4 46Q14 54 36 44Q38 72 16 94Q-2 74-4 46Z',
      HAIR,
      3,
      strands('M10 58L14 80M24 56L21 74'),
    ),
  ),
  moustache: part(70, solid('M16 29Q2 25-8 41Q8 39 16 33Q24 39 38 39Q30 25 16 29Z', HAIR, 0)),
  whiskers: part(
    90,
    solid(
      'M-46 16Q-34 40-8 34Q14 24 36 32Q54 34 60 18Q66 62 16 72Q-44 66-46 16ZM0 38Q2 52 15 52T30 37Q15 31 0 38Z',
      HAIR,
      0,
    ),
  ),
};
