/*
 * Sets up the exchange in two parts: `act`, the search with its three clues, and `exchange`, the
 * swap that follows. Both move the same people, so the swap belongs after the search, and it can
 * run only once because it destroys the bow. The king has no line and is missing from `speakers`,
 * though the hand on the boy's shoulder is a clue.
 */
import { Common5 } from '../../../../core/common5';
import type { Script } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { spotOver } from '../../../../kit/clues/spots';
import { ANCIENT } from '../../../../people/cast';
import type { Movement } from '../../../../people/movement';
import { cry, foldArms, kneel, point } from '../../../../people/movements/basics';
import { hug, shiver, sigh, stamp } from '../../../../people/movements/feelings';
import { scold } from '../../../../people/movements/quarrels';
import { person } from '../../../../people/person';
import { steam } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { twinkling } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound';
import { group, picture } from '../../../../ui/build';
import { BUNDLE, LINES } from './lines';
import art from './pictures';

/** The near hand lies on the shoulder of a child who stands before him. */
const grip: Movement = {
  length: 1.6,
  keys: {
    0: { near: [70, -80], twist: 30, lean: 4, nearHand: 'open', far: [-40, -70] },
    0.8: { near: [70, -77], lean: 5, head: 2 },
  },
};
/** With the arms tied to the sides. */
const wriggle: Movement = {
  length: 0.7,
  keys: {
    0: { near: [-24, -86], far: [24, -86], lean: -4, head: 4 },
    0.35: { lean: 4, head: -4 },
  },
};

/** The king holds the boy before his frosty throne; the hero has brought the queen, in a red bow. */
export function throneHall() {
  const set = sceneSet('mainNode', art.hall, { far: [780, 1], near: [1146, 1.1] });
  for (const [x, y] of [
    [410, 400],
    [596, 470],
    [500, 300],
  ] as const) {
    // Gives each glint a figure of its own, 0.82, 1.19 and 1, so that they don't all twinkle
    // alike.
    twinkling(set.put(picture('寒光', art.glint), x, y), x / 500);
  }
  // The empty groups merely give the steam a place, 110 to either side of the middle.
  for (const x of [390, 610]) {
    const vent = set.put(group('寒气', {}), x, 640);
    steam(vent, { lasting: true, silent: true, colour: '#d8f0ff', scale: 0.6 });
  }
  const son = set
    .stand(person('小男孩', ANCIENT.SON), 600, 790)
    .face('left')
    .mood('scared')
    .loop(shiver);
  const king = set.stand(person('林霸', ANCIENT.FATHER), 700, 794).face('left').loop(grip);
  const hero = set.stand(person('男主', ANCIENT.HERO), 296, 1110).mood('determined').loop(foldArms);
  const queen = set.stand(person('丈母娘', ANCIENT.MOTHER), 474, 1146).mood('cross').loop(wriggle);
  const bow = queen.skeleton.attach(picture('绸带', art.ribbon), 'chest');

  const act = clueAct('layer', set, {
    bundle: BUNDLE,
    speakers: [hero, queen, son],
    clues: [
      {
        name: '顾卫肩上的手',
        icon: art.hand,
        spot: spotOver(king, 'shouTouchArea'),
        line: LINES.hand,
        *after() {
          // The king lets go only when the hero has finished pointing; folding his arms replaces
          // the grip.
          yield hero.play(point);
          king.mood('sly').loop(foldArms);
        },
      },
      {
        name: '王后的脸',
        icon: art.queen,
        spot: spotOver(queen, 'wangHouLian'),
        line: LINES.queen,
        *after() {
          yield queen.play(stamp);
          king.play(sigh);
        },
      },
      {
        name: '顾卫的脸',
        icon: art.son,
        spot: spotOver(son, 'guWeiLian'),
        line: LINES.son,
        after() {
          son.loop(cry);
        },
      },
    ],
  });

  /** It ends far up the hall, where the result leaves it in sight. */
  function* exchange(): Script {
    // `set.at` gives an object, while the walks take two numbers. `as const` keeps the result a
    // pair, without which TypeScript would refuse to spread it into them.
    const to = (x: number, y: number) => [set.at(x, y).x, set.at(x, y).y] as const;
    yield 3;
    bow.destroy();
    Common5.playRecipe(effects.rope);
    // The queen and the hero set off together, as neither run is awaited.
    queen.runTo(...to(540, 836));
    hero.runTo(...to(290, 860));
    yield 0.5;
    king.walkTo(...to(716, 800));
    // The boy leaves half a second after them, and his arrival is the only one waited for. The
    // turns that follow count on the others being in place by then, so longer ways for them need a
    // longer wait.
    yield son.runTo(...to(396, 858));
    son.face(hero).loop(hug);
    queen.face(king).mood('angry').loop(scold);
    king.face(queen).mood('tired').loop(sigh);
    // The hug has to wait for the kneeling to end, or it would take over at once.
    yield hero.face(son).mood('crying').play(kneel);
    hero.loop(hug);
    hearts(son, { lasting: true, scale: 0.7 });
  }

  return { act, exchange };
}
