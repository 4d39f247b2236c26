import { afterEach, expect, it } from 'vitest';
import { HEIGHT, Node, stage } from '../../engine';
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
    for (let frame = 0; frame < 90; frame++) stage.step(1 / 60);
    expect(flying[0]).toMatchObject({ x: -344, y: 611, active: false });
  }
  expect(coins().length).toBeLessThan(35);
});

it('lets no coins of a covered screen cross the one in front', () => {
  openCanvas();
  const open = (name: string) => {
    const place = new Node(name).set({ width: 1000, height: HEIGHT, opaque: true });
    return (layer('prefabLayer') as Node).addChild(place);
  };
  const coins = () => layer('goldFlyLayer')?.children.filter(({ name }) => name === 'coin').length;
  const smelter = open('smelter');
  const upgrades = open('upgrades');
  PrefabManage.showGoldFlyEffect(smelter);
  expect(coins()).toBe(0);
  PrefabManage.showGoldFlyEffect(upgrades);
  expect(coins()).toBeGreaterThan(0);
});
