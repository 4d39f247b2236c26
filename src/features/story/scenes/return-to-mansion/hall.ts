/*
 * Builds a search of three clues, one of which needs a drag first: dropping the photo on the wife
 * brings out the close-up and the two scraps that serve as that clue's spot. The pendant may be
 * found before or after this, and both involve the wife, so the handlers ask `act.wasTouched`
 * before they move her or bring a spot back. `part` is the farewell, kept apart for the caller to
 * run; it moves the same people as the clues do.
 */
import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Picture, type Script, tween } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { spotOn, spotOver } from '../../../../kit/clues/spots';
import { ANodeCheckScript } from '../../../../kit/drag/onto-target';
import { FATHER, HERO_IN_VEST, SON, WIFE_DRESSED_UP } from '../../../../people/cast';
import { held } from '../../../../people/look';
import { cry, give, kneel } from '../../../../people/movements/basics';
import { fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { sweat } from '../../../../props/effects/water';
import { swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import { BUNDLE, IN_THE_HALL as LINES, MANNER } from './lines';
import { tearUp } from './movements';
import art from './pictures';

/** The second act: the house is his, and under her father's eyes his wife tears up their photo. */
export function hall() {
  const set = sceneSet('大厅', art.hall, { far: [690, 0.92], near: [1130, 1.25] });
  const father = set.stand(person('老丈人', FATHER), 610, 690).face('left');
  father.hold(held(art.birdcage));
  const hero = set.stand(person('男主', HERO_IN_VEST), 306, 1130).mood('worried');
  const son = set.stand(person('小孩', SON), 400, 1130).mood('crying');
  const wife = set.stand(person('老婆', WIFE_DRESSED_UP), 684, 1126).face('left').mood('cross');
  hero.carry(son);

  // Both areas are fixed in the picture and don't follow the boy. The larger one takes the taps,
  // the smaller one marks his face for the bubble.
  const carriedSon = set.area('xiaoHaiLian', 334, 800, 190, 180);
  const sonsFace = set.area('小孩的脸', 440, 790, 84, 84);
  const pendant = wife.skeleton.attach(
    picture('玉佩', art.jade, { x: 14, y: -10, scale: 0.75 }),
    'chest',
  );
  const jade = spotOn(wife, 'chest', 'yuPei2', { x: 14, y: -10, width: 90, height: 90 });
  const photo = swaying(set.addChild(picture('手里照片', art.photo, set.at(318, 1010))), 5, 0.8);
  photo.add(ANodeCheckScript, { checkNode: set.area('林珊', 610, 720, 180, 400) });
  // Rocking alone would be lost in its swaying.
  photo.onTouch('end', ({ isStill }) => {
    if (isStill) tween(photo).to(0.12, { scale: 1.3 }).to(0.25, { scale: 1 }).start();
  });
  // The close-up starts hidden, as the scraps do, so the photo's clue has nothing in sight to tap
  // until the photo is torn.
  const closeUp = picture('特写', art.tornPhoto, { ...set.at(374, 560), active: false });
  set.addChild(closeUp.with(PopIn));
  const scrap = (half: Picture) =>
    set.addChild(picture('碎照片', half, { ...set.at(600, 940), active: false }));
  const hisHalf = scrap(art.hisHalf);
  const herHalf = scrap(art.herHalf);

  const act = clueAct('layer2', set, {
    ...MANNER,
    // The son is carried, so his own node is hidden: the bubble is given his place instead.
    speakers: [wife, father, sonsFace],
    clues: [
      {
        name: '照片',
        icon: art.tornPhoto,
        spot: spotOver(closeUp, '放大撕碎的照片', hisHalf, herHalf),
        line: LINES.photo,
        after() {
          closeUp.active = false;
          hero.mood('sad');
          wife.loop(fidget);
        },
      },
      {
        name: '哭泣小孩',
        icon: art.cryingSon,
        spot: carriedSon,
        line: LINES.son,
        after() {
          son.speak(2);
          wife.mood('sad');
          sweat(set, { ...set.at(446, 850), silent: true });
        },
      },
      {
        name: '玉佩',
        icon: art.jade,
        spot: jade,
        line: LINES.jade,
        *after() {
          // The place is read while the pendant still hangs on her. Once it belongs to the set it
          // no longer shares her size, so that is multiplied in: at a `scaleY` of 1.2, 0.75 would
          // become 0.9.
          const chest = Common5.getRelativePosition(pendant, set);
          pendant.set({ ...chest, scale: pendant.scale * wife.scaleY }).setParent(set);
          // Once the photo has been dealt with she has other movements to show, and handing over
          // the jade would cut into them.
          if (!act.wasTouched(photo)) wife.play(give);
          yield tween(pendant).jumpTo(0.6, set.at(430, 1118), 120).play();
          Common5.playRecipe(effects.drop);
        },
      },
    ],
  });

  // The jade's spot is off for the 1.5 seconds of `tearUp`, so the two clues can't run into each
  // other. The scraps land after 1 second, and the close-up follows half a second later. The spot
  // then returns only if the jade is still to be found.
  act.on(photo, function* () {
    Common5.playEffectCustom(BUNDLE, 'sound/撕照片');
    jade.active = false;
    wife.play(tearUp);
    hero.mood('shocked');
    flutter(hisHalf, 520, 1110, 70);
    flutter(herHalf, 596, 1122, -300);
    yield tearUp.length;
    closeUp.active = true;
    jade.active = !act.wasTouched(jade);
  });

  // The leap and the turn run side by side for the same second. Neither is awaited, so both halves
  // fall at once.
  function flutter(half: Node, x: number, y: number, angle: number): void {
    half.active = true;
    tween(half).jumpTo(1, set.at(x, y), 130).start();
    glide(half, 1, { angle }, 'quadOut');
  }

  /** She goes to her father, and weeps only when her back is turned. */
  function* part(): Script {
    yield 1.2;
    const { x, y } = set.at(690, 900);
    father.mood('happy');
    hero.mood('crying').play(kneel);
    // The hero kneels with the boy in his arms, so the mark of the boy's face has to be lowered by
    // hand.
    glide(sonsFace, 0.3, { y: sonsFace.y - 75 });
    // Waits until she has arrived; otherwise she would turn and weep on the way.
    yield wife.walkTo(x, y);
    wife.face('right').loop(cry);
  }

  return { act, part };
}
