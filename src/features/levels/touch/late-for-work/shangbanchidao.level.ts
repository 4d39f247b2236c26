import { after, glide, type Node, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { foldArms, idle, run } from '../../../../people/movements/basics';
import { dance, reel, sigh, stamp, think } from '../../../../people/movements/feelings';
import type { Person } from '../../../../people/person';
import { smoke, stink } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { dizziness, impact } from '../../../../props/effects/stars';
import { redraw } from '../../../../ui/build';
import { sparkle } from '../../../../ui/sparkle';
import { type Line, level, type Reactions, TouchLevel, textHints } from '../shared';
import { BEAUTY, cramps } from './cast';
import { ANSWER, CLOSING, EXCHANGES, OPENING, REFUSAL, TIP } from './lines';
import art from './pictures';
import { entrance, inQueue, PLACES } from './scene';
import { sounds } from './sounds';
import * as stunts from './stunts';

const STEP_UP_SECONDS = 0.3;

/** Ten latecomers, and ten tricks to get them past the boss. */
class ShangBanChiDaoScript extends TouchLevel {
  readonly scene = entrance();
  readonly hints = textHints([TIP], [ANSWER]);
  override waitsForBubble = true;
  override shrinkSeconds = 0.2;
  override speakers = [this.scene.boss];
  /** The number of the staff member at the entrance. */
  curLayerIndex = 0;
  #isTrickOn = false;
  #hammerUses = 2;
  /** The take-away and the sack. */
  #couriersThings = 2;

  override begin(): void {
    this.say(OPENING);
  }

  /** A second finger may still hold a thing when a trick begins. */
  override react(node: Node): void {
    if (this.#isTrickOn) this.putBack(node);
    else super.react(node);
  }

  override reactions: Reactions<this> = {
    锤子move({ checkNode }) {
      hide(checkNode);
      const isOnBoss = checkNode === this.scene.onHead;
      return this.#trick(this.#hammer(isOnBoss));
    },
    闹钟动画spine() {
      this.sound('拨钟');
      return this.#trick(this.#clock());
    },
    /** It comes nearer, off the wall. */
    电视touch() {
      hide(this.scene.television);
    },
    电视屏幕() {
      const { television } = this.scene;
      redraw(television, art.news);
      show(television);
      return this.#trick(this.#excuse(EXCHANGES.新闻));
    },
    下水道盖touch() {
      return this.#trick(this.#sewer());
    },
    外卖员touch() {
      return this.#trick(this.#beauty());
    },
    麻袋move() {
      this.#takeFromCourier();
      return this.#trick(this.#sack());
    },
    剪刀move() {
      return this.#trick(this.#powerCut());
    },
    哗莱士move() {
      this.#takeFromCourier();
      this.scene.courier.loop(idle);
      return this.#trick(this.#takeAway());
    },
    洗浴中心() {
      sparkle(this.scene.boss);
      return this.#trick(this.#excuse(EXCHANGES.洗浴中心, 1.5));
    },
    电箱touch() {
      redraw(this.scene.fuseBox, art.boxOpen);
    },
    外卖盖子touch() {
      tween(this.scene.lid).by(0.2, { x: -80, y: -56, angle: 80 }).start();
    },
    *口袋touch() {
      const { drawnCard, card } = this.scene;
      this.sound('掏卡');
      yield tween(drawnCard.set({ active: true, scale: 0.3 }))
        .to(0.3, { scale: 1.5, y: 20 }, 'backOut')
        .delay(0.3)
        .to(0.1, { scale: 1, x: card.x, y: card.y })
        .play();
      hide(drawnCard);
      show(card);
    },
    *开关touch() {
      show(this.scene.lightsOut);
      yield 0.5;
      hide(this.scene.lightsOut);
      if (!this.#isTrickOn) this.say(REFUSAL);
    },
  };

  get #latecomer(): Person {
    return this.scene.staff[this.curLayerIndex] as Person;
  }

  /** Plays a trick with touches blocked; then the next one steps up, or the level is won. */
  *#trick(acting: Script): Script {
    const { set, boss, staff, belongings, award } = this.scene;
    this.#isTrickOn = true;
    this.block();
    this.speakers = [boss, this.#latecomer];
    yield* acting;
    boss.face('left').mood('cross').loop(foldArms);
    const queue = staff.slice(++this.curLayerIndex);
    if (queue.length === 0) {
      this.decide('won');
      hide(this.scene.courier);
      show(award);
      yield* this.#exchange([CLOSING]);
      this.win();
      return;
    }
    queue.forEach((who, n) => {
      tween(who)
        .jumpTo(STEP_UP_SECONDS, set.at(...inQueue(n)), 14)
        .start();
    });
    yield STEP_UP_SECONDS;
    show(belongings);
    this.#isTrickOn = false;
    this.unblock();
  }

  *#exchange(lines: readonly Line[]): Script {
    for (const line of lines) yield this.say(line);
  }

  #runIn(who = this.#latecomer): void {
    const { set, belongings } = this.scene;
    const { x, y } = set.at(...PLACES.door);
    hide(belongings);
    who.mood('laughing').runTo(x, y);
    tween(who)
      .delay(0.8)
      .to(0.4, { opacity: 0 })
      .call(() => hide(who))
      .start();
  }

  #takeFromCourier(): void {
    if (--this.#couriersThings === 0) show(this.scene.unmask);
  }

  *#excuse(lines: readonly Line[], secondsAfter = 0): Script {
    this.scene.boss.loop(idle);
    yield* this.#exchange(lines);
    this.#runIn();
    if (secondsAfter) yield secondsAfter;
  }

  *#hammer(isOnBoss: boolean): Script {
    yield* isOnBoss ? this.qiaoyunlaoban() : this.tongfengkou();
    if (--this.#hammerUses > 0) show(this.scene.hammer);
  }

  *qiaoyunlaoban(): Script {
    this.voice('锤子砸人');
    yield* stunts.knockOut(this.scene);
    const stars = dizziness(this.scene.boss.loop(reel), { lasting: true });
    after(1, () => this.#runIn(), this);
    yield* this.#exchange(EXCHANGES.锤子敲老板);
    stars.stop();
  }

  *tongfengkou(): Script {
    this.voice('锤子砸通风管道');
    yield* stunts.climbIntoDuct(this.scene, this.#latecomer);
    this.voice('管道爬行');
    yield* stunts.crawlThroughDuct(this.scene);
    this.scene.boss.loop(think);
    yield* this.#exchange(EXCHANGES.通风口);
  }

  *#clock(): Script {
    yield* stunts.turnClockBack(this.scene);
    yield* this.#excuse(EXCHANGES.闹钟);
  }

  *#sewer(): Script {
    this.sound('钻地');
    yield* stunts.tunnel(this.scene, this.#latecomer);
    this.scene.boss.loop(stamp);
    yield* this.#exchange(EXCHANGES.下水道);
  }

  *#beauty(): Script {
    const { boss, courier, courierBox } = this.scene;
    smoke(courier, { colour: '#ffc4d8' });
    sparkle(courier.become(BEAUTY).mood('shy').loop(dance));
    this.sound('变身');
    yield 0.5;
    hide(courierBox);
    const love = hearts(boss.face(courier).loop(idle), { lasting: true });
    this.#runIn();
    yield* this.#exchange(EXCHANGES.外卖美女);
    love.stop();
  }

  *#sack(): Script {
    const { boss, sackOnHead } = this.scene;
    show(sackOnHead);
    this.sound('套麻袋');
    yield tween(sackOnHead).by(0, { y: 200 }).by(0.5, { y: -200 }, 'quadIn').play();
    boss.loop(reel);
    this.#runIn();
    yield 1.5;
    hide(sackOnHead);
    boss.loop(stamp);
    yield* this.#exchange(EXCHANGES.麻袋);
    after(0, () => boss.play(sigh), this);
  }

  *#powerCut(): Script {
    const { boss, fuseBox, powerCut } = this.scene;
    this.voice('剪刀剪');
    redraw(fuseBox, art.boxCut);
    impact(fuseBox, { silent: true });
    yield 0.3;
    show(powerCut);
    this.#runIn();
    boss.mood('shocked').loop(think);
    yield 1.5;
    hide(powerCut);
    redraw(fuseBox, art.boxMended);
    yield* this.#exchange(EXCHANGES.剪刀);
  }

  *#takeAway(): Script {
    const { boss } = this.scene;
    const { x } = boss;
    const smell = stink(boss.loop(cramps), { lasting: true, x: -70, y: 110 });
    yield* this.#exchange(EXCHANGES.华莱士);
    this.sound('拉肚子');
    yield glide(boss.face('right').loop(run), 0.5, { x: 700 });
    smell.stop();
    this.#runIn();
    yield 1;
    yield glide(boss.face('left'), 0.5, { x });
  }
}

export default level({ script: ShangBanChiDaoScript, sounds });
