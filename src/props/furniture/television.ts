import { Mask, Node } from '../../engine';
import { picture } from '../../ui/build';
import { prop } from '../prop';
import { bodySpec, type PieceOptions } from './piece';
import { SWITCH } from './sounds';
import art from './television.pictures';

/**
 * Stands on something. It is off until `play('on')`. Its `screen` shows a landscape,
 * and over it whatever the scene adds.
 */
export function television(name: string, { colour = '#5a5560', ...place }: PieceOptions = {}) {
  const { origin, parts } = bodySpec(art.body, colour, art.glass);
  const dot = { tube: { scaleX: 0, scaleY: 0.03 } };
  const line = { tube: { scaleX: 1, scaleY: 0.03 } };
  const full = { tube: { scale: 1 } };
  const node = prop(
    name,
    {
      origin,
      parts: { ...parts, tube: { at: [origin[0], origin[1] - 100], ...dot.tube } },
      clips: {
        on: { length: 0.3, sound: SWITCH, keys: { 0.12: line, 0.3: full } },
        off: { length: 0.3, sound: SWITCH, keys: { 0: full, 0.18: line, 0.3: dot } },
      },
    },
    place,
  );
  const { width, height } = art.programme;
  const screen = new Node('screen').set({ width, height }).with(Mask);
  screen.addChild(picture('programme', art.programme));
  return Object.assign(node, { screen: node.skeleton.attach(screen, 'tube') });
}
