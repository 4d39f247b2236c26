import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { ui } from '../../../core/pictures';
import {
  Blocker,
  Component,
  type Label,
  type Node,
  type Script,
  tween,
  type Waitable,
} from '../../../engine';
import type { SceneSet } from '../../../props/set';
import type { ScrewLevel } from '../../../rules';
import { effects } from '../../../sound/effects';
import { group, labelOf, picture, text } from '../../../ui/build';
import { DISH, PART, RAIL_Y } from './layout';
import { type DLSLinjian, part } from './part';
import { partAt } from './parts';
import art from './pictures';
import { flatHead, LIFT, type LuoSi, TURN_SECONDS } from './screw';

/** A filled part is shown for so long before it makes way for the next. */
const ADMIRE_SECONDS = 1.5;
const SLIDE_SECONDS = 0.3;
/** From where a part comes and where it goes, in units beside its place. */
const SLIDE = { from: -750, to: 1500 };

/** The target area. Screws wait in the dish until the wrench is free; a filled part is replaced. */
export class Assembly extends Component {
  /** The screws that are in their holes. */
  count = 0;
  /** Called when a part is full. */
  whenFilled = () => {};
  /** Called when it makes way, for the next part or at the end of the level. */
  whenLeaving = () => {};
  #set!: SceneSet;
  #level = 1;
  #config!: ScrewLevel;
  #part!: DLSLinjian;
  #counter!: Label;
  /** Takes the touches from the start of a part's last screw until the next part is there. */
  #block: Node | undefined;
  readonly #queue: { screw: LuoSi; arrived: Waitable }[] = [];

  build(set: SceneSet, level: number, config: ScrewLevel, count: number): this {
    [this.#set, this.#level, this.#config, this.count] = [set, level, config, count];
    const counter = text('count', '', { x: 28, y: -17, width: 104 }, { size: 30, bold: true });
    const plaque = picture('plaque', ui.cell, { width: 176, height: 104 }).addChildren(
      text('level', `第${level}关`, { y: 28 }, { size: 26, bold: true, color: 0x96571f }),
      flatHead('target', config.targetNumber, { x: -50, y: -17, scale: 0.9 }),
      counter.set({ height: 44 }),
    );
    set.put(plaque, 290, 240);
    this.#counter = labelOf(counter);
    this.#showCount();
    this.#hang();
    return this;
  }

  /** Takes a target screw from the tray; `count` is the target count with it. */
  send(screw: LuoSi, count: number): Waitable {
    if (partAt(this.#level, count).filled === 0 || count === this.#config.targetAccount) {
      this.#block = this.#set.addChild(group('blockNode', { order: 9 }).with(Blocker));
    }
    screw.turnTo(LIFT.down);
    const arrived = tween(screw.node)
      .delay(TURN_SECONDS)
      .to(0.2, this.#set.at(DISH[0], DISH[1] - 14), 'quadOut')
      .play();
    if (this.#queue.push({ screw, arrived }) === 1) this.run(this.#work());
    return arrived;
  }

  *#work(): Script {
    for (let job = this.#queue[0]; job; job = this.#queue[0]) {
      const { node } = job.screw;
      yield job.arrived;
      yield 0.2;
      const hole = Common5.getNodeToTargetPos(node, this.#part.holes[0] as Node);
      yield tween(node).jumpTo(0.4, hole, 60).play();
      node.destroy();
      this.count++;
      this.#showCount();
      EventMgr.emitEvent_custom(kpd_Event.DLSProgress);
      yield* this.#part.banshouAnim();
      if (this.#part.holes.length === 0) yield* this.#changePart();
      this.#queue.shift();
    }
  }

  *#changePart(): Script {
    const full = this.#part.node;
    this.whenFilled();
    tween(full).delay(0.2).to(0.15, { scale: 1.05 }).to(0.3, { scale: 1 }, 'backOut').start();
    yield ADMIRE_SECONDS;
    this.whenLeaving();
    Common5.playRecipe(effects.swoosh);
    tween(full)
      .by(SLIDE_SECONDS, { x: SLIDE.to }, 'quadIn')
      .call(() => full.destroy())
      .start();
    if (this.count >= this.#config.targetAccount) return;
    const next = this.#hang();
    next.x += SLIDE.from;
    yield tween(next).by(SLIDE_SECONDS, { x: -SLIDE.from }, 'quadOut').play();
    this.#block?.destroy();
    this.#block = undefined;
  }

  /** Hangs the part that is due on the rail. */
  #hang(): Node {
    const { name, filled } = partAt(this.#level, this.count);
    this.#part = part(name, this.#config.targetNumber, filled);
    const top = { y: PART[1] - RAIL_Y + 10, anchorY: 1, order: -1 };
    return this.#set.put(this.#part.node.addChildren(picture('chain', art.chain, top)), ...PART);
  }

  #showCount(): void {
    this.#counter.text = `${this.count}/${this.#config.targetAccount}`;
  }
}
