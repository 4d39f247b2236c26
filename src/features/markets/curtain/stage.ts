import { Common5 } from '../../../core/common5';
import { glide, type Node, stopTweens, tween } from '../../../engine';
import type { PageView } from '../../../engine/widgets/page-view';
import type { Mood } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { type Person, person } from '../../../people/person';
import { type SceneSet, sceneSet } from '../../../props/set';
import { effects } from '../../../sound';
import { picture } from '../../../ui/build';
import { pageView } from '../../../ui/scrolling';
import { SpeechBubble, speechBubbles } from '../../../ui/speech-bubble';
import { type Candidate, candidate } from './candidate';
import { type Drape, drape, OPENING } from './drape';
import type { Audience, CurtainSetting } from './setting';

/** Where the closed curtain meets the stage, in the backdrop's drawing. */
const FLOOR = 1000;
/** The pages reach so far below that, for their name plates. */
const APRON = 130;

/** Five candidates side by side behind one curtain, and two who watch from the front. */
export class Stage {
  readonly set: SceneSet;
  readonly candidates: Candidate[];
  /** Whose turn it is. After a swipe the next one takes over when the view has turned. */
  page = 0;
  readonly view: PageView;
  readonly #drape: Drape;
  #audience: Person[] = [];
  readonly #bubbles: Node;

  constructor(setting: CurtainSetting) {
    const { art, audience, lift } = setting;
    const set = sceneSet('stage', art.hall);
    this.set = set;
    this.candidates = setting.candidates.map((config, page) => candidate(config, page, setting));
    const height = OPENING.height + APRON;
    const pages = this.candidates.map(({ node }) => node.set({ y: APRON - height / 2 }));
    this.view = pageView('pageView', { ...OPENING, height }, pages);
    const shadows = this.candidates.map(({ shadow }) => shadow);
    this.#drape = drape(art.cloth, lift, this.view.content, shadows);
    const view = set.put(this.view.node, 500, FLOOR + APRON - height / 2);
    const curtain = set.put(this.#drape.node, 500, FLOOR, view);
    set.put(picture('frame', art.frame, { anchorY: 1 }), 500, 0, curtain);
    this.seat(audience());
    this.#bubbles = set.addChild(speechBubbles(...this.candidates.map(({ figure }) => figure)));
  }

  get current(): Candidate {
    return this.candidates[this.page] as Candidate;
  }

  hangCurtain(height: number): void {
    stopTweens(this.#drape);
    this.#drape.hem = this.#drape.hemAt(height);
  }

  /** Goes on to a candidate, whose turn it is at once; the curtain follows when the view has turned. */
  callNext(page: number, seconds: number): void {
    this.view.scrollToPage(page, seconds);
    this.page = page;
    tween(this.#drape)
      .delay(seconds)
      .call(() => this.hangCurtain(this.current.curtainHeight))
      .start();
  }

  raiseCurtain(height: number, seconds: number): void {
    stopTweens(this.#drape);
    Common5.playRecipe(effects.rope);
    glide(this.#drape, seconds, { hem: this.#drape.hemAt(height) }, 'sineInOut');
  }

  say(line: string, seconds: number): void {
    this.#bubbles.child(`qiPao_${this.page}`).get(SpeechBubble)?.say(line, seconds);
  }

  /** The two take the places of those who watched so far. */
  seat([left, right]: Audience): void {
    for (const watcher of this.#audience) watcher.destroy();
    this.#audience = [
      this.set.put(person(...left, { scale: 0.82 }), 286, 1326),
      this.set.put(person(...right, { scale: 0.82 }).face('left'), 714, 1326),
    ];
  }

  stir(mood: Mood, movement: Movement): void {
    for (const watcher of this.#audience) watcher.mood(mood).loop(movement);
  }
}
