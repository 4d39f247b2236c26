/*
 * Runs the level in which the finds must add up to exactly 1000. A tap on an area runs its handler
 * in `areas`, which changes the stage and unlocks the item hidden there; finding that item then
 * leads to `found`. The safe takes a longer way: the wardrobe slides off, the keypad opens, and
 * the right code raises an event that ends in `#openSafe`. The deeds differ again, as one area
 * pays for many taps through `fangChanZhengNum`.
 */
import { Common5 } from '../../../../core/common5';
import { kpd_Event } from '../../../../core/events/event-enum';
import { EventMgr } from '../../../../core/events/event-mgr';
import { glide, stopTweens, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cry, idle } from '../../../../people/movements/basics';
import { beg, bow, clap, sigh, stamp } from '../../../../people/movements/feelings';
import { struck } from '../../../../people/movements/quarrels';
import { smoke } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { dizziness } from '../../../../props/effects/stars';
import { RUMBLE, RUSTLE } from '../../../../props/furniture/sounds';
import { dialogue, effects, soundBank } from '../../../../sound';
import { redraw, text } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  level,
  linesOf,
  mapHints,
  popUp,
  shower,
  VERSION_2,
  ZhaoCha,
} from '../shared';
import { codeLock } from '../shared/code-lock';
import art from './pictures';
import { CODE, LINES, MORE_DEEDS, type Name, RECORD } from './record';
import { FINERY, PEARL_ON_FLOOR, plainFlat } from './scene';

const DEED_PRICE = 5;
const GAIN = { size: 40, bold: true, color: 0xffe066, outlineWidth: 3, outlineColor: 0x5a2d12 };
const TIP = `点一下衣柜，后面有个保险柜。\n保险柜的密码是${CODE}。\n先点光房产证，别点游戏和名画。`;

/** The man in the vest is worth exactly a hundred billion, if one counts the right things. */
class HiddenFortune extends ZhaoCha<Name> {
  readonly profile = VERSION_2;
  readonly gameInfo = RECORD;
  readonly stage = plainFlat();
  /**
   * The callback changes the `stage` it is handed, not `this.stage`, and shows everything already
   * uncovered. The game and the painting are left out because each would add 1 and spoil the sum.
   */
  readonly hints = mapHints(TIP, plainFlat, (stage, pen) => {
    const { set } = stage;
    hide(stage.yiGui, stage.chuangLianGuan, stage.baoXianGuiGuan);
    pen.omit('YouXiBanZhuan', 'MingHua');
    show(stage.louCengShuZi, stage.jiu, stage.openSafe, stage.xianJin, stage.tooth);
    show(stage.xianShiQiGuPiao, stage.shouJiKai);
    stage.tv.play('on');
    pen.tap(set.child('keyboard'));
    pen.note('点十次', 224, 1278);
    // In the hints the lamp has not fallen, so the pearl's item moves up to where the lamp hangs.
    set.chaDianNode.child('YeMingZhu').set({ x: stage.dengSpine.x, y: stage.dengSpine.y });
  });
  override title = '让身价正好1000亿';
  /**
   * The order is that of the speaker numbers in the record, from `HEIR` = 0 to `PHONE` = 4. The
   * list of voices at `dialogue` follows it too, so all three must change together.
   */
  override speakers = [
    this.stage.nanyiSpine,
    this.stage.nanerSpine,
    this.stage.nvSpine,
    this.stage.tv,
    this.stage.shouJiGuan,
  ];
  override counter: CounterRule = {
    title: '身价：',
    direction: 1,
    format: (value) => (value ? `${value}亿` : '0'),
  };
  readonly keypad = codeLock({ code: CODE, event: kpd_Event.Check1209Mima, clue: '密码是我生日' });
  fangChanZhengNum = 0;

  override begin(): void {
    this.scene.root.addChild(this.keypad.node);
    // The keypad was given this same event, and `#openSafe` runs for it once only.
    EventMgr.onceEvent_custom(kpd_Event.Check1209Mima, this.#openSafe, this);
    this.talk(LINES.opening);
  }

  override areas: Areas<this> = {
    dianTiTouchArea() {
      Common5.playRecipe(effects.message);
      popUp(this.stage.louCengShuZi);
      this.unlock('DiXia18Ceng');
    },
    *yiGuiTouchArea() {
      Common5.playRecipe(RUMBLE);
      // The safe becomes tappable only after the slide of half a second, since until then the
      // wardrobe still covers it.
      yield tween(this.stage.yiGui).by(0.5, { x: 500 }).play();
      this.area('miMaXiangTouchArea').isCanTouch = true;
    },
    miMaXiangTouchArea() {
      // Centres the map before the lock opens. The area is marked `repeats` in the record, so a
      // lock closed unsolved can be opened again.
      this.stage.set.set({ x: 0, y: 0 });
      this.keypad.setMimaData(true);
    },
    jianPanTouchArea() {
      hide(this.stage.xianShiQiYouXi);
      popUp(this.stage.xianShiQiGuPiao);
      // The stock chart takes the place of the game on the monitor, so the item that is no longer
      // visible is locked as the other is unlocked.
      this.lock('YouXiBanZhuan');
      this.unlock('GuShiZiChan');
    },
    shouJiTouchArea() {
      this.talk(LINES.call);
      hide(this.stage.shouJiGuan);
      popUp(this.stage.shouJiKai);
      this.unlock('JiChengJiaChan');
    },
    chuangLianTouchArea() {
      Common5.playRecipe(RUSTLE);
      hide(this.stage.chuangLianGuan);
      show(this.stage.chuangLianKai);
      this.unlock('ZhiShengJi');
    },
    shuiChiTouchArea() {
      Common5.playRecipe(effects.bubbles);
      popUp(this.stage.jiu);
      this.unlock('MaoTaiYuanJiang');
    },
    dianShiTouchArea() {
      this.stage.tv.play('on');
      this.talk(LINES.news);
      this.unlock('ShouGouGongSi');
    },
    *dengTouchArea() {
      const { set, dengSpine, nanerSpine } = this.stage;
      // Ends any movement the lamp still has, which would otherwise compete with the fall.
      stopTweens(dengSpine);
      tween(dengSpine)
        .to(0.2, set.at(790, 800), 'quadIn')
        .jumpTo(0.8, set.at(...PEARL_ON_FLOOR), 160)
        .start();
      // Matches the 0.2 seconds of the fall, so the cry and the stars come as the lamp lands on
      // his head. The bounce to the floor lasts 0.8 more, and the 1.3 below leave the pearl at
      // rest for half a second before it can be found.
      yield 0.2;
      this.voice('被砸');
      nanerSpine.play(struck);
      dizziness(nanerSpine, { silent: true });
      yield 1.3;
      this.unlock('YeMingZhu');
    },
    yaChiTouchArea() {
      Common5.playRecipe(effects.sparkle);
      this.stage.nanyiSpine.mood('laughing');
      popUp(this.stage.tooth);
      this.unlock('ZuanShiYa');
    },
    /** Every tap takes a number, also one that pays nothing. */
    fangChanZhengTouchArea() {
      const nth = ++this.fangChanZhengNum;
      // The first tap belongs to the item itself. With `MORE_DEEDS` = 9, taps 2 to 10 pay 5 each,
      // 45 in all, and together with the item's own 5 the deeds bring 50.
      if (!this.item('FangChanZheng').isFindOut || nth < 2 || nth > MORE_DEEDS + 1) return;
      Common5.playRecipe(effects.coin);
      this.money?.pay(DEED_PRICE);
      // The number of the tap picks the node, from `fangChanZheng2` to `fangChanZheng10`, so the
      // set needs a child for each paying tap and none pays twice.
      const deed = this.stage.set.child(`fangChanZheng${nth}`);
      redraw(deed, art.deed);
      // As a child of the deed, the amount travels with it.
      deed.addChild(text('fangChanPlusStr', `+${DEED_PRICE}亿`, { y: 44 }, GAIN));
      glide(deed, 1, { y: deed.y + 100, opacity: 0 }, 'quadIn');
    },
    nvRenTouchArea() {
      this.talk(this.findTimes > 0 ? LINES.regret : LINES.scorn);
    },
    huangMaoTouchArea() {
      const isBoughtUp = this.item('ShouGouGongSi').isFindOut;
      this.talk(isBoughtUp ? LINES.defeat : LINES.boast);
      if (isBoughtUp) this.stage.nanerSpine.play(sigh);
    },
  };

  override found(name: Name): void {
    const { nanyiSpine, nanerSpine, nvSpine, tv } = this.stage;
    if (name === 'ZuanShiYa') nanyiSpine.mood('shy');
    if (name === 'ShouGouGongSi') {
      // The news has been on since the television was tapped; it ends once its item is found.
      tv.play('off');
      nanerSpine.mood('angry').play(stamp);
    }
    // Stands outside the conditions, so she claps for whichever item was found.
    nvSpine.mood('love').loop(idle).play(clap);
    hearts(nvSpine, { silent: true });
  }

  override ending(): void {
    const { set, nanyiSpine, nanerSpine, nvSpine, butler, ingots } = this.stage;
    smoke(nanyiSpine.wear(...FINERY).mood('smug'), { y: 120, scale: 0.6, silent: true });
    for (const node of [butler.loop(bow), ...ingots]) popUp(node);
    shower(set, art.banknote, set.width * 0.8);
    nanerSpine.loop(cry);
    nvSpine.loop(beg);
    this.celebrate();
  }

  #openSafe(): void {
    hide(this.stage.baoXianGuiGuan);
    show(this.stage.openSafe, this.stage.xianJin);
    this.unlock('XianJin');
  }
}

const sounds = soundBank({
  被砸: effects.hit,
  ...dialogue(
    ['man', 'boy', 'woman', 'narrator', 'old-man'],
    [...Object.values(LINES), ...linesOf(RECORD)],
  ),
});

export default level({ script: HiddenFortune, sounds });
