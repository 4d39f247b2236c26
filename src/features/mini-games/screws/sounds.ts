/*
 * Makes the screw game's sounds out of bells and noise, keyed by the names under which playSound
 * plays them; clack stays outside that bank, and tray.ts hands it to playRecipe when a screw
 * lands.
 */
import { Common5 } from '../../../core/common5';
import { after, bell, effect, noise, repeat, soundBank } from '../../../sound';

const tick = (pitch: number) => bell(pitch, 0.035, { ratio: 1.7, volume: 0.5 });

const own = {
  /** A thread that runs out, rising. */
  点击螺丝: effect(
    0.4,
    [1300, 1500, 1750, 2050].flatMap((pitch, n) => after(n * 0.035, tick(pitch))),
  ),
  扳手拧螺丝: effect(0.4, repeat(7, 0.065, tick(1100), noise(3800, 0.02, { volume: 0.4 }))),
  拧完螺丝后播一遍: effect(
    0.45,
    bell(210, 0.08, { to: 110, volume: 0.7 }),
    after(0.02, bell(1568, 0.45, { ratio: 2.76, volume: 0.35 })),
  ),
};

export const sounds = soundBank(own);

/**
 * 合成螺丝 has no recipe in own, so the type has to admit it separately; a misspelt name fails to
 * compile.
 */
export const playSound = (name: keyof typeof own | '合成螺丝') =>
  Common5.playEffectCustom('GameDls', `sound/${name}`);

/** A screw drops into its socket. */
export const clack = effect(0.38, bell(620, 0.06, { to: 380, ratio: 1.5 }), noise(3000, 0.02));
