import { LogUtils } from '../../../core/base/log-utils';
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { soft, things, ui } from '../../../core/pictures';
import { TTAPI } from '../../../core/platform/tt-api';
import { User } from '../../../core/save';
import { GameBase, PrefabManage, screen } from '../../../core/screens';
import type { Node } from '../../../engine';
import { UserManager } from '../../../rules';
import { group, picture, text, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';

const REWARD_GOLD = 30000;

/** Pays a player once a day for coming from the side bar of the platform. */
export class CeBianLan extends GameBase {
  /** Opens the side bar. */
  btnEnter!: Node;
  /** Collects the reward. */
  btnGetAward!: Node;
  /** Says that today's reward is taken. */
  getRewardBtn!: Node;

  override onLoad(): void {
    super.onLoad();
    this.checkIsShowJiangLiBtn();
    // The player may come back from the side bar while this is open.
    const event = kpd_Event.CheckIsEnterFromCeBianLan;
    EventMgr.onEvent_custom(event, this.checkIsShowJiangLiBtn, this);
  }

  checkIsShowJiangLiBtn(): void {
    const isTaken = User.getFinishCeBianLanAward();
    const canTake = Common5.isCeBianLanEnter && !isTaken;
    this.getRewardBtn.active = isTaken;
    this.btnGetAward.active = canTake;
    this.btnEnter.active = !isTaken && !canTake;
  }

  btnJinRuCeBianLan(): void {
    TTAPI.navigateToScene(
      () => LogUtils.log_custom('加入侧边栏成功'),
      () => {
        LogUtils.log_custom('加入侧边栏失败');
        PrefabManage.showTextTips('这里打不开侧边栏');
      },
    );
  }

  onBtnClickGetAward(): void {
    Common5.isCeBianLanEnter = false;
    User.setFinishCeBianLanAward(true);
    UserManager.addMoney(REWARD_GOLD, this.btnGetAward);
    PrefabManage.showTextTips(`成功获得${REWARD_GOLD}金币！`);
    this.btnCloseFunc();
  }

  btnCloseFunc(): void {
    this.node.destroy();
  }
}

const COUNT = { size: 46, bold: true, color: 0xfff3da, outlineWidth: 6, outlineColor: 0x7a4420 };
const STEPS = ['点击“进入侧边栏”', '从侧边栏回到游戏', '每天都能领一次奖励'];

/** The screen "CeBianLan". */
function ceBianLan(): Node {
  const place = { y: -250, width: 300 };
  const btnEnter = textButton(
    '进入侧边栏',
    '进入侧边栏',
    'orange',
    () => script.btnJinRuCeBianLan(),
    place,
  );
  const btnGetAward = textButton(
    '领取奖励',
    '领取奖励',
    'green',
    () => script.onBtnClickGetAward(),
    place,
  );
  const getRewardBtn = group('今日已领', { y: -250 }, [
    picture('tick', ui.tick, { x: -110, width: 64, height: 56 }),
    text('caption', '今日已领', { x: 24 }, { size: 40, bold: true, color: 0x2c8a48 }),
  ]);
  const steps = STEPS.map((step, index) =>
    group('step', { y: -40 - index * 56 }, [
      picture('dot', ui.disc, { x: -190, width: 40, height: 40, tint: 0xf99c22 }),
      text('number', `${index + 1}`, { x: -190 }, { size: 26, bold: true, color: 0xffffff }),
      text('text', step, { x: 30, width: 380, height: 44 }, { size: 32, align: 'left' }),
    ]),
  );
  const root = popup(
    'Cebianlan',
    '侧边栏福利',
    { width: 570, height: 680 },
    [
      group('入口有奖内容', { y: 140 }, [
        picture('glow', soft.glow, { width: 420, height: 300 }),
        picture('coin', things.coin, { y: 26, width: 150, height: 150 }),
        text('count', `x${REWARD_GOLD}`, { y: -66 }, COUNT),
      ]),
      ...steps,
      btnEnter,
      btnGetAward,
      getRewardBtn,
    ],
    () => script.btnCloseFunc(),
  );
  const script = root.add(CeBianLan, { btnEnter, btnGetAward, getRewardBtn });
  return root;
}

export default screen({ build: ceBianLan, script: CeBianLan });
