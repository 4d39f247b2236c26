/*
 * Plays the disguise scene through the player's own taps and drags. One run goes to the end and
 * checks the bag and the story progress, one tries drags that must be refused, and one opens the
 * scene under the earlier shopping task.
 */
import { expect, type Player, playThrough } from '../../../../../tests/player';
import { DISGUISE, Good } from '../../../../rules/good';
import { inBag } from '../../../goods/bag/bag.steps';
import { disguiseHero, putOnDisguise } from './disguise.steps';

/**
 * Other goods are filtered out, so the checks below do not depend on what else the bag holds.
 */
const disguiseInBag = async (player: Player) =>
  (await inBag(player)).filter(({ goodId }) => DISGUISE.includes(goodId));

playThrough('the hero becomes a bodybuilder', { task: 'DisguiseHero' }, async (player) => {
  await player.wait(4);
  await disguiseHero(player);
  expect(await disguiseInBag(player)).toEqual([]);
  expect(await player.save()).toMatchObject({ curJuQingUnLockIndex: 'XG_24' });
  expect(await player.exists('KaiShiYiRong')).toBe(false);
  expect(await player.isSeen('出门')).toBe(true);
});

playThrough(
  'pieces fit only in their places, after the start',
  { task: 'DisguiseHero' },
  async (player) => {
    // Before the start the cover lies over the room and stops the drag.
    await expect(player.drag('icon_2711/头发', 'touShangTouchArea')).rejects.toThrow('maskNode');
    await player.tap('startBtnTask558');
    expect(await player.isSeen('出门')).toBe(false);
    // The wig is dropped on the body, so no tick may appear.
    await player.drag('icon_2711/头发', 'shenShangTouchArea');
    expect(await player.isSeen('icon_2711/tick')).toBe(false);
    await putOnDisguise(player);
    // With the result still open the pieces are in the bag; they are taken out when its button is
    // tapped.
    expect(await disguiseInBag(player)).toHaveLength(DISGUISE.length);
  },
);

const bagGoodsList = [{ goodId: Good.Tie, goodNum: 1 }];
playThrough(
  'the tray is the shopping list',
  { task: 'BuyDisguise', save: { bagGoodsList } },
  async (player) => {
    await player.wait(4);
    for (const good of DISGUISE) expect(await player.isSeen(`icon_${good}`), Good[good]).toBe(true);
    // The tie is in the bag, so its "missing" group is hidden, while that of the glasses shows.
    expect([await player.isSeen('领带2'), await player.isSeen('眼镜2')]).toEqual([false, true]);
    expect(await player.isSeen('KaiShiYiRong/标题框')).toBe(false);
  },
);
