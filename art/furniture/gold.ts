/** The gilding of rich houses. */
export const GOLD = '#e2ae48';
export const GOLD_LIGHT = '#f9de90';
export const GOLD_SHADE = '#ab7425';
