/*
 * Plays the task once in the listed order and once with the hero's face first and the flag last,
 * expecting the same story progress from both.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { bringFallenHome, SPOTS } from './fallen-generals.steps';

const [xianYing = '', flag = '', hongYu = '', hero = ''] = SPOTS;

for (const spots of [SPOTS, [hero, hongYu, xianYing, flag]]) {
  playThrough(
    `the fallen come home, ${spots.at(-1)} last`,
    { task: 'BringFallenHome' },
    async (player) => {
      await bringFallenHome(player, spots);
      expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_19' });
    },
  );
}
