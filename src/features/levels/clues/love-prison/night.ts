import { glide, tween } from '../../../../engine';
import { lieOn } from '../../../../people/movements/basics';
import { sleep, startle } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { blanket } from '../../../../people/wardrobe/accessories';
import { hearts, sleep as snores } from '../../../../props/effects/signs';
import { sofa } from '../../../../props/furniture/seats';
import { table } from '../../../../props/furniture/tables';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { type ClueAct, type ClueLevel, standing, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import { balloon } from './balloons';
import { AT_NIGHT as LINES } from './lines';
import { DAUGHTER, FATHER } from './looks';
import { sneak } from './movements';
import art from './pictures';

/** Where the balloons come to hang, in the drawing. */
const UNDER_THE_CEILING = [
  [570, 520],
  [650, 560],
  [730, 590],
] as const;

/** At three in the morning it looks as if he were preparing his escape. */
export function night(level: ClueLevel): ClueAct {
  const set = sceneSet('客厅', backdrops.livingRoom);
  const bag = set.stand(standing('黑色塑料袋', art.bag), 624, 790);
  const couch = set.stand(sofa('沙发', { colour: '#5c9488' }), 430, 850);
  const girl = couch.cushions.put(person('女儿', DAUGHTER).starts(lieOn()));
  snores(girl.wear(blanket()).loop(sleep), { lasting: true, silent: true });
  const side = set.stand(table('桌子', { colour: '#b88458' }), 364, 1080);
  const phone = side.top.put(standing('神秘短信', art.phone), -84);
  const cake = side.top.put(picture('蛋糕', art.cake, { active: false }), 46);
  const cloth = side.top.put(standing('盖着的东西', art.cloth), 46);
  const sheet = set.stand(standing('剪开的床单', art.sheet), 490, 1156);
  const bunting = set.put(picture('彩旗', art.bunting, { scaleX: 0 }), 500, 320);
  const father = set.stand(person('爸爸', FATHER, { scale: 1.1 }), 694, 1152).face('left');
  father.mood('worried').loop(sneak);

  const bulge = tween(bag).to(0.15, { scaleX: 1.06 }).to(0.15, { scaleX: 1 }).repeat(2);
  const bulging = bulge.delay(1.6).repeat().start();

  return level.layer(set, {
    title: '发生什么了',
    tip: '点击沙发后的黑色塑料袋',
    answer: [
      '点击沙发后的黑色塑料袋',
      '点击地上剪开的床单',
      '点击桌上的手机',
      '点击桌上盖着布的东西',
    ],
    clues: [
      thingClue(bag, LINES.bag, () => {
        bulging.stop();
        glide(bag, 0.6, { scaleY: 0.7 });
        father.play(startle);
        UNDER_THE_CEILING.forEach(([x, y], nth) => {
          const rising = tween(set.put(balloon(nth), 624, 780));
          rising.to(1 + nth * 0.3, set.at(x, y), 'sineInOut').start();
        });
      }),
      thingClue(sheet, LINES.sheet, () => {
        glide(bunting, 0.6, { scaleX: 1 }, 'backOut');
      }),
      thingClue(phone, LINES.phone, () => void hearts(father.mood('shy'))),
      {
        ...thingClue(cloth, LINES.cake, () => {
          cake.active = true;
          glide(cloth, 0.5, { y: 160, angle: 30, opacity: 0 }, 'quadOut');
        }),
        name: '烤歪的蛋糕',
        icon: art.cake,
      },
    ],
  });
}
