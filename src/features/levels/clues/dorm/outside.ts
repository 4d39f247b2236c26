/*
 * Builds the outside view of the dormitory for each of the three prologues. One backdrop serves
 * all of them: the prologue's number picks the light, the shouted noise and the colour of the
 * fumes.
 */
import type { Node } from '../../../../engine';
import { steam } from '../../../../props/effects/clouds';
import { sceneSet } from '../../../../props/set';
import { picture, text } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import backdrops from './backdrops.pictures';
import art from './pictures';

/** Evening, night and noon, and what is heard from room 404 then. */
const HOURS = [
  { light: 0xffe4e0, noise: '把遥控器给我！', fumes: '#ffffff' },
  { light: 0x7480c8, noise: '哐当！', fumes: '#77707c' },
  { light: 0xffffff, noise: '都别动！', fumes: '#77707c' },
] as const;

const NOISE = { size: 58, bold: true, color: 0xffe45c, outlineWidth: 8, outlineColor: 0x4a2420 };

/** The dormitory from outside, for the prologue of that number. */
export function outside(prologue: 0 | 1 | 2): Node {
  const { light, noise, fumes } = HOURS[prologue];
  const set = sceneSet('宿舍楼', backdrops.building);
  // A tint multiplies, so noon's 0xffffff leaves the colours as drawn and 0x7480c8 turns them dark
  // and bluish. Sun and window are separate pictures and keep their brightness.
  set.backdrop.tint = light;
  set.put(picture('天光', art.sun), 736, 204);
  set.put(picture('404', art.litWindow), 500, 420);
  steam(set, { ...set.at(500, 380), colour: fumes, lasting: true, silent: true });
  set.addChild(text('动静', noise, { ...set.at(510, 580), angle: 6 }, NOISE).with(PopIn));
  return set;
}
