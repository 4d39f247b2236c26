/** Where the n-th baby stands on the mat, in the backdrop's drawing: two rows of five. */
export const teamPlace = (n: number): [number, number] =>
  n < 5 ? [266 + n * 106, 1206] : [319 + (n - 5) * 106, 1306];
