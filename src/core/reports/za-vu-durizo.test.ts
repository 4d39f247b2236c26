/*
 * Tests the reporter by spying on `ReportSend`, through which its reports pass. Both tests use one
 * shared object, so the second begins with the place that the first one left.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { connectPlatform } from '../platform/platform';
import { ZEVOR } from './service/zevor';
import { ENTERTYPE, ZaVuDurizo } from './za-vu-durizo';

afterEach(() => vi.restoreAllMocks());

it('reports presses of buttons once there are many, and whenever a place is left', () => {
  const send = vi.spyOn(ZaVuDurizo, 'ReportSend');
  const sent = () => send.mock.calls.splice(0).map(([operation, what]) => `${operation} ${what}`);
  const press = (times: number) => {
    for (let i = 0; i < times; i++) ZaVuDurizo.BtnsReport('返回');
    return sent();
  };
  const BUTTONS = 'Btns 普通按钮点击集合';
  // Each press adds a comma, so 11 presses split into 12 parts, not yet more than 12; the 12th
  // press makes 13 and is reported.
  expect(press(11)).toEqual([]);
  expect(press(2)).toEqual([BUTTONS, BUTTONS]);
  ZaVuDurizo.OUTReport();
  expect(sent()).toEqual([BUTTONS, 'Out 返回离开']);
  expect(press(1)).toEqual([BUTTONS]);

  ZaVuDurizo.EnterReport(ENTERTYPE.TONGGUAN, '买地摊');
  expect(sent()).toEqual(['Enter 通关']);
  expect(ZaVuDurizo.OperateName).toBe('买地摊');
});

it('is ready to send once it knows the player and the place', async () => {
  // Loading this module adds members to the same object, so `reporter` and `ZaVuDurizo` are one.
  const { ZaVuDurizo: reporter } = await import('./extras/za-vu-durizo');
  connectPlatform({ kind: 'wechat', api: {} });
  ZEVOR.loginInfo = { userid: 'someone' };
  reporter.SetCurOperateName('default');
  expect(reporter.checkSendData()).toBe(false);
  await expect.poll(() => reporter.UserUuid).toBe('someone');
  // The id is known now, but the place is still `default`; the next line names it.
  expect(reporter.checkSendData()).toBe(false);
  reporter.OnHideReport('onHide', '地摊', 5, 6);
  expect(reporter.checkSendData()).toBe(true);
  expect(ZaVuDurizo.onHideState).toMatchObject({ gold: 5, strength: 6, default3: 0 });
});
