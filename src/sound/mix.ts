import type { Note } from './score';
import { RATE } from './sources';
import { makeTone } from './tone';

/** Mixes notes into one buffer, for files and tests. The game plays them one by one. */
export function mix(notes: readonly Note[]): Float32Array {
  const tones = new Map<string, Float32Array>();
  const parts = notes.map(({ at, volume, tone }) => {
    const key = JSON.stringify(tone);
    const samples = tones.get(key) ?? makeTone(tone);
    tones.set(key, samples);
    return { start: Math.round(at * RATE), volume, samples };
  });
  const end = Math.max(0, ...parts.map((part) => part.start + part.samples.length));
  const mixed = new Float32Array(end);
  for (const { start, volume, samples } of parts) {
    for (let i = 0; i < samples.length; i++) {
      (mixed[start + i] as number) += (samples[i] as number) * volume;
    }
  }
  return mixed;
}
