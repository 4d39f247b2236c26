/** What is shown between a move and its result. */
import { type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { idle } from '../../../../people/movements/basics';
import { exercise } from '../../../../people/movements/chores';
import { smoke, spray, steam } from '../../../../props/effects/clouds';
import { hearts } from '../../../../props/effects/signs';
import { sweat } from '../../../../props/effects/water';
import { picture } from '../../../../ui/build';
import art from './pictures';
import type { Flat } from './scene';

/** One look at the strongman, and the hen lays an egg and runs off to find him. */
export function* layEgg({ map, hen, egg, areas }: Flat): Script {
  // Moved along with the hen below, so he seems to lead her off.
  const idol = map.addChild(picture('偶像', art.poster, { ...map.at(720, 700), scale: 0.6 }));
  // Closed first, so that nothing more can be dropped on her during the scene.
  hide(areas.hen);
  hearts(hen, { lasting: true, x: -40, y: 40 });
  yield tween(hen).by(0.15, { y: 24 }).by(0.15, { y: -24 }).repeat(5).play();
  for (const node of [hen, idol]) tween(node).by(0.5, { x: 460, y: 120 }, 'quadIn').start();
  // As long as the run just started, which isn't waited for by itself.
  yield 0.5;
  hide(hen, idol);
  show(egg);
}

/** He can't be dragged or given anything meanwhile. */
export function* squat({ map, man, renwu1, gym, partner, areas }: Flat, speed: number): Script {
  // Used twice, to cover both the partner's arrival and her leaving.
  const puff = () => smoke(map, { x: partner.x, y: partner.y + 180 });
  hide(renwu1, areas.man);
  show(partner);
  puff();
  // `renwu1` is hidden, so he must move to `gym` to be seen while he trains.
  gym.addChild(man.mood('determined').loop(exercise));
  man.skeleton.timeScale = speed;
  sweat(man);
  yield 2;
  // Back to normal before `idle`, or he would go on standing there at training speed.
  man.skeleton.timeScale = 1;
  renwu1.addChild(man.loop(idle));
  show(renwu1, areas.man);
  hide(partner);
  puff();
}

/**
 * `renwu1` is shown at the end but not hidden here; the caller must have put him out of sight.
 */
export function* bathe({ renwu1, shutDoor, smell }: Flat): Script {
  smell.stop();
  show(shutDoor);
  // The steam is given to the door, so hiding the door a second later takes it away too.
  steam(shutDoor);
  yield 1;
  hide(shutDoor);
  show(renwu1);
}

export function* blowDry({ map, man }: Flat): Script {
  // This fan exists only for the scene. The spinning blades lie over those already drawn, 22 above
  // the middle: -22 in the drawing, where y runs down, and 22 here.
  const fan = map.addChild(picture('风扇动画', art.fan, { ...map.at(724, 824), scale: 1.3 }));
  tween(fan.addChild(picture('扇叶', art.blades, { y: 22 })))
    .by(0.2, { angle: 360 })
    .repeat()
    .start();
  spray(fan, { lasting: true, silent: true, angle: 176, x: -30, y: 22 });
  man.mood('shocked');
  yield 2;
  // Ends the endless spin and the lasting spray together. The man is left looking shocked, so his
  // next mood is up to the caller.
  fan.destroy();
}
