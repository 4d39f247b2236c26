import { afterEach, beforeEach, expect, it } from 'vitest';
import { idOf } from '../../../../tests/goods';
import { Headless } from '../../../../tests/player/headless';
import { Player } from '../../../../tests/player/player';
import { User } from '../../../core/save';
import { GameType } from '../../../core/screens';
import { type Node, RichText, stage } from '../../../engine';
import { BagManager, Good, InterfaceManager, MainTaskIdEnum, TaskManager } from '../../../rules';
import { purchaseList } from './purchase-list';
import { shoppingList } from './shopping-list';

const player = new Player(new Headless());
const LACKING = '<color=#D65C44>0</c><color=#67C119>/1</c>';
const HELD = '<color=#67C119>1</c><color=#67C119>/1</c>';

const counts = (list: Node) =>
  list
    .child('descView')
    .children.flatMap((row) => row.find('count')?.find('goodNum')?.get(RichText)?.text ?? []);

async function show(...lists: Node[]) {
  stage.root.addChildren(...lists);
  await player.wait(0.1);
  return lists.map(({ active }) => active);
}

beforeEach(() => User.restartGame());
afterEach(() => stage.clear());

it('shows the shopping list only at its place, and counts what is bought', async () => {
  TaskManager.startMainTask(MainTaskIdEnum.BuyBirthTools);
  const grocery = shoppingList('XiaoMaibu');
  expect(await show(grocery, shoppingList('Dustbin'))).toEqual([true, false]);
  BagManager.addBagList({ goodId: Good.Scissors, goodNum: 2 });
  expect(counts(grocery)).toEqual([LACKING, HELD, LACKING, LACKING]);
});

it('shows the purchase list at the places of the order, once the dealer is known', async () => {
  InterfaceManager.setDaoyeList('长白山脉2');
  const hunt = purchaseList(['长白山脉', '长白山脉2']);
  expect(await show(hunt)).toEqual([false]);
  User.setCanInterGameList(GameType.GDaoYeShouGou);
  expect(await show(purchaseList(['秦王陵', '秦王陵2']))).toEqual([false]);

  BagManager.addBagList({ goodId: idOf('腾蛇'), goodNum: 1 });
  expect(counts(hunt)).toEqual([HELD, ...Array(9).fill(LACKING)]);
  await player.tap('箭头向下');
  await player.see('太阴幽荧');
  await player.tap('箭头向上');
  expect(await player.sees('太阴幽荧')).toBe(false);
});
