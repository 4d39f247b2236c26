import { Common5 } from '../../../../core/common5';
import type { Node, Script, Touch } from '../../../../engine';
import { Drag } from '../../../../kit/drag/drag';
import { hide, show } from '../../../../kit/visibility';
import type { Act } from '../../shared';

/** Where a prop may be dropped, and what follows, in this order. */
export interface Drop<Name extends string> {
  /** The prop's anchor must lie inside this area, even if the area is hidden. */
  touchArea?: Node;
  /** In place of the anchor: the prop's box must overlap the area, or lie clear of it. */
  byBox?: 'overlapping' | 'clear';
  /** If it returns false, the prop goes back. */
  when?(): boolean;
  /** The tool can be dropped here any number of times, not only once. */
  repeats?: boolean;
  /** In one of a tool's `uses`: plays in place of the tool's own `swing`. */
  swing?(): Act;
  /** Shown after the drop. */
  endNode?: Node;
  /** The item that can be found from then on. */
  unlocks?: Name;
  callFunction?(): Act;
}

/** A thing on the map that can be dragged. Its own drop uses it up. */
export interface PropRule<Name extends string> extends Drop<Name> {
  /** By default the set's child with the name of the rule. */
  node?: Node;
  /** In place of an area: it drops when let go this far from home, stays there, and can drop again. */
  distance?: number;
  /** A tool's drops. Each works once, after `swing`; then the tool is back home. */
  uses?: readonly Drop<Name>[];
  swing?(): Act;
  /** The tool can be picked up again before its swing is over. */
  isFreeInSwing?: boolean;
  /** Takes touches but stays in its place, as a close-up does. */
  isFixed?: boolean;
  pressed?(): Act;
  moved?(touch: Touch): void;
  /** Called first when the finger lifts. If it returns true, the other rules are skipped. */
  released?(touch: Touch): boolean;
  /** Called when it was dropped where no rule takes it, or taken from the finger. */
  missed?(): Act;
}

/** The map that a prop lies on. It is `this` in the functions of the rule. */
export interface PropOwner<Name extends string> {
  unlock(item: Name): void;
  run(script: Script): void;
  raise(node: Node): void;
}

export class MapProp<Name extends string = string> extends Drag {
  rule!: PropRule<Name>;
  owner!: PropOwner<Name>;
  protected override readonly bindsItself = false;
  protected override returnsAfterHit = false;
  readonly #used = new Set<Drop<Name>>();
  #order = 0;
  #isSwinging = false;

  /** Lets it be dragged again after `closeTouchEvent` or its drop, from its home. */
  restore(): void {
    this.nodeMoveToRecovery(this.node.set({ active: true }), 0);
    this.openTouchEvent(this.node);
  }

  override touchEndNode(touch: Touch): void {
    if (this.rule.released?.call(this.owner, touch)) this.putDown(this.node);
    else super.touchEndNode(touch);
  }

  protected override pickedUp(node: Node): void {
    Common5.playEffect('click');
    if (!this.#isSwinging) this.#order = node.order;
    if (!this.rule.isFixed) this.owner.raise(node);
    this.owner.run(acting(this.rule.pressed?.call(this.owner)));
  }

  protected override follow(node: Node, touch: Touch): void {
    if (!this.rule.isFixed) super.follow(node, touch);
    this.rule.moved?.call(this.owner, touch);
  }

  protected override findTarget(node: Node): Node | undefined {
    return this.#dropHere() || this.#isFarAway() ? node : undefined;
  }

  protected override hit(node: Node): void {
    const drop = this.#dropHere();
    if (drop) this.closeTouchEvent();
    if (drop === this.rule) hide(node);
    this.owner.run(drop && drop !== this.rule ? this.#use(drop) : this.#dropped(this.rule));
  }

  protected override missed(): void {
    this.owner.run(acting(this.rule.missed?.call(this.owner)));
  }

  protected override letGo(node: Node): void {
    // A tool stays in front while it swings.
    if (!this.#isSwinging) node.order = this.#order;
  }

  #dropHere(): Drop<Name> | undefined {
    return [...(this.rule.uses ?? []), this.rule].find(
      (drop) =>
        !this.#used.has(drop) && this.#liesRight(drop) && (drop.when?.call(this.owner) ?? true),
    );
  }

  #liesRight({ touchArea, byBox }: Drop<Name>): boolean {
    if (!touchArea) return false;
    if (!byBox) return Common5.checkContainsNode(touchArea, this.node);
    return Common5.checkIntersectsBox(touchArea, this.node) === (byBox === 'overlapping');
  }

  #isFarAway(): boolean {
    const { x, y, recoveposi: home = this.node } = this.node;
    return Math.hypot(x - home.x, y - home.y) >= (this.rule.distance ?? Number.POSITIVE_INFINITY);
  }

  *#use(drop: Drop<Name>): Script {
    if (!drop.repeats) this.#used.add(drop);
    this.#isSwinging = true;
    if (this.rule.isFreeInSwing) this.openTouchEvent(this.node);
    yield* acting((drop.swing ?? this.rule.swing)?.call(this.owner));
    this.#isSwinging = false;
    this.letGo(this.node);
    this.restore();
    yield* this.#dropped(drop);
  }

  *#dropped({ endNode, unlocks, callFunction }: Drop<Name>): Script {
    show(endNode);
    if (unlocks) this.owner.unlock(unlocks);
    yield* acting(callFunction?.call(this.owner));
  }
}

/** Turns what a map's function returned into a script. */
export function* acting(act: Act): Script {
  if (act) yield* act;
}
