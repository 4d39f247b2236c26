import { AppPlatform } from '../../../core/platform/app-platform';
import { GameType, PrefabManage } from '../../../core/screens';
import { Fasten, type Node } from '../../../engine';
import { ChatManager, JuQingManager } from '../../../rules';
import { group, picture } from '../../../ui/build';
import { currencyBar } from '../../../ui/currency-bar';
import { dayDisplay } from '../../../ui/day-display';
import { headButton } from '../../../ui/head-button';
import { iconButton } from '../../../ui/icon-button';
import art from './controls.pictures';
import { phoneButton } from './phone-button';
import { bagButton, notebookButton, taskButton } from './story-buttons';

/** From one button to the next, in units: five fit the narrowest screen. */
const PITCH = 120;
const DOCK_BOTTOM = 22;
const ROW_HEIGHT = 144;
/** What is seldom needed is smaller; its caption stays readable. */
const EXTRA_SCALE = 0.86;

interface Choice {
  /** The ways out. The first ends the dock; further ones take the notebook's place, or stand above. */
  ways: Node[];
  task?: Node;
  messenger?: 'WX' | 'XG';
  hasNotebook?: boolean;
}

/**
 * The bars and buttons of every room and map. They take the upper 240 units and the lower 160, and
 * leave the picture between them free. Each button looks after itself.
 */
export function controls({
  ways,
  task = taskButton(),
  messenger = 'WX',
  hasNotebook = true,
}: Choice): Node {
  const [way, ...furtherWays] = ways;
  const dock = present([
    hasNotebook ? notebookButton() : furtherWays.shift(),
    task,
    bagButton(),
    phoneButton(messenger),
    way,
  ]);
  const lastX = ((dock.length - 1) * PITCH) / 2;
  const stand = (button: Node, x: number, row: number) =>
    button.set({ x }).with(Fasten, { bottom: DOCK_BOTTOM + row * ROW_HEIGHT });
  return group('controls', {}, [
    picture('dock', art.dock, { width: 1000 }).with(Fasten, { bottom: 0 }),
    ...dock.map((button, index) => stand(button, index * PITCH - lastX, 0)),
    ...furtherWays.map((button, index) => stand(button, lastX, index + 1)),
    currencyBar(),
    dayDisplay(),
    headButton().with(Fasten, { left: 14, top: 120 }),
  ]);
}

/** A row at the top, from the right. It belongs to the scene: it stays while a task is played there. */
export function extras(buttons: (Node | undefined)[]): Node {
  const place = (button: Node, index: number) =>
    button.set({ scale: EXTRA_SCALE }).with(Fasten, { right: 14 + index * 108, top: 120 });
  return group('extras', {}, present(buttons).map(place));
}

const present = (nodes: (Node | undefined)[]) => nodes.filter((node) => node !== undefined);

/** The diary is offered only once it has been written. */
export function diaryButton(): Node | undefined {
  if (!ChatManager.getPersonConfig('RiJiBen')) return undefined;
  return iconButton('忏悔录', art.diary, () => JuQingManager.openJuQingOrChat('RJB'), '忏悔录', '');
}

/** The reward for coming through the platform's side bar, which WeChat doesn't have. */
export function welfareButton(): Node | undefined {
  if (AppPlatform.is_WECHAT_GAME_custom()) return undefined;
  return iconButton('领取福利', art.gift, () => PrefabManage.open(GameType.CeBianLan));
}

export function newsButton(): Node {
  const open = () => PrefabManage.open(GameType.DingYue, { owner: node });
  const node = iconButton('公告按钮', art.bell, open, '公告', 'ui');
  return node;
}
