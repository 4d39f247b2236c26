/** One number at one time, and how fast it changes there. */
interface Knot {
  readonly at: number;
  readonly to: number;
  slope: number;
}

/**
 * A number that glides through key frames. It rests where it turns round and flows through the
 * other keys, so it never overshoots. Before the first key and after the last it stands still.
 */
export class Curve {
  readonly #knots: Knot[];

  /** Takes at least one key. With `loopSeconds` it comes back to its first value at that time. */
  constructor(keys: Iterable<readonly [seconds: number, value: number]>, loopSeconds = 0) {
    const knots = [...keys].map(([at, to]) => ({ at, to, slope: 0 })).sort((a, b) => a.at - b.at);
    if (knots.length > 1 && (knots[knots.length - 1] as Knot).at < loopSeconds)
      knots.push({ ...(knots[0] as Knot), at: loopSeconds });
    const last = knots.length - 1;
    knots.forEach((knot, i) => {
      // The first and the last knot of a loop are the same moment.
      const into = loopSeconds && i === 0 ? last : i;
      const out = loopSeconds && i === last ? 0 : i;
      const before = rise(knots[into - 1], knots[into]);
      const after = rise(knots[out], knots[out + 1]);
      knot.slope = before * after > 0 ? (2 * before * after) / (before + after) : 0;
    });
    this.#knots = knots;
  }

  /** Called for every joint in every frame: allocates nothing. */
  at(seconds: number): number {
    const knots = this.#knots;
    let i = 1;
    while (i < knots.length && (knots[i] as Knot).at <= seconds) i++;
    const from = knots[i - 1] as Knot;
    const to = knots[i];
    if (!to || seconds <= from.at) return from.to;
    const span = to.at - from.at;
    const u = (seconds - from.at) / span;
    const v = 1 - u;
    const glide = from.to * v * v * (1 + 2 * u) + to.to * u * u * (1 + 2 * v);
    return glide + span * u * v * (from.slope * v - to.slope * u);
  }
}

const rise = (a?: Knot, b?: Knot) => (a && b ? (b.to - a.to) / (b.at - a.at) : 0);
