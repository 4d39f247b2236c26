import { Common5 } from '../../../../core/common5';
import { ui } from '../../../../core/pictures';
import {
  Ending,
  glide,
  type Node,
  type Picture,
  Sprite,
  tween,
  type Waitable,
} from '../../../../engine';
import { CccGame } from '../../../../kit/binders/ccc-game';
import { group, picture, text } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { unasked } from '../../../../ui/popup';

export interface Choice {
  name: string;
  icon: Picture;
}

const ROW = { y: -530, width: 588, height: 214, gap: 12 };
const CAPTION = { size: 30, bold: true, color: 0x4a2c1a };
const FLIGHT_SECONDS = 0.4;
/** How far cards that can't be tapped yet lie below their place, in units. */
const RESTING_DEPTH = 96;

/** A row of picture cards, "choose1" at the left, of which one can be tapped. */
export class ChoicePanel {
  readonly node = group('chooseLayer', { y: ROW.y });
  /** The position of each card that was tapped, from 0, in their order. */
  readonly picks: number[] = [];
  #row: Node | undefined;

  /** Shows the cards. The first tap takes them all away, and ends the wait. */
  offer(choices: readonly Choice[]): Waitable {
    const picked = new Ending();
    const step = (ROW.width + ROW.gap) / choices.length;
    const row = this.node.addChild(unasked(group('chooseContent', {}))).with(PopIn, { from: 0.85 });
    this.#row = row;
    choices.forEach(({ name, icon }, position) => {
      const x = (position - (choices.length - 1) / 2) * step;
      const place = { x, width: step - ROW.gap, height: ROW.height };
      const card = row
        .addChild(picture(`choose${position + 1}`, ui.panel, place))
        .addChildren(picture('icon', icon, { y: 26 }), text('name', name, { y: -62 }, CAPTION));
      CccGame.onNodeTouchMoreClickEvent(card, false).setCompleteListener(() => {
        this.picks.push(position);
        this.#lift(card.child('icon').set({ x }));
        row.destroy();
        picked.reach();
      });
    });
    return picked.wait;
  }

  /** Has the offered cards lie low and without colour, while the level keeps touches off. */
  rest(): void {
    this.#row?.set({ y: -RESTING_DEPTH });
    this.#drain(true);
  }

  /** The cards rise: now they can be tapped. */
  wake(): void {
    if (!this.#row) return;
    this.#drain(false);
    Common5.playEffect('滑动');
    glide(this.#row, 0.35, { y: 0 }, 'backOut');
  }

  get lastPick(): number {
    return this.picks[this.picks.length - 1] ?? 0;
  }

  /** The picture of the picked card stays behind. This flies it to somebody, where it vanishes. */
  handTo(who: Node): Waitable {
    const icon = this.node.child('icon');
    const { x, y } = who.toWorld(0, who.height / 2);
    const arrival = tween(icon)
      .jumpTo(FLIGHT_SECONDS, this.node.fromWorld(x, y), 90)
      .to(0.1, { scale: 0 })
      .play();
    arrival(() => icon.destroy());
    return arrival;
  }

  #drain(isGrey: boolean): void {
    for (const card of this.#row?.children ?? []) {
      for (const node of [card, card.child('icon')]) (node.get(Sprite) as Sprite).grey = isGrey;
    }
  }

  #lift(icon: Node): void {
    icon.setParent(this.node);
    tween(icon).by(0.2, { y: 30, scale: 0.3 }, 'backOut').start();
  }
}
