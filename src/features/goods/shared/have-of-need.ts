import { ui } from '../../../core/pictures';
import { Node, RichText } from '../../../engine';
import { type Place, picture } from '../../../ui/build';
import art from './pictures';

const [GREEN, RED] = ['#67C119', '#D65C44'];

/** At the corner of the plate. */
const TICK = { x: 28, y: 16, scale: 0.32 };

const coloured = (colour: string, text: string) => `<color=${colour}>${text}</c>`;

/** "0/1" with a red count while something is lacking; never more than is needed. */
function haveOfNeed(held: number, needed: number): string {
  const have = held >= needed ? coloured(GREEN, `${needed}`) : coloured(RED, `${held}`);
  return have + coloured(GREEN, `/${needed}`);
}

/**
 * Shows it in a child of that name, on a dark plate: the green is too light for paper. What is complete has
 * a tick.
 */
export function countPlate(name: string, held: number, needed: number, place: Place): Node {
  const count = new Node(name);
  count.add(RichText, { text: haveOfNeed(held, needed), size: 26, bold: true }).fit();
  const plate = picture('count', art.plate, place).addChildren(count);
  return held < needed ? plate : plate.addChildren(picture('tick', ui.tick, TICK));
}
