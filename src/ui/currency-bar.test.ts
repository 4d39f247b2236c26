/*
 * Checks the currency strip and the day display by the texts on show after a change of the save or
 * an event. Gold starts at 200 and yuanbao at 300; IQ stands at 50.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { EventMgr, kpd_Event } from '../core/events';
import { User } from '../core/save';
import { texts } from '../dev/inspect';
import { type Node, stage } from '../engine';
import { UserManager } from '../rules';
import { currencyBar } from './currency-bar';
import { dayDisplay } from './day-display';

let bar: Node;

beforeEach(() => {
  User.initiUser_custom();
  User.setMoney(200);
  User.setYuanBao(300);
  bar = stage.root.addChild(currencyBar());
});
afterEach(() => stage.clear());

const play = (seconds: number) => {
  for (let i = 0; i < seconds * 10; i++) stage.step(0.1);
};

// Texts come in the order gold, yuanbao, IQ, each change right after its counter. A loss of 500
// from 200 stops at 0 but still floats as -500; an event without a number only redraws.
it.each<[string, () => void, string[]]>([
  ['a loss', () => UserManager.subMoney(500), ['0', '-500', '300', '50']],
  ['a gain', () => UserManager.addMoney(12300), ['1.2万', '+1.2万', '300', '50']],
  ['silent income', () => UserManager.addMoney2(50), ['250', '300', '50']],
  ['new yuanbao', () => UserManager.addYuanBao(100), ['200', '400', '50']],
  ['spent yuanbao', () => UserManager.subYuanBao(100), ['200', '200', '-100', '50']],
  ['IQ', () => UserManager.addUserIQ(2), ['200', '300', '52', '+2']],
  ['a bare event', () => EventMgr.emitEvent_custom(kpd_Event.updateMoney), ['200', '300', '50']],
])('shows %s at once, and lets the change float past', (_, change, expected) => {
  change();
  expect(texts()).toEqual(expected);
  // A change floats for 0.2 + 2 = 2.2 seconds before its label is destroyed.
  play(2.5);
  expect(texts()).toEqual(expected.filter((text) => !/^[+-]/.test(text)));
});

it('changes its layout when yuanbao begin to matter', () => {
  const layouts = () => [bar.child('statusNode1').shown, bar.child('statusNode2').shown];
  expect(layouts()).toEqual([false, true]);
  User.setJinBiYuanBaoShowStatus(1);
  expect(layouts()).toEqual([true, false]);
  // Gold changes while the early layout is hidden; it must show 201 on its return, as both layouts
  // are written.
  UserManager.addMoney(1);
  User.setJinBiYuanBaoShowStatus(0);
  expect(texts()[0]).toBe('201');
});

it('adds a day for each display that sees midnight', () => {
  bar.destroy();
  User.setDay(4);
  User.setTime(8, 5);
  stage.root.addChild(dayDisplay());
  expect(texts()).toEqual(['第4天', '8:05']);
  User.setTime(0, 0);
  EventMgr.emitEvent_custom(kpd_Event.addDay);
  // The event refreshes the day at once, but the time waits for the next reading of the clock,
  // once a second.
  expect(texts()).toEqual(['第5天', '8:05']);
  play(1.1);
  expect(texts()).toEqual(['第5天', '0:00']);
});
