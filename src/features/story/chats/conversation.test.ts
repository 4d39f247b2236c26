/*
 * Runs conversations from made-up scripts on a headless player. supply puts a script in place of
 * the configuration and records it as waiting; a test then opens it through ChatManager or
 * JuQingManager and watches texts, money and bag. Videos don't play: the requests are collected in
 * videos, and a test ends one by calling its onClose. The hooks give each test a fresh user, an
 * empty list of videos and the real methods back.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import '../../../app/bundles';
import { visibleNodes } from '../../../core/base/sight';
import { AppPlatform, type VideoRequest } from '../../../core/platform/app-platform';
import { User } from '../../../core/save';
import { openCanvas } from '../../../core/screens';
import { type Node, stage } from '../../../engine';
import { type ChatMsg, Good, JuQingManager } from '../../../rules';
import { ChatManager } from '../../../rules/story/extras/chat-manager';

// What the story's own scripts don't contain. The rest is in the play-throughs.

const player = new Player(new Headless());
const videos: VideoRequest[] = [];

beforeEach(() => {
  openCanvas();
  User.initiUser_custom();
  // Emptied in place, because the tests and the spy share this one array. Indexes start from 0
  // again in each test.
  videos.length = 0;
  vi.spyOn(AppPlatform, 'playVideo_custom').mockImplementation((video) => videos.push(video));
});

afterEach(() => {
  stage.clear();
  // Otherwise the script supplied by one test would still be returned in the next.
  vi.restoreAllMocks();
});

/** Makes these lines the script that waits in a chat. */
function supply(chat: string, indexStr: string, lines: Partial<ChatMsg>[]): void {
  // Lines are chained by position: of three, 0 leads to 1, 1 leads to 2, and 2 finishes without a
  // next. What the test gives is spread last, so it can replace any of these values.
  const file = lines.map((line, id) => {
    const isFinish = id === lines.length - 1;
    const next = isFinish ? {} : { next: [id + 1] };
    return { indexStr, id, speaker: 'other', contentDesc: '', isFinish, ...next, ...line };
  });
  // The same lines are returned whichever person is asked for.
  vi.spyOn(ChatManager, 'getPersonConfig').mockReturnValue(file);
  ChatManager.setChatRecordData(chat, indexStr, false);
}

// Fourteen letters stay whole; with a fifteenth, fourteen remain and dots follow.
it.each([
  ['一二三四五六七八九十一二三四', '一二三四五六七八九十一二三四'],
  ['一二三四五六七八九十一二三四五', '一二三四五六七八九十一二三四...'],
])('previews %s as %s', async (contentDesc, preview) => {
  supply('WX_LinXie', 'WX_1', [{ contentDesc }]);
  JuQingManager.openJuQingOrChat('WX');
  await player.see('林邪');
  expect(await player.texts()).toContain(preview);
});

it('hands out a transfer and an item for a whole video, once', async () => {
  supply('WX_LinXie', 'WX_1', [
    { contentType: 'zhuanZhang', contentDesc: '800' },
    { contentType: 'TeShuWuPin', contentDesc: `${Good.Board}` },
  ]);
  ChatManager.eventOpenChatContent('WX', 'WX_LinXie', 'WX_1');
  await player.see('轻点屏幕返回');
  await player.tap('chatSprite');
  // A video broken off pays nothing and leaves the card as it was, so the next tap asks for
  // another.
  videos[0]?.onClose?.(false);
  await player.see('未收款');
  await player.tap('chatSprite');
  videos[1]?.onClose?.(true);
  await player.see('已收款');
  await player.tap('chatSprite');
  // The third tap has made no third request, and the 800 were added once.
  expect([User.getMoney(), videos.length]).toEqual([800, 2]);

  await player.tap('chatProp');
  videos[2]?.onClose?.(true);
  await player.wait(1.2);
  await player.tap('放入背包');
  expect(User.getBagGoodsList()).toEqual([{ goodId: Good.Board, goodNum: 1 }]);
});

it('types the lines of the diary, offers a choice, and pays in gold', async () => {
  User.setMoney(6000);
  supply('RiJiBen', 'RJB_1', [
    { contentDesc: '你还记得那两块钱吗？', next: [1, 2] },
    { speaker: 'me', contentDesc: '不记得', next: [3] },
    { speaker: 'me', contentType: 'zhuanZhang', contentDesc: '5000' },
    { contentDesc: '好。' },
  ]);
  JuQingManager.openJuQingOrChat('RJB');
  await player.see('未来的我');
  // The title is there while the line is still being typed, so its full text can't be found yet.
  expect(await player.sees('你还记得那两块钱吗？')).toBe(false);
  await player.see('不记得');
  // The diary cuts the caption after six letters, the space included, so 5000 reads as "500...".
  await player.tap('转账 500...');
  await player.tap('okBtn');
  await player.see('轻点屏幕返回');
  // Paid from the gold: 6000 - 5000 = 1000.
  expect(User.getMoney()).toBe(1000);
  expect(ChatManager.getChatRecordDataByJson('RiJiBen')).toMatchObject([{ isFinish: true }]);
  // The diary's script wasn't the current one, so the story stays where it is.
  expect(JuQingManager.getCurJuQingUnLockIndex()).toBe('DH_1');
});

it('opens the diary at its latest entry', async () => {
  const line = { speaker: 'other', isFinish: true };
  // Two scripts of one line, both finishing. They are written out here because supply gives all
  // its lines a single index.
  vi.spyOn(ChatManager, 'getPersonConfig').mockReturnValue([
    { ...line, indexStr: 'RJB_1', id: 0, contentDesc: '昨天' },
    { ...line, indexStr: 'RJB_2', id: 1, contentDesc: '今天' },
  ]);
  for (const index of ['RJB_1', 'RJB_2']) ChatManager.setChatRecordData('RiJiBen', index, false);
  JuQingManager.openJuQingOrChat('RJB');
  await player.see('今天');
  expect(await player.sees('昨天')).toBe(false);
});

it('breaks its lines anew when the phone is turned up, and still ends above the answers', async () => {
  // Wide at first, so that the lines are broken for this width before the window turns narrow.
  stage.resize(844, 390);
  const contentDesc = '镇上有个收山货的姑娘叫楚靓，你去谈谈。记住，话越少越省钱。';
  // All nine places hold the same object, but supply copies it into separate lines with ids 0 to
  // 8.
  supply('WX_LinXie', 'WX_1', Array(9).fill({ contentDesc }));
  ChatManager.eventOpenChatContent('WX', 'WX_LinXie', 'WX_1');
  await player.see('轻点屏幕返回', 60);
  stage.resize(360, 900);
  await player.wait(0.1);
  const nodes = visibleNodes(stage.root);
  const bubble = nodes.filter(({ name }) => name === 'chatBg').at(-1) as Node;
  const { x, y, width, height } = bubble.worldBox();
  // The partner's bubble starts at the left, so its right edge tells whether the lines were broken
  // anew.
  expect(x + width).toBeLessThan(300);
  // The row has grown with its lines.
  const row = bubble.parent?.parent?.parent?.worldBox();
  // Three parents up from the bubble are the corner, the side and then the row.
  expect(y + height).toBeLessThanOrEqual((row?.y ?? 0) + (row?.height ?? 0));
  expect(y).toBeGreaterThanOrEqual(row?.y ?? 0);
  const bar = nodes.find(({ name }) => name === 'selectBottomNode')?.worldBox();
  // Heights grow upwards here: y is the lower edge of the last bubble, and it has to lie above the
  // upper edge of the bar.
  expect(y).toBeGreaterThan((bar?.y ?? 0) + (bar?.height ?? 0));
});
