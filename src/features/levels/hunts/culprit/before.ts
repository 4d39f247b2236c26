import { tween } from '../../../../engine';
import { fidget } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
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
  set.put(picture('墙上的纸', art.pledge), 320, 380);
  const report = set.put(picture('单子', art.report, { scale: 0.7, angle: 14 }), 256, 636);
  const pillow = set.put(picture('抱枕', art.pillow, { scale: 0.95 }), 312, 650, report);
  set.put(picture('皮带', art.belt, { scale: 0.95 }), 440, 714, pillow);
  swaying(set.put(picture('手机', art.phone), 522, 634), 4, 0.15);
  set.stand(picture('茶几', art.table, { anchorY: 0, scale: 1.3 }), 378, 1096);
  const wife = set.stand(person('妻子', WIFE, { scale: 1.6 }).face('left').loop(fidget), 670, 1122);

  const reportSpot = set.area('孕检单', 202, 580, 96, 112).set({ active: false });
  level.onSwipe(set.area('抱枕check', 200, 584, 174, 130), 'RIGHT', () => {
    tween(pillow).by(0.3, { x: 92, y: 26 }, 'quadOut').start();
    reportSpot.active = true;
  });
  const ankle = set.area('脚踝红肿', 626, 1024, 110, 104).set({ active: false });
  level.onSwipe(set.area('裙摆check', 582, 956, 180, 170), 'UP', () => {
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
      area: set.area('保证书', 260, 305, 120, 150),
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
    { area: set.area('断裂皮带', 374, 680, 130, 84), icon: art.belt, line: LINES.belt },
    {
      area: set.area('要债信息', 480, 578, 84, 100),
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
