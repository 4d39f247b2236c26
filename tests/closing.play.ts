/*
 * Restarts the game at awkward moments and compares the save and the bag with what the player had
 * won, bought or staked. What is settled has to be there after the restart, even if the game had
 * not yet finished showing it. What is still open is handed back by a restart, but stays lost once
 * the player has left the room. Each play therefore brings the game to such a moment and ends in
 * `reopen`, whose save is checked.
 */
import { piecesInBag } from '../src/features/goods/bag/bag.steps';
import { appraise, buyPiece } from '../src/features/markets/antiques/antiques.steps';
import { stake as backCandidate } from '../src/features/markets/curtain/curtain.steps';
import { winRace } from '../src/features/mini-games/car-race/car-race.steps';
import { pickACup, stake } from '../src/features/mini-games/cups/cups.steps';
import { goodsHeld } from '../src/features/mini-games/shared/draw-game.steps';
import { goToPlace } from '../src/features/places/shared/map/map.steps';
import { Good } from '../src/rules/good';
import { bagOf } from './goods';
import { expect, type Player, playThrough } from './player';

// What was paid for or won is the player's, even if he closes the game before he has it.

async function reopen(player: Player) {
  await player.restart();
  await player.wait(1);
  return player.save();
}

playThrough('a chest that has spent its go', { task: 'FindQilinTally' }, async (player) => {
  await goToPlace(player, 'rk_qinWangLing');
  const before = await piecesInBag(player);
  await player.tap('node_1');
  await player.wait(0.3);
  await player.tap('btnFree');
  await player.wait(0.2);
  expect(await reopen(player)).toMatchObject({ qingQangLingFreeNum: 3, dues: {} });
  expect(await piecesInBag(player)).toBe(before + 1);
});

playThrough(
  'a cast for a video, with the good that ends the task',
  { task: 'FindDragonPendant' },
  async (player) => {
    await goToPlace(player, 'diaoyu');
    await player.tap('五连竿');
    await player.wait(1);
    expect(await reopen(player)).toMatchObject({ curJuQingUnLockIndex: 'DH_11', dues: {} });
    expect(await goodsHeld(player)).toContain(Good.DragonPendant);
  },
);

playThrough(
  'leaving the river in mid-cast still forfeits the catch',
  { task: 'FindDragonPendant' },
  async (player) => {
    await goToPlace(player, 'diaoyu');
    await player.tap('五连竿');
    await player.wait(1);
    // The same cast as in the play before, at the same moment; the exit alone makes the difference
    // between keeping the pendant and losing it.
    await player.tap('exitRoom');
    await player.wait(0.2);
    await reopen(player);
    expect(await goodsHeld(player)).not.toContain(Good.DragonPendant);
  },
);

playThrough(
  'a won bet',
  { task: 'SellBelongings', scene: 'HaoYunBaoPeng', save: { money: 1000 } },
  async (player) => {
    let before: number;
    do {
      if (await player.exists('btnSure')) await player.tap('确 定');
      // Read anew in each round, because a lost bet changes the money. The win is counted from the
      // last value: 1000 becomes 1000 + 100 = 1100, or 990 if a loss had left 900.
      before = (await player.save()).money as number;
      await stake(player, '10%');
    } while (!(await pickACup(player)));
    expect(await reopen(player)).toMatchObject({ money: before + Math.floor(before / 10) });
  },
);

playThrough(
  'a won race',
  { task: 'MeetDealer', scene: 'SaiChe', save: { money: 100 } },
  async (player) => {
    await player.tap('接到8个红包');
    await winRace(player);
    expect(await reopen(player)).toMatchObject({ money: 188 });
  },
);

/** What is still undecided comes back, but not to a player who has left it there. */
for (const [what, scene, money, play] of [
  [
    'the stake under the cups',
    'HaoYunBaoPeng',
    1000,
    async (player: Player) => {
      await stake(player, '10%');
      await player.tap('btn_start');
    },
  ],
  [
    'the stakes on a candidate',
    'DianYingTouZi',
    600_000,
    (player: Player) => backCandidate(player, 2),
  ],
  [
    "the piece on the appraiser's table",
    'HuXinGongYuan',
    800_000,
    (player: Player, round: number) => buyPiece(player, round),
  ],
] as const) {
  // The first two entries are alike. The last check compares the money after the second round with
  // that after the first, so both rounds have to cost the same.
  const todayAntiqueIdList = [5, 5, 13, 11, 4, 18].map((goodId) => ({ goodId, isBuy: false }));
  const begin = { task: 'OpenFiveStalls' as const, scene, save: { money, todayAntiqueIdList } };
  playThrough(what, begin, async (player) => {
    await play(player, 0);
    const { money: left } = await player.save();
    // Without this, a stake that was not taken at all would pass the next check as one that was
    // handed back.
    expect(left).toBeLessThan(money);
    expect(await reopen(player)).toMatchObject({ money, dues: {} });
    // The same stake again, now that the money is back; this time the player leaves before the
    // restart, and `left` has to stand.
    await play(player, 1);
    await player.tap('exitRoom');
    expect(await reopen(player)).toMatchObject({ money: left, dues: {} });
  });
}

playThrough(
  'the piece that the appraiser has judged, and not its price',
  {
    task: 'OpenFiveStalls',
    scene: 'HuXinGongYuan',
    save: { money: 800_000, todayAntiqueIdList: [{ goodId: 5, isBuy: false }] },
  },
  async (player) => {
    await buyPiece(player, 0);
    // After the third step the piece is judged but not yet put away by the player. The restart has
    // to bring it into the bag, and the money stays spent.
    for (let step = 0; step < 3; step++) await appraise(player);
    expect(await reopen(player)).toMatchObject({
      money: 0,
      bagGoodsList: expect.arrayContaining(bagOf(['假俑头'])),
    });
  },
);
