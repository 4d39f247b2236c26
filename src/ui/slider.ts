import { ui } from '../core/pictures';
import { Slider } from '../engine/widgets/slider';
import { group, type Place, picture } from './build';
import art from './slider.pictures';

/** Far more than the groove, so that a thumb finds it. */
const TOUCH_HEIGHT = 96;

/** A groove that fills up to its knob. `onSlide` gets the share from 0 to 1 that a finger picks. */
export function slider(
  name: string,
  onSlide: (progress: number) => void,
  place: Place & { width: number },
): Slider {
  const width = place.width - 16;
  const groove = picture('groove', ui.progressTrack, { width });
  const fill = picture('fill', ui.progressFill, { x: 4 - width / 2, anchorX: 0 });
  const handle = picture('handle', art.knob, { y: -2 });
  return group(name, { height: TOUCH_HEIGHT, ...place }, [groove, fill, handle]).add(Slider, {
    handle,
    fill,
    inset: art.knob.width / 2,
    onSlide,
  });
}
