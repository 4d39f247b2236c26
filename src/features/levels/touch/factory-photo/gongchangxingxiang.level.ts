import { Common5 } from '../../../../core/common5';
import { glide, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { held } from '../../../../people/look';
import { clap } from '../../../../people/movements/feelings';
import { hardHat } from '../../../../people/wardrobe/accessories';
import { shoes, shortHair, tee, trousers } from '../../../../people/wardrobe/basics';
import { ponytail } from '../../../../people/wardrobe/hair';
import { gloves, jacket } from '../../../../people/wardrobe/modern';
import { smoke } from '../../../../props/effects/clouds';
import { dialogue, effects, soundBank } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { sparkle } from '../../../../ui/sparkle';
import {
  hintsOf,
  level,
  linesOf,
  ProgressBar,
  pinTo,
  posing,
  type Reactions,
  StepLevel,
} from '../shared';
import { STEPS } from './lines';
import art from './pictures';
import { workshop } from './scene';
import { DAINTY, DANGLING, HOLDING, NODDING, OGLING, WORK_BLUE } from './team';

/** Thirteen things are wrong with the factory's photo. */
class GongChangXingXiang extends StepLevel {
  readonly scene = workshop();
  readonly steps = STEPS;
  readonly hints = hintsOf(STEPS);
  override title = '拍出标准的工厂形象照';
  override speakers = [this.scene.diva, this.scene.man, this.scene.sipper];
  override progressBar = new ProgressBar('形象分', Object.keys(STEPS).length);
  #isDainty = true;
  #isOgling = true;

  override begin(): void {
    this.#poseDiva();
    this.scene.man.loop(posing(NODDING, DANGLING));
    this.scene.sipper.loop(posing(HOLDING));
  }

  override reactions: Reactions<this> = {
    开电闸() {
      const { lever, gloom, light, gears, parts } = this.scene;
      Common5.playRecipe(effects.machine);
      glide(lever, 0.15, { scaleY: -1 });
      hide(gloom);
      show(light, parts);
      for (const [i, gear] of gears.entries())
        tween(gear)
          .by(3, { angle: i ? 540 : -360 })
          .repeat()
          .start();
      tween(parts).by(2, { x: 200 }).by(0, { x: -200 }).repeat().start();
    },
    横批() {
      Common5.playRecipe(effects.swoosh);
    },
    工作服() {
      const { diva, collar } = this.scene;
      smoke(diva, { scale: 1.2 });
      diva.wear(tee('#e0384c'), trousers('#3c4c70'), jacket(WORK_BLUE), shoes());
      show(collar);
    },
    点击兰花指() {
      this.#isDainty = false;
      this.#poseDiva();
    },
    滑动女生的脸() {
      this.#isOgling = false;
      this.#poseDiva();
      this.scene.diva.mood('happy');
    },
    扣上扣子() {
      Common5.playRecipe(effects.click);
    },
    右女翰哥衣服() {
      smoke(this.scene.man.wear(jacket(WORK_BLUE)));
    },
    口袋() {
      show(this.scene.badge);
      sparkle(this.scene.badge);
    },
    史珍香() {
      sparkle(
        pinTo(
          this.scene.diva,
          'chest',
          picture('戴好的工牌', art.badge, { x: 14, y: 44, scale: 0.8 }),
        ),
      );
    },
    手套1() {
      this.scene.man.wear(gloves('#fff'));
    },
    滑动男生的脸() {
      this.scene.man.mood('happy').loop(posing(DANGLING));
      show(this.scene.hair);
    },
    滑动头发() {
      sparkle(this.scene.man.wear(shortHair()));
    },
    皮筋2() {
      sparkle(this.scene.sipper.wear(ponytail()));
    },
    奶茶() {
      Common5.playRecipe(effects.splash);
      this.scene.sipper.mood('sad');
      show(this.scene.sippersHand);
    },
    大螺丝() {
      this.scene.sipper.hold(held(art.bolt)).mood('determined');
    },
  };

  override *ending(): Script {
    const { root, diva, man, sipper } = this.scene;
    this.win(3);
    Common5.playRecipe(effects.applause);
    root.addChild(picture('锦旗', art.pennant, { ...root.at(500, 410), scale: 0.8 }).with(PopIn));
    for (const worker of [diva, man, sipper]) {
      worker.wear(hardHat()).mood('laughing').loop(clap);
      yield 0.2;
    }
  }

  #poseDiva(): void {
    this.scene.diva.loop(posing(this.#isDainty && DAINTY, this.#isOgling && OGLING));
  }
}

const sounds = soundBank(dialogue(['woman', 'man', 'loud-girl'], linesOf(STEPS)));

export default level({ script: GongChangXingXiang, sounds });
