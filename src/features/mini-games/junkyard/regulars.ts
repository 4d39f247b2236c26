import { Common5 } from '../../../core/common5';
import { tween } from '../../../engine';
import type { Look } from '../../../people/look';
import { idle, point, sitOn } from '../../../people/movements/basics';
import { sigh, startle, think } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { boots, dirt, scarf } from '../../../people/wardrobe/accessories';
import { bun, GREY_HAIR, shoes, trousers } from '../../../people/wardrobe/basics';
import { balding, fullBeard, messyHair } from '../../../people/wardrobe/hair';
import { coat, jumper, pyjamas } from '../../../people/wardrobe/modern';
import { cat } from '../../../props/animals/cat';
import { fire } from '../../../props/effects/fire';
import type { SceneSet } from '../../../props/set';
import { picture } from '../../../ui/build';
import { SpeechBubble, speechBubbles } from '../../../ui/speech-bubble';
import { REMARKS } from './lines';
import { warmHands } from './movements';
import art from './pictures';

const GRANNY: Look = {
  woman: true,
  age: 'old',
  mood: 'sly',
  wears: [bun(GREY_HAIR), pyjamas('#8a5cb0', '#ffd8e8'), scarf('#f0b040'), shoes()],
};
const LODGER: Look = {
  body: 'thin',
  mood: 'tired',
  wears: [messyHair('#8a5a44'), jumper('#e8b040', '#c8683c'), dirt()],
};
const VETERAN: Look = {
  age: 'old',
  mood: 'smug',
  wears: [balding(GREY_HAIR), fullBeard(GREY_HAIR), trousers('#54485a'), coat('#66784c'), boots()],
};

/** The lodger wears his bin's lid, so far above the middle of his head. */
const LID_Y = 78;

/** Those who were here first: they remark on the newcomer, and take fright when he dives. */
export class Regulars {
  readonly granny = person('纸壳奶奶', GRANNY, { scale: 0.82 });
  readonly lodger = person('桶里的人', LODGER, { scale: 0.8 }).starts(sitOn(50)).loop(idle);
  readonly veteran = person('老前辈', VETERAN, { scale: 0.84 }).face('left').loop(warmHands);
  readonly stray = cat('野猫', { fur: '#f0a850' }, { scale: 0.62 }).loop('sleep');
  readonly bubbles = speechBubbles(this.granny, this.lodger, this.veteran);
  readonly #lid = picture('lid', art.smallLid);

  constructor(set: SceneSet) {
    set.put(this.granny, 300, 716);
    set.put(this.lodger, 470, 672);
    set.put(picture('smallBin', art.smallBin, { anchorY: 0, scale: 0.9 }), 466, 716);
    set.put(this.veteran, 742, 722);
    const brazier = set.put(picture('brazier', art.brazier, { anchorY: 0 }), 630, 712);
    fire(brazier, { lasting: true, scale: 0.6, y: 112 });
    set.put(this.stray, 600, 320);
    this.lodger.skeleton.attach(this.#lid.set({ y: LID_Y, angle: 10 }), 'head');
  }

  /** One of them, by chance, says his line. */
  remark(seconds: number): void {
    const index = Common5.getRandomNum(0, REMARKS.length);
    const { line, voice } = REMARKS[index] as (typeof REMARKS)[number];
    [this.granny, this.lodger, this.veteran][index]?.play([point, think, sigh][index] ?? idle);
    Common5.playRecipe(voice);
    const bubble = this.bubbles.children[index]?.get(SpeechBubble) as SpeechBubble;
    bubble.growSeconds = 0.3;
    bubble.say(line, seconds);
  }

  takeFright(): void {
    this.granny.play(startle);
    this.stray.play('startle');
    tween(this.#lid).jumpTo(0.5, { x: 0, y: LID_Y }, 70).start();
  }
}
