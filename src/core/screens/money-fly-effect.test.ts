/*
 * Plays bursts on a real canvas and checks their start, their landing and the reuse of coins.
 */
import { afterEach, expect, it } from 'vitest';
import { Node, stage } from '../../engine';
import { layer } from '../base/layers';
import { openCanvas } from './canvas';
import { PrefabManage } from './prefab-manage';

afterEach(() => stage.clear());

it('throws coins that fly to the currency bar and are used again', () => {
  // Outside of the main scene there is nothing to fly to.
  const payer = stage.root.addChild(new Node('payer').set({ x: 100, y: -300 }));
  expect(() => PrefabManage.showMoneyFlyEffect(payer)).not.toThrow();

  openCanvas();
  const coins = () => (layer('moneyFlyLayer') as Node).children.filter((n) => n.name === 'coin');
  for (let flight = 0; flight < 5; flight++) {
    PrefabManage.showMoneyFlyEffect(payer);
    const flying = coins().filter(({ active }) => active);
    expect(flying.length).toBeGreaterThanOrEqual(20);
    expect(flying[0]).toMatchObject({ x: 100, y: -300 });
    // These 1.5 s outlast the slowest coin, which needs 0.25 + 0.25 + 0.45 = 0.95 s.
    for (let frame = 0; frame < 90; frame++) stage.step(1 / 60);
    // The end point lies 31 from the left and 56 from the top: -375 + 31 = -344 and 667 - 56 =
    // 611.
    expect(flying[0]).toMatchObject({ x: -344, y: 611, active: false });
  }
  // A burst has 20 to 34 coins; five without reuse would leave at least 100.
  expect(coins().length).toBeLessThan(35);
});
