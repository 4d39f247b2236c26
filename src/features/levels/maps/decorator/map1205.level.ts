/*
 * Runs the level in which a decorator recovers his debt: drags of the spade and the quilt swap
 * pictures and unlock items, and what is found counts the debt down. The uses of the spade share
 * one blow, #swing, and add their own aftermath to it. Hitting the toilet or covering the plain
 * tub locks that cheap item while its dear counterpart comes up. The nodes come from house() in
 * scene, the lines and sums from record.
 */
import { Common5 } from '../../../../core/common5';
import { type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cry, laugh } from '../../../../people/movements/basics';
import { cheer, shiver, startle } from '../../../../people/movements/feelings';
import { strike } from '../../../../people/movements/quarrels';
import { impact } from '../../../../props/effects/stars';
import { snow } from '../../../../props/effects/water';
import { dialogue, effects, soundBank } from '../../../../sound';
import {
  type Areas,
  type CounterRule,
  level,
  linesOf,
  mapHints,
  type Props,
  popUp,
  VERSION_2,
  ZhaoCha,
} from '../shared';
import art from './pictures';
import { LINES, type Name, RECORD, TRAPS } from './record';
import { house } from './scene';

/** From the drop of the spade to its blow, and from there to its return. */
const SWING_SECONDS = { blow: 0.5, rest: 0.2 };
/** From the broken window until she gives in. */
const FREEZING_SECONDS = 1;
const TIP =
  '墙上有条裂缝，拿铲子铲下去。\n把她的牛奶被丢进浴缸，身价翻倍。\n马桶和清水浴缸，别直接拿。';

/** An unpaid decorator takes his 200,000 out of the house, with a spade where need be. */
class Decorator extends ZhaoCha<Name> {
  readonly profile = VERSION_2;
  readonly gameInfo = RECORD;
  readonly stage = house();
  /**
   * The changes are made to the stage handed in, not to this.stage, so the game in play keeps its
   * secrets. They show the later state: carpet rolled back, with gold, egg and rubble in view.
   */
  readonly hints = mapHints(TIP, house, (stage, pen) => {
    const { crackArea, windowArea, maTong, floorArea } = stage;
    hide(stage.diTan);
    pen.omit(...TRAPS);
    show(stage.diTanKai, stage.huangJin, stage.jinDan, stage.suiQiangXie);
    pen.badge(art.chanZi, crackArea);
    pen.badge(art.chanZi, windowArea);
    pen.badge(art.chanZi, maTong);
    pen.badge(art.chanZi, floorArea);
    pen.drag(stage.beiZi, stage.yuGang);
  });
  override title = '讨回20万装修款';
  /**
   * The order has to match the speaker numbers in record, 0 for the decorator and 1 for the owner,
   * and the two voices given to dialogue below.
   */
  override speakers = [this.stage.decorator, this.stage.owner];
  /**
   * Counts down from the startMoney of 200,000: the piano at 2,000 leaves 198,000.
   */
  override counter: CounterRule = { title: '剩余欠款：', direction: -1 };

  override begin(): void {
    this.talk(LINES.demand);
  }

  override areas: Areas<this> = {
    daSaoTouchArea: () => this.talk(LINES.refusal),
  };

  override props: Props<this, Name> = {
    chanZi: {
      isFreeInSwing: true,
      uses: [
        {
          touchArea: this.stage.crackArea,
          swing: () => this.#shakeHouse(),
          endNode: this.stage.lanQiang,
          unlocks: 'QiangMianCaiLiao',
          callFunction: () => popUp(this.stage.suiQiangXie),
        },
        {
          touchArea: this.stage.windowArea,
          swing: () => this.#smash('拍玻璃碎'),
          endNode: this.stage.chuanghuSpine,
          unlocks: 'ChuangHu',
          callFunction: () => this.#letWinterIn(),
        },
        {
          touchArea: this.stage.maTong,
          swing: () => {
            // Locked as the swing starts, not at the blow, so the toilet can't be taken for 1,200
            // while the spade is in the air.
            this.lock('MaTong');
            return this.#smash('砸马桶');
          },
          unlocks: 'JinDan',
          callFunction: () => popUp(this.stage.jinDan),
        },
        {
          touchArea: this.stage.floorArea,
          swing: () => this.#shakeHouse(),
          endNode: this.stage.lanDiBanChaDian,
          unlocks: 'DiBanZhuan',
          callFunction: () => hide(this.stage.lanDiBan),
        },
      ],
      // A spade dropped on her only frightens her; a drop outside her area gets no reaction here.
      missed() {
        const { ownerArea, chanZi, owner } = this.stage;
        if (!Common5.checkContainsNode(ownerArea, chanZi)) return;
        owner.play(startle);
        this.talk(LINES.threatened);
      },
    },
    beiZi: {
      touchArea: this.stage.yuGang,
      // The quilt works only while the plain tub is showing, so not after the tub has been taken
      // or already turned to milk.
      when: () => this.stage.yuGang.active,
      endNode: this.stage.niuNaiYuGang,
      unlocks: 'YuGangNiuNai',
      callFunction() {
        hide(this.stage.yuGang);
        this.sound('落水');
        this.stage.owner.mood('shocked');
        // Without this the plain tub's 20,000 could still be claimed beside the milk bath's
        // 50,000, as both stand on the same spot.
        this.lock('YuGangZhengChang');
      },
    },
  };

  /** Taken as they are, these two are worth too little. */
  override found(name: Name): void {
    if (TRAPS.includes(name)) this.stage.owner.play(laugh);
  }

  override ending(): void {
    const { decorator, owner, chanZi, haul } = this.stage;
    hide(chanZi);
    popUp(haul);
    decorator.mood('laughing').loop(cheer);
    owner.loop(cry);
    this.celebrate();
  }

  /**
   * Ends at the moment of the blow, with the spade still on its way back. Callers can act on the
   * hit at once, but have to allow for the return themselves.
   */
  *#swing(sound: string): Script {
    const { chanZi, decorator } = this.stage;
    this.voice(sound);
    decorator.play(strike);
    // The first two steps, 0.4 and 0.1 seconds, add up to SWING_SECONDS.blow, and the last equals
    // SWING_SECONDS.rest; change them together. The closing -20 is the angle at which scene puts
    // the spade in his hand.
    tween(chanZi)
      .to(0.4, { angle: -70 }, 'quadOut')
      .to(0.1, { angle: 50 })
      .to(0.2, { angle: -20 })
      .start();
    yield SWING_SECONDS.blow;
    impact(chanZi, { silent: true });
  }

  /**
   * 0.5 seconds to the blow and 0.2 for the return: 0.7 in all.
   */
  *#smash(sound: string): Script {
    yield* this.#swing(sound);
    yield SWING_SECONDS.rest;
  }

  /**
   * Needs no rest of its own, as the shaking outlasts the spade's return. The last step brings the
   * set back to 0, or the whole room would stay tilted.
   */
  *#shakeHouse(): Script {
    yield* this.#swing('拍墙、地板音效');
    yield tween(this.stage.set)
      .to(0.15, { angle: -5 })
      .to(0.15, { angle: 5 })
      .repeat(2)
      .to(0.1, { angle: 0 })
      .play();
  }

  /** The draught lifts the carpet off her gold. */
  *#letWinterIn(): Script {
    const { set, glass, owner, diTan, diTanKai, huangJin } = this.stage;
    // The winter view is painted into the house picture behind the glass, so hiding the glass is
    // enough to open it.
    hide(glass);
    snow(set, { lasting: true, silent: true });
    yield FREEZING_SECONDS;
    this.talk(LINES.freezing);
    owner.loop(shiver);
    hide(diTan);
    show(diTanKai);
    popUp(huangJin);
    // Unlocked here and not by the window's own entry, which frees ChuangHu: the gold lies under
    // the carpet until this second has passed.
    this.unlock('HuangJin');
  }
}

/**
 * The first four keys must equal the names passed to #swing and sound. The dialogue covers the
 * lines from LINES as well as those of the items.
 */
const sounds = soundBank({
  '拍墙、地板音效': effects.stones,
  拍玻璃碎: effects.shatter,
  砸马桶: effects.hammer,
  落水: effects.splash,
  ...dialogue(['man', 'dry-woman'], [...Object.values(LINES), ...linesOf(RECORD)]),
});

export default level({ script: Decorator, sounds });
