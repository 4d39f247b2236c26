import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import type { VideoOutcome } from '../src/core/platform/pretend-videos';
import { sellBelongings } from '../src/features/businesses/stall/stall.steps';
import { won } from '../src/features/levels/shared/level.steps';
import { dressTheGirl } from '../src/features/levels/touch/getting-dressed/getting-dressed.steps';
import { fetchBoard } from '../src/features/mini-games/junkyard/junkyard.steps';
import { takeBelongings } from '../src/features/places/home/home.steps';
import { goToMap, goToPlace } from '../src/features/places/shared/map/map.steps';
import type { TaskName } from '../src/rules/story/task-ids';
import type { Platform } from '../tools/build/package/platforms';
import { launchOf } from './player/beginning';
import { Packaged, type Packages, type Visit } from './player/packaged';
import { Player } from './player/player';
import { DataServer } from './stand-ins/data-server';

// What a platform does to the game beside showing it: subpackages, logins, videos, updates.
const packages: Packages = JSON.parse(process.env.PACKAGES as string);
const platforms = Object.keys(packages.folders) as Platform[];

/** Only WeChat's share menu asks the game for a title. */
const SHARE_TITLE = '失败不是终点，而是逆袭的起点，勇往直前，无所畏惧';

/** Only stops what hangs. */
const LIMIT_MILLISECONDS = 3_600_000;

const server = new DataServer();
let dataServer: string;
beforeAll(async () => {
  dataServer = await server.open();
});
afterAll(() => server.close());

/** Opens the game, and afterwards checks that its console shows no errors. */
async function visit(
  visit: Omit<Visit, 'dataServer'>,
  play: (player: Player, game: Packaged) => Promise<void>,
) {
  const game = await Packaged.open(packages, { ...visit, dataServer });
  await play(new Player(game), game);
  await game.close();
  expect(game.errors).toEqual([]);
}

const storedAt = (task: TaskName) => launchOf({ task }, Date.now()).stored;

/** The subpackages that the game has asked for. */
async function fetched(game: Packaged): Promise<string[]> {
  const asked = await game.device((device) => device.asked);
  return asked.flatMap((what) => /^package (.*)/.exec(what)?.[1] ?? []);
}

describe.concurrent.each(platforms)('%s', { timeout: LIMIT_MILLISECONDS }, (platform) => {
  it('plays a place from its subpackage', () =>
    visit({ platform, title: 'place', stored: storedAt('RepairWindow') }, async (player, game) => {
      await player.see('出门');
      expect(await fetched(game)).not.toContain('lajizhan');
      await fetchBoard(player);
      await player.see('出门');
      expect(await fetched(game)).toContain('lajizhan');
      // Pictures that are on the GPU take no memory beside it.
      await player.until(() => game.device(({ images }) => images.size === 0));
    }));

  it('plays a business from its subpackage', () =>
    visit(
      { platform, title: 'business', stored: storedAt('SellBelongings') },
      async (player, game) => {
        await player.see('出门');
        await takeBelongings(player);
        expect(await fetched(game)).not.toContain('ditanmaihuo');
        await sellBelongings(player);
        expect(await fetched(game)).toContain('ditanmaihuo');
        expect(await player.save()).toMatchObject({ ditanSaleGoodsIndex: 35_000 });
      },
    ));

  it('plays a level from its subpackage', () =>
    visit(
      { platform, title: 'level', stored: storedAt('LeaseTavern'), isHarmony: true },
      async (player, game) => {
        await player.see('出门');
        await goToPlace(player, 'rk_zongCaiXunLianYing');
        // The platform's own button doesn't lie over the way out.
        await player.tap('exitRoom');
        await goToPlace(player, 'rk_zongCaiXunLianYing');
        await player.tap('穿衣服');
        await player.wait(0.2);
        await player.tap('解锁本关');
        await player.until(async () => !(await player.isSeen('page1/穿衣服/lock')));
        await player.tap('page1/穿衣服');
        await dressTheGirl(player);
        await won(player);
        expect(await fetched(game)).toContain('levels1');
        expect(await player.save()).toMatchObject({ successLevels: [1] });
      },
    ));

  it('offers a new version, and videos for hints', () =>
    visit({ platform, title: 'services' }, async (player, game) => {
      const asked = () => game.device((device) => device.asked);
      const askForHint = async (videos: VideoOutcome) => {
        await game.device((device, videos) => {
          device.videos = videos;
        }, videos);
        await player.tap('提示1');
      };
      await player.see('拖动人物到上方对应人影框');
      expect(await asked()).toContain('login');
      const shared = await game.device((device) => device.shared?.().title);
      expect(shared).toBe(platform === 'wechat' ? SHARE_TITLE : undefined);
      await game.device((device) => device.offerUpdate());
      await player.until(async () => (await asked()).includes('applyUpdate'));

      await askForHint('failed');
      await player.wait(1);
      await askForHint('closed');
      await player.see('广告未观看完');
      expect(await player.sees('剧情提示')).toBe(false);
      await game.device((device) => {
        device.silentOn = 'show';
      });
      await askForHint('never');
      await player.see('暂时没有视频', 12);
      await game.device((device) => {
        device.answer();
        device.playVideo({ isEnded: true });
      });
      await player.see('剧情提示');
    }));

  it('is silent while the player is away, and goes on after a restart', () =>
    visit({ platform, title: 'leaving' }, async (player, game) => {
      const volume = () => game.device(({ loudspeaker }) => loudspeaker.volume);
      const minutes = async () => Number((await player.save()).timeMin);
      await player.drag('layer1/content/icon[0]', 'layer1/影子0');
      await player.until(async () => (await volume()) > 0);
      await game.device((device) => device.hide());
      expect(await volume()).toBe(0);
      await game.device((device) => device.show());
      await player.until(async () => (await volume()) > 0);
      // The first one comes with the start.
      const submits = await game.device(({ asked }) => asked.filter((what) => what === 'submit'));
      expect(submits).toHaveLength(platform === 'wechat' ? 3 : 0);

      await player.until(async () => (await minutes()) > 5);
      const left = await minutes();
      await player.restart();
      expect(await minutes()).toBeGreaterThanOrEqual(left);
    }));
});

it.concurrent('pays for a start from the side bar', { timeout: LIMIT_MILLISECONDS }, () =>
  visit(
    {
      platform: 'douyin',
      title: 'side bar',
      stored: storedAt('LeaseTavern'),
      launch: { launch_from: 'homepage', location: 'sidebar_card' },
    },
    async (player) => {
      await goToMap(player, 'CityPrefab');
      await player.tap('领取福利');
      await player.tap('领取奖励');
      await player.see('成功获得30000金币');
    },
  ),
);

it.concurrent('takes a share in place of a video', { timeout: LIMIT_MILLISECONDS }, () =>
  visit({ platform: 'douyin', title: 'share', videos: 'never' }, async (player, game) => {
    await player.tap('提示1');
    await player.until(() => game.device(({ asked }) => asked.includes('show video-1')));
    await game.device((device) => device.closeVideo({ isEnded: false, count: 1 }));
    await player.see('剧情提示');
  }),
);

it('brings the player along from another device', { timeout: LIMIT_MILLISECONDS }, () =>
  visit({ platform: 'douyin', title: 'cloud copy' }, async (player) => {
    server.copies.set(
      'player of a code',
      'day:7;firstStepIndex:3;money:4321;isFinishTask567:false;',
    );
    await player.see('4321', 20);
    expect(await player.save()).toMatchObject({ day: 7, userId: 'player of a code' });
  }),
);
