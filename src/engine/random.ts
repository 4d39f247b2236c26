let state = Date.now() >>> 0;

/** Makes the following draws repeatable. */
export function seedRandom(seed: number): void {
  state = seed >>> 0;
}

/** The game's one source of chance: a number from 0 (inclusive) to 1 (exclusive). */
export function random(): number {
  // Mulberry32
  state = (state + 0x6d2b79f5) >>> 0;
  let t = state;
  t = Math.imul(t ^ (t >>> 15), t | 1);
  t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
  return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
}
