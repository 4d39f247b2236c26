import { glide, type Script, tween } from '../../../../engine';
import { breathe } from '../../../../kit/motion/breathe';
import { held, inFarHand } from '../../../../people/look';
import { sitUp, wave } from '../../../../people/movements/basics';
import { sigh } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { sweat } from '../../../../props/effects/water';
import { bobbing, swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { picture, redraw } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { ONCE, tappable } from '../../shared/gestures';
import { type ClueLevel, hop, standing, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import { ON_THE_ISLAND as LINES } from './lines';
import locals from './locals.pictures';
import { CASTAWAY } from './looks';
import { aimHigh } from './movements';
import art from './pictures';

/** Washed ashore at sunset. The flare gun takes no touch until there is a boat to see it. */
export function island(level: ClueLevel) {
  const set = sceneSet('荒岛', backdrops.island);
  const boat = set.put(standing('船', art.boat), 1130, 570);
  const shark = set.put(bobbing(picture('鲨鱼', locals.shark, { scale: 0.9 })), 664, 700);
  const girl = set.stand(person('游客', CASTAWAY, { scale: 1.7 }), 330, 1010);
  girl.starts(sitUp).loop(sigh);
  const box = set.stand(standing('救生箱', art.box), 696, 1010);
  const gun = set.put(forLater(picture('枪', art.gun)), 696, 876, box);
  const phone = set.stand(standing('进水的手机', locals.crab), 650, 1164);
  const bottle = set.stand(standing('空水瓶', art.bottle), 282, 1140);

  const act = level.layer(set, {
    title: '找机会求救',
    tip: '点击受伤的腿',
    answer: [
      '点击受伤的腿',
      '点击螃蟹夹着的手机',
      '点击救生箱',
      '点击空水瓶',
      '点击海里的鲨鱼',
      '等船出现，点击信号枪',
    ],
    clues: [
      {
        name: '受伤的腿',
        icon: art.leg,
        spot: set.area('腿', 430, 910, 160, 120),
        line: LINES.leg,
        after: () => void girl.mood('crying'),
      },
      thingClue(phone, LINES.phone, () => {
        tween(swaying(phone, 6, 0.2))
          .by(1, { x: 60 })
          .start();
      }),
      thingClue(box, LINES.box, () => {
        redraw(box, art.openBox);
        gun.active = true;
      }),
      thingClue(bottle, LINES.bottle, () => {
        hop(bottle);
        sweat(girl, { lasting: true });
      }),
      thingClue(shark, LINES.shark, () => {
        tween(shark).by(1.2, { x: -30, scale: 0.1 }, 'sineInOut').start();
        girl.mood('scared');
      }),
    ],
  });

  function bringBoat(): void {
    glide(swaying(boat, 2, 0.8), 2, set.at(670, 556), 'quadOut');
    girl.mood('shocked').loop(wave);
    breathe(tappable(gun, ONCE));
  }

  function* fireFlare(): Script {
    girl
      .mood('determined')
      .hold(inFarHand(held(art.heldGun)))
      .loop(aimHigh);
    const flare = set.put(picture('信号弹', art.flare, { scale: 0.2 }), 590, 700, girl);
    yield glide(flare, 0.75, set.at(690, 290), 'quadOut');
    glide(swaying(flare, 10, 0.3), 0.3, { scale: 1.2 }, 'backOut');
    glide(shark, 0.6, { opacity: 0 });
    glide(boat, 2.5, { ...set.at(650, 740), scale: 1.4 });
    girl.mood('laughing');
  }

  return { act, bringBoat, fireFlare };
}
