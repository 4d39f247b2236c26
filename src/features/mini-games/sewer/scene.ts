import { Common5 } from '../../../core/common5';
import { glide, type Node, type Script, stopTweens, tween } from '../../../engine';
import { HERO } from '../../../people/family';
import { type Look, wearing } from '../../../people/look';
import { laugh, point } from '../../../people/movements/basics';
import { cheer, clap, sigh, startle, think } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { boots, dirt, hardHat, scarf } from '../../../people/wardrobe/accessories';
import { trousers } from '../../../people/wardrobe/basics';
import { pigtails } from '../../../people/wardrobe/hair';
import { coat, gloves, jumper } from '../../../people/wardrobe/modern';
import { splash, sweat } from '../../../props/effects/water';
import { bobbing } from '../../../props/idling';
import { sceneSet } from '../../../props/set';
import { picture, redraw } from '../../../ui/build';
import { prize, stow } from '../shared/haul';
import { Drain, MANHOLE, SLUDGE } from './drain';
import { holdUpright, plunge, STROKE_SECONDS } from './movements';
import art from './pictures';
import { STROKES, scraping } from './sounds';
import backdrops from './street.pictures';
import type { Implement } from './tools';

const WORKER = wearing(
  HERO,
  jumper('#f8842c', '#fff4b0'),
  gloves('#ffd83c'),
  boots('#3c6c58'),
  hardHat(),
);
const ONLOOKER: Look = {
  woman: true,
  age: 'child',
  wears: [pigtails(), coat('#f06c94'), scarf('#ffd04a'), trousers('#54485a'), boots('#c8483c')],
};

/** Where the top of the tool is, in the backdrop's drawing: above the hole, and resting on the clog. */
const TOOL_TOP = { raised: 336, lowered: 500 };
/** What a stroke does to each tool. */
const STROKE = {
  gunzi: { y: -50 },
  tanhuangguan: { y: -44, scaleX: -2 },
  xichengqi: { y: -34, scaleX: 0.25 },
  jiuchidingpa: { y: -56, angle: 5 },
};
/** The finds dance on the jet, the first right above the hole. */
const ON_THE_JET = [
  [520, 520],
  [616, 548],
  [566, 424],
  [660, 680],
  [556, 640],
] as const;
/** Where the cover lies once it is off the hole. */
const COVER_ASIDE = [MANHOLE.x + 410, MANHOLE.y - 2] as const;
const BUCKET = [622, 692] as const;

/** A street with a blocked drain, cut open so that the digging can be seen. */
export class Sewer {
  readonly set = sceneSet('street', backdrops.street);
  readonly #drain = new Drain(this.set);
  readonly #hero = person('男主', WORKER, { scale: 0.9 }).mood('disgusted').loop(holdUpright);
  readonly #girl = person('小女孩', ONLOOKER, { scale: 0.85 }).face('left').loop(think);
  readonly #tool = picture('taofenSpine', art.stick, { anchorY: 1 });
  readonly #cover = picture('jingaiNode', art.cover);
  readonly #dirt = dirt();
  #finds: Node[] = [];

  constructor() {
    const { set } = this;
    set.put(this.#hero, 384, 746);
    set.put(this.#girl, 730, 696);
    set.put(this.#cover, MANHOLE.x, MANHOLE.y - 2);
    set.put(picture('bucket', art.bucket, { anchorY: 0.08 }), BUCKET[0], 742);
    set.put(this.#tool, MANHOLE.x, TOOL_TOP.raised).order = this.#drain.behindClog;
  }

  uncover(): void {
    tween(this.#cover)
      .delay(0.1)
      .call(() => Common5.playRecipe(scraping))
      .to(2, this.set.at(...COVER_ASIDE), 'sineInOut')
      .start();
  }

  takeUp({ picture: shown }: Implement): void {
    redraw(this.#tool, shown);
  }

  /** The tool goes down, and works on the clog stroke by stroke. */
  *dig(tool: Implement, seconds: number): Script {
    this.takeUp(tool);
    // A quick player digs before the cover has slid off.
    stopTweens(this.#cover);
    glide(this.#cover, 0.2, this.set.at(...COVER_ASIDE), 'quadOut');
    this.#hero.takeOff(this.#dirt).mood('determined');
    this.#girl.mood('neutral').play(point);
    this.#moveTool(TOOL_TOP.lowered);
    yield STROKE_SECONDS;

    const drops = sweat(this.#hero.loop(plunge), { lasting: true });
    const { x, y, angle, scaleX } = this.#tool;
    for (let n = 1; n < seconds / STROKE_SECONDS; n++) {
      Common5.playRecipe(STROKES[tool.key]);
      stopTweens(this.#tool);
      tween(this.#tool.set({ x, y, angle, scaleX }))
        .by(STROKE_SECONDS / 2, STROKE[tool.key], 'sineIn')
        .call(() => this.#drain.takeStroke(n))
        .to(STROKE_SECONDS / 2, { y, angle, scaleX }, 'sineOut')
        .start();
      if (n === 4) this.#hero.mood('angry');
      yield STROKE_SECONDS;
    }
    drops.stop();
  }

  /** A jet carries the finds up to the street, and he gets his share of it. */
  *gush(goods: number[], seconds: number): Script {
    const { set } = this;
    this.#drain.burst();
    this.#hero.wear(this.#dirt).mood('shocked').loop(holdUpright).play(startle);
    this.#girl.mood('laughing').play(laugh);
    this.#finds = goods.map((goodId, n) => {
      const find = prize(goodId, goods.length > 1 ? 100 : 140);
      const [x, y] = ON_THE_JET[n] ?? ON_THE_JET[0];
      tween(set.addChild(find.set({ ...set.at(MANHOLE.x, MANHOLE.floor - 60), scale: 0.5 })))
        .to(0.15, set.at(MANHOLE.x, MANHOLE.y))
        .to(0.3, { ...set.at(x, y), scale: 1 }, 'backOut')
        .call(() => bobbing(find, 12, 0.25))
        .start();
      return find;
    });
    yield 0.2;
    splash(set, { ...set.at(MANHOLE.x, 600), colour: SLUDGE, scale: 1.5 });
    yield seconds - 0.2;
  }

  /** The finds go into the bucket, and the tool comes up again. */
  packUp(isLucky: boolean): void {
    stow(this.#finds.splice(0), this.set.at(...BUCKET));
    this.#drain.clogUp();
    this.#moveTool(TOOL_TOP.raised);
    this.#hero.mood(isLucky ? 'happy' : 'disgusted').play(isLucky ? cheer : sigh);
    this.#girl.mood('happy').play(isLucky ? clap : point);
  }

  #moveTool(top: number): void {
    stopTweens(this.#tool);
    glide(this.#tool, STROKE_SECONDS - 0.1, this.set.at(MANHOLE.x, top), 'sineInOut');
  }
}
