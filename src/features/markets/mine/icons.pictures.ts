import { combine, drawingOf, pictures, place } from '../../../../art/drawing';
import type { Picture } from '../../../engine';
import { AllMountingConfig } from './mountains';
import peaks from './peaks.pictures';

/** The mountains at the size that they have in the day's offer. */
export default pictures(
  Object.fromEntries(
    AllMountingConfig.map(({ iconName, effectPath }) => [
      iconName,
      combine(196, 150, place(drawingOf(peaks[effectPath] as Picture), 0, 0, { width: 196 })),
    ]),
  ),
);
