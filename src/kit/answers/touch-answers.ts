import { facesOf, visibleNodes } from '../../core/base/sight';
import { Common5 } from '../../core/common5';
import {
  Blocker,
  Component,
  clamp,
  middleOf,
  type Node,
  nodesAt,
  type Point,
  stage,
  type Touch,
} from '../../engine';
import type { Movement } from '../../people/movement';
import { notice, shakeHead, stir } from '../../people/movements/basics';
import { Person } from '../../people/person';
import { wonder } from '../../props/effects/signs';
import { effects } from '../../sound';
import { Panning } from '../../ui/panning';
import type { DialogueLine } from '../../ui/speech-bubble';
import { Drag } from '../drag/drag';
import { Swipe } from '../swipe/swipe';
import { crossOut } from './cross-out';
import { Remark } from './remark';
import { shake } from './shake';
import { isSomebody, type Thing, thingAt } from './thing-at';
import { showPlace, showWay, showWayOut } from './way';

/** Units that a finger may slip in a tap. */
const TAP_REACH = 24;
/** Units from a face within which a person minds what is tapped or dropped. */
const MINDS_WITHIN = 420;
/** Units beside its target at which a drop was meant for it. */
const ALMOST = 45;

/**
 * Lets the scene in its node show that it noticed a touch that no rule is for: a thing that is tapped, or
 * dragged in vain, rocks, and a person looks up and wonders. What a thing was dropped on in vain is crossed out, and who
 * stands there shakes his head; a drop that just missed its target is shown where that is.
 * Who is asleep stirs. An area that wants to be swiped shows which way, and so does a thing in a strip that
 * is only tapped.
 * While touches are kept off for a line, that line rocks. Nothing that rules know of changes, and the
 * backdrop stays silent. All screens have it; a scene inside that has its own answers for itself.
 */
export class TouchAnswers extends Component {
  /** Speaks a remark. */
  say: ((line: DialogueLine) => unknown) | undefined;
  /** The bubble or panel with the line that is being spoken. No remark cuts it off. */
  spokenLine: () => Node | undefined = () => undefined;

  override onEnable(): void {
    stage.touches.witnesses.add(this.#witness);
  }

  override onDisable(): void {
    stage.touches.witnesses.delete(this.#witness);
  }

  #witness = (touch: Touch, taker: Node | undefined): void => {
    const { x, y, startX, startY, counted, carried } = touch;
    if (counted || taker?.shown === false) return;
    const isTap = Math.hypot(x - startX, y - startY) <= TAP_REACH;
    const isOurs = taker !== undefined && answererOf(taker) === this;
    const isVain = counted === false && isOurs;
    const line = this.spokenLine();
    if (isVain && !isTap && carried) this.#refuse(touch, carried);
    // Whoever is speaking has the floor.
    else if (isTap && line && isOurs && taker.get(Blocker)) this.#rock(line);
    else if (isTap || isVain) this.#answer({ x: startX, y: startY }, taker, isVain);
    else this.#stay({ x: startX, y: startY }, taker);
  };

  /** A finger dragged at a thing that can't be moved, and moved nothing else. */
  #stay(start: Point, taker: Node | undefined): void {
    const moves = taker?.touchListeners.some(({ kind }) => kind === 'move');
    const isDead = !moves || taker?.get(LetsAnswer)?.whenDragged;
    if (isDead && thingAt(start.x, start.y)?.node) this.#answer(start, taker, false);
  }

  /** A tap, or a swipe that didn't count. */
  #answer(point: Point, taker: Node | undefined, isVain: boolean): void {
    const way = isVain ? taker?.get(Swipe)?.way : undefined;
    if (taker && way !== undefined) showWay(this.node, taker, way);
    const thing = thingAt(point.x, point.y);
    if (thing && answererOf(thing.set) === this && (isVain || wentPast(thing, taker))) {
      const { set, node, person, remark } = thing;
      const isSaid = this.#speak(remark);
      if (person) this.#notice(person, !isSaid);
      else if (node) this.#rock(node);
      else {
        this.#glance(point);
        if (!isSaid) wonder(set, set.fromWorld(point.x, point.y));
      }
    } else if (isVain && taker?.get(Drag)) {
      // Something to drag that lies in a strip below the scene.
      this.#rock(taker);
      showWayOut(this.node, taker);
      this.#speak(taker.get(Remark));
    } else if (isVain) {
      // An area to be swiped, over something painted on the backdrop.
      this.#glance(point);
    }
  }

  /** Who stands there minds, be it only a silhouette, or else who is next to it. */
  #refuse(point: Point, dropped: Node): void {
    const isApart = (node: Node) => !node.isInside(dropped);
    const minds = (node: Node): node is Person => isSomebody(node) && isApart(node);
    const isFigure = (node: Node) => node instanceof Person && isApart(node);
    const [below] = nodesAt(this.node, point.x, point.y, isFigure);
    const missed = targetBeside(dropped, point);
    const thing = thingAt(point.x, point.y, dropped);
    if (missed && (!below || missed.isInside(below))) {
      showPlace(this.node, missed, point);
      this.#rock(dropped);
      return;
    }
    const person = below ?? this.#nearest(point, minds);
    if (person && minds(person)) this.#move(person, shakeHead);
    else {
      if (person) shake(person);
      this.#rock(dropped);
    }
    if (below || thing) crossOut(thing?.set ?? this.node, point);
    this.#speak(dropped.get(Remark) ?? thing?.remark);
  }

  #nearest({ x, y }: Point, minds = isSomebody): Person | undefined {
    const near = visibleNodes(this.node)
      .filter(minds)
      .map((person) => {
        const [face] = facesOf(person);
        const distance = face && Math.hypot(middleOf(face).x - x, middleOf(face).y - y);
        return { person, distance: distance ?? MINDS_WITHIN };
      })
      .filter(({ distance }) => distance < MINDS_WITHIN);
    return near.sort((one, other) => one.distance - other.distance)[0]?.person;
  }

  #speak(remark: Remark | undefined): boolean {
    if (!remark || !this.say || this.spokenLine()) return false;
    this.say(remark.next());
    return true;
  }

  #notice(person: Person, wonders: boolean): void {
    this.#move(person, notice);
    if (wonders && !person.isAsleep) wonder(person);
  }

  /** What is painted can't rock, so somebody looks. */
  #glance(point: Point): void {
    const person = this.#nearest(point);
    if (person) this.#move(person, notice);
    else Common5.playRecipe(effects.nudge);
  }

  #move(person: Person, movement: Movement): void {
    const { isAsleep } = person;
    person.playOver(isAsleep ? stir : movement);
    Common5.playRecipe(isAsleep ? effects.snore : effects.nudge);
  }

  #rock(node: Node): void {
    shake(node);
    Common5.playRecipe(effects.nudge);
  }
}

/** Goes on a node that takes taps without reacting to them, for instance to be pushed aside. */
export class LetsAnswer extends Component {
  /** Whether it also leaves a finger alone that drags a thing on it. */
  whenDragged = false;
}

/** The target that something was dropped beside. */
function targetBeside({ checkNode, checkNodeArray }: Node, { x, y }: Point): Node | undefined {
  const targets = checkNodeArray ?? [checkNode];
  const isBeside = (target: Node) => {
    const box = target.worldBox();
    const across = x - clamp(x, box.x, box.x + box.width);
    const up = y - clamp(y, box.y, box.y + box.height);
    return Math.hypot(across, up) <= ALMOST;
  };
  return targets.find((target) => target?.shown && isBeside(target));
}

/** The innermost scene that answers for a node. */
const answererOf = (node: Node): TouchAnswers | undefined =>
  node.get(TouchAnswers) ?? (node.parent ? answererOf(node.parent) : undefined);

/** Whether nothing took the touch but the ground that the thing stands on: a screen, a map. */
const wentPast = ({ set }: Thing, taker: Node | undefined): boolean =>
  !taker ||
  taker === set.backdrop ||
  taker.get(LetsAnswer) !== undefined ||
  (set.isInside(taker) && (taker.get(Blocker) ?? taker.get(Panning)) !== undefined);
