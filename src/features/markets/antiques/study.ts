/*
 * Stages the appraisal of an antique. Study builds its set once, with the hero and the appraiser
 * on either side of the table, and gathers the piece, cloth, crumbs and seal in one felt group.
 * The caller plays rub as a script and hands the result of a step to uncover, which drops the
 * earth, cleans the piece and chooses the reactions. A verdict then leads to the celebration or
 * the exposure, and both work on the same piece body and felt.
 */
import { Common5 } from '../../../core/common5';
import { glide, type Picture, type Script, tween } from '../../../engine';
import { HERO_IN_VEST } from '../../../people/cast';
import { held, type Look } from '../../../people/look';
import { cry, idle, nod, point, shakeHead, talk } from '../../../people/movements/basics';
import { wipe } from '../../../people/movements/chores';
import { cheer, fidget, think } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { glasses } from '../../../people/wardrobe/accessories';
import { robe } from '../../../people/wardrobe/ancient';
import { GREY_HAIR } from '../../../people/wardrobe/basics';
import { longBeard, topknot } from '../../../people/wardrobe/hair';
import { smoke } from '../../../props/effects/clouds';
import { sceneSet } from '../../../props/set';
import { effects } from '../../../sound';
import { group, picture, redraw } from '../../../ui/build';
import { iconOf } from '../../../ui/good-icon';
import { sparkle } from '../../../ui/sparkle';
import { AboveBubbles } from '../../../ui/speech-bubble';
import { host } from '../shared/host';
import { type Appraisal, STEPS, type Verdict } from './appraisal';
import { APPRAISER } from './lines';
import { PieceView } from './piece';
import { crumbling, rubbing } from './sounds';
import art from './study.pictures';

const OLD_MASTER: Look = {
  age: 'old',
  wears: [topknot(GREY_HAIR), longBeard(GREY_HAIR), glasses(), robe('#4a6c9c'), held(art.lens)],
};

// In the backdrop's drawing.
const TABLE_TOP = 640;
const PIECE = { x: 500, y: 846 };
/** From the foot of the piece. */
const CLOTH_REST = { x: 222, y: 60 };
const DEBRIS = [art.suixie1, art.suixie2, art.suixie3];
/** Smaller than an antique: the icon of a good would blur. */
const RECIPE = { width: 220, height: 220, y: 100 };
const DULL = 0xc0c4cc;

/** The appraiser's study: the piece on his table, between him and the hero. */
export class Study {
  readonly set = sceneSet('study', art.study);
  readonly piece = new PieceView('iconNode', {});
  readonly hero = person('男主', HERO_IN_VEST, { scale: 1.3 });
  readonly appraiser = host(person('鉴定师', OLD_MASTER, { scale: 1.3 }).face('left'), {
    bundle: 'huxingongyuan',
    lines: APPRAISER,
    acting: {
      arrival: ['neutral', talk],
      firstStep: ['happy', nod],
      cheaper: ['sad', shakeHead],
      secondStep: ['sly', point],
      genuine: ['shocked', point],
      fake: ['disgusted', shakeHead],
      recipe: ['love', nod],
    },
    waiting: idle,
    pastime: think,
  });
  /**
   * Order 2 puts the cloth above the crumbs, which are added without an order, and below the seal
   * at 3.
   */
  readonly #cloth = picture('mabu', art.cloth, { ...CLOTH_REST, order: 2 });
  /** What lies on the felt. */
  readonly #felt = group('felt', {}, [this.piece.node, this.#cloth]);

  constructor() {
    const { set, appraiser } = this;
    set.put(this.hero, 330, 770);
    const master = set.put(appraiser.doll, 690, 772);
    // The table is placed with the master that put returned, and the felt with the table, so these
    // calls have to stay in this order.
    const table = set.put(picture('table', art.table, { anchorY: 1 }), 500, TABLE_TOP, master);
    set.put(this.#felt, PIECE.x, PIECE.y, table);
    // His bubble keeps off the piece and its card.
    set.area('noBubbles', 190, 540, 620, 790).add(AboveBubbles);
    set.addChild(appraiser.bubbles);
  }

  /** The cloth rubs the piece and goes back. */
  *rub(): Script {
    const { appraiser } = this;
    appraiser.hush();
    appraiser.doll.mood('determined').loop(wipe);
    this.hero.mood('worried').loop(fidget);
    Common5.playRecipe(rubbing);
    // The moves are queued here and played at the yield. The strokes alternate between x -80 and
    // 80 while y falls from 164 to 56 in steps of 36, and the whole run takes 0.2 + 4 × 0.24 =
    // 1.16 seconds.
    const cloth = tween(this.#cloth).to(0.2, { x: 80, y: 200 }, 'quadOut');
    for (let stroke = 1; stroke <= 4; stroke++) {
      const side = stroke % 2 ? -1 : 1;
      cloth.to(0.24, { x: side * 80, y: 200 - stroke * 36, angle: side * -20 }, 'sineInOut');
    }
    yield cloth.play();
    // Not yielded, so the script ends without waiting for the cloth to be back.
    glide(this.#cloth, 0.2, { ...CLOTH_REST, angle: 0 });
  }

  /** The earth of the last step falls off, and shows what was under it. */
  uncover({ piece, price, verdict, jiandingChishu: step }: Appraisal): void {
    Common5.playRecipe(crumbling);
    smoke(this.#felt, { x: 0, y: 70, colour: '#d8b888', silent: true });
    // The step has to be 1 to 3, as the cast would hide a missing picture. Crumbs of earlier steps
    // stay on the felt.
    this.#felt.addChild(picture(`suixie${step}`, DEBRIS[step - 1] as Picture, { y: -10 }));
    // A verdict may come before the last step, and the piece is then cleaned to STEPS at once.
    this.piece.cleanTo(verdict ? STEPS : step);
    const isCheaper = price < piece.buyPrice;
    const remark = step === 1 ? 'firstStep' : 'secondStep';
    // A verdict outranks the price, and a fall in price outranks the ordinary remark. At step 2
    // without a verdict, a price of 80 for a piece bought at 100 plays cheaper, not secondStep.
    this.appraiser.react(verdict?.kind ?? (isCheaper ? 'cheaper' : remark));
    // A cheaper piece without a verdict matches none of these branches, so the hero stays as he
    // was, worried and fidgeting after rub.
    if (verdict?.kind === 'fake') this.#expose();
    else if (verdict) this.#celebrate(verdict);
    else if (!isCheaper) this.hero.mood('happy').loop(idle);
  }

  #celebrate({ kind, goodId }: Verdict): void {
    const { body } = this.piece;
    // Fakes have gone to #expose, so what is not genuine here is a recipe, and the icon of its
    // good replaces the drawing of the piece.
    if (kind === 'genuine') this.#stamp(art.genuine);
    else redraw(body.set(RECIPE), iconOf(goodId));
    // The body's height is read after a recipe has moved it, so that the rays centre on its new
    // place.
    const rays = picture('rays', art.rays, { y: body.y, scale: 0, opacity: 150, order: -1 });
    glide(this.#felt.addChild(rays), 0.4, { scale: 1.5 }, 'backOut');
    tween(rays).by(12, { angle: -360 }).repeat().start();
    sparkle(body);
    Common5.playRecipe(effects.success);
    this.hero.mood('laughing').loop(cheer);
  }

  #expose(): void {
    const { body } = this.piece;
    glide(body.set({ tint: DULL }), 0.3, { angle: 9 }, 'backOut');
    this.#stamp(art.fake);
    Common5.playRecipe(effects.failure);
    this.hero.loop(cry);
  }

  #stamp(seal: Picture): void {
    const node = picture('seal', seal, {
      x: -170,
      y: 50,
      angle: 14,
      scale: 2.4,
      opacity: 0,
      order: 3,
    });
    // The seal comes down from 2.4 times its size, and the sound waits for the landing after 0.22
    // seconds.
    tween(this.#felt.addChild(node))
      .to(0.22, { scale: 1, opacity: 255 }, 'quadIn')
      .call(() => Common5.playRecipe(effects.hit))
      .start();
  }
}
