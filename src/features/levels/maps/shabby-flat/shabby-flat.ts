/*
 * Runs the haggling over the flat. Taps and dragged props change the look of a thing and then
 * unlock the find that belongs to it; the base class is told of finds by name, and each one calls
 * found, which calms the couple down later. Some steps open others: the cloth frees the hammer,
 * the hammer opens the lock and the wall, and the curtain makes the air conditioner usable. The
 * lasting sweat of buyer and owner is kept in one list, so that new heat, calm or the ending can
 * stop it.
 */
import { type Node, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cry, kneel } from '../../../../people/movements/basics';
import { cheer, startle } from '../../../../people/movements/feelings';
import { smoke } from '../../../../props/effects/clouds';
import type { Effect } from '../../../../props/effects/effect';
import { impact } from '../../../../props/effects/stars';
import { splash, sweat } from '../../../../props/effects/water';
import { dialogue, effects, soundBank } from '../../../../sound';
import { redraw } from '../../../../ui/build';
import {
  type Areas,
  type CounterRule,
  knock,
  linesOf,
  mapHints,
  type Props,
  popUp,
  rattle,
  stopRattling,
  ZhaoCha,
} from '../shared';
import art from './pictures';
import { type Name, RECORD, TRAPS } from './record';
import { flat } from './scene';

const TIP = '红布下面有东西，往上掀开。\n让大嫂试试那张床。\n裂缝没砸先别点，也别砸第二锤。';
const BLOW_SECONDS = 1.5;
/**
 * The length of the plug's three moves together: 1.2 + 0.3 + 0.5. Change them as one, or the
 * fountain starts before the plug has landed.
 */
const PLUG_SECONDS = 2;
/** How long toilet, curtain, air conditioner and television take to show their defect. */
const REVEAL_SECONDS = 0.5;
/** From a find until both have calmed down. */
const QUARREL_SECONDS = 4.6;
const FLASH_FADE_SECONDS = 0.2;

/** A buyer finds, or makes, enough defects to get a flat for a hundredth of its price. */
export abstract class ShabbyFlat extends ZhaoCha<Name> {
  readonly gameInfo = RECORD;
  /**
   * Has to stand before speakers and props, which read it while the object is being built.
   */
  readonly stage = flat();
  /**
   * Gets the function flat and works on the stage it is handed, so hiding the cloth and breaking
   * the wall for the drawing is not done to this.stage.
   */
  readonly hints = mapHints(TIP, flat, (stage, pen) => {
    hide(stage.cloth);
    // Marking these two would lead the player to a price that can't reach the target.
    pen.omit(...TRAPS);
    redraw(stage.wall, art.大裂缝);
    pen.badge(art.chuziNode, stage.padlock);
    pen.badge(art.chuziNode, stage.toilet);
    pen.badge(art.chuziNode, stage.wall);
    pen.note('往上掀', 557, 806);
    pen.drag(stage.buyer, stage.bed);
    pen.tap(stage.curtain);
    pen.tap(stage.cooler);
    pen.note('先拉开窗帘', 258, 160);
    pen.tap(stage.telly);
    pen.tap(stage.plug);
  });
  override title = '把房价砍到一百万';
  override speakers = [this.stage.buyer, this.stage.owner];
  override holdSeconds = 2;
  override gapSeconds = 1.8;
  /**
   * Counts down, so a find's money is taken off the price. The vase's -50 million therefore puts
   * it up, for instance from 97 to 147 million.
   */
  override counter: CounterRule = { title: '当前售价：', direction: -1, rolls: true };
  #sweating: Effect[] = [];

  override areas: Areas<this> = {
    guiziArea() {
      this.voice('开柜子');
      stopRattling(this.stage.doors);
      hide(this.stage.doors, this.stage.padlock);
      this.stage.buyer.play(startle);
      this.unlock('guiZi');
    },
    baoxianguiArea() {
      redraw(this.stage.wall, art.保险柜开);
      this.unlock('chuiziChuiQiang2');
    },
    *saiziArea() {
      const { plug, fountain } = this.stage;
      this.voice('拔马桶');
      // The moves are relative and y points up: the plug is worked loose by 24, pops up by 90 and
      // falls by 290, ending 176 below its start and 90 to the right.
      tween(plug)
        .by(1.2, { y: 24 })
        .by(0.3, { x: 40, y: 90 }, 'quadOut')
        .by(0.5, { x: 50, y: -290 }, 'quadIn')
        .start();
      yield PLUG_SECONDS;
      stopRattling(plug);
      popUp(fountain);
      splash(fountain, { lasting: true, silent: true });
      this.unlock('xiShouPan');
    },
    *chuanlianArea() {
      this.voice('拉窗帘');
      // The air conditioner is switched off in RECORD, so that the milder heat, with 50 on the
      // thermometer, comes before the 100.
      this.area('kongtiaoArea').isCanTouch = true;
      redraw(this.stage.curtain, art.窗帘开);
      redraw(this.stage.thermometer, art.温度50);
      // Takes 0.5 + 1.2 seconds, and the find is unlocked only after it. The moods match the lines
      // in RECORD: 'tired' for the window, 'dizzy' for the air conditioner.
      yield* this.#heatUp(150, 'tired');
      this.unlock('chuangHu');
    },
    *kongtiaoArea() {
      this.voice('空调');
      redraw(this.stage.cooler, art.空调开);
      redraw(this.stage.thermometer, art.温度100);
      smoke(this.stage.thermometer);
      yield* this.#heatUp(255, 'dizzy');
      this.unlock('kongTiao');
    },
    *dianshiArea() {
      this.voice('电视机');
      redraw(this.stage.telly, art.电视开);
      rattle(this.stage.telly);
      yield REVEAL_SECONDS;
      this.unlock('dianShi');
    },
  };

  override props: Props<this, Name> = {
    dasaoSpine: {
      touchArea: this.stage.bed,
      unlocks: 'poChuang',
      callFunction() {
        const { bed, buyer } = this.stage;
        redraw(bed, art.床破损);
        impact(bed);
        // She is a prop only for the fall onto the bed. Put back and shown again, she can take
        // part in the quarrels that follow.
        show(buyer.set({ ...buyer.recoveposi }));
        buyer.play(startle);
      },
    },
    红布: {
      touchArea: this.stage.hongbuArea,
      byBox: 'clear',
      unlocks: 'zhuoZi',
      // The hammer is no prop until now, so it can't be dragged from under the cloth.
      callFunction() {
        this.#freeHammer();
      },
    },
  };

  override found(): void {
    this.runOn(this.node, this.#calmDown());
  }

  override ending(): void {
    this.#stopSweating();
    this.stage.buyer.mood('laughing').loop(cheer);
    this.stage.owner.mood('crying').loop(cry).play(kneel);
    this.celebrate();
  }

  #freeHammer(): void {
    const { hammer, suoArea, matongArea, liefengArea, padlock, doors, toilet, wall } = this.stage;
    // Ties the swing to the same area as the drop, so the hammer comes down where it was let go.
    const blowOn = (touchArea: Node) => ({ touchArea, swing: () => this.#strike(touchArea) });
    this.makeProp(hammer, {
      uses: [
        {
          ...blowOn(suoArea),
          callFunction: () => {
            redraw(padlock, art.锁破损);
            rattle(doors);
            this.area('guiziArea').isCanTouch = true;
          },
        },
        { ...blowOn(matongArea), callFunction: () => this.#smash(toilet) },
        {
          ...blowOn(liefengArea),
          unlocks: 'chuiziChuiQiang1',
          callFunction: () => {
            // The first blow swallows the small crack. Left open, its 3 million could still be
            // found and would spoil the sum of the ten defects.
            this.lock('qiangBiLieFeng');
            redraw(wall, art.大裂缝);
          },
        },
        {
          ...blowOn(liefengArea),
          callFunction: () => {
            // The second blow does away with the large crack. If it has not been found by then,
            // its 15 million are lost: the other nine defects make 84, and the price can't fall
            // below 16 million.
            this.lock('chuiziChuiQiang1');
            redraw(wall, art.保险柜);
            this.area('baoxianguiArea').isCanTouch = true;
          },
        },
      ],
    });
  }

  *#strike(area: Node): Script {
    if (area === this.stage.liefengArea) this.voice('锤墙');
    this.stage.owner.play(startle);
    // Waits for the blow to end, so the stars appear as it lands.
    yield* knock(this.stage.hammer, area, BLOW_SECONDS);
    impact(area);
  }

  *#smash(toilet: Node): Script {
    this.voice('马桶碎了');
    redraw(toilet, art.碎马桶);
    splash(toilet, { silent: true });
    yield REVEAL_SECONDS;
    // Unlocked here and not by the prop's own entry, so that the pieces are seen for half a second
    // before they can be found.
    this.unlock('zaMaTong');
  }

  /** The room flashes red up to that opacity, and leaves both sweating. */
  *#heatUp(peak: number, mood: 'tired' | 'dizzy'): Script {
    const { reSpr, buyer, owner } = this.stage;
    yield REVEAL_SECONDS;
    // One round dips to 30 and returns to the peak in 0.4 seconds. Three rounds take 1.2, which is
    // the 6 fades waited for below before the red is hidden.
    tween(reSpr.set({ active: true, opacity: peak }))
      .to(FLASH_FADE_SECONDS, { opacity: 30 })
      .to(FLASH_FADE_SECONDS, { opacity: peak })
      .repeat(3)
      .start();
    yield 6 * FLASH_FADE_SECONDS;
    hide(reSpr);
    // Clears the drops of an earlier heat first; otherwise the second heat would leave each of
    // them sweating twice over.
    this.#stopSweating();
    for (const one of [buyer, owner]) this.#sweating.push(sweat(one.mood(mood), { lasting: true }));
  }

  *#calmDown(): Script {
    yield QUARREL_SECONDS;
    // The ending has set her laughing and him crying. A find's timer can run out after that and
    // would put the old faces back.
    if (this.result === 'won') return;
    this.#stopSweating();
    this.stage.buyer.mood('disgusted');
    this.stage.owner.mood('sly');
  }

  #stopSweating(): void {
    // Taking the drops out of the list while stopping them means that a second call finds it empty
    // and does nothing.
    for (const drops of this.#sweating.splice(0)) drops.stop();
  }
}

/**
 * The keys are the names passed to voice above. The two voices stand in the order of the speakers,
 * buyer first.
 */
export const sounds = soundBank({
  马桶碎了: effects.shatter,
  锤墙: effects.hammer,
  开柜子: effects.door,
  拔马桶: effects.bubbles,
  拉窗帘: effects.swoosh,
  空调: effects.wind,
  电视机: effects.spray,
  ...dialogue(['dry-woman', 'man'], linesOf(RECORD)),
});
