import { sigh, startle } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { type ClueAct, type ClueLevel, hop, spotOn, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import { IN_THE_CELL as LINES } from './lines';
import { PRISONER } from './looks';
import { huddle, nodOff, yawn } from './movements';
import art from './pictures';

/** A man in stripes, behind bars, with a ball and chain. */
export function cell(level: ClueLevel): ClueAct {
  const set = sceneSet('牢房', backdrops.nursery);
  const father = person('爸爸', PRISONER, { scale: 1.85 }).starts(huddle).loop(nodOff);
  set.stand(father, 356, 1090);
  const chain = set.put(picture('脚链', art.chain), 664, 1076, father);
  const tally = set.put(picture('墙上的正字', art.tally), 356, 410);

  return level.layer(set, {
    title: '他怎么了',
    tip: '点击人物的脚',
    answer: ['点击人物的脚', '点击他的黑眼圈', '点击墙上的正字'],
    clues: [
      {
        name: '脚上的锁链',
        icon: art.chain,
        spot: set.area('脚', 510, 1000, 250, 140),
        line: LINES.foot,
        after() {
          hop(chain, 18);
          father.play(startle);
        },
      },
      {
        name: '黑眼圈',
        icon: art.eyes,
        spot: spotOn(father, 'head', '眼睛', { width: 150, height: 150 }),
        line: LINES.eyes,
        after: () => void father.play(yawn),
      },
      thingClue(tally, LINES.tally, () => void father.mood('sad').play(sigh)),
    ],
  });
}
