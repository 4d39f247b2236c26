/** Eyes, mouths and what else a face shows, around the middle of the head. */
import type { Drawing } from '../drawing';
import { disc, faint, oval, shape, stroke } from '../shapes';
import { facePart, inside, moved, part, round, SKIN, solid, WHITE } from './part';

const INK = '#3a2220';
const LIP = '#9c4436';
const THROAT = '#7c2a2c';
const WATER = '#8fd4f5';

/** Both eyes; `side` is -1 for the near one and 1 for the far one, which is narrower. */
const pair = (eye: (side: number) => string) =>
  moved('translate(-11 11)', eye(-1)) + moved('translate(37 11) scale(0.86 0.97)', eye(1));

/** Drawn for the far eye, whose outer corner is on the right, and mirrored for the near one. */
const outward = (side: number, ...svg: string[]) => moved(`scale(${side} 1)`, ...svg);

const IRIS =
  oval(2, 0, 9, 11.5, INK) +
  shape('M-4.5 4Q2 1 8.5 4Q7 10 2 10T-4.5 4Z', '#8a5236') +
  oval(2, 0, 4.6, 6, '#241414') +
  disc(5.5, -3.5, 3.3, WHITE) +
  disc(-2, 5, 1.5, WHITE);

/** An open eye under a lid that runs from the inner corner over the middle to the outer one. */
const open =
  (inner: number, middle: number, outer: number, iris = IRIS) =>
  (lashes: boolean) =>
    pair((side) => {
      const lid = (s: number) =>
        `M${-12 * s} ${inner}C${-8 * s} ${middle} ${8 * s} ${middle} ${12 * s} ${outer}`;
      const white = `${lid(side)}C${13 * side} 16 ${-13 * side} 16 ${-12 * side} ${inner}Z`;
      const flick = `M8 ${outer - 5}Q13 ${outer - 3} 18 ${outer - 7}Q17 ${outer + 1} 11 ${outer + 2}Z`;
      return (
        shape(white, WHITE) +
        inside(white, iris) +
        stroke(lid(side), INK, lashes ? 3.8 : 3) +
        (lashes ? outward(side, shape(flick, INK)) : '')
      );
    });

/** A closed eye; its lashes begin at the outer end of the line, at the height `end`. */
const closed = (path: string, end: number) => (lashes: boolean) =>
  pair((side) => outward(side, stroke(path + (lashes ? `M11 ${end}l6-3` : ''), INK, 3.6)));

const HEART = 'M0 12C-20-1-11-16 0-6C11-16 20-1 0 12Z';
const EYES = {
  open: open(-1, -16, -1),
  glare: open(2, -6, -8),
  half: open(-1, -5, -2),
  sad: open(-6, -15, 2, IRIS + oval(0, 12, 12, 4, WATER)),
  wide: () =>
    pair(
      () =>
        solid(round(0, -1, 12.5, 14), { fill: WHITE, shade: WHITE, line: INK }, 0) +
        disc(2, -1, 4.2, INK),
    ),
  happy: closed('M-11 4Q0-11 11 4', 3),
  shut: closed('M-11 2Q0 11 11 2', 2),
  tight: closed('M10-7L-9 2L10 8', -7),
  hearts: () => pair(() => solid(HEART, '#f2506e', 0) + disc(5, -4, 2.2, WHITE)),
  dizzy: () =>
    pair(() =>
      stroke('M1 0a2 2 0 0 0-4 0a4.5 4.5 0 0 0 9 0a7.5 7.5 0 0 0-15 0a10 10 0 0 0 20 0', INK, 2.4),
    ),
};

const eyes = Object.fromEntries(
  Object.entries(EYES).flatMap(([name, draw]) => [
    [`${name}Eyes`, facePart(draw(false))],
    [`${name}Lashes`, facePart(draw(true))],
  ]),
) as Record<`${keyof typeof EYES}${'Eyes' | 'Lashes'}`, Drawing>;

const mouth = (...svg: string[]) => facePart(moved('translate(15 37)', ...svg));
const line = (path: string) => mouth(stroke(path, LIP, 2.8));
/** An open mouth; the teeth end at the height `teeth`, the tongue lies at `tongue`. */
const gaping = (path: string, teeth: number, tongue: number) =>
  mouth(
    shape(path, THROAT),
    inside(path, oval(-1, tongue, 8, 5, '#f0837c'), shape(`M-20-20H20V${teeth}H-20Z`, WHITE)),
    stroke(path, THROAT, 1.8),
  );

export const FACE = {
  ...eyes,
  nose: facePart(stroke('M18 21Q23 25 17 27', SKIN.line, 2.2)),
  blush: facePart(faint(0.3, oval(-24, 31, 11, 6.5, '#ff6f6a'), oval(49, 30, 8, 6, '#ff6f6a'))),
  /** The far brow, around its middle. */
  brow: part(16, shape('M-11 3Q-13-1-9-2Q2-6 12 1Q13 3 10 2Q0 0-11 3Z', '#a8a0a0')),
  smileMouth: line('M-9-1Q0 7 9-2'),
  flatMouth: line('M-6 2Q0 3 6 1'),
  smirkMouth: line('M-8 2Q4 6 12-4M10-6L14-3'),
  sadMouth: line('M-8 5Q0-3 8 4'),
  wavyMouth: line('M-10 3Q-7-2-3 2T3 2T10 1'),
  talkMouth: gaping('M-8-2Q0-3 8-3Q7 9 0 9T-8-2Z', 0, 9),
  grinMouth: gaping('M-14-4Q0-1 13-5Q11 13-1 13T-14-4Z', 1, 12),
  shoutMouth: gaping('M-10-4Q0-8 10-5Q15 4 13 11Q0 9-13 12Q-15 4-10-4Z', -2, 11),
  wailMouth: gaping('M-13 10Q-13-6 0-6T12 9Q10 13 0 10Q-10 14-13 10Z', -20, 10),
  roundMouth: gaping(round(0, 4, 6, 8), -20, 12),
  teethMouth: mouth(
    solid(
      'M-12-1Q0-4 11-2Q14 3 11 7Q0 5-12 8Q-15 3-12-1Z',
      { fill: WHITE, shade: WHITE, line: LIP },
      0,
    ),
    stroke('M-4-2V6M4-2V5', '#d9b5ac', 1.3),
  ),
  tears: facePart(
    faint(0.9, stroke('M-17 20Q-21 32-19 42M43 20Q47 30 44 40', WATER, 7)),
    stroke('M-19 24V32M44 24V30', WHITE, 1.8),
  ),
  sweat: facePart(
    solid('M-38-22Q-27-6-31-1Q-38 5-44-2Q-47-8-38-22Z', WATER, 0),
    disc(-40, -5, 2, WHITE),
  ),
  vein: facePart(
    stroke('M44-52q1 7-7 7M51-52q0 7 8 6M37-38q8-1 8 7M59-39q-8-1-7 7', '#ee4238', 3.6),
  ),
  flush: facePart(
    faint(0.4, oval(-22, 30, 14, 8, '#ff5560'), oval(48, 29, 10, 7, '#ff5560')),
    stroke('M-28 33l3-6M-22 33l3-6M-16 33l3-6M44 32l3-6M50 32l3-6', '#e8565a', 1.5),
  ),
  wrinkles: facePart(
    stroke(
      'M-27 12l-6-2M-27 17l-5 3M-18 27q7 3 13 0M32 27q6 3 11 0M-1 32q-4 6-2 12M31 33q3 5 1 10M-2-27q14-4 28 0',
      '#dba794',
      1.6,
    ),
  ),
};
