import { Common5 } from '../../../../core/common5';
import type { Node, Script } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { spotOver } from '../../../../kit/clues/spots';
import { ANCIENT } from '../../../../people/cast';
import { held } from '../../../../people/look';
import type { Movement } from '../../../../people/movement';
import { point } from '../../../../people/movements/basics';
import { sigh, startle, think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { bowl } from '../../../../people/wardrobe/things';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { closeUp } from '../close-up';
import { BUNDLE, LINES } from './lines';
import art from './pictures';

/** Boot prints up the path to the city. */
const PRINTS = 8;

const holdOut: Movement = {
  length: 3,
  keys: { 0: { near: [44, -62], far: [56, -64], twist: 16, head: 4 }, 1.5: { head: 8 } },
};
const barTheWay: Movement = {
  length: 1.2,
  keys: {
    0: { near: [-92, -24], far: [90, -20], nearHand: 'open', farHand: 'open' },
    0.6: { lean: 3, look: [-1, 0] },
  },
};

/** The plantation on the morning after. She has brought the bowl that was left over. */
export function teaField() {
  const set = sceneSet('mainNode', art.field, { far: [800, 0.86], near: [1146, 1.08] });
  const hero = set.stand(person('男主', ANCIENT.HERO), 298, 1140).mood('worried').loop(think);
  const daughter = set.stand(person('楚靓', ANCIENT.MERCHANT), 704, 1150).face('left');
  daughter.mood('worried').hold(bowl()).loop(holdOut);

  const smallBadge = set.addChild(picture('林家牌子小', art.smallBadge, set.at(520, 940)));
  const paper = set.addChild(picture('地上纸张', art.paper, { ...set.at(470, 1070), angle: 8 }));
  // Side by side, since both may be open at once.
  const badge = set.addChild(closeUp('林家牌子放大', art.badge, set.at(310, 370)));
  const note = set.addChild(closeUp('信件', art.note, set.at(604, 380)));

  function* showTrail(): Script {
    for (let i = 0; i < PRINTS; i++) {
      const scale = 1 - i * 0.09;
      const x = 516 + i * 3 + (i % 2 ? 14 : -14) * scale;
      set.put(picture('脚印', art.print, { scale }), x, 682 - i * (40 - i * 1.4)).with(PopIn);
      Common5.playRecipe(effects.tick);
      yield 0.15;
    }
  }

  const act = clueAct('layer', set, {
    bundle: BUNDLE,
    speakers: [hero, daughter],
    clues: [
      {
        name: '楚靓的脸',
        icon: art.daughter,
        spot: spotOver(daughter, 'lianTouchArea'),
        line: LINES.face,
        after() {
          hero.mood('sad').play(sigh);
        },
      },
      {
        name: '杂乱的茶地',
        icon: art.trampled,
        spot: set.area('caoDiTouchArea', 330, 690, 310, 165),
        line: LINES.field,
        after: showTrail,
      },
      {
        name: '林家腰牌',
        icon: art.badge,
        spot: badge,
        line: LINES.badge,
        after() {
          hero.mood('angry').hold(held(art.heldBadge)).loop(holdOut);
        },
      },
      {
        name: '纸条',
        icon: art.note,
        spot: note,
        line: LINES.note,
        after() {
          hero.play(startle);
        },
      },
    ],
  });

  const show = (thing: Node) => () => {
    thing.active = true;
    Common5.playRecipe(effects.pick);
  };
  act.on(smallBadge, show(badge));
  act.on(paper, show(note));

  /** Both see where he must be. She makes for the city, and he gets in her way. */
  function* holdHerBack(): Script {
    const to = (x: number, y: number) => [set.at(x, y).x, set.at(x, y).y] as const;
    yield 1;
    bobbing(set.addChild(picture('地牢', art.dungeon, set.at(520, 270))).with(PopIn));
    Common5.playRecipe(effects.gong);
    // Her line is read first.
    yield 2.2;
    daughter
      .takeOff('hand')
      .mood('angry')
      .loop(point)
      .runTo(...to(690, 872));
    yield hero.runTo(...to(450, 826));
    hero.face(daughter).mood('sad').loop(barTheWay);
  }

  return { act, holdHerBack };
}
