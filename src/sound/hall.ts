import { RATE } from './sources';

/** The four delay lines of the reverb. */
const DELAY_SECONDS = [0.0297, 0.0371, 0.0411, 0.0437];
/** The share of a sound that is left after each pass through a delay line. */
const FEEDBACK = 0.75;

/** Adds the reverb of a small hall to samples, block by block. */
export function hall(share: number): (samples: Float32Array, from: number, to: number) => void {
  const [a, b, c, d] = DELAY_SECONDS.map(
    (seconds) => new Float32Array(Math.round(seconds * RATE)),
  ) as [Float32Array, Float32Array, Float32Array, Float32Array];
  let places = [0, 0, 0, 0] as [number, number, number, number];
  let soft = 0;
  return (samples, from, to) => {
    let [atA, atB, atC, atD] = places;
    for (let i = from; i < to; i++) {
      const sample = samples[i] as number;
      const fromA = a[atA] as number;
      const fromB = b[atB] as number;
      const fromC = c[atC] as number;
      const fromD = d[atD] as number;
      // Every line feeds all the others, so that single echoes blur.
      const odd = fromA + fromC;
      const even = fromB + fromD;
      const half = (odd + even) / 2;
      a[atA] = sample + (fromA - half) * FEEDBACK;
      b[atB] = sample + (fromB - half) * FEEDBACK;
      c[atC] = sample + (fromC - half) * FEEDBACK;
      d[atD] = sample + (fromD - half) * FEEDBACK;
      if (++atA === a.length) atA = 0;
      if (++atB === b.length) atB = 0;
      if (++atC === c.length) atC = 0;
      if (++atD === d.length) atD = 0;
      // The sum of all would cancel some notes, such as the E above middle C.
      soft += (odd - even - soft) * 0.5;
      samples[i] = sample + soft * share * 0.25;
    }
    places = [atA, atB, atC, atD];
  };
}
