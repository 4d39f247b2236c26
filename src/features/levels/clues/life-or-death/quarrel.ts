import type { Script } from '../../../../engine';
import { fadeIn } from '../../../../kit/visibility';
import { foldArms, laugh, lieOn } from '../../../../people/movements/basics';
import { sleep } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { sleep as snores } from '../../../../props/effects/signs';
import { dizziness } from '../../../../props/effects/stars';
import { cupboard } from '../../../../props/furniture/cabinets';
import { table } from '../../../../props/furniture/tables';
import { sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { type ClueAct, type ClueLevel, standing, thingClue } from '../shared';
import { darkness } from '../shared/narration';
import backdrops from './backdrops.pictures';
import { covering } from './covering';
import { AT_HOME as LINES } from './lines';
import { CAPTOR, HUSBAND, WIFE } from './looks';
import art from './pictures';

const WHOLE_PICTURE_SECONDS = 3;

/** The night of their seventh anniversary. */
export function quarrel(level: ClueLevel): ClueAct {
  const set = sceneSet('客厅', backdrops.home);
  const photo = set.put(picture('摔裂的婚纱照', art.photo, { angle: 7 }), 470, 312);
  const sideboard = set.stand(cupboard('柜子'), 500, 780);
  const wine = sideboard.top.put(standing('陌生的红酒', art.wine));
  const savings = sideboard.inside.put(standing('私房钱', art.savings));
  const wife = set.stand(person('女', WIFE, { scale: 1.25 }), 306, 920).loop(foldArms);
  const husband = set.stand(person('男', HUSBAND, { scale: 1.25 }), 696, 920).face('left');
  const lipstick = husband.skeleton.attach(picture('口红印', art.lipstick, { y: 62 }), 'chest');
  const dining = set.stand(table('餐桌'), 430, 1130);
  const cake = dining.top.put(standing('纪念日蛋糕', art.cake), -62);
  const divorce = dining.top.put(standing('离婚协议', art.divorce), 66);
  const policy = set.put(picture('巨额保单', art.policy, { angle: -8 }), 700, 1076);
  const cushion = set.put(picture('靠垫', art.cushion), 700, 1080, policy);

  const act = level.layer(set, {
    title: '他们在争吵什么',
    tip: '1.点开柜门看看\n2.地上的靠垫压着东西',
    answer: [
      '点击衬衫上的口红印',
      '点击桌上的蛋糕',
      '点击墙上的婚纱照',
      '点击桌上的离婚协议',
      '点击柜子上的酒',
      '点开柜门，点击私房钱',
      '上滑地上的靠垫，点击保单',
    ],
    speakers: [wife, husband],
    clues: [
      { ...thingClue(lipstick, LINES.lipstick), icon: art.kiss },
      thingClue(cake, LINES.cake),
      thingClue(photo, LINES.photo),
      thingClue(divorce, LINES.divorce),
      thingClue(wine, LINES.wine, () => {
        for (const drinker of [wife, husband]) dizziness(drinker);
      }),
      thingClue(savings, LINES.savings),
      thingClue(policy, LINES.policy),
    ],
  });
  act.on(sideboard.doors, () => void sideboard.doors.open());
  covering(act, cushion, policy);
  return act;
}

/** The lights go out; then it shows who sent the wine. */
export function* blackout(act: ClueAct): Script {
  const curtain = act.node.addChild(darkness('blackCurtain'));
  yield fadeIn(curtain, 1);
  const captor = person('神秘人', CAPTOR, { x: 20, y: -20, scale: 1.35 }).face('left').loop(laugh);
  const sleepers = [WIFE, HUSBAND].map((look, nth) =>
    person('睡着的人', look, { x: nth * 110 - 60, y: -130 - nth * 130, scale: 1.2 })
      .starts(lieOn())
      .face(nth ? 'left' : 'right')
      .loop(sleep),
  );
  const light = picture('光', art.spotlight, { y: -140, scaleY: 1.3 });
  const wine = picture('酒', art.wine, { x: 190, y: -10 });
  act.node.addChild(group('全图', {}, [light, captor, wine, ...sleepers]));
  for (const sleeper of sleepers) snores(sleeper, { lasting: true, silent: true });
  yield WHOLE_PICTURE_SECONDS;
}
