/*
 * Runs a level in which eleven banknotes are dragged onto targets to rescue an old couple at sea.
 * A note goes through react, which starts the target's own reaction, throws money about and
 * counts. For a purchase, step gives the hint, line and sound, and the reaction then changes the
 * scene and may reveal further targets. The current granny and the dance flag are kept between
 * notes, so that ship and dance can be bought in either order.
 */
import { Common5 } from '../../../../core/common5';
import type { Node, Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import type { Person } from '../../../../people/person';
import { fan } from '../../../../people/wardrobe/things';
import { smoke } from '../../../../props/effects/clouds';
import { coins } from '../../../../props/effects/coins';
import { moneyBurst, moneyRain } from '../../../../props/effects/money';
import { hearts, notes } from '../../../../props/effects/signs';
import { hintList, type Line, level, type Reactions, TouchLevel } from '../shared';
import { shuffle } from './cast';
import { AT_YOUR_SERVICE, BACK_AGAIN, GRANNY_SAYS, HINTS } from './lines';
import { seaside } from './scene';
import { DANCING_Y, glint } from './ship';
import { sounds } from './sounds';

/** Beside the ship only the water before its hull is left to hit. */
const OPEN_WATER = { y: -272, height: 250 };

/** An old couple in distress at sea, and nothing that money can't mend. */
class LuoNanLaoTai extends TouchLevel {
  readonly scene = seaside();
  readonly hints = hintList(HINTS);
  /**
   * Eleven, though there are twelve reactions: the dance is bought either in the barrel or on the
   * ship, and both use hint 0.
   */
  override goal = HINTS.length;
  override holdSeconds = 3.2;
  override logY = -586;
  override blocksAtEnd = false;

  /** In the barrel, and later on the ship. */
  granny: Person = this.scene.barrel.granny;
  isNaiNaiTiaoWu = false;

  override reactions: Reactions<this> = {
    ck_muTongLaoTai() {
      this.startDance();
    },
    ck_muTong() {
      const { barrel, ship, targets } = this.scene;
      // Must come before step, whose default speaker is this.granny, so that the lady aboard
      // speaks the line about the ship.
      this.granny = ship.lady;
      this.step(1, GRANNY_SAYS.ship, '游轮出场');
      hide(...barrel.parts, targets.granny);
      show(targets.table, targets.poster, targets.buoy, targets.railing);
      targets.water.set(OPEN_WATER);
      // A dance already paid for goes on with the new granny; otherwise the seated lady becomes
      // the target for it.
      if (this.isNaiNaiTiaoWu) this.dance();
      else show(targets.seatedLady);
      return ship.launch();
    },
    ck_chuanLaoTaiZuo() {
      this.startDance();
    },
    海报() {
      const { ship, targets } = this.scene;
      this.step(2, AT_YOUR_SERVICE, '闪亮', ship.waiter);
      show(targets.soda);
      return ship.callWaiter();
    },
    ck_雷碧() {
      this.step(3, GRANNY_SAYS.wine, '倒酒');
      this.scene.ship.pourWine();
    },
    ck_zhuoZi() {
      this.step(4, GRANNY_SAYS.seafood, '上菜');
      this.scene.ship.layTable();
    },
    ck_sheDeng() {
      this.step(5, GRANNY_SAYS.lights, '喝彩');
      this.scene.ship.lightUp();
    },
    游泳圈() {
      this.step(6, GRANNY_SAYS.toilet, '闪亮');
      this.scene.ship.installToilet();
    },
    ck_shaYu1(area) {
      const { map, shark, targets } = this.scene;
      this.step(7, GRANNY_SAYS.swimRing, '水花');
      smoke(map, { x: area.x, y: area.y, silent: true });
      hearts(shark.loop('正常'), { scale: 0.8, silent: true });
      show(targets.tameShark);
    },
    ck_shaYu2() {
      const { shark } = this.scene;
      this.step(8, GRANNY_SAYS.goldTeeth, '大嚼');
      glint(shark.loop('金牙'), 40, 116);
    },
    ck_海面() {
      this.step(9, GRANNY_SAYS.cleanSea, '水花');
      return this.scene.sea.cleanUp();
    },
    ck_daYe() {
      // He has no line to say, so the hint is set without step.
      this.hint(10);
      Common5.playEffectCustom(this.bundle, 'sound/老大爷起飞');
      this.scene.grandpa.takeOff();
    },
  };

  /** Every target costs a note, and is a step. */
  override react(target: Node): void {
    const { map } = this.scene;
    // Read before the reaction, which may hide targets. Going through world coordinates puts the
    // money in the right place on a zoomed map too.
    const { x, y } = target.toWorld();
    super.react(target);
    moneyBurst(map, map.fromWorld(x, y));
    coins(map, { ...map.fromWorld(x, y), scale: 0.6 });
    this.count();
  }

  step(hint: number, line: Line, sound: string, speaker = this.granny): void {
    this.hint(hint);
    this.say(line);
    this.sound(sound);
    speaker.speak(2);
  }

  startDance(): void {
    this.step(0, GRANNY_SAYS.dance, '闪亮');
    this.isNaiNaiTiaoWu = true;
    hide(this.scene.wish);
    this.changeMusic('sound/科目三老太太跳舞');
    this.dance();
  }

  /**
   * Serves both places. The lady aboard gets her dancing height and loses her stool even while the
   * dance is still in the barrel, so she is ready when the ship comes.
   */
  dance(): void {
    const { lady, stool } = this.scene.ship;
    hide(stool);
    lady.y = DANCING_Y;
    notes(this.granny.mood('laughing').hold(fan('#ff6a7a')).loop(shuffle), { lasting: true });
  }

  override *ending(): Script {
    const { map, grandpa, ship } = this.scene;
    this.win(5);
    // If the eleventh note went to the old man, this second lets him leave the water before land
    // stops his flight.
    yield 1;
    yield* grandpa.land();
    this.say(BACK_AGAIN);
    moneyRain(map, { lasting: true });
    yield 1.5;
    hide(grandpa.flyer);
    // Covers the change from the flyer to the man aboard.
    smoke(map, { x: grandpa.flyer.x + 40, y: grandpa.flyer.y + 80, scale: 0.7, silent: true });
    ship.welcomeGrandpa();
    this.sound('喝彩');
  }
}

export default level({ script: LuoNanLaoTai, sounds });
