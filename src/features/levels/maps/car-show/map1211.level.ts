/*
 * Runs the car show level, in which each flaw found lowers the maker's value from 21 towards 0.
 * Taps and drags unlock flaws; #followView then lets through only those that are unlocked and
 * belong to the view on show. A find goes to found, which marks its twin, extends the falling
 * price line and plays the reaction. Some finds unlock the next: the crying passenger leads to the
 * flooded car. The unlocked set and the knock count last through every change of view.
 */
import { type Script, stopTweens, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { fixedTo, held } from '../../../../people/look';
import { cry, idle, point } from '../../../../people/movements/basics';
import { drink } from '../../../../people/movements/chores';
import { cheer } from '../../../../people/movements/feelings';
import { smoke } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { impact } from '../../../../props/effects/stars';
import { sweat } from '../../../../props/effects/water';
import { dialogue, effects, soundBank, speech } from '../../../../sound';
import { picture } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  fadeAway,
  level,
  linesOf,
  mapHints,
  type Props,
  popUp,
  VERSION_2,
  ZhaoCha,
} from '../shared';
import cars from './cars.pictures';
import { wipeBrow } from './cast';
import art from './pictures';
import { NAMES, type Name, NO_ICE_CREAM, RECORD, TWINS } from './record';
import { showroom } from './scene';

/** At this knock the car falls apart. */
const LAST_KNOCK = 5;
/** From that knock to the crack, and on to when the wreck lies still. */
const BREAK_SECONDS = [0.7, 1.3] as const;
/**
 * Equal to the length of the car's loushui clip, so the flooded car can be found once the water
 * has risen.
 */
const LEAK_SECONDS = 2;
const SWEAT_SECONDS = 3;
/** The share price's line in the chart: its start, its step for a find, its fall for 1 of value. */
const SLUMP = { x: -75, y: 49, step: 19, fall: 7.4 };
const CURTAIN_AREAS = ['chuangLianTouchArea1', 'chuangLianTouchArea2'];
const TIP =
  '展厅的帘子后面，藏着一整墙冰淇淋。\n点开胸前的工作证，再点一下。\n露了馅的地方，直接点。';

/** Each flaw that comes out at a car show costs the maker some of its market value. */
class CarShow extends ZhaoCha<Name> {
  readonly profile = VERSION_2;
  readonly gameInfo = RECORD;
  /**
   * Stands above speakers and props because their initial values read it; fields are set from top
   * to bottom.
   */
  readonly stage = showroom();
  /**
   * Poses the answer picture as if the card were swapped and the car wrecked, then marks where to
   * tap and drag.
   */
  readonly hints = mapHints(TIP, showroom, (stage, pen) => {
    hide(stage.lianziSpine, stage.gongZuoZheng);
    show(stage.linShiGong, stage.zhengJianFangDa);
    stage.cheSpine.loop('huangdong2');
    // The rings go over the enlarged card.
    stage.set.chaDianNode.order = 1;
    // Backstage flaws have no place in a picture of the stand. They are shown in the strip added
    // at the end.
    for (const item of stage.set.items)
      item.active = RECORD.ChaNode[item.name as Name].bindScene !== 'scene2';
    pen.tap(stage.bonnet);
    pen.note('先敲五下', 376, 572);
    pen.tap(stage.badge);
    pen.drag(stage.hongYiNv, stage.cheZiTouchArea);
    pen.tap(stage.phone);
    stage.set.addChild(picture('backstageFinds', cars.backstageFinds, stage.set.at(500, 84)));
  });
  override title = '让黑心车企市值归零';
  override speakers = [this.stage.jiedaiSpine];
  override counter: CounterRule = { title: '市值：', direction: -1, unit: '亿' };
  /**
   * Counts knocks on the bonnet and also tells the woman's drag whether the car is broken.
   */
  clickTimes = 0;
  /**
   * Starts with the four flaws whose bSwitch is true and only grows after that.
   */
  readonly #unlocked = new Set(NAMES.filter((name) => RECORD.ChaNode[name].bSwitch));
  /**
   * Where the next piece of the price line begins; #plot moves it on with each find.
   */
  #slumpEnd = { x: SLUMP.x, y: SLUMP.y };

  override onLoad(): void {
    super.onLoad();
    // Closes the locked flaws and those backstage before the first tap.
    this.#followView();
  }

  override areas: Areas<this> = {
    zhiBoTouchArea: () => {
      const { scene1, scene2 } = this.stage;
      this.voice('点击手机转场音效');
      // Takes over the stand's state before that is flipped, so exactly one of the two views is
      // active after each tap.
      scene2.active = scene1.active;
      scene1.active = !scene2.active;
      this.#followView();
    },
    chuangLianTouchArea1: () => this.#drawCurtain(),
    chuangLianTouchArea2: () => this.#drawCurtain(),
    zhengJianTouchArea1() {
      // The badge can be tapped again while the card is open, and the card should not pop up
      // twice.
      if (!this.stage.zhengJianFangDa.active) popUp(this.stage.zhengJianFangDa);
      // The record starts this area closed, so the card reacts only after it has been opened.
      this.area('zhengJianTouchArea2').isCanTouch = true;
    },
    zhengJianTouchArea2() {
      const { gongZuoZheng, linShiGong, badge } = this.stage;
      fadeAway(gongZuoZheng, 0.3);
      show(linShiGong);
      // With the card swapped, the badge has nothing more to open.
      badge.isTouchOff = true;
      this.unlock('LinShiGong');
    },
    *cheQianGaiTouchArea(bonnet) {
      const { cheSpine } = this.stage;
      impact(bonnet, { silent: true, scale: 0.6 });
      // Counts first and compares afterwards: knocks 1 to 4 leave the bonnet open, and the fifth
      // switches it off.
      bonnet.isTouchOff = ++this.clickTimes === LAST_KNOCK;
      cheSpine.play(bonnet.isTouchOff ? 'huangdong' : 'qiao');
      if (!bonnet.isTouchOff) return;
      yield BREAK_SECONDS[0];
      this.voice('车轮毂断裂');
      yield BREAK_SECONDS[1];
      // She can be dragged in as soon as the fifth knock is counted, during these 2 seconds. The
      // car then already plays ku, which must not be replaced.
      if (this.stage.hongYiNv.active) cheSpine.loop('huangdong2');
      // Opens both wheels and both lamps at once.
      this.unlock(...TWINS.flat());
    },
    meiNvTouchArea: () => this.talk(NO_ICE_CREAM),
  };

  override props: Props<this, Name> = {
    hongYiNv: {
      touchArea: this.stage.cheZiTouchArea,
      // The car must be broken and in view, since the drop area would otherwise accept her
      // backstage too.
      when: () => this.clickTimes >= LAST_KNOCK && this.stage.scene1.active,
      endNode: this.stage.passenger,
      unlocks: 'FuJiaShiKuQi',
      callFunction() {
        this.stage.cheSpine.loop('ku');
        this.stage.passenger.loop(cry);
        this.voice('女生哭');
      },
    },
  };

  /** An unlocked item can be found only while its view shows. */
  override unlock(...names: Name[]): void {
    // Kept even if the flaw's view is hidden, so it can be found as soon as that view returns.
    for (const name of names) this.#unlocked.add(name);
    this.#followView();
  }

  override *found(name: Name): Script {
    const { jiedaiSpine, cheSpine, reporter, visitor, paperCar } = this.stage;
    // The pair includes the found name itself, so both get marked; a flaw without a twin marks
    // nothing here.
    for (const twin of TWINS.find((pair) => pair.includes(name)) ?? [])
      this.item(twin).isFindOut = true;
    this.#plot(RECORD.ChaNode[name].money);
    // Finds can follow each other within 3 seconds. Without this, the earlier script would end the
    // new sweating too soon.
    this.cutOff(jiedaiSpine);
    this.runOn(jiedaiSpine, this.#sweat());
    switch (name) {
      case 'ZhengQiangBingQiLin':
        hide(this.stage.wish);
        visitor.hold(held(art.iceCream)).mood('happy').loop(drink);
        break;
      case 'ZhiBoXiaoJieJie':
        reporter.mood('angry').loop(point);
        hearts(this.stage.phone, { lasting: true, silent: true, scale: 0.6 });
        break;
      case 'LinShiGong':
        jiedaiSpine.wear(fixedTo('chest', art.tempBadge, 'neck'));
        break;
      case 'ZhiHuChe':
        // The paper car sways from the start, and that motion would disturb the fall.
        stopTweens(paperCar);
        tween(paperCar)
          .by(0.5, { y: 90, angle: -14 }, 'sineInOut')
          .by(0.6, { y: -116, angle: 14, scaleY: -0.4 })
          .start();
        break;
      case 'ShaCheShiLing':
        smoke(this.stage.crashedCar, { lasting: true, silent: true, x: -110, y: 40, scale: 0.6 });
        break;
      case 'CheQianBaiHua':
        popUp(this.stage.redLabel);
        break;
      case 'FuJiaShiKuQi':
        // The loop is set first and the single leak clip played on top, so the car stays flooded
        // afterwards.
        cheSpine.loop('soaked').play('loushui');
        yield LEAK_SECONDS;
        this.unlock('PaoShuiChe');
    }
  }

  override ending(): void {
    const { jiedaiSpine, reporter } = this.stage;
    // Otherwise a sweating script still under way would put the smug idle back over the crying.
    this.cutOff(jiedaiSpine);
    jiedaiSpine.loop(cry);
    reporter.mood('laughing').loop(cheer);
    this.celebrate();
  }

  /** Leaves in reach only what the view shows. */
  #followView(): void {
    for (const name of NAMES) {
      const { bindScene } = RECORD.ChaNode[name];
      // scene3 has no node on the stage, so it must be checked before the lookup.
      const isShown = bindScene === 'scene3' || this.stage[bindScene].active;
      this.item(name).isCanTouch = isShown && this.#unlocked.has(name);
    }
    for (const name of [...CURTAIN_AREAS, 'cheQianGaiTouchArea']) {
      // Rewritten at every swap. Used-up areas are therefore closed through isTouchOff, which this
      // leaves alone.
      this.area(name).isCanTouch = this.stage.scene1.active;
    }
  }

  *#drawCurtain(): Script {
    // Either half opens the whole curtain, so both are closed before the wait.
    for (const name of CURTAIN_AREAS) this.area(name).isTouchOff = true;
    yield this.stage.lianziSpine.play('animation');
    this.stage.visitor.mood('shocked');
    this.unlock('ZhengQiangBingQiLin');
  }

  *#sweat(): Script {
    const { jiedaiSpine } = this.stage;
    jiedaiSpine.play(wipeBrow);
    sweat(jiedaiSpine, { silent: true });
    yield SWEAT_SECONDS;
    jiedaiSpine.mood('smug').loop(idle);
  }

  /** Draws the share price on, down by what a find has cost. */
  #plot(money: number): void {
    const from = this.#slumpEnd;
    const fall = money * SLUMP.fall;
    // Negative because y grows upwards here. A find worth 1 falls 7.4 over 19 across, about -21
    // degrees; the ice cream's 12 falls 88.8, about -78.
    const angle = (Math.atan2(-fall, SLUMP.step) * 180) / Math.PI;
    // Anchored at its left end, so the piece turns about the point where the last one stopped. The
    // 2 extra units of width close the seam.
    const place = {
      ...from,
      angle,
      anchorX: 0,
      width: Math.hypot(SLUMP.step, fall) + 2,
      height: 6,
    };
    popUp(this.stage.chart.addChild(picture('slump', art.slump, place)));
    this.#slumpEnd = { x: from.x + SLUMP.step, y: from.y - fall };
  }
}

/**
 * The keys must match the names given to voice. The spoken lines come from the record, so new
 * excuses are included without a change here.
 */
const sounds = soundBank({
  点击手机转场音效: effects.swoosh,
  车轮毂断裂: effects.shatter,
  女生哭: speech('呜呜呜，哇啊啊，呜呜', 'loud-girl'),
  ...dialogue(['woman'], [NO_ICE_CREAM, ...linesOf(RECORD)]),
});

export default level({ script: CarShow, sounds });
