import { pictures } from '../../../art/drawing';
import { bodyOnFloor, contactShadow, legs } from '../../../art/furniture/carpentry';
import { oval, shape, stroke } from '../../../art/shapes';
import { BASE, DEEP, LIGHT, SHADE } from '../../../art/tones';

const HEM = 'Q-176-22-140-40Q-104-12-70-28Q-36-4 0-20Q36-4 70-28Q104-12 140-40Q176-22 206-56';

export default pictures({
  diningTable: bodyOnFloor(
    440,
    190,
    contactShadow(320, 30),
    legs(250, 60, 20, 24),
    shape(`M-206-126V-56${HEM}V-126Z`, BASE),
    shape(
      'M-150-92Q-156-60-140-40Q-128-34-118-26Q-134-60-150-92ZM70-92Q60-56 70-28Q80-24 88-20Q76-60 70-92ZM-40-90Q-50-50-36-12Q-30-12-24-12Q-38-60-40-90Z',
      SHADE,
    ),
    stroke(`M-206-56${HEM}`, DEEP, 4),
    oval(0, -122, 206, 42, SHADE) + oval(0, -126, 206, 41, LIGHT) + oval(0, -127, 176, 32, BASE),
  ),
});
