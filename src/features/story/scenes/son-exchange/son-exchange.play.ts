/*
 * Plays the exchange to its end and checks what remains: the home stage and story index are saved,
 * and the scene is gone.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { HomeStage } from '../../../../core/save';
import { exchangeForSon } from './son-exchange.steps';

playThrough('the queen for the son', { task: 'ExchangeForSon' }, async (player) => {
  await exchangeForSon(player);
  expect(await player.save()).toMatchObject({
    roomGoodStatus: HomeStage.SonBack,
    curJuQingUnLockIndex: 'XG_26',
  });
  expect(await player.exists('HuanHuiErZi')).toBe(false);
});
