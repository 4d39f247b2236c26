import { Common5 } from '../../../../core/common5';
import { glide, type Node, type Script, tween, type Waitable } from '../../../../engine';
import { OnFloor, sceneSet } from '../../../../props/set';
import { effects } from '../../../../sound';
import { picture } from '../../../../ui/build';
import art from './pictures';

const FLIGHT_SECONDS = 0.5;

/** The whole jade, which opens the gate. */
export const wholeJade = (): Node => picture('完整玉佩', art.jade);

/** The square of the antique market, with the gate above its steps. The floor begins at y = 680. */
export function market() {
  const set = sceneSet('古玩市场', art.square, { far: [720, 0.8], near: [1146, 1.06] });
  const light = picture('传送门', art['soft/swirl'], { active: false, scale: 0 });
  const portal = set.put(light, 500, 367);

  /** The jade, a child of the set, flies into the ring and lights it. */
  function* openPortal(jade: Node): Script {
    const { x, y } = portal;
    Common5.playRecipe(effects.sparkle);
    yield tween(jade.set({ active: true, order: 0 }))
      .to(FLIGHT_SECONDS, { x, y, angle: -360 }, 'quadOut')
      .to(0.1, { scale: 0 })
      .play();
    jade.active = false;
    Common5.playRecipe(effects.wind);
    glide(portal.set({ active: true }), 0.5, { scale: 1 }, 'backOut');
    tween(portal).by(2.4, { angle: -360 }).repeat().start();
  }

  /** Somebody on the floor is drawn into the light, and is gone. */
  function flyIntoPortal(figure: Node, seconds = FLIGHT_SECONDS, angle = 200): Waitable {
    const { x, y } = portal;
    const onFloor = figure.get(OnFloor);
    if (onFloor) onFloor.enabled = false;
    Common5.playRecipe(effects.swoosh);
    return tween(figure)
      .to(seconds, { x, y, scaleX: 0, scaleY: 0, angle }, 'sineIn')
      .call(() => figure.set({ active: false }))
      .play();
  }

  return { set, openPortal, flyIntoPortal };
}
