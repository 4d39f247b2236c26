/*
 * Runs level 1303, where goods are taken from the boss until they cover the wages. The charger
 * wakes the phone, the phone shows the code, and the keypad's event opens the safe and unlocks the
 * cash in it. The fridge and the drawer unlock their finds in the same manner, but with one tap.
 * Progress is kept in the areas' isCanTouch flags and in which finds are locked. found and ending
 * only change faces and props to match.
 */
import { kpd_Event } from '../../../../core/events/event-enum';
import { EventMgr } from '../../../../core/events/event-mgr';
import { glide, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cry } from '../../../../people/movements/basics';
import { cheer } from '../../../../people/movements/feelings';
import { struck } from '../../../../people/movements/quarrels';
import { impact } from '../../../../props/effects/stars';
import { sweat } from '../../../../props/effects/water';
import { dialogue, effects, soundBank } from '../../../../sound';
import { redraw } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  type Line,
  level,
  linesOf,
  mapHints,
  type Props,
  popUp,
  shower,
  VERSION_4,
  ZhaoCha,
} from '../shared';
import { codeLock } from '../shared/code-lock';
import art from './pictures';
import { CODE, CRIES, type Name, RECORD, TRAPS } from './record';
import { office } from './scene';

const CLOSE_UP_SECONDS = 2;
/** In units of the doll. */
const FACE_HEIGHT = 270;
/** A find worth at least this makes him sweat. */
const PAINFUL = 40_000;
const TIP =
  '保险柜的密码在他手机里，先给手机充电。\n手机亮了，点开看密码，再开保险柜。\n钥匙、银行卡、题字和手机不值钱，别拿。';

/** The boss owes half a million in wages, and says: take what you like. */
class UnpaidWages extends ZhaoCha<Name> {
  readonly profile = VERSION_4;
  readonly gameInfo = RECORD;
  readonly stage = office();
  /**
   * The hints get the builder office, not this.stage, so what is opened in this callback is the
   * stage handed to it and not the one in play.
   */
  readonly hints = mapHints(TIP, office, (stage, pen) => {
    pen.omit(...TRAPS);
    show(stage.liquor, stage.deed, stage.openSafe);
    stage.cooler.door.startOpen();
    stage.board.drawer.startOpen();
    pen.drag(stage.charger, stage.shoujiSpine);
  });
  override title = '讨回50万工资';
  override speakers = [this.stage.laobanSpine];
  override holdSeconds = 3;
  override counter: CounterRule = { title: '当前金额：', direction: 1, rolls: true };
  readonly keypad = codeLock({ code: CODE, event: kpd_Event.Check1303Mima, clue: '密码在手机里' });
  #swats = 0;

  override begin(): void {
    this.scene.root.addChild(this.keypad.node);
    // The handler is passed without being bound, so the third argument has to supply its this.
    EventMgr.onceEvent_custom(kpd_Event.Check1303Mima, this.#openSafe, this);
  }

  override areas: Areas<this> = {
    bingxiangArea() {
      this.voice('开冰箱');
      this.stage.cooler.door.open();
      // The bottle is active at once but transparent; it waits 0.15 seconds for the door and is
      // fully visible after 0.3.
      tween(this.stage.liquor.set({ active: true, opacity: 0 }))
        .delay(0.15)
        .to(0.15, { opacity: 255 })
        .start();
      this.unlock('GuoTou');
    },
    choutiArea() {
      this.voice('开抽屉');
      this.stage.board.drawer.open();
      popUp(this.stage.deed);
      this.unlock('Fangchangzheng');
    },
    baoxianguiArea() {
      // The phone's touch flag also tells whether it has been charged: the record starts it as
      // false and the charger sets it to true.
      this.keypad.setMimaData(this.area('shoujiArea').isCanTouch);
    },
    shoujiArea() {
      // The area can be tapped repeatedly, and a script left from an earlier tap would hide the
      // new close-up too soon.
      this.cutOff(this.stage.closeUp);
      this.runOn(this.stage.closeUp, this.#showCode());
    },
  };

  override props: Props<this, Name> = {
    changyinpai: {
      uses: CRIES.map(() => ({ touchArea: this.stage.laobanArea })),
      swing() {
        // The index runs 0, 1, 2, and uses holds one entry per cry, so it can't pass the end. The
        // cast silences the compiler about that, so keep the two lists tied together.
        return this.#swat(CRIES[this.#swats++] as Line);
      },
    },
    充电器: {
      touchArea: this.stage.shoujiArea1,
      // A phone that has been taken can't be charged.
      when: () => !this.item('Shouji').isFindOut,
      callFunction() {
        this.voice('充电');
        redraw(this.stage.shoujiSpine, art.charging);
        this.area('shoujiArea').isCanTouch = true;
        // From here on a tap on the phone shows the code and no longer takes the phone.
        this.lock('Shouji');
      },
    },
  };

  override found(name: Name): void {
    // The coat at 48,000 hurts, for example, while the toad at 35,000 only leaves him sly.
    const isPainful = RECORD.ChaNode[name].money >= PAINFUL;
    this.stage.laobanSpine.mood(isPainful ? 'worried' : 'sly');
    if (isPainful) sweat(this.stage.laobanSpine, { silent: true });
    if (name === 'Jingxianlian') hide(this.stage.chain);
    if (name === 'GuoTou') this.stage.cooler.door.shut();
    if (name === 'Fangchangzheng') this.stage.board.drawer.shut();
  }

  override ending(): void {
    const { set, laobanSpine, worker, cook, placard, wages } = this.stage;
    laobanSpine.loop(cry);
    for (const paid of [worker, cook]) paid.mood('laughing').loop(cheer);
    hide(placard);
    popUp(wages);
    shower(set, art.banknote, set.width * 0.8);
    this.celebrate();
  }

  *#showCode(): Script {
    this.holdUp(this.stage.closeUp);
    yield CLOSE_UP_SECONDS;
    hide(this.stage.closeUp);
  }

  *#swat(outcry: Line): Script {
    const { set, changyinpai, laobanSpine } = this.stage;
    this.voice('苍蝇拍');
    // The glide isn't waited for, so the stagger and the stars start along with it. The swatter
    // turns 120 degrees in 0.1 seconds, from -50 to 70.
    glide(changyinpai.set({ ...set.at(660, 520), angle: -50 }), 0.1, {
      ...set.at(590, 570),
      angle: 70,
    });
    laobanSpine.play(struck);
    impact(laobanSpine, { silent: true, x: 0, y: FACE_HEIGHT });
    yield 0.8;
    this.talk(outcry);
    yield 2;
    // This is the angle at which the scene first laid it down.
    changyinpai.angle = -20;
  }

  #openSafe(): void {
    show(this.stage.openSafe);
    this.stage.laobanSpine.mood('shocked');
    this.area('baoxianguiArea').isCanTouch = this.area('shoujiArea').isCanTouch = false;
    // The phone is locked here without asking whether charging has done so already.
    this.lock('Shouji');
    this.unlock('BaoxianguiQian');
  }
}

const sounds = soundBank({
  苍蝇拍: effects.slap,
  充电: effects.message,
  开冰箱: effects.wind,
  开抽屉: effects.swoosh,
  ...dialogue(['villain'], [...CRIES, ...linesOf(RECORD)]),
});

export default level({ script: UnpaidWages, sounds });
