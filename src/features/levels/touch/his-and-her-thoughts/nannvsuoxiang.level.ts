/*
 * Runs the level on top of the roof scene. A thought dropped on its place leads to `reveal`, which
 * fills the place, lets the owner speak and counts; the two things lead to `change`, which swaps a
 * tray cell and opens its place. The tenth thought closes the tray, and the ending follows once a
 * line is over.
 */
import { glide, type Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cheer } from '../../../../people/movements/feelings';
import { steam } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { sweat } from '../../../../props/effects/water';
import { sparkle } from '../../../../ui/sparkle';
import { level, pictureHints, type Reactions, TouchLevel } from '../shared';
import { answer } from './clouds';
import { CHANGES, type Change, HE, LINES, THOUGHTS, type Thought, TIP } from './lines';
import { roofTerrace } from './scene';
import { sounds } from './sounds';
import thoughts from './thoughts.pictures';

/** A couple gaze at each other, and neither is thinking of the other. */
class NanNvSuoXiang extends TouchLevel {
  readonly scene = roofTerrace();
  readonly hints = pictureHints(TIP, answer);
  override title = '他俩都在想什么';
  override music = '';
  /**
   * The order has to match `HE` (0) and `SHE` (1), the numbers that the lines carry.
   */
  override speakers = [this.scene.man, this.scene.woman];
  override goal = THOUGHTS.length;

  override reactions: Reactions<this> = {
    ...Object.fromEntries(THOUGHTS.map((thought) => [thought, () => this.reveal(thought)])),
    丝袜: () => this.change('丝袜'),
    西瓜: () => this.change('西瓜'),
  };

  /** A thought counts at once. Whichever line ends first after the last of them leads to the ending. */
  *reveal(thought: Thought): Script {
    const { places, man, woman, tray } = this.scene;
    const line = LINES[thought];
    places[thought].fill();
    // The face that changes is the partner's: his thoughts alter her mood, and hers alter his.
    if (line.qiPaoPos === HE) woman.mood(thought === '美女' ? 'angry' : 'disgusted');
    else sweat(man.mood(thought === '搞钱' ? 'shocked' : 'worried'));
    this.curSchedule++;
    if (this.curSchedule === this.goal) {
      // This comes before the `yield`, so it does not wait for the last line to be spoken.
      this.shell.decide();
      tray.close();
    }
    yield this.say(line);
    // If the ninth line is still running when the tenth thought lands, both lines find the count
    // at 10. The result of `decide('won')` settles which of them goes on.
    if (this.curSchedule === this.goal && this.decide('won')) yield* this.ending();
  }

  change(thing: Change): void {
    const { from, to } = CHANGES[thing];
    const cell = this.scene.tray.cell(from);
    this.sound('放置成功');
    // The cell and its place stay filed under `from`, so the new thought still arrives at `reveal`
    // under its old name.
    cell.become(to, thoughts[to]);
    sparkle(cell.node);
    show(this.scene.places[from].spot);
  }

  /** The two clouds run into one: there is something that they agree on. */
  override *ending(): Script {
    const { set, man, woman, minds, sharedThought } = this.scene;
    this.win(3);
    for (const mind of minds) glide(mind, 0.4, { x: 0, scale: 0.4 }, 'quadIn');
    // Matches the 0.4 seconds of the glide, so the clouds are hidden just as they meet in the
    // middle.
    yield 0.4;
    hide(...minds);
    show(sharedThought);
    this.sound('想到一块');
    steam(sharedThought, { lasting: true, y: -50, scale: 0.5 });
    for (const lover of [man, woman]) lover.mood('love').loop(cheer);
    hearts(set, { lasting: true, ...set.at(500, 720) });
  }
}

export default level({ script: NanNvSuoXiang, sounds });
