import { ui } from '../../../../core/pictures';
import { middleOf, type Node, type Picture } from '../../../../engine';
import { fitted } from '../../../../kit/clues/tray';
import { HintKind } from '../../../../kit/level';
import { group, picture } from '../../../../ui/build';
import type { Hints } from '../../shared';
import { encircle, type MapSet } from '../../shared/finds/map-set';

/** Slim arrows leave the things under them to be seen. */
const ARROW_SCALE = 0.6;
/** Diameters, in units of the map. */
const BADGE = { rim: 118, face: 102, tool: 88 };
const ARROW_ORANGE = 0xf99d23;

/**
 * What the tip may tell, and the items, tap areas or props that it is about: it is told until all of
 * them are found, have reacted or are used up. Without any it always holds.
 */
export type MapTip = readonly [text: string, ...about: string[]];

/** So many moves are told at a time. */
const MOVES_TOLD = 2;

export interface MapHints<Name extends string = string> extends Hints {
  /** All that the tips are about. */
  about: readonly string[];
  /** An item was found, a tap area has reacted for good, or a prop is used up. */
  done(name: string): void;
  /** The answer for a play in which these items have been found: it marks what is left to do. */
  answer(found: readonly Name[]): Node;
}

/**
 * Draws on the answer picture what must be done before an item can be found. A move isn't drawn any
 * more once its tap area has reacted or its prop is used up, or when the item that it `serves` was found.
 */
export interface Pen {
  tap(node: Node, serves?: string): void;
  drag(from: Node, to: Node, serves?: string): void;
  /**
   * Shows a tool in a badge at the foot of its target, where arrows would be too many. Several
   * for one target stand in rows: 1 is below the foot, -1 above it.
   */
  badge(tool: Picture, target: Node, row?: number, serves?: string): void;
}

/**
 * The tip, which is the next moves of a list or else one text, and as the answer a fresh stage with a
 * ring around each item that is left. `solve` uncovers what is hidden there, draws the moves, and
 * hides the items that are traps. `joint` stands between the moves that are told.
 */
export function mapHints<Stage extends { set: MapSet }>(
  tips: string | readonly MapTip[],
  build: () => Stage,
  solve?: (stage: Stage, pen: Pen) => void,
  joint = '\n',
): MapHints {
  const list: readonly MapTip[] = typeof tips === 'string' ? [[tips]] : tips;
  const over = new Set<string>();
  const told = [''];
  function tell(): void {
    const isLeft = ([, ...about]: MapTip) => about.some((name) => !over.has(name));
    const lasting = list.filter(({ length }) => length === 1);
    const shown = [...list.filter(isLeft).slice(0, MOVES_TOLD), ...lasting];
    told[0] = shown.map(([text]) => text).join(joint);
  }
  tell();
  function done(name: string): void {
    over.add(name);
    tell();
  }
  function answer(found: readonly string[]): Node {
    const stage = build();
    solve?.(stage, penOn(stage.set, over));
    for (const item of stage.set.items) if (!found.includes(item.name)) encircle(item);
    return stage.set;
  }
  const about = list.flatMap(([, ...names]) => names);
  return { kind: HintKind.Picture, tips: told, about, done, answer };
}

function penOn(set: MapSet, over: ReadonlySet<string>): Pen {
  const middle = (node: Node) => middleOf(set.boxOf(node));
  const isDone = (serves?: string, by?: Node) =>
    (by && over.has(by.name)) ||
    (serves !== undefined && over.has(set.chaDianNode.child(serves).name));
  return {
    tap(node, serves) {
      if (isDone(serves, node)) return;
      set.addChild(picture('hand', ui.hand, { ...middle(node), anchorX: 0.3, anchorY: 0.9 }));
    },
    drag(from, to, serves) {
      if (isDone(serves, from)) return;
      const [start, end] = [middle(from), middle(to)];
      const [x, y] = [end.x - start.x, end.y - start.y];
      const angle = (Math.atan2(y, x) * 180) / Math.PI;
      const way = { width: Math.hypot(x, y) / ARROW_SCALE, scale: ARROW_SCALE, angle };
      set.addChild(picture('arrow', ui.dragArrow, { ...start, ...way, anchorX: 0 }));
    },
    badge(tool, target, row = 0, serves) {
      if (isDone(serves)) return;
      const foot = { x: middle(target).x, y: set.boxOf(target).y - row * BADGE.rim };
      set.addChild(
        group('badge', foot, [
          fitted('rim', ui.disc, BADGE.rim).set({ tint: ARROW_ORANGE }),
          fitted('face', ui.disc, BADGE.face),
          fitted('tool', tool, BADGE.tool),
        ]),
      );
    },
  };
}
