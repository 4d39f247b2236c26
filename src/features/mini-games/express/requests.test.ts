/*
 * Checks requests, payments and pauses without a screen, by passing seconds to tick by hand. The
 * parcels are drawn at random, so the tests read curKuaiDiIndex instead of expecting a fixed
 * number.
 */
import { beforeEach, expect, it } from 'vitest';
import { User } from '../../../core/save';
import { request } from './lines';
import { Requests } from './requests';

let requests: Requests;

beforeEach(() => {
  User.initiUser_custom();
  User.setMoney(0);
  requests = new Requests();
});

it('asks for a parcel by its row and column', () => {
  expect([request(101), request(94)]).toEqual(['老板，10-1的快递', '老板，9-4的快递']);
});

it('asks at once, pays only for the right parcel, and asks again two seconds later', () => {
  expect(requests.tick(0)).toBe(true);
  const wanted = requests.curKuaiDiIndex;
  // A wrong parcel leaves the request open, so even a minute brings no new one.
  expect([requests.serve(wanted === 91 ? 92 : 91), requests.tick(60)]).toEqual([false, false]);
  expect([requests.serve(wanted), User.getMoney()]).toEqual([true, 10]);
  expect([requests.tick(2), requests.tick(0.1)]).toEqual([false, true]);
  expect(requests.curKuaiDiIndex).not.toBe(wanted);
});

it('lets a restock replace an open request, and serve the last parcel once more', () => {
  requests.tick(0);
  requests.restock();
  expect(requests.tick(2.1)).toBe(true);
  requests.serve(requests.curKuaiDiIndex);
  requests.restock();
  // The served number stays in curKuaiDiIndex, so after the restock it pays again: 10 + 10.
  expect([requests.serve(requests.curKuaiDiIndex), User.getMoney()]).toEqual([true, 20]);
});
