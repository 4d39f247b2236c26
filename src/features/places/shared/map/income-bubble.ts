/*
 * Puts a bubble on the map for each business, which shows the income that has gathered and pays it
 * out at a tap. Amounts stay in the save record; a script here holds only the countdown to its
 * bubble's next showing. The scripts sit on the common parent, not on the bubbles, so that they
 * keep counting while a bubble is hidden.
 */
import { Common5 } from '../../../../core/common5';
import { EventMgr, kpd_Event } from '../../../../core/events';
import { things } from '../../../../core/pictures';
import { User } from '../../../../core/save';
import { Button, Component, type Label, type Node } from '../../../../engine';
import { bobbing } from '../../../../props/idling';
import type { SceneSet } from '../../../../props/set';
import { UserManager } from '../../../../rules';
import { group, labelOf, picture, text } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import art from './signs.pictures';

const FIRST_SECONDS = 1;
const REPEAT_SECONDS = 5;

const CURRENCIES = {
  gold: { icon: things.coin, pay: UserManager.addMoney },
  yuanbao: { icon: things.yuanbao, pay: UserManager.addYuanBao },
};

/** A business whose income gathers until the player fetches it. Its row's index is its slot. */
export interface Income {
  moneyNode: string;
  /** Its key in the save record's pending income. */
  gameTittle: string;
  isBought(): boolean;
  /** The middle of the bubble, in the backdrop's drawing. */
  at: readonly [x: number, y: number];
}

class IncomeBubble extends Component {
  row!: Income;
  /**
   * The row's index, compared with the number that `refreshJianZaoXinXi` carries, so the order of
   * the rows matters.
   */
  slot = 0;
  bubble!: Node;
  shouyiLab!: Label;
  pay = UserManager.addMoney;
  #secondsLeft = FIRST_SECONDS;

  override start(): void {
    EventMgr.onEvent_custom(kpd_Event.refreshJianZaoXinXi, this.#signed, this);
  }

  override update(seconds: number): void {
    if (!this.row.isBought()) return;
    // Also counts while the bubble is visible, which renews its amount every 5 seconds. Example:
    // shown after 1 second and tapped at 3, it returns at 8.
    this.#secondsLeft -= seconds;
    if (this.#secondsLeft <= 0) this.#show();
  }

  clickShouYiMoney(): void {
    const { gameTittle } = this.row;
    const amount = User.getShouYiMoneyCount(gameTittle);
    // The amount has to be read before this line, which empties the record; the payment below uses
    // the copy.
    User.setShouYiMoneyCount(gameTittle, 0);
    this.pay(amount, this.bubble);
    this.bubble.active = false;
    this.#secondsLeft = REPEAT_SECONDS;
  }

  #signed = (slot?: number): void => {
    // Every script hears the event, but only the one with the matching slot reacts, a second later
    // and without waiting for its countdown.
    if (slot === this.slot) this.scheduleOnce(this.#show, FIRST_SECONDS);
  };

  #show = (): void => {
    const amount = User.getShouYiMoneyCount(this.row.gameTittle);
    this.shouyiLab.text = Common5.getNumberChangeHanzi(amount, '1', 1);
    this.bubble.active = true;
    this.#secondsLeft = REPEAT_SECONDS;
  };
}

/** The bubbles over a map's businesses. Add them to the set, where they lie above the buildings. */
export function incomeBubbles(
  set: SceneSet,
  rows: readonly Income[],
  currency: keyof typeof CURRENCIES = 'gold',
): Node {
  const { icon, pay } = CURRENCIES[currency];
  const all = group('自动收益Node', {});
  for (const [slot, row] of rows.entries()) {
    const figure = text(
      'shouyiLab',
      '',
      { x: 21, y: 1 },
      { size: 25, bold: true, color: 0x8a4a10 },
    );
    const purse = group('purse', {}, [
      picture('frame', art.purse, { width: 150 }),
      picture('tail', art.purseTail, { y: -31 }),
      picture('icon', icon, { x: -49, width: 44, height: 44 }),
      figure,
    ]);
    // `set.at` turns the drawing's coordinates into the set's. The bubble starts hidden and first
    // appears through `#show`.
    const place = { ...set.at(...row.at), width: 150, height: 72, active: false };
    // The handler names `script`, which is created further down because it needs the bubble; it is
    // read only at a tap.
    const bubble = group(row.moneyNode, place, [bobbing(purse, 6, 0.8)])
      .with(PopIn)
      .with(Button, { handler: () => script.clickShouYiMoney(), sound: '' });
    const shouyiLab = labelOf(figure);
    const script = all.add(IncomeBubble, { row, slot, bubble, shouyiLab, pay });
    all.addChild(bubble);
  }
  return all;
}
