// In the backdrop's drawing.

/** The upper edge of each terrace. */
export const TERRACES = [566, 780, 994];

/** Where the six bushes stand: two on each terrace. */
export const PLOT_PLACES = TERRACES.flatMap((top) =>
  [350, 650].map((x) => [x, top + 176] as const),
);
