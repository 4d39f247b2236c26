import { EventMgr, kpd_Event } from '../../core/events';
import {
  Blocker,
  Ending,
  HEIGHT,
  middleOf,
  type Node,
  type Script,
  tween,
  type Waitable,
} from '../../engine';
import { Person } from '../../people/person';
import { group } from '../../ui/build';
import { draggingHand } from '../../ui/hand';
import type { Speaker } from '../../ui/speech-bubble';
import { TouchEndScript } from './clue-point';
import { type ClueIcon, clueStrip } from './clue-strip';
import { type HeadIcon, headStrip } from './head-list';
import { type Line, type Manner, Speech } from './speech';
import { type Reaction, Spots, scriptOf } from './spots';
import { stripNote } from './tray';

export interface Head extends HeadIcon {
  /** Hidden until the head is placed. */
  figure: Node;
  /** Only for a figure that is no person: a person casts his own. */
  silhouette?: Node;
}

export interface Clue extends ClueIcon {
  /** What finds it; without one, a reaction calls `find`. */
  spot?: Node;
  /** Plays first: the cell and the line wait for its end. */
  before?: Reaction;
  line?: Line;
  /** Begins together with the line. */
  after?: Reaction;
}

export interface ActPlan {
  /** In the order of their bubbles. */
  speakers?: readonly Speaker[];
  heads?: readonly Head[];
  /** A line over the strip says how heads are dragged, and a hand shows it with the first. */
  showsDrag?: boolean;
  /** In the order of their cells. */
  clues?: readonly Clue[];
}

/** Speaks the lines of an act. `node` holds the bubbles, if any, and lies over the stage. */
export interface Voice {
  node?: Node;
  say(line: Line): Waitable;
}

/** From the nearest silhouette to the furthest, so that those that overlap can be told apart. */
const SHADES = [0x33222e, 0x513a4a, 0x624859, 0x765a6c];

/**
 * One picture of a story scene or a clue level: heads are placed, then clues are found. The scene's
 * script strings the steps together; see the README of this folder.
 */
export class ClueAct extends Spots {
  plan!: ActPlan;
  speech!: Voice;
  /** Lies over the stage and under the strips. */
  blocker!: Node;
  readonly headList = headStrip();
  readonly clueList = clueStrip();
  /** Clues whose line has begun. */
  readonly #found = new Set<Clue>();
  #allFound: Ending | undefined;

  override onLoad(): void {
    super.onLoad();
    EventMgr.onEvent_custom(kpd_Event.touchChaDianCheck, this.#announced, this);
  }

  /** While it is locked, nothing on the stage can be touched. It is until the clues begin. */
  set locked(locked: boolean) {
    this.blocker.active = locked;
  }

  say(line: Line): Waitable {
    return this.speech.say(line);
  }

  /** Shows the act with its silhouettes, and ends when the last head is placed. */
  *placeHeads(): Script {
    const { heads = [], showsDrag } = this.plan;
    this.node.active = true;
    if (heads.length === 0) return;
    const figures = heads.map(({ figure }) => figure);
    const silhouettes = heads.map((head, index) => head.silhouette ?? cast(figures, index));
    for (const figure of figures) figure.active = false;
    this.headList.setHeadData(heads, silhouettes, figures);
    this.headList.node.active = true;
    if (showsDrag) {
      const hand = this.#showDrag(this.headList.icons[0] as Node, silhouettes[0] as Node);
      while (!figures.some(({ active }) => active)) yield;
      hand.destroy();
    }
    while (!figures.every(({ active }) => active)) yield;
    this.headList.node.active = false;
  }

  /**
   * Shows the act with its covered cells, and frees the spots. A script can wait for the moment in
   * which the last clue's line begins.
   */
  findClues(): Waitable {
    if (!this.#allFound) {
      const { clues = [] } = this.plan;
      this.#allFound = new Ending();
      this.node.active = true;
      this.locked = false;
      this.clueList.setChaDianData(clues);
      this.clueList.node.active = clues.length > 0;
      if (clues.length === 0) this.#allFound.reach();
    }
    return this.#allFound.wait;
  }

  /** Uncovers the cell of that number, and speaks its line. */
  find(index: number): void {
    EventMgr.emitEvent_custom(kpd_Event.touchChaDianCheck, { touchIndex: index });
  }

  /** Ends the act: it reacts no more, and fades from over the next one. */
  fadeOut(seconds = 1): Waitable {
    this.close();
    // The strip fades as well, but leaves clues and touches to the one beneath it.
    this.clueList.enabled = this.clueList.scrollView.enabled = false;
    const hide = () => this.node.set({ active: false });
    return tween(this.node).to(seconds, { opacity: 0 }).call(hide).play();
  }

  /** All acts of a scene get this event. Only the one whose clues are being searched reacts. */
  #announced = ({ touchIndex }: { touchIndex: number }): void => {
    const { clues = [] } = this.plan;
    const clue = clues[touchIndex];
    if (!clue || !this.clueList.node.shown || this.#found.has(clue)) return;
    this.#found.add(clue);
    if (clue.line) this.say(clue.line);
    this.run(scriptOf(clue.after));
    if (this.#found.size === clues.length) this.#allFound?.reach();
  };

  #showDrag(icon: Node, silhouette: Node): Node {
    const strip = this.headList.node;
    const middle = (node: Node) => {
      const { x, y } = middleOf(node.worldBox());
      return strip.fromWorld(x, y);
    };
    const from = middle(icon);
    const hand = draggingHand('手指箭头', { x: from.x, y: from.y + 30 }, middle(silhouette));
    strip.addChildren(hand, stripNote('拖动人物到上方对应人影框'));
    return hand;
  }
}

/** Stands the silhouette of one of the figures in its place. */
function cast(figures: Node[], index: number): Node {
  const figure = figures[index];
  if (!(figure instanceof Person)) throw new Error(`"${figure?.name}" needs a silhouette`);
  const nearer = figures.filter(({ y }) => y < figure.y).length;
  const silhouette = figure.silhouette(`影子${index}`, SHADES[nearer % SHADES.length]);
  // The copied spots and effects of the figure aren't needed.
  silhouette.destroyChildren();
  figure.parent?.addChild(silhouette);
  return silhouette;
}

/** Lays bubbles and strips over a stage. The act's node stays hidden until its first step. */
export function clueAct(name: string, stage: Node, plan: ActPlan & Manner): ClueAct {
  const speech = new Speech(plan.speakers ?? [], plan);
  return actSpokenBy(speech, name, stage, plan);
}

/** The same for a level, which has bubbles and a log panel of its own. */
export function actSpokenBy(speech: Voice, name: string, stage: Node, plan: ActPlan): ClueAct {
  const blocker = group('actBlock', { width: 1000, height: HEIGHT }).with(Blocker);
  const act = group(name, { active: false }).add(ClueAct, { plan, speech, blocker });
  const bubbles = speech.node ? [speech.node] : [];
  act.node.addChildren(stage, blocker, ...bubbles, act.headList.node, act.clueList.node);
  plan.clues?.forEach(({ spot, before }, index) => {
    if (!spot) return;
    // The clue points of the levels announce their number themselves.
    const point = spot.get(TouchEndScript);
    if (point) point.touchNodeIndex = index;
    act.on(spot, function* () {
      yield* scriptOf(before);
      act.find(index);
    });
  });
  return act;
}
