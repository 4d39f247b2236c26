/*
 * Runs a round from the choice of a ball to the closing of its result. A ball flies to the table
 * and becomes a bet with fixed sums; a free round or a video then takes the stake, shuffles the
 * cups and opens one or two of them, and a panel pays the win or offers half the stake back. The
 * fields for ball, bet and playing decide which taps count, and clearing the table resets them
 * together. Stakes and Dues keep the books for gold that is in play or won but not yet collected.
 */
import { Common5 } from '../../../core/common5';
import { User } from '../../../core/save';
import { GameBase, offerVideo, PrefabManage } from '../../../core/screens';
import type { Label, Node, Script, ScriptRun } from '../../../engine';
import { Dues, Stakes, UserManager } from '../../../rules';
import { textButton } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { refillGoes, useGo } from '../shared';
import { outcomePanel } from '../shared/outcome';
import { LOSS, TIPS, win } from './lines';
import {
  type Ball,
  type Bet,
  betOn,
  FREE_ROUNDS,
  type Opening,
  openOne,
  openTwo,
  payStake,
  playUnseen,
} from './rules';
import type { Booth } from './scene';

const VIDEOS = {
  twice: { tag: '时来运转-AD-二连开', name: '时来运转二连开' },
  refund: { tag: '时来运转-AD-返钱50%', name: '时来运转返钱50%' },
  refill: { tag: '时来运转-AD-获取次数' },
};
/** How long the lifted cups are seen before the result. */
const REVEAL_SECONDS = { single: 1, double: 3 };
const BUTTON = { width: 236 };

const short = (gold: number) => `${Common5.getNumberChangeHanzi(gold)}`;

/** Three cups and a ball: the player stakes a share of his gold, and a win pays it twice. */
export class SanXianGuiDong extends GameBase {
  booth!: Booth;
  btn_restart!: Node;
  btn_ad!: Node;
  leftNums!: Label;
  /**
   * Read once on loading, so the chances stay the same while the screen is open.
   */
  #rateIndex = 0;
  #ball: Ball | undefined;
  /**
   * Kept so that choosing another ball can stop the one in the air before it turns into a bet.
   */
  #flight: ScriptRun | undefined;
  /** Undefined until the chosen ball has landed. */
  #bet: Bet | undefined;
  /** From the start of a round until its result is closed. */
  #isPlaying = false;
  /**
   * True only from the end of a single round's shuffle until the first pick.
   */
  #isCanSelectCup = false;
  /** Gold that is won while the cups still hide it. */
  #unseenWin = 0;
  readonly #stakes = new Stakes('gold');

  override onLoad(): void {
    super.onLoad();
    Common5.playMusic('bg');
    this.#rateIndex = User.getSanXianGuiDongRateIndex();
    this.#showRounds();
  }

  /** Leaving the screen before the result loses the stake; closing the whole game doesn't. */
  override onDestroy(): void {
    // After the result is drawn the stake is settled already, and after the panel is up the unseen
    // win is 0, so a win that has been shown isn't struck.
    this.#stakes.settle();
    Dues.strike('gold', this.#unseenWin);
    super.onDestroy();
  }

  chooseBall(ball: Ball): void {
    if (ball === this.#ball || this.#isPlaying) return;
    if (User.getMoney() <= 0) {
      PrefabManage.showTextTips(TIPS.noGold);
      return;
    }
    this.#ball = ball;
    // The old bet goes at once. Otherwise a tap during the flight would start a round with the
    // previous ball's stake.
    this.#bet = undefined;
    this.#flight?.stop();
    this.#flight = this.run(this.#stake(ball));
  }

  onStartBtnClick(): void {
    const bet = this.#readyBet();
    // The bet is checked first, so a tap without a ball or enough gold doesn't use up a free
    // round.
    if (!bet || !useGo(FREE_ROUNDS)) return;
    this.#showRounds();
    this.run(this.#single(bet));
  }

  pickCup(cup: number): void {
    if (!this.#isCanSelectCup || !this.#bet) return;
    // Closed before the reveal runs, so a second tap can't draw another result for the same stake.
    this.#isCanSelectCup = false;
    this.run(this.#reveal(this.#bet, openOne(this.#bet, cup), REVEAL_SECONDS.single));
  }

  /**
   * Needs no free round; the video takes its place. The bet is remembered from the moment of the
   * tap.
   */
  onTwiceBtnClick(): void {
    const bet = this.#readyBet();
    if (!bet) return;
    const reward = () => {
      // After a late video the table may be taken, or the player elsewhere.
      const isReady = !this.destroyed && !this.#isPlaying && this.#bet === bet;
      // Compares the object, not its sums: even the same ball chosen again makes a new bet. If the
      // table isn't ready, the remembered bet is played without cups and a tip tells the result.
      if (isReady) this.run(this.#double(bet));
      else PrefabManage.showTextTips((playUnseen(bet) ? win(short(bet.awardMoney)) : LOSS).line);
    };
    offerVideo({ ...VIDEOS.twice, place: this.GameScene, reward });
  }

  onBtnGetTimesAdClick(): void {
    if (this.#isPlaying) return;
    const reward = (keep: () => void) => {
      // When the refill isn't accepted, the reward is handed back through keep.
      if (!refillGoes(FREE_ROUNDS)) return keep();
      this.#showRounds();
    };
    offerVideo({ ...VIDEOS.refill, reward });
  }

  /** The bet with which a round can start now. What the player can mend, a tip tells him. */
  #readyBet(): Bet | undefined {
    // While a ball is in the air there is a ball but no bet, so the last branch returns undefined
    // without a tip.
    const bet = this.#bet;
    if (this.#isPlaying) return undefined;
    if (this.#ball === undefined) PrefabManage.showTextTips(TIPS.noBall);
    else if (bet && User.getMoney() < bet.expendMoney) PrefabManage.showTextTips(TIPS.tooPoor);
    else return bet;
    return undefined;
  }

  *#stake(ball: Ball): Script {
    yield* this.booth.throwIn(ball);
    this.#bet = betOn(ball, this.#rateIndex);
    this.booth.showStake(this.#bet.expendMoney);
  }

  /**
   * The stake is paid and held before the shuffle, so it is already at risk while the cups move.
   */
  *#begin(bet: Bet): Script {
    this.#isPlaying = true;
    payStake(bet);
    this.#stakes.hold(bet.expendMoney);
    yield* this.booth.shuffle();
  }

  *#single(bet: Bet): Script {
    yield* this.#begin(bet);
    this.#isCanSelectCup = true;
  }

  *#double(bet: Bet): Script {
    yield* this.#begin(bet);
    yield* this.#reveal(bet, openTwo(bet), REVEAL_SECONDS.double);
  }

  /**
   * The result is drawn before this runs; the cups only show it. A win is owed before they open
   * and counts as unseen until the panel appears, so that leaving in between forfeits it.
   */
  *#reveal(bet: Bet, opening: Opening, seconds: number): Script {
    this.#stakes.settle();
    this.#unseenWin = opening.isWin ? bet.awardMoney : 0;
    Dues.owe('gold', this.#unseenWin);
    yield* this.booth.open(opening, seconds);
    this.#unseenWin = 0;
    this.node.addChild(opening.isWin ? this.#successBox(bet) : this.#failBox(bet));
  }

  #successBox({ awardMoney }: Bet): Node {
    const collect = () => {
      this.#clearTable(box);
      Dues.pay('gold', awardMoney);
    };
    const box = outcomePanel('successBox', win(short(awardMoney)), [
      textButton('btnSure', '确 定', 'green', collect, BUTTON),
    ]);
    return box;
  }

  /**
   * Half of the stake is rounded down: 1235 gives 617. A video that ends after the panel was
   * closed still pays, and clearing then does nothing, so a new round on the table isn't
   * disturbed.
   */
  #failBox({ refund }: Bet): Node {
    let isRefunded = false;
    const reward = (keep: () => void) => {
      // One loss is refunded once; a further reward is handed back.
      if (isRefunded) return keep();
      isRefunded = true;
      this.#clearTable(box);
      UserManager.addMoney(refund);
    };
    const askRefund = () => offerVideo({ ...VIDEOS.refund, place: this.GameScene, reward });
    const box = outcomePanel('failBox', LOSS, [
      textButton('btnSure', '确 定', 'green', () => this.#clearTable(box), BUTTON),
      videoButton('btnFanQian', '返50%', 'orange', askRefund, BUTTON),
    ]);
    return box;
  }

  #clearTable(result: Node): void {
    // A panel that is already gone must not wipe the ball and bet of the next round.
    if (result.destroyed) return;
    result.destroy();
    this.#ball = undefined;
    this.#bet = undefined;
    this.#isPlaying = false;
    this.booth.reset();
  }

  /**
   * Call this after every change of the count. At 0 the start button gives way to the refill video
   * in the same place.
   */
  #showRounds(): void {
    const left = FREE_ROUNDS.left();
    this.btn_restart.active = left > 0;
    this.btn_ad.active = left <= 0;
    this.leftNums.text = `开始(${left}/${FREE_ROUNDS.full})`;
  }
}
