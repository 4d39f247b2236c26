/*
 * Builds the market scene with its keeper, his table and six slots, and turns a finished tap on a
 * slot into a call with that slot's index. It decides nothing about buying: the owner passes in
 * the callback and fills the slots through show. Position, picture and price of a slot belong
 * together here, while what is on sale comes from the saved offer.
 */
import { Common5 } from '../../../core/common5';
import { type Node, stopTweens, tween } from '../../../engine';
import type { Look } from '../../../people/look';
import { talk } from '../../../people/movements/basics';
import { person } from '../../../people/person';
import { goldChain, sunglasses } from '../../../people/wardrobe/accessories';
import { robe } from '../../../people/wardrobe/ancient';
import { slickHair } from '../../../people/wardrobe/basics';
import { moustache } from '../../../people/wardrobe/hair';
import { fan } from '../../../people/wardrobe/things';
import { sceneSet } from '../../../props/set';
import { group, picture, text, write } from '../../../ui/build';
import { AboveBubbles, SpeechBubble, speechBubble } from '../../../ui/speech-bubble';
import type { AntiqueRecord } from './antique-table';
import { PITCH } from './lines';
import { SLOTS } from './offer';
import { PieceView } from './piece';
import art from './stall.pictures';

const KEEPER: Look = {
  body: 'fat',
  mood: 'sly',
  wears: [slickHair(), moustache(), sunglasses(), robe('#9a4a9c', '#f0c060'), goldChain(), fan()],
};

const COLUMNS = 3;
/**
 * The distance from slot to slot as well as the area of one. It matches the mats drawn on the
 * table, 196 and 250 apart.
 */
const SLOT = { width: 196, height: 250 };
// In the backdrop's drawing.
const TABLE_TOP = 620;
/**
 * The table's top edge at 620 plus the 180 at which the pieces stand in its drawing.
 */
const FIRST_ROW = 800;
/** Of a piece, and while a finger is on it. */
const SCALE = { resting: 0.7, touched: 0.75 };
/** How the bubble of the pitch comes, stays and goes. */
const PITCH_SECONDS = { growing: 1, held: 5, shrinking: 0.1 };

/** A mat on the table, with a piece and its price. */
class Slot {
  readonly node: Node;
  readonly #piece = new PieceView('piece', { scale: 0.86 });
  readonly #price = text(
    'priceLab',
    '',
    { x: 18, width: 120, height: 40 },
    { size: 28, bold: true },
  );

  /**
   * The scale for touch sits on a group around the piece, so it does not disturb the tweens that
   * arrive runs on the piece's own node. The tag stays outside and keeps its size.
   */
  constructor(name: string, onTap: () => void) {
    const tag = picture('priceTag', art.priceTag, { y: -54 }).addChildren(this.#price);
    const guwan = group('guwan', { scale: SCALE.resting }, [this.#piece.node]);
    const rest = () => guwan.set({ scale: SCALE.resting });
    this.node = group(name, { ...SLOT, anchorY: 0.32 }, [guwan, tag]);
    this.node.onTouch('start', () => guwan.set({ scale: SCALE.touched }));
    this.node.onTouch('cancel', rest);
    // The piece goes back to its resting size before the callback, which may open something over
    // the stall. A cancelled touch also resets the size but does not count as a tap.
    this.node.onTouch('end', () => {
      Common5.playEffect('sound/按键点击');
      rest();
      onTap();
    });
  }

  show(piece: AntiqueRecord | undefined): void {
    // An empty slot is hidden whole, with its tag, and so cannot be tapped.
    this.node.active = piece !== undefined;
    if (!piece) return;
    this.#piece.show(piece);
    write(this.#price, Common5.getNumberChangeHanzi(piece.buyPrice));
  }

  /** The piece drops onto its mat. */
  arrive(delay: number): void {
    const { node } = this.#piece;
    // An arrival that is still running would pull at the same position and opacity as the new one.
    stopTweens(node);
    // The start values are set before the delay, so the piece is invisible while it waits for its
    // turn.
    tween(node.set({ y: 70, opacity: 0 }))
      .delay(delay)
      .to(0.14, { y: 0, opacity: 255 }, 'quadIn')
      .jumpTo(0.18, { x: 0, y: 0 }, 12)
      .start();
  }
}

/** The keeper under the archway, behind his table. */
export class Stall {
  readonly set = sceneSet('market', art.market);
  readonly keeper = person('摊主', KEEPER, { scale: 1.4 }).face('left').loop(talk);
  readonly slots: Slot[];
  readonly #bubble = speechBubble(0, this.keeper);

  constructor(onSlot: (index: number) => void) {
    const { set } = this;
    this.slots = Array.from(
      { length: SLOTS },
      (_, index) => new Slot(`slot${index}`, () => onSlot(index)),
    );
    // Columns are counted from the middle one and rows go down. Index 5 gives column 2 and row 1,
    // so x = 196 and y = -250.
    const views = this.slots.map(({ node }, index) =>
      node.set({
        x: ((index % COLUMNS) - 1) * SLOT.width,
        y: -Math.floor(index / COLUMNS) * SLOT.height,
      }),
    );
    // He stands at y = 780, lower than the table's edge at 620, so the table has to cover his
    // legs.
    set.put(this.keeper, 620, 780);
    const table = set.put(picture('table', art.table, { anchorY: 1 }), 500, TABLE_TOP, this.keeper);
    set.put(group('layoutView', {}, views), 500, FIRST_ROW, table);
    // His bubble keeps off the sign and the pieces.
    set.area('noBubbles', 190, 100, 620, 185).add(AboveBubbles);
    set.area('noBubbles', 190, TABLE_TOP, 620, 700).add(AboveBubbles);
    set.addChild(this.#bubble);
  }

  /** The keeper cries his wares, again and again. Only the first time is heard. */
  hawk(): void {
    const bubble = this.#bubble.get(SpeechBubble) as SpeechBubble;
    Common5.playEffectCustom('huxingongyuan', `sound/${PITCH}`);
    bubble.growSeconds = PITCH_SECONDS.growing;
    bubble.shrinkSeconds = PITCH_SECONDS.shrinking;
    // The function hands itself to say as the callback, which makes the pitch repeat. The sound is
    // played outside it, and the timings are set before the first call.
    const pitch = () => bubble.say(PITCH, PITCH_SECONDS.held, pitch);
    pitch();
  }
}
