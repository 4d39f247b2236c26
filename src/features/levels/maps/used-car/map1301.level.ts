/*
 * Runs level 1301, where every flaw found brings the car's price down. A tap or a dropped prop
 * plays its mishap first and then unlocks the matching find; found gives the dealer's excuse and
 * sets the faces. The prize wheel stands apart: while it is open the props are fixed and the
 * remarks are silent, and it ends by making its own costly find. Whether zhuanPanNode is active is
 * the sign of that state.
 */
import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Picture, random, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import type { Mood } from '../../../../people/look';
import { cry } from '../../../../people/movements/basics';
import { cheer, dance, startle } from '../../../../people/movements/feelings';
import { smoke } from '../../../../props/effects/clouds';
import { impact } from '../../../../props/effects/stars';
import { swaying } from '../../../../props/idling';
import { dialogue, effects, soundBank } from '../../../../sound';
import { redraw, write } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  fadeAway,
  hop,
  type Line,
  level,
  mapHints,
  type Props,
  popUp,
  stopRattling,
  VERSION_4,
  yaohuangAnim,
  ZhaoCha,
} from '../shared';
import { FUR_COAT } from './cast';
import art from './pictures';
import { EXCUSES, type Name, RECORD, REMARKS } from './record';
import { showroom } from './scene';
import { spin } from './spin';

/**
 * The starter's spin and the wait for it both use this, so they end together.
 */
const CRANKING_SECONDS = 3.5;
/**
 * Only the degrees go to the rocking itself; the seconds are how long #crank waits for it.
 */
const ROCKING = { seconds: 1.3, degrees: 8 };
const FALL_SECONDS = 0.8;
/** The chandelier's bounce from the roof. */
const ONTO_THE_BOOT = { x: 240, y: -215, angle: -14, scaleX: -0.45, scaleY: -0.45 };
/** The dealer's face, three finds at a time. */
const COMPOSURE: Mood[] = ['sly', 'shy', 'worried', 'scared'];
const TIP =
  '车窗上的膜翘了角，往下撕。\n评分牌上的小数点能拿下来，挪到售价上。\n转盘别抽，一抽就亏。';

/** A car for over a million is haggled down, flaw by flaw, to the hundred that the buyer has. */
class UsedCar extends ZhaoCha<Name> {
  readonly profile = VERSION_4;
  readonly gameInfo = RECORD;
  /**
   * speakers and props read this.stage while the object is being built, so this field has to stay
   * above them.
   */
  readonly stage = showroom();
  /**
   * The hint stage shows the car with its covers off and its damage done, so that the flaws can be
   * pointed at.
   */
  readonly hints = mapHints(TIP, showroom, (stage, pen) => {
    const { set, qianBoli, qianBoli2, wetPaint, yingqingai, tyre } = stage;
    hide(qianBoli, qianBoli2, wetPaint, yingqingai, tyre, stage.ticker, stage.paperCorner);
    // The wheel is a loss, so it is left out of what there is to find.
    pen.omit('zhuanPanChouJiang');
    show(stage.huaheng, stage.motor, stage.chedengSui, stage.luntaiPo, stage.roofHole);
    show(stage.houchemen1, stage.houchemen2, stage.report);
    pen.tap(stage.diaodengSpine);
    pen.drag(stage.xiaoshudian, stage.jiangJiaArea);
    pen.badge(art.yaogang, stage.chekaideng);
    pen.badge(art.貂皮, stage.huaheng, 0.3);
    // By the coat, one would only get the coat.
    pen.drag(set.area('买家的头', 328, 960, 100, 100), stage.houzuoArea);
    pen.note('往下撕', 440, 578);
    pen.note('点后门', 590, 1038);
  });
  override title = '把车价砍到100块';
  override speakers = [this.stage.dealer, this.stage.wife, this.stage.buyer];
  override counter: CounterRule = { title: '当前售价：', direction: -1, rolls: true };

  override begin(): void {
    swaying(this.stage.diaodengSpine, 4, 1);
  }

  override areas: Areas<this> = {
    *DengGuangTouchArea() {
      const { diaodengSpine: lamp, roofHole, qicheNode } = this.stage;
      // The sway begun in begin would otherwise go on working against the fall.
      stopRattling(lamp);
      yield tween(lamp).by(FALL_SECONDS, { y: -270 }, 'cubicIn').play();
      this.voice('掉落');
      show(roofHole);
      impact(roofHole, { silent: true });
      hop(qicheNode, 12);
      // The values are added to what the lamp has, so a scale of 1 becomes 0.55. The find is
      // unlocked only when the lamp has come to rest.
      yield tween(lamp).by(0.4, ONTO_THE_BOOT, 'quadOut').play();
      this.unlock('cheDingPoDong');
    },
    houchemenArea() {
      Common5.playRecipe(effects.fall);
      show(this.stage.houchemen1);
      popUp(this.stage.houchemen2);
      this.unlock('houMen');
    },
    chouTiArea() {
      this.stage.office.drawer.open();
      hide(this.stage.paperCorner);
      popUp(this.stage.report);
      this.unlock('chuXianShiGuDan');
    },
    zhuanpanArea() {
      popUp(this.stage.zhuanPanNode);
      // Nothing can be dragged while the wheel covers the scene; zhuanpanArea2 frees the props
      // again.
      for (const prop of Object.values(this.props)) prop.isFixed = true;
      this.area('zhuanpanArea2').isCanTouch = true;
    },
    /** It stops on the main prize, and then creeps on to the smallest. */
    *zhuanpanArea2() {
      // With random() between 0 and 1 this is a whole number from -59 to -45. A draw of 0.5 gives
      // -52, and the first spin is then -1132: three full turns and 52 degrees.
      const stop = Math.trunc(-15 * random() - 45);
      Common5.playRecipe(effects.drums);
      yield* spin(this.stage.wheel, stop - 1080);
      yield 1;
      yield* spin(this.stage.wheel, -60);
      hide(this.stage.zhuanPanNode);
      for (const prop of Object.values(this.props)) prop.isFixed = false;
      // The player doesn't tap this find; the wheel makes it for him.
      this.findOnChaDian('zhuanPanChouJiang');
    },
    dasaoArea: () => this.#remark(REMARKS.dasaoArea),
    guanjiaArea: () => this.#remark(REMARKS.guanjiaArea),
    maiJiaArea: () => this.#remark(REMARKS.maiJiaArea),
  };

  override props: Props<this, Name> = {
    xiaoshudian: {
      touchArea: this.stage.jiangJiaArea,
      endNode: this.stage.placedPoint,
      unlocks: 'jiangJiaPai',
      // void drops what impact returns, so that the prop isn't handed a result as if it were a
      // script.
      callFunction: () => void impact(this.stage.placedPoint),
    },
    yaogang: {
      touchArea: this.stage.qicheTouchArea,
      *callFunction() {
        yield* this.#crank(art.yaogang);
        // The bonnet flies alongside this script. Its flight takes 0.7 seconds, so it is gone
        // before the headlight bursts at 1.
        this.run(this.#blowHood());
        yield 1;
        this.#burstHeadlight();
      },
    },
    yaogang2: {
      touchArea: this.stage.qicheTouchArea,
      *callFunction() {
        yield* this.#crank(art.yaogang2);
        this.#burstHeadlight();
      },
    },
    qianBoli: this.#pane(this.stage.qianBoli, 'suiBoli'),
    qianBoli2: this.#pane(this.stage.qianBoli2, 'zuoYiPoDong'),
    maiJiaPeo: { touchArea: this.stage.houzuoArea, callFunction: () => this.#sitIn() },
    貂皮: {
      node: this.stage.coat,
      touchArea: this.stage.huaheng,
      pressed() {
        // The props are fixed while the wheel is open, and without this check a mere press would
        // still undress him.
        if (this.stage.zhuanPanNode.active) return;
        this.stage.coat.opacity = 255;
        this.stage.buyer.takeOff(...FUR_COAT);
      },
      // Undoes pressed: the loose coat turns invisible again and he is back in his own.
      missed() {
        this.stage.coat.opacity = 0;
        this.stage.buyer.wear(...FUR_COAT);
      },
      callFunction: () => this.#wipe(),
    },
  };

  override found(name: Name): void {
    const { dealer, buyer } = this.stage;
    this.#subtitle(RECORD.ChaNode[name].excuse);
    // Values of 0 to 2 leave him sly, 3 to 5 shy, 6 to 8 worried and 9 to 11 scared. Anything
    // higher runs off the list and stays scared.
    dealer.mood(COMPOSURE[Math.floor(this.findTimes / 3)] ?? 'scared').play(startle);
    buyer.mood('smug');
    // For the wheel alone the moods set above are turned round: the buyer is shocked and the
    // dealer cheers.
    if (name !== 'zhuanPanChouJiang') return;
    buyer.mood('shocked').play(startle);
    dealer.mood('laughing').play(cheer);
  }

  override ending(): void {
    const { dealer, buyer, wife, zhuanPanNode } = this.stage;
    hide(zhuanPanNode);
    dealer.loop(cry);
    buyer.mood('laughing').loop(dance);
    wife.mood('laughing').loop(cheer);
    this.celebrate();
  }

  /** A bubble would cover the car, so the words show on the display above it. */
  #subtitle(words: Line): void {
    // The voice is looked up by the text itself, so a line needs its entry in the sound bank.
    this.voice(words.str);
    write(this.stage.ticker, words.str);
    hop(this.stage.ticker, 8);
    // The line's position picks the dealer (0), the wife (1) or the buyer (2); any other number
    // moves no one's mouth.
    this.speakers[words.qiPaoPos]?.speak(1.5);
  }

  #remark(words: Line): void {
    if (!this.stage.zhuanPanNode.active) this.#subtitle(words);
  }

  /** A film that comes off once it is pulled clear of the windows. */
  #pane(node: Node, unlocks: Name) {
    const callFunction = () => Common5.playRecipe(effects.tear);
    return {
      node,
      touchArea: this.stage.suiboliArea,
      byBox: 'clear' as const,
      unlocks,
      callFunction,
    };
  }

  *#crank(starter: Picture): Script {
    const { cheyaoshi1, qicheNode } = this.stage;
    this.voice('汽车启动');
    redraw(cheyaoshi1, starter);
    show(cheyaoshi1);
    // Five full turns, slow at first and then faster.
    tween(cheyaoshi1).by(CRANKING_SECONDS, { angle: -1800 }, 'quadIn').start();
    smoke(qicheNode, { x: 340, y: -90, silent: true });
    yield CRANKING_SECONDS;
    hide(cheyaoshi1);
    yaohuangAnim(qicheNode, ROCKING.degrees);
    yield ROCKING.seconds;
  }

  *#blowHood(): Script {
    const { yingqingai, motor } = this.stage;
    this.voice('飞出');
    popUp(motor);
    smoke(motor, { silent: true });
    yield tween(yingqingai).by(0.7, { x: -120, y: 760, angle: 500 }, 'quadOut').play();
    hide(yingqingai);
    this.unlock('dianDongMaDa');
  }

  #burstHeadlight(): void {
    const { chedengSui, chekaideng } = this.stage;
    this.voice('灯罩破碎');
    show(chedengSui, chekaideng);
    impact(chedengSui, { silent: true });
    this.unlock('cheDengPoSui');
  }

  /** The back seat is too much for the tyre under it. */
  *#sitIn(): Script {
    const { maiJiaPeo, passenger, qicheNode, tyre, luntaiPo } = this.stage;
    this.voice('泄气');
    show(passenger);
    smoke(tyre, { silent: true });
    // The squash isn't waited for here; the pause after it has the same length, so the tyre is
    // swapped when it is flattest.
    glide(tyre, 1.2, { scaleX: 1.25, scaleY: 0.7, y: tyre.y - 16 });
    yield 1.2;
    hide(tyre, passenger);
    show(luntaiPo);
    hop(qicheNode, 12);
    // The buyer was dragged to the back seat, so he is put back where he stood and shown again.
    maiJiaPeo.set({ ...maiJiaPeo.recoveposi, active: true });
    this.unlock('baoTai');
  }

  *#wipe(): Script {
    const { huahengSpine, wetPaint, huaheng } = this.stage;
    this.voice('擦拭油漆');
    // The scratch is shown before the paint starts to fade, so it comes through gradually.
    show(huahengSpine, huaheng);
    fadeAway(wetPaint, 1.2);
    yield tween(huahengSpine).by(0.15, { x: 50 }).by(0.15, { x: -50 }).repeat(4).play();
    hide(huahengSpine);
    this.unlock('huaHeng');
  }
}

/**
 * The keys are the very words passed to voice above. The excuses and remarks are added by their
 * text.
 */
const sounds = soundBank({
  汽车启动: effects.engine,
  飞出: effects.explosion,
  灯罩破碎: effects.shatter,
  泄气: effects.spray,
  擦拭油漆: effects.swoosh,
  掉落: effects.stones,
  ...dialogue(['man', 'loud-girl', 'villain'], [...EXCUSES, ...Object.values(REMARKS)]),
});

export default level({ script: UsedCar, sounds });
