/** A source of numbers from 0 (inclusive) to 1 (exclusive) that repeats with its seed. */
export function seeded(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    // Mulberry32
    state = (state + 0x6d2b79f5) >>> 0;
    let t = state;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

let source = seeded(Date.now());

/** Makes the following draws repeatable. */
export function seedRandom(seed: number): void {
  source = seeded(seed);
}

/** The game's one source of chance: a number from 0 (inclusive) to 1 (exclusive). */
export function random(): number {
  return source();
}
