/** The rink as its rules see it: from above, about its middle, y away from the player. */
export const RINK = { width: 720, height: 1000 };
export const STONE_RADIUS = 44;
export const START = { x: 0, y: -450 };

/** With these, a little over four stones in ten come to rest on a spot. */
export const SPOTS = [
  { x: -220, y: 370 },
  { x: 0, y: 370 },
  { x: 220, y: 370 },
  { x: -115, y: 170 },
  { x: 115, y: 170 },
  { x: -220, y: -30 },
  { x: 0, y: -30 },
  { x: 220, y: -30 },
  { x: -115, y: -220 },
  { x: 115, y: -220 },
] as const;

/** The two ends of the rink in the backdrop's drawing, and how large things are there. */
const NEAR = { y: 1086, scale: 0.79 };
const FAR = { y: 528, scale: 0.6 };
const MIDDLE_X = 500;

/** Where a point of the rink lies in the backdrop's drawing, which shows it in perspective. */
export function inView({ x, y }: { x: number; y: number }) {
  const depth = y / RINK.height + 0.5;
  const scale = 1 / ((1 - depth) / NEAR.scale + depth / FAR.scale);
  const share = (NEAR.scale - scale) / (NEAR.scale - FAR.scale);
  return { x: MIDDLE_X + x * scale, y: NEAR.y + (FAR.y - NEAR.y) * share, scale };
}
