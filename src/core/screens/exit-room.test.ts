/*
 * Taps a close button and expects its screen to be gone and the exit event to be raised once.
 */
import { afterEach, expect, it } from 'vitest';
import { Node, stage } from '../../engine';
import { EventMgr, kpd_Event } from '../events';
import { ExitRoom } from './exit-room';

afterEach(() => stage.clear());

it('closes the screen that the close button lies on', () => {
  const screen = stage.root.addChild(new Node('screen'));
  const button = new Node('close').set({ width: 60, height: 60 }).with(ExitRoom);
  screen.addChildren(button);
  const closed: unknown[] = [];
  EventMgr.onEvent_custom(kpd_Event.ExitBtnEvent, (payload) => closed.push(payload), {});
  // Button and screen keep their default position, so the touch at the origin lands within the 60
  // by 60 button.
  stage.touches.start(0, 0, 0);
  stage.touches.end(0, 0, 0);
  expect([screen.destroyed, closed]).toEqual([true, ['']]);
});
