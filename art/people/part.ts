import { combine, type Drawing } from '../drawing';

/**
 * A part of the paper doll. Its joint is the origin and lies in the middle of the picture, so that
 * the rig needs no offsets; the atlas cuts off the empty borders. `reach` is how far the part goes
 * from its joint at most. Large and flat as they are, these get by with fewer pixels.
 */
export const part = (reach: number, ...svg: string[]): Drawing => ({
  ...combine(reach * 2, reach * 2, `<g transform="translate(${reach} ${reach})">`, ...svg, '</g>'),
  scale: 1.35,
});

/** A part of the head: the joint is the middle of the face, the skull 100 units wide. */
export const headPart = (reach: number, ...svg: string[]): Drawing =>
  part(Math.ceil(reach * 1.1), '<g transform="scale(1.1)">', ...svg, '</g>');

/** A part of the face, where eyes look first. */
export const facePart = (reach: number, ...svg: string[]): Drawing => ({
  ...headPart(reach, ...svg),
  scale: 1.5,
});

/** The shape with a soft shadow of its own beneath it; black stays black under any tint. */
export const casting = (path: string, fill: string, drop = 4) =>
  `<path d="${path}" transform="translate(0 ${drop})" fill="#000000" opacity="0.13"/><path d="${path}" fill="${fill}"/>`;
