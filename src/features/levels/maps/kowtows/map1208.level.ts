/*
 * Runs the level in which a debt of 500,000 has to come down to 0 or below. Finds pay off most of
 * it, and each tap on the debtor pays a little more but brings him nearer to his twentieth and
 * last kowtow. Rag, shoe and durian are dragged through props to uncover or earn further finds. A
 * paid debt leads to ending(), the last kowtow to #collapse() and a loss.
 */
import { type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { idle, laugh } from '../../../../people/movements/basics';
import { clap, kowtow } from '../../../../people/movements/feelings';
import { fall } from '../../../../people/movements/quarrels';
import { dizziness, impact } from '../../../../props/effects/stars';
import { dialogue, effects, soundBank } from '../../../../sound';
import { picture } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  fadeAway,
  knock,
  level,
  linesOf,
  mapHints,
  type Props,
  popUp,
  VERSION_2,
  ZhaoCha,
} from '../shared';
import { BUMP, brandish, hastyKowtow, SHOE } from './cast';
import art from './pictures';
import { LEFT_OUT, LINES, type Name, RECORD } from './record';
import { lounge } from './scene';

const TIP = '画脏了，先用抹布擦一擦。\n抢过高跟鞋，拿它砸保险柜。\n头可别磕满二十个。';
/** What one kowtow is worth, and the one that he doesn't get up from. */
const KOWTOW = { money: 100, last: 20 };
/** From the last kowtow to the collapse, and from that to the end. */
const COLLAPSE_SECONDS = { fall: 0.5, end: 3.3 };
const WIPE_SECONDS = 2;
const SMASH_SECONDS = 0.7;
/**
 * Leaves time for the slow kowtow and its impact before the find is scored.
 */
const DURIAN_SECONDS = 1.5;
/** By how much of its full size the old man's sack swells with each find. */
const SACK_GROWTH = 0.05;

/** A godson on his knees pays off 500,000 with his household, and with his forehead. */
class Kowtows extends ZhaoCha<Name> {
  readonly profile = VERSION_2;
  readonly gameInfo = RECORD;
  readonly stage = lounge();
  readonly hints = mapHints(TIP, lounge, (stage, pen) => {
    // The hints show the state after wiping and smashing, so what covers the finds is taken away
    // and the finds are shown.
    hide(stage.daub, stage.baoXianGuiGuan);
    pen.omit('KeLiuLian', ...LEFT_OUT);
    show(stage.jieHunZheng, stage.gouQi, stage.baoXianGuiKai, stage.huangJinWa);
    stage.guiZi.doors.startOpen();
    pen.badge(art.maBu, stage.mabuSpine);
    pen.drag(stage.gaoGenXieNode, stage.baoXianGuiKai);
    pen.drag(stage.liuLian, stage.debtorArea);
  });
  override title = '拿出50万的诚意';
  /**
   * In the order of the voices man, old-man and woman in the sound bank below.
   */
  override speakers = [this.stage.debtor, this.stage.elder, this.stage.lady];
  override gapSeconds = 3.4;
  override counter: CounterRule = { title: '赔偿金：', direction: -1 };
  /**
   * Counted apart from the money, because finds pay into the same sum.
   */
  #kowtows = 0;

  override areas: Areas<this> = {
    guiZiTouchArea() {
      this.stage.guiZi.doors.open();
      popUp(this.stage.jieHunZheng);
      popUp(this.stage.gouQi);
      // The finds in the cupboard can't be taken before this, though they already exist on the
      // stage.
      this.unlock('JieHunZheng', 'GouQi');
    },
    debtorTouchArea: () => this.#kowtow(),
    elderTouchArea: () => this.talk(LINES.demand),
    daSaoTouchArea: () => this.talk(LINES.plea),
  };

  override props: Props<this, Name> = {
    maBu: {
      touchArea: this.stage.mabuSpine,
      when: () => this.stage.mabuSpine.active,
      callFunction: () => this.#wipe(),
    },
    gaoGenXieNode: {
      // There is one shoe to see at a time: it leaves the elder's hand when the drag begins. Every
      // way out has to end in #handShoeBack, or he would stay without it.
      pressed() {
        show(this.stage.shoe);
        this.stage.elder.takeOff(SHOE).loop(idle);
      },
      missed: () => this.#handShoeBack(),
      isFreeInSwing: true,
      swing: () => this.#smash(),
      uses: [
        {
          touchArea: this.stage.baoXianGuiGuan,
          endNode: this.stage.baoXianGuiKai,
          unlocks: 'JinChanChu',
          // Runs when the swing is over. Until then the closed safe stays in sight.
          callFunction: () => {
            hide(this.stage.baoXianGuiGuan);
            popUp(this.stage.huangJinWa);
            this.#handShoeBack();
          },
        },
      ],
    },
    liuLian: { touchArea: this.stage.debtorArea, callFunction: () => this.#kowtowOnDurian() },
  };

  override found(): void {
    const { sack } = this.stage;
    // A relative step, so finds add up: four of them make the sack 0.2 larger.
    tween(sack).by(0.3, { scale: SACK_GROWTH }, 'backOut').start();
  }

  /** Kowtows may take the sum below 0. */
  override isOnTarget(): boolean {
    // Without a money counter there is no target to reach, hence the first test.
    return !!this.money && this.money.allMoney <= 0;
  }

  override ending(): void {
    const { debtor, elder, lady, guard } = this.stage;
    elder.takeOff(SHOE).loop(laugh);
    guard.mood('happy').loop(clap);
    lady.mood('happy').loop(clap);
    debtor.mood('laughing').loop(clap);
    this.celebrate();
  }

  *#kowtow(): Script {
    const { debtor } = this.stage;
    // Counts first and compares then, so the twentieth tap is the last one, not the twenty-first.
    const isLast = ++this.#kowtows === KOWTOW.last;
    // That blocks all touches, so no line and no further kowtow can come in between.
    if (isLast) this.decide('lost');
    this.cutOff(this.node);
    this.voice('磕头');
    this.money?.pay(KOWTOW.money);
    // Three quarters of 20 is 15, so he is hurt up to the fifteenth kowtow and dizzy from the
    // sixteenth on.
    debtor.mood(this.#kowtows > KOWTOW.last * 0.75 ? 'dizzy' : 'hurt').play(hastyKowtow);
    if (!isLast) return;
    yield COLLAPSE_SECONDS.fall;
    this.#collapse();
  }

  #collapse(): void {
    const { debtor, elder, lady } = this.stage;
    this.voice('磕死后音效');
    debtor.wear(BUMP).mood('dizzy').loop(idle).play(fall);
    dizziness(debtor, { lasting: true, silent: true });
    elder.mood('shocked');
    lady.mood('crying');
    // The 3.3 seconds let the fall and the dizziness be seen, on top of the usual wait at the end.
    this.lose(COLLAPSE_SECONDS.end + this.endSeconds);
  }

  /**
   * Two scripts run side by side: #hitDurian waits for the forehead to land, while this one counts
   * the time to the find. The kowtow has to be playing before #hitDurian starts to wait for its
   * impact.
   */
  *#kowtowOnDurian(): Script {
    const { debtor, anvil, elder } = this.stage;
    popUp(anvil);
    this.voice('磕头');
    debtor.mood('hurt').play(kowtow);
    this.runOn(debtor, this.#hitDurian());
    elder.mood('shocked');
    yield DURIAN_SECONDS;
    this.findOnChaDian('KeLiuLian');
  }

  *#hitDurian(): Script {
    yield this.stage.debtor.moment('impact');
    impact(this.stage.anvil);
    this.stage.debtor.wear(BUMP);
  }

  *#wipe(): Script {
    const { mabuSpine, daub } = this.stage;
    const rag = mabuSpine.addChild(picture('抹布', art.maBu, { x: -70, y: 50 }));
    this.voice('抹布擦相框');
    fadeAway(daub, WIPE_SECONDS);
    // Eight strokes of 0.25 seconds fill the 2 seconds exactly. Each pair brings the rag back to
    // its x and 24 higher, so it climbs 96 in all while the dirt fades.
    const stroke = WIPE_SECONDS / 8;
    tween(rag).by(stroke, { x: 140, y: -12 }).by(stroke, { x: -140, y: -12 }).repeat(4).start();
    yield WIPE_SECONDS;
    rag.destroy();
    // The real painting opens and the fake closes only now. Whoever takes the fake during the
    // wiping keeps it and can take the real one too.
    this.unlock('ZhuMingYouHua');
    this.lock('JiaHua');
  }

  *#smash(): Script {
    const { gaoGenXieNode, baoXianGuiKai } = this.stage;
    this.voice('砸保险柜');
    // Waits for the whole knock, so the stars appear with the blow and not at its start.
    yield* knock(gaoGenXieNode, baoXianGuiKai, SMASH_SECONDS);
    impact(baoXianGuiKai, { silent: true });
  }

  /**
   * Called both after a hit and after a miss, and leaves the elder as he began, with the shoe
   * raised.
   */
  #handShoeBack(): void {
    hide(this.stage.shoe);
    this.stage.elder.wear(SHOE).loop(brandish);
  }
}

/**
 * The first four names are the effects that this level voices itself. The dialogue takes in the
 * lines of the finds and the two spoken on a tap.
 */
const sounds = soundBank({
  磕头: effects.hit,
  磕死后音效: effects.dizzy,
  抹布擦相框: effects.swoosh,
  砸保险柜: effects.hammer,
  ...dialogue(['man', 'old-man', 'woman'], [...Object.values(LINES), ...linesOf(RECORD)]),
});

export default level({ script: Kowtows, sounds });
