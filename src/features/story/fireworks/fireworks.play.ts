/*
 * Plays the birthday task twice, once to follow the show and once to check the town after it.
 */
import { expect, playThrough } from '../../../../tests/player';
import { goHome, goToPlace } from '../../places/shared/map/map.steps';
import { lightFireworks } from './fireworks.steps';

const BIRTHDAY = { task: 'LightFireworks' } as const;

playThrough('the fireworks count down to the greeting', BIRTHDAY, async (player) => {
  await goToPlace(player, '好运烟花');
  await expect(player.tap('回家')).rejects.toThrow();
  // Each volley takes 2 seconds, so the greeting, volley 3 counted from 0, bursts after 3 × 2 +
  // 0.75 = 6.75 seconds.
  await player.see('零岁快乐', 8);
  await player.until(() => player.isSeen('yanHuaNode/林邪'));
});

playThrough('they bang six times and give the town back', BIRTHDAY, async (player) => {
  await lightFireworks(player);
  // One bang sounds for each of the six volleys in the programme.
  expect((await player.sounds()).filter((sound) => sound.includes('烟花'))).toHaveLength(6);
  await goHome(player);
  expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'WX_5' });
});
