/*
 * Runs the level in which three girls are dressed from one tray. A piece dropped on its girl calls
 * `putOn`, which dresses her, notes the piece and counts it towards the goal; her last piece also
 * raises the curtain on her visitors. The scissors take another way: they cut the dress out of a
 * curtain and send it to the tray, where it becomes a piece like the others. When the goal is
 * reached, `ending` lets two girls change places.
 */
import { glide, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import type { Mood } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { nod, wave } from '../../../../people/movements/basics';
import { clap, dance } from '../../../../people/movements/feelings';
import { hearts } from '../../../../props/effects/signs';
import { picture } from '../../../../ui/build';
import { sparkle } from '../../../../ui/sparkle';
import { level, type Reactions, TouchLevel, textHints } from '../shared';
import type { Meeting } from './cast';
import { ANSWER, TIP } from './lines';
import { GLITTER_AT, outfitFor, PIECE_NAMES, PIECES, type PieceName } from './pieces';
import icons from './pieces.pictures';
import { dressingRoom } from './scene';
import { sounds } from './sounds';

/** How each girl shows off once she has her whole outfit. */
const DRESSED: Record<Meeting, [Mood, Movement]> = {
  见老公: ['love', wave],
  见闺蜜: ['laughing', dance],
  见父母: ['happy', nod],
};
const [YELLOW, WHITE] = [0xffff00, 0xffffff];

/** Three girls, three meetings, and one heap of clothes. */
class GeXiNvYouScript extends TouchLevel {
  readonly scene = dressingRoom();
  readonly hints = textHints([TIP], [ANSWER]);
  override music = '背景';
  /**
   * `putOn` counts once for each piece, so the level ends with the last one.
   */
  override goal = PIECE_NAMES.length;
  readonly #worn = new Set<PieceName>();

  override reactions: Reactions<this> = {
    ...Object.fromEntries(PIECE_NAMES.map((name) => [name, () => this.putOn(name)])),
    *剪刀() {
      // Both steps are awaited in turn, so the dress doesn't fly before the hole is cut.
      yield* this.cutCurtain();
      yield* this.dressToTray();
    },
  };

  putOn(name: PieceName): void {
    const { girl: meeting, zone, wears } = PIECES[name];
    const { girl } = this.scene.parties[meeting];
    girl.wear(...wears).mood('happy');
    sparkle(girl, GLITTER_AT[zone]);
    // Noted before the check below, or the last piece would never complete an outfit.
    this.#worn.add(name);
    if (outfitFor(meeting).every((piece) => this.#worn.has(piece))) this.#meet(meeting);
    else girl.play(nod);
    // Counted last, so that the final girl has met her visitors before the goal can be reached.
    this.count();
  }

  *cutCurtain(): Script {
    const { snipping, hole } = this.scene;
    show(snipping);
    this.sound('剪纸');
    // Up, across and down again along three sides of the cut. The turns add up to zero (25 - 50 +
    // 25), so the scissors end upright.
    yield tween(snipping)
      .by(0.15, { y: 110, angle: 25 })
      .by(0.15, { x: 76, angle: -50 })
      .by(0.15, { y: -110, angle: 25 })
      .play();
    hide(snipping);
    show(hole);
  }

  *dressToTray(): Script {
    const { tray, cloth } = this.scene;
    const { x, y } = cloth.toWorld();
    // The cloth's position is turned into the tray's own coordinates, so the dress starts on the
    // cloth and flies to 0, 0, the origin of the tray.
    const place = { ...tray.moveNode.fromWorld(x, y), scale: 1.6 };
    const dress = tray.moveNode.addChild(picture('飞来的裙子', icons.连衣裙, place));
    yield tween(dress).delay(0.2).to(0.5, { x: 0, y: 0 }).play();
    // The flying dress is a mere copy; the real piece is the tray's cell, revealed as the copy
    // goes.
    dress.destroy();
    tray.reveal('连衣裙', 0.1);
    const { node } = tray.cell('连衣裙');
    node.tint = YELLOW;
    yield 1;
    // White is the neutral tint and gives the piece its own colours back after a second of yellow.
    node.tint = WHITE;
  }

  /** The two who stood in each other's places change them. */
  override *ending(): Script {
    const { tray, parties } = this.scene;
    const [one, other] = [parties.见父母.girl, parties.见闺蜜.girl];
    this.win(1.5);
    tray.close();
    this.sound('喝彩');
    other.face('right');
    // Not yielded, so both jumps run together and both targets are read before either girl has
    // moved. The heights of 40 and 110 keep them apart as they cross.
    tween(other).jumpTo(0.45, { x: one.x, y: one.y }, 40).start();
    yield tween(one).jumpTo(0.45, { x: other.x, y: other.y }, 110).play();
  }

  /** Her curtain goes up on those whom she has dressed for. */
  #meet(meeting: Meeting): void {
    const { girl, inMind, curtain, visitors } = this.scene.parties[meeting];
    const [mood, movement] = DRESSED[meeting];
    // Comes after the plain happy mood set in `putOn` and replaces it.
    girl.loop(movement).mood(mood);
    hide(inMind);
    this.sound('拉开窗帘');
    glide(curtain, 0.35, { scaleY: 0.08 }, 'quadOut');
    for (const visitor of visitors) {
      show(visitor.loop(clap));
      hearts(visitor, { lasting: true, silent: true, scale: 0.7 });
    }
  }
}

export default level({ script: GeXiNvYouScript, sounds });
