import { ui } from '../../../../core/pictures';
import { HEIGHT, type Node, tween, type Waitable } from '../../../../engine';
import { fadeIn } from '../../../../kit/visibility';
import { group, picture, text, write } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';

const SCREEN = { width: 1000, height: HEIGHT };
const WORDS = { size: 33, lineHeight: 46, bold: true };
const NOTE = { size: 30, bold: true, color: 0xffffff, outlineWidth: 5, outlineColor: 0x3a2218 };
/** The middle of a card in the place of the strip of clues. */
const OVER_STRIP_Y = -HEIGHT / 2 + 98;

export const darkness = (name: string): Node =>
  picture(name, ui.white, { ...SCREEN, tint: 0x1c1420 });

/** A card for three rows of 16 letters. */
const card = (name: string, words: Node): Node =>
  picture(name, ui.cell, { width: 608, height: 184 }).addChildren(words).with(PopIn, { from: 0.9 });

const wordsOf = (name: string, str = ''): Node =>
  text(name, str, { y: 2, width: 540, height: 144 }, WORDS);

/** What leads into a layer. It fills the screen, so that any tap reaches it. */
export function prologueCard(str: string, scenery: Node): Node {
  const note = text('继续', '点击屏幕继续', { y: -570 }, NOTE);
  tween(note).to(0.7, { opacity: 130 }).to(0.7, { opacity: 255 }).repeat().start();
  const words = card('bar', wordsOf('prologue', str)).set({ y: -430 });
  return group('序幕', SCREEN, [scenery, words, note]);
}

/** The card with a layer's conclusion, and the curtain behind it. */
export class Narration {
  readonly #curtain = darkness('blackCurtain').set({ active: false });
  readonly #words = wordsOf('text');
  readonly #bar = card('bar', this.#words).set({ active: false });
  readonly node = group('narratage', {}, [this.#curtain, this.#bar]);

  darken(): Waitable {
    this.#bar.active = false;
    return fadeIn(this.#curtain, 1);
  }

  show(str: string): void {
    write(this.#words, str);
    this.#bar.set({ active: true, y: this.#curtain.active ? 0 : OVER_STRIP_Y });
  }

  hide(): void {
    this.#curtain.active = this.#bar.active = false;
  }
}
