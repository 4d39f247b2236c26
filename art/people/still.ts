import type { Rig } from '../../src/engine/rig';
import { person } from '../../src/people/figure';
import type { Look } from '../../src/people/look';
import { recolour } from '../colour';
import type { Drawing } from '../drawing';
import PEOPLE from './pictures';

/** Colours in the markup times the tint, as the renderer does it. */
function tinted(svg: string, tint: number): string {
  if (tint === 0xffffff) return svg;
  return recolour(svg, (color) => {
    const value = Number.parseInt(color.slice(1), 16);
    const part = (bits: number) => (((value >> bits) & 255) * ((tint >> bits) & 255)) / 255;
    const mixed = (Math.round(part(16)) << 16) | (Math.round(part(8)) << 8) | Math.round(part(0));
    return `#${mixed.toString(16).padStart(6, '0')}`;
  });
}

/** The markup of a posed figure; the origin is the node, y grows downward. */
export function posed(rig: Rig, clip?: string, time = 0, skin = ''): string {
  let svg = '';
  rig.pose(
    clip === undefined ? undefined : rig.clip(clip),
    time,
    skin,
    (picture, tint, a, b, c, d, x, y, alpha) => {
      const drawing = PEOPLE.pictures[picture.slice(picture.indexOf('/') + 1)] as Drawing;
      if (!drawing) throw new Error(`no drawing for ${picture}`);
      const matrix = [a, -b, -c, d, x, -y].map((n) => n.toFixed(3)).join(' ');
      const { width, height } = drawing;
      svg += `<g transform="matrix(${matrix})" opacity="${alpha}"><g transform="translate(${-width / 2} ${-height / 2})">${tinted(drawing.svg, tint)}</g></g>`;
    },
  );
  return svg;
}

/** A window on a posed figure: left and top from the node (y up), and the size. */
function view(svg: string, left: number, top: number, width: number, height: number): Drawing {
  return { width, height, svg: `<g transform="translate(${-left} ${top})">${svg}</g>` };
}

/** Head and shoulders. */
export const portrait = (look: Look): Drawing => view(posed(person(look)), -80, 350, 160, 190);

/** The head alone, for instance to be dragged. */
export const face = (look: Look): Drawing => view(posed(person(look)), -70, 350, 140, 150);

/** The dark shape of somebody in the first moment of a movement. */
export function silhouette(look: Look, clip = 'stand', color = '#2a2320'): Drawing {
  const dark = posed(person(look), clip).replace(/#[0-9a-f]{6}/g, color);
  return view(dark, -120, 360, 240, 380);
}
