import { after, Ending, glide, type Node, type Script, tween } from '../../../../engine';
import { Touchable } from '../../../../kit/touchable';
import { hide, show } from '../../../../kit/visibility';
import { held, inFarHand } from '../../../../people/look';
import { idle, wave } from '../../../../people/movements/basics';
import { cheer, fidget, shiver } from '../../../../people/movements/feelings';
import type { Person } from '../../../../people/person';
import { watch } from '../../../../people/wardrobe/accessories';
import { stink } from '../../../../props/effects/clouds';
import { moneyBurst } from '../../../../props/effects/money';
import { notes } from '../../../../props/effects/signs';
import { impact } from '../../../../props/effects/stars';
import { bobbing } from '../../../../props/idling';
import { sparkle } from '../../../../ui/sparkle';
import { hintsOf, level, type Reactions, TouchLevel } from '../shared';
import { beatGong, KEEPERS_KIT, rally, retch, shakeRattle } from './family';
import { STEPS } from './lines';
import art from './pictures';
import { bedroom } from './scene';
import { sounds } from './sounds';
import { teamPlace } from './team';

type StepName = keyof typeof STEPS;

const NAMES = Object.keys(STEPS);
/** Where a baby comes out from under the quilt, in the backdrop's drawing. */
const BIRTH_SPOT = [540, 830] as const;

/** Ten things in the room each bring a baby. */
class ShengGeZuQiuDui extends TouchLevel {
  readonly scene = bedroom();
  readonly hints = hintsOf(STEPS);
  override music = '';
  override goal = NAMES.length;
  override endSeconds = 3;
  override speakers = [
    this.scene.wife,
    this.scene.father,
    this.scene.grandmother,
    this.scene.father,
    this.scene.father,
  ];
  /** One for each move whose baby isn't on the mat yet. */
  readonly #due: Ending[] = [];
  #born = 0;

  override react(node: Node): void {
    if (NAMES.includes(node.name)) {
      const birth = new Ending();
      this.#due.push(birth);
      this.count(birth.wait);
    }
    super.react(node);
  }

  override reactions: Reactions<this> = {
    颜色不一样的砖块() {
      tween(this.scene.brick).by(0.2, { x: -86, y: -8 }).start();
      this.sound('挪砖');
    },
    滑动床单() {
      this.scene.childbed.valance.open();
    },
    打开窗帘() {
      glide(this.scene.curtain, 0.3, { scaleX: 0.14 });
      this.sound('拉窗帘');
    },
    *点击纸币() {
      moneyBurst(this.scene.father.mood('scared'));
      yield* this.#step('点击纸币');
    },
    *大锣鼓() {
      const { father } = this.scene;
      father
        .hold(inFarHand(held(art.gong)))
        .mood('determined')
        .loop(beatGong);
      this.voice('铜锣3声');
      yield this.blocking(1.3);
      father.takeOff('farHand').loop(fidget);
      yield* this.#step('大锣鼓');
    },
    *金镯子() {
      sparkle(this.scene.wife.wear(watch()).mood('love'));
      yield* this.#step('金镯子');
    },
    *螺蛳粉() {
      const { wife } = this.scene;
      wife.play(retch);
      stink(wife, { x: 110, y: 90 });
      this.#speak('螺蛳粉');
      yield 1;
      yield* this.#birth(1, [410, 770], 0.5);
    },
    *能量饮料() {
      this.scene.wife.play(rally);
      yield* this.#step('能量饮料');
    },
    *烤地瓜() {
      const { wife, set } = this.scene;
      yield this.#speak('烤地瓜');
      wife.mood('shy');
      stink(set, { ...set.at(...BIRTH_SPOT), scale: 1.5 });
      this.voice('红薯放屁');
      yield* this.#birth();
    },
    *老公() {
      const { husband, father, wife } = this.scene;
      husband.get(Touchable)?.cancelTouchEvent();
      wife.mood('angry');
      // The drag has to take him home first, or what lies beside the bed would touch him.
      after(
        0.1,
        () => {
          show(husband);
          impact(father.set({ x: -170 }).loop(shiver));
        },
        this,
      );
      yield* this.#step('老公');
      tween(father.mood('crying').loop(fidget)).jumpTo(0.4, { x: 0, y: father.y }, 20, 2).start();
    },
    *开门() {
      const { roomDoor, grandmother } = this.scene;
      roomDoor.leaf.open();
      yield this.#speak('开门');
      grandmother.loop(cheer);
      yield* this.#birth(1.5);
      sparkle(
        grandmother
          .takeOff('farHand')
          .wear(...KEEPERS_KIT)
          .loop(idle),
      );
    },
    *点击窗户() {
      const { concert } = this.scene;
      show(concert);
      notes(concert);
      this.voice('演唱会歌声');
      yield 3;
      yield* this.#step('点击窗户', 1.5);
      hide(concert);
    },
    *拨浪鼓() {
      const { father } = this.scene;
      father.hold(inFarHand(held(art.rattle))).loop(shakeRattle);
      this.voice('拨浪鼓');
      yield this.blocking(1);
      yield* this.#step('拨浪鼓');
      father.takeOff('farHand').loop(fidget);
    },
  };

  override *ending(): Script {
    const { wife, father, grandmother, babies, banner, ball } = this.scene;
    this.win();
    // A frame later, when the last reaction has put its people back.
    yield;
    wife.become({ body: 'plain' }).mood('laughing').loop(rally);
    for (const who of [father, grandmother, ...babies]) who.mood('laughing').loop(cheer);
    show(banner, bobbing(ball, 60, 0.3));
    this.sound('欢呼');
  }

  #speak(name: StepName) {
    this.hint(NAMES.indexOf(name));
    return this.say(STEPS[name].line);
  }

  *#step(name: StepName, slideSeconds = 1): Script {
    yield this.#speak(name);
    yield* this.#birth(slideSeconds);
  }

  /** The next baby flies to its place on the mat. */
  *#birth(seconds = 1, from: readonly [number, number] = BIRTH_SPOT, size = 1): Script {
    const { set, babies } = this.scene;
    const number = this.#born++;
    const baby = babies[number] as Person;
    const { scale } = baby;
    baby
      .mood('crying')
      .loop(cheer)
      .set({ active: true, scale: scale * size, ...set.at(...from) });
    this.sound('啼哭');
    glide(baby, seconds, { scale });
    yield tween(baby)
      .jumpTo(seconds, set.at(...teamPlace(number)), 200)
      .play();
    sparkle(baby.mood('happy').loop(number % 3 ? idle : wave));
    this.#due.shift()?.reach();
  }
}

export default level({ script: ShengGeZuQiuDui, sounds });
