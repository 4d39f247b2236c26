import { type Node, type Picture, pictureNamed } from '../../../engine';
import type { Mood } from '../../../people/look';
import type { Movement } from '../../../people/movement';
import { foldArms } from '../../../people/movements/basics';
import { clap, sleep, think } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { cat } from '../../../props/animals/cat';
import { dog } from '../../../props/animals/dog';
import { bobbing } from '../../../props/idling';
import { group, picture, text } from '../../../ui/build';
import dishes from './dishes.pictures';
import { drum, GUESTS, inTurn } from './looks';
import art from './pitch.pictures';

type Waiting = readonly [Mood, Movement];

/** The guests at the table: the first dreams of the dish. */
const PARTIES: readonly (readonly [Waiting, Waiting | typeof cat])[] = [
  [
    ['love', drum],
    ['tired', think],
  ],
  [['sleeping', sleep], cat],
  [
    ['happy', clap],
    ['cross', foldArms],
  ],
  [
    ['love', think],
    ['determined', drum],
  ],
  [
    ['tired', foldArms],
    ['shocked', think],
  ],
  [['crying', drum], dog],
];
const CLOTHS = [0xe8584c, 0x48b0a0, 0xf4b43c, 0x5890dc, 0xec80a8, 0x78b858, 0xa478d8];

/** Until a stall's recipe is found, its guests wait at empty bowls and dream of the dish. */
export function emptyPitch(name: string, slot: number): Node {
  const [dreamer, company] = inTurn(PARTIES, slot);
  const guest = (index: number, [mood, movement]: Waiting, x: number) =>
    person('guest', inTurn(GUESTS, index), { x, y: -22, scale: 0.62 }).mood(mood).loop(movement);
  // Each time that a party comes round again, other people play it.
  const first = slot + Math.floor(slot / PARTIES.length);
  const isPet = typeof company === 'function';
  const dish = picture('dream', pictureNamed(dishes, name) as Picture, { scale: 0.85 });
  return group('pitch', { y: (slot % 2) * -16 }, [
    guest(first, dreamer, -58),
    isPet
      ? company('pet', {}, { x: 60, y: 24, scale: 0.56, order: 1 }).face('left').loop('sit')
      : guest(first + 3, company, 62).face('left'),
    picture('cloth', art.cloth, { y: -4, tint: inTurn(CLOTHS, slot) }),
    picture('setting', art.setting, { y: -4 }),
    text('dish', name, { y: -4 }, { size: 26, bold: true }),
    text('lack', '缺食谱', { y: -32 }, { size: 24, bold: true, color: 0xc03828 }),
    bobbing(
      picture('cloud', art.dream, { x: 0, y: 252, scale: 0.9 }),
      8,
      1.1 + (slot % 3) * 0.2,
    ).addChildren(dish),
  ]);
}
