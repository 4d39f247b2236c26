/*
 * Shows the dealer beside her cart and lets her answer what happens to the order. `setUp` turns
 * the order into a view, a look and a set of lines; `react` then turns an occasion into a mood, a
 * movement and a spoken line. `setUp` has to come first, or she speaks the default lines before
 * the default view.
 */
import { Component, type Label, type Node, type Picture, tween } from '../../../engine';
import { ANCIENT, WINTER } from '../../../people/cast';
import type { Look, Mood } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { point, shakeHead, wave } from '../../../people/movements/basics';
import { sigh, stamp, startle, think } from '../../../people/movements/feelings';
import { type Person, person } from '../../../people/person';
import { DEALER_AREAS, type Order } from '../../../rules';
import { group, labelOf, picture, redraw, text } from '../../../ui/build';
import { showQiPao, speechBubbles } from '../../../ui/speech-bubble';
import carts from './carts.pictures';
import { CHU_LI, CHU_LIANG, type Lines, type Occasion } from './lines';
import art from './pictures';

interface Pitch {
  view: Picture;
  dealer: Look;
  lines: Lines;
}

/** Where the cart stands for an order, and who keeps it: for one order her sister stands in. */
function pitchFor({ areaIndex, isYuanBaoJieSuan }: Order): Pitch {
  // Checked before the area, so an order paid in yuanbao gets the ancient view wherever it comes
  // from.
  if (isYuanBaoJieSuan) return { view: carts.ancient, dealer: ANCIENT.MERCHANT, lines: CHU_LIANG };
  if (DEALER_AREAS[areaIndex] === '顾氏水产2') {
    return { view: carts.river, dealer: WINTER.MERCHANTS_SISTER, lines: CHU_LI };
  }
  return { view: carts.town, dealer: WINTER.MERCHANT, lines: CHU_LIANG };
}

/**
 * The `Record` type makes the compiler ask for an entry here when an occasion is added.
 */
const ACTS: Record<Occasion, [Mood, Movement]> = {
  greeting: ['neutral', wave],
  ready: ['happy', point],
  lacking: ['cross', shakeHead],
  raised: ['worried', sigh],
  atTop: ['angry', stamp],
  better: ['shocked', startle],
  same: ['smug', think],
};

/** The upper half of the dealer's screen: she and her cart. */
export class Cart extends Component {
  dealer!: Person;
  /** Where her money comes from. */
  purse!: Node;
  title!: Label;
  qiPao!: Node;
  #lines = CHU_LIANG;

  /**
   * Changes the existing nodes in place, so the bubbles and the purse stay valid. An area named
   * 秦王陵2 gets the title 秦王陵·贰, and an index without an area leaves the title empty.
   */
  setUp(order: Order): void {
    const { view, dealer, lines } = pitchFor(order);
    redraw(this.node, view);
    this.dealer.become(dealer);
    this.#lines = lines;
    // A second order from an area has a number after its name.
    this.title.text = (DEALER_AREAS[order.areaIndex] ?? '').replace('2', '·贰');
  }

  react(occasion: Occasion): void {
    const [mood, movement] = ACTS[occasion];
    // The text is also the name of the sound, so rewording a line changes which sound is asked
    // for.
    const str = this.#lines[occasion];
    this.dealer.mood(mood).play(movement);
    const line = { str, qiPaoPos: 0, effectUrl: `sound/${str}` };
    showQiPao('GameRes', this.qiPao, line, () => this.dealer.mood('neutral'));
  }
}

/**
 * The look and the view given here are placeholders until `setUp` replaces them.
 */
export function cart(): Cart {
  const dealer = person('商人', WINTER.MERCHANT, { x: 190, y: 36, scale: 1.1 }).face('left');
  const title = text(
    'tittleSpr',
    '',
    { x: -98, y: 170 },
    { size: 42, bold: true, color: 0x8c231d },
  );
  // Anchored at its top edge, so that it swings like something hung up.
  const pennant = picture('pennant', art.pennant, { x: 14, y: 388, anchorY: 1 });
  // The first swing starts upright; after that it goes between -6 and 6 degrees.
  tween(pennant)
    .to(1.2, { angle: 6 }, 'sineInOut')
    .to(1.2, { angle: -6 }, 'sineInOut')
    .repeat()
    .start();
  // An empty node: just the point from which the screen lets money or gold fly.
  const purse = group('purse', { x: 70, y: 200 });
  const qiPao = speechBubbles(dealer);
  return picture('diTuNode', carts.town)
    .addChildren(pennant, title, dealer, purse, qiPao)
    .add(Cart, { dealer, purse, title: labelOf(title), qiPao });
}
