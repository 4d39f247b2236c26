import { Common5 } from '../../../../core/common5';
import { type Script, tween } from '../../../../engine';
import { clueAct } from '../../../../kit/clues/act';
import { spotOn, spotOver } from '../../../../kit/clues/spots';
import { shake } from '../../../../kit/shake';
import { ANodeDirectionMoveScript, SwipeDirection } from '../../../../kit/swipe/swipe';
import { ANCIENT } from '../../../../people/cast';
import { held } from '../../../../people/look';
import { foldArms, give, idle } from '../../../../people/movements/basics';
import { shiver, sigh, stamp } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { steam } from '../../../../props/effects/clouds';
import { fire } from '../../../../props/effects/fire';
import { snow } from '../../../../props/effects/water';
import { sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound';
import { group, picture } from '../../../../ui/build';
import { sparkle } from '../../../../ui/sparkle';
import { closeUp } from '../close-up';
import { BUNDLE, LINES } from './lines';
import art from './pictures';

const STANDING = { anchorY: 0 };

/** The mansion's yard by night: a furnace that gives off cold, and what is left of the boy's toy. */
export function yard() {
  const set = sceneSet('mainNode', art.yard, { far: [800, 0.86], near: [1100, 1.2] });
  set.put(picture('楼', art.mansion, STANDING), 430, 472);
  const furnace = set.stand(picture('炉子', art.furnace, STANDING), 504, 880);
  fire(furnace, { lasting: true, silent: true, y: 12, scale: 0.5 });
  steam(furnace, { lasting: true, silent: true, y: 330, colour: '#c4ecff' });
  const toy = set.stand(picture('碎片', art.brokenToy, STANDING), 488, 1146);
  const hero = set.stand(person('顾佳', ANCIENT.HERO), 300, 1050).mood('worried').loop(idle);
  const pouch = hero.skeleton.attach(picture('符袋', art.pouch), 'chest');
  // It wants to be pulled out.
  tween(pouch).delay(2.5).jumpTo(0.6, { x: 0, y: 0 }, 22, 2).repeat().start();
  const wife = set.stand(person('林珊', ANCIENT.WIFE), 692, 1140).face('left').loop(foldArms);

  const waist = set.area('nanTouchArea', 236, 880, 140, 130).with(ANodeDirectionMoveScript, {
    directIndex: SwipeDirection.UP,
    isEmitEvent: true,
  });
  waist.onTouch('end', () => shake(pouch));
  const tallies = set.addChild(closeUp('五符(放大)', art.tallies, set.at(500, 400)));

  const act = clueAct('layer', set, {
    bundle: BUNDLE,
    speakers: [hero, wife],
    clues: [
      {
        name: '坏掉的挖机',
        icon: art.brokenToy,
        spot: spotOver(toy, '烂挖机'),
        line: LINES.toy,
        after() {
          wife.play(stamp);
        },
      },
      {
        name: '木兰五符',
        icon: art.tallies,
        spot: spotOver(tallies, '五符', spotOn(hero, 'hand', '手里的五符')),
        line: LINES.tallies,
        after() {
          tallies.active = false;
          hero.loop(idle);
        },
      },
      {
        name: '炼丹炉',
        icon: art.furnace,
        spot: spotOver(furnace, '炼丹炉'),
        line: LINES.furnace,
        after() {
          Common5.playRecipe(effects.wind);
          snow(set.addChild(group('寒气', { ...set.at(504, 660), width: 240, height: 400 })), {
            lasting: true,
          });
          wife.play(shiver);
        },
      },
    ],
  });

  act.on(waist, () => {
    pouch.destroy();
    hero.hold(held(art.heldTallies)).loop(give);
    tallies.active = true;
    sparkle(tallies);
    Common5.playRecipe(effects.sparkle);
  });

  /** She takes them, and looks back once more before she goes. */
  function* handOver(): Script {
    yield hero.play(give);
    hero.takeOff('hand');
    wife.hold(held(art.heldTallies)).mood('determined');
    Common5.playRecipe(effects.coin);
    const { x, y } = set.at(690, 880);
    yield wife.walkTo(x, y);
    wife.face(hero).mood('sad');
    hero.mood('sad').loop(sigh);
  }

  return { act, handOver };
}
