import { expect, it } from 'vitest';
import { Duel } from './rules';
import { XiaoYanZhanChangConfig } from './table';

it('fixes the length and the winner of each battle, and has a sentence for that end', () => {
  const ends = XiaoYanZhanChangConfig.map((row) => {
    const duel = new Duel(row);
    for (let exchanges = 1; ; exchanges++) {
      const beaten = duel.exchange();
      if (!beaten || beaten.changePerson()) continue;
      const isWon = beaten === duel.shang;
      expect(isWon ? row.successStr : row.failStr).not.toBe('');
      return isWon ? exchanges : -exchanges;
    }
  });
  expect(ends).toEqual([-32, 31, 11, -34, -76, 54, -37, 24]);
});
