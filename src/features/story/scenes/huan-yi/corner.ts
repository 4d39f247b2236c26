import { Common5 } from '../../../../core/common5';
import type { Node } from '../../../../engine';
import { HERO_IN_VEST } from '../../../../people/cast';
import { foldArms, idle } from '../../../../people/movements/basics';
import { clap, fidget, startle, think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { smoke } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { sweat } from '../../../../props/effects/water';
import { swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound';
import { group, picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { AS_SHE_IS, type Choice } from './outfits';
import art from './pictures';

/** The corner of the hut that serves as a fitting room. The catalogue's pages hang on the washing line. */
export class Corner {
  readonly set = sceneSet('layerNode', art.corner, { far: [860, 1], near: [1150, 1.3] });
  readonly wife = person('女人', AS_SHE_IS);
  readonly hero = person('男人', HERO_IN_VEST);
  readonly #costumes = this.set.put(group('costumeList', {}), 500, 262);

  reset(): void {
    this.set.stand(this.wife, 600, 1170).face('left').become(AS_SHE_IS).mood('shy').loop(fidget);
    this.set.stand(this.hero, 322, 1130).face('right').mood('happy').loop(idle);
  }

  /** She goes to the mirror and he follows, which lifts their faces above the result. */
  stepBack(): void {
    const { wife, hero } = this;
    const [hers, his] = [this.set.at(610, 980), this.set.at(370, 970)];
    wife.walkTo(hers.x, hers.y)(() => wife.face(hero));
    hero.walkTo(his.x, his.y);
  }

  offer({ results, shown }: Choice): void {
    this.wife.mood('shy').loop(fidget);
    this.hero.mood('worried').loop(think);
    for (const [side, look] of results.slice(0, shown).entries()) {
      const x = shown === 1 ? 0 : (side - 0.5) * 280;
      const page: Node = picture('costume', art.page, { x, anchorY: 1 }).with(PopIn);
      page.addChild(person('model', look, { y: -320, scale: 0.76 }).mood('happy'));
      this.#costumes.addChild(swaying(page, 2, 1.1 + side / 5));
    }
  }

  tryOn({ results, right }: Choice, answer: 0 | 1): void {
    const { wife, hero } = this;
    this.#costumes.destroyChildren();
    smoke(wife, { colour: '#fff3f6', scale: 1.5, silent: true });
    wife.become(results[answer]);
    Common5.playRecipe(answer === right ? effects.right : effects.wrong);
    if (answer === right) {
      wife.mood('love');
      hero.mood('love').loop(clap);
      hearts(hero);
    } else {
      wife.mood('cross').loop(foldArms);
      hero.mood('scared').loop(idle).play(startle);
      sweat(hero);
    }
  }
}
