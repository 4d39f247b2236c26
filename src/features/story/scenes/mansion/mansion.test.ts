import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import '../../../../app/bundles';
import { Headless } from '../../../../../tests/player/headless';
import { Player } from '../../../../../tests/player/player';
import { layer } from '../../../../core/base/layers';
import { facesOf, visibleNodes } from '../../../../core/base/sight';
import { EventMgr, kpd_Event } from '../../../../core/events';
import { GuideStage, User } from '../../../../core/save';
import { GameType, openCanvas, PrefabManage } from '../../../../core/screens';
import { findNode } from '../../../../dev/inspect';
import { bundles, sharedArea, stage } from '../../../../engine';
import { SpeechBubble } from '../../../../ui/speech-bubble';
import { JuQingTipNode } from '../../hint';
import { ENDING } from './lines';

const player = new Player(new Headless());

beforeEach(async () => {
  stage.clear();
  openCanvas();
  User.setFirstStepIndex(GuideStage.FirstScene);
  PrefabManage.loadPrefabByType(GameType.LinJiaDaYuan);
  await player.wait(0.1);
});
afterEach(() => stage.clear());

async function placeHeads(from = 0, to = 4) {
  for (let head = from; head < to; head++) {
    await player.drag(`layer1/content/icon[${head}]`, `layer1/影子${head}`);
  }
}

/** Up to the moment in which everything but the scissors can be touched. */
async function takePhone() {
  await placeHeads();
  await player.wait(0.1);
  await player.tap('shouJi');
}

/** Both acts, up to the last tap before the closing card. */
async function findEverything() {
  await takePhone();
  for (const spot of ['shouShangTui', 'kuLian', '丈母娘手机放大', 'jianDao'])
    await player.tap(spot);
  await player.wait(6);
  await player.drag('layer2/content/icon[0]', 'layer2/影子0');
  for (const spot of ['beiXin', 'kuLian2', 'diXiLian']) await player.tap(spot);
}

const screens = () => layer('prefabLayer')?.children.map(({ name }) => name);

it.each([
  'shouShangTui kuLian 丈母娘手机放大',
  'kuLian 丈母娘手机放大 shouShangTui',
  '丈母娘手机放大 shouShangTui kuLian',
])(
  'lets the player find the spots in any order, and be faster than the slap: %s',
  async (order) => {
    await takePhone();
    for (const spot of order.split(' ')) {
      await expect(player.tap('jianDao')).rejects.toThrow('hidden');
      await player.tap(spot);
      // The same report once more doesn't count.
      EventMgr.emitEvent_custom(kpd_Event.NormalTouchEndCheck, { targetNode: findNode(spot) });
    }
    await player.tap('jianDao');
    // The act waits for both lines, that of the slap and that of the scissors.
    for (const clue of ['落魄的男主', '丈母娘手机']) await player.see(clue);
    expect(findNode('手指箭头2').active).toBe(false);
    await player.wait(2.7);
    expect(await player.isSeen('layer2')).toBe(false);
    await player.wait(0.6);
    expect(await player.isSeen('layer2')).toBe(true);
    // Nothing of the first act is in the way.
    await player.drag('layer2/content/icon[0]', 'layer2/影子0');
    await player.tap('diXiLian');
  },
);

it('keeps the floating title off the faces that appear under it, until it is gone', async () => {
  await placeHeads();
  const title = findNode('tips');
  for (let covered = 0; title.opacity > 0 && !title.destroyed; await player.wait(0.1)) {
    const faces = visibleNodes(stage.root).flatMap(facesOf);
    expect(faces.length).toBeGreaterThan(0);
    const isOver = faces.some((face) => sharedArea(face, title.worldBox()) > 0);
    covered = isOver ? covered + 0.1 : 0;
    // It needs a moment to make way.
    expect(covered).toBeLessThan(0.5);
  }
});

it.each(['kuLian 丈母娘手机放大 shouShangTui', 'shouShangTui 丈母娘手机放大 kuLian'])(
  'leaves each line where it can first be read: %s',
  async (order) => {
    await takePhone();
    const places = new Map<string, Set<string>>();
    for (const spot of [...order.split(' '), 'jianDao']) {
      await player.tap(spot);
      for (let tenth = 0; tenth < 16; tenth++) {
        await player.wait(0.1);
        for (const node of visibleNodes(stage.root)) {
          const box = node.get(SpeechBubble)?.worldBox();
          // It can still find a better place while it grows.
          if (!box || node.scale < 1) continue;
          const spots = places.get(node.name) ?? new Set();
          places.set(node.name, spots.add(`${Math.round(box.x)}, ${Math.round(box.y)}`));
        }
      }
    }
    expect([...places.values()].map(({ size }) => size)).toEqual([1, 1, 1, 1]);
  },
);

it('finds the wife by a touch on her dress, too', async () => {
  await takePhone();
  await player.tap(findNode('layer1/老婆').toWorld(0, 90));
  await player.see('伤心的老婆');
});

it('points at the leg after the slap, unless it was found', async () => {
  await takePhone();
  await player.tap('丈母娘手机放大');
  await player.wait(2.4);
  expect(findNode('手指箭头2').active).toBe(false);
  await player.wait(0.2);
  expect(findNode('手指箭头2').active).toBe(true);
  await player.tap('shouShangTui');
  expect(findNode('手指箭头2').active).toBe(false);
});

it('speaks of the shirt a second and a half after the scissors were tapped', async () => {
  await takePhone();
  for (const spot of ['shouShangTui', 'kuLian', '丈母娘手机放大']) await player.tap(spot);
  await player.wait(5);
  await player.tap('jianDao');
  await player.wait(1.35);
  expect(await player.sees('落魄的男主')).toBe(false);
  await player.wait(0.2);
  expect(await player.sees('落魄的男主')).toBe(true);
});

it('counts as seen a second after the last word of the closing card, and not before', async () => {
  await findEverything();
  await player.see(ENDING.slice(-7), 6);
  await player.wait(0.8);
  expect(User.getFirstStepIndex()).toBe(GuideStage.FirstScene);
  await player.wait(0.5);
  expect([screens(), User.getFirstStepIndex()]).toEqual([
    ['MyRoom', 'JiShiBen'],
    GuideStage.Cleaning,
  ]);
});

it.each([
  ['at once', async () => {}],
  ['with a head placed', () => placeHeads(0, 1)],
  [
    'during the slap',
    async () => {
      await takePhone();
      await player.tap('丈母娘手机放大');
    },
  ],
  [
    'between the acts, and in the closing words',
    async () => {
      await findEverything();
      await player.wait(4);
    },
  ],
] as [string, () => Promise<void>][])('can be left %s', async (_, play) => {
  await play();
  await player.tap('exitRoom');
  await player.wait(0.1);
  expect([screens(), User.getFirstStepIndex()]).toEqual([
    ['MyRoom', 'JiShiBen'],
    GuideStage.Cleaning,
  ]);
  await player.wait(10);
  expect(screens()).toEqual(['MyRoom', 'JiShiBen']);
});

it("can't be left during the guide", async () => {
  await placeHeads();
  await expect(player.tap('exitRoom')).rejects.toThrow('GuideMskNode" lies on top');
});

it('keeps the guide beneath a hint that opens while the guide is loading', async () => {
  await placeHeads(0, 3);
  const hint = findNode('juQingTipNode').get(JuQingTipNode) as JuQingTipNode;
  EventMgr.onEvent_custom(kpd_Event.touchMoveCheck, () => hint.showTipView(), hint);
  await placeHeads(3);
  await player.wait(0.5);
  await player.tap('确 定');
  await player.wait(0.5);
  await player.tap('shouJi');
});

it('stays when the room does not load, so that the player can try again', async () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  bundles.remove('MainPrefab');
  bundles.provide('MainPrefab', () => Promise.reject(new Error('offline')));
  await player.tap('exitRoom');
  await player.see('加载失败');
  told.mockRestore();
  bundles.provide('MainPrefab', async () => ({}));
  await player.tap('exitRoom');
  await player.wait(0.1);
  expect(screens()).toEqual(['MyRoom', 'JiShiBen']);
});
