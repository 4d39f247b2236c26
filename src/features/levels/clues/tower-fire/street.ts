import { type Script, tween } from '../../../../engine';
import { sitOn } from '../../../../people/movements/basics';
import { shiver, sleep, startle } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { smoke, steam } from '../../../../props/effects/clouds';
import { fire } from '../../../../props/effects/fire';
import { sleep as snores } from '../../../../props/effects/signs';
import { impact } from '../../../../props/effects/stars';
import { chair } from '../../../../props/furniture/seats';
import { swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { type ClueLevel, standing, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import { IN_THE_STREET as LINES } from './lines';
import { GUARD } from './looks';
import art from './pictures';

/** Everything that a fire inspector has nightmares of. */
export function street(level: ClueLevel) {
  const set = sceneSet('小区', backdrops.street);
  const crane = set.put(
    standing('歪斜的塔吊', art.crane).set({ anchorX: 0.35, angle: -7 }),
    320,
    510,
  );
  const bridge = set.put(picture('桥面', art.bridge), 500, 620);
  const blaze = set.put(picture('起火的窗户', art.blaze), 700, 580);
  fire(blaze, { lasting: true, y: 0 });
  const boxes = set.stand(standing('堵住的出口', art.boxes), 694, 934);
  const scooter = set.stand(standing('飞线充电', art.scooter), 310, 1090);
  const seat = set.stand(chair('椅子', { scale: 1.15 }), 516, 1146);
  const guard = seat.seat.put(person('保安', GUARD).starts(sitOn())).loop(sleep);
  const snoring = snores(guard, { lasting: true, silent: true });

  const act = level.layer(set, {
    title: '找出危险之处',
    tip: '点击桥面',
    answer: ['点击桥面、塔吊、起火的窗户、电动车、出口的纸箱、保安'],
    clues: [
      thingClue(bridge, LINES.bridge, () => void swaying(bridge, 2, 0.4)),
      thingClue(crane, LINES.crane, () => {
        tween(crane).to(0.8, { angle: -14 }, 'backOut').start();
      }),
      thingClue(blaze, LINES.window, () => void fire(blaze, { lasting: true, y: 20, scale: 1.6 })),
      thingClue(scooter, LINES.scooter, () => void fire(scooter, { lasting: true, x: 50, y: 120 })),
      thingClue(boxes, LINES.boxes, () => void steam(boxes, { lasting: true, colour: '#645c74' })),
      {
        name: '睡觉的保安',
        icon: art.guard,
        spot: set.area('打盹', 436, 790, 150, 330),
        line: LINES.guard,
        *after() {
          yield 1.5;
          snoring.stop();
          guard.mood('scared').loop(shiver).play(startle);
        },
      },
    ],
  });

  function* topple(): Script {
    yield tween(crane)
      .to(0.6, { ...set.at(380, 520), angle: -58 }, 'quadIn')
      .play();
    impact(bridge, { scale: 2 });
    smoke(set, { ...set.at(500, 700), colour: '#a898a0' });
    tween(bridge)
      .to(0.6, { ...set.at(490, 830), opacity: 0 }, 'quadIn')
      .start();
    guard.play(startle);
  }

  return { act, topple };
}
