import type { Reply } from '../core/events';
import type { Component, Point } from '../engine';

/**
 * Facts that the touch kit leaves on the nodes it handles. The listeners of its events read them
 * from the event's `targetNode`.
 */
declare module '../engine/node' {
  interface Node {
    /** The target of a drop; after a hit, the one that was hit. */
    checkNode?: Node | undefined;
    /** All targets, if there are several. */
    checkNodeArray?: readonly Node[] | undefined;
    /** Those of a `NodeMoveMoreChecksScript`. */
    checkNodes?: readonly Node[];
    /** Where the node lay, and in what, when its drag was bound. */
    recoveposi?: Point;
    recoveparent?: Node | null;
    /** Where the current drag began, in world space. */
    saveWorldPos?: Point;
    /** The component that handles the node's touches. */
    scr?: Component;
    /** Nodes that the scene bound to this one. */
    attrNodeArray?: Node[];
    /** What a drop reveals: on a head its figure, on an item's spot its result. */
    targetNode?: Node;
    roleName?: string;
    touchIndex?: number;
    /** The reply on a reply button. */
    iteminfo?: Reply;
    /** Ends the drag of a `NodeCollisionCheck`. */
    cancelTouchEvent?: () => void;
    /** Sets the speed of a `CirculateAnimation`. */
    setSpeed?: (unitsPerSecond: number) => void;
  }
}
