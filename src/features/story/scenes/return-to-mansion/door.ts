/*
 * Stands the family before the front door and builds a search of two heads and four clues around
 * them. Each clue ties an icon and a spot to a spoken line, and its `after` then changes the
 * people or the picture. The number that opens each line in `AT_THE_DOOR` is a place in
 * `speakers`, so the two must keep the same order. The wife has neither a line nor a clue here;
 * she merely turns when the jade is found.
 */
import { Common5 } from '../../../../core/common5';
import { tween } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { spotOn, spotOver } from '../../../../kit/clues/spots';
import { FATHER, HERO_IN_VEST, MOTHER, SON, WIFE_DRESSED_UP } from '../../../../people/cast';
import { held, inFarHand } from '../../../../people/look';
import { foldArms, laugh } from '../../../../people/movements/basics';
import { cheer, fidget, startle } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { hearts, notes } from '../../../../props/effects/signs';
import { sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound';
import { picture } from '../../../../ui/build';
import { sparkle } from '../../../../ui/sparkle';
import { AT_THE_DOOR as LINES, MANNER } from './lines';
import { present, reachUp } from './movements';
import art from './pictures';

/** The first act: the hero is back at the front door, and the losers are far too cheerful. */
export function door() {
  const set = sceneSet('大门', art.door, { far: [780, 0.9], near: [1140, 1.12] });
  const mother = set
    .stand(person('丈母娘', MOTHER), 394, 770)
    .face('left')
    .mood('sly')
    .loop(foldArms);
  const wife = set
    .stand(person('老婆', WIFE_DRESSED_UP), 702, 1050)
    .face('left')
    .mood('sad')
    .loop(fidget);
  const father = set.stand(person('老丈人', FATHER), 596, 776).face('left');
  father.hold(held(art.birdcage));
  const hero = set.stand(person('男主', HERO_IN_VEST), 310, 1130).mood('happy').loop(present);
  const son = set.stand(person('小孩', SON), 590, 1136).face('left').loop(reachUp);
  hero.hold(inFarHand(held(art.jade)));
  set.stand(picture('挖机', art.excavator, { anchorY: 0 }), 690, 1140);
  const plate = set.put(picture('林府', art.plate), 500, 279, father);
  // The spot names the same hand that holds the jade, so moving the jade to the other hand means
  // changing both.
  const jade = spotOn(hero, 'farHand', 'yuPei', { width: 96, height: 96 });

  const act = clueAct('layer1', set, {
    ...MANNER,
    speakers: [mother, hero, son, father],
    heads: [
      { name: '顾卫(儿子)', icon: art.son, figure: son },
      { name: '岳父', icon: art.father, figure: father },
    ],
    clues: [
      {
        name: '藏宝图',
        icon: art.jade,
        spot: jade,
        line: LINES.jade,
        after() {
          sparkle(jade);
          notes(father, { lasting: true, silent: true });
          hero.mood('shocked').play(startle);
          wife.face('right');
        },
      },
      {
        name: '点击小孩',
        icon: art.reachingSon,
        spot: spotOver(son, 'xiaoHaiShou'),
        line: LINES.son,
        *after() {
          hero.mood('happy');
          hearts(son);
          yield son.loop(cheer).runTo(son.x - 60, son.y);
        },
      },
      {
        name: '门牌',
        icon: art.plate,
        spot: set.area('menPai', 410, 229, 180, 100),
        line: LINES.plate,
        // The plate sags and tilts by 24, then falls while turning to 372 degrees, a full turn
        // plus 12, so it comes to rest slightly askew. The drop sound waits for the fall to end.
        // The sparkle's area is centred on (500, 279), where the plate hung: 426 + 148 / 2 and 244
        // + 70 / 2. There the name painted on the door comes into view.
        *after() {
          Common5.playRecipe(effects.snap);
          yield tween(plate)
            .to(0.25, { angle: 24, y: plate.y - 24 }, 'backOut')
            .to(0.6, { ...set.at(490, 826), angle: 372 }, 'quadIn')
            .play();
          Common5.playRecipe(effects.drop);
          sparkle(set.area('顾府', 426, 244, 148, 70));
          mother.play(startle);
        },
      },
      {
        name: '岳母的脸',
        icon: art.mother,
        spot: spotOver(mother, 'yueMuLian'),
        line: LINES.mother,
        after() {
          mother.loop(laugh);
        },
      },
    ],
  });

  // `menPai` is created while the clue list above is being built, so it can't be looked up by name
  // any earlier.
  return { act, plate: set.child('menPai') };
}
