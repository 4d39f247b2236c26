import type { Component, Point } from '../engine';

/**
 * Facts that the touch kit leaves on the nodes it handles. Whoever hears a kit event reads them
 * from the event's `targetNode`.
 */
declare module '../engine/node' {
  interface Node {
    /** The target of a drop; after a hit, the one that was hit. */
    checkNode?: Node | undefined;
    /** All targets, if there are several. */
    checkNodeArray?: readonly Node[] | undefined;
    /** Where the node lay, and in what, when its drag was bound. */
    recoveposi?: Point;
    recoveparent?: Node | null;
    /** Where the current drag began, in world space. */
    saveWorldPos?: Point;
    /** The component that handles the node's touches. */
    scr?: Component;
    /** Nodes that the scene bound to this one. */
    attrNodeArray?: Node[];
    /** The figure that a head reveals. */
    targetNode?: Node;
    roleName?: string;
    touchIndex?: number;
  }
}
