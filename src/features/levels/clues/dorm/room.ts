import { Mask } from '../../../../engine';
import { steam } from '../../../../props/effects/clouds';
import { wardrobe } from '../../../../props/furniture/wardrobe';
import { sceneSet } from '../../../../props/set';
import { group, picture } from '../../../../ui/build';
import backdrops from './backdrops.pictures';
import art from './pictures';

/** The tints of the room: chilled in the evening, baking at noon. */
const LIGHT = { working: 0xd8e8ff, broken: 0xffecd0 };

/** Room 404 with its air conditioner. */
export function room(name: string, state: keyof typeof LIGHT) {
  const set = sceneSet(name, backdrops.bedroom, { far: [780, 0.92], near: [1140, 1.24] });
  const isBroken = state === 'broken';
  const window = set.put(picture('窗', isBroken ? art.noon : art.evening), 424, 548);
  /** Who is added to it stands behind the open half of the window. */
  const balcony = window.addChild(group('阳台', { x: -49, width: 186, height: 208 }).with(Mask));
  const cooler = set.put(picture('空调', isBroken ? art.brokenCooler : art.cooler), 480, 350);
  const locker = set.stand(wardrobe('柜子', { colour: '#e8b870' }), 712, 796);
  set.backdrop.tint = locker.tint = LIGHT[state];
  if (isBroken) steam(cooler, { x: 90, y: 50, colour: '#77707c', lasting: true, silent: true });
  return { set, window, balcony, cooler, locker };
}
