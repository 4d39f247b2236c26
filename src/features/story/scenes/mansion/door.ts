/*
 * Sets up the second act: it stands the people and a suitcase before the door, then hands one head
 * and three clues to clueAct. The act it returns is driven by the screen, which has the heads
 * placed first and the clues found next. What a clue changes on the stage is in its after step,
 * which works on the people created above.
 */
import { Common5 } from '../../../../core/common5';
import { glide, tween } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { spotOver } from '../../../../kit/clues/spots';
import { MOTHER, SISTER } from '../../../../people/family';
import { cry, foldArms, kneel, stand } from '../../../../people/movements/basics';
import { kick } from '../../../../people/movements/quarrels';
import { person } from '../../../../people/person';
import { impact } from '../../../../props/effects/stars';
import { sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound/effects';
import { picture } from '../../../../ui/build';
import { BUNDLE, AT_THE_DOOR as LINES } from './lines';
import { PREGNANT_WIFE, RUINED_HERO } from './looks';
import { freeze, holdHands, vow, waveGoodbye } from './movements';
import art from './pictures';
import { snowBehindPeople } from './snow';

/** The second act: the couple is put out into the snow. */
export function door() {
  const set = sceneSet('大门', art.door, { far: [770, 0.9], near: [1110, 1.2] });
  // No clue belongs to her, so she is not kept in a variable.
  set.stand(person('丈母娘', MOTHER), 584, 766).face('left').loop(foldArms);
  const sister = set.stand(person('弟媳', SISTER), 430, 830).loop(waveGoodbye);
  const suitcase = set.stand(picture('行李', art.suitcase, { anchorY: 0 }), 526, 838);
  // He starts on his knees and shivers there until his own clue gets him up.
  const hero = set.stand(person('男主', RUINED_HERO), 322, 1116).starts(kneel).loop(freeze);
  const wife = set.stand(person('老婆', PREGNANT_WIFE), 692, 1112).face('left').loop(cry);
  snowBehindPeople(set);

  return clueAct('layer2', set, {
    bundle: BUNDLE,
    speakers: [hero, sister, wife],
    showsDrag: true,
    heads: [{ name: '林家儿媳', icon: art.sister, figure: sister }],
    clues: [
      {
        name: '落魄的男主',
        icon: art.ruinedHero,
        // His face counts like his vest.
        spot: spotOver(hero, 'beiXin'),
        line: LINES.vest,
        // The loop is what he goes on with; the single play of stand brings him up from his knees.
        after() {
          hero.loop(vow).play(stand);
        },
      },
      {
        name: '伤心的老婆',
        icon: art.wife,
        spot: spotOver(wife, 'kuLian2'),
        line: LINES.wife,
        after() {
          // She stops 150 away from him, close enough for the hands of holdHands to meet his side.
          wife.loop(holdHands).walkUpTo(hero, 150);
        },
      },
      {
        name: '得意的弟媳',
        icon: art.sister,
        spot: spotOver(sister, 'diXiLian'),
        line: LINES.sister,
        *after() {
          sister.play(kick);
          // Stars, sound and flight all wait for the moment the foot hits; without this the
          // suitcase would fly before the kick lands.
          yield sister.moment('impact');
          impact(suitcase, { scale: 0.6, silent: true });
          sister.mood('laughing');
          Common5.playRecipe(effects.drop);
          tween(suitcase).jumpTo(0.6, set.at(640, 1136), 170).start();
          // The turn takes 0.6 like the jump, so both end together. It is one full turn and 4
          // degrees more, which leaves the suitcase slightly tilted.
          glide(suitcase, 0.6, { angle: -364 });
        },
      },
    ],
  });
}
