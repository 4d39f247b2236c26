/*
 * Checks the numbers that the IQ popup shows for one business, with and without a next step. The
 * popup is put on the stage directly, and the frames are stepped by hand.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { User } from '../../../core/save';
import { texts } from '../../../dev/inspect';
import { stage } from '../../../engine';
import { ZhiShangTiSheng, zhiShangTiSheng } from './ZhiShangTiSheng.screen';

beforeEach(() => {
  User.initiUser_custom();
  // Only the unlocked stalls count: 2000 + 4000 = 6000 a second, the income before any factor. An
  // IQ of 54 on a base of 52 doubles it to 1.2万.
  const stalls = [2000, 4000, 500].map((earnMoney) => ({ earnMoney, isLock: earnMoney === 500 }));
  User.setIndustryList(stalls as never);
});
afterEach(() => {
  stage.clear();
});

it.each([
  ['a step with another one ahead', 52, 54, ['54', '1.2万/秒', '55', '2.4万/秒']],
  ['the last step', 52, 100, ['100', '6万/秒']],
  ['a business that was never entered', 0, 60, ['60', '6000/秒']],
])('tells what the IQ is worth: %s', (_, base, iq, expected) => {
  User.setJieSuoBaseIQ('MeiShiJie', base);
  User.setUserIQ(iq);
  const popup = stage.root.addChild(zhiShangTiSheng());
  popup.get(ZhiShangTiSheng)?.initView('MeiShiJie');
  for (let i = 0; i < 30; i++) stage.step(1 / 60);
  // Keeps the texts with a digit, which drops the captions. Without a next step its two labels
  // must be missing as well.
  expect(texts().filter((text) => /\d/.test(text))).toEqual(expected);
});
