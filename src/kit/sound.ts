import { Common5 } from '../core/common5';

/** Plays a sound that a scene placed on one of its nodes, named "Bundle/path". */
export function playPlacedSound(reference: string): void {
  const slash = reference.indexOf('/');
  if (slash < 0) return;
  Common5.getSoundFromBundle_custom(reference.slice(0, slash), reference.slice(slash + 1));
}
