import { type Picture, pictureNamed } from '../engine';
import art from './portraits.pictures';

/**
 * Head and shoulders of a chat's person, 200 × 216 on a clear ground, by the name of the avatar;
 * the player is '我'. Who appears in only one age looks the same in both.
 */
export function portraitOf(name: string, ancient = false): Picture | undefined {
  const [wanted, other] = ancient ? ['ancient', 'modern'] : ['modern', 'ancient'];
  return art[`${wanted} ${name}`] ?? pictureNamed(art, `${other} ${name}`);
}
