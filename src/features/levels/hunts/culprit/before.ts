import { tween } from '../../../../engine';
import { sigh } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { sofa } from '../../../../props/furniture/seats';
import { swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { chatCloseUp, type Hunt, paperCloseUp, type Search } from '../shared';
import backdrops from './backdrops.pictures';
import { BEFORE as LINES } from './lines';
import { gatheredSkirt, swelling, WIFE } from './looks';
import art from './pictures';

/** The flat on the afternoon before. */
export function before(level: Hunt): Search {
  const set = sceneSet('layer1', backdrops.home);
  set.put(picture('墙上的纸', art.pledge), 330, 390);
  const couch = set.stand(sofa('沙发', { colour: '#7c94c8', scale: 1.4 }), 500, 760);
  const report = set.put(picture('单子', art.report, { scale: 0.66, angle: 14 }), 326, 604, couch);
  const pillow = set.put(picture('抱枕', art.pillow), 344, 624, report);
  set.put(picture('皮带', art.belt, { scale: 0.9 }), 596, 668, couch);
  swaying(set.put(picture('手机', art.phone), 706, 626, couch), 4, 0.15);
  set.stand(picture('茶几', art.table, { anchorY: 0 }), 640, 1030);
  const wife = set.stand(person('妻子', WIFE, { scale: 1.15 }), 350, 1110).loop(sigh);

  const reportSpot = set.area('孕检单', 280, 550, 92, 108).set({ active: false });
  level.onSwipe(set.area('抱枕check', 270, 556, 150, 134), 'RIGHT', () => {
    tween(pillow).by(0.3, { x: 116 }, 'quadOut').start();
    reportSpot.active = true;
  });
  const ankle = set.area('脚踝红肿', 296, 1036, 96, 84).set({ active: false });
  level.onSwipe(set.area('裙摆check', 280, 990, 140, 126), 'UP', () => {
    wife.wear(gatheredSkirt, swelling).mood('hurt');
    ankle.active = true;
  });

  const spots = [
    { area: ankle, icon: art.ankle, line: LINES.ankle },
    {
      area: reportSpot,
      icon: art.report,
      line: LINES.report,
      closeUp: paperCloseUp(
        '孕检单',
        '姓名：小芸',
        '结果：怀孕八周',
        '宝宝很健康',
        '医嘱：静养，别受惊吓',
        '陪同家属：无',
      ),
    },
    {
      area: set.area('保证书', 270, 315, 120, 150),
      icon: art.pledge,
      line: LINES.pledge,
      closeUp: paperCloseUp(
        '保证书',
        '我保证再也不赌钱，',
        '再也不动手。',
        '再犯就离婚，净身出户！',
        '保证人：老公',
        '（第八份）',
      ),
    },
    { area: set.area('断裂皮带', 536, 628, 124, 80), icon: art.belt, line: LINES.belt },
    {
      area: set.area('要债信息', 666, 574, 84, 100),
      icon: art.phone,
      line: LINES.debt,
      closeUp: chatCloseUp(
        '债主彪哥',
        '八十万，今晚再不还就上门！',
        '我：哥，再等一天，我马上有笔大钱',
      ),
    },
  ];
  return { set, spots };
}
