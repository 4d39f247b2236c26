import { Component, type Node, Sprite, stopTweens, tween } from '../../../engine';
import { group, OUTLINED, type Place, picture, redraw, text, write } from '../../../ui/build';
import art from './pictures';

/** The colours of the numbers 1 to 11. Neighbours, which lie side by side in the tray, differ most. */
const COLOURS = [
  0x62d870, 0x4cb4ff, 0xffd23c, 0xff5e54, 0xb884ff, 0xff9a34, 0x3ce4d4, 0xff8ccc, 0x6478f0,
  0xb88458, 0xffffff,
];

/** How far a head stands out, in units: in a column, as a tap that waits, and in the tray. */
export const LIFT = { down: 0, waiting: 10, up: 35 };
export const TURN_SECONDS = 0.2;

const HEADS = [art.head0, art.head1, art.head2];
/** Units that a head rises from one of its pictures to the next. */
const RISE_PER_PICTURE = 35 / 9;
/** The shaft enters its socket so far below the node, and the head lies so far above it. */
const SOCKET_Y = -20;
const HEAD_Y = 10;

const colourOf = (number: number) => COLOURS[number - 1] as number;

const numeral = (number: number, size: number, y = 0) =>
  text('number', `${number}`, { y }, { ...OUTLINED, size, outlineColor: 0x3c3448 });

/** A numbered screw in a column or in the tray. Its head turns as it rises and sinks. */
export class LuoSi extends Component {
  head!: Node;
  shaft!: Sprite;
  #number = 1;
  #lift = 0;

  get numIndex(): number {
    return this.#number;
  }

  set numIndex(number: number) {
    this.#number = number;
    this.head.tint = colourOf(number);
    write(this.head.child('number'), `${number}`);
  }

  get lift(): number {
    return this.#lift;
  }

  set lift(units: number) {
    this.#lift = units;
    this.head.y = HEAD_Y + units;
    this.shaft.fill = (this.head.y - SOCKET_Y) / art.shaft.height;
    const turned = Math.round(units / RISE_PER_PICTURE) % HEADS.length;
    redraw(this.head, HEADS[turned]);
  }

  turnTo(lift: number, seconds = TURN_SECONDS) {
    stopTweens(this);
    return tween<LuoSi>(this).to(seconds, { lift }).play();
  }
}

export function luoSi(numIndex: number, lift: number): LuoSi {
  const head = picture('head', art.head0).addChildren(numeral(numIndex, 32, 7));
  const thread = picture('shaft', art.shaft, { y: SOCKET_Y, anchorY: 0 });
  const shaft = Object.assign(thread.get(Sprite) as Sprite, { mode: 'filled', fillFrom: 'bottom' });
  const node = group('luosi', { width: 68, height: 68 }, [thread, head]);
  return Object.assign(node.add(LuoSi, { head, shaft }), { numIndex, lift });
}

/** A screw's head from straight above. */
export const flatHead = (name: string, number: number, place: Place = {}): Node =>
  picture(name, art.flatHead, { tint: colourOf(number), ...place }).addChildren(
    numeral(number, 27),
  );
