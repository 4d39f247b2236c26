import { glide, type Script, tween } from '../../../../engine';
import { held, inFarHand } from '../../../../people/look';
import { person } from '../../../../people/person';
import { smoke } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { type ClueLevel, hop, standing, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import { ON_THE_CLIFF as LINES } from './lines';
import locals from './locals.pictures';
import { TOURIST } from './looks';
import { selfie, teeter } from './movements';
import art from './pictures';

/** She poses on the very edge. Far below, somebody has tied his napkin. */
export function clifftop(level: ClueLevel) {
  const set = sceneSet('崖顶', backdrops.clifftop);
  const shark = set.put(bobbing(picture('食客', locals.shark, { scale: 0.42 }), 4), 724, 1090);
  const sign = set.stand(standing('警告牌', art.sign).set({ angle: 12 }), 312, 960);
  const girl = set.put(person('role', TOURIST, { scale: 1.7 }), 486, 956, sign);
  girl.hold(inFarHand(held(art.stick))).loop(selfie);
  const egging = set.put(bobbing(picture('弹幕', locals.egging)), 696, 350);

  const act = level.layer(set, {
    title: '找出危机的地方',
    tip: '点击左手',
    answer: ['点击举着自拍杆的左手', '点击脚上的拖鞋', '点击歪倒的警告牌'],
    clues: [
      {
        name: '只顾自拍',
        icon: art.hand,
        spot: set.area('左手', 610, 400, 180, 300),
        line: LINES.hand,
        after: () => void hearts(girl.mood('love')),
      },
      {
        name: '打滑的拖鞋',
        icon: art.slippers,
        spot: set.area('拖鞋', 420, 880, 190, 110),
        line: LINES.slippers,
        after: () => {
          tween(girl).by(0.4, { x: 24, y: -4 }, 'backOut').start();
          girl.mood('worried');
        },
      },
      thingClue(sign, LINES.sign, () => {
        glide(sign, 0.4, { angle: 0 }, 'backOut');
      }),
    ],
  });

  function* slide(): Script {
    girl.mood('shocked').loop(teeter);
    egging.active = false;
    hop(shark);
    smoke(set, { ...set.at(560, 940), silent: true });
    yield tween(girl)
      .to(0.6, { ...set.at(690, 970), angle: 24 }, 'quadIn')
      .to(1.2, { ...set.at(760, 1800), angle: 50 }, 'quadIn')
      .play();
  }

  return { act, slide };
}
