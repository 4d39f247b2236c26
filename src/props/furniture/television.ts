import { Mask, Node } from '../../engine';
import { picture } from '../../ui/build';
import { Opening } from './opening';
import { bodySpec, type PieceOptions } from './piece';
import { SWITCH } from './sounds';
import art from './television.pictures';

/**
 * Stands on something. `open()` switches it on and `shut()` off. Its `screen` shows a landscape,
 * and over it whatever the scene adds.
 */
export function television(name: string, { colour = '#5a5560', ...place }: PieceOptions = {}) {
  const { origin, parts } = bodySpec(art.body, colour, art.glass);
  const dot = { tube: { scaleX: 0, scaleY: 0.03 } };
  const line = { tube: { scaleX: 1, scaleY: 0.03 } };
  const full = { tube: { scale: 1 } };
  const set = new Opening(name).build(
    {
      origin,
      parts: { ...parts, tube: { at: [origin[0], origin[1] - 100], ...dot.tube } },
      clips: {
        open: { length: 0.3, sound: SWITCH, keys: { 0.12: line, 0.3: full } },
        shut: { length: 0.3, sound: SWITCH, keys: { 0: full, 0.18: line, 0.3: dot } },
      },
    },
    place,
  );
  const { width, height } = art.programme;
  const screen = new Node('screen').set({ width, height }).with(Mask);
  screen.addChild(picture('programme', art.programme));
  return Object.assign(set.hides(set.skeleton.attach(screen, 'tube')), { screen });
}
