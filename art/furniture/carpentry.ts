import { combine, type Drawing } from '../drawing';
import { box, disc, faint, mirrored, repeat, shape, stroke } from '../shapes';
import { BASE, DEEP, edged, HOLLOW, LIGHT, SHADE } from '../tones';
import { GOLD, GOLD_LIGHT, GOLD_SHADE } from './gold';

// All furniture is seen from the front and a little from above: tops show as a band that narrows
// toward the wall. It is drawn in tones, and gets its colour from the scene.

/** Room below the floor line for the shadow; `piece()` of the furniture counts on it. */
const FOOT = 12;
/** How high the top of a piece of usual depth shows. */
export const DEPTH = 20;

/** A layer of a piece, with 0 0 on the floor at the middle of its front; y is negative above it. */
export const onFloor = (width: number, height: number, ...svg: string[]): Drawing => ({
  ...combine(
    width,
    height + FOOT,
    `<g transform="translate(${width / 2} ${height})">`,
    ...svg,
    '</g>',
  ),
  scale: 1.25,
});

/** The layer that takes the colour. Its edge keeps wood apart from a wooden floor. */
export const bodyOnFloor = (width: number, height: number, ...svg: string[]): Drawing =>
  onFloor(width, height, edged(...svg));

/** A shape with softly rounded corners. */
export const soft = (path: string, fill: string, radius = 4) =>
  shape(path, fill) + stroke(path, fill, radius * 2);

/** A level surface whose front edge is at y. */
export const surface = (width: number, y: number, depth = DEPTH, fill = LIGHT) =>
  soft(
    `M${4 - width / 2} ${y}l${depth * 0.6} ${4 - depth}H${width / 2 - 4 - depth * 0.6}L${width / 2 - 4} ${y}Z`,
    fill,
  );

/** The shadow on the floor under a piece. */
export const contactShadow = (width: number, depth = DEPTH) =>
  repeat(4, (i) => {
    const spread = 10 - i * 4;
    const [w, h] = [width + 2 * spread, depth + 2 + spread];
    return faint(0.07, box(-w / 2, -depth - spread * 0.2, w, h, h / 2, '#4a1408'));
  });

/** Four legs that taper from the height `top` to the floor. */
export const legs = (width: number, top: number, thick = 16, depth = DEPTH) => {
  const leg = (x: number, foot: number, fill: string) =>
    soft(
      `M${x + 2} ${-top}h${thick - 4}L${x + thick * 0.6} ${foot - 2}h${-thick * 0.35}Z`,
      fill,
      2,
    );
  return mirrored(0, leg(-width / 2 + depth * 0.9, 5 - depth, DEEP) + leg(-width / 2, 0, SHADE));
};

/** A board with its surface and its edge; the upper side of the edge is at y. */
export const slab = (width: number, y: number, thick = 12, depth = DEPTH) =>
  surface(width, y, depth) +
  box(-width / 2, y, width, thick, 5, SHADE) +
  box(-width / 2, y, width, thick - 4, 4, BASE);

/** A case on legs with a top that juts out. */
export const carcass = (width: number, height: number, legHeight = 18) =>
  contactShadow(width) +
  legs(width - 16, legHeight + 4) +
  box(-width / 2, -height, width, height - legHeight, 6, DEEP) +
  box(-width / 2, -height, width, height - legHeight - 4, 6, SHADE) +
  slab(width + 12, -height);

/** The inside of a case: its walls, its back and its floor. */
export const hollow = (x: number, y: number, w: number, h: number, [wall, back] = [DEEP, HOLLOW]) =>
  box(x, y, w, h, 3, wall) +
  box(x + 10, y, w - 20, h - 14, 0, back) +
  faint(0.25, shape(`M${x} ${y + h}l10 -14h${w - 20}l10 14Z`, '#ffffff')) +
  faint(0.15, box(x, y, w, 10, 0, '#000000'));

/** The front of a door or a drawer, lit from above. */
export const front = (w: number, h: number, radius = 5) =>
  box(0, 0, w, h, radius, DEEP) +
  box(0, 0, w, h - 3, radius, LIGHT) +
  box(0, 3, w, h - 6, radius, BASE);

/** A sunk panel. */
export const panel = (x: number, y: number, w: number, h: number) =>
  box(x, y, w, h, 6, SHADE) +
  box(x + 2, y + 5, w - 2, h - 3, 5, LIGHT) +
  box(x + 4, y + 5, w - 7, h - 7, 4, BASE);

/** An upright bar to pull. */
export const pull = (x: number, y: number, length: number) =>
  faint(0.2, box(x - 4, y + 4, 10, length, 5, '#3a1a10')) +
  box(x - 5, y, 10, length, 5, GOLD_SHADE) +
  box(x - 5, y, 8, length - 2, 4, GOLD) +
  box(x - 3, y + 5, 2.5, length - 12, 1, GOLD_LIGHT);

export const knob = (x: number, y: number, radius = 8) =>
  faint(0.2, disc(x + 1, y + 4, radius, '#3a1a10')) +
  disc(x, y, radius, GOLD_SHADE) +
  disc(x, y - 1.2, radius - 1.2, GOLD) +
  disc(x - radius * 0.3, y - radius * 0.35, radius * 0.33, GOLD_LIGHT);
