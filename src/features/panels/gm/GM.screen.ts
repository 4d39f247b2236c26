import { GMManager } from '../../../core/base/gm-manager';
import { wires } from '../../../core/base/wires';
import { ui } from '../../../core/pictures';
import { User } from '../../../core/save';
import { PrefabManage, screen } from '../../../core/screens';
import { after, Component, type Node } from '../../../engine';
import {
  BagManager,
  ChatManager,
  Good,
  JuQingManager,
  MainTaskIdEnum,
  TaskManager,
  UserManager,
} from '../../../rules';
import { preparedCloudText } from '../../../rules/saves';
import { group, picture, text, textButton } from '../../../ui/build';
import { NumberBox, numberBox } from '../../../ui/number-box';
import { popup } from '../../../ui/popup';
import { scrollView } from '../../../ui/scrolling';
import { tabs } from '../../../ui/tabs';
import { question } from '../shared/question';

/** A currency that can be set, up to a limit. */
interface Wealth {
  box: 'money' | 'yuanBao' | 'IQStr';
  caption: string;
  limit: number;
  value(): number;
  add(amount: number): void;
}

const WEALTH: Wealth[] = [
  {
    box: 'money',
    caption: '金币：',
    limit: 1e18,
    value: User.getMoney,
    add: (amount) => UserManager.addMoney(amount),
  },
  {
    box: 'yuanBao',
    caption: '元宝：',
    limit: 99999999999,
    value: User.getYuanBao,
    add: (amount) => UserManager.addYuanBao(amount),
  },
  {
    box: 'IQStr',
    caption: '智商：',
    limit: 1000,
    value: User.getUserIQ,
    add: (amount) => UserManager.addUserIQ(amount),
  },
];

/** The built-in saves: the tasks at whose start they stand, and the seconds until they open. */
const LATE_GAME = { task: MainTaskIdEnum.TakeRoyalPalace, seconds: 1 };
const MID_STORY = { task: MainTaskIdEnum.FindBirdTally, seconds: 3 };

/** The conversations to which the story can jump: the first is row "任务1". */
const STORY_POINTS =
  `DH_1 WX_1 DH_2 DH_3 WX_3 DH_4 WX_4 WX_5 WX_6 DH_6 WX_8 DH_8 DH_9 WX_9 WX_11 WX_12
  WX_13 DH_10 WX_14 WX_15 WX_16 WX_17 WX_19 DH_11 WX_20 WX_21 WX_22 WX_24 WX_25 WX_27 WX_29
  WX_30`.split(/\s+/);

/** The panel for developers: sets currencies, opens places and moves the story. */
export class GM extends Component {
  money!: NumberBox;
  yuanBao!: NumberBox;
  IQStr!: NumberBox;

  override onLoad(): void {
    for (const { box, value } of WEALTH) this[box].string = String(value());
  }

  onClickSure(): void {
    for (const { box, limit, value, add } of WEALTH) {
      const wanted = Number(this[box].string);
      if (wanted >= 0 && wanted <= limit) add(wanted - value());
      else PrefabManage.showTextTips('数额输入错误！');
    }
    this.onBtnClose();
  }

  // Toggles pass "1" for on and "0" for off.

  onToggleClick_AllGameOpen(state: string): void {
    GMManager.GMToggle_AllGameOpen = state !== '0';
  }

  onToggleClick_Dls2Finish(state: string): void {
    if (state !== '0') this.#askToReplace(() => load(LATE_GAME));
  }

  resetToTask541(): void {
    this.#askToReplace(() => {
      User.restartGame();
      load(MID_STORY);
    });
  }

  /** Asks first, since the built-in save takes the place of the player's game. */
  #askToReplace(replace: () => void): void {
    const asked = question('replaceNode', '现在的游戏进度会被替换，继续吗？', {
      取消: () => asked.destroy(),
      替换: () => {
        asked.destroy();
        replace();
      },
    });
    this.node.addChild(asked);
  }

  onToggleClick_lncdFinish(state: string): void {
    if (state !== '0') TaskManager.finishCurMainTask(User.getCurUnLockMainTaskInfo().Id);
  }

  onToggleClick_sjsFinish(state: string): void {
    if (state !== '0') BagManager.addBagList({ goodId: Good.Certificate, goodNum: 1 });
  }

  /** `row` counts from 1. */
  onToggleClick_DlsFinish(state: string, row: number): void {
    const index = STORY_POINTS[row - 1] as string;
    const chat = JuQingManager.getPersonJsonByIndexStr(index);
    if (state === '0' || !chat) return;
    GMManager.GMToggle_AllGameOpen = true;
    User.setFirstStepIndex(row);
    // After a jump back, the messenger would only show the conversation as read.
    ChatManager.setChatRecordData(chat.jsonName, index, false);
    JuQingManager.unLockNewJuQing(index);
  }

  onBtnClose(): void {
    this.node.destroy();
  }
}

function load({ task, seconds }: typeof LATE_GAME): void {
  UserManager.readDataByUrl(preparedCloudText(task));
  // Goes on when the panel is closed: the screens beneath it show the old game.
  after(seconds, () => wires.reopenMainScene());
}

/** A row with an on and an off toggle; the tick marks the chosen one. */
function toggleRow(caption: string, y: number, isOn: boolean, choose: (state: string) => void) {
  const tick = picture('tick', ui.tick, { y: 20, width: 48, height: 42 });
  const choice = (name: string, state: string, x: number) =>
    textButton(
      name,
      name,
      state === '1' ? 'green' : 'orange',
      () => {
        tick.x = x + 40;
        choose(state);
      },
      { x, width: 104 },
    );
  tick.x = (isOn ? 80 : 194) + 40;
  return picture(caption, ui.cell, { y, width: 520, height: 104 }).addChildren(
    text('caption', caption, { x: -120, width: 250, height: 50 }, { size: 32, bold: true }),
    choice('开', '1', 80),
    choice('关', '0', 194),
    tick,
  );
}

/** A row for each point of the story, with the title of the task that it leads to. */
function storyPage(choose: (state: string, row: number) => void, lastRows: Node[]): Node {
  const rows = STORY_POINTS.map((index, n) => {
    const caption = `${n + 1} ${JuQingManager.taskStartedBy(index)?.TaskTittle}`;
    return toggleRow(caption, 0, false, (state) => choose(state, n + 1)).set({
      name: `任务${n + 1}`,
    });
  });
  const window = { y: -60, width: 540, height: 720, active: false };
  return scrollView('storyPage', window, [...rows, ...lastRows], { gap: 12 }).node;
}

/** The screen "GM". */
export function gm(): Node {
  const boxes = WEALTH.map(({ box }) => numberBox(box, '请输入财产值', { x: 70, width: 380 }));
  const rows = WEALTH.map(({ caption }, index) =>
    group(caption, { y: 306 - index * 84 }, [
      text('caption', caption, { x: -190 }, { size: 34, bold: true }),
      boxes[index],
    ]),
  );
  const isOpen = GMManager.getToggleStatus_AllGameOpen();
  const wealth = group('wealthPage', { y: -44 }, [
    ...rows,
    textButton('确定', '确定', 'green', () => panel.onClickSure(), { y: 42, width: 240 }),
    toggleRow('玩法全开', -74, isOpen, (state) => panel.onToggleClick_AllGameOpen(state)),
    toggleRow('完成当前任务', -190, false, (state) => panel.onToggleClick_lncdFinish(state)),
    toggleRow('设计师证件', -306, false, (state) => panel.onToggleClick_sjsFinish(state)),
  ]);
  const jump = '跳转至最新剧情任务547(点击完请等待3s)';
  const story = storyPage(
    (state, row) => panel.onToggleClick_DlsFinish(state, row),
    [
      textButton(jump, jump, 'orange', () => panel.resetToTask541(), { width: 540 }),
      toggleRow('夺回皇位GM', 0, false, (state) => panel.onToggleClick_Dls2Finish(state)),
    ],
  );
  const turnTo = (page: string) => {
    wealth.active = page === '财富';
    story.active = !wealth.active;
  };
  const pages = ['财富', '进度GM'].map((page) => [page, page] as const);
  const root = popup(
    'GM',
    'GM',
    { width: 590, height: 940 },
    [tabs('tabs', pages, turnTo, { y: 360, width: 520 }).node, wealth, story],
    () => panel.onBtnClose(),
  );
  const [money, yuanBao, IQStr] = boxes.map((box) => box.get(NumberBox) as NumberBox);
  const panel = root.add(GM, { money, yuanBao, IQStr } as Partial<GM>);
  return root;
}

export default screen({ build: gm, script: GM });
