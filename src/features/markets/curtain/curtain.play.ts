/*
 * Plays both curtain screens through as a player would and checks what is seen and saved. The
 * cases start from a story task, most of them directly in a scene, and share step helpers for
 * staking, opening the curtain and turning the page. They cover the plain course of the story,
 * returns owed when the player leaves or the game closes, and the moments when a stake or a video
 * arrives while something still moves.
 */
import { expect, playThrough } from '../../../../tests/player';
import { Taken } from '../../../core/save';
import { MainTaskIdEnum } from '../../../rules/story/task-ids';
import {
  castHeroine,
  findHero,
  findHeroInQueensPalace,
  openCurtain,
  stake,
  turnPage,
} from './curtain.steps';
import { type InvestmentRecord, WANG_HOU_GONG, YINGSHI } from './rules';

const CASTING = { task: 'CastHeroine', scene: 'DianYingTouZi' } as const;
const AT_PALACE = { task: 'FindHeroInQueensPalace', scene: 'WangHouGong' } as const;

/** What a candidate brings whose stakes took all that the player had. */
const returnsOf = (candidate?: InvestmentRecord) => [candidate?.earnMoney, candidate?.failMoney];

playThrough('a heroine is cast', { task: 'CastHeroine' }, async (player) => {
  await castHeroine(player);
  const { money, curJuQingUnLockIndex } = await player.save();
  expect(curJuQingUnLockIndex).toBe('WX_15');
  // The outcome may be a gain or a failure, so either amount passes.
  expect(returnsOf(YINGSHI[0])).toContain(money);
});

playThrough('a shown return is paid after the game was closed', CASTING, async (player) => {
  await stake(player, 3);
  await openCurtain(player);
  // The result has been shown but not confirmed, so the payment has to come from the debt recorded
  // before the panel opened.
  await player.restart();
  await player.wait(1);
  expect(returnsOf(YINGSHI[0])).toContain((await player.save()).money);
});

playThrough('who leaves before the curtain is up is paid, too', CASTING, async (player) => {
  await stake(player, 3);
  await player.tap('免费投资');
  // The reveal raises the curtain for 4.5 seconds, so the player leaves before the panel exists.
  await player.wait(3);
  await player.tap('exitRoom');
  await player.see('回报：');
  const { money, curJuQingUnLockIndex } = await player.save();
  expect(curJuQingUnLockIndex).toBe('WX_15');
  expect(returnsOf(YINGSHI[0])).toContain(money);
});

playThrough(
  'the hero is found at the palace',
  { task: 'FindHeroInQueensPalace' },
  async (player) => {
    await findHeroInQueensPalace(player);
    const save = await player.save();
    expect(save).toMatchObject({
      curJuQingUnLockIndex: 'XG_25',
      xiaoYanZhanChangStatus: Taken.QueensPalace,
    });
    expect(returnsOf(WANG_HOU_GONG[4])).toContain(save.yuanBao);
  },
);

playThrough('the arrested queen watches no more', AT_PALACE, async (player) => {
  const queenIsThere = () => player.exists('stage/王后');
  await player.see('1号');
  expect(await queenIsThere()).toBe(true);
  await findHero(player);
  await player.wait(1.1);
  expect(await queenIsThere()).toBe(false);
  // A new start shows that the save keeps the queen away, not just the running screen.
  await player.restart();
  await player.see('1号');
  expect(await queenIsThere()).toBe(false);
});

// These tasks are not the ones that the two screens finish, so no story notice gets in the way of
// the five turns.
for (const [scene, task] of [
  ['DianYingTouZi', 'HireAssistant'],
  ['WangHouGong', 'ExchangeForSon'],
] as const) {
  playThrough(
    `all five take their turn in ${scene}`,
    { task, scene, save: { money: 1e8, yuanBao: 1e6 } },
    async (player) => {
      for (const page of [1, 2, 3, 4, 5]) {
        await player.until(() => player.isSeen(`page_${page}/plate`));
        await stake(player, 3);
        await openCurtain(player);
        await player.moment('result');
        // The open panel must keep the exit out of reach.
        await expect(player.tap(`${scene}/exitRoom`)).rejects.toThrow();
        await player.tap('确 定');
        // Just over the one second that the turn to the next page takes.
        await player.wait(1.1);
      }
      // After the fifth candidate the show turns back to the fourth.
      expect(await player.isSeen('page_4/plate')).toBe(true);
    },
  );
}

playThrough(
  'stakes stand on several pages, and only the fifth is the hero',
  { ...AT_PALACE, save: { yuanBao: 15_400 } },
  async (player) => {
    await stake(player, 3);
    await turnPage(player);
    await player.see('4500');
    await player.tap('labM', 2);
    await turnPage(player, -1);
    await player.wait(1);
    await player.tap('labM');
    await player.see('余额不足');
    expect(await player.save()).toMatchObject({ yuanBao: 0 });
    await turnPage(player, -1);
    await openCurtain(player);
    await player.tap('确 定');
    await player.see('5175');
    // The first contestant isn't the hero, so opening his curtain must leave the task unfinished.
    expect(await player.save()).toMatchObject({
      curUnLockMainTaskInfo: { Id: MainTaskIdEnum.FindHeroInQueensPalace, IsFinish: false },
    });
  },
);

playThrough(
  'the video may come while the curtain still rises for the third stake',
  CASTING,
  async (player) => {
    await stake(player, 2);
    // The third stake is tapped on its own, and the video follows without a wait for the curtain.
    await player.tap('labM');
    await openCurtain(player);
    await player.tap('确 定');
    await turnPage(player);
  },
);

playThrough(
  'a stake placed while the view turns on backs the next candidate',
  { task: 'HireAssistant', scene: 'DianYingTouZi', save: { money: 1_540_000 } },
  async (player) => {
    await stake(player, 3);
    await openCurtain(player);
    await player.tap('确 定');
    await player.tap('labM');
    // Outlasts the three seconds of a first tease in the studio. The price seen afterwards is that
    // of the second stake on page 2.
    await player.wait(4);
    expect(await player.isSeen('page_2/plate')).toBe(true);
    await player.see('51.7万');
  },
);

playThrough(
  'a closed video leaves the curtain',
  { ...CASTING, videos: 'closed' },
  async (player) => {
    await stake(player, 3);
    await player.tap('免费投资');
    await player.see('广告未观看完');
    // A video that wasn't watched to the end must leave the three stakes standing, so the offer
    // remains.
    expect(await player.isSeen('免费投资')).toBe(true);
  },
);
