/** Maps the share of the time to the share of the way, both from 0 to 1. */
export type Easing = (t: number) => number;

/**
 * At t = 1 `backIn` gives (back + 1) - back = 1 for every value of `back`; a larger one only makes
 * the curve dip further below 0 before it rises.
 */
const back = 1.70158;
const backIn = (t: number) => t * t * ((back + 1) * t - back);

/**
 * Four parabolas that meet at height 1. 7.5625 is 2.75 squared, so at t = 1 / 2.75 the first gives
 * 1, and the second 0.25 + 0.75 = 1.
 */
function bounceOut(t: number): number {
  if (t < 1 / 2.75) return 7.5625 * t * t;
  if (t < 2 / 2.75) return 7.5625 * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return 7.5625 * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return 7.5625 * (t - 2.625 / 2.75) ** 2 + 0.984375;
}

export const easings = {
  linear: (t: number) => t,
  quadIn: (t: number) => t * t,
  quadOut: (t: number) => t * (2 - t),
  quadInOut: (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  cubicIn: (t: number) => t ** 3,
  cubicOut: (t: number) => 1 - (1 - t) ** 3,
  cubicInOut: (t: number) => (t < 0.5 ? 4 * t ** 3 : 1 - 4 * (1 - t) ** 3),
  sineIn: (t: number) => 1 - Math.cos((t * Math.PI) / 2),
  sineOut: (t: number) => Math.sin((t * Math.PI) / 2),
  sineInOut: (t: number) => (1 - Math.cos(t * Math.PI)) / 2,
  backIn,
  backOut: (t: number) => 1 + (t - 1) ** 2 * ((back + 1) * (t - 1) + back),
  backInOut: (t: number) => (t < 0.5 ? backIn(2 * t) / 2 : 1 - backIn(2 - 2 * t) / 2),
  // The ends are returned as they are, since the formula alone would stop at about 1.0005 for t =
  // 1.
  elasticOut: (t: number) =>
    t === 0 || t === 1 ? t : 2 ** (-10 * t) * Math.sin(((t - 0.075) * 2 * Math.PI) / 0.3) + 1,
  bounceIn: (t: number) => 1 - bounceOut(1 - t),
  bounceOut,
} satisfies Record<string, Easing>;

export type EasingName = keyof typeof easings;
