/*
 * Checks how the bus behaves when its handlers interfere with a raise: by raising again,
 * registering, unregistering, destroying a target or throwing. Spies and a list of words record
 * what ran. Each test builds its own bus, so the shared event numbers don't connect them.
 */
import { expect, it, vi } from 'vitest';
import { EventBus } from '.';

const [DAY, NIGHT] = [1, 2];

it('raises at once and in order, nested too, with the target as receiver', () => {
  const bus = new EventBus();
  const story: string[] = [];
  const town = {
    name: 'town',
    destroyed: false,
    wake(this: { name: string }, first: string, second: number) {
      story.push(`${this.name} ${first} ${second}`);
    },
  };
  bus.on(DAY, () => {
    story.push('day');
    bus.emit(NIGHT);
    // Goes into a new list while the raise still walks the former one, so "late" is missing from
    // the story.
    bus.on(DAY, () => story.push('late'));
  });
  bus.on(DAY, town.wake, town);
  bus.on(NIGHT, () => story.push('night'));
  bus.emit(DAY, 'sun', 5);
  expect(story).toEqual(['day', 'night', 'town sun 5']);
});

it('reaches a registration once, and none that is gone or taken back', () => {
  const bus = new EventBus();
  const target = { destroyed: false };
  const other = { destroyed: false };
  // Raises the same event from within. Its own entry is marked as removed before the call, or this
  // would never end. The inner raise already calls `twice` and destroys `target`, so the outer one
  // then skips `twice`.
  const once = vi.fn(() => bus.emit(DAY));
  const twice = vi.fn();
  const ended = vi.fn();
  const removed = vi.fn();
  bus.once(DAY, once);
  bus.on(DAY, twice, target);
  bus.on(DAY, twice, target);
  bus.on(DAY, () => {
    target.destroyed = true;
    bus.off(DAY, removed, other);
  });
  bus.on(DAY, ended, target);
  bus.on(DAY, removed, other);
  bus.emit(DAY);
  bus.emit(DAY);
  expect([once, twice, ended, removed].map((spy) => spy.mock.calls.length)).toEqual([1, 1, 0, 0]);
});

it('goes on after a faulty handler', () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  const bus = new EventBus();
  const next = vi.fn();
  bus.on(DAY, () => {
    throw new Error('fault');
  });
  bus.on(DAY, next);
  bus.emit(DAY);
  expect([next, errors].map((spy) => spy.mock.calls.length)).toEqual([1, 1]);
  errors.mockRestore();
});

it('forgets destroyed targets at a sweep, and keeps the others', () => {
  const bus = new EventBus();
  const [gone, heard] = [{ destroyed: false }, vi.fn()];
  bus.on(DAY, heard, gone);
  bus.on(DAY, heard);
  gone.destroyed = true;
  bus.sweep();
  bus.emit(DAY);
  expect([bus.size, heard.mock.calls.length]).toEqual([1, 1]);
});
