import { Common5 } from '../../../../core/common5';
import { EventMgr, kpd_Event } from '../../../../core/events';
import { ui } from '../../../../core/pictures';
import { HomeStage, User } from '../../../../core/save';
import { GameType, PrefabManage } from '../../../../core/screens';
import { glide, type Node, stopTweens, tween } from '../../../../engine';
import {
  BagManager,
  BIRTH_TOOLS,
  Good,
  MainTaskIdEnum,
  TaskManager,
  UserManager,
} from '../../../../rules';
import { effects } from '../../../../sound';
import { group, labelOf, picture, text } from '../../../../ui/build';
import { draggingHand } from '../../../../ui/hand';
import { roomHint, showTaskResult, titleFrame } from '../../../story';
import { type GoodsTray, goodsTray } from '../../shared/goods-tray';
import { askToShop, startButton } from '../../shared/start-button';
import { PARENTS_AT_LAST } from '../hut';
import { beginBirth, collapse, presentBaby, throwBack, useTool } from './birth-acting';
import { BIRTH as TEXTS } from './lines';
import { RoomTask } from './room-task';

const TOOL_ORDER = [Good.Medicine, Good.Scissors, Good.Medicine, Good.Gauze, Good.Swaddle];
const SECONDS_ALLOWED = 60;
/** From here on the countdown ticks, in red. */
const LAST_SECONDS = 10;
const DOCTORS_FEE = 10000;
/** The tray stands above the room's buttons, and moves down when they have made way. */
const TRAY_Y = { waiting: -418, started: -560 };

/** Over the tray. */
const LABEL_Y = 120;

const NOTE = { size: 30, bold: true, color: 0xffffff, outlineWidth: 5, outlineColor: 0x4a2c1a };

/** Tasks BuyBirthTools and DeliverBaby: the tools are bought, and handed behind the curtain in their order. */
export class Birth extends RoomTask {
  taskGoodStep = 0;
  timeNum = 0;
  #tray!: GoodsTray;
  #hand!: Node;
  readonly #start = startButton('startBtnTask505', '开始助产', () => this.onBtnStartTask505(), {
    x: 176,
    y: TRAY_Y.waiting + LABEL_Y,
  });
  readonly #title = titleFrame(`倒计时：${SECONDS_ALLOWED}s`);
  readonly #wrongTip = group('wrongTip', { x: 80, y: -350, active: false }, [
    picture('plate', ui.plate, { width: 420, height: 72 }),
    picture('cross', ui.cross, { x: -164, width: 56, height: 56 }),
    text('str', '不是这个，再想想！', { x: 34 }, NOTE),
  ]);
  readonly #scene = group('scene', { active: false }, [this.#title, roomHint(TEXTS.hint)]);
  readonly #guideLabel = picture('guideLabel', ui.plate, {
    x: -116,
    y: LABEL_Y,
    width: 348,
    height: 56,
  }).addChildren(text('str', '按顺序把工具拖到帘子上', {}, NOTE));

  /** Shades the tools until the birth begins. */
  readonly #cover = picture('maskNode', ui.plate, { width: 584, height: 162 });

  override onLoad(): void {
    const { fixtures, set } = this.room.hut;
    const goods = BIRTH_TOOLS.map((goodId) => ({ goodId, target: fixtures.curtain }));
    this.#tray = goodsTray(goods, { y: TRAY_Y.waiting });
    this.#tray.node.addChildren(this.#cover, this.#guideLabel);
    this.#hand = draggingHand('手指箭头', { x: 80, y: TRAY_Y.started + 40 }, set.at(600, 810));
    this.node.addChildren(this.#start, this.#scene, this.#tray.node, this.#hand, this.#wrongTip);
    this.#hand.active = false;
    EventMgr.onEvent_custom(kpd_Event.goodTouchMoveCheck, this.checkTaskGoodStep, this);
  }

  check(): void {
    this.#tray.refresh();
    if (TaskManager.isCurrentTask(MainTaskIdEnum.BuyBirthTools) && this.#tray.isComplete) {
      TaskManager.finishCurMainTask(MainTaskIdEnum.BuyBirthTools);
      TaskManager.startMainTask(MainTaskIdEnum.DeliverBaby);
    }
    const isShopping = TaskManager.isCurrentTask(MainTaskIdEnum.BuyBirthTools);
    const isDue = TaskManager.isCurrentTask(MainTaskIdEnum.DeliverBaby);
    if (!isDue) this.playing = undefined;
    this.node.active = isShopping || isDue;
    this.#start.active = isDue && !this.playing;
    this.#cover.active = isDue && !this.playing;
    this.#guideLabel.active = isDue;
    if (isShopping) PrefabManage.showTextTips('前往小卖部购买药品工具');
    if (isDue) PrefabManage.showTextTips('拖动工具到帘子帮老婆接生');
  }

  onBtnStartTask505(): void {
    if (!this.#tray.isComplete) {
      askToShop();
      return;
    }
    this.playing = '接生关卡';
    this.#scene.active = this.#hand.active = this.#tray.isOpen = true;
    this.#cover.active = false;
    glide(this.#tray.node, 0.2, { y: TRAY_Y.started }, 'quadOut');
    this.schedule(this.#countDown, 1);
    PrefabManage.preloadPrefabByType(GameType.TaskResult);
    this.room.redraw();
    beginBirth(this.room);
  }

  /** A wrong tool undoes no step: the player only loses time. */
  checkTaskGoodStep(dropped: Node): void {
    const tool = this.#tray.goodOf(dropped);
    if (tool === undefined) return;
    if (tool !== TOOL_ORDER[this.taskGoodStep]) {
      this.#showWrongTip();
      this.run(throwBack(this.room, tool, this.taskGoodStep));
      return;
    }
    this.#hand.active = false;
    if (++this.taskGoodStep < TOOL_ORDER.length) useTool(this.room, tool, this.taskGoodStep);
    else this.#succeed();
  }

  #countDown = (): void => {
    const left = SECONDS_ALLOWED - ++this.timeNum;
    const label = labelOf(this.#title.child('label'));
    label.text = `倒计时：${left}s`;
    if (left <= LAST_SECONDS) {
      label.color = 0xd8362c;
      Common5.playRecipe(effects.tick);
    }
    if (left === 0) this.#fail();
  };

  #showWrongTip(): void {
    const tip = this.#wrongTip.set({ active: true, scale: 0 });
    stopTweens(tip);
    tween(tip)
      .to(0.2, { scale: 1 })
      .delay(2)
      .to(0.2, { scale: 0 })
      .call(() => tip.set({ active: false }))
      .start();
  }

  #stop(): void {
    this.unschedule(this.#countDown);
    this.#hand.active = this.#tray.isOpen = false;
  }

  #succeed(): void {
    this.#stop();
    presentBaby(this.room);
    this.scheduleOnce(
      () => showTaskResult(this, (result) => result.initView1(TEXTS.result, true, this.#finish)),
      1,
    );
  }

  #fail(): void {
    this.#stop();
    collapse(this.room);
    const pay = () => {
      UserManager.subMoney(DOCTORS_FEE);
      this.#finish();
    };
    const watched = () => {
      Common5.ReportDY('inLevel', '接生关卡-AD-老婆危急免费治疗');
      this.#finish();
    };
    showTaskResult(this, (result) => result.initView1(TEXTS.result, false, pay, watched));
  }

  #finish = (): void => {
    finishTask505();
    this.room.talk(PARENTS_AT_LAST);
  };
}

function finishTask505(): void {
  User.setRoomGoodStatus(HomeStage.WithBaby);
  TaskManager.finishCurMainTask(MainTaskIdEnum.DeliverBaby);
  for (const tool of BIRTH_TOOLS) BagManager.subBagList(tool);
}
