import type { Drawing } from '../drawing';
import { line, oval, part, shape } from './part';

const LIGHT = '#ffffff';
const SHADE = '#dcdcdc';

/** A limb hangs down from its joint; both ends are round, so that it bends without a gap. */
function limb(length: number, top: number, bottom: number, shade = SHADE): Drawing {
  const d = `M${-top} 0A${top} ${top} 0 0 1 ${top} 0L${bottom} ${length}A${bottom} ${bottom} 0 0 1 ${-bottom} ${length}Z`;
  const edge = `M${top * 0.45} ${-top * 0.85}A${top} ${top} 0 0 1 ${top} 0L${bottom} ${length}A${bottom} ${bottom} 0 0 1 ${bottom * 0.45} ${length + bottom * 0.85}Z`;
  return part(length + bottom, shape(d, LIGHT), shape(edge, shade));
}

const TORSO = 'M-33-92Q-33-100-22-101H22Q33-100 33-92L36 10Q0 18-36 10Z';

export const BODY: Record<string, Drawing> = {
  arm: limb(42, 10, 9),
  forearm: limb(38, 9, 7.5),
  sleeve: limb(24, 13, 12),
  thigh: limb(48, 16, 13),
  shin: limb(46, 13, 10),
  hand: part(20, oval(0, 7, 8.5, 10, LIGHT), line('M6 3L10 9', LIGHT, 5)),
  shoe: part(
    36,
    shape('M-12-6H10Q12 2 22 4Q30 6 30 14H-12Z', LIGHT),
    shape('M-12 10H30V14H-12Z', SHADE),
  ),
  neck: part(30, shape('M-12-20H12V4Q0 14-12 4Z', '#e8c4b4')),
  torso: part(104, shape(TORSO, LIGHT), shape('M18-101H22Q33-100 33-92L36 10Q28 14 18 14Z', SHADE)),
  skirt: part(
    90,
    shape('M-30-8H30Q34 20 48 58Q0 72-48 58Q-34 20-30-8Z', LIGHT),
    shape('M18-8H30Q34 20 48 58Q38 62 28 64Q24 20 18-8Z', SHADE),
  ),
  lapels: part(
    104,
    shape('M-14-101H14L0-56Z', '#ffffff'),
    shape('M-5-98H5L3-88L6-64L0-56L-6-64L-3-88Z', '#c62f35'),
    shape('M-14-101L0-52L-8-40L-26-80Z', '#00000040'),
    shape('M14-101L0-52L8-40L26-80Z', '#00000040'),
  ),
  apron: part(
    104,
    shape('M-20-76H20L26-40H32L34 8Q0 14-34 8L-32-40H-26Z', '#fff3da'),
    shape('M-14-30H14V-8H-14Z', '#efc98a'),
  ),
  rags: part(104, shape('M-34-40L-20-20L-8-34L6-14L18-36L34-20L36 10Q0 18-36 10Z', '#ffffff')),
  shadow: part(60, oval(0, 0, 56, 12, '#3b1d10', 'opacity="0.250"')),
};
