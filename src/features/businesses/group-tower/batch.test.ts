/*
 * Checks which contracts each kind of draw can bring, and that an unusable saved batch is
 * replaced.
 */
import { expect, it } from 'vitest';
import { User } from '../../../core/save';
import { Batch } from './batch';

const positions = () => User.getNixiHetongNumArray().map(({ heTongId }) => heTongId);

// 400 batches make 2000 draws, enough for rare contracts to turn up. The size of the set shows
// that no position between the first and last is left out.
it.each([
  ['daily', 0, 15],
  ['video', 9, 19],
] as const)('draws a %s batch of five different contracts from %i to %i', (kind, first, last) => {
  const seen = new Set<number>();
  for (let i = 0; i < 400; i++) {
    Batch.getrandConfig(kind);
    expect(new Set(positions()).size).toBe(5);
    for (const position of positions()) seen.add(position);
  }
  expect([Math.min(...seen), Math.max(...seen), seen.size]).toEqual([
    first,
    last,
    last - first + 1,
  ]);
});

it('draws anew when the saved batch names a contract that does not exist', () => {
  User.setNixiHetongNumArray([{ heTongId: 20, isqianshu: false }]);
  Batch.open();
  expect(Batch.getChishu()).toBe(5);
});
