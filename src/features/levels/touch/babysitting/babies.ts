import type { Node } from '../../../../engine';
import { group, type Place, picture } from '../../../../ui/build';
import art from './pictures';

/** A baby is known by its number, from 1, and by its blanket. */
const BLANKETS = [
  0xf8a0b8, 0x88c8f8, 0xffd860, 0x98dc88, 0xc8a8f0, 0xffac70, 0x70d8d0, 0xf87878, 0xc8e070,
  0x90a0f0, 0xf8c8e8, 0x58b8e8, 0xffc840,
];
export const BABY_NAMES = BLANKETS.map((_, i) => String(i + 1));

function swaddled(name: string, number: string, face: 'crying' | 'asleep', place: Place): Node {
  const { width, height } = art.blanket;
  return group(name, { width, height, ...place }, [
    picture('blanket', art.blanket, { tint: BLANKETS[Number(number) - 1] as number }),
    picture('face', art[face]),
  ]);
}

export const cryingBaby = (number: string, place: Place) =>
  swaddled(number, number, 'crying', place);

export const sleepingBaby = (number: string, place: Place = {}) =>
  swaddled('娃娃', number, 'asleep', place);
