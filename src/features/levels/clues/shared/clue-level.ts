import { Common5 } from '../../../../core/common5';
import { kpd_Event } from '../../../../core/events/event-enum';
import { EventMgr } from '../../../../core/events/event-mgr';
import { Ending, type Node, type Picture, type Script } from '../../../../engine';
import { type ActPlan, actSpokenBy, type ClueAct } from '../../../../kit/clues/act';
import { TouchEndScript } from '../../../../kit/clues/clue-point';
import { scriptOf } from '../../../../kit/clues/spots';
import type { ChoiceSet } from '../../../../kit/level';
import { Touchable } from '../../../../kit/touchable';
import type { SceneSet } from '../../../../props/set';
import { group } from '../../../../ui/build';
import { type Act, type Hints, Level, type Line, numbered, textHints } from '../../shared';
import { lookUpSpeakers } from '../../shared/look-up';
import { Choice } from './choice';
import { darkness, Narration, prologueCard } from './narration';

/** One picture of the story. A layer without a title or hints keeps those of the one before. */
export interface LayerPlan extends ActPlan {
  title?: string;
  tip?: string;
  /** The moves that solve the layer; the player reads them numbered. */
  answer?: readonly string[];
}

/** The frame of the clue and choice levels: layers of heads and clues, strung together by `begin`. */
export abstract class ClueLevel extends Level {
  /** In the order of the story; each is made by `layer`. */
  abstract readonly layers: readonly ClueAct[];
  /** Under the title: the lower edge belongs to the strips. */
  override logY = 478;
  /** Whether a tap on the background closes the log panel. */
  closesLogOnTap = true;
  /** The lower edge of a choice. By default the strip with the evidence stays in view. */
  choiceY = -484;
  /** Whether a curtain fades out with its layer. Otherwise it stays until the next one opens. */
  curtainFades = false;
  curLayerIndex = 0;

  readonly #plans = new Map<ClueAct, LayerPlan & { set: SceneSet }>();
  readonly #stage = group('layerNode', {});
  readonly #narration = new Narration();
  readonly #choice = new Choice();
  #onChoice: ((index: number) => Act) | undefined;

  readonly scene = {
    root: group('clues', {}, [
      darkness('bg'),
      this.#stage,
      this.#choice.node,
      this.#narration.node,
    ]),
  };

  get hints(): Hints {
    const plans = this.layers.map((act) => this.#plans.get(act));
    return textHints(
      plans.flatMap((plan) => plan?.tip ?? []),
      plans.flatMap((plan) => (plan?.tip ? numbered(plan.answer) : [])),
    );
  }

  /** The current layer. */
  get act(): ClueAct {
    return this.layers[this.curLayerIndex] as ClueAct;
  }

  override onLoad(): void {
    super.onLoad();
    this.#stage.addChildren(...this.layers.map(({ node }) => node));
    if (this.closesLogOnTap) {
      for (const [act, { set }] of this.#plans) {
        this.log.openTouchEvent(set.backdrop);
        this.log.openTouchEvent(act.blocker);
      }
    }
    EventMgr.onEvent_custom(kpd_Event.chooseResult, this.#chosen, this);
  }

  /** Makes a layer of a set. A spot without a gesture or a `before` becomes a clue point. */
  layer(set: SceneSet, plan: LayerPlan): ClueAct {
    for (const { spot, before } of plan.clues ?? []) {
      if (spot && !before && !spot.get(Touchable)) spot.add(TouchEndScript);
    }
    const lines = plan.clues?.map(({ line }) => line) ?? [];
    lookUpSpeakers(lines, plan.speakers ?? [], this.bundle);
    const voice = { say: (line: Line) => this.say(line) };
    const act = actSpokenBy(voice, set.name, set, plan);
    this.#plans.set(act, { ...plan, set });
    return act;
  }

  /** Shows the current layer, and ends when its heads are placed. */
  *openLayer(): Script {
    this.#narration.hide();
    this.#showTitle();
    this.speakers = this.act.plan.speakers ?? [];
    yield* this.act.placeHeads();
  }

  /** Opens the current layer, and ends with its last clue. */
  *search(): Script {
    yield* this.openLayer();
    yield this.act.findClues();
  }

  /** Takes the strip of the found clues away. */
  hideStrip(): void {
    this.act.clueList.node.active = false;
  }

  /** Speaks lines in turn, and keeps fingers off the scene meanwhile. */
  *converse(lines: readonly Line[]): Script {
    this.block();
    for (const line of lines) yield this.say(line);
    this.unblock();
  }

  /** The hints turn to the next layer at once; this one stays for some seconds, and fades in one. */
  *nextLayer(seconds = 1): Script {
    this.showStep(this.curLayerIndex + 1);
    yield seconds;
    yield this.act.fadeOut();
    this.curLayerIndex++;
    this.hush();
  }

  /** Leads into the current layer, before a scenery of its own. Ends at a tap. */
  *prologue(words: string, scenery: Node): Script {
    const tapped = new Ending();
    this.#showTitle();
    const card = this.#stage.addChild(prologueCard(words, scenery));
    card.onTouch('end', () => tapped.reach(), this);
    card.onTouch('cancel', () => tapped.reach(), this);
    yield tapped.wait;
    card.destroy();
  }

  /** Tells a conclusion in the place of the strip. It stays until the next layer opens. */
  narrate(line: Line): void {
    this.hush();
    this.hideStrip();
    this.#voice(line);
    this.#narration.show(line.str);
  }

  /** The same on a black curtain, which takes a second to fall and may rise over a last picture. */
  *curtain(line: Line, picture?: Node): Script {
    if (this.curtainFades) this.act.node.addChild(this.#narration.node);
    yield this.#narration.darken();
    if (picture) this.showEnding(picture);
    this.narrate(line);
  }

  /** Offers buttons, each with its icon if there are some. `react` gets the place of the pick. */
  choose(set: ChoiceSet, react: (index: number) => Act, icons: readonly Picture[] = []): void {
    this.#onChoice = react;
    this.#choice.show(set, icons, this.choiceY);
  }

  /** Gives the open choice a bar that runs empty in steps. Then the buttons go and `timeUp` runs. */
  limitChoice(seconds: number, steps: number, timeUp: () => Act): void {
    this.#choice.limit(seconds, steps, () => {
      this.withdrawChoice();
      this.run(scriptOf(timeUp));
    });
  }

  /** Takes the buttons away unanswered. */
  withdrawChoice(): void {
    this.#choice.hide();
  }

  /** Puts a last picture in the place of the layer. */
  showEnding(set: Node): void {
    this.hush();
    this.#narration.hide();
    this.act.node.active = false;
    this.#stage.addChild(group('endLayer', {}, [set]));
  }

  #chosen({ touchIndex }: { touchIndex: number }): void {
    this.withdrawChoice();
    this.run(scriptOf(() => this.#onChoice?.(touchIndex)));
  }

  #showTitle(): void {
    const title = this.#plans.get(this.act)?.title;
    if (title) this.shell.setGameTitle(title);
  }

  #voice({ effectUrl }: Line): void {
    if (effectUrl) Common5.playEffectCustom(this.bundle, effectUrl);
  }
}
