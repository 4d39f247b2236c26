import { ui } from '../../../../core/pictures';
import { middleOf, type Node, type Picture } from '../../../../engine';
import { fitted } from '../../../../kit/clues/tray';
import { group, picture, text } from '../../../../ui/build';
import { FINGERTIP } from '../../../../ui/hand';
import { type Hints, pictureHints } from '../../shared';
import { encircle, type MapSet } from '../../shared/finds/map-set';

/** Slim arrows leave the things under them to be seen. */
const ARROW_SCALE = 0.6;
/** Diameters, in units of the map. */
const BADGE = { rim: 118, face: 102, tool: 88 };
/** Below the rings, or it would hide that of a small thing. */
const BADGE_ORDER = -2;
const ARROW_ORANGE = 0xf99d23;
/** On the panel the picture is half as large as the map: its letters must still be read. */
const NOTE = { size: 48, lineHeight: 52, bold: true, color: 0xffffff };
/** Around the words of a note. */
const NOTE_MARGIN = { x: 28, y: 14 };

/** Draws on the answer picture what must be done before an item can be found. */
export interface Pen {
  tap(node: Node): void;
  drag(from: Node, to: Node): void;
  /**
   * Shows a tool in a badge on the lowest part of its target, where arrows would be too many. Several
   * for one target stand in rows: -1 is above the lowest. All must lie where the tool can be dropped.
   */
  badge(tool: Picture, target: Node, row?: number): void;
  /**
   * Tells the move in a few words where pictures don't: two taps, a swipe, an order. The place is that
   * of its middle in the backdrop's drawing, beside the thing.
   */
  note(words: string, x: number, y: number): void;
  /** Leaves items without a ring: the traps. */
  omit(...items: string[]): void;
}

/**
 * The tip, and as the answer a fresh stage with a ring around each item. `solve` uncovers what is
 * hidden there, draws the moves, and omits the traps.
 */
export function mapHints<Stage extends { set: MapSet }>(
  tip: string,
  build: () => Stage,
  solve?: (stage: Stage, pen: Pen) => void,
): Hints {
  return pictureHints(tip, () => {
    const stage = build();
    solve?.(stage, penOn(stage.set));
    for (const item of stage.set.items) encircle(item);
    return stage.set;
  });
}

function penOn(set: MapSet): Pen {
  const middle = (node: Node) => middleOf(set.boxOf(node));
  return {
    tap(node) {
      set.addChild(picture('hand', ui.hand, { ...middle(node), ...FINGERTIP }));
    },
    drag(from, to) {
      const [start, end] = [middle(from), middle(to)];
      const [x, y] = [end.x - start.x, end.y - start.y];
      const angle = (Math.atan2(y, x) * 180) / Math.PI;
      const way = { width: Math.hypot(x, y) / ARROW_SCALE, scale: ARROW_SCALE, angle };
      set.addChild(picture('arrow', ui.dragArrow, { ...start, ...way, anchorX: 0 }));
    },
    badge(tool, target, row = 0) {
      const foot = { x: middle(target).x, y: set.boxOf(target).y + (0.5 - row) * BADGE.rim };
      set.addChild(
        group('badge', { ...foot, order: BADGE_ORDER }, [
          fitted('rim', ui.disc, BADGE.rim).set({ tint: ARROW_ORANGE }),
          fitted('face', ui.disc, BADGE.face),
          fitted('tool', tool, BADGE.tool),
        ]),
      );
    },
    note(words, x, y) {
      const written = text('words', words, {}, NOTE);
      const [width, height] = [written.width + NOTE_MARGIN.x, written.height + NOTE_MARGIN.y];
      const plate = picture('note', ui.notice, { ...set.at(x, y), width, height });
      set.addChild(plate.addChildren(written));
    },
    omit(...items) {
      for (const item of items) set.chaDianNode.child(item).active = false;
    },
  };
}
