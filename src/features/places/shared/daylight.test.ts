/*
 * Sets the game's clock to five times of day and checks that the ground's tint and a window's
 * picture follow it.
 */
import { expect, it } from 'vitest';
import { play } from '../../../../tests/kit-fixture';
import { ui } from '../../../core/pictures';
import { User } from '../../../core/save';
import { Sprite, stage } from '../../../engine';
import { sceneSet } from '../../../props/set';
import { nightfall, withSky } from './daylight';

it('follows the clock: the ground grows dark by degrees, a window changes its sky', () => {
  stage.clear();
  const set = sceneSet('map', ui.white);
  const pane = withSky('window', { day: ui.panel, night: ui.plate });
  stage.root.addChildren(set, pane);
  nightfall(set);
  const look = (hour: number, minute: number) => {
    User.setTime(hour, minute);
    // Longer than the one-second schedule, so both nodes have redrawn before they are read.
    play(1.1);
    return [set.backdrop.tint.toString(16), pane.get(Sprite)?.picture === ui.plate];
  };
  // At 6:00 dawn is half over: darkness 0.5 mixes the tint evenly, and the window shows day
  // because night needs more than 0.5.
  expect([look(3, 0), look(6, 0), look(12, 0), look(19, 30), look(23, 55)]).toEqual([
    ['6070b8', true],
    ['b0b8dc', false],
    ['ffffff', false],
    ['8894ca', true],
    ['6070b8', true],
  ]);
});
