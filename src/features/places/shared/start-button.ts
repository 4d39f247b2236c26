import { type Node, tween } from '../../../engine';
import { type Place, textButton } from '../../../ui/build';

/** The sign in the picture that starts what a task asks for. It is hidden until the area shows it. */
export function startButton(name: string, caption: string, start: () => void, place: Place): Node {
  const button = textButton(name, caption, 'orange', start, { ...place, active: false });
  tween(button).by(0.7, { y: 8 }, 'sineInOut').by(0.7, { y: -8 }, 'sineInOut').repeat().start();
  return button;
}
