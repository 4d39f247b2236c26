/*
 * Runs the level in which the harmony total has to reach 10. Taps arrive in areas, drags and panel
 * buttons in props, and most of their handlers end in findOnChaDian with an item of RECORD, which
 * gives its worth and its spoken line. found() then sets the two women's moods by that worth and
 * by the total so far. The nodes come from household(), and ending() makes the picture of peace
 * with the same nodes.
 */
import type { Node, Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { held, inFarHand, type Mood } from '../../../../people/look';
import { cry, idle, laugh, stand } from '../../../../people/movements/basics';
import { drink, eat, mopUp, sweep } from '../../../../people/movements/chores';
import { hug, stamp, startle } from '../../../../people/movements/feelings';
import { slap, struck } from '../../../../people/movements/quarrels';
import type { Person } from '../../../../people/person';
import { handPrint } from '../../../../people/wardrobe/basics';
import { bowl, broom, mop } from '../../../../people/wardrobe/things';
import { hearts } from '../../../../props/effects/signs';
import { sweat } from '../../../../props/effects/water';
import { dialogue, effects, soundBank } from '../../../../sound';
import { redraw } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  fadeAway,
  type Line,
  level,
  linesOf,
  mapHints,
  type Props,
  popUp,
  VERSION_2,
  ZhaoCha,
} from '../shared';
import { cuff, newJacket } from './cast';
import art from './pictures';
import { LINES, type Name, RECORD } from './record';
import { household } from './scene';

/**
 * From the tap on the television to the find, so that the wife's answer doesn't start over the
 * newsreader.
 */
const NEWS_SECONDS = 4;
const ROCKING_SECONDS = 1.5;
/** With so much harmony they smile, and no longer scold or fold their arms. */
const THAW = 3;
const TIP = '空调没插电，先点插头。\n扫地的活儿，交给老公。\n那盘南瓜，谁也别给。';

/** Wife and mother make peace, at the man's expense. */
class InLaws extends ZhaoCha<Name> {
  readonly profile = VERSION_2;
  readonly gameInfo = RECORD;
  /**
   * Has to stand above speakers and props: class fields are set in the order they are written, and
   * both of those read this.stage while they are being set.
   */
  readonly stage = household();
  readonly hints = mapHints(TIP, household, (stage, pen) => {
    // These items sit on three people, several to a person, so the badges and drags below show the
    // moves instead.
    hide(...stage.handedOver);
    stage.closet.doors.startOpen();
    stage.sideboard.right.startOpen();
    show(stage.yiFu, stage.fangChanZheng);
    pen.badge(art.fangChanZheng, stage.nvRenTouchArea, -1);
    pen.badge(art.jiTang, stage.nvRenTouchArea);
    for (const name of ['yingEr', 'saoZhou', 'jiuPing'])
      pen.drag(stage.set.child(name), stage.nanRenTouchArea);
    pen.badge(art.yiFu, stage.poPoTouchArea, -1);
    pen.note('全部买下', 630, 1274);
  });
  override title = '让婆媳和睦值达到10';
  /**
   * The index is the voice number of the record, 0 for the wife and 1 for the mother. found()
   * relies on that when it compares qiPaoPos with these places.
   */
  override speakers = [this.stage.nvrenSpine, this.stage.popoSpine];
  override counter: CounterRule = { title: '和睦值：', direction: 1 };
  /**
   * Kept from begin() on, so that plugging in the cooler can stop the lasting sweat of both women.
   */
  #sweating: { stop(): void }[] = [];

  override begin(): void {
    this.#sweating = this.speakers.map((who) => sweat(who, { lasting: true, silent: true }));
  }

  override areas: Areas<this> = {
    kongTiaoTouchArea() {
      // Until the plug is in, each tap here costs a point and brings the mother's scolding. Once
      // the running cooler is shown, a tap does nothing.
      if (this.stage.kongTiaoKai.active) return;
      this.talk(LINES.thrift);
      this.money?.pay(-1);
      this.stage.popoSpine.play(stamp);
    },
    chaTouTouchArea() {
      hide(this.stage.kongTiaoGuan);
      show(this.stage.kongTiaoKai);
      redraw(this.stage.thermometer, art.mild);
      for (const drops of this.#sweating) drops.stop();
      this.findOnChaDian('KaiKongTiao');
    },
    // The headline is only voiced, without a bubble, and both women start at once. The find
    // follows when the wait is over.
    *dianShiTouchArea() {
      this.stage.tv.play('on');
      this.voice(LINES.news.str);
      for (const who of this.speakers) who.mood('shocked').play(startle);
      yield NEWS_SECONDS;
      this.findOnChaDian('DianShiXinWen');
    },
    zhiTuanTouchArea() {
      hide(this.stage.zhiTuan);
      popUp(this.stage.bingLiBenNode);
    },
    shouJiTouchArea: () => popUp(this.stage.gouWuCheNode),
    guiMenTouchArea() {
      this.stage.closet.doors.open();
      popUp(this.stage.father);
      popUp(this.stage.yiFu);
    },
    chouTiTouchArea() {
      this.stage.sideboard.right.open();
      popUp(this.stage.fangChanZheng);
    },
  };

  override props: Props<this, Name> = {
    yingEr: {
      touchArea: this.stage.nanRenTouchArea,
      // He stands up, rocks the baby for 1.5 seconds, and only then is the item found. The baby
      // stays in his arms until after the find.
      *callFunction() {
        const { nanrenSpine, yingEr } = this.stage;
        nanrenSpine.play(stand);
        nanrenSpine.carry(yingEr.loop(idle).mood('laughing'));
        yield ROCKING_SECONDS;
        this.findOnChaDian('HongXiaoHai');
        nanrenSpine.putDown();
        // The baby goes back to its old place, facing left, before it is hidden, because ending()
        // shows this same node again, laughing.
        hide(yingEr.set({ ...yingEr.recoveposi }).face('left'));
      },
    },
    chaoNanGua: {
      touchArea: this.stage.nvRenTouchArea,
      callFunction() {
        this.findOnChaDian('ChiNanGua');
        this.stage.nvrenSpine.hold(bowl()).play(eat);
        this.stage.popoSpine.play(cry);
      },
    },
    jiTang: {
      touchArea: this.stage.nvRenTouchArea,
      callFunction() {
        this.findOnChaDian('HeJiTang');
        this.stage.nvrenSpine.hold(bowl()).loop(idle).play(drink);
      },
    },
    jiuPing: {
      touchArea: this.stage.nanRenTouchArea,
      // Timed as one scene: he drinks for 1.1 seconds, the women swing, the blow lands 0.5 seconds
      // later, and the find comes after another 0.5, so 2.1 seconds after the drop.
      *callFunction() {
        const { nanrenSpine } = this.stage;
        nanrenSpine.mood('happy').hold(held(art.jiuPing)).play(drink);
        yield 1.1;
        nanrenSpine.takeOff('hand');
        // The bottle took the place of the broom in his hand, so he gets the broom back if he has
        // been set to sweep before.
        if (this.item('ErZiSaoDi').isFindOut) nanrenSpine.hold(broom());
        for (const who of this.speakers) who.mood('angry').play(slap);
        yield 0.5;
        this.voice('扇耳光');
        this.#hurtHim();
        yield 0.5;
        this.findOnChaDian('JinZhiHeJiu');
      },
    },
    saoZhou: {
      touchArea: this.stage.nanRenTouchArea,
      callFunction() {
        this.findOnChaDian('ErZiSaoDi');
        // putDown comes first because he may still have the baby in his arms, which he carries for
        // 1.5 seconds.
        this.stage.nanrenSpine.putDown().mood('tired').hold(broom()).loop(sweep).play(stand);
      },
      uses: [
        this.#refusal(this.stage.nvRenTouchArea, this.stage.nvrenSpine, LINES.wifeWontSweep),
        this.#refusal(this.stage.poPoTouchArea, this.stage.popoSpine, LINES.motherWontSweep),
      ],
    },
    fangChanZheng: {
      touchArea: this.stage.nvRenTouchArea,
      callFunction() {
        this.findOnChaDian('FangChanZheng');
        this.stage.nvrenSpine.hold(inFarHand(held(art.heldDeed))).loop(idle);
      },
    },
    yiFu: {
      uses: [
        {
          touchArea: this.stage.nvRenTouchArea,
          // The wife's jacket costs a point, and the mother takes it out on the man. #dress hides
          // the jacket either way, so whoever gets it first keeps it.
          callFunction: () => {
            this.#dress(this.stage.nvrenSpine, 'YiFuGeiXiFu');
            this.#cuffHim(this.stage.popoSpine);
          },
        },
        {
          touchArea: this.stage.poPoTouchArea,
          callFunction: () => this.#dress(this.stage.popoSpine, 'YiFuGeiPoPo'),
        },
      ],
    },
    btn_mai: this.#button(this.stage.gouWuCheNode, 'btn_mai', 'GouWuCheQingKong'),
    btn_shanchu: this.#button(this.stage.gouWuCheNode, 'btn_shanchu', 'GouWuCheShanChu'),
    bingLi: this.#button(this.stage.bingLiBenNode, 'bingLi', 'BingLi'),
  };

  /** Who speaks looks as the words are meant, and only then as things stand in the house. */
  override found(name: Name): void {
    if (name === 'GouWuCheQingKong') popUp(this.stage.parcels);
    const { money, lines } = RECORD.ChaNode[name];
    const isKind = money > 0;
    const isThaw = (this.money?.allMoney ?? 0) >= THAW;
    // A find worth 1 leaves them neutral at a total of 2 and happy at 3. A find worth -1 makes
    // them cross even at a total of 5.
    const mood = !isKind ? 'cross' : isThaw ? 'happy' : 'neutral';
    for (const who of this.speakers) {
      if (isThaw) who.loop(idle);
      this.cutOff(who);
      // A woman with a line in this item keeps the mood of her words until #calmDown changes it.
      // The other one changes at once.
      if (lines.some(({ qiPaoPos }) => this.speakers[qiPaoPos] === who)) {
        this.runOn(who, this.#calmDown(who, mood));
      } else who.mood(mood);
    }
    if (isKind) hearts(this.stage.nvrenSpine, { silent: true });
  }

  *#calmDown(who: Person, mood: Mood): Script {
    yield this.holdSeconds;
    // The level may have been decided during the wait, and then the moods set by ending() must
    // stay.
    if (!this.result) who.mood(mood);
  }

  override *ending(): Script {
    const { set, nvrenSpine, nanrenSpine, popoSpine, yingEr, teaTable, washboard } = this.stage;
    this.celebrate();
    show(yingEr.loop(laugh));
    // What stands on the table has to fade along with it, or it would be left hanging in the air.
    const onTable = ['jiTang', 'chaoNanGua', 'jiuPing', 'shouJi'].map((name) => set.child(name));
    for (const node of [teaTable, washboard, ...onTable]) fadeAway(node, 0.3);
    const corner = set.at(200, 1020);
    nanrenSpine.mood('crying').hold(mop()).loop(mopUp).walkTo(corner.x, corner.y)(() =>
      nanrenSpine.face('right'),
    );
    // Both women walk to the wife's height and stop at x 434 and 566, which is 66 to each side of
    // the middle at 500. The hearts' x of 66 is that same half gap.
    const { y } = nvrenSpine;
    popoSpine.mood('laughing').loop(hug).walkTo(set.at(566, 0).x, y);
    // Only the wife's walk is waited for. The man and the mother walk at the same time, and the
    // lasting hearts start when she has arrived.
    yield nvrenSpine.mood('love').takeOff('hand').loop(hug).walkTo(set.at(434, 0).x, y);
    hearts(nvrenSpine, { lasting: true, x: 66 });
  }

  /** A press on it closes its panel, and finds the item. */
  #button(panel: Node, name: string, item: Name) {
    const pressed = () => {
      hide(panel);
      this.findOnChaDian(item);
    };
    return { node: panel.child(name), isFixed: true, pressed };
  }

  /** She won't take the broom, however often it is offered. */
  #refusal(touchArea: Node, who: Person, words: Line) {
    // The offer finds no item. It earns a scolding and a blow for the man, and it repeats.
    const callFunction = () => {
      this.talk(words);
      this.#cuffHim(who);
    };
    return { touchArea, repeats: true, callFunction };
  }

  /**
   * Shared by both uses of the jacket. The loop goes back to idle, so she drops her scolding or
   * folded arms.
   */
  #dress(who: Person, item: Name): void {
    hide(this.stage.yiFu);
    who.wear(newJacket()).loop(idle);
    this.findOnChaDian(item);
  }

  /** Lands with her first word, which it doesn't cut off. */
  #cuffHim(who: Person): void {
    who.mood('angry').play(cuff);
    this.sound('扇耳光');
    this.#hurtHim();
  }

  #hurtHim(): void {
    this.stage.nanrenSpine.mood('sad').wear(handPrint()).play(struck);
  }
}

/**
 * The order of the three voices is that of the speaker numbers 0, 1 and 2 in the record, so a new
 * voice belongs at the end of both lists.
 */
const sounds = soundBank({
  扇耳光: effects.slap,
  ...dialogue(['woman', 'old-woman', 'narrator'], [...Object.values(LINES), ...linesOf(RECORD)]),
});

export default level({ script: InLaws, sounds });
