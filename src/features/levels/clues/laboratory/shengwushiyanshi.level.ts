import { glide, type Script, tween } from '../../../../engine';
import { fadeAway, show } from '../../../../kit/visibility';
import { COMPLEXION } from '../../../../people/look';
import { cheer, shiver } from '../../../../people/movements/feelings';
import { struck } from '../../../../people/movements/quarrels';
import { lurch, zombie } from '../../../../people/undead';
import { smoke } from '../../../../props/effects/clouds';
import { dizziness } from '../../../../props/effects/stars';
import { picture } from '../../../../ui/build';
import { dragOnto } from '../../shared/gestures';
import { type ClueAct, ClueLevel, level, type Reactions } from '../shared';
import { briefing } from './briefing';
import { dawn } from './dawn';
import { gate } from './gate';
import { lab } from './lab';
import { CHOICE, THE_DIRECTOR as LINES } from './lines';
import { CURED_DIRECTOR, REPORTER } from './looks';
import art from './pictures';
import { sounds } from './sounds';
import { yard } from './yard';

/** 生物实验室: a reporter looks into an old infection. A wrong answer only starts the last scene over. */
class ShengWuShiYanShi extends ClueLevel {
  readonly briefing = this.scene.root.addChild(briefing());
  readonly gate = gate(this);
  readonly yard = yard(this);
  readonly lab = lab(this);
  readonly layers: ClueAct[] = [this.gate.act, this.yard.act, ...this.lab.acts];
  override choiceY = -644;
  override endSeconds = 3;

  override reactions: Reactions<this> = {
    *领取任务() {
      yield 1;
      yield fadeAway(this.briefing, 1);
      this.changeMusic('sound/场景一');
      yield* this.gate.play();
      yield* this.nextLayer();
      this.changeMusic('sound/场景二三');
      yield* this.yard.play();
      yield* this.nextLayer();
      yield* this.lab.play();
      dragOnto(this.lab.syringe, this.lab.director);
      yield* this.#offer();
    },

    *针() {
      const { set, director, reporter } = this.lab;
      this.decide('won');
      const needle = set.addChild(picture('针管', art.syringe, set.at(440, 930)));
      yield tween(needle).by(0.4, { x: -40 }).by(0.12, { x: 110 }).play();
      this.sound('扎针');
      yield director.mood('shocked').play(struck);
      needle.destroy();
      this.withdrawChoice();
      dizziness(director.become(CURED_DIRECTOR).mood('dizzy'), { lasting: true });
      reporter.mood('happy').loop(cheer);
      yield glide(director, 1, { opacity: 0 }, 'quadIn');
      yield this.say(LINES.cured);
      this.showEnding(dawn());
      this.voice('开门');
      yield this.say(LINES.escape);
      this.win();
    },
  };

  *#offer(): Script {
    yield this.say(LINES.offer);
    // The syringe works while he speaks, too.
    if (this.result) return;
    show(this.lab.syringe);
    this.choose(CHOICE, (button) => this.#succumb(button));
  }

  /** Either answer turns her green; then she comes to, and he asks again. */
  *#succumb(button: number): Script {
    const { set, reporter } = this.lab;
    this.block();
    yield this.say(button === 0 ? LINES.believed : LINES.refused);
    smoke(reporter, { colour: '#9cf04c', scale: 1.6, y: 200 });
    reporter
      .become({ ...zombie(), wears: REPORTER.wears })
      .mood('dizzy')
      .loop(lurch);
    yield 2;
    this.unblock();
    reporter.become({ complexion: COMPLEXION }).mood('scared').loop(shiver);
    yield tween(set.set({ opacity: 0 }))
      .delay(1)
      .to(1, { opacity: 255 })
      .play();
    if (!this.result) yield* this.#offer();
  }
}

export default level({ script: ShengWuShiYanShi, sounds, unlisted: { title: '生物实验室' } });
