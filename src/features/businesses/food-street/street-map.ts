import { Adapt } from '../../../core/screens';
import { Button, clamp, HEIGHT, type Node, type Point, ScrollView } from '../../../engine';
import { foldArms } from '../../../people/movements/basics';
import { person } from '../../../people/person';
import { IndustryConfigs } from '../../../rules';
import { group, picture } from '../../../ui/build';
import { Panning } from '../../../ui/panning';
import lanes from './lanes.pictures';
import { inTurn, WRECKER } from './looks';
import stalls from './stalls.pictures';
import art from './street.pictures';

const LANES = [lanes.teaHouse, lanes.garden, lanes.canal];
const LANE = lanes.canal;
const COLUMNS = 4;
const ROWS = Math.ceil(IndustryConfigs.length / COLUMNS);
const WIDTH = art.sky.width;
const SLOT_WIDTH = WIDTH / COLUMNS;
/** From the top of a lane to the ground on which its stalls stand. */
const GROUND = 356;
/** How much of the map's lower end the controls cover. */
const DOCK_HEIGHT = 200;
/** The middle of a stall above its ground, and how far it reaches from there. */
const STALL = { middle: 130, reachX: 240, reachY: 290 };

/** The map's origin is the middle of its upper edge. */
function slotAt(slot: number): Point {
  const lane = art.sky.height + Math.floor(slot / COLUMNS) * LANE.height;
  return { x: ((slot % COLUMNS) + 0.5) * SLOT_WIDTH - WIDTH / 2, y: -lane - GROUND };
}

/** The street behind its window. It is dragged in both directions, and never shows an edge. */
export class StreetMap extends ScrollView {
  override horizontal = true;
  override springy = false;
  /** One for each stall, in the table's order. */
  meishijieArray: Node[] = [];

  /** Shows a slot, its neighbour and the lane behind them: a phone holds two by two stalls. */
  goTo(slot: Node, seconds = 0): void {
    const { range, node } = this;
    const y = -slot.y - GROUND - node.height / 2;
    this.scrollTo({ x: slot.x < 0 ? 0 : 1, y: clamp(y / range.y, 0, 1) }, seconds);
  }

  /** Slots out of sight are hidden, so that their people cost nothing. */
  protected override place(): void {
    super.place();
    const { node, content } = this;
    for (const slot of this.meishijieArray) {
      const x = Math.abs(content.x + slot.x);
      const y = Math.abs(content.y + slot.y + STALL.middle);
      slot.active = x < node.width / 2 + STALL.reachX && y < node.height / 2 + STALL.reachY;
    }
  }
}

/** Decoration at the end of the street: a wrecking crew that never gets to work. */
function wreckers(): Node {
  const { x, y } = slotAt(IndustryConfigs.length);
  return group('caiqiandui', { x: x + SLOT_WIDTH / 2, y: y + 60, width: 440, height: 220 }, [
    picture('barrier', stalls.barrier, { x: 50, y: -6 }),
    person('wrecker', WRECKER, { x: -170, y: -96, scale: 0.56 }).loop(foldArms),
  ]).with(Button, { pressedScale: 0.98 });
}

export function streetMap(): StreetMap {
  const tiles = Array.from({ length: 2 * (ROWS + 1) }, (_, i) =>
    picture('lane', inTurn(LANES, Math.floor(i / 2)), {
      x: ((i % 2) - 0.5) * LANE.width,
      y: -art.sky.height - Math.floor(i / 2) * LANE.height,
      anchorY: 1,
      // They overlap, or a seam would show between two of them.
      scale: 1.004,
    }),
  );
  const meishijieArray = IndustryConfigs.map((_, slot) => group(`slot${slot}`, slotAt(slot)));
  const height = art.sky.height + ROWS * LANE.height + DOCK_HEIGHT;
  const content = group('mapNode', { width: WIDTH, height, anchorY: 1 }, [
    picture('sky', art.sky, { anchorY: 1 }),
    ...tiles,
    ...meishijieArray,
    wreckers(),
  ]).with(Panning);
  const window = group('street', { width: WIDTH, height: HEIGHT }, [content]).with(Adapt);
  return window.add(StreetMap, { content, meishijieArray });
}
