/*
 * Runs a map on which a girl is cheered up find by find. Areas answer taps by showing things or
 * holding up close-ups, and props answer drags and lifted fingers. A find is either unlocked, to
 * be tapped afterwards, or counted at once by findOnChaDian; found then moves the bar and her
 * face, and plays the ending after the last. What has happened so far is mostly kept in which
 * nodes are active and which areas can be touched, so the order of those changes matters.
 */
import { Common5 } from '../../../../core/common5';
import { clock, type Script, type Touch, tween } from '../../../../engine';
import { shake } from '../../../../kit/shake';
import { hide, show } from '../../../../kit/visibility';
import type { Mood } from '../../../../people/look';
import { foldArms, stand } from '../../../../people/movements/basics';
import { clap, stamp } from '../../../../people/movements/feelings';
import { steam } from '../../../../props/effects/clouds';
import { dialogue, effects, soundBank } from '../../../../sound';
import { picture } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  type Line,
  level,
  linesOf,
  MapProp,
  mapHints,
  ProgressBar,
  type Props,
  VERSION_4,
  yaohuangAnim,
  ZhaoCha,
} from '../shared';
import closeUps from './close-ups.pictures';
import art from './pictures';
import { type Name, RECORD } from './record';
import { home, kiteFlying } from './scene';

/**
 * Taken from the record, so the bar's total and the test for the ending follow it when a find is
 * added. MOODS must then grow too, by one face for two finds.
 */
const FINDS = Object.keys(RECORD.ChaNode).length;
/** Her face after so many pairs of finds. */
const MOODS: Mood[] = ['sad', 'cross', 'neutral', 'happy', 'laughing', 'love'];
/** How far down a finger must go to tear the plan, in units of the screen. */
const TEAR_WAY = 200;
/**
 * Also the rest that #openAd waits for, so the map does not slide away while a second tap could
 * still fold the ad.
 */
const DOUBLE_TAP_SECONDS = 0.5;
/** For which what she has said last can still be read when she is gone. */
const LAST_WORDS_SECONDS = 0.5;

/** 别样童年: ten things cheer up a girl who does nothing but study. */
class Childhood extends ZhaoCha<Name> {
  readonly profile = VERSION_4;
  readonly gameInfo = RECORD;
  readonly stage = home();
  /**
   * Everything is set out as if already opened, so that each arrow can start from a thing that is
   * in sight.
   */
  readonly hints = mapHints('点击/拖动场景里面的物品帮助小女孩开心起来', home, (stage, pen) => {
    hide(stage.sheet.down);
    show(stage.openFridge, stage.drawer, stage.cartoon, stage.sheet.lifted);
    show(stage.iceCream, stage.rawChicken, stage.key, stage.kite);
    hide(stage.ovenDoor.shut);
    show(stage.ovenDoor.open);
    pen.drag(stage.rawChicken, stage.ovenDoor.shut);
    pen.drag(stage.key, stage.skates);
    pen.drag(stage.plan, stage.bin);
    pen.note('放好\n关门', 66, 580);
    pen.note('连点\n三下', 926, 600);
    pen.note('点开\n往下撕', 165, 1250);
    pen.note('先拿门票，再点手机', 700, 1286);
  });
  override speakers = [this.stage.nver, this.stage.mama];
  override counter: CounterRule = { title: '当前心情：', direction: 1, rolls: true };
  readonly progressBar = new ProgressBar('心情', FINDS, { tint: 0xf8788c });
  /** When the last tap hit the ad. The first one opens it. */
  #tappedAdAt: number | undefined;

  override begin(): void {
    this.node.addChild(this.progressBar.node);
  }

  override areas: Areas<this> = {
    dianshiArea() {
      show(this.stage.cartoon);
      this.unlock('donghuapian');
    },
    guiziArea() {
      Common5.playRecipe(effects.door);
      show(this.stage.drawer, this.stage.key);
    },
    shoujiArea() {
      this.holdUp(this.stage.views.phone);
    },
    youlechangArea() {
      this.holdUp(this.stage.views.ticket);
    },
    xingqubanArea() {
      // Read before it is overwritten, and each tap counts from the one before. Taps at 10.0, 10.7
      // and 11.0 open the ad, shake it and fold it, since the last two are 0.3 apart.
      const last = this.#tappedAdAt;
      this.#tappedAdAt = clock.time;
      if (last === undefined) this.run(this.#openAd());
      else if (clock.time - last <= DOUBLE_TAP_SECONDS) this.#foldAd();
      else shake(this.stage.ad);
    },
    bingxiangArea() {
      const { openFridge, rawChicken, iceCream } = this.stage;
      Common5.playRecipe(effects.door);
      show(openFridge, rawChicken, iceCream);
      this.unlock('bingqilin');
    },
    weiboKaiArea: () => this.#setOven(true),
    *weiboguanArea() {
      const { inOven, ovenDoor } = this.stage;
      this.#setOven(false);
      // Shutting an empty oven just shuts it, and it can be opened again.
      if (!inOven.raw.active) return;
      // Must follow #setOven(false), which has just made this area touchable; otherwise the door
      // could be opened during the roasting.
      this.area('weiboKaiArea').isCanTouch = false;
      yaohuangAnim(ovenDoor.shut);
      yield 2;
      hide(inOven.raw, ovenDoor.shut);
      show(inOven.roast, ovenDoor.open);
      steam(inOven.roast, { silent: true });
      this.unlock('kaojishu');
      this.voice('白鸡变烤鸡烤箱');
    },
    jihuaBiaoArea() {
      this.holdUp(this.stage.views.sizhi, this.stage.views.kechenbiao);
    },
    chuangArea() {
      const { sheet, kite } = this.stage;
      Common5.playRecipe(effects.swoosh);
      hide(sheet.down);
      show(sheet.lifted, kite);
      this.unlock('fengzheng');
    },
  };

  override props: Props<this, Name> = {
    烤鸡冰箱: {
      touchArea: this.stage.ovenDoor.shut,
      // #setOven makes this area touchable exactly when the door is open, so the flag tells
      // whether the chicken can go in.
      when: () => this.area('weiboguanArea').isCanTouch,
      endNode: this.stage.inOven.raw,
    },
    钥匙: {
      touchArea: this.stage.skates,
      unlocks: 'liubingxie',
      callFunction() {
        hide(this.stage.lock);
        Common5.playRecipe(effects.snap);
      },
    },
    sizhi: this.#view((touch) => {
      // y grows upward, so a finger that goes from 500 down to 300 gives 200, which is just
      // enough.
      if (touch.startY - touch.y >= TEAR_WAY) this.runOn(this.stage.views.sizhi, this.#tear());
    }),
    kechenbiao: this.#view(() => {
      const { views, plan } = this.stage;
      hide(views.kechenbiao, views.sizhi);
      this.cutOff(views.sizhi);
      // If the plan is gone from the wall but not yet used up, the tearing was cut off halfway and
      // is finished here. When it had already ended, the area is off and nothing counts twice.
      if (!plan.active && this.area('jihuaBiaoArea').isCanTouch) this.run(this.#usePlanUp());
    }),
    游乐园门票: this.#view(() => {
      hide(this.stage.views.ticket, this.stage.ticket);
      this.findOnChaDian('youlechangMenpiao');
      this.stage.mama.mood('happy').loop(foldArms);
      // Makes the phone wait for the ticket; the picture on the map is shaken to draw the eye
      // there.
      this.area('shoujiArea').isCanTouch = true;
      yaohuangAnim(this.stage.set.child('手机'));
    }),
    招生广告放大: this.#view(() => hide(this.stage.views.ad)),
    手机放大: this.#view(() => {
      const { set, views, mama } = this.stage;
      hide(views.phone);
      this.findOnChaDian('chumen');
      mama.walkTo(set.at(1100, 0).x, mama.y)(() => hide(mama));
    }),
  };

  override *found(name: Name): Script {
    const { set, nver } = this.stage;
    this.progressBar.show(this.findTimes, FINDS);
    const [{ mood }] = RECORD.ChaNode[name].lines as [Line];
    // A find whose first line has a mood of its own sets that one. Otherwise find 1 gives index 0,
    // finds 2 and 3 give 1, and find 10 gives 5, the last face.
    if (mood) nver.mood(mood).play(stamp);
    else nver.mood(MOODS[Math.floor(this.findTimes / 2)] as Mood).play(clap);
    if (this.findTimes < FINDS) return;
    // However cross the last find has made her.
    yield 2;
    nver.mood('laughing').play(clap);
    yield 1;
    hide(this.progressBar.node);
    this.voice('游戏成功结尾');
    yield nver.takeOff('hand').mood('laughing').starts(stand).runTo(set.at(1080, 0).x, nver.y);
    yield LAST_WORDS_SECONDS;
    // The player may have left the map zoomed or moved, and the meadow is meant to be seen whole.
    this.view.reset();
    const meadow = set.addChild(kiteFlying().set({ opacity: 0 }));
    this.raise(meadow);
    tween(meadow).to(0.5, { opacity: 255 }).to(5, { scale: 1.05 }).start();
  }

  /** A close-up stays in its place, and acts when the finger lifts. */
  #view(act: (touch: Touch) => void) {
    return {
      isFixed: true,
      released(touch: Touch) {
        act(touch);
        return true;
      },
    };
  }

  #setOven(isOpen: boolean): void {
    const { shut, open } = this.stage.ovenDoor;
    Common5.playRecipe(effects.door);
    // Each door picture shares its flag with the area that works it. Opening sets shut.active and
    // weiboKaiArea to false and the other pair to true, so one door is seen at a time.
    this.area('weiboKaiArea').isCanTouch = shut.active = !isOpen;
    this.area('weiboguanArea').isCanTouch = open.active = isOpen;
  }

  /** Before it slides to the ad, the map waits until no finger taps or pans any more. */
  *#openAd(): Script {
    const { set, views } = this.stage;
    let isTouched: boolean;
    const note = () => {
      isTouched = true;
    };
    set.onTouch('start', note);
    set.onTouch('move', note);
    show(views.ad);
    this.raise(views.ad);
    do {
      // Cleared before each wait, so a touch during that half second costs another half second,
      // and the loop ends after the first quiet one.
      isTouched = false;
      yield DOUBLE_TAP_SECONDS;
    } while (isTouched);
    // By now the ad may have been folded or its close-up closed, and then there is nothing to
    // slide to.
    if (views.ad.active) this.view.bringIn(views.ad);
  }

  /** Into a plane. */
  #foldAd(): void {
    const { set, ad, views } = this.stage;
    // Comes first, so that a further quick tap cannot fold the ad again.
    this.area('xingqubanArea').isTouchOff = true;
    const plane = set.addChild(picture('feijiSpine', art.纸飞机, { x: ad.x, y: ad.y }));
    hide(ad, views.ad);
    this.findOnChaDian('xingquban');
    tween(plane)
      .jumpTo(1.4, set.at(-100, 420), 160)
      .call(() => plane.destroy())
      .start();
  }

  *#tear(): Script {
    const { views, plan, bin } = this.stage;
    // Without this another long swipe on the falling sheet could start a second tear.
    views.sizhi.get(MapProp)?.closeTouchEvent();
    // Hidden before the fall begins, because closing the timetable takes this as the sign that the
    // plan is torn.
    hide(plan);
    this.voice('撕纸');
    views.sizhi.addChild(picture('裂口', closeUps.裂口));
    yield tween(views.sizhi)
      .delay(0.5)
      .to(0.6, { x: bin.x, y: bin.y + bin.height / 2, scale: 0.1, angle: 200 })
      .play();
    hide(views.sizhi);
    // Run apart from the close-up, whose own script is cut off when the timetable is closed.
    this.run(this.#usePlanUp());
  }

  *#usePlanUp(): Script {
    show(this.stage.scraps);
    // Switched off before the pause, which keeps the other way into this script shut while it
    // waits.
    this.area('jihuaBiaoArea').isCanTouch = false;
    yield 0.5;
    this.findOnChaDian('xuexiJihuaBiao');
  }
}

const sounds = soundBank({
  撕纸: effects.tear,
  白鸡变烤鸡烤箱: effects.right,
  游戏成功结尾: effects.applause,
  ...dialogue(['child', 'woman'], linesOf(RECORD)),
});

export default level({ script: Childhood, sounds });
