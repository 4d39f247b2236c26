/*
 * Checks when a press costs a video and when a voucher pays for it, by counting the requested
 * videos and the rewards that were used.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { stage } from '../../engine';
import { AppPlatform, type VideoRequest } from '../platform/app-platform';
import { User } from '../save/user';
import { openCanvas } from './canvas';
import { offerVideo } from './video-offer';

let videos: VideoRequest[];
let paid: string[];

/** Presses a button whose reward can be used or not. */
function press(button: string, isOfUse: boolean): void {
  const reward = (keep: () => void) => (isOfUse ? paid.push(button) : keep());
  offerVideo({ tag: button, reward });
}

beforeEach(() => {
  openCanvas();
  User.initiUser_custom();
  [videos, paid] = [[], []];
  // Videos are only collected here; a test ends one by calling its `onClose`.
  vi.spyOn(AppPlatform, 'playVideo_custom').mockImplementation((video) => videos.push(video));
});

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

it('makes one press of the same button free for each video that was of no use', () => {
  press('a', false);
  videos[0]?.onClose?.(true);
  press('b', true);
  press('a', false);
  // The press before used the voucher and got it back through `keep`, so this one is free too.
  press('a', true);
  expect([videos.length, paid]).toEqual([2, ['a']]);
  press('a', true);
  expect(videos).toHaveLength(3);
});

it('brings nothing from a former game into a new one', () => {
  press('kept', false);
  videos[0]?.onClose?.(true);
  press('late', true);
  User.restartGame();
  // This request still holds the voucher list of the former game, so it pays nothing.
  videos[1]?.onClose?.(true);
  expect(paid).toEqual([]);
  press('kept', true);
  expect([videos.length, paid]).toEqual([3, []]);
});
