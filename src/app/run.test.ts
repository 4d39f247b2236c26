/*
 * Checks that run, given a screen without a graphics context, tells the player once and logs one
 * error instead of rejecting.
 */
import { expect, test, vi } from 'vitest';
import type { Host } from '../hosts/host';
import { run } from './run';

test('who has a device without graphics is told', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const tell = vi.fn();
  const host = { screen: { context: null }, onHide() {}, onShow() {} };
  await run(host as unknown as Host, tell);
  expect(tell).toHaveBeenCalledOnce();
  expect(error).toHaveBeenCalledOnce();
});
