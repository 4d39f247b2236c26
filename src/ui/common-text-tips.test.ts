import { afterEach, beforeEach, expect, it } from 'vitest';
import { canvas, layer } from '../core/base/layers';
import { facesOf } from '../core/base/sight';
import { ui } from '../core/pictures';
import { openCanvas } from '../core/screens/canvas';
import { PrefabManage } from '../core/screens/prefab-manage';
import { type Node, sharedArea, stage } from '../engine';
import { HERO } from '../people/family';
import { person } from '../people/person';
import { picture, text } from './build';
import { placeScreen } from './place-screen';
import { popup } from './popup';

beforeEach(() => void openCanvas());
afterEach(() => stage.clear());

const open = (screen: Node) => layer('prefabLayer')?.addChild(screen) as Node;
const shownTips = () =>
  canvas()?.children.filter(({ name, opacity }) => name === 'tips' && opacity === 255) ?? [];

function tell(words: string): void {
  PrefabManage.showTextTips(words);
  stage.step(0.3);
}

it('keeps off faces and texts, also those that come later', () => {
  const hero = person('hero', HERO, { y: 100 });
  const sign = text('sign', '招财进宝', { y: 480 }, { size: 60 });
  const screen = open(placeScreen('shop', hero, sign));
  tell('余额不足，请去地摊或者商人处换钱再来！！');
  const [tip] = shownTips() as [Node];
  const late = screen.addChild(text('late', '今日歇业', { y: tip.y }, { size: 40 }));
  expect(sharedArea(tip.worldBox(), late.worldBox())).toBeGreaterThan(0);
  stage.step(0.2);
  stage.step(0.2);
  for (const box of [...facesOf(hero), sign.worldBox(), late.worldBox()]) {
    expect(sharedArea(tip.worldBox(), box)).toBe(0);
  }
});

it('keeps off all of a list, not only off its words, and off the name on a backdrop', () => {
  const list = picture('list', ui.panel, { x: -180, y: 420, width: 290, height: 160 });
  const backdrop = picture('backdrop', { ...ui.white, words: [[400, 50, 200, 60]] });
  backdrop.set({ width: 1000, height: 1334 });
  open(placeScreen('shop', backdrop, list.addChildren(text('heading', '清单', { x: -80 }))));
  tell('物品已放入背包');
  const [tip] = shownTips() as [Node];
  const name = { x: -100, y: 557, width: 200, height: 60 };
  expect([list.worldBox(), name].map((box) => sharedArea(tip.worldBox(), box))).toEqual([0, 0]);
});

it('leaves the currencies in sight when a tall popup has no room', () => {
  const room = open(placeScreen('room'));
  const lines = Array.from({ length: 16 }, (_, n) =>
    text(`line${n}`, '甲方乙方甲方乙方甲方', { y: 440 - n * 60 }, { size: 44 }),
  );
  open(popup('contract', '合同', { width: 560, height: 1000 }, lines));
  stage.step(0.5);
  tell('余额不足');
  const [tip] = shownTips() as [Node];
  expect(sharedArea(tip.worldBox(), room.child('yuanBao').worldBox())).toBe(0);
});

it('stands alone, and longer when it is said again', () => {
  tell('金币不足');
  tell('元宝不足');
  const [tip, ...others] = shownTips() as [Node];
  expect([tip.child('text').worldBox().width > 0, others]).toEqual([true, []]);
  stage.step(2);
  tell('元宝不足');
  stage.step(2);
  expect(shownTips()).toEqual([tip]);
  for (let i = 0; i < 20; i++) stage.step(0.1);
  expect(shownTips()).toEqual([]);
  expect(tip.destroyed).toBe(true);
});

it.each<[string, (room: Node) => void]>([
  ['closes', (room) => room.destroy()],
  ['is covered', () => void open(popup('bag', '背包', { width: 500, height: 500 }, []))],
])('goes when its screen %s', (_, change) => {
  const room = open(placeScreen('room'));
  tell('当前无任务');
  expect(shownTips()).toHaveLength(1);
  change(room);
  for (let i = 0; i < 4; i++) stage.step(0.1);
  expect(shownTips()).toEqual([]);
});
