import type { Drawing } from '../drawing';

/**
 * A part of the paper doll. Its joint is the origin and lies in the middle of the picture, so that
 * the rig needs no offsets; the atlas cuts off the empty borders. `reach` is how far the part goes
 * from its joint at most.
 */
export function part(reach: number, ...svg: string[]): Drawing {
  return {
    width: reach * 2,
    height: reach * 2,
    svg: `<g transform="translate(${reach} ${reach})">${svg.join('')}</g>`,
  };
}

export const shape = (d: string, fill: string, more = '') =>
  `<path d="${d}" fill="${fill}" ${more}/>`;

export const line = (d: string, stroke: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;

/** The same drawing again on the other side. */
export const mirrored = (svg: string) => `${svg}<g transform="scale(-1 1)">${svg}</g>`;
