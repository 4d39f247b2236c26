import { combine, pictures, place } from '../../../../art/drawing';
import { trees } from '../../../../art/goods/trees';

const SIDE = 206;

/** The trees of the goods' icons, at the size that they have in the garden. */
export default pictures(
  Object.fromEntries(
    Object.entries(trees).map(([name, icon]) => [
      name,
      { ...combine(SIDE, SIDE, place(icon, 0, 0, { width: SIDE })), scale: 1.1 },
    ]),
  ),
  { onDemand: true },
);
