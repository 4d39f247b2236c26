import { expect, it } from 'vitest';
import { WangHouGongManager, YingshiManager } from './managers';

it.each([
  ["the influencer base's", YingshiManager],
  ["the queen's palace's", WangHouGongManager],
])('%s 17 candidates are each dearer than the last, and can all be backed', (_, manager) => {
  const rows = manager.getYingShiConfigs();
  const prices = rows.map(({ buyPrice }) => buyPrice);
  expect(new Set(prices).size).toBe(17);
  expect(prices).toEqual([...prices].sort((a, b) => a - b));
  for (const { id, earnMoney, failMoney } of rows) {
    expect([earnMoney, failMoney]).toContain(manager.getEarnMoney(id).allearnMoney);
  }
});
