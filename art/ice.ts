import { type Paint, solid } from './people/part';

export const ICE: Paint = { fill: '#eefaff', shade: '#b8e0f8', line: '#78b0dc' };

/** Icicles of those lengths, 30 units apart, hanging from (x, y) rightward. */
export const icicles = (x: number, y: number, lengths: number[]) =>
  solid(`M${x} ${y}${lengths.map((n) => `l8 8l7 ${n - 8}l7 ${8 - n}l8-8`).join('')}Z`, ICE, 4);
