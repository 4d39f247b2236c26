/*
 * Checks the rules of offer and appraisal without any screen, on the shared save in User. Every
 * test starts from a restarted game and the same random seed, so the statistical checks give the
 * same result on each run.
 */
import { beforeEach, expect, it } from 'vitest';
import { User } from '../../../core/save';
import { seedRandom } from '../../../engine';
import { BagManager } from '../../../rules';
import { type AntiqueRecord, guwanConfigs, RECIPE_BOOK } from './antique-table';
import { Appraisal, STEPS } from './appraisal';
import { buy, drawOffer } from './offer';

const antique = (id: number) => guwanConfigs[id] as AntiqueRecord;

function appraised(piece: AntiqueRecord): Appraisal {
  const appraisal = new Appraisal(piece);
  // One allowance per step, set before the loop. A recipe book has its verdict after the first
  // step, so beginStep then refuses and two are left.
  User.setAppraisalIndex(STEPS);
  while (appraisal.beginStep()) appraisal.endStep();
  return appraisal;
}

beforeEach(() => {
  User.restartGame();
  seedRandom(1);
});

it('offers two recipe books and four different antiques, the common ones more often', () => {
  const offers = Array.from({ length: 200 }, () => {
    drawOffer();
    return User.getTodayAntiqueIdList().map(({ goodId }) => goodId);
  });
  for (const ids of offers) {
    expect(ids.filter((id) => id === RECIPE_BOOK.id)).toHaveLength(2);
    // Six slots with the book twice make five different ids.
    expect(new Set(ids).size).toBe(5);
  }
  const daysWith = (id: number) => offers.filter((ids) => ids.includes(id)).length;
  // The weights are 0.14 and 0.01. Drawing without repeats narrows that ratio, so the bound is
  // well below 14.
  expect(daysWith(17)).toBeGreaterThan(4 * daysWith(0));
});

it('sells a piece once, and not when another has taken its slot', () => {
  User.setMoney(10_000_000);
  User.setTodayAntiqueIdList([{ goodId: 5, isBuy: false }]);
  // Antique 14 is not on the slot, 5 is, and the second 5 finds it sold. One payment of 800,000
  // leaves 9,200,000.
  expect([14, 5, 5].map((id) => buy(0, antique(id)))).toEqual([false, true, false]);
  expect(User.getMoney()).toBe(9_200_000);
});

it.each([
  [5, 0.6],
  [1, 0.3],
])('finds antique %i genuine with the chance %f', (id, chance) => {
  const verdicts = Array.from({ length: 1000 }, () => appraised(antique(id)).verdict?.kind);
  // One digit of precision allows a deviation of less than 0.05.
  expect(verdicts.filter((kind) => kind === 'genuine').length / 1000).toBeCloseTo(chance, 1);
});

it('pays nothing for a recipe that went into the bag while the video loaded', () => {
  const [appraisal, money] = [appraised(RECIPE_BOOK), User.getMoney()];
  expect(User.getAppraisalIndex()).toBe(STEPS - 1);
  appraisal.putInBag();
  appraisal.sell(2);
  expect(BagManager.holds(appraisal.verdict?.goodId ?? 0)).toBe(true);
  expect(User.getMoney()).toBe(money);
});
