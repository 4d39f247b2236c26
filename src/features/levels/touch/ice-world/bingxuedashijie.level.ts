import { glide, type Node, type Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { cry, idle, kneel } from '../../../../people/movements/basics';
import { clap, flex } from '../../../../people/movements/feelings';
import { scarf } from '../../../../people/wardrobe/accessories';
import { coat } from '../../../../people/wardrobe/modern';
import { hearts } from '../../../../props/effects/signs';
import { dialogue, effect, effects, noise, repeat, soundBank } from '../../../../sound';
import { hintList, level, type Reactions, TouchLevel } from '../shared';
import { HARVEST_HINT, HINTS, LINES, TOOL_HINTS, type Tool } from './lines';
import { icePark } from './scene';
import tools from './tools.pictures';
import {
  ACROSS_QUARRY,
  AROUND_QUARRY,
  collapse,
  cutRibbon,
  DOWN_THE_STATUE,
  douse,
  freezeOver,
  hack,
  scoop,
} from './work';

const BLOCKS = 3;
const ABOVE_TRAY = { x: 0, y: -500 };

/** Each tool opens the way for the next. Frame and water can be left out, and that shows at the end. */
class BingXueDaShiJie extends TouchLevel {
  readonly scene = icePark();
  readonly hints = hintList(HINTS);
  override title = '帮大爷雕一座冰雕';
  override music = '';
  override lines = LINES;
  override speakers = [this.scene.oldMan];
  override opening = 1;
  override endSeconds = 3;
  success_钢架 = false;
  success_水桶 = false;
  /** The blocks in the tray. */
  原冰块 = 0;

  override react(node: Node): void {
    if (node.name in TOOL_HINTS) this.hint(TOOL_HINTS[node.name as Tool]);
    super.react(node);
  }

  override reactions: Reactions<this> = {
    *切割机() {
      const { set, mark, cut, spots } = this.scene;
      yield* this.#busy('切割机', hack(set, tools.切割机, AROUND_QUARRY, 5));
      hide(mark);
      show(cut, spots.凿冰器);
    },
    *凿冰器() {
      const { set, hole, rawBlocks } = this.scene;
      show(hole);
      yield* this.#busy('凿冰器', hack(set, tools.凿冰器, ACROSS_QUARRY, 14));
      show(...rawBlocks);
    },
    ...Object.fromEntries(
      this.scene.rawBlocks.map((block) => [block.name, () => this.#collect(block)]),
    ),
    棉衣() {
      hearts(this.scene.oldMan.wear(coat('#4c8048'), scarf()).mood('happy').loop(idle));
    },
    钢架() {
      this.success_钢架 = true;
      show(this.scene.frame);
    },
    冰块() {
      const { tray, bricks, spots, pourSpot } = this.scene;
      if (this.原冰块 === BLOCKS) freezeOver(this.scene);
      const brick = bricks[BLOCKS - this.原冰块] as Node;
      const { y } = brick;
      glide(brick.set({ active: true, y: y + 90 }), 0.2, { y }, 'quadIn');
      hide(spots.钢架);
      tray.cell('冰块').showCount(--this.原冰块);
      if (this.原冰块 > 0) show(spots.冰块);
      else show(spots.锤子, pourSpot);
    },
    水桶() {
      return this.#busy('打水', scoop(this.scene));
    },
    装水水桶() {
      this.success_水桶 = true;
      return this.#busy('泼水', douse(this.scene));
    },
    *锤子() {
      const { set, frame, stack, rough, spots, pourSpot } = this.scene;
      hide(frame);
      yield* this.#busy('凿冰锤', hack(set, tools.锤子, DOWN_THE_STATUE, 36));
      hide(stack, pourSpot, spots.水桶);
      show(rough, spots.铲子);
    },
    *铲子() {
      const { set, rough, carved, spots } = this.scene;
      yield* this.#busy('铲冰', hack(set, tools.铲子, DOWN_THE_STATUE, 22));
      hide(rough);
      show(carved, spots.打磨机);
    },
    *打磨机() {
      const { set, carved, statue, spots, oldMan } = this.scene;
      yield* this.#busy('打磨', hack(set, tools.打磨机, DOWN_THE_STATUE, 5));
      hide(carved);
      show(statue, spots.灯条);
      oldMan.mood('love').play(clap);
    },
    灯条() {
      show(this.scene.lights, this.scene.spots.彩球);
    },
    *彩球() {
      yield* this.#busy('剪彩', cutRibbon(this.scene));
      yield* this.determine();
    },
  };

  *determine(): Script {
    const { tray, oldMan, visitor, banner, set } = this.scene;
    tray.close();
    if (!this.success_钢架 || !this.success_水桶) {
      this.lose();
      this.voice('冰雕倒塌');
      collapse(this.scene);
      oldMan.mood('crying').loop(cry).play(kneel);
      return;
    }
    this.decide('won');
    show(banner, visitor);
    const { x, y } = set.at(700, 1000);
    visitor.loop(clap).runTo(x, y);
    yield this.say(0);
    oldMan.loop(flex);
    this.sound('喝彩');
    this.win();
  }

  /** Keeps touches off while a tool works. */
  *#busy(sound: string, work: Script): Script {
    this.block();
    this.voice(sound);
    yield* work;
    this.unblock();
  }

  *#collect(block: Node): Script {
    const { tray, spots } = this.scene;
    yield this.blocking(glide(block, 0.5, ABOVE_TRAY, 'quadIn'));
    hide(block);
    tray.cell('冰块').showCount(++this.原冰块);
    tray.reveal('冰块', 0.3);
    if (this.原冰块 < BLOCKS) return;
    show(spots.冰块, spots.钢架);
    this.hint(HARVEST_HINT);
  }
}

const sounds = soundBank({
  ...dialogue(['old-man'], LINES),
  切割机: effects.engine,
  凿冰器: effects.stones,
  打水: effects.bubbles,
  泼水: effects.splash,
  凿冰锤: effects.hammer,
  铲冰: effect(0.3, repeat(6, 0.26, noise(2600, 0.18, { to: 1200 }))),
  打磨: effects.drill,
  剪彩: effects.drums,
  喝彩: effects.applause,
  冰雕倒塌: effects.shatter,
});

export default level({ script: BingXueDaShiJie, sounds });
