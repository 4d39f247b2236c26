/*
 * Plays the level through to the win.
 */
import { expect, playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { fixWeddingPhoto } from './wedding-photo.steps';

playThrough(
  'thirteen changes make the wedding photo',
  { level: 'hunlizhaopian' },
  async (player) => {
    await fixWeddingPhoto(player);
    await player.wait(8.6);
    // The success screen has to wait until the print has been shown.
    expect(await player.sees('闯关成功')).toBe(false);
    await won(player, 1);
  },
);
