import { Common5 } from '../../../../core/common5';
import { type Node, type Script, Sprite, tween } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { idle } from '../../../../people/movements/basics';
import { clap, dance } from '../../../../people/movements/feelings';
import { steam } from '../../../../props/effects/clouds';
import { notes } from '../../../../props/effects/signs';
import { effects, lines, music, soundBank } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { dropIn, hintsOf, level, linesOf, type Reactions, StepLevel } from '../shared';
import { STEPS } from './lines';
import art from './pictures';
import { flat } from './scene';

/** The skewers fan out in two rows, so many degrees apart. */
const FAN = { degrees: 16, backRow: 7 };

const popUp = (node: Node) => show(node.with(PopIn));

/** Fourteen things of the household look like food, and that is good enough. */
class BoBoJi extends StepLevel {
  readonly scene = flat();
  readonly steps = STEPS;
  readonly hints = hintsOf(STEPS);
  override title = '凑齐一钵钵钵鸡';
  override music = '背景音';
  override logY = -600;
  #skewered = 0;

  override reactions: Reactions<this> = {
    ...Object.fromEntries(
      Object.keys(STEPS).map((name) => [name, (node: Node) => this.skewer(node)]),
    ),
    油漆桶() {
      Common5.playRecipe(effects.splash);
      popUp(this.scene.oil);
    },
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
    皮球() {
      const { root, hen, egg, ballForBowl, oven } = this.scene;
      const { x, y } = ballForBowl;
      Common5.playRecipe(effects.hen);
      tween(ballForBowl.set({ active: true, ...root.at(400, 840) }))
        .jumpTo(0.5, { x, y }, 90)
        .start();
      tween(hen).to(0.1, { scaleY: 0.7 }).to(0.3, { scaleY: 1 }, 'backOut').start();
      popUp(egg);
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
      popUp(roast);
      steam(roast);
    },
    剪刀() {
      Common5.playRecipe(effects.scissors);
      (this.scene.mop.get(Sprite) as Sprite).picture = art.秃拖把;
      popUp(this.scene.strands);
    },
  };

  skewer({ name }: Node): void {
    const { skewers, hawker } = this.scene;
    const nth = this.#skewered++;
    const isBack = nth < FAN.backRow;
    const angle = (isBack ? nth - 3 : nth - FAN.backRow - 2.5) * FAN.degrees;
    const height = isBack ? 230 : 150;
    const stick = skewers.addChild(
      picture('签子', art.签子, { anchorY: 0, angle, height: height + 40 }),
    );
    dropIn(stick, art[name as keyof typeof STEPS], { x: 0, y: height - 20 }, 72);
    hawker.mood('happy').loop(idle).play(clap);
  }

  override *ending(): Script {
    const { root, hawker } = this.scene;
    Common5.playRecipe(effects.applause);
    root.addChild(picture('招牌', art.招牌, { ...root.at(500, 246), scale: 0.8 }).with(PopIn));
    notes(hawker.mood('laughing').loop(dance), { lasting: true });
    yield 2;
    this.win(0);
  }
}

const sounds = soundBank({
  背景音: music('bustle', 3),
  ...lines('loud-girl', ...linesOf(STEPS).map(({ str }) => str)),
});

export default level({ script: BoBoJi, sounds });
