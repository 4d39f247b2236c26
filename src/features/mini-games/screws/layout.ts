// Where things lie in the workshop, in the coordinates of its backdrop: y grows downward.

export type Spot = readonly [x: number, y: number];

/** The part hangs from a rail; this is its middle. */
export const PART: Spot = [593, 372];
export const RAIL_Y = 186;
/** The far edge of the bench, and the dish on it in which target screws wait for the wrench. */
export const BENCH_Y = 540;
export const DISH: Spot = [304, 566];

/** So many screws of a column can be seen. The others wait in one spot behind them. */
export const ROWS_IN_VIEW = 6;

/** The places of each column, front first, from the rack's lower left corner with y upward. */
// biome-ignore format: a table
export const nodePosiArray: Spot[][] = [
  [[50, 95], [57, 173], [64, 246], [70, 319], [75, 388], [80, 452], [80, 552]],
  [[134, 95], [139, 174], [143, 249], [149, 322], [152, 390], [155, 455], [155, 555]],
  [[217, 95], [220.7, 172.7], [223.4, 249.2], [226, 321], [229, 388.7], [229, 455], [229, 555]],
  [[299.5, 95], [300.5, 172], [303.4, 247.8], [304.3, 321], [305.8, 390], [307, 458.6], [307, 558]],
  [[381, 95], [382, 172], [381.3, 247.8], [379.2, 321], [379, 390], [377.4, 458.6], [377, 558]],
  [[465, 95], [462.6, 172], [460, 247.8], [457.1, 321], [454.5, 390], [453.4, 458.6], [453, 558]],
  [[547.8, 95], [543.4, 173], [539, 249], [535, 320], [531.7, 389.3], [528, 454.4], [528, 555]],
  [[632, 95], [626, 173.7], [619.4, 249.2], [613.4, 321.3], [609, 389.5], [603, 454.6], [603, 555]],
];
/** Shrinks the rack to the width of the narrowest phone, about its middle. */
const RACK = { scale: 0.88, middle: 341, bottom: 1068 };

export function rackSpot(column: number, position: number): Spot {
  const [x, y] = (nodePosiArray[column] as Spot[])[Math.min(position, ROWS_IN_VIEW)] as Spot;
  return [500 + (x - RACK.middle) * RACK.scale, RACK.bottom - y * RACK.scale];
}

/** The middle of the glass, which leaves only the front row free. */
export const GLASS: Spot = [500, 775];

export const TRAY_PLACES = 8;
export const traySpot = (place: number): Spot => [500 + (place - 3.5) * 72, 1122];
