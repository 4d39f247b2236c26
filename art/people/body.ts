import type { Drawing } from '../drawing';
import { faint, mirrored, oval, shape, stroke } from '../shapes';
import { casting, headPart, part } from './part';

const LIGHT = '#ffffff';
/** Shadows on cloth lean to violet, on skin to red. */
const SHADE = '#d9d3e2';
const SKIN_SHADE = '#f6dacf';
/** Arms are skin or sleeves. */
const ARM_SHADE = '#e8dde0';

/**
 * A limb hangs down from its joint. Both ends are round, and its shade and its faint outline run
 * out before them, so that it bends without a gap or a seam.
 */
function limb(length: number, top: number, bottom: number, shade: string): Drawing {
  const outline = `M${-top} 0A${top} ${top} 0 0 1 ${top} 0L${bottom} ${length}A${bottom} ${bottom} 0 0 1 ${-bottom} ${length}Z`;
  const sides = `M${-top} 2L${-bottom} ${length - 2}M${top} 2L${bottom} ${length - 2}`;
  const edge = `M${top} 0L${bottom} ${length}Q${bottom * 0.2} ${length / 2} ${top} 0Z`;
  return part(
    Math.ceil(length + bottom) + 2,
    faint(0.12, stroke(sides, '#000000', 2.4)),
    shape(outline, LIGHT),
    shape(edge, shade),
  );
}

const SKULL =
  'M-50-6C-50-38-30-54 0-54S50-38 50-6C51 8 50 16 46 26C39 42 22 50 0 50S-39 42-46 26C-50 16-51 8-50-6Z';

const TORSO = 'M-17-101H17Q30-99 32-86Q29-50 33 8Q0 16-33 8Q-29-50-32-86Q-30-99-17-101Z';

const fist =
  faint(0.12, oval(0, 8.5, 10.7, 12, '#000000')) +
  oval(0, 8, 9.5, 11, LIGHT) +
  stroke('M6 4L11.5 11', LIGHT, 6.5);

/** Parts of the body. Cloth and skin are white, to be tinted. */
export const BODY: Record<string, Drawing> = {
  head: headPart(
    66,
    mirrored(0, oval(51, 8, 10, 12, LIGHT) + oval(52.5, 9, 5.5, 7.5, '#f3c6b7')),
    shape(SKULL, LIGHT),
    shape('M-46 26C-39 42-22 50 0 50S39 42 46 26C36 38 20 43 0 43S-36 38-46 26Z', SKIN_SHADE),
    stroke('M-3.5 18Q1 21.5 5 18', '#e0a590', 3),
  ),
  neck: part(30, shape('M-11-20H11V1Q11 10 0 10T-11 1Z', '#f1cfc1')),

  arm: limb(44, 10, 8.5, ARM_SHADE),
  forearm: limb(41, 8.5, 7, ARM_SHADE),
  sleeve: part(
    36,
    casting('M-13 0A13 13 0 0 1 13 0L14 23Q0 29-14 23Z', LIGHT, 3),
    shape('M13 0L14 23Q10 25 6 26Q8 12 13 0Z', SHADE),
  ),
  cuff: part(12, shape('M-8-4H8V3H-8Z', LIGHT)),
  hand: part(26, fist, stroke('M-3 14V17M2 14V17.5', SKIN_SHADE, 1.8)),
  point: part(36, fist, stroke('M-4 12V27', LIGHT, 6.5), stroke('M1 15V18', SKIN_SHADE, 1.8)),
  palm: part(
    36,
    oval(0, 9, 9.5, 10, LIGHT),
    stroke('M-6.5 12L-9 23M-2 14L-3 27M3 14L3.5 26M7 12L9.5 22', LIGHT, 5.4),
    stroke('M7 6L16 11', LIGHT, 6),
  ),

  thigh: limb(48, 16, 12.5, SHADE),
  shin: part(
    60,
    shape('M-12.5 0A12.5 12.5 0 0 1 12.5 0L12 50Q0 53-12 50Z', LIGHT),
    shape('M12.5 0L12 50Q8 52 4 52Q5 24 12.5 0Z', SHADE),
  ),
  calf: limb(48, 11.5, 8.5, SKIN_SHADE),
  shoe: part(
    40,
    shape('M-10-6Q0-10 9-6Q11 1 20 3Q31 5 31 12H-11Q-13 4-10-6Z', LIGHT),
    shape('M-11.5 9.5H31.5Q31.5 13 28 13H-9Q-12 13-11.5 9.5Z', '#8f8c99'),
  ),
  /** A low shoe on a bare foot. */
  pump: part(
    40,
    shape('M-10-3Q-6 5 4 5.5Q12 5.5 17 2Q31 4 31 11Q31 13 28 13H-9Q-12 13-12 8Q-12 1-10-3Z', LIGHT),
    shape('M-11.5 9.5H31Q31 13 28 13H-9Q-11.5 13-11.5 9.5Z', '#8f8c99'),
  ),

  torso: part(
    104,
    shape(TORSO, LIGHT),
    shape('M32-86Q29-50 33 8Q26 11 15 12Q25-30 32-86Z', SHADE),
    stroke('M-12.5-101Q-13-89.5 0-89.5T12.5-101', SHADE, 3),
  ),
  /** The top of a dress. The round hips fill the skirt when it swings. */
  bodice: part(
    104,
    shape(
      'M-16-101H16Q27-99 28-87Q22-62 23-42Q28-24 29-12Q29 12 0 12T-29-12Q-28-24-23-42Q-22-62-28-87Q-27-99-16-101Z',
      LIGHT,
    ),
    shape('M28-87Q22-62 23-38L14-37Q15-66 28-87Z', SHADE),
  ),
  /** Hangs from the waist, with a belt. */
  skirt: part(
    110,
    shape('M-23-5H23Q30 44 47 96Q24 106 0 106T-47 96Q-30 44-23-5Z', LIGHT),
    shape('M23.5 3Q31 48 47 96Q38 101 29 103Q26 56 14 3Z', SHADE),
    stroke('M-14 58Q-18 82-20 99M6 62Q8 86 7 101', SHADE, 3),
    shape('M-23.5-5Q0-1 23.5-5L24 4Q0 9-24 4Z', '#b9b0c6'),
  ),

  // Over the torso.
  collar: part(
    104,
    mirrored(0, shape('M11-103L18-100L13-84L0-91Q9-93 11-103Z', LIGHT)),
    stroke('M0-90V6', SHADE, 1.8),
  ),
  lapels: part(
    104,
    shape('M-18-101L-11-101Q-11-91 0-91T11-101L18-101L0-44Z', LIGHT),
    shape('M-5-91H5L3.5-84L7-60L0-50L-7-60L-3.5-84Z', '#d1343a'),
    faint(0.3, mirrored(0, shape('M15-101L23-100L29-79L20-77L23-71L0-40V-48Z', '#000000'))),
    faint(0.4, oval(0, -26, 2.4, 2.4, '#000000')),
    shape('M14-62L24-64V-58L14-56Z', LIGHT),
  ),
  vest: part(
    104,
    shape(
      'M-22-100L-14-101Q-12-80 0-80T14-101L22-100Q20-74 31-66Q29-30 33 8Q0 16-33 8Q-29-30-31-66Q-20-74-22-100Z',
      LIGHT,
    ),
    shape('M31-66Q29-30 33 8Q26 11 15 12Q25-26 31-66Z', SHADE),
  ),
  rags: part(
    104,
    shape(
      'M-22-100L-14-101Q-13-84-4-79L2-66L-6-56L8-44L3-30L17-33L22-16L31-24Q31-10 33 8L24 14L19 5L10 16L2 6L-8 17L-14 7L-25 14L-33 8Q-29-30-31-66Q-20-74-22-100Z',
      LIGHT,
    ),
    stroke('M-18-50L-10-44M-20-14L-8-18', SHADE, 2.5),
  ),
  robe: part(
    104,
    shape('M17-101H9L-4-68L2-60Z', '#efe2cd'),
    shape('M-17-101H-9L24-50V-41H16Z', '#fff8ea'),
  ),
  chest: part(104, stroke('M-16-66Q-8-60-2-65M4-65Q10-60 18-66M0-20V-17', '#eebba6', 2.6)),
  apron: part(
    104,
    stroke('M-17-78L-13-100M17-78L13-100', '#e8d3a8', 5),
    shape('M-18-78H18L24-40H31L32 2Q0 10-32 2L-31-40H-24Z', '#fff3da'),
    shape('M-14-32H14V-14Q14-8 8-8H-8Q-14-8-14-14Z', '#efcf98'),
  ),

  shadow: part(60, faint(0.22, oval(0, 0, 56, 12, '#3b1d10'))),
};
