/*
 * Plays the way from the IQ popup to the classes that raise the IQ, and checks that the popup
 * closes.
 */
import { expect, playThrough } from '../../../../tests/player';

playThrough('what an IQ is worth', { scene: 'CityPrefab', task: 'SeeWifeOff' }, async (player) => {
  await player.open('ZhiShangTiSheng', 'MeiShiJie');
  await player.see('/秒');
  await player.see('总裁培训班可快速提升智商');
  await player.tap('提升智商');
  await player.see('每过1关智商+1');
  expect(await player.sees('智商提升')).toBe(false);
});
