/*
 * Cooks a stew one ingredient at a time. StepLevel gives the hint, speaks the line and counts the
 * step, while `cook` drops the raw piece into the pot, fades in its cooked picture and tints the
 * broth. Four further reactions bring salt, pork and noodles into view and open the pantry. Once
 * the last line has been counted, `ending` lets the guests eat and wins.
 */
import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script, tween } from '../../../../engine';
import { fadeIn, hide, show } from '../../../../kit/visibility';
import { inFarHand } from '../../../../people/look';
import { eat } from '../../../../people/movements/chores';
import { bowl, chopsticks } from '../../../../people/wardrobe/things';
import { steam } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { splash } from '../../../../props/effects/water';
import { bobbing } from '../../../../props/idling';
import { dialogue, effects, soundBank } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { sparkle } from '../../../../ui/sparkle';
import { dropIn, hintsOf, level, linesOf, type Reactions, StepLevel } from '../shared';
import { STEPS } from './lines';
import art from './pictures';
import { kitchen } from './scene';
import cooked from './stew.pictures';

/**
 * Bottom layer first, as the keys stand in the stew's pictures: 酱油 is 0 and 大葱 is 8.
 */
const LAYERS = Object.keys(cooked);

/** The broth's colour after each ingredient. */
const BROTH = [
  0xd8e0d0, 0xe4dcb0, 0xe8d098, 0xe8c080, 0xe4b06c, 0xdca05c, 0xd49050, 0xcc8044, 0xc4743c,
];

/** Nine things that are nearly ingredients make a stew. */
class ZhuRoUDunFenTiao extends StepLevel {
  readonly scene = kitchen();
  readonly steps = STEPS;
  readonly hints = hintsOf(STEPS);
  override title = '凑出一锅猪肉炖粉条';
  override speakers = this.scene.guests;
  #inPot = 0;

  /**
   * A key written after the spread replaces a `cook` of the same name, so a step that needs both
   * must call `cook` itself.
   */
  override reactions: Reactions<this> = {
    ...Object.fromEntries(
      Object.keys(STEPS).map((name) => [name, (node: Node) => this.cook(node)]),
    ),
    衣服() {
      const { salt } = this.scene;
      Common5.playRecipe(effects.fry);
      fadeIn(salt, 1);
      steam(salt, { silent: true });
    },
    水瓢() {
      const { stone, pork } = this.scene;
      hide(stone);
      show(pork);
      splash(pork);
    },
    绷带() {
      Common5.playRecipe(effects.tear);
      show(this.scene.noodles);
      sparkle(this.scene.noodles);
    },
    开门() {
      this.scene.pantry.leaf.open();
    },
  };

  cook({ name }: Node): void {
    const { stew, broth } = this.scene;
    // Counts in the order of dropping, not of layers: the third piece gets nth 2, so tint 0xe8d098
    // and 0.5 + 2 / 20 = 0.6 for its bobbing.
    const nth = this.#inPot++;
    const food = name as keyof typeof STEPS;
    // Order 9 keeps the raw piece above the cooked layers 0 to 8.
    const raw = dropIn(stew, art[food], { x: 0, y: 20 }, 100).set({ order: LAYERS.length });
    const done = picture('炖好的菜', cooked[food], { order: LAYERS.indexOf(food), opacity: 0 });
    // `dropIn` takes 0.25 + 0.25 seconds to fall and bounce, so the shrinking starts when the
    // piece has come to rest.
    tween(raw).delay(0.5).to(0.4, { scale: 0 }).start();
    tween(bobbing(stew.addChild(done), 2, 0.5 + nth / 20))
      .delay(0.5)
      .to(0.4, { opacity: 255 })
      .start();
    glide(broth, 0.5, { tint: BROTH[nth] as number });
  }

  override *ending(): Script {
    const { guests, stew } = this.scene;
    Common5.playRecipe(effects.eat);
    for (const x of [-100, 0]) steam(stew, { lasting: true, silent: true, x });
    for (const guest of guests)
      hearts(guest.mood('love').hold(chopsticks()).wear(inFarHand(bowl())).loop(eat));
    yield 2;
    // The inherited `ending` that wins is replaced here, so without this call the level would not
    // end.
    this.win(0);
  }
}

const sounds = soundBank(dialogue(['man', 'villain', 'old-woman', 'loud-girl'], linesOf(STEPS)));

export default level({ script: ZhuRoUDunFenTiao, sounds });
