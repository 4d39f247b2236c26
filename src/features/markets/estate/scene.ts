/*
 * Sets up the sales office and keeps its models up to date. The constructor places the agent, the
 * desk and the layer of models; `showModels` then fills that layer, with one group per house named
 * after it. `mark` finds a group by that name, so it works on what `showModels` last put there.
 * Whether a model flies a flag is asked of `FangChanManager` while it is built.
 */
import { tween } from '../../../engine';
import { held, type Look } from '../../../people/look';
import { give, idle, point, shakeHead, wave } from '../../../people/movements/basics';
import { call } from '../../../people/movements/chores';
import { clap, fidget } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { scarf } from '../../../people/wardrobe/accessories';
import { BROWN_HAIR, bun, earrings, skirt, suit } from '../../../people/wardrobe/basics';
import { sceneSet } from '../../../props/set';
import { FangChanManager } from '../../../rules';
import { group, picture } from '../../../ui/build';
import { sparkle } from '../../../ui/sparkle';
import { AboveBubbles } from '../../../ui/speech-bubble';
import { host } from '../shared/host';
import { housePicture } from './house-picture';
import { AGENT } from './lines';
import art from './pictures';

const SALESWOMAN: Look = {
  woman: true,
  mood: 'happy',
  wears: [bun(BROWN_HAIR), skirt('#44506c'), suit('#e8742c'), scarf('#fff3da'), earrings()],
};

/** In the backdrop's drawing. */
const DESK_TOP = 390;
const MODELS_IN_A_ROW = 3;

/** The sales office: the agent beside a model of the estate, on which the player's houses fly a flag. */
export class Office {
  readonly set = sceneSet('office', art.office);
  /**
   * `acting` has the same keys as `AGENT`, so each line comes with a mood and a movement.
   */
  readonly agent = host(person('售楼小姐', SALESWOMAN, { scale: 1.2 }).face('left'), {
    bundle: 'fangchan',
    lines: AGENT,
    acting: {
      greeting: ['happy', wave],
      bought: ['love', { ...give, holds: held(art.keys) }],
      profit: ['laughing', clap],
      loss: ['worried', fidget],
      poor: ['smug', shakeHead],
      refreshed: ['happy', point],
    },
    slogan: 'greeting',
    waiting: idle,
    pastime: call,
  });
  /**
   * Holds nothing but the models, which lets `showModels` clear it without touching the rest of
   * the set.
   */
  readonly #models = group('models', {});

  constructor() {
    const { set } = this;
    const doll = set.put(this.agent.doll, 690, 684);
    // The desk is placed with reference to the doll, and the models with reference to the desk, so
    // the three calls can't change places.
    const desk = set.put(picture('desk', art.desk, { anchorY: 1 }), 500, DESK_TOP, doll);
    set.put(this.#models, 401, DESK_TOP + 96, desk);
    // Her bubble keeps off the model and the list.
    set.area('noBubbles', 200, DESK_TOP, 600, 940).add(AboveBubbles);
    set.addChild(this.agent.bubbles);
  }

  showModels(names: string[]): void {
    // Starts afresh, so a repeated call replaces the models, and their flags, instead of adding to
    // them.
    this.#models.destroyChildren();
    for (const [index, name] of names.entries()) {
      const row = Math.floor(index / MODELS_IN_A_ROW);
      // The three columns lie at -1, 0 and 1 times the spacing, which grows by 12 a row, as the
      // scale grows by 0.06: lower rows look nearer. House 5 is in row 1, column 2, so at x = 130,
      // y = -96, with a scale of 0.62.
      const x = ((index % MODELS_IN_A_ROW) - 1) * (118 + row * 12);
      const model = housePicture(name, {
        anchorY: 0,
        scale: 0.56 + row * 0.06,
      });
      // Ownership is read only here. After a deal the models have to be shown again for the flag
      // to appear or go.
      const flag = FangChanManager.getIsBuyFangchan(name)
        ? picture('flag', art.flag, { x: 16, y: 20, anchorY: 0 })
        : undefined;
      this.#models.addChild(group(name, { x, y: -row * 96 }, [model, flag]));
    }
  }

  /** The model of a house that has changed hands hops. */
  mark(name: string): void {
    // The name must be among those last given to `showModels`, and the lookup must come after the
    // rebuild, which destroys the earlier nodes.
    const model = this.#models.child(name);
    // The jump ends where it began, so the model hops on the spot.
    tween(model).jumpTo(0.4, { x: model.x, y: model.y }, 26).start();
    sparkle(model);
  }
}
