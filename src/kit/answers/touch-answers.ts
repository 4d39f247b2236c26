import { Common5 } from '../../core/common5';
import { Blocker, Component, type Node, type Point, stage, type Touch } from '../../engine';
import { notice } from '../../people/movements/basics';
import type { Person } from '../../people/person';
import { wonder } from '../../props/effects/signs';
import { effects } from '../../sound';
import { Panning } from '../../ui/panning';
import type { DialogueLine } from '../../ui/speech-bubble';
import { Drag } from '../drag/drag';
import { Swipe } from '../swipe/swipe';
import { move, rock } from './movements';
import { Remark } from './remark';
import { nearestPerson, type Thing, thingAt } from './thing-at';
import { refuseDrop } from './vain-drop';
import { showWay, showWayOut } from './way';

/** Units that a finger may slip in a tap. */
const TAP_REACH = 24;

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
    if (isVain && !isTap && carried) this.#speak(refuseDrop(this.node, touch, carried));
    // Whoever is speaking has the floor.
    else if (isTap && line && isOurs && taker.get(Blocker)) rock(line);
    else if (isTap || isVain) this.#answer({ x: startX, y: startY }, taker, isVain);
    else this.#stay({ x: startX, y: startY }, taker);
  };

  /** A finger dragged at a thing that can't be moved, and moved nothing else. */
  #stay(start: Point, taker: Node | undefined): void {
    const moves = taker?.touchListeners.some(({ kind }) => kind === 'move');
    const isDead = !moves || taker?.get(LetsAnswer)?.whenDragged;
    if (isDead && thingAt(start.x, start.y)) this.#answer(start, taker, false);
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
      else if (node) rock(node);
      else {
        this.#glance(point);
        if (!isSaid) wonder(set, set.fromWorld(point.x, point.y));
      }
    } else if (isVain && taker?.get(Drag)) {
      // Something to drag that lies in a strip below the scene.
      rock(taker);
      showWayOut(this.node, taker);
      this.#speak(taker.get(Remark));
    } else if (isVain) {
      // An area to be swiped, over something painted on the backdrop.
      this.#glance(point);
    }
  }

  #speak(remark: Remark | undefined): boolean {
    if (!remark || !this.say || this.spokenLine()) return false;
    this.say(remark.next());
    return true;
  }

  #notice(person: Person, wonders: boolean): void {
    move(person, notice);
    if (wonders && !person.isAsleep) wonder(person);
  }

  /** What is painted can't rock, so somebody looks. */
  #glance(point: Point): void {
    const person = nearestPerson(this.node, point);
    if (person) move(person, notice);
    else Common5.playRecipe(effects.nudge);
  }
}

/** Goes on a node that takes taps without reacting to them, for instance to be pushed aside. */
export class LetsAnswer extends Component {
  /** Whether it also leaves a finger alone that drags a thing on it. */
  whenDragged = false;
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
