/*
 * Greets the family, opens the suitcase, then answers each dropped note with a burst of money, an
 * improvement and a spoken line. Every drop runs as its own script, and these scripts meet in two
 * shared fields: the number of finished lines and whether the trap was among them. The line that
 * brings the count to one less than the number of targets settles the ending.
 */
import type { Node, Script } from '../../../../engine';
import { moneyBurst } from '../../../../props/effects/money';
import { Level, level, textHints } from '../../shared';
import { Home } from './home';
import { ANSWER, LINES, type Target, THANKS, TIP, TITLE } from './lines';
import { sounds } from './sounds';

const TRAP: Target = '妈妈';

/** 回报家人: home and rich at last. All need his money, except the one who has had it all along. */
class HuiBaoJiaRen extends Level {
  readonly scene = new Home();
  readonly hints = textHints([TIP], [ANSWER]);
  override speakers = [
    this.scene.father,
    this.scene.wife,
    this.scene.granny,
    this.scene.girl,
    this.scene.son,
  ];
  override music = '';
  override endSeconds = 3;

  /** The drops whose line has ended. */
  curSchedule = 0;
  /**
   * Once true it stays true, but nothing acts on it until the ending.
   */
  fail = false;

  override *begin(): Script {
    yield this.blocking(this.say(LINES.greeting));
    yield this.blocking(this.say(LINES.reply));
    this.scene.openSuitcase();
  }

  override react(target: Node): void {
    moneyBurst(this.scene.root, { x: target.x, y: target.y, scale: 0.7 });
    // The cast checks nothing: the node's name must be a key of THANKS and of the scene's
    // improvements.
    this.run(this.#spendOn(target.name as Target));
  }

  *#spendOn(target: Target): Script {
    this.scene.improve[target]();
    this.sound('焕然一新');
    yield this.say(THANKS[target]);
    // Set before the count below, so that a trap whose line is the deciding one still loses.
    this.fail ||= target === TRAP;
    // Being an exact match, this fires once. With eleven targets the tenth finished line ends the
    // level, and an eleventh takes the count past the mark and changes nothing.
    if (++this.curSchedule === this.scene.targets.length - 1) yield* this.#end();
  }

  *#end(): Script {
    if (this.fail) {
      // The result is fixed before the wife starts to leave; lose() follows once her farewell has
      // been spoken.
      this.decide('lost');
      this.run(this.scene.abscond());
      yield this.say(LINES.farewell);
      this.lose();
    } else {
      this.scene.celebrate();
      this.sound('喝彩');
      this.win();
    }
  }
}

export default level({ script: HuiBaoJiaRen, sounds, unlisted: { title: TITLE } });
