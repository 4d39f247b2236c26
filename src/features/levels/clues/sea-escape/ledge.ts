import { glide, type Script, tween } from '../../../../engine';
import { sitUp, stand } from '../../../../people/movements/basics';
import { cheer } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { smoke } from '../../../../props/effects/clouds';
import { dizziness, impact } from '../../../../props/effects/stars';
import { splash, sweat } from '../../../../props/effects/water';
import { bobbing, swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { ONCE, tappable } from '../../shared/gestures';
import { type ClueLevel, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import { ON_THE_LEDGE as LINES } from './lines';
import { TOURIST } from './looks';
import { teeter } from './movements';
import art from './pictures';

const DEEP_WATER = [700, 790] as const;

/** Halfway down: sand above, rocks below, and deep water a leap away. */
export function ledge(level: ClueLevel) {
  const set = sceneSet('崖壁', backdrops.cliff);
  const sand = set.put(picture('松动的沙土', art.sand), 466, 334);
  const stone = set.put(picture('开裂的石头', art.ledge), 466, 910);
  const reef = set.put(picture('礁石', art.reef), 570, 1056);
  const girl = set.put(person('游客', TOURIST, { scale: 1.36 }), 480, 868, reef);
  girl.mood('scared').loop(teeter);
  const jump = set.put(forLater(picture('跳崖', art.buoy)), ...DEEP_WATER);
  tappable(bobbing(jump), ONCE);

  const act = level.layer(set, {
    title: '找出危机的地方',
    tip: '点击礁石',
    answer: [
      '点击下方的礁石',
      '点击脚下开裂的石头',
      '点击头顶的沙土',
      '两个选项都别选，点击深水里的救生圈',
    ],
    clues: [
      thingClue(reef, LINES.reef, () => void splash(reef, { scale: 1.5 })),
      thingClue(stone, LINES.ledge, () => {
        swaying(stone, 1.5, 0.2);
        sweat(girl, { lasting: true });
      }),
      thingClue(sand, LINES.sand, () => void swaying(sand, 3, 0.3)),
    ],
  });

  /** The sand comes down, and takes her and the ledge along. */
  function* wait(): Script {
    jump.active = false;
    yield glide(sand, 0.7, { y: girl.y + 450, x: girl.x }, 'quadIn');
    sand.active = false;
    smoke(girl, { colour: '#f4d48c', y: 280, scale: 1.4 });
    tween(stone).by(0.9, { y: -600, x: -60 }, 'quadIn').start();
    yield glide(girl.mood('shocked'), 0.7, set.at(500, 1140), 'quadIn');
    impact(girl, { y: 30 });
    dizziness(girl.mood('dizzy').starts(sitUp), { lasting: true });
  }

  function* climb(): Script {
    glide(girl.mood('determined').face('left'), 0.6, set.at(440, 790));
    yield* wait();
  }

  function* dive(): Script {
    yield girl.mood('determined').play(stand);
    girl.loop(cheer);
    yield tween(girl)
      .to(0.45, { ...set.at(450, 680), angle: -50, scale: 0.7 }, 'quadOut')
      .to(0.55, { ...set.at(690, 650), angle: -175, scale: 0.45 }, 'quadIn')
      .play();
    splash(set, { ...set.at(...DEEP_WATER), scale: 2 });
    girl.active = false;
    tween(stone).by(0.9, { y: -600 }, 'quadIn').start();
  }

  return { act, wait, climb, dive, showJump: () => void jump.set({ active: true }) };
}
