/*
 * Tests the settings panel on a headless player: head pictures that are unlocked by videos, and
 * the button to the developer panel. A spy collects the video requests, so that each test decides
 * when and how often a video ends.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { Common5 } from '../../../core/common5';
import { AppPlatform, type VideoRequest } from '../../../core/platform/app-platform';
import { User } from '../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../core/screens';
import { bundles, stage } from '../../../engine';

const player = new Player(new Headless());
const videos: VideoRequest[] = [];

beforeEach(async () => {
  openCanvas();
  // The pictures of this bundle have to be there before a panel is opened.
  bundles.load('CommonRes', () => {});
  await player.loaded();
  User.initiUser_custom();
  videos.length = 0;
  vi.spyOn(AppPlatform, 'playVideo_custom').mockImplementation((video) => videos.push(video));
});

afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

async function open() {
  PrefabManage.loadPrefabByType(GameType.Setting);
  await player.wait(0.3);
}

/**
 * The picture in use comes first, followed by the unlocked ones in the order of unlocking.
 */
const heads = () => [User.getHeadImg(), ...User.getHeadImgUnlock()];

it('gives a locked head picture for a video, once', async () => {
  await open();
  // Unlike the reward popup, this panel doesn't lock its buttons, so two taps make two requests.
  // The first is broken off, and the second is rewarded below.
  await player.tap('icon_1', 2);
  videos[0]?.onClose?.(false);
  await player.see('广告未观看完');
  expect(heads()).toEqual(['headImg1', 'headImg1']);

  // The reward comes also to somebody who has closed the panel.
  await player.tap('closeBtn');
  videos[1]?.onClose?.(true);
  // Reporting the same video twice must not add the picture to the list again.
  videos[1]?.onClose?.(true);
  expect(heads()).toEqual(['headImg2', 'headImg1', 'headImg2']);

  await open();
  expect([await player.isSeen('icon_1/adIcon'), await player.isSeen('icon_2/adIcon')]).toEqual([
    false,
    true,
  ]);
  // Both pictures are unlocked by now: the taps just switch between them, and the number of videos
  // stays at 2.
  await player.tap('icon_0');
  await player.tap('icon_1');
  expect([videos.length, ...heads()]).toEqual([2, 'headImg2', 'headImg1', 'headImg2']);
});

it('shows the way to the developer panel only where it belongs', async () => {
  // Set before opening, because the button reads the flag while the panel is built.
  Common5.ISSHOWGM = false;
  await open();
  expect(await player.isSeen('GMBtn')).toBe(false);
  Common5.ISSHOWGM = true;
});
