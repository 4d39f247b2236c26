import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { held, inFarHand } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { notes } from '../../../../props/effects/signs';
import { dialogue, effects, lines, soundBank } from '../../../../sound';
import { sparkle } from '../../../../ui/sparkle';
import { hintList, level, type Reactions, TouchLevel } from '../shared';
import { LOCKS, OPENING } from './locks';
import art from './pictures';
import { landing } from './scene';
import { TRICKS } from './tricks';

/** How she takes it, by the number of open doors. */
const THAW = [
  'smug',
  'smug',
  'neutral',
  'neutral',
  'laughing',
  'laughing',
  'shocked',
  'happy',
  'shy',
  'shy',
  'love',
] as const;

const holdUp: Movement = { length: 1, keys: { 0: { far: [70, 6], farHand: 'fist', head: -5 } } };

/** Ten doors, each with a lock of its own, keep a young man from his sweetheart. */
class DaKaiXinFang extends TouchLevel {
  readonly scene = landing();
  readonly hints = hintList(LOCKS.map(({ hint }) => hint));
  override goal = LOCKS.length;
  override lines = [OPENING];
  override speakers = [this.scene.man];
  override opening = 0;
  override music = '';

  /** These only lead up to a lock. */
  override reactions: Reactions<this> = {
    *手机2() {
      const { girl, things } = this.scene;
      yield this.blocking(girl.hold(inFarHand(held(art.phone))).play(holdUp));
      sparkle(girl.takeOff('farHand'), 0.8);
      Common5.playRecipe(effects.scan);
      show(things.手机3);
    },
    *话筒() {
      const { girl, things } = this.scene;
      notes(girl.speak(1));
      this.sound('大笨蛋！');
      yield this.blocking(girl.hold(inFarHand(held(art.microphone))).play(holdUp));
      girl.takeOff('farHand');
      show(things.收音机);
    },
    抽屉() {
      this.scene.chest.drawer.open();
    },
  };

  override onLoad(): void {
    super.onLoad();
    show(this.scene.targets[0]);
  }

  override react(node: Node): void {
    const number = LOCKS.findIndex(({ item }) => item === node.name);
    if (number < 0) super.react(node);
    else this.count((done) => this.run(this.#unlock(number, done)));
  }

  override *ending(): Script {
    const { set, closing } = this.scene;
    yield 2;
    hide(set);
    show(closing);
    Common5.playRecipe(effects.applause);
    this.win(3);
  }

  /** Trick and door follow the number of open doors; line and hint are those of the thing used. */
  *#unlock(number: number, done: () => void): Script {
    const { doors, targets, foot, girl } = this.scene;
    const open = this.curSchedule;
    const [front, used, door] = [LOCKS[open], LOCKS[number], doors[open]];
    if (!front || !used || !door) return;
    this.block();
    hide(targets[open]);
    yield* TRICKS[front.item](this.scene);
    this.say(used.says);
    show(doors[open + 1]);
    Common5.playRecipe(effects.door);
    yield glide(door, 0.7, { scaleX: 0 }, 'quadIn');
    hide(door);
    show(targets[open + 1]);
    if (open + 2 === LOCKS.length) show(foot);
    girl.mood(THAW[open + 1] ?? 'love');
    this.unblock();
    done();
    this.hint(number);
  }
}

const sounds = soundBank({
  ...dialogue(['man'], [OPENING, ...LOCKS.map(({ says }) => says)]),
  ...lines('loud-girl', '大笨蛋！'),
});

export default level({ script: DaKaiXinFang, sounds });
