import { Common5 } from '../../../core/common5';
import { soft, things } from '../../../core/pictures';
import { Component, glide, type Node, type Script, tween } from '../../../engine';
import { steam } from '../../../props/effects/clouds';
import { fire } from '../../../props/effects/fire';
import type { SceneSet } from '../../../props/set';
import { group, picture } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';
import { sparkle } from '../../../ui/sparkle';
import art from './pictures';

/** The top of the belt, in the backdrop's drawing. */
const BELT_Y = 618;
/** From the middle of the furnace to where a load begins and where it ends, in units. */
const REACH = 232;
const SECONDS = { drop: 0.3, ride: 2, shake: 0.1 };
const SHAKES = 8;
/** Degrees a second. */
const SPIN = 260;
/** Drawing orders: loads ride between the hearth and the furnace's front. */
const ORDER = { rear: 0, load: 5, front: 10 };

/** The furnace, and the belt that runs through it. Any number of loads can be on their way. */
export class Machine extends Component {
  wheels!: Node[];
  needle!: Node;
  furnace!: Node;
  blaze!: Node;
  /** The heap in the hopper. */
  ore!: Node;
  /** Where the products arrive. */
  moveEnd!: Node;
  #loads = 0;
  /** From 0 at rest to 1 at work. */
  #heat = 0;
  #seconds = 0;

  override update(seconds: number): void {
    this.#seconds += seconds;
    this.#heat += (Math.sign(this.#loads) - this.#heat) * Math.min(seconds * 5, 1);
    const heat = this.#heat;
    const tremor = Math.sin(this.#seconds * 38) * heat;
    for (const wheel of this.wheels) wheel.angle = (wheel.angle - SPIN * heat * seconds) % 360;
    this.needle.angle = 70 - 125 * heat + 8 * tremor;
    this.furnace.scaleX = 1 + tremor / 120;
    this.blaze.scale = 0.7 + 0.55 * heat;
  }

  /** A tray of goods waits, rides into the fire and melts; the product rides out to `moveEnd`. */
  *process(goodIds: readonly number[], product: Node, waitSeconds: number): Script {
    this.#loads++;
    Common5.playEffect('sound/工作台机器合成');
    const tray = this.node.addChild(
      trayOf(goodIds).set({ x: -REACH, y: 120, scale: 0.5, order: ORDER.load }),
    );
    glide(tray, SECONDS.drop, { y: 0, scale: 1 }, 'quadIn');
    yield waitSeconds;
    glide(tray, SECONDS.ride, { x: 0 });
    yield SECONDS.ride;
    steam(this.furnace, { y: 250, scale: 0.7, silent: true });
    const shake = tween(tray).by(SECONDS.shake, { y: 20 }).by(SECONDS.shake, { y: -20 });
    shake.repeat(SHAKES / 2).start();
    yield SECONDS.shake * SHAKES;
    tray.destroy();
    this.node.addChild(product.set({ order: ORDER.load }));
    glide(product, SECONDS.ride, { x: REACH });
    yield SECONDS.ride;
    sparkle(product);
    this.#loads--;
  }
}

/** So many things heaped on a tray, at these places. */
const HEAPS: Record<number, [x: number, y: number][]> = {
  1: [[0, 54]],
  3: [
    [0, 92],
    [-30, 46],
    [30, 46],
  ],
  5: [
    [-18, 58],
    [18, 58],
    [-36, 32],
    [36, 32],
    [0, 30],
  ],
};

function onTray(name: string, pieces: Node[]): Node {
  const heap = (HEAPS[pieces.length] ?? []).map(([x, y], index) => pieces[index]?.set({ x, y }));
  return group(name, {}, [...heap, picture('tray', art.tray, { y: 11 })]);
}

const trayOf = (goodIds: readonly number[]) =>
  onTray(
    'threeNode',
    goodIds.map((goodId) => goodIcon(goodId, goodIds.length > 1 ? 70 : 96)),
  );

export const ingots = (): Node =>
  onTray(
    'hecengNode',
    Array.from({ length: 5 }, () => picture('ingot', things.yuanbao, { scale: 0.66 })),
  );

export function treasure(goodId: number): Node {
  const glow = picture('glow', soft.glow, { width: 220, height: 220 });
  return onTray('hecengNode', [group('treasure', {}, [glow, goodIcon(goodId, 116, { y: 12 })])]);
}

export function machine(set: SceneSet): Machine {
  const front = { order: ORDER.front };
  const rollers = Array.from({ length: 18 }, (_, index) =>
    picture('roller', art.roller, { x: (index - 8.5) * 56, y: -23 }),
  );
  const gears = [
    picture('gear', art.gear, { x: 126, y: 196 }),
    picture('gear', art.gear, { x: 124, y: 134, scale: 0.7 }),
  ];
  const blaze = group('blaze', { y: -6 });
  for (const x of [-38, 38]) fire(blaze, { x, y: 0, lasting: true, silent: true });
  const needle = picture('needle', art.needle, { y: 94 });
  const furnace = picture('qianSpine', art.furnace, { y: 190, ...front }).addChildren(needle);
  const ore = picture('ore', art.ore, { x: -REACH, y: 262, scale: 0.84, ...front });
  const moveEnd = group('moveEnd', { x: REACH, y: 50 });
  const node = group('machine', {}, [
    ...rollers,
    ...gears,
    picture('houSpine', art.hearth, { y: 66, order: ORDER.rear }),
    blaze,
    ore,
    picture('hopper', art.hopper, { x: -REACH, y: 194, scale: 0.84, ...front }),
    furnace,
    moveEnd,
  ]);
  const wheels = [...rollers, ...gears];
  return set.put(node, 500, BELT_Y).add(Machine, { wheels, needle, furnace, blaze, ore, moveEnd });
}
