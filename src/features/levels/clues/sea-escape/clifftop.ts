import { type Script, tween } from '../../../../engine';
import { held, inFarHand } from '../../../../people/look';
import { person } from '../../../../people/person';
import { smoke } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { sceneSet } from '../../../../props/set';
import { type ClueLevel, standing, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import { ON_THE_CLIFF as LINES } from './lines';
import { TOURIST } from './looks';
import { selfie, teeter } from './movements';
import art from './pictures';

/** She poses on the very edge. */
export function clifftop(level: ClueLevel) {
  const set = sceneSet('崖顶', backdrops.clifftop);
  const sign = set.stand(standing('警告牌', art.sign).set({ angle: 10 }), 320, 880);
  const girl = set.put(person('role', TOURIST, { scale: 1.4 }), 496, 944);
  girl.hold(inFarHand(held(art.stick))).loop(selfie);

  const act = level.layer(set, {
    title: '找出危机的地方',
    tip: '点击左手',
    answer: ['点击举着自拍杆的左手', '点击脚上的拖鞋', '点击歪倒的警告牌'],
    clues: [
      {
        name: '只顾自拍',
        icon: art.hand,
        spot: set.area('左手', 580, 480, 190, 250),
        line: LINES.hand,
        after: () => void hearts(girl.mood('love')),
      },
      {
        name: '打滑的拖鞋',
        icon: art.slippers,
        spot: set.area('拖鞋', 430, 870, 180, 110),
        line: LINES.slippers,
        after: () => {
          tween(girl).by(0.4, { x: 24, y: -4 }, 'backOut').start();
          girl.mood('worried');
        },
      },
      thingClue(sign, LINES.sign, () => {
        tween(sign).to(0.4, { angle: 0 }, 'backOut').start();
      }),
    ],
  });

  function* slide(): Script {
    girl.mood('shocked').loop(teeter);
    smoke(set, { ...set.at(560, 940), silent: true });
    yield tween(girl)
      .to(0.6, { ...set.at(690, 970), angle: 24 }, 'quadIn')
      .to(1.2, { ...set.at(760, 1800), angle: 50 }, 'quadIn')
      .play();
  }

  return { act, slide };
}
