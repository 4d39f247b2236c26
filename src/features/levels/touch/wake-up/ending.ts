/*
 * Plays the closing scene as a script in which yielded numbers are pauses. Triumph comes first,
 * then the calendar pages are brought forward, and tearing one off turns the mood of both girls.
 */
import { glide, type Script, tween } from '../../../../engine';
import { shiver, startle } from '../../../../people/movements/feelings';
import { steam } from '../../../../props/effects/clouds';
import { sweat } from '../../../../props/effects/water';
import type { Level } from '../shared';
import { rage, triumph } from './girls';
import type { Dormitory } from './scene';

/** Both are up at last. But nobody has torn yesterday's page off the calendar: it is Saturday. */
export function* wrongDay(scene: Dormitory, level: Level): Script {
  const { root, princess, earlyBird, today, yesterday } = scene;
  yield 0.5;
  earlyBird.takeOff('hand').mood('laughing').loop(triumph);
  yield 1.2;
  // Both pages go to the same spot at the same size, so the page of today is what remains when the
  // other one flies off.
  for (const page of [today, yesterday]) {
    glide(page.set({ order: 1 }), 0.4, { ...root.at(450, 770), scale: 2.6 }, 'backOut');
  }
  yield 0.8;
  level.sound('撕日历');
  // The values are changes, not targets: -255 takes the opacity from full to nothing. The script
  // does not wait for the flight of 0.7 but goes on after 0.4, so the shock sets in while the page
  // is still in the air.
  tween(yesterday).by(0.7, { x: -160, y: -420, angle: 70, opacity: -255 }, 'quadIn').start();
  yield 0.4;
  level.sound('傻眼');
  sweat(earlyBird.mood('scared').loop(shiver), { lasting: true });
  earlyBird.play(startle);
  princess.mood('angry').become({ complexion: '#ffb49c' }).loop(rage);
  for (const x of [-120, 40]) steam(princess, { lasting: true, x, y: 190 });
  glide(root.backdrop, 0.3, { tint: 0xff9c90 });
}
