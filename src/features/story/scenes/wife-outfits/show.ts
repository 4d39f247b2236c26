/*
 * Stages the quiz: it owns the set, the couple, the cat with its score card, the magazine pages
 * and the confetti. The screen calls reset at the start of a round, then offer and tryOn for each
 * choice, and finish when the round is decided. The methods keep no score; they act out the answer
 * they are given. Pages made by offer stay up until tryOn clears them.
 */
import { Common5 } from '../../../../core/common5';
import { glide, type Node } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { HERO_IN_VEST } from '../../../../people/cast';
import { fixedTo, held, inFarHand, wearing } from '../../../../people/look';
import { foldArms, idle } from '../../../../people/movements/basics';
import { cheer, clap, dance, fidget, shiver, think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { cat } from '../../../../props/animals/cat';
import { smoke } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { impact } from '../../../../props/effects/stars';
import { bobbing, swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound';
import { group, picture, text, write } from '../../../../ui/build';
import { forLater, PopIn } from '../../../../ui/pop-in';
import { AS_SHE_IS, type Choice } from './outfits';
import art from './pictures';

/**
 * Kept as a constant because reset asks for it again, after a lost round has added a fish to what
 * he wears.
 */
const LIGHTING_MAN = wearing(HERO_IN_VEST, inFarHand(held(art.torch)));
/** From the catwalk's middle to each page of the magazine. */
const PAGE_X = 204;

/** The hut as a fashion show: she has the catwalk, he does the lights, and the cat gives the marks. */
export class FashionShow {
  readonly set = sceneSet('layerNode', art.show, { far: [900, 1.3], near: [1060, 1.62] });
  readonly wife = person('女人', AS_SHE_IS);
  readonly hero = person('男人', LIGHTING_MAN, { scale: 0.88 });
  readonly #costumes = this.set.put(group('costumeList', {}), 500, 300);
  /**
   * Out of sight during a round: reset hides it and a won finish shows it.
   */
  readonly #confetti = forLater(bobbing(this.set.put(picture('彩纸', art.confetti), 500, 570)));
  readonly #judge = cat('评委', { fur: '#f4a850' }, { scale: 1.05 });
  /**
   * A child of the card, so it grows and shrinks with it.
   */
  readonly #mark = text('分数', '', { y: 2 }, { size: 56, bold: true, color: 0xc8283c });
  readonly #card = picture('记分牌', art.scoreCard).addChildren(this.#mark);

  constructor() {
    const { set } = this;
    // Placed first, since the card and the cat are both put with it as their reference.
    const seat = set.put(picture('评委席', art.juryBox), 716, 1150);
    set.put(this.#card, 738, 1158, seat);
    set.put(this.#judge, 716, 1104, seat).face('left').loop('sit');
  }

  /**
   * Also places the couple for the first time, as the constructor doesn't, so it has to run before
   * the other methods. On a retry it undoes the confetti, the clothes and the places that the last
   * round left.
   */
  reset(): void {
    const { set, wife, hero } = this;
    hide(this.#confetti);
    this.#giveMark('?');
    set.stand(wife, 506, 1056).face('left').become(AS_SHE_IS).mood('shy').loop(fidget);
    set.stand(hero, 290, 1196).face('right').become(LIGHTING_MAN).mood('happy').loop(idle);
  }

  /** Confetti, or a fish on his head. Both go upstage, which lifts their faces above the result. */
  finish(isPassed: boolean): void {
    const { set, wife, hero } = this;
    // Both points are higher up than where reset stands them: 1056 becomes 990 for her and 1196
    // becomes 1030 for him.
    const [hers, his] = [set.at(530, 990), set.at(296, 1030)];
    // The pose is handed to the walk as its follow-up, instead of being looped at once.
    wife.walkTo(hers.x, hers.y)(() => wife.face(hero).loop(isPassed ? dance : foldArms));
    hero.walkTo(his.x, his.y)(() => hero.loop(isPassed ? cheer : shiver));
    // The fish lands silently because tryOn has already played the sound for this answer.
    if (isPassed) show(this.#confetti);
    else impact(hero.wear(fixedTo('head', art.fishOnHead, 'head')), { silent: true });
  }

  offer({ results, shown }: Choice): void {
    this.wife.mood('shy').loop(fidget);
    this.hero.mood('worried').loop(think);
    this.#giveMark('?');
    // The index doubles as the side: 0 hangs at -204 and 1 at 204. With shown at 1, the left page
    // hangs alone.
    for (const [side, look] of results.slice(0, shown).entries()) {
      const x = side ? PAGE_X : -PAGE_X;
      // Anchored at its top, so it hangs from the group's line; the model's y of -340 puts her
      // near the foot of a page 360 high.
      const page: Node = picture('costume', art.page, { x, anchorY: 1 }).with(PopIn);
      page.addChild(person('model', look, { y: -340, scale: 0.76 }).mood('happy'));
      // The pages get 1.1 and 1.3, so they don't sway in step.
      this.#costumes.addChild(swaying(page, 1, 1.1 + side / 5));
    }
  }

  tryOn({ results, right }: Choice, answer: 0 | 1): void {
    const { wife, hero } = this;
    const isRight = answer === right;
    // Needed before the next offer, which adds pages without removing old ones.
    this.#costumes.destroyChildren();
    // The puff comes first, to cover the change of clothes.
    smoke(wife, { colour: '#fff3f6', scale: 1.5, silent: true });
    wife.become(results[answer]);
    Common5.playRecipe(isRight ? effects.right : effects.wrong);
    this.#giveMark(isRight ? '10' : '0');
    this.#judge.play(isRight ? 'jump' : 'startle');
    if (isRight) {
      wife.mood('laughing').play(dance);
      hearts(hero.mood('love').loop(clap));
    } else {
      wife.mood('cross').loop(foldArms);
      hero.mood('scared').loop(idle);
    }
  }

  /**
   * The mark is written before the card jumps to 1.4 and settles back to 1, so the new mark is
   * what pops up.
   */
  #giveMark(mark: string): void {
    write(this.#mark, mark);
    glide(this.#card.set({ scale: 1.4 }), 0.3, { scale: 1 }, 'backOut');
  }
}
