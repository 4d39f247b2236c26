/*
 * Runs a curtain show from stake to payment. A tap on the stake button takes the price and runs
 * the tease; after three stakes the video button takes its place, and its reward runs the reveal,
 * which ends in the result panel and a turn to another candidate. The number of stakes on the
 * current candidate drives prices, curtain height and timing, and a new act stops the one before
 * it. A return is booked as owed before it is paid, also when the player has left or turned away
 * and sees no show.
 */
import { layer } from '../../../core/base/layers';
import { Common5 } from '../../../core/common5';
import { GameBase, offerVideo, PrefabManage } from '../../../core/screens';
import { Button, type Node, type Script, type ScriptRun } from '../../../engine';
import { idle } from '../../../people/movements/basics';
import { cheer, clap, sigh, think } from '../../../people/movements/feelings';
import { coins } from '../../../props/effects/coins';
import { Dues, Stakes } from '../../../rules';
import { effects } from '../../../sound';
import { OUTLINED, picture, text, textButton, write } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { placeScreen } from '../../../ui/place-screen';
import { short } from '../shared/quotes';
import type { Candidate } from './candidate';
import { resultPanel } from './result';
import { getEarnMoney, type InvestmentRecord, PAID_STAKES } from './rules';
import type { CurtainSetting } from './setting';
import { Stage } from './stage';

const SPEECH_SECONDS = 4;
/** Pause before and after a candidate speaks. */
const PAUSE_SECONDS = 0.1;
const NEXT_PAGE_SECONDS = 1;

/**
 * Each stake on a candidate lifts the curtain a little, and a video opens it and brings the return.
 * Who leaves has lost his stakes.
 */
export class CurtainShow extends GameBase {
  setting!: CurtainSetting;
  stage!: Stage;
  controls!: Record<'stake' | 'labM' | 'videoStake', Node>;
  #stakes!: Stakes;
  /** The page whose return a video has paid for, while the curtain still rises. */
  #unveiling: number | undefined;
  /** What follows the latest stake. */
  #act: ScriptRun | undefined;

  /** Stakes and swipes wait while the curtain moves, and from the video until the return is taken. */
  get isCanClick(): boolean {
    return this.stage.view.interactable;
  }

  set isCanClick(isFree: boolean) {
    // The view itself holds the flag that the getter reads, so swiping and staking are blocked and
    // freed together.
    this.stage.view.interactable = isFree;
    this.controls.stake.opacity = isFree ? 255 : 150;
    (this.controls.stake.get(Button) as Button).interactable = isFree;
  }

  get #record(): InvestmentRecord {
    return this.setting.records[this.stage.page] as InvestmentRecord;
  }

  override start(): void {
    this.#stakes = new Stakes(this.setting.currency.name);
    for (const candidate of this.stage.candidates) candidate.reset();
    this.initView();
  }

  override update(): void {
    const { stage } = this;
    // A new page is adopted once the view has come to rest, so the price and the curtain don't
    // change for pages that are merely passed.
    if (!stage.view.isResting || stage.view.page === stage.page) return;
    stage.page = stage.view.page;
    this.socrllPageEvent();
  }

  override onDestroy(): void {
    this.#stakes.settle();
    super.onDestroy();
    // A reveal cut short still pays, since its video has been granted. Once initFinishLayer has
    // run the field is empty, and the return isn't paid a second time here.
    if (this.#unveiling !== undefined) this.#payUnseen(this.#unveiling);
  }

  initView(): void {
    this.stage.current.reset();
    this.stage.hangCurtain(this.setting.restingHeight);
    this.stage.stir('happy', idle);
    this.isCanClick = true;
    this.#showControls();
  }

  socrllPageEvent(): void {
    this.stage.hangCurtain(this.stage.current.curtainHeight);
    this.#showControls();
  }

  touziComClick(): void {
    const { currency, reports } = this.setting;
    // The number of stakes so far is the index of the next price. Past the third there is none,
    // and the tap does nothing.
    const price = this.#record.prices[this.stage.current.touziIndex];
    if (!this.isCanClick || price === undefined) return;
    Common5.ReportDY('inLevel', reports.stake);
    if (currency.balance() < price) {
      PrefabManage.showTextTips('余额不足');
      return;
    }
    currency.take(price);
    this.#stakes.hold(price);
    coins(this.stage.current.node, { y: 20 });
    this.#play(this.#tease());
  }

  touziVideoClick(): void {
    // Kept now, because the player may have turned to another candidate before the reward comes.
    const { page } = this.stage;
    offerVideo({
      ...this.setting.reports.video,
      place: this.GameScene,
      reward: (keep) => {
        // Another video may have used up the stakes.
        if (this.stage.candidates[page]?.touziIndex !== PAID_STAKES) return keep();
        if (!this.destroyed && this.stage.page === page) this.#play(this.#reveal());
        else this.#payUnseen(page);
      },
    });
  }

  /** The player is elsewhere, as the video came late or he left: the return comes without the show. */
  #payUnseen(page: number): void {
    const candidate = this.stage.candidates[page] as Candidate;
    const { currency, describe, records } = this.setting;
    const outcome = getEarnMoney(records[page] as InvestmentRecord);
    const { descStr, moneyStr = descStr } = describe(page, outcome);
    // Owed and paid in one go, as no panel waits for a tap.
    Dues.owe(currency.name, outcome.allearnMoney);
    Dues.pay(currency.name, outcome.allearnMoney);
    PrefabManage.showTextTips(moneyStr);
    const news = this.setting.advanceStory(page);
    if (news) layer('prefabLayer')?.addChild(news);
    candidate.touziIndex = 0;
    // A destroyed show has no candidate to reset, and onDestroy settles its stakes.
    if (this.destroyed) return;
    this.#stakes.settle(sumOf(records[page] as InvestmentRecord));
    candidate.reset();
  }

  /** Counts a stake, and lifts the curtain for it. */
  *lianziAnim(): Script {
    const { current, page, view } = this.stage;
    this.isCanClick = false;
    // Who stakes while the view turns stays with the candidate.
    view.scrollToPage(page);
    // Adds one to touziIndex, so the look-ups below belong to the new stake. The first stake in
    // the studio reads entry 1: three seconds, and a height of 254.
    current.raise(this.setting.isSlowMotion);
    const seconds = this.setting.delayLian[current.touziIndex] as number;
    this.stage.raiseCurtain(current.curtainHeight, seconds);
    this.stage.stir('shocked', think);
    this.#showControls();
    yield seconds;
  }

  initFinishLayer(): void {
    // From here on the debt in Dues stands for the return, so onDestroy must not pay it as well.
    this.#unveiling = undefined;
    const { currency, describe } = this.setting;
    const outcome = getEarnMoney(this.#record);
    // Passes the cost of this candidate alone, as stakes may still stand on other pages.
    this.#stakes.settle(sumOf(this.#record));
    // Recorded before the panel opens, so that the return is still owed if the game is closed
    // before the button is tapped.
    Dues.owe(currency.name, outcome.allearnMoney);
    const isSuccess = outcome.index === 0;
    const words = describe(this.stage.page, outcome);
    const panel = resultPanel({ isSuccess, icon: currency.icon, ...words }, (button) => {
      Dues.pay(currency.name, outcome.allearnMoney, button);
      panel.destroy();
      this.resetData();
    });
    this.node.addChild(panel);
    Common5.playRecipe(isSuccess ? effects.success : effects.failure);
    this.stage.stir(isSuccess ? 'laughing' : 'sad', isSuccess ? cheer : sigh);
  }

  /** Turns to the next candidate, or from the last one back to the one before. */
  resetData(): void {
    const { stage } = this;
    const isLast = stage.page === stage.candidates.length - 1;
    // Comes before the turn, while the candidate just shown is still the current one and can be
    // reset.
    this.initView();
    // With five candidates the first leads on to the second, and the fifth goes back to the
    // fourth.
    stage.callNext(stage.page + (isLast ? -1 : 1), NEXT_PAGE_SECONDS);
    this.#showControls();
  }

  /** The video may come while the curtain still rises for the third stake. */
  #play(act: Script): void {
    // Without this the tease would go on under the reveal and free the controls when it ended.
    this.#act?.stop();
    this.#act = this.run(act);
  }

  *#tease(): Script {
    yield* this.lianziAnim();
    this.isCanClick = true;
    this.stage.stir('happy', idle);
  }

  *#reveal(): Script {
    const { desc } = this.stage.current.config;
    // Set before the first wait: from now until the panel opens, leaving has to pay the return.
    this.#unveiling = this.stage.page;
    Common5.playRecipe(effects.drums);
    yield* this.lianziAnim();
    this.stage.stir('laughing', clap);
    yield PAUSE_SECONDS;
    if (desc) {
      Common5.playEffectCustom(this.setting.bundle, `sound/${desc}`);
      this.stage.say(desc, SPEECH_SECONDS);
      yield SPEECH_SECONDS;
    }
    yield PAUSE_SECONDS;
    this.initFinishLayer();
    const news = this.setting.advanceStory(this.stage.page);
    if (!news) return;
    this.node.addChild(news);
    // Asked again after advanceStory, as the save may decide who sits there; at the palace 木兰
    // takes the queen's seat.
    this.stage.seat(this.setting.audience());
  }

  #showControls(): void {
    const { touziIndex } = this.stage.current;
    const price = this.#record.prices[touziIndex];
    // The two buttons share one place. With zero to two stakes the stake button shows, with three
    // the video button, and with four neither.
    this.controls.stake.active = price !== undefined;
    this.controls.videoStake.active = touziIndex === PAID_STAKES;
    if (price !== undefined) write(this.controls.labM, short(price));
  }
}

/** What the three paid stakes on a candidate have cost. */
const sumOf = ({ prices }: InvestmentRecord): number => prices.reduce((sum, price) => sum + price);

export function curtainShow(setting: CurtainSetting): Node {
  const stage = new Stage(setting);
  const place = { y: -584, width: 304 };
  const labM = text(
    'labM',
    '',
    { x: 2, y: 5, anchorX: 0 },
    { ...OUTLINED, size: 30, color: 0xffeaa8 },
  );
  // The handler names script before its declaration, which works because a tap comes after
  // root.add has returned it.
  const stake = textButton('投资', '投资', 'green', () => script.touziComClick(), place);
  stake.addChildren(picture('icon', setting.currency.icon, { x: -20, y: 5, scale: 0.5 }), labM);
  stake.child('caption').x = -88;
  const videoStake = videoButton(
    '免费投资',
    '免费投资',
    'orange',
    () => script.touziVideoClick(),
    place,
  );
  const root = placeScreen(setting.name, stage.set, stake, videoStake);
  const script = root.add(CurtainShow, {
    setting,
    stage,
    controls: { stake, labM, videoStake },
  });
  return root;
}
