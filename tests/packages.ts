import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import type { VideoOutcome } from '../src/core/platform/pretend-videos';
import type { Platform } from '../tools/build/package/platforms';
import { Packaged, type Packages, type Visit } from './player/packaged';
import { Player } from './player/player';
import { DataServer } from './stand-ins/data-server';

// What a platform does to the game beside showing it: logins, videos, updates, other programs.
const packages: Packages = JSON.parse(process.env.PACKAGES as string);
const platforms = Object.keys(packages.folders) as Platform[];

/** Only WeChat's share menu asks the game for a title. */
const SHARE_TITLE = '失败不是终点，而是逆袭的起点，勇往直前，无所畏惧';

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

describe.concurrent.each(platforms)('%s', { timeout: 90_000 }, (platform) => {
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
      await askForHint('watched');
      await player.see('剧情提示');
    }));

  it('is silent while the player is away, and goes on after a restart', () =>
    visit({ platform, title: 'leaving' }, async (player, game) => {
      const sound = () => game.device(({ loudspeaker: { state, notes } }) => ({ state, notes }));
      const minutes = async () => Number((await player.save()).timeMin);
      await player.drag('layer1/content/icon[0]', 'layer1/影子0');
      await player.until(async () => (await sound()).notes > 0);
      await game.device((device) => device.hide());
      expect(await sound()).toMatchObject({ state: 'suspended' });
      await game.device((device) => device.show());
      expect(await sound()).toMatchObject({ state: 'running' });

      await player.until(async () => (await minutes()) > 5);
      const left = await minutes();
      await player.restart();
      expect(await minutes()).toBeGreaterThanOrEqual(left);
    }));
});

it('brings the player along from another device', { timeout: 90_000 }, () =>
  visit({ platform: 'douyin', title: 'cloud copy' }, async (player) => {
    server.copies.set('player of a code', 'day:7;firstStepIndex:3;money:4321;');
    await player.see('4321', 20);
    expect(await player.save()).toMatchObject({ day: 7, userId: 'player of a code' });
  }),
);
