/*
 * Plays the scene once to its reward, and once with the letter left for last.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { openSceneOf, tapSpots } from '../scenes.steps';
import { exposeGeneral } from './caught-in-the-act.steps';

playThrough('the general is caught on the carpet', { task: 'ExposeGeneral' }, async (player) => {
  await exposeGeneral(player);
  expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_QL6' });
});

playThrough(
  'the envelope is no proof until it is read',
  { task: 'ExposeGeneral' },
  async (player) => {
    await openSceneOf(player, 'ExposeGeneral');
    await tapSpots(player, 'xinTouchArea', 'shouTouchArea', 'lianTouchArea');
    // The result opens 4 seconds into the ending, so 5 would show an ending that had started
    // without the letter.
    await player.wait(5);
    expect(await player.sees('林邪勃然大怒')).toBe(false);
    await tapSpots(player, '信件');
    await player.see('林邪勃然大怒');
  },
);
