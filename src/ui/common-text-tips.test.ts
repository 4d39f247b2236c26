/*
 * Checks where text tips come to lie, and how long they stay. The tests put a screen into the
 * prefab layer, raise tips through `PrefabManage`, step the stage and measure the area that a tip
 * shares with what has to stay readable. The canvas is opened before each test and the stage
 * cleared after it.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { canvas, layer } from '../core/base/layers';
import { facesOf } from '../core/base/sight';
import { ui } from '../core/pictures';
import { openCanvas, PrefabManage } from '../core/screens';
import { type Node, sharedArea, stage } from '../engine';
import { HERO } from '../people/family';
import { person } from '../people/person';
import { picture, text } from './build';
import { placeScreen } from './place-screen';
import { popup } from './popup';
import { SpeechBubble, speechBubbles } from './speech-bubble';

beforeEach(() => void openCanvas());
afterEach(() => stage.clear());

const open = (screen: Node) => layer('prefabLayer')?.addChild(screen) as Node;
/**
 * Takes only tips at full opacity, so one that is fading is left out; the last test therefore
 * keeps the nodes it found earlier.
 */
const shownTips = () =>
  canvas()?.children.filter(({ name, opacity }) => name === 'tips' && opacity === 255) ?? [];

function tell(words: string): void {
  PrefabManage.showTextTips(words);
  stage.step(0.3);
}

it('keeps off faces and texts', () => {
  const hero = person('hero', HERO, { y: 100 });
  const sign = text('sign', '招财进宝', { y: 480 }, { size: 60 });
  open(placeScreen('shop', hero, sign));
  tell('余额不足，请去地摊或者商人处换钱再来！！');
  const [tip] = shownTips() as [Node];
  for (const box of [...facesOf(hero), sign.worldBox()]) {
    expect(sharedArea(tip.worldBox(), box)).toBe(0);
  }
});

it('keeps off a line that is said in the same moment', () => {
  const hero = person('hero', HERO);
  const bubbles = speechBubbles(hero);
  open(placeScreen('shop', hero, bubbles));
  const bubble = bubbles.child('qiPao_0').get(SpeechBubble) as SpeechBubble;
  // No step lies between the line and the tip, so the tip has to find its place before a frame has
  // passed for the bubble.
  bubble.say('这点钱，够买个门把手。');
  tell('余额不足！');
  const [tip] = shownTips() as [Node];
  expect(sharedArea(tip.worldBox(), bubble.worldBox())).toBe(0);
});

it('keeps off all of a list, not only off its words, and off the name on a backdrop', () => {
  const list = picture('list', ui.panel, { x: -180, y: 420, width: 290, height: 160 });
  const backdrop = picture('backdrop', { ...ui.white, words: [[400, 50, 200, 60]] });
  backdrop.set({ width: 1000, height: 1334 });
  open(placeScreen('shop', backdrop, list.addChildren(text('heading', '清单', { x: -80 }))));
  tell('物品已放入背包');
  const [tip] = shownTips() as [Node];
  // The backdrop's words count from its upper left corner downwards, the world from the middle
  // upwards: x = 400 - 1000 / 2 = -100, y = 1334 / 2 - 50 - 60 = 557.
  const name = { x: -100, y: 557, width: 200, height: 60 };
  expect([list.worldBox(), name].map((box) => sharedArea(tip.worldBox(), box))).toEqual([0, 0]);
});

it('leaves the currencies in sight when a tall popup has no room', () => {
  const room = open(placeScreen('room'));
  // The lines run from y = 440 down to 440 - 15 * 60 = -460, which leaves no free gap in the
  // popup.
  const lines = Array.from({ length: 16 }, (_, n) =>
    text(`line${n}`, '甲方乙方甲方乙方甲方', { y: 440 - n * 60 }, { size: 44 }),
  );
  open(popup('contract', '合同', { width: 560, height: 1000 }, lines));
  stage.step(0.5);
  tell('余额不足');
  const [tip] = shownTips() as [Node];
  expect(sharedArea(tip.worldBox(), room.child('yuanBao').worldBox())).toBe(0);
});

it('floats above another one, and over itself when it is said again; a new screen changes nothing', () => {
  const room = open(placeScreen('room'));
  tell('金币不足');
  tell('元宝不足');
  tell('元宝不足');
  const [gold, yuanbao, again] = shownTips() as [Node, Node, Node];
  expect(sharedArea(gold.worldBox(), yuanbao.worldBox())).toBe(0);
  expect(again.y).toBe(yuanbao.y);
  room.destroy();
  stage.step(1.5);
  expect(shownTips()).toHaveLength(3);
  stage.step(0.5);
  stage.step(0.5);
  expect([gold.y > 500, gold.opacity < 200]).toEqual([true, true]);
  stage.step(2);
  // Opacity is not asked here, so a tip left behind invisibly would fail too.
  expect(canvas()?.children.filter(({ name }) => name === 'tips')).toEqual([]);
});
