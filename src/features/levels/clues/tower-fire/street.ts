/*
 * Sets up the street with its six dangers and the crane's fall that ends the search. Finding a
 * clue makes its danger worse or, for the guard, wakes him. topple then works on the same crane,
 * bridge and guard, so it starts from whatever state the clues have left them in.
 */
import { glide, type Script } from '../../../../engine';
import { sitOn } from '../../../../people/movements/basics';
import { shiver, sleep, startle } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { smoke, steam } from '../../../../props/effects/clouds';
import { fire } from '../../../../props/effects/fire';
import { impact } from '../../../../props/effects/stars';
import { chair } from '../../../../props/furniture/seats';
import { bobbing, swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { type ClueLevel, spotOver, standing, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import { IN_THE_STREET as LINES } from './lines';
import { GUARD } from './looks';
import art from './pictures';

/** Everything that a fire inspector has nightmares of. */
export function street(level: ClueLevel) {
  const set = sceneSet('小区', backdrops.street);
  // The mast stands between 90 and 122 in a drawing 300 wide, and its middle, 106 / 300, is about
  // 0.35. Anchored there, the crane tilts about the foot of its mast and not about the middle of
  // the picture.
  const crane = set.put(
    standing('歪斜的塔吊', art.crane).set({ anchorX: 0.35, angle: -7 }),
    310,
    506,
  );
  const bridge = set.put(picture('桥面', art.bridge), 498, 590);
  const blaze = set.put(picture('起火的窗户', art.blaze), 696, 476);
  fire(blaze, { lasting: true, y: 0 });
  const boxes = set.stand(standing('堵住的出口', art.boxes), 700, 962);
  // A step before the guard, whose knee is near it.
  const scooter = set.stand(standing('飞线充电', art.scooter), 312, 1158);
  const seat = set.stand(chair('椅子', { scale: 1.45 }), 506, 1156);
  // He is put into the chair's own seat, so he needs no position in the street.
  const guard = seat.seat.put(person('保安', GUARD).starts(sitOn())).loop(sleep);
  const dream = set.put(bobbing(picture('美梦', art.dream)), 336, 740);

  const act = level.layer(set, {
    title: '找出危险之处',
    tip: '点击桥面',
    answer: ['点击桥面、塔吊、起火的窗户、电动车、出口的纸箱、保安'],
    clues: [
      thingClue(bridge, LINES.bridge, () => void swaying(bridge, 2, 0.4)),
      thingClue(crane, LINES.crane, () => {
        // Doubles the lean from -7 to -14. The braces keep the glide from being returned.
        glide(crane, 0.8, { angle: -14 }, 'backOut');
      }),
      thingClue(blaze, LINES.window, () => void fire(blaze, { lasting: true, y: 20, scale: 1.6 })),
      thingClue(
        scooter,
        LINES.scooter,
        () => void fire(scooter, { lasting: true, x: -54, y: 150 }),
      ),
      thingClue(boxes, LINES.boxes, () => void steam(boxes, { lasting: true, colour: '#645c74' })),
      {
        name: '睡觉的保安',
        icon: art.guard,
        spot: spotOver(guard, '打盹'),
        line: LINES.guard,
        // A generator, unlike the other callbacks, because he dreams on for 1.5 seconds before the
        // bubble goes and he wakes with a start.
        *after() {
          yield 1.5;
          dream.active = false;
          guard.mood('scared').loop(shiver).play(startle);
        },
      },
    ],
  });

  // Only the crane's fall is waited for, so the impact comes as it lands, and the smoke, the
  // sinking bridge and the guard's fright then start together. The two glides take 0.6 + 0.6 = 1.2
  // seconds, which fits into the 2 seconds the level script leaves before it changes the layer.
  function* topple(): Script {
    yield glide(crane, 0.6, { ...set.at(380, 520), angle: -58 }, 'quadIn');
    impact(bridge, { scale: 2 });
    smoke(set, { ...set.at(500, 640), colour: '#a898a0' });
    glide(bridge, 0.6, { ...set.at(490, 700), opacity: 0 }, 'quadIn');
    guard.play(startle);
  }

  return { act, topple };
}
