import type { Drawing } from '../drawing';
import { box, shape, stroke } from '../ui';
import { mirrored, oval, part } from './part';

/** Things in the hand; the joint is where the hand holds them. */
export const HELD: Record<string, Drawing> = {
  scissors: part(
    56,
    mirrored(shape('M-4 0L2 4L13-42Q4-34-4 0Z', '#cfd8e0') + stroke('M1 0L-5 10', '#d0392f', 5)),
  ),
  phone: part(30, box(-10, -24, 20, 36, 4, '#2b2f3a'), box(-8, -20, 16, 26, 1, '#7cc7f2')),
  broom: part(110, stroke('M0-50L0 60', '#a8623a', 6), shape('M-8 56H8L20 100H-20Z', '#f5c95c')),
  slipper: part(
    40,
    shape('M-9-30Q0-40 9-30L8 8Q0 16-8 8Z', '#e8594f'),
    shape('M-9-22Q0-10 9-22V-10Q0 0-9-10Z', '#ffd9a8'),
  ),
  bag: part(
    50,
    stroke('M-12 14Q0-12 12 14', '#8a4a2f', 4),
    shape('M-20 12H20L24 40H-24Z', '#c97b4a'),
  ),
  baby: part(50, oval(0, 8, 26, 20, '#ffffff'), oval(-14, -4, 15, 15, '#fbd3b4')),
};
