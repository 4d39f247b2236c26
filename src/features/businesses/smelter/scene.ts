import { things } from '../../../core/pictures';
import { stopTweens, tween } from '../../../engine';
import { HERO } from '../../../people/family';
import { type Look, wearing } from '../../../people/look';
import { foldArms } from '../../../people/movements/basics';
import { push } from '../../../people/movements/chores';
import { cheer, clap, sigh } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { boots, hardHat } from '../../../people/wardrobe/accessories';
import { GREY_HAIR, tee, trousers } from '../../../people/wardrobe/basics';
import { crewCut, fullBeard } from '../../../people/wardrobe/hair';
import { apron, gloves, jacket } from '../../../people/wardrobe/modern';
import { sceneSet } from '../../../props/set';
import { group, picture } from '../../../ui/build';
import { SpeechBubble, showQiPao, speechBubbles } from '../../../ui/speech-bubble';
import backdrops from './hall.pictures';
import { machine } from './machine';
import art from './pictures';

const FOREMAN: Look = {
  body: 'muscular',
  complexion: '#eab48c',
  wears: [
    crewCut(GREY_HAIR),
    fullBeard(GREY_HAIR),
    tee('#5c7ca8'),
    apron('#8a5a3c'),
    trousers('#54485a'),
    gloves('#f0e2c4'),
    boots(),
  ],
};

/** Where the ingots of this visit pile up on the pallet, from the bottom row to the top. */
const STACK = [4, 3, 2, 1].flatMap((count, row) =>
  Array.from({ length: count }, (_, index) => ({
    x: (index - (count - 1) / 2) * 44,
    y: 30 + row * 27,
  })),
);

/** The smelting hall, with the hero at the lever and his foreman by the gold. */
export class Hall {
  readonly set = sceneSet('hall', backdrops.hall);
  readonly machine = machine(this.set);
  readonly #hero = person(
    '男主',
    wearing(HERO, hardHat(), jacket('#3f8fd0'), gloves('#fff'), boots()),
    { scale: 0.92 },
  );
  readonly #foreman = person('师傅', FOREMAN, { scale: 0.92 });
  readonly #lever = picture('lever', art.lever, { y: 112, angle: 28 });
  readonly #pallet = picture('pallet', art.pallet);
  readonly #bubbles = speechBubbles(this.#foreman);

  constructor() {
    const { set } = this;
    set.stand(this.#hero, 286, 984).mood('determined');
    set.stand(this.#foreman, 722, 984).face(this.#hero).loop(foldArms);
    set.stand(
      group('console', {}, [this.#lever, picture('box', art.console, { y: 56 })]),
      400,
      976,
    );
    set.stand(this.#pallet, 556, 956);
    set.addChild(this.#bubbles);
  }

  greet(str: string): void {
    showQiPao('GameRes2', this.#bubbles, { str, qiPaoPos: 0, effectUrl: `sound/${str}` });
  }

  /** The foreman falls silent, because his bubble lies across the belt. */
  pullLever(): void {
    this.#bubbles.child('qiPao_0').get(SpeechBubble)?.hide();
    this.#hero.mood('determined').play(push);
    stopTweens(this.#lever);
    tween(this.#lever)
      .to(0.25, { angle: -32 }, 'backOut')
      .delay(0.7)
      .to(0.4, { angle: 28 })
      .start();
  }

  regret(): void {
    this.#hero.mood('worried').play(sigh);
  }

  rejoice(): void {
    this.#hero.mood('laughing').play(cheer);
    this.#foreman.mood('happy').play(clap);
  }

  /** An ingot jumps from the end of the belt onto the pallet, while there is room. */
  stackIngot(): void {
    const place = STACK[this.#pallet.children.length];
    if (!place) return;
    const { x, y } = this.machine.moveEnd.toWorld();
    const ingot = picture('ingot', things.yuanbao, {
      ...this.#pallet.fromWorld(x, y),
      scale: 0.7,
      order: -place.y,
    });
    tween(this.#pallet.addChild(ingot)).jumpTo(0.5, place, 150).start();
  }
}
