import type { Drawing } from '../drawing';
import { line, mirrored, oval, part, shape } from './part';

/** Things in the hand; the joint is where the hand holds them. */
export const HELD: Record<string, Drawing> = {
  scissors: part(
    56,
    mirrored(
      shape('M-4 0L2 4L13-42Q4-34-4 0Z', '#cfd8e0') +
        oval(-9, 16, 6, 8, 'none', 'stroke="#d0392f" stroke-width="5"') +
        line('M1 0L-5 10', '#d0392f', 5),
    ),
  ),
  phone: part(
    30,
    `<rect x="-10" y="-24" width="20" height="36" rx="4" fill="#2b2f3a"/><rect x="-8" y="-20" width="16" height="26" rx="1" fill="#7cc7f2"/>`,
  ),
  broom: part(110, line('M0-50L0 60', '#a8623a', 6), shape('M-8 56H8L20 100H-20Z', '#f5c95c')),
  slipper: part(
    40,
    shape('M-9-30Q0-40 9-30L8 8Q0 16-8 8Z', '#e8594f'),
    shape('M-9-22Q0-10 9-22V-10Q0 0-9-10Z', '#ffd9a8'),
  ),
  bag: part(
    50,
    line('M-12 14Q0-12 12 14', '#8a4a2f', 4),
    shape('M-20 12H20L24 40H-24Z', '#c97b4a'),
  ),
  baby: part(50, oval(0, 8, 26, 20, '#ffffff'), oval(-14, -4, 15, 15, '#fbd3b4')),
};
