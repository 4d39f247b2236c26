/*
 * Builds the roofs twice, once to be searched and once for the plank to break. Both stages start
 * from the same arrangement; the first adds the clues and the phone button, the second a crossing
 * that ends in a fall. Neither decides the outcome: the level script shows the button, calls dial
 * or runs cross, and then declares the win or the loss.
 */
import { glide, type Script } from '../../../../engine';
import { crouch, sitUp } from '../../../../people/movements/basics';
import { browse } from '../../../../people/movements/chores';
import { shiver, startle } from '../../../../people/movements/feelings';
import { person } from '../../../../people/person';
import { steam } from '../../../../props/effects/clouds';
import { fire } from '../../../../props/effects/fire';
import { dizziness } from '../../../../props/effects/stars';
import { sweat } from '../../../../props/effects/water';
import { bobbing, swaying } from '../../../../props/idling';
import { sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import { forLater } from '../../../../ui/pop-in';
import { tappable } from '../../shared/gestures';
import { type ClueLevel, spotOver, standing, thingClue } from '../shared';
import backdrops from './backdrops.pictures';
import { ON_THE_ROOF as LINES } from './lines';
import { DAUGHTER, MOTHER } from './looks';
import { hail } from './movements';
import art from './pictures';

const TITLE = '找出危险之处';
/** In the drawing: where the feet are on the roofs and on the plank. */
const ROOF_Y = 856;

/** The daughter on the left roof, her mother on the right one. */
function roofs(name: string) {
  // Each call makes a new set with figures of its own. What the clues change on the searched roofs
  // does not carry over to the ending, and the plank removed there is not the one that was
  // searched.
  const set = sceneSet(name, backdrops.rooftops);
  const hook = set.put(picture('吊钩', art.hook, { anchorY: 1, scale: 1.15 }), 500, 290);
  const smoke = set.put(bobbing(picture('浓烟', art.smoke), 10, 1.2), 684, 344);
  const plank = set.put(picture('木板', art.plank), 500, ROOF_Y + 10);
  const blaze = set.put(picture('楼下的大火', art.blaze, { scale: 1.05 }), 694, 1040);
  const gas = set.put(standing('煤气罐', art.gas), 306, 1130);
  const daughter = set.put(person('朵朵', DAUGHTER, { scale: 1.5 }), 366, ROOF_Y, plank);
  const mother = set.put(person('妈妈', MOTHER, { scale: 1.25 }), 684, ROOF_Y, plank).face('left');
  const phone = set.put(standing('手机', art.phone), 256, 886);
  // These effects and loops run from the start. Several clues later call the same helper on the
  // same thing with stronger values, as when the hook's sway goes from 4 to 10.
  steam(smoke, { lasting: true, colour: '#7c7488', y: 30 });
  swaying(hook, 4, 1.2);
  fire(blaze, { lasting: true, y: 0, scale: 1.2 });
  daughter.loop(shiver);
  mother.loop(hail);
  return { set, hook, smoke, plank, blaze, gas, daughter, mother, phone };
}

export function rooftops(level: ClueLevel) {
  const { set, hook, smoke, plank, blaze, gas, daughter, mother, phone } = roofs('楼顶');
  // The button sits above the phone and is kept back until the level script shows it along with
  // the options. The name 拨打电话 has to match the script's reaction of that name.
  const operation = forLater(
    group('caozuo', set.at(256, 790), [
      tappable(group('拨打电话', { width: 130, height: 210 })),
      bobbing(picture('119', art.call, { y: 50, scale: 0.8 })),
    ]),
  );
  set.addChild(operation);

  // The two people are written out in full, as they need a face for an icon and a named spot laid
  // over them; the things go through thingClue, which takes the picture itself.
  const act = level.layer(set, {
    title: TITLE,
    tip: '点击妈妈',
    answer: [
      '点击妈妈、女儿、木板、吊钩、浓烟、大火、煤气罐、手机',
      '两个选项都别选，点击手机拨打119',
    ],
    clues: [
      {
        name: '被困的妈妈',
        icon: art.mother,
        spot: spotOver(mother, '对面的妈妈'),
        line: LINES.mother,
        // mood gives back the person, so the sweat can be added in the same expression. void drops
        // the result, and the callback returns nothing.
        after: () => void sweat(mother.mood('scared'), { lasting: true }),
      },
      {
        name: '害怕的女儿',
        icon: art.daughter,
        spot: spotOver(daughter, '女儿'),
        line: LINES.daughter,
        // Her look starts out crying, so finding her calms her a little.
        after: () => void daughter.mood('worried'),
      },
      thingClue(plank, LINES.plank, () => void swaying(plank, 1.5, 0.3)),
      thingClue(hook, LINES.hook, () => void swaying(hook, 10, 0.8)),
      thingClue(smoke, LINES.smoke, () => void mother.play(crouch)),
      thingClue(blaze, LINES.blaze, () => void fire(blaze, { lasting: true, y: 10, scale: 1.5 })),
      thingClue(
        gas,
        LINES.gas,
        () => void steam(swaying(gas, 3, 0.1), { lasting: true, x: 30, scale: 0.6 }),
      ),
      thingClue(phone, LINES.phone),
    ],
  });

  function dial(): void {
    // The button and the phone go together: she has picked the phone up, and there is nothing left
    // to tap a second time.
    operation.active = phone.active = false;
    daughter.mood('determined').loop(browse);
    mother.mood('happy');
  }

  return { act, dial, operation };
}

/** One of them tries the plank, and lands in the quilt below. */
export function plankEnding(level: ClueLevel) {
  const stage = roofs('木板上');
  const { set, plank } = stage;

  // Times the fall: the plank splits after 2.5 seconds, the walker drops at 2.8 and lands at 3.4.
  // The level script's sounds are set to the same clock, so its waits have to follow any change
  // here.
  function* cross(who: 'mother' | 'daughter'): Script {
    const walker = stage[who];
    const watcher = who === 'mother' ? stage.daughter : stage.mother;
    yield 0.8;
    // The walk is not waited for. The next yield gives it 1.2 seconds before the shock sets in.
    walker.mood('determined').walkTo(set.at(500, ROOF_Y).x);
    yield 1.2;
    walker.mood('shocked').loop(shiver);
    yield 0.5;
    plank.active = false;
    // Side 1 puts a half at 390 and side -1 a mirrored one at 610. With the anchor at the outer
    // end and opposite angles, each half hinges at its own roof and the broken ends swing down.
    for (const side of [1, -1]) {
      const half = picture('断木板', art.splinter, { anchorX: 0, scaleX: side });
      glide(set.put(half, 500 - side * 110, ROOF_Y + 10), 0.4, { angle: -side * 78 }, 'backOut');
    }
    watcher.mood('scared').play(startle);
    yield 0.3;
    // This glide is waited for, so the dizziness starts only after the landing. The landing point
    // leans towards the roof the walker came from, 560 for the mother and 450 for the daughter.
    yield glide(walker, 0.6, set.at(who === 'mother' ? 560 : 450, 1240), 'quadIn');
    walker.mood('dizzy').play(sitUp);
    dizziness(walker, { lasting: true });
  }

  // This layer has no clues, as it is there only to be watched.
  return { act: level.layer(set, { title: TITLE }), cross };
}
