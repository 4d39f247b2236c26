/*
 * Sets up the walk to the institute and its three clues, and returns them with the script that
 * plays them. The scene opens on the road, the reporter sets out, and the gate fades in over the
 * road. The clues belong to the second picture, so they are made at the start but shown after the
 * change. The rest waits for the clues to be found and closes with her conclusion.
 */
import type { Script } from '../../../../engine';
import { show } from '../../../../kit/visibility';
import { startle, think } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { steam } from '../../../../props/effects/clouds';
import { bobbing } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { type ClueLevel, cluesBy } from '../shared';
import backdrops from './backdrops.pictures';
import { changeBackground } from './backgrounds';
import { AT_THE_GATE as LINES } from './lines';
import { REPORTER } from './looks';
import art from './pictures';

/** Up the hill by night, to a building that ought to be empty. */
export function gate(level: ClueLevel) {
  const set = sceneSet('大门', backdrops.road, { far: [900, 0.95], near: [1250, 1.25] });
  const reporter = set.stand(person('记者', REPORTER), 320, 1290);
  // Crow, seal and prints are placed to suit the gate: the seal's x of 590 is the middle of the
  // institute's door there. On the road they would have nothing to sit on.
  const crow = set.put(forLater(picture('乌鸦', art.乌鸦)), 330, 452);
  const seal = set.put(forLater(picture('封条', art.封条)), 590, 690);
  const prints = set.put(forLater(picture('脚印', art.脚印)), 610, 950);
  const clue = cluesBy(LINES);

  const act = level.layer(set, {
    title: '找出怪异的地方',
    tip: '点击树上的乌鸦',
    answer: ['点击树上的乌鸦', '点击门上的封条', '点击地上的绿脚印'],
    clues: [
      clue(crow, () => {
        bobbing(crow, 12, 0.25);
        reporter.play(startle);
      }),
      clue(seal),
      clue(prints, () => {
        steam(prints, { lasting: true, colour: '#b8f880' });
        reporter.mood('scared');
      }),
    ],
  });

  function* play(): Script {
    yield* level.openLayer();
    // The spot is given in the set's own terms and turned into the x and y that the walk needs.
    const { x, y } = set.at(370, 1130);
    // Not yielded, so she walks while she speaks the next line.
    reporter.loop(think).walkTo(x, y);
    yield level.say(LINES.setOut);
    yield changeBackground(set, backdrops.gate);
    // Has to follow the yielded fade, or the clues would appear over the road.
    show(crow, seal, prints);
    yield level.say(LINES.arrive);
    yield act.findClues();
    yield 3;
    level.hideStrip();
    yield level.say(LINES.conclusion);
  }
  return { act, play };
}
