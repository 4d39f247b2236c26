import { Common5 } from '../../../../core/common5';
import { glide, type Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import type { Movement } from '../../../../people/movement';
import { cry, laugh, sitOn, stand } from '../../../../people/movements/basics';
import { mopUp } from '../../../../people/movements/chores';
import { cheer, shiver } from '../../../../people/movements/feelings';
import { strike, struck } from '../../../../people/movements/quarrels';
import { apron } from '../../../../people/wardrobe/modern';
import { stink } from '../../../../props/effects/clouds';
import { dizziness, impact } from '../../../../props/effects/stars';
import { pour } from '../../../../props/effects/water';
import { dialogue, effects, soundBank } from '../../../../sound';
import { redraw } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  hop,
  level,
  linesOf,
  mapHints,
  type Props,
  VERSION_2,
  ZhaoCha,
} from '../shared';
import art from './pictures';
import { type Name, OPENING, RECORD } from './record';
import { livingRoom, SECRETS } from './scene';

/** The strike that breaks his leg for real. */
const LAST_STRIKE = 5;
const POUR_SECONDS = 2.5;

/** The leg that can't move shoots forward. */
const kneeJerk: Movement = {
  length: 0.6,
  keys: {
    0: { nearFoot: [0, 0] },
    0.3: { nearFoot: [0, 0] },
    0.38: { nearFoot: [60, 60], mood: 'shocked' },
  },
};

/** 生命的力量: ten frights cure a husband who is too comfortable in his wheelchair. */
class Recovery extends ZhaoCha<Name> {
  readonly profile = VERSION_2;
  readonly gameInfo = RECORD;
  readonly stage = livingRoom();
  readonly hints = mapHints('通过拖动/点击刺激老公使他站起来', livingRoom, (stage, pen) => {
    show(stage.laowangSpine);
    pen.drag(stage.yehuSpine, stage.shuibeiSpine);
    pen.tap(stage.nvSpine);
    pen.note('弹出的大图要再点一下', 560, 1290);
  });
  override speakers = [this.stage.nvSpine, this.stage.nanSpine];
  override counter: CounterRule = { title: '康复值：', direction: 1, unit: '%' };
  override gapSeconds = 2;
  daCiShu = 0;

  override begin(): void {
    this.talk(OPENING);
  }

  override areas: Areas<this> = {
    ...Object.fromEntries(
      Object.entries(SECRETS).map(([name, { area }]) => [
        area,
        () => this.holdUp(this.stage.set.child(name)),
      ]),
    ),
    menTouchArea() {
      this.stage.entrance.leaf.open();
      show(this.stage.laowangSpine);
      this.unlock('GeBiLaoWang');
    },
    *nvRenTouchArea(area) {
      const { nvSpine, nanSpine } = this.stage;
      const isLast = ++this.daCiShu >= LAST_STRIKE;
      if (isLast) this.decide('lost');
      nvSpine.mood('determined').play(strike);
      nanSpine.play(isLast ? struck : kneeJerk);
      yield 0.3;
      this.voice('击打');
      impact(nanSpine, { silent: true, x: 80, y: 90, scale: 0.7 });
      yield 0.3;
      if (this.daCiShu === 1) this.findOnChaDian('XiTiaoFanYing');
      area.isTouchOff = isLast;
      if (!isLast) return;
      dizziness(nanSpine.loop(cry), { lasting: true });
      nvSpine.mood('shocked');
      this.lose(0.5 + this.endSeconds);
    },
  };

  override props: Props<this, Name> = {
    ...Object.fromEntries(
      Object.entries(SECRETS).map(([name, { item }]) => [
        name,
        {
          isFixed: true,
          pressed: () => {
            hide(this.stage.set.child(name));
            this.findOnChaDian(item);
          },
        },
      ]),
    ),
    yehuSpine: {
      touchArea: this.stage.shuiBeiTouchArea,
      *callFunction() {
        const { set, yehuSpine: pot, shuibeiSpine: cup } = this.stage;
        pot.set({ active: true, ...set.at(218, 904), angle: -40 });
        Common5.playRecipe(effects.bubbles);
        const stream = pour(pot, {
          lasting: true,
          silent: true,
          x: 50,
          y: 20,
          colour: '#e8c040',
          scale: 0.5,
        });
        yield POUR_SECONDS;
        stream.stop();
        redraw(cup, art.fullCup);
        stink(cup, { lasting: true, silent: true, scale: 0.4 });
        glide(pot, 0.3, { ...pot.recoveposi, angle: 0 });
        this.unlock('Cha');
      },
    },
  };

  /** With each fright he hops a little higher. */
  override found(): void {
    hop(this.stage.nanSpine, 6 * this.findTimes);
    if (this.findTimes > 5) this.stage.nanSpine.loop(shiver);
  }

  override *ending(): Script {
    const { set, nanSpine, nvSpine, laowangSpine, wheelchair } = this.stage;
    nvSpine.takeOff('hand').mood('laughing').loop(cheer);
    laowangSpine.mood('laughing');
    yield nanSpine.play(stand);
    this.celebrate();
    // They change places: the housework is his now.
    const { x, y } = set.at(776, 1246);
    nanSpine.runTo(
      x,
      y,
    )(() => nanSpine.wear(apron('#fff3da')).face('left').mood('crying').loop(mopUp));
    yield nvSpine.takeOff('over').runTo(wheelchair.x, set.at(0, 1210).y);
    nvSpine.face('right').starts(sitOn(70)).loop(laugh);
  }
}

const sounds = soundBank({
  击打: effects.hit,
  ...dialogue(['woman', 'man'], [OPENING, ...linesOf(RECORD)]),
});

export default level({ script: Recovery, sounds });
