import { type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { idle } from '../../../../people/movements/basics';
import { eat } from '../../../../people/movements/chores';
import { think } from '../../../../people/movements/feelings';
import { smoke, steam } from '../../../../props/effects/clouds';
import { notes } from '../../../../props/effects/signs';
import { picture } from '../../../../ui/build';
import { type Act, level, type Reactions, TouchLevel, textHints } from '../shared';
import foods from './foods.pictures';
import { resting, rowing, singing } from './performers';
import { theatre } from './scene';
import { ANSWER, BOATMAN, beatOf, FOOD_NAMES, type Food, SONG, TIP, type Verse } from './song';
import { sounds } from './sounds';

/** The heap in the boat, in units. */
const HEAP = { columns: 3, step: 62, rise: 54, bottom: 50 };

/** Two hungry singers forget their words, and sing the menu. */
class XinBai30Nian extends TouchLevel {
  readonly scene = theatre();
  readonly hints = textHints([TIP], [ANSWER]);
  override title = '用美食帮他们提词';
  override music = '';
  override speakers = [this.scene.singer, this.scene.boatman];
  override goal = SONG.length;
  /** The foods that the present line still waits for. */
  recordUnit = new Set<Food>();

  override reactions: Reactions<this> = Object.fromEntries(
    FOOD_NAMES.map((food) => [food, () => this.#serve(food)]),
  );

  override begin(): Act {
    return this.#openVerse();
  }

  get #verse(): Verse {
    return SONG[this.curSchedule] as Verse;
  }

  *#openVerse(): Script {
    const { unLockUnit, log } = this.#verse;
    if (!log) return yield* this.#sing();
    this.recordUnit = new Set(unLockUnit);
    for (const food of unLockUnit) show(this.scene.servings[food].spot);
    if (log.qiPaoPos !== BOATMAN) this.scene.singer.loop(think);
    this.say(log);
  }

  *#serve(food: Food): Script {
    show(this.scene.servings[food].dish);
    this.recordUnit.delete(food);
    if (this.recordUnit.size > 0) return;
    this.hush();
    yield* this.#sing();
  }

  *#sing(): Script {
    const { singer, boatman, karaoke } = this.scene;
    const verse = this.#verse;
    const { str, qiPaoPos, delayTime } = verse.lyric;
    const [performer, acting, still] =
      qiPaoPos === BOATMAN ? [boatman, rowing, resting] : [singer, singing, idle];
    this.voice(str);
    performer
      .mood('happy')
      .loop(acting)
      .speak(delayTime + beatOf(verse));
    const tune = notes(performer, { lasting: true, silent: true });
    yield* karaoke.run(str, beatOf(verse));
    tune.stop();
    performer.loop(still);
    for (const food of verse.unLockUnit) this.#stow(food);
    yield this.count();
    if (!this.result) yield* this.#openVerse();
  }

  /** A food that has been sung hops from its stool onto the heap in the boat. */
  #stow(food: Food): void {
    const { cargo, servings } = this.scene;
    const { dish } = servings[food];
    const place = cargo.children.length;
    const row = Math.floor(place / HEAP.columns);
    const onHeap = {
      x: ((place % HEAP.columns) - 1) * (HEAP.step - 6 * row),
      y: HEAP.bottom + row * HEAP.rise,
    };
    const { x, y } = dish.toWorld();
    const stowed = picture(`船上的${food}`, foods[food], { ...cargo.fromWorld(x, y), order: -row });
    hide(dish);
    tween(cargo.addChild(stowed.set({ scale: 0.72 })))
      .jumpTo(0.5, onHeap, 160)
      .start();
  }

  /** The boat has become a restaurant, and the singers are its best guests. */
  override *ending(): Script {
    const { singer, boatman, cargo, tray, banner } = this.scene;
    this.win(3);
    tray.close();
    show(banner);
    this.sound('喝彩');
    yield 0.5;
    steam(cargo, { lasting: true, x: 0, y: 250 });
    for (const guest of [singer, boatman]) {
      smoke(guest, { silent: true });
      guest.become({ body: 'fat' }).takeOff('farHand').mood('laughing').loop(eat);
    }
  }
}

export default level({ script: XinBai30Nian, sounds });
