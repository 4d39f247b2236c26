import { dialogue, effect, effects, noise, repeat, soundBank } from '../../../../sound';
import { LINES } from './lines';

export const sounds = soundBank({
  ...dialogue(['child'], Object.values(LINES)),
  存钱罐碎掉: effects.shatter,
  刹车: effects.brakes,
  电锤: effects.drill,
  腾云驾雾: effects.wind,
  蛛丝: effects.swoosh,
  吊钩: effects.machine,
  砌桥: effects.stones,
  投币: effects.coin,
  喷射: effects.spray,
  放气: effects.fart,
  打气: effect(0.3, repeat(6, 0.44, noise(900, 0.25, { to: 2600, attack: 0.1 }))),
});
