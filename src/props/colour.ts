/** '#rrggbb' or '#rgb'. */
export type Colour = string;

/** The colour as the renderer takes it. */
export const tintOf = (colour: Colour): number =>
  Number.parseInt(colour.slice(1).replace(/^(.)(.)(.)$/, '$1$1$2$2$3$3'), 16);
