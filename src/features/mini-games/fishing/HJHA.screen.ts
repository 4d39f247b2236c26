/*
 * Runs the fishing screen, from the choice of a bait to the award. diaoYu builds the nodes and
 * hands them to the script, whose buttons start either a plain cast with the chosen bait or five
 * at once for a video. Both go through #cast, which draws the catch first and then plays the scene
 * step by step. currentYugou links the parts: the bar marks it, the hook shows it and a plain cast
 * spends it.
 */
import { Common5 } from '../../../core/common5';
import { screen } from '../../../core/screens';
import type { Node, Picture, Script } from '../../../engine';
import { sounds as soundPlayer } from '../../../engine/sound';
import { TaskManager, UserManager, ZhaoMuGameType } from '../../../rules';
import { recruitBadge } from '../../businesses';
import { DRAW_PLACES, DrawGame, drawScreen, goButtons } from '../shared';
import { isLucky, piecesOf } from '../shared/haul';
import { ToolBar, type ToolState, videoCount } from '../shared/tool-bar';
import { BAITS, creditVideo, type DiaoyuYuer, HOOK, PASTE, stateOf, useBait } from './baits';
import { SEAL_CAUGHT } from './lines';
import art from './pictures';
import { FIGHTS, RiverBank } from './scene';
import { sounds } from './sounds';
import { type DiaoyuTips, noMoneyTips } from './tips';

const PLACE = DRAW_PLACES.fishing;
/** A catch that is worth so much gold makes him cheer. */
const LUCKY_PRICE = 180;

/** The river bank: a cast costs nothing, and always ends in a catch. */
export class DiaoYu extends DrawGame {
  readonly place = PLACE;
  bank!: RiverBank;
  baitBar!: ToolBar<DiaoyuYuer>;
  buttons!: Node;
  tips!: DiaoyuTips;
  /** The paste is lent to every visitor, until he picks another bait. */
  currentYugou = PASTE;

  override start(): void {
    super.start();
    this.#showBaits();
    this.#baitHook();
  }

  handleBaitClick(bait: DiaoyuYuer): void {
    if (this.isAction) return;
    if (bait.video && !stateOf(bait).unlock) {
      this.video({ ...bait.video, button: '工具' }, (keep) => {
        // The bait may already be open when the video ends; then it is not credited again.
        if (stateOf(bait).unlock) return keep();
        creditVideo(bait);
        // The credit stands even if the player has left, but then there is no bar to redraw.
        if (!this.destroyed) this.#showBaits();
      });
      return;
    }
    this.currentYugou = bait;
    this.reportTap(bait.name);
    this.#showBaits();
    this.#baitHook();
  }

  handleDiaoyu(): void {
    this.go(this.#plainCast(), '开始钓鱼');
  }

  handleDiaoyuLuya(): void {
    // The five casts use a lure of their own, so the chosen bait is not used up.
    this.goForVideo(PLACE.videos.five, this.#cast(art.luyayugou, 5, true));
  }

  *#plainCast(): Script {
    // Kept apart from currentYugou, which falls back to HOOK below if this cast locks the bait
    // again. The cast still shows the bait it spent, and the plain hook appears afterwards.
    const bait = this.currentYugou;
    if (bait.price > UserManager.getCurMoney()) {
      this.tips.show();
      return;
    }
    useBait(bait);
    if (bait.casts && !stateOf(bait).unlock) this.currentYugou = HOOK;
    this.#showBaits();
    yield* this.#cast(bait.button.icon, 1, false);
  }

  *#cast(bait: Picture, count: number, isVideo: boolean): Script {
    const { bank } = this;
    const { seconds } = PLACE;
    const lines = this.draw(count, isVideo);
    bank.rig(bait, count);
    yield* bank.cast(seconds.cast);
    Common5.playEffectCustom('diaoyu', 'sound/钓鱼鱼饵入水');
    yield* bank.wait(seconds.wait);
    Common5.playEffectCustom('diaoyu', 'sound/钓鱼浮漂下沉咬钩');
    yield* bank.bite(seconds.bite);
    yield* bank.fight(seconds.pull, Common5.getRandomNum(0, FIGHTS.length));

    this.buttons.active = false;
    // Has to come before the click, or it would silence that as well.
    soundPlayer.stopEffects();
    Common5.playEffect(PLACE.click);
    this.reportTap('抬竿');
    yield* bank.lift(seconds.lift, piecesOf(lines));
    this.buttons.active = true;
    // Read before the award, which can finish the task. Only the catch that does so gets the line,
    // since on later casts wasOver is already true.
    const wasOver = TaskManager.getIsLastTaskFinish();
    yield this.award(lines);
    bank.packUp(isLucky(lines, LUCKY_PRICE));
    if (!wasOver && TaskManager.getIsLastTaskFinish()) bank.speech.say(SEAL_CAUGHT);
    this.#baitHook();
  }

  #showBaits(): void {
    this.baitBar.show(buttonState, this.currentYugou);
  }

  #baitHook(): void {
    this.bank.rig(this.currentYugou.button.icon, 1);
  }
}

/**
 * While locked, the tag counts videos if the bait needs some; once open, it shows the price, or 免费
 * for a price below zero.
 */
function buttonState(bait: DiaoyuYuer): ToolState {
  const { unlock, spTimes, freeTimes } = stateOf(bait);
  if (!unlock) return { isLocked: true, tag: bait.needed ? videoCount(spTimes, bait.needed) : '' };
  return {
    isLocked: false,
    tag: bait.price < 0 ? '免费' : Common5.getNumberChangeHanzi(bait.price),
    note: freeTimes > 0 ? `免费次数${freeTimes}` : '',
  };
}

function diaoYu(): Node {
  const bank = new RiverBank();
  // script is declared further down, which works because the callbacks run only on a tap, after it
  // has been set.
  const baitBar = new ToolBar(BAITS, (bait) => script.handleBaitClick(bait));
  const tips = noMoneyTips();
  const buttons = goButtons(
    PLACE,
    ['diaoyuKaishiNode', '开始钓鱼', () => script.handleDiaoyu()],
    ['diaoyuLuyaNode', '五连竿', () => script.handleDiaoyuLuya()],
  ).node;
  const badge = recruitBadge(ZhaoMuGameType.SongHuaJiang);
  // Not "diaoyu": that is the building on the map beneath.
  const root = drawScreen('diaoYuView', PLACE, bank.set, baitBar.node, buttons, badge, tips.node);
  const script: DiaoYu = root.add(DiaoYu, { bank, baitBar, buttons, tips });
  return root;
}

export default screen({ build: diaoYu, script: DiaoYu, sounds });
