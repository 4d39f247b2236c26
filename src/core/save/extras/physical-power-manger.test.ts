/*
 * Sets the clock by hand to check refills and passes to the millisecond. Both tests share one
 * stamina object, so the second relies on the first leaving no pass running.
 */
import { expect, it } from 'vitest';
import { setNow } from '../../../engine';
import { state } from '../../common5/state';
import { PhysicalPowerManger as power } from './physical-power-manger';

const MINUTE = 60000;
const START = 1e12;

it('spends points, which come back, and spends none with a pass', () => {
  setNow(START);
  power.setPhysicalNum(1);
  expect([power.isCanUserPhysical(), power.isCanUserPhysical()]).toEqual([true, false]);
  expect(state.isNoPower).toBe(true);

  // At 300 seconds a point, 12 minutes give back two; the clock moves on by 10, and the other 2
  // minutes count towards the third.
  setNow(START + 12 * MINUTE);
  power.updatePhysicalTime();
  expect(power.getPhysicalNum()).toBe(2);
  expect(power.getPhyVideoTime()).toBe(START + 10 * MINUTE);
  setNow(START + 60 * MINUTE);
  power.updatePhysicalTime();
  expect([power.getPhysicalNum(), power.getPhyVideoTime()]).toEqual([3, 0]);

  setNow(START);
  power.addNewPhysicalAll();
  power.addNewPhysicalAll();
  expect(power.getPhyVideoAllTime()).toBe(START + 48 * 60 * MINUTE);
  expect([power.isCanUserPhysical(5), power.getPhysicalNum()]).toEqual([true, 3]);
  // The pass ended an hour ago, yet this call still goes through free and leaves full points.
  setNow(START + 49 * 60 * MINUTE);
  expect([power.isCanUserPhysical(2), power.getPhysicalNum()]).toEqual([true, 3]);
  expect(power.getPhyVideoAllTime()).toBe(0);
});

it('counts a new pass from now when the last one has run out unnoticed', () => {
  setNow(START);
  power.addNewPhysicalAll();
  setNow(START + 100 * 60 * MINUTE);
  power.addNewPhysicalAll();
  expect(power.getPhyVideoAllTime()).toBe(START + 124 * 60 * MINUTE);
});
