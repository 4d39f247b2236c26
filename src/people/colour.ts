/** '#rrggbb' or '#rgb'. */
export type Colour = `#${string}`;

/** The colour as the renderer takes it. */
export function rgb(colour: Colour): number {
  const digits = colour.slice(1);
  if (!/^([0-9a-f]{3}){1,2}$/i.test(digits)) console.error(`"${colour}" is no colour`);
  return Number.parseInt(digits.length === 3 ? digits.replace(/./g, '$&$&') : digits, 16);
}
