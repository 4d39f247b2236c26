import { glide, tween } from '../../../../engine';
import { held } from '../../../../people/look';
import { lieOn, sitUp, wave } from '../../../../people/movements/basics';
import { sleep, startle } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { cat } from '../../../../props/animals/cat';
import { stink } from '../../../../props/effects/clouds';
import { hearts, sleep as snores } from '../../../../props/effects/signs';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { type ClueAct, type ClueLevel, spotOn, spotOver, standing, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import { IN_THE_MESS as LINES } from './lines';
import { DAUGHTER, FATHER, PAINTED_CAT } from './looks';
import { despair } from './movements';
import art from './pictures';
import worn from './worn.pictures';

/** The jailer has wrecked the kitchen, and fallen asleep in the middle of it. */
export function mess(level: ClueLevel): ClueAct {
  const set = sceneSet('厨房', backdrops.kitchen);
  const scribble = set.put(picture('墙上的涂鸦', art.scribble), 300, 600);
  const photo = set.put(picture('妈妈的照片', art.photo, { angle: 7 }), 320, 400);
  const calendar = set.put(picture('日历', art.calendar), 560, 376);
  const dishes = set.put(standing('没洗的碗', art.dishes), 724, 634);
  const laundry = set.stand(standing('脏衣服', art.laundry), 300, 900);
  const father = set.stand(person('爸爸', FATHER, { scale: 1.1 }), 510, 866).face('left');
  father.mood('shocked').loop(despair);
  const kitten = set.stand(cat('猫', PAINTED_CAT, { scale: 1.15 }), 706, 972).face('left');
  const girl = set.stand(person('女儿', DAUGHTER, { scale: 1.5 }), 450, 1100);
  girl.starts(lieOn()).loop(sleep).hold(held(worn.key));
  const snoring = snores(girl, { lasting: true, silent: true });
  kitten.loop('sit');

  return level.layer(set, {
    title: '乱糟糟的家庭',
    tip: '点击躺着的女孩',
    answer: [
      '点击躺着的女孩',
      '点击墙上的涂鸦',
      '点击妈妈的照片',
      '点击日历',
      '点击高高的一摞碗',
      '点击那筐脏衣服',
      '点击花猫',
    ],
    clues: [
      {
        name: '躺着的女孩',
        icon: art.girl,
        spot: set.area('女孩', 250, 940, 370, 225),
        line: LINES.girl,
        *after() {
          yield 1;
          snoring.stop();
          yield girl.mood('smug').play(sitUp);
          girl.loop(wave);
        },
      },
      thingClue(scribble, LINES.scribble, () => void father.mood('crying')),
      thingClue(photo, LINES.photo, () => {
        glide(photo, 0.4, { angle: 0 }, 'backOut');
      }),
      thingClue(calendar, LINES.calendar, () => void hearts(calendar)),
      thingClue(dishes, LINES.dishes, () => {
        const sway = tween(dishes).to(0.5, { angle: 4 }, 'sineInOut');
        sway.to(0.5, { angle: -4 }, 'sineInOut').repeat().start();
        father.face(dishes).play(startle);
      }),
      thingClue(laundry, LINES.laundry, () => void stink(laundry, { lasting: true })),
      {
        name: '染色的猫',
        icon: art.cat,
        spot: spotOver(kitten, '花猫', spotOn(kitten, 'head', '猫头', { y: 24 })),
        line: LINES.cat,
        after: () => void kitten.play('bark'),
      },
    ],
  });
}
