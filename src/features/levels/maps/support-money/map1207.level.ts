import { Common5 } from '../../../../core/common5';
import { glide, type Point, type Script, stopTweens, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cry, idle } from '../../../../people/movements/basics';
import { stamp } from '../../../../people/movements/feelings';
import { scold, slap, struck } from '../../../../people/movements/quarrels';
import type { Person } from '../../../../people/person';
import { dizziness } from '../../../../props/effects/stars';
import { dialogue, effects, soundBank } from '../../../../sound';
import {
  type Areas,
  type CounterRule,
  type Line,
  level,
  linesOf,
  mapHints,
  type Props,
  popUp,
  VERSION_2,
  ZhaoCha,
} from '../shared';
import { LINES, type Name, RECORD, SCOLDINGS, TRAPS } from './record';
import { sonsFlat } from './scene';

const SWING_SECONDS = 0.5;
/** What she says at her last find is heard out before she leaves. */
const LAST_WORDS_SECONDS = 2.8;
const TIP =
  '拿拐杖敲碎花瓶，里面有私房钱。\n先点主机上的开关，电脑才值钱。\n花瓶、包子和没开机的电脑别拿。';

/** An old mother collects her support money herself, stick in hand. */
class SupportMoney extends ZhaoCha<Name> {
  readonly profile = VERSION_2;
  readonly gameInfo = RECORD;
  readonly stage = sonsFlat();
  readonly hints = mapHints(TIP, sonsFlat, (stage, pen) => {
    hide(stage.zhenTou2);
    pen.omit(...TRAPS);
    show(stage.dianNaoKaiJi, stage.siFangQian, stage.diBanXia, stage.yuZhuo);
    pen.tap(stage.laorenSpine);
    pen.tap(stage.set.child('powerButton'));
    pen.drag(stage.guaizhangSpine, stage.penZai);
  });
  override title = '讨回30万赡养费';
  override speakers = [this.stage.nvshengSpine, this.stage.nanshengSpine, this.stage.laorenSpine];
  override counter: CounterRule = { title: '赡养费：', direction: 1 };
  override gapSeconds = 3.4;

  override areas: Areas<this> = {
    *zhenTou2TouchArea() {
      yield tween(this.stage.zhenTou2).by(0.5, { x: 150 }).play();
      this.unlock('YinHangKa');
    },
    dnKaiGuanTouchArea() {
      Common5.playRecipe(effects.message);
      hide(this.stage.dianNao);
      show(this.stage.dianNaoKaiJi);
      this.lock('DianNao');
      this.unlock('YouXiZhangHao');
    },
    *laoRenTouchArea() {
      const { set, laorenSpine, diBanXia, yuZhuo } = this.stage;
      laorenSpine.mood('angry').play(stamp);
      this.voice('地板碎');
      yield 1.1;
      const quake = tween(set);
      for (const angle of [-5, 5, -5, 5, 0]) quake.to(0.1, { angle });
      yield quake.play();
      this.talk(LINES.curse);
      for (const node of [diBanXia, yuZhuo]) popUp(node);
      this.unlock('YuZhuoZi');
    },
  };

  override props: Props<this, Name> = {
    guaizhangSpine: {
      uses: [
        {
          touchArea: this.stage.nvRenTouchArea,
          repeats: true,
          swing: () => this.#swing('被拐杖打', this.stage.blows.wife),
          callFunction: () => this.#hurt(this.stage.nvshengSpine, LINES.wifeStruck),
        },
        {
          touchArea: this.stage.nanRenTouchArea,
          repeats: true,
          swing: () => this.#swing('被拐杖打', this.stage.blows.son),
          callFunction: () => this.#hurt(this.stage.nanshengSpine, LINES.sonStruck),
        },
        {
          touchArea: this.stage.penZai,
          swing: () => this.#swing('花瓶被打碎', this.stage.blows.vase),
          unlocks: 'SiFangQian',
          callFunction: () => this.#smash(),
        },
      ],
      isFreeInSwing: true,
    },
  };

  override *found(name: Name): Script {
    if (name === 'DianNao') this.area('dnKaiGuanTouchArea').isCanTouch = false;
    if (name !== 'SiFangQian' && name !== 'YouXiZhangHao') return;
    yield 0.3;
    const { nvshengSpine, nanshengSpine } = this.stage;
    nvshengSpine.face('left').play(slap);
    this.voice('扇耳光');
    yield 0.53;
    nanshengSpine.play(struck);
    this.talk(SCOLDINGS[name]);
    yield 0.9;
    nvshengSpine.face('right');
  }

  /** She runs off, and comes back on a tricycle with all that she has taken. */
  override *ending(): Script {
    const { set, laorenSpine, guaizhangSpine, nanshengSpine, nvshengSpine, tricycle } = this.stage;
    this.celebrate();
    nanshengSpine.takeOff('hand').loop(cry);
    nvshengSpine.mood('shocked').loop(scold);
    laorenSpine.mood('laughing').loop(idle);
    yield LAST_WORDS_SECONDS;
    hide(guaizhangSpine);
    yield laorenSpine.runTo(set.at(-80, 0).x, laorenSpine.y);
    Common5.playRecipe(effects.engine);
    show(tricycle);
    glide(tricycle, 1.4, { x: set.at(480, 0).x }, 'quadOut');
  }

  #hurt(victim: Person, outcry: Line): void {
    victim.play(struck);
    dizziness(victim, { silent: true });
    this.talk(outcry);
  }

  *#swing(sound: string, at: Point): Script {
    const stick = this.stage.guaizhangSpine;
    this.voice(sound);
    tween(stick.set(at))
      .to(SWING_SECONDS - 0.1, { angle: 30 }, 'quadOut')
      .to(0.1, { angle: -80 })
      .start();
    yield SWING_SECONDS;
    stopTweens(stick);
    stick.angle = 0;
  }

  #smash(): void {
    hide(this.stage.penZai);
    show(this.stage.lieFeng);
    popUp(this.stage.siFangQian);
    this.lock('HuaPing');
  }
}

const sounds = soundBank({
  地板碎: effects.stones,
  扇耳光: effects.slap,
  被拐杖打: effects.hit,
  花瓶被打碎: effects.shatter,
  ...dialogue(
    ['dry-woman', 'man', 'old-woman'],
    [...Object.values({ ...LINES, ...SCOLDINGS }), ...linesOf(RECORD)],
  ),
});

export default level({ script: SupportMoney, sounds });
