/*
 * Runs the palace draw: goods are drawn as soon as a turn starts, the hall plays the unveiling,
 * and the award opens when the veil flies. The builder at the end makes the hall, arrows and
 * buttons and hands them to the component. Page turns come back through the page view's onTurn,
 * which refreshes the arrows and the stage.
 */
import { screen } from '../../../core/screens';
import type { Node, Script } from '../../../engine';
import type { DrawEntry } from '../../../rules';
import { group, textButton } from '../../../ui/build';
import { beckoning, videoButton } from '../../../ui/buttons';
import { pageArrows } from '../../../ui/page-arrows';
import { clicking, DRAW_PLACES, DrawGame, drawScreen, useGo } from '../shared';
import { withOrderedOperas } from './rules';
import { Hall } from './scene';

const PLACE = DRAW_PLACES.palace;
const GOODS_PER_TURN = 3;
const PAGING_SECONDS = 0.6;
const BUTTON = { width: 320 };

/** The palace: a tablet is turned, a beauty unveils, and her gifts follow. One turn a day is free. */
export class JiaLiGong extends DrawGame {
  readonly place = PLACE;
  hall!: Hall;
  arrows!: ReturnType<typeof pageArrows>;
  btnFree!: Node;
  btnAD!: Node;

  override start(): void {
    super.start();
    this.hall.pageView.onTurn = () => this.socrllPageEvent();
    // Called once by hand, so that the arrows and the raised tablet match the opening page before
    // any page is turned.
    this.socrllPageEvent();
    this.#showButtons();
    // This comes last because present() hides the speech bubbles and would wipe out the greeting.
    this.hall.greet();
  }

  socrllPageEvent(): void {
    this.arrows.refresh();
    this.hall.present();
  }

  btnFreeClick(): void {
    if (useGo(PLACE.goes)) this.run(this.#turn(false));
    this.#showButtons();
  }

  btnADClick(): void {
    this.video(PLACE.videos.turn, () => {
      // The reward can arrive after the screen is destroyed. No script is started then: the goods
      // are drawn and given at once, without the show.
      if (this.destroyed) this.#give(this.draw(GOODS_PER_TURN, true));
      else this.run(this.#turn(true));
    });
  }

  #showButtons(): void {
    this.btnFree.active = PLACE.goes.left() > 0;
    // The two buttons share one place in the player's eyes: the video turn shows just when no free
    // go is left.
    this.btnAD.active = !this.btnFree.active;
  }

  /** Turns don't wait for each other: each brings its own reward. */
  *#turn(isVideo: boolean): Script {
    const { unveil, untilVeiled } = PLACE.seconds;
    const drawn = this.draw(GOODS_PER_TURN, isVideo);
    // The performance runs as a script of its own, so the award below waits for the unveiling and
    // not for the veil's return.
    this.run(this.hall.perform(unveil + untilVeiled));
    yield unveil;
    this.#give(drawn);
  }

  /** A task's good counts as drawn even when an opera has taken its line. */
  #give(drawn: DrawEntry[]): void {
    this.award(withOrderedOperas(drawn), drawn);
  }
}

function jiaLiGong(): Node {
  const hall = new Hall();
  const arrows = pageArrows(hall.pageView, { x: 250, y: 40 }, [PAGING_SECONDS, PAGING_SECONDS]);
  // The handlers name script before it is assigned below. That works because they read it on a
  // click, after the builder has finished.
  const btnFree = textButton('btnFree', '翻牌子', 'green', () => script.btnFreeClick(), BUTTON);
  const btnAD = videoButton('btnAD', '翻牌子', 'orange', () => script.btnADClick(), BUTTON);
  const buttons = group('buttons', { y: -556 }, [
    beckoning(clicking(PLACE, btnFree)),
    clicking(PLACE, btnAD),
  ]);
  const root = drawScreen('JiaLiGong', PLACE, hall.set, arrows.node, buttons);
  const script = root.add(JiaLiGong, { hall, arrows, btnFree, btnAD });
  return root;
}

export default screen({ build: jiaLiGong, script: JiaLiGong });
