/** Where the n-th baby stands on the mat, in the backdrop's drawing: two rows of five. */
export const teamPlace = (n: number): [number, number] =>
  n < 5 ? [262 + n * 106, 1216] : [315 + (n - 5) * 106, 1322];
