// In the backdrop's drawing.

const COLUMNS = [300, 500, 700];

/** Where the plants meet the earth. */
export const TREE_PLACES = COLUMNS.map((x) => [x, 756] as const);
export const BED_PLACES = [952, 1138].flatMap((y) => COLUMNS.map((x) => [x, y] as const));
