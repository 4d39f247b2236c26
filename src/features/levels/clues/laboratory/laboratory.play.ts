import { expect, playThrough } from '../../../../../tests/player';
import { won } from '../../shared/level.steps';
import { clearYard, searchGate, searchLab } from './laboratory.steps';

playThrough(
  'both answers start over, and the syringe wins',
  { level: 'shengwushiyanshi' },
  async (player) => {
    await searchGate(player);
    await clearYard(player);
    await searchLab(player);
    expect(await player.isSeen('针')).toBe(false);

    for (const [button, words] of [
      ['相信他', '真乖'],
      ['拒绝他', '加班'],
    ] as const) {
      await player.see(button, 8);
      await player.tap(button);
      await player.see(words);
      expect(await player.isSeen('inputBlock')).toBe(true);
      await player.see('把证据交给我', 8);
    }

    // While he still asks.
    await player.drag('针', '角色');
    await player.see('认错去了', 4);
    expect(await player.isSeen('针')).toBe(false);
    await player.see('头条', 4);
    expect(await player.isSeen('选项：相信他')).toBe(false);
    await won(player, 7);
  },
);

playThrough(
  'the tip turns to the director once he is searched',
  { level: 'shengwushiyanshi' },
  async (player) => {
    await searchGate(player);
    await clearYard(player);
    await searchLab(player);
    await player.tap('tishiAd');
    await player.see('脖子上的绿色汁液', 8);
  },
);
