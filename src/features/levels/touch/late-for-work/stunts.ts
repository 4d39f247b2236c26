/** What the tricks do to the things at the entrance. */
import { glide, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { fixedTo } from '../../../../people/look';
import type { Person } from '../../../../people/person';
import { impact } from '../../../../props/effects/stars';
import { picture } from '../../../../ui/build';
import art from './pictures';
import { type Entrance, PLACES } from './scene';

const SWING_SECONDS = 0.3;

function* swingHammer({ set }: Entrance, x: number, y: number): Script {
  const hammer = picture('锤子', art.hammer, {
    anchorX: 0.9,
    anchorY: 0.1,
    angle: -50,
    scale: 1.4,
  });
  set.addChild(hammer.set(set.at(x + 130, y + 30)));
  yield glide(hammer, SWING_SECONDS, { angle: 30 }, 'backIn');
  impact(set, { ...set.at(x, y), silent: true });
  hammer.destroy();
}

export function* knockOut(scene: Entrance): Script {
  yield* swingHammer(scene, PLACES.boss[0], 530);
  scene.boss.wear(fixedTo('head', art.plaster));
}

/** Somebody jumps into a hole, and is gone. */
function* dive(
  { set, belongings }: Entrance,
  who: Person,
  [x, y]: readonly [number, number],
): Script {
  hide(belongings);
  const jump = tween(who).jumpTo(0.4, set.at(x, y + 20), 130);
  yield tween(who.mood('determined'))
    .parallel(jump, tween(who).to(0.4, { scale: 0.25 }, 'quadIn'))
    .play();
  hide(who);
}

export function* climbIntoDuct(scene: Entrance, who: Person): Script {
  yield* swingHammer(scene, ...PLACES.vent);
  tween(scene.grille).by(0.3, { x: -30, y: -50, angle: 30, opacity: -255 }).start();
  yield* dive(scene, who, PLACES.vent);
}

export function* crawlThroughDuct({ set }: Entrance): Script {
  const bulge = set.put(picture('爬管道', art.bulge), 440, PLACES.vent[1]);
  yield tween(bulge).jumpTo(2.5, set.at(1100, PLACES.vent[1]), 10, 8).play();
  bulge.destroy();
}

export function* tunnel(scene: Entrance, who: Person): Script {
  const { set, manhole } = scene;
  yield tween(manhole).jumpTo(0.3, set.at(470, 1010), 90).play();
  yield* dive(scene, who, PLACES.sewer);
  const mound = set.put(picture('地道', art.mound), 460, 1000, manhole);
  yield tween(mound)
    .jumpTo(0.9, set.at(700, 950), 12, 4)
    .jumpTo(0.5, set.at(...PLACES.door), 12, 2)
    .play();
  mound.destroy();
}

export function* turnClockBack({ bigClock, wallClock }: Entrance): Script {
  show(bigClock);
  for (const { hour, minute } of [bigClock, wallClock]) {
    glide(hour, 1, { angle: -240 });
    glide(minute, 1, { angle: 0 });
  }
  yield 1.4;
  hide(bigClock);
}
