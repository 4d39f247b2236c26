/*
 * Draws the room of a tile level and turns the course of the game into the faces and movements of
 * two figures. They are made once for each Study; `around` seats them in the scene, and the other
 * methods then change those same two. A mood or loop stays until a later call replaces it.
 */
import { ui } from '../../../core/pictures';
import { ExitRoom } from '../../../core/screens';
import { Blocker, Fasten, HEIGHT, Node } from '../../../engine';
import { idle, nod, shakeHead } from '../../../people/movements/basics';
import { cheer, clap, shiver, sigh, startle } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { group, picture, text } from '../../../ui/build';
import { PUPIL, TUTOR } from './cast';
import art from './pictures';
import { IQ_REWARD } from './rules/levels';
import backdrops from './study.pictures';

const TITLE = { size: 30, bold: true, color: 0xffe9a0 };
/** With so many tiles in the tray, the pupil begins to tremble. */
const CROWDED = 8;

/** The crown prince's study, where the tutor examines the hero. */
export class Study {
  readonly #pupil = person('男主', PUPIL, { x: -247, y: 278, scale: 0.75 }).mood('determined');
  readonly #tutor = person('太傅', TUTOR, { x: 246, y: 290, scale: 0.75 }).face(this.#pupil);

  /** The root node of a level, with these things on the desk and before the wall. */
  around(name: string, ...content: (Node | undefined)[]): Node {
    // The wall hangs from the top edge and the desk stands on the bottom one. The desk follows the
    // figures, so that it is drawn over them.
    const room = group('study', {}, [
      picture('wall', backdrops.wall, { y: HEIGHT / 2, anchorY: 1 }),
      this.#pupil,
      this.#tutor,
      picture('desk', backdrops.desk, { y: -HEIGHT / 2, anchorY: 0 }),
    ]);
    const title = picture('plaque', art.plaque, { y: 612, width: 424 }).addChildren(
      text('title', `成功过关储君宫，智商值+${IQ_REWARD}`, {}, TITLE),
    );
    const exit = picture('exitRoom', ui.back).with(Fasten, { left: 14, top: 18 }).with(ExitRoom);
    // The level's content comes after the room, and the exit comes last, so that nothing in the
    // level covers it.
    return new Node(name)
      .set({ width: 1000, height: HEIGHT, opaque: true })
      .with(Blocker)
      .addChildren(room, title, ...content, exit);
  }

  watchTray(tiles: number): void {
    // Seven tiles leave the pupil calm and eight make him shiver. Both cases set everything, so a
    // tray that empties calms him again.
    const isCrowded = tiles >= CROWDED;
    this.#pupil.mood(isCrowded ? 'scared' : 'determined').loop(isCrowded ? shiver : idle);
    this.#tutor.mood(isCrowded ? 'smug' : 'neutral');
  }

  praise(): void {
    // The idle loop replaces a shiver, which would otherwise go on after the cheer.
    this.#pupil.mood('happy').loop(idle).play(cheer);
    this.#tutor.mood('happy').play(nod);
  }

  startle(): void {
    // This `startle` is the imported movement, not the method. The loop is left as it was.
    this.#pupil.mood('shocked').play(startle);
    this.#tutor.mood('sly');
  }

  end(isWon: boolean): void {
    this.#pupil.mood(isWon ? 'laughing' : 'sad').loop(isWon ? cheer : sigh);
    this.#tutor.mood(isWon ? 'happy' : 'cross').loop(isWon ? clap : shakeHead);
  }
}
