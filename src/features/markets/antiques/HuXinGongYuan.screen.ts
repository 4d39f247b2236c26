/*
 * Runs the antique market, from the pieces on the stall to the paid appraisal. A tap on a slot
 * checks the piece and the money, then opens the popup that asks for consent. Agreeing loads the
 * appraisal, and the purchase is made in the callback that receives the loaded screen. The offer
 * itself is kept outside this class, so the view is refreshed after each change to it. One busy
 * flag covers both openings.
 */
import { Common5 } from '../../../core/common5';
import { GameBase, GameType, offerVideo, PrefabManage, screen } from '../../../core/screens';
import type { Node } from '../../../engine';
import { laugh, shakeHead } from '../../../people/movements/basics';
import { UserManager } from '../../../rules';
import { effects } from '../../../sound';
import { videoButton } from '../../../ui/buttons';
import { placeScreen } from '../../../ui/place-screen';
import { unasked } from '../../../ui/popup';
import type { AntiqueRecord } from './antique-table';
import { TIPS } from './lines';
import { buy, drawOffer, needsOffer, onSale } from './offer';
import { stallSounds } from './sounds';
import { Stall } from './stall';

/** The antique market: six pieces a day, and six more for each video. */
export class Wancheng extends GameBase {
  stall!: Stall;
  videoBtn!: Node;
  /** While the popup or the appraisal loads. */
  #isBusy = false;

  override start(): void {
    this.stall.hawk();
    // Has to come before the view is refreshed, which shows what is on offer.
    if (needsOffer()) drawOffer();
    this.refreshView();
  }

  refreshView(): void {
    for (const [index, slot] of this.stall.slots.entries()) slot.show(onSale(index));
  }

  onSlotClick(slot: number): void {
    // Nothing is returned for a slot without a piece on sale, and the tap is then ignored.
    const piece = onSale(slot);
    if (!piece || this.#isBusy) return;
    // Having exactly the price is enough.
    if (UserManager.getCurMoney() < piece.buyPrice) {
      PrefabManage.showTextTips(TIPS.poor);
      this.stall.keeper.play(shakeHead);
      return;
    }
    // The flag is set while the arguments are worked out, so a second tap during loading is
    // dropped. The callback given to setData runs later, when the player agrees.
    PrefabManage.open(GameType.HuXinGouMai, this.#busyOpening(), (popup) =>
      popup.setData(piece, () => this.jiandingLayerShow(slot, piece)),
    );
  }

  /** The piece is paid only when the appraisal is there: after a failed load it is still on sale. */
  jiandingLayerShow(slot: number, piece: AntiqueRecord): void {
    PrefabManage.open(GameType.HuXinJianDing, this.#busyOpening(), (appraisal, root) => {
      // The purchase can still be refused here, and then the appraisal is closed without having
      // been given the piece.
      if (buy(slot, piece)) appraisal.refreshData(piece);
      else root.destroy();
      // It lies where the buttons of the appraisal were.
      appraisal.whenClosed = () => unasked(this.videoBtn);
      this.refreshView();
    });
  }

  videoBtnClick(): void {
    offerVideo({
      tag: '古玩市场-AD-刷新古董',
      name: '古玩市场刷新古董',
      place: this.GameScene,
      reward: () => {
        // Done even if the player has left the market meanwhile, so the video's reward isn't lost.
        // Laying out needs the screen and is skipped then.
        drawOffer();
        if (!this.destroyed) this.#layOut();
      },
    });
  }

  #layOut(): void {
    this.refreshView();
    Common5.playRecipe(effects.swoosh);
    this.stall.keeper.play(laugh);
    // The slots follow one another: the first at once, the sixth after 5 * 0.08 = 0.4.
    for (const [index, slot] of this.stall.slots.entries()) slot.arrive(index * 0.08);
  }

  /**
   * Calling this already marks the screen as busy, so its result must go to an opening that calls
   * whenOver. Otherwise slot taps would stay ignored.
   */
  #busyOpening() {
    this.#isBusy = true;
    const whenOver = () => {
      this.#isBusy = false;
    };
    return { owner: this, whenOver };
  }
}

function build(): Node {
  // The handlers name script before it is assigned. That works because they run on a tap, after
  // build has finished.
  const stall = new Stall((slot) => script.onSlotClick(slot));
  const at = { y: -592, width: 320 };
  const refresh = videoButton('videoBtn', '刷新古董', 'orange', () => script.videoBtnClick(), at);
  const root = placeScreen('huxingongyuanLayer', stall.set, refresh);
  const script = root.add(Wancheng, { stall, videoBtn: refresh });
  return root;
}

export default screen({ build, script: Wancheng, sounds: stallSounds });
