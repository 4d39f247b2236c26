/*
 * Leads a bought piece through its appraisal. The market hands over the paid piece, and a tap on
 * the button runs one step as a script: rub, uncover, show the card. What the steps have found out
 * is kept in the Appraisal, and the buttons are set from it and from the saved number of
 * appraisals left. Selling or bagging closes the screen, and whatever is then at stake is settled
 * as it goes.
 */
import { Common5 } from '../../../core/common5';
import { User } from '../../../core/save';
import { offerVideo, PrefabManage, screen } from '../../../core/screens';
import { Component, type Node, type Script } from '../../../engine';
import { Stakes } from '../../../rules';
import { textButton, write } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { placeScreen } from '../../../ui/place-screen';
import { forLater } from '../../../ui/pop-in';
import { type AntiqueRecord, RECIPE_BOOK } from './antique-table';
import { Appraisal, FREE_APPRAISALS, STEPS } from './appraisal';
import { Card } from './card';
import { TIPS } from './lines';
import { appraisalSounds } from './sounds';
import { Study } from './study';

type Controls = Record<
  'jiandingBtn' | 'jiandingVideoBtn' | 'maichuTiQianBtn' | 'doubleMaichuBtn' | 'fangRuBeiBaoBtn',
  Node
>;

/** The step after which the piece can be sold early. */
const EARLY_SALE_STEP = 2;
/** The find is seen that long before a tap can put it away. */
const REVEAL_SECONDS = 0.5;
/** Units from the middle at which the two sales stand when both are offered. */
const SALE_X = 146;

/** The appraisal of the piece that was just bought: up to three steps, then a sale or the bag. */
export class Jianding extends Component {
  study!: Study;
  card!: Card;
  controls!: Controls;
  /**
   * Does nothing until the market puts its own callback here.
   */
  whenClosed = () => {};
  /**
   * Holds the recipe book until refreshData brings the paid piece.
   */
  #appraisal = new Appraisal(RECIPE_BOOK);
  #isRubbing = false;
  /** The price or, after the verdict, the piece. */
  #stakes = new Stakes('gold');

  /** Call when the piece has been paid for. */
  refreshData(piece: AntiqueRecord): void {
    // The price is held as gold for as long as there is no verdict.
    this.#stakes.hold(piece.buyPrice);
    this.#appraisal = new Appraisal(piece);
  }

  override onDestroy(): void {
    // Sales and the bag also destroy the node, so every way out passes here.
    this.#stakes.settle();
    this.whenClosed();
  }

  override start(): void {
    // Shows what #appraisal holds now, and refreshData doesn't redraw, so the piece must be set
    // before this runs.
    this.study.piece.show(this.#appraisal.piece);
    this.study.appraiser.react('arrival');
    this.card.show(this.#appraisal);
    this.#showControls();
  }

  jiandingClick(): void {
    // A step is still running, and a second one would overlap it.
    if (this.#isRubbing) return;
    Common5.ReportDY('inLevel', '古玩市场-免费鉴定');
    if (this.#appraisal.beginStep()) this.run(this.#step());
    else PrefabManage.showTextTips(TIPS.appraised);
  }

  VideoClick(): void {
    offerVideo({
      tag: '古玩市场-AD-获取次数',
      reward: (keep) => {
        // If the count is already full, the video would bring nothing, so its reward is kept.
        // Otherwise the count is filled up even when this screen has been closed.
        if (User.getAppraisalIndex() === FREE_APPRAISALS) return keep();
        User.setAppraisalIndex(FREE_APPRAISALS);
        if (!this.destroyed) this.#showControls();
      },
    });
  }

  tiqianMaichuVDClick(): void {
    this.#offerSale('提前卖出', 1, this.controls.maichuTiQianBtn);
  }

  doubleMaichuClick(): void {
    this.#offerSale('翻倍卖出', 2, this.controls.doubleMaichuBtn);
  }

  onBtnFangRuBeiBaoClick(): void {
    this.#appraisal.putInBag();
    this.node.destroy();
  }

  /**
   * One step from rubbing to the new view. The flag is set before the first pause, so taps are
   * shut out from the start.
   */
  *#step(): Script {
    const [appraisal, { controls }] = [this.#appraisal, this];
    this.#isRubbing = true;
    // The day's last appraisal ends the double sale for this piece, even if a video brings more.
    if (User.getAppraisalIndex() === 0) controls.doubleMaichuBtn.active = false;
    // Shows the number left while the rubbing goes on, and moves the sale buttons if one has just
    // gone.
    this.#showControls();
    yield* this.study.rub();
    this.#isRubbing = false;
    // Must come before the verdict is read, as the step may have brought it.
    appraisal.endStep();
    if (appraisal.verdict) {
      // The old stakes are settled before they are replaced, because onDestroy reaches just the
      // current ones. From here on one piece of the found kind is held in place of the price.
      this.#stakes.settle();
      this.#stakes = new Stakes(appraisal.verdict.goodId);
      this.#stakes.hold(1);
    }
    this.study.uncover(appraisal);
    this.card.show(appraisal);
    // True after exactly two steps: the button is hidden after the first, shown after the second
    // and hidden again after the third.
    controls.maichuTiQianBtn.active = appraisal.jiandingChishu === EARLY_SALE_STEP;
    // Comes after the early sale has been switched, since the positions depend on which sales are
    // active.
    this.#showControls();
    if (!appraisal.verdict) return;
    yield REVEAL_SECONDS;
    controls.fangRuBeiBaoBtn.active = true;
  }

  #showControls(): void {
    const { verdict, jiandingChishu } = this.#appraisal;
    const { jiandingBtn, jiandingVideoBtn } = this.controls;
    const { maichuTiQianBtn: early, doubleMaichuBtn: double } = this.controls;
    const left = User.getAppraisalIndex();
    write(jiandingBtn.child('caption'), `鉴定 ${left}/${FREE_APPRAISALS}`);
    // This button and the video button share one place, and their conditions exclude each other:
    // with 2 left the appraisal shows, with 0 left and a step still to do the video shows. After a
    // verdict both are gone and the bag takes the place.
    jiandingBtn.active = !verdict && left > 0;
    jiandingVideoBtn.active = !verdict && left <= 0 && jiandingChishu < STEPS;
    // With both sales active they stand at -146 and 146. A single one moves to the middle.
    early.x = double.active ? -SALE_X : 0;
    double.x = early.active ? SALE_X : 0;
  }

  #offerSale(action: string, times: number, button: Node): void {
    offerVideo({
      tag: `古玩市场-AD-${action}`,
      reward: (keep) => {
        // The player may have closed the screen during the video, so the button is passed just
        // while it exists. If the piece can't be sold, the reward is kept for later. The screen is
        // closed in either case.
        if (!this.#appraisal.sell(times, this.destroyed ? undefined : button)) keep();
        this.node.destroy();
      },
    });
  }
}

function build(): Node {
  const study = new Study();
  const card = new Card({ y: -342 });
  // The appraisal, video and bag buttons share the lower place, and the two sales share the row
  // 100 above it.
  const [main, sale] = [
    { y: -604, width: 340 },
    { y: -504, width: 260 },
  ];
  // The early sale starts inactive and the double sale active, so at first the double one stands
  // alone in the middle.
  const controls: Controls = {
    jiandingBtn: textButton('jiandingBtn', '鉴定', 'green', () => script.jiandingClick(), main),
    jiandingVideoBtn: videoButton(
      'jiandingVideoBtn',
      '获取次数',
      'green',
      () => script.VideoClick(),
      main,
    ),
    fangRuBeiBaoBtn: forLater(
      textButton(
        'fangRuBeiBaoBtn',
        '放入背包',
        'green',
        () => script.onBtnFangRuBeiBaoClick(),
        main,
      ),
    ),
    maichuTiQianBtn: videoButton(
      'maichuTiQianBtn',
      '提前卖出',
      'blue',
      () => script.tiqianMaichuVDClick(),
      { ...sale, active: false },
    ),
    doubleMaichuBtn: videoButton(
      'doubleMaichuBtn',
      '翻倍卖出',
      'orange',
      () => script.doubleMaichuClick(),
      sale,
    ),
  };
  // Adds every button of the record, so a new control needs no further line here.
  const root = placeScreen('jiandingLayer', study.set, card.node, ...Object.values(controls));
  const script = root.add(Jianding, { study, card, controls });
  return root;
}

export default screen({ build, script: Jianding, sounds: appraisalSounds });
