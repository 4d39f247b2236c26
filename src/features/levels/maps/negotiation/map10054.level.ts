/*
 * Runs the night-market level, in which ten kinds of 气 are to be found in a diner. Eight need no
 * preparation here; kouqi and anqi have to be brought out first, by tapping the garlic king's area
 * and by dragging the sweet potato onto the stage's area. Those two scripts end in unlock, and
 * found then plays the reaction for a name. The ending fades the gases that found left thinned and
 * sets everybody clapping.
 */
import { glide, type Script } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { idle, nod, point, stand } from '../../../../people/movements/basics';
import { cheer, clap, fidget, startle } from '../../../../people/movements/feelings';
import { dirt, glasses } from '../../../../people/wardrobe/accessories';
import { messyHair } from '../../../../people/wardrobe/hair';
import { sneakers } from '../../../../people/wardrobe/modern';
import { smoke, spray, steam, stink } from '../../../../props/effects/clouds';
import { fire } from '../../../../props/effects/fire';
import { hearts } from '../../../../props/effects/signs';
import { sweat } from '../../../../props/effects/water';
import {
  type Areas,
  fadeAway,
  hop,
  level,
  mapHints,
  type Props,
  popUp,
  VERSION_1,
  yaohuangAnim,
  ZhaoCha,
} from '../shared';
import { chihongshu, fangpi, kouchou, POTATO_IN_HAND } from './cast';
import { type Name, RECORD } from './record';
import { diner } from './scene';
import { sounds } from './sounds';

const BITES = 3;
/**
 * Equals the length of chihongshu, so that each chewing sound goes with one loop of the movement.
 */
const BITE_SECONDS = 0.3;
const BREATH_SECONDS = 1;
/** What is left of a gas that was found, until the end clears the air. */
const THINNED_OPACITY = 120;
const SOOT = '#8a7468';

/** 乱飙谈判: once all ten kinds of 气 are let out of the room, the two bosses make peace. */
class Negotiation extends ZhaoCha<Name> {
  readonly profile = VERSION_1;
  readonly gameInfo = RECORD;
  readonly stage = diner();
  /**
   * Both gases have to be shown before the strokes are drawn, as they are out of sight until the
   * player brings them out.
   */
  readonly hints = mapHints('燃气、雾气', diner, ({ gases, hongshu, area, set }, pen) => {
    show(gases.anqi, gases.kouqi);
    pen.drag(hongshu, area);
    pen.tap(set.feiChaDianNode.child('kouqi'));
  });
  override music = '谈判';

  override areas: Areas<this> = {
    *kouqi() {
      const { people, gases } = this.stage;
      people.garlicKing.play(kouchou);
      this.voice('吐气1.1');
      popUp(gases.kouqi, BREATH_SECONDS);
      yield BREATH_SECONDS;
      // Comes after the wait, so the breath cannot be found until it has had its full second to
      // appear.
      this.unlock('kouqi');
    },
  };

  /**
   * Reads this.stage while the object is being built. Class fields are set from top to bottom, so
   * this one must stay below stage.
   */
  override props: Props<this, Name> = {
    hongshu: {
      touchArea: this.stage.area,
      *callFunction() {
        const { people, gases } = this.stage;
        people.potatoKing.loop(chihongshu);
        for (let bite = 0; bite < BITES; bite++) {
          this.voice('吃东西0.2');
          yield BITE_SECONDS;
        }
        // The idle loop replaces the eating first, so that he has something to return to when the
        // single movement is over. With three bites of 0.3 seconds and the 1.5 that follow, anqi
        // is unlocked 2.4 seconds after the drop.
        people.potatoKing.loop(idle).play(fangpi);
        this.voice('放屁声1.1');
        stink(gases.anqi.set({ active: true }), { colour: '#ecc850', silent: true, y: 0 });
        popUp(gases.anqi, fangpi.length);
        yield fangpi.length;
        this.unlock('anqi');
      },
    },
  };

  /**
   * The cases end in two ways. Those that return leave their gas in full view with its own effect,
   * while those that break go on to the sound and the thinning at the bottom. The seven that break
   * are the same seven that ending fades away, so a new case has to be matched there.
   */
  override found(name: Name): void {
    const { people, gases, kitten, buns } = this.stage;
    const { potatoKing, garlicKing, guard, cook, lackey, landlady } = people;
    const gas = gases[name];
    switch (name) {
      case 'nuanqi':
        gas.tint = 0xffa088;
        steam(gas);
        sweat(potatoKing.mood('worried'));
        kitten.loop('sit').play('startle');
        return;
      case 'qishui':
        yaohuangAnim(gas);
        lackey.play(startle);
        spray(gas, { angle: 90, y: 56, colour: '#ffb03a' });
        // A second, thinner jet inside the first. It is the one marked as lasting, and it is
        // silent so that the spray is not heard twice.
        spray(gas, {
          angle: 90,
          y: 56,
          colour: '#fff3d8',
          scale: 0.5,
          lasting: true,
          silent: true,
        });
        return;
      case 'ranqi':
        this.sound('轰');
        hop(gas);
        fire(gas, { x: 40, y: 160, scale: 0.8, lasting: true });
        smoke(cook, { y: 270, colour: SOOT });
        // The headwear has to come off before the messy hair goes on, or the new hair would be put
        // on over the old.
        cook.takeOff('head').wear(messyHair(), dirt()).mood('dizzy').play(startle);
        return;
      case 'jiaoqi':
        lackey.wear(sneakers('#fff')).mood('shy').loop(idle);
        break;
      case 'nvqi':
        hearts(landlady.mood('happy'));
        break;
      case 'kouqi':
        potatoKing.mood('disgusted').play(point);
        break;
      case 'anqi':
        garlicKing.mood('dizzy').play(startle);
        break;
      case 'wuqi':
        garlicKing.mood('scared');
        break;
      case 'shaqi':
        guard.wear(glasses()).mood('shy').loop(fidget);
        break;
      case 'zhengqi':
        cook.play(nod);
        popUp(buns);
        break;
    }
    this.sound('擦');
    glide(gas, 0.6, { opacity: THINNED_OPACITY });
  }

  override *ending(): Script {
    const { people, gases, granny } = this.stage;
    yield 0.6;
    const { jiaoqi, nvqi, kouqi, anqi, shaqi, zhengqi, wuqi } = gases;
    for (const node of [jiaoqi, nvqi, kouqi, anqi, shaqi, zhengqi, wuqi]) fadeAway(node);
    this.celebrate();
    for (const one of [granny, ...Object.values(people)]) one.mood('laughing').loop(clap);
    // Has to follow the loop above, which includes the two bosses as well; the other way round,
    // clapping would replace their cheering.
    for (const boss of [people.potatoKing.hold(POTATO_IN_HAND), people.garlicKing]) {
      boss.starts(stand).loop(cheer);
    }
    this.sound('掌声');
  }
}

export default level({ script: Negotiation, sounds });
