import { type SoundRecipe, sounds } from '../../engine/sound';
import { commonSounds } from '../../sound/common';
import { state } from './state';

/** Holds the sounds that the whole game uses. */
const COMMON = 'CommonRes';
sounds.builtIn.set(COMMON, commonSounds);

/** Plays a sound of a loaded bundle: once, or as the music that loops until the next one. */
export function getSoundFromBundle_custom(bundle: string, path: string, asMusic = false): void {
  state.audioId++;
  if (asMusic) sounds.playMusic(bundle, path);
  else sounds.playEffect(bundle, path);
}

export function playEffect(path: string): void {
  if (hasEffects()) getSoundFromBundle_custom(COMMON, path);
}

export function playRecipe(effect: SoundRecipe): void {
  if (hasEffects()) sounds.playRecipe(effect);
}

/** For spoken lines: each cuts off what has begun in earlier frames. */
export function playEffectCustom(bundle: string, path: string): void {
  sounds.cutIn();
  if (hasEffects()) getSoundFromBundle_custom(bundle, path);
}

export function playMusic(path: string): void {
  playMusicCustom(COMMON, path);
}

export function playMusicCustom(bundle: string, path: string): void {
  if (!state.isMute && !state.isNoMusic) getSoundFromBundle_custom(bundle, path, true);
}

/** Stops everything that can be heard, effects included. */
export function stopMusic(): void {
  sounds.stopAll();
}

function hasEffects(): boolean {
  return !state.isMute && !state.isNoEffect;
}
