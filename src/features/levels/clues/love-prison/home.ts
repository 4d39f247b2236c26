import { type Script, tween } from '../../../../engine';
import { wave } from '../../../../people/movements/basics';
import { cheer, fidget, hug } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { eyeBags } from '../../../../people/wardrobe/accessories';
import { bouquet } from '../../../../people/wardrobe/things';
import { hearts } from '../../../../props/effects/signs';
import { door } from '../../../../props/furniture/door';
import { sceneSet } from '../../../../props/set';
import { picture, text } from '../../../../ui/build';
import { sparkle } from '../../../../ui/sparkle';
import { type ClueAct, type ClueLevel, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import { balloon } from './balloons';
import { AT_HOME as LINES } from './lines';
import { DAUGHTER, FATHER, MOTHER } from './looks';
import art from './pictures';

const KNOCK = { size: 44, bold: true, color: 0xffffff, outlineWidth: 6, outlineColor: 0x2f6470 };

/** The morning of the homecoming. */
export function home(level: ClueLevel): ClueAct {
  const set = sceneSet('门厅', backdrops.hall, { far: [800, 1], near: [1100, 1.3] });
  set.put(picture('彩旗', art.bunting), 500, 196);
  const entrance = set.put(door('门', { colour: '#6cb8c0' }), 340, 802);
  const tools = set.put(picture('清洁工具', art.tools), 690, 510);
  for (const [nth, x] of [490, 550, 214].entries()) set.put(balloon(nth), x, 580 + nth * 30);
  entrance.inside.put(picture('门外', art.outdoors));
  const mother = entrance.inside.put(person('妈妈', MOTHER));
  const father = set.stand(person('爸爸', FATHER), 680, 1090).face('left').mood('shy');
  const girl = set.stand(person('女儿', DAUGHTER), 500, 1130).face('left').mood('happy');
  father.hold(bouquet()).loop(fidget);
  girl.loop(wave);

  const knock = set.addChild(text('敲门声', '咚咚咚！', { ...set.at(352, 500), angle: 8 }, KNOCK));
  tween(knock).to(0.1, { scale: 1.2 }).to(0.1, { scale: 1 }).repeat(3).delay(1).repeat().start();

  function* reunion(): Script {
    knock.destroy();
    yield entrance.leaf.open();
    set.stand(mother, 340, 806);
    const [hers, his, childs] = [set.at(400, 1070), set.at(566, 1070), set.at(690, 1130)];
    girl.mood('laughing').runTo(childs.x, childs.y);
    father.takeOff('hand').mood('laughing').loop(hug).walkTo(his.x, his.y);
    yield mother.loop(hug).runTo(hers.x, hers.y);
    girl.face(mother).loop(cheer);
    mother.mood('love');
    hearts(set, { ...set.at(484, 660), lasting: true });
  }

  return level.layer(set, {
    title: '心的归属',
    tip: '点击墙上的清洁工具',
    answer: ['点击墙上的清洁工具', '点击咚咚响的门'],
    clues: [
      thingClue(tools, LINES.tools, () => {
        sparkle(tools);
        sparkle(father.takeOff(eyeBags));
      }),
      {
        name: '回家的妈妈',
        icon: art.mother,
        spot: set.area('大门', 250, 400, 180, 400),
        line: LINES.door,
        after: reunion,
      },
    ],
  });
}
