import { pictures } from '../../../art/drawing';
import { bodyOnFloor, contactShadow, legs, slab } from '../../../art/furniture/carpentry';
import { box } from '../../../art/shapes';
import { DEEP, SHADE } from '../../../art/tones';

const top = (width: number) => slab(width, -114, 15, 34);

export default pictures({
  table: bodyOnFloor(
    310,
    152,
    contactShadow(256, 30),
    legs(252, 104, 20, 30),
    box(-124, -104, 248, 22, 3, DEEP),
    box(-124, -96, 248, 14, 3, SHADE),
    top(284),
  ),
  desk: bodyOnFloor(
    350,
    152,
    contactShadow(300, 30),
    legs(296, 104, 18, 30),
    box(-146, -104, 292, 18, 3, DEEP),
    box(-4, -104, 156, 76, 5, DEEP),
    box(-4, -98, 156, 66, 5, SHADE),
    top(324),
  ),
});
