/*
 * Sets the scene for the dressing game and offers the moves the level makes with it: show two
 * racks, hide them, change the consort's clothes, and at last lift the robe off. The king, the
 * consort and the swipe area are made once and kept as fields, so each move continues from where
 * the last one left them. Only the racks are replaced from round to round.
 */
import { glide, type Node, type Script } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import type { Look } from '../../../../people/look';
import { sitOn } from '../../../../people/movements/basics';
import { drink } from '../../../../people/movements/chores';
import { cheer, fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { bowl, cup } from '../../../../people/wardrobe/things';
import { smoke, steam } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { swipeable } from '../../shared/gestures';
import { standing } from '../shared';
import type { Outfit } from './colours';
import { CONSORT, KING } from './looks';
import art from './pictures';

/** The king on his throne, and before him his consort between two racks. */
export class Palace {
  readonly set = sceneSet('寝宫', art.hall, { far: [600, 1], near: [1060, 1.3] });
  readonly king = this.set
    .stand(person('纣王', KING).starts(sitOn()), 496, 604)
    .hold(cup('#ffd05a'));
  readonly consort = this.set.stand(person('妲己', CONSORT), 500, 1062);
  /**
   * Lies over her figure but starts inactive, so an upward swipe does nothing until it is switched
   * on for the last choice.
   */
  readonly swipe = swipeable(this.set.area('脱衣服', 400, 760, 200, 300), 'UP').set({
    active: false,
  });
  #racks: Node[] = [];

  /** The first to her left, the second to her right. */
  showRacks(outfits: readonly Outfit[]): void {
    // Side 0 is falsy and goes to x = 304, side 1 to 696, each 196 from her place at 500. The list
    // is replaced here, so hide the old racks first, or hideRacks can no longer reach them.
    this.#racks = outfits.map((outfit, side) =>
      this.set.put(forLater(standing(outfit, art[outfit])), side ? 696 : 304, 1030),
    );
    show(...this.#racks);
  }

  hideRacks(): void {
    hide(...this.#racks);
  }

  /** Behind a puff of smoke. */
  change({ wears, body = 'plain' }: Look): void {
    // The smoke starts first so that the swap happens behind it. A look without a body falls back
    // to 'plain', which undoes the 'fat' of the quilted jacket.
    smoke(this.consort, { y: 110, colour: '#fff0f6', silent: true });
    this.consort.become({ wears, body });
  }

  /** The heavy robe sails off, and the king comes down for a supper without ceremony. */
  *liftRobe(): Script {
    const { set, king, consort } = this;
    const robe = set.addChild(picture('凤袍', art.flyingRobe, set.at(500, 920)));
    // Not yielded: she is back in her own clothes while the robe is still on its way up.
    glide(robe, 0.9, { ...set.at(760, -200), angle: -50 }, 'quadIn');
    consort.become(CONSORT).loop(fidget).play(cheer);
    yield 0.8;
    const [hers, his] = [set.at(630, 1062), set.at(372, 1062)];
    // Her walk is started without a yield and his run is yielded, so they move together, and
    // supper waits for the king to arrive.
    consort.walkTo(hers.x, hers.y);
    yield king.mood('laughing').runTo(his.x, his.y);
    const supper = set.put(forLater(standing('火锅', art.supper).set({ scale: 1.3 })), 500, 1170);
    show(supper);
    steam(supper, { lasting: true, silent: true });
    king.face(consort).hold(bowl()).loop(drink);
    consort.face(king).mood('love');
    hearts(set, { ...set.at(500, 640), lasting: true });
  }
}
