/*
 * Runs the level in which household things are dragged into a bowl and become skewers. `flat()`
 * builds the nodes, `STEPS` names the fourteen moves that count, and `reactions` ties a node's
 * name to what happens on it. Some reactions only uncover the next thing to drag, while the
 * generic one passes the dropped node to `skewer`, which uses its name to find the picture.
 * `ending` turns the stall into a party and then wins.
 */
import { Common5 } from '../../../../core/common5';
import { type Node, type Script, tween } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { cry, idle } from '../../../../people/movements/basics';
import { eat } from '../../../../people/movements/chores';
import { clap, dance, startle } from '../../../../people/movements/feelings';
import { steam } from '../../../../props/effects/clouds';
import { hearts, notes } from '../../../../props/effects/signs';
import { dialogue, effects, music, soundBank } from '../../../../sound';
import { picture, redraw } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { dropIn, hintsOf, level, linesOf, type Reactions, StepLevel } from '../shared';
import house from './house.pictures';
import { STEPS } from './lines';
import art from './pictures';
import { flat } from './scene';

/** The skewers fan out in two rows, so many degrees apart; their ends are `gap` units apart. */
const FAN = { degrees: 13, backRow: 7, gap: 28 };

/**
 * `PopIn` is attached while the node is still hidden; `show` comes second.
 */
const popUp = (node: Node) => show(node.with(PopIn));

/** Fourteen things of the household look like food, and that is good enough. */
class BoBoJi extends StepLevel {
  readonly scene = flat();
  readonly steps = STEPS;
  readonly hints = hintsOf(STEPS);
  override title = '凑齐一钵钵钵鸡';
  /**
   * Must equal the key of the music in `sounds` below.
   */
  override music = '背景音';
  /** Over the awning, where it hides nobody. */
  override logY = 40;
  /**
   * Counts sticks, not steps: the paint bucket raises no skewer, so it ends at 13.
   */
  #skewered = 0;

  /**
   * Keys are node names from the scene. The spread comes first so that a handler written out below
   * replaces the generic one of the same name.
   */
  override reactions: Reactions<this> = {
    ...Object.fromEntries(
      Object.keys(STEPS).map((name) => [name, (node: Node) => this.skewer(node)]),
    ),
    // Replaces the generic entry for this step: the bucket fills the bowl with red oil and gets no
    // stick.
    油漆桶() {
      Common5.playRecipe(effects.splash);
      popUp(this.scene.oil);
    },
    // The mop head takes the scissors only from here on; until the door is open its area stays
    // hidden.
    厕所门() {
      this.scene.toilet.leaf.open();
      show(this.scene.mopHead);
    },
    衣柜门() {
      this.scene.closet.doors.open();
    },
    雨伞() {
      Common5.playRecipe(effects.swoosh);
      popUp(this.scene.mushroom);
    },
    *电视开关() {
      yield this.scene.tv.play('on');
      popUp(this.scene.pig);
    },
    // `x` and `y` are read before `set` moves the ball to the hen, since they are where it must
    // land.
    皮球() {
      const { set, hen, egg, ballForBowl, oven } = this.scene;
      const { x, y } = ballForBowl;
      Common5.playRecipe(effects.hen);
      tween(ballForBowl.set({ active: true, ...set.at(268, 850) }))
        .jumpTo(0.5, { x, y }, 90)
        .start();
      tween(hen).to(0.1, { scaleY: 0.7 }).to(0.3, { scaleY: 1 }, 'backOut').start();
      popUp(egg);
      // Only now can the hen be dropped on the microwave, so the egg comes before the roast.
      show(oven);
    },
    *母鸡() {
      const { microwave, roast } = this.scene;
      Common5.playRecipe(effects.machine);
      yield tween(microwave)
        .to(0.05, { angle: 2 })
        .to(0.05, { angle: -2 })
        .repeat(6)
        .to(0, { angle: 0 })
        .play();
      // Waits for the shaking yielded above, so the roast doesn't appear early.
      popUp(roast);
      steam(roast);
    },
    剪刀() {
      Common5.playRecipe(effects.scissors);
      redraw(this.scene.mop, art.秃拖把);
      popUp(this.scene.strands);
    },
  };

  /**
   * The first seven sticks form the tall back row, the rest the short front one. `fromMiddle`
   * starts at -3 in both: stick 0 stands at x 84, tilted -39 degrees, and stick 7 does the same in
   * front. Stick 3 is upright at x 0.
   */
  skewer({ name }: Node): void {
    const { skewers, hawker, husband, snores, customers } = this.scene;
    const nth = this.#skewered++;
    const isBack = nth < FAN.backRow;
    const fromMiddle = isBack ? nth - 3 : nth - FAN.backRow - 3;
    const height = isBack ? 160 : 80;
    const stick = skewers.addChild(
      picture('签子', art.签子, {
        x: -fromMiddle * FAN.gap,
        anchorY: 0,
        angle: fromMiddle * FAN.degrees,
        height: height + 50,
      }),
    );
    // The cast holds because the names that get here are keys of `STEPS`, and `art` has a picture
    // under each of them.
    dropIn(stick, art[name as keyof typeof STEPS], { x: 0, y: height - 10 }, 76);
    hawker.mood('happy').loop(idle).play(clap);
    // Called again with each later skewer, though the husband wakes at the first.
    snores.stop();
    husband
      .mood(isBack ? 'shocked' : 'sad')
      .loop(idle)
      .play(startle);
    for (const customer of customers) customer.mood(isBack ? 'shocked' : 'happy');
  }

  override *ending(): Script {
    const { set, hawker, husband, customers } = this.scene;
    Common5.playRecipe(effects.applause);
    set.addChild(picture('招牌', house.招牌, set.at(500, 616)).with(PopIn));
    notes(hawker.mood('laughing').loop(dance), { lasting: true });
    husband.loop(cry);
    for (const customer of customers) hearts(customer.mood('love').loop(eat), { lasting: true });
    yield 2;
    // Two seconds of party pass before the win.
    this.win(0);
  }
}

const sounds = soundBank({
  背景音: music('bustle', 3),
  ...dialogue(['loud-girl'], linesOf(STEPS)),
});

export default level({ script: BoBoJi, sounds });
