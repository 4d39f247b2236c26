/*
 * Builds the palace gate with the boy behind it, his parents before it, the guards and the burning
 * incense. The mother and the boy are found by tapping; once both are, a script brings out the
 * toy, which is then dragged to the gap. The screen calls rejoice for the ending, which burns the
 * incense down and wakes the guards. The people, incense and signs are shared between these steps
 * through the closure.
 */
import { Common5 } from '../../../../core/common5';
import { glide, type Script, tween } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { spotOver } from '../../../../kit/clues/spots';
import { ANodeCheckScript } from '../../../../kit/drag/onto-target';
import { ANCIENT, SON } from '../../../../people/cast';
import { LIN_SOLDIER } from '../../../../people/houses';
import { held } from '../../../../people/look';
import { cry, foldArms, kneel, laugh, talk, wave } from '../../../../people/movements/basics';
import { fidget, sigh, startle } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { steam } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { twinkling } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound';
import { group, picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { BUNDLE, LINES } from './lines';
import art from './pictures';

/** The height of the incense stick, in units. */
const STICK = 96;

/** The chained gate stands a child's width open. The guards have been paid to see nothing. */
export function gate() {
  const set = sceneSet('mainNode', art.gate, { far: [800, 0.8], near: [1140, 1.08] });
  const son = set.put(person('xiaoHaiSpine', SON, { scale: 1.08 }), 500, 786).face('left');
  son.mood('sad').loop(fidget);
  set.put(picture('铁链', art.chain), 500, 742, son);
  // Each guard is kept with his sign, because rejoice needs the pair. They look outwards at first:
  // the one at 268 to the left, the one at 732 to the right.
  const guards = [268, 732].map((x) => {
    const guard = set.stand(person('守卫', LIN_SOLDIER), x, 806).mood('sleeping');
    guard.face(x < 500 ? 'left' : 'right');
    const sign = set.put(picture('牌子', art.blindSign), x, 694, guard);
    return { guard, sign };
  });
  const hero = set
    .stand(person('男主', ANCIENT.HERO), 330, 1140)
    .starts(kneel)
    .mood('sad')
    .loop(wave);
  const wife = set.stand(person('林珊', ANCIENT.WIFE), 690, 1146).mood('cross').loop(foldArms);

  // The stick is anchored at its foot, so a change of height moves only its tip.
  const stick = picture('香', art.stick, { y: 56, anchorY: 0, height: STICK });
  // The ember sits on the tip, at 56 + 96 = 152.
  const ember = group('火头', { y: 56 + STICK }, [twinkling(picture('火星', art.ember), 0.7)]);
  // The smoke hangs on the ember and so sinks with it. It lasts until rejoice stops it.
  const smoke = steam(ember, { lasting: true, silent: true, scale: 0.35 });
  set.stand(group('香炉', {}, [stick, picture('炉', art.censer, { anchorY: 0 }), ember]), 566, 990);

  const sonSpot = set.area('xiaoHaiTouchArea', 420, 520, 160, 250);
  // The gap reaches 30 units beyond the boy's tap area at either side, 40 above and 30 below, so
  // the drop may be less exact than the tap.
  const gap = set.area('门缝', 390, 480, 220, 320);
  const wifeSpot = spotOver(wife, 'nvTouchArea');
  // The toy exists from the start because it is the spot of the second clue, but it stays hidden
  // until bringOutToy shows it.
  const toy = set.addChild(picture('挖机', art.excavator, { ...set.at(490, 1090), active: false }));
  toy.with(PopIn).add(ANodeCheckScript, { checkNode: gap });

  const act = clueAct('layer', set, {
    bundle: BUNDLE,
    speakers: [hero, son],
    clues: [
      {
        name: '林珊',
        icon: art.wife,
        spot: wifeSpot,
        line: LINES.wife,
        // The yield lets her sigh finish before the fidgeting loop begins.
        *after() {
          hero.loop(talk);
          yield wife.face('left').mood('sad').play(sigh);
          wife.loop(fidget);
        },
      },
      { name: '挖掘机', icon: art.excavator, spot: toy, line: LINES.excavator },
      {
        name: '儿子',
        icon: art.son,
        spot: sonSpot,
        line: LINES.son,
        after() {
          son.loop(cry);
        },
      },
    ],
  });

  /** He has smuggled it in under his robe. */
  function* bringOutToy(): Script {
    // Goes on when both spots have been touched, whichever came first.
    yield act.touched(wifeSpot, sonSpot);
    toy.active = true;
    Common5.playRecipe(effects.sparkle);
  }
  // Started now, so the script is waiting before the first tap.
  act.run(bringOutToy());

  /** The boy has his toy, and the guards get their sight back a moment too late. */
  function* rejoice(): Script {
    son.hold(held(art.heldExcavator)).mood('laughing').loop(laugh);
    hearts(son);
    hero.loop(wave);
    wife.mood('happy');
    // Stick and ember must shrink and sink together. The height goes from 96 to 6 while the ember
    // goes from 152 to 62, which is 56 + 6, so it stays on the tip all the way down.
    glide(stick, 2.4, { height: 6 });
    // Waiting for the ember is enough, as the stick takes the same 2.4 seconds. The signs then
    // fall for 0.4, so all is over after about 2.8 of the 4 seconds the screen allows.
    yield glide(ember, 2.4, { y: 62 });
    smoke.stop();
    for (const { guard, sign } of guards) {
      // The guards turn from looking outwards to looking at the boy.
      guard.face(son).mood('shocked').play(startle);
      tween(sign).by(0.4, { y: -70, angle: 14 }, 'quadIn').start();
    }
  }

  return { act, rejoice };
}
