/*
 * Draws the large pictures of the dressing room: the backdrop with its arches, the curtains that
 * hang in them, the thought bubbles, the scissors and the hole. The arches are painted into the
 * backdrop, while curtains and bubbles are separate pictures that the scene places over it.
 */
import { room, rug } from '../../../../../art/backdrops';
import { darker } from '../../../../../art/colour';
import { centred, combine, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { moved, round, solid } from '../../../../../art/people/part';
import { face } from '../../../../../art/people/still';
import { box, disc, label, repeat, shape, stroke } from '../../../../../art/shapes';
import { MEETINGS, type Meeting, VISITORS } from './cast';
import { COLOURS } from './colours';

const GOLD = '#e8b858';
/**
 * Drawn about (0, 0) for both the dashed outline and the hole, which must coincide. The outline
 * sits 70 above the middle of a curtain 350 high; the scene hangs the hole 105 below the curtain's
 * top, and 175 - 70 = 105.
 */
const DRESS = 'M-28-74H-17Q0-44 17-74H28Q40-38 22-10Q44 22 32 74H-32Q-44 22-22-10Q-40-38-28-74Z';

/**
 * Arch centres fall at x = 300, 500, 700, the same sums as columnX in the scene; change both
 * together.
 */
const arches = MEETINGS.map((meeting, i) =>
  moved(
    `translate(${300 + i * 200} 0)`,
    solid('M-94 590V250Q-94 222-66 222H66Q94 222 94 250V590Z', '#fffaf0', 0),
    box(-84, 234, 168, 356, 14, '#ffe6b0'),
    box(-84, 548, 168, 42, 0, '#ecc48c'),
    solid('M-76 166H76L86 192L76 218H-76L-86 192Z', '#6a4a8c', 0),
    label(meeting, 0, 205, 36, '#fff3c8'),
  ),
);
/**
 * The hem is four waves of 42, which bring the path back from x = 84 to -84. Marks come last, so
 * they lie over the folds.
 */
const curtain = (colour: string, ...marks: string[]) =>
  centred(
    172,
    350,
    solid(
      `M-84-172H84V164${repeat(4, () => 'q-21 16-42 0')}Z`,
      colour,
      0,
      stroke('M-42-172V166M0-172V166M42-172V166', darker(colour, 0.14), 9),
    ),
    stroke('M-82-168H82', GOLD, 8),
    ...marks,
  );

/** The faces that a girl has in mind. */
function inMind(meeting: Meeting) {
  const faces = VISITORS[meeting].map(face);
  // Two faces are centred at -37 and 37 and overlap by 26. With a single face the step of 0
  // cancels the i - 0.5, so it stays in the middle.
  const [width, step] = faces.length > 1 ? [100, 74] : [112, 0];
  return centred(
    184,
    170,
    ...[round(0, -22, 88, 58), round(-22, 52, 11), round(-8, 74, 7)].map((puff) =>
      solid(puff, '#fff', 0),
    ),
    ...faces.map((drawing, i) => {
      // Scaled with the width, so that faces of any proportion are centred at y = -24.
      const height = (drawing.height * width) / drawing.width;
      return place(drawing, (i - 0.5) * step - width / 2, -24 - height / 2, { width });
    }),
    faces.length > 1 ? '' : thingAt('red-heart', 44, -40, 34),
  );
}

/**
 * The bubbles are keyed by meeting because the scene looks them up as art[meeting].
 */
export default pictures({
  dressingRoom: room(
    { wall: '#e8d4f0', paper: 'stripes', floor: '#f4e4d8', boards: 'planks', line: 590 },
    ...arches,
    rug(500, 1010, 860, '#dcb8e4', '#fff'),
    thingAt('potted-plant', 40, 480, 160),
    place(thing('mirror', { size: 200 }), 800, 290),
    thingAt('shopping-bags', 830, 600, 130),
    disc(600, 276, 6, GOLD),
  ),
  redCurtain: curtain(
    COLOURS.dress,
    `<path transform="translate(0 -70)" d="${DRESS}" fill="none" stroke="#fff" stroke-width="4" stroke-dasharray="10 8"/>`,
  ),
  blueCurtain: curtain('#6cc4d0'),
  greenCurtain: curtain('#b4cc80'),
  hole: centred(90, 156, shape(DRESS, '#6a3440'), stroke(DRESS, '#ffb0b8', 3)),
  scissors: combine(104, 104, thingAt('scissors', 0, 0, 104)),
  见老公: inMind('见老公'),
  见闺蜜: inMind('见闺蜜'),
  见父母: inMind('见父母'),
});
