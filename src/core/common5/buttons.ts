import { after, Button, type Node } from '../../engine';
import VibrateMgr from '../base/vibrate-mgr';
import { playEffect } from './sounds';
import { state } from './state';

Button.playSound = playEffect;

/**
 * Makes a node, or the button that it is already, a vibrating one. All these buttons share one lock:
 * after a tap, they ignore taps for `lockSeconds`.
 */
export function btnRegister_custom(
  node: Node,
  callback: (node: Node) => void,
  lockSeconds = 0.1,
  pressSeconds = 0.2,
  sound = 'ui',
): void {
  const vibrate = () => VibrateMgr.vibrateShort_custom();
  node.onTouch('start', vibrate);
  node.onTouch('end', vibrate);
  Object.assign(node.get(Button) ?? node.add(Button), {
    sound,
    pressedScale: pressSeconds > 0 ? 0.8 : 1,
    pressSeconds,
    releaseSeconds: pressSeconds,
    handler() {
      if (state.isTouching) return;
      state.isTouching = true;
      // Scheduled before the callback, which may throw or close the screen.
      after(lockSeconds, () => {
        state.isTouching = false;
      });
      callback(node);
    },
  } satisfies Partial<Button>);
}
