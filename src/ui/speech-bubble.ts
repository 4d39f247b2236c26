import { facesOf, isInWindow, sightOf, visibleWith } from '../core/base/sight';
import { Common5 } from '../core/common5';
import { Growing } from '../core/common5/tip-place';
import {
  type Box,
  Component,
  invert,
  layText,
  mapBox,
  middleOf,
  Node,
  overlap,
  type Point,
  Skeleton,
  sharedArea,
  stage,
  stopTweens,
  TextBox,
  tween,
  unite,
} from '../engine';
import { Actor } from '../people/actor';
import { Person } from '../people/person';
import { bubbleParts } from './bubble-parts';
import { bestPlace, COVERING, costOf, type Size, type Surroundings, tailOf } from './bubble-place';
import { group, text, write } from './build';
import { isOnPanning } from './panning';
import { showDialogStr } from './typewriter';

/** A spoken line of a scene. */
export interface DialogueLine {
  str: string;
  /** Number of the speaker's bubble; -1 for a voice without one. */
  qiPaoPos: number;
  /** Path of the voice in the scene's bundle. */
  effectUrl?: string;
  /** Seconds for which a level holds the line, if not for its usual time. */
  delayTime?: number;
}

/** A figure or any other node; or the point that the tail aims at, in the space of the bubble's parent. */
export type Speaker = Node | Point;

const HOLD_SECONDS = 3;
/** How long the speaker's mouth moves for each letter. */
const SYLLABLE_SECONDS = 0.16;
/** How often a shown bubble looks whether it can stay. */
const REVIEW_SECONDS = 0.15;
/** Before its end a line has been read, and moves no more. */
const LAST_SECONDS = 0.3;
/** By how much another place must be better for the bubble to go there; see `costOf`. */
const WORTH_MOVING = 50;
/** The share of the way to a new place that is covered in a second. */
const GLIDE_RATE = 18;
/** Units from its place at which a bubble has arrived. */
const ARRIVED = 0.01;

const STYLE = {
  size: 30,
  lineHeight: 39,
  bold: true,
  overflow: 'wrap',
  align: 'center',
  verticalAlign: 'middle',
} as const;
/** Letters in a line, for the shapes that are tried; the first is preferred. */
const LINE_LENGTHS = [12, 16, 8, 5];
// All in units.
const PADDING = { x: 26, y: 19 };
const LEAST_WIDTH = 110;
/** Kept free around faces, bubbles and the edge of the window. */
const MARGIN = 10;
/** A speaker without a face speaks from the top of his node, which is taken to be this large. */
const HEAD_SIZE = 100;

/**
 * A bubble that takes the size of its line and finds its own place: near the speaker's head, on the
 * screen, off all faces and other bubbles. Its node's place is the tip of the tail.
 */
export class SpeechBubble extends Growing {
  speaker!: Speaker;
  frame!: Node;
  /** The tail's outline, behind the frame, and its filling, in front of it. */
  tails!: Node[];
  label!: Node;
  /** Whether the line is typed letter by letter. */
  isTyped = false;
  growSeconds = 0.2;
  /** Without them it is gone at once when its time is up. */
  shrinkSeconds = 0;
  // In the space of the parent.
  #box: Box = { x: 0, y: 0, width: 0, height: 0 };
  #goal = this.#box;
  /** The face at which the tail points. */
  #head = this.#box;
  /** The shapes that the line can take. */
  #sizes: Size[] = [];
  /** The width of the window when it was said. */
  #windowWidth = 0;
  /** What lay beneath it at the last review, in world units. */
  #covered: Box[] = [];
  #untilReview = 0;
  /** Seconds since it was said, and those after which it has been read. */
  #age = 0;
  #readAfter = 0;

  /**
   * Grows, stays for some seconds and goes; then `whenDone` runs. The next line takes its place at once,
   * and `whenDone` is dropped.
   */
  say(line: string, seconds = HOLD_SECONDS, whenDone?: () => void): void {
    this.hide();
    const { node } = this;
    const around = this.#surroundings();
    this.#sizes = LINE_LENGTHS.map((letters) => sizeFor(line, letters));
    this.#windowWidth = stage.visibleWidth;
    this.#goal = bestPlace(this.#sizes, around);
    this.#box = { ...this.#goal };
    this.#head = this.#toParent(this.headBox());
    this.#untilReview = 0;
    this.#age = 0;
    this.#readAfter = this.growSeconds + seconds + this.shrinkSeconds - LAST_SECONDS;
    this.#arrange();
    if (this.isTyped) showDialogStr(line, this.label);
    else write(this.label, line);
    this.#moveMouth(Math.min(line.length * SYLLABLE_SECONDS, seconds));
    // The latest line lies on top.
    node.order = Math.max(...(node.parent?.children ?? [node]).map(({ order }) => order)) + 1;
    node.set({ active: true, scale: 0 });
    tween(node)
      .to(this.growSeconds, { scale: 1 }, 'backOut')
      .delay(seconds)
      .to(this.shrinkSeconds, { scale: 0 })
      .call(() => {
        this.hide();
        whenDone?.();
      })
      .start();
  }

  hide(): void {
    if (this.node.active) this.#moveMouth(0);
    stopTweens(this.node);
    this.node.active = false;
  }

  /** Where the bubble lies when it has grown, in world units. */
  worldBox(): Box {
    return mapBox((this.node.parent ?? this.node).worldMatrix(), this.#goal);
  }

  /** The speaker's face, in world units. */
  headBox(): Box {
    const { speaker } = this;
    if (!(speaker instanceof Node)) {
      return {
        ...(this.node.parent?.toWorld(speaker.x, speaker.y) ?? speaker),
        width: 0,
        height: 0,
      };
    }
    const [face] = facesOf(speaker);
    if (face) return face;
    const box = speaker.worldBox();
    const [width, height] = [Math.min(box.width, HEAD_SIZE), Math.min(box.height, HEAD_SIZE)];
    return { x: middleOf(box).x - width / 2, y: box.y + box.height - height, width, height };
  }

  override update(seconds: number): void {
    this.#age += seconds;
    if (isFading(this.node) || (this.speaker instanceof Node && this.speaker.destroyed)) return;
    this.#untilReview -= seconds;
    if (this.#untilReview <= 0 && this.#age < this.#readAfter) this.#review();
    const head = this.#toParent(this.headBox());
    // A tail that followed every nod would tremble.
    const hasMoved = distance(middleOf(head), middleOf(this.#head)) > 2 * MARGIN;
    if (hasMoved) {
      this.#head = head;
      this.#untilReview = 0;
    }
    const [wayX, wayY] = [this.#goal.x - this.#box.x, this.#goal.y - this.#box.y];
    if (!hasMoved && Math.abs(wayX) + Math.abs(wayY) < ARRIVED) return;
    const share = Math.min(seconds * GLIDE_RATE, 1);
    this.#box.x += wayX * share;
    this.#box.y += wayY * share;
    this.#arrange();
  }

  #moveMouth(seconds: number): void {
    if (this.speaker instanceof Person) this.speaker.speak(seconds);
  }

  /** A bubble that moves is hard to read: once it has grown, it stays unless it covers somebody or leaves the screen. */
  #review(): void {
    this.#untilReview = REVIEW_SECONDS;
    const box = this.worldBox();
    const outside = areaOf(box) - sharedArea(box, this.#room());
    // The window was made narrower, or the phone turned: the lines have to break anew.
    const sticksOut = stage.visibleWidth < this.#windowWidth && outside > 0.01 * areaOf(box);
    const covered = this.#forbidden(facesOf).filter((other) => overlap(box, other));
    // Who only passes by is gone before the bubble has made room.
    const covers = covered.some((other) =>
      this.#covered.some((before) => distance(middleOf(other), middleOf(before)) < 2 * MARGIN),
    );
    this.#covered = covered;
    const isGrowing = this.#age < this.growSeconds;
    if (!isGrowing && !sticksOut && !covers && outside < COVERING) return;

    const around = this.#surroundings();
    const sizes = isGrowing || sticksOut ? [this.#goal, ...this.#sizes] : [this.#goal];
    const best = bestPlace(sizes, around);
    const cost = costOf(best, around);
    // Where it would cover others, it need not go.
    if (cost >= COVERING || costOf(this.#goal, around) - cost < WORTH_MOVING) return;
    const isReshaped = best.width !== this.#goal.width || best.height !== this.#goal.height;
    this.#goal = best;
    // On a long way it would glide across faces.
    if (!isGrowing && !isReshaped && overlap(best, this.#box)) return;
    this.#box = { ...best };
    this.#arrange();
  }

  #surroundings(): Surroundings {
    const avoided: Box[] = [];
    for (const node of this.#others()) {
      const tails = node.get(SpeechBubble)?.tails ?? [];
      avoided.push(...tails.map((tail) => tail.worldBox()));
      if (node.touchListeners.length > 0 || node.get(TextBox) || node.get(Skeleton))
        avoided.push(node.worldBox());
    }
    return {
      head: this.#expectedHead(),
      room: this.#toParent(this.#room()),
      forbidden: this.#forbidden(facesToCome).map((box) => this.#toParent(grown(box, MARGIN))),
      avoided: avoided
        .filter(({ width, height }) => width * height > 0)
        .map((box) => this.#toParent(box)),
    };
  }

  /** What no bubble may cover, in world units. */
  #forbidden(faces: (figure: Node) => Box[]): Box[] {
    return this.#others().flatMap((node) => {
      const other = node.get(SpeechBubble);
      const isAbove = node.get(AboveBubbles)?.enabled;
      return [...(other ? [other.worldBox()] : faces(node)), ...(isAbove ? [node.worldBox()] : [])];
    });
  }

  /** All that can be seen on its screen. */
  #others(): Node[] {
    return visibleWith(this.node).filter((node) => !node.isInside(this.node));
  }

  /** Where it can be read, in world units. */
  #room(): Box {
    const view = sightOf(this.node);
    view.height -= stage.coveredTop;
    const head = this.headBox();
    // On a map, the bubble of somebody who is out of view waits beside him.
    const isAway = isOnPanning(this.node) && !isInWindow(head);
    return isAway ? grown(head, view.width) : grown(view, -MARGIN);
  }

  #expectedHead(): Box {
    const { speaker } = this;
    const [face] = speaker instanceof Actor ? speaker.facesAhead() : [];
    return this.#toParent(face ?? this.headBox());
  }

  #toParent(box: Box): Box {
    return mapBox(invert((this.node.parent ?? this.node).worldMatrix()), box);
  }

  /** Puts the frame, the text and the tail where the bubble is now. */
  #arrange(): void {
    const { width, height } = this.#box;
    const middle = middleOf(this.#box);
    const { tip, degrees, length } = tailOf(this.#box, this.#head);
    this.node.set(tip);
    const [x, y] = [middle.x - tip.x, middle.y - tip.y];
    this.frame.set({ x, y, width, height });
    // With a little to spare, so that rounding breaks no line.
    this.label.set({ x, y, width: width - 2 * PADDING.x + 8, height: height - 2 * PADDING.y });
    for (const tail of this.tails) tail.set({ angle: degrees, width: length });
  }
}

/** Marks what is drawn over the bubbles of its screen, such as a title bar, or has to be seen: they keep off it. */
export class AboveBubbles extends Component {}

function sizeFor(line: string, letters: number): Size {
  const room = { x: 0, y: 0, width: letters * STYLE.size, height: 0 };
  const measure = (sign: string) => TextBox.measure(sign, STYLE.bold);
  const { width, height } = layText([{ text: line }], STYLE, room, measure);
  return { width: Math.max(width + 2 * PADDING.x, LEAST_WIDTH), height: height + 2 * PADDING.y };
}

/** The room that a figure's faces take from now to the end of its way. */
function facesToCome(figure: Node): Box[] {
  const faces = facesOf(figure);
  const ahead = figure instanceof Actor && faces.length > 0 ? figure.facesAhead() : [];
  return faces.map((face, index) => unite(ahead[index], face));
}

/** While a scene fades, those of the next one already show through it. */
const isFading = (node: Node | null): boolean =>
  node !== null && (node.opacity < 255 || isFading(node.parent));

const areaOf = ({ width, height }: Size): number => width * height;
const distance = (from: Point, to: Point): number => Math.hypot(to.x - from.x, to.y - from.y);

function grown({ x, y, width, height }: Box, by: number): Box {
  return { x: x - by, y: y - by, width: width + 2 * by, height: height + 2 * by };
}

/** A hidden bubble, named "qiPao_" and its number. It belongs above the people of its scene. */
export function speechBubble(index: number, speaker: Speaker): Node {
  const [outline, frame, filling] = bubbleParts({}, {});
  const label = text('str', '', {}, STYLE);
  return group(`qiPao_${index}`, { active: false }, [outline, frame, filling, label]).with(
    SpeechBubble,
    { speaker, frame, tails: [outline, filling], label },
  );
}

/** The node "qiPao" with a bubble for each speaker, numbered in this order. */
export function speechBubbles(...speakers: Speaker[]): Node {
  const bubbles = speakers.map((speaker, index) => speechBubble(index, speaker));
  return group('qiPao', {}, bubbles);
}

/** Speaks a line: its voice cuts off the one before, and the bubble of its number shows it. */
export function showQiPao(
  bundle: string,
  bubbles: Node,
  line: DialogueLine | undefined,
  whenDone?: () => void,
): void {
  if (!line) return;
  if (line.effectUrl) Common5.playEffectCustom(bundle, line.effectUrl);
  if (line.qiPaoPos === -1) return;
  bubbles.child(`qiPao_${line.qiPaoPos}`).get(SpeechBubble)?.say(line.str, HOLD_SECONDS, whenDone);
}
