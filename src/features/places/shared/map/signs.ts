import type { Node } from '../../../../engine';
import { bobbing } from '../../../../props/idling';
import { group, type Place, picture, text } from '../../../../ui/build';
import { PopIn } from '../../../../ui/pop-in';
import art from './signs.pictures';

export const SIGN_HEIGHT = 40;
const LETTER = 25;
const LOCK_WIDTH = 24;

const SIGNS = {
  open: { plate: art.plate, color: 0x4a2c1a },
  owned: { plate: art.ownedPlate, color: 0xfff0b8 },
  locked: { plate: art.lockedPlate, color: 0xf1eef4 },
};

/** The name of a place, on a plate that tells whether it is open, locked, or the player's own. */
export function nameSign(name: string, kind: keyof typeof SIGNS, place: Place = {}): Node {
  const { plate, color } = SIGNS[kind];
  const indent = kind === 'locked' ? LOCK_WIDTH : 0;
  const width = name.length * LETTER + indent + 30;
  return picture(`${kind}Sign`, plate, { ...place, width }).addChildren(
    indent ? picture('lock', art.lock, { x: 22 - width / 2, y: 2 }) : undefined,
    text('name', name, { x: indent / 2, y: 2 }, { size: LETTER, bold: true, color }),
  );
}

/** A bubble that calls the player. The tip of its tail is at its place. */
export function callBubble(name: string, call: string, place: Place): Node {
  const style = { size: LETTER, bold: true, color: 0xffffff, outlineWidth: 3 };
  const bubble = group('bubble', { y: 34 }, [
    picture('frame', art.call, { width: call.length * LETTER + 34 }),
    picture('tail', art.callTail, { y: -26 }),
    text('call', call, { y: 1 }, { ...style, outlineColor: 0xa8341c }),
  ]);
  return group(name, place, [bobbing(bubble)]).with(PopIn);
}
