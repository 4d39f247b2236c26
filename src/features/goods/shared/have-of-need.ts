import { Node, RichText } from '../../../engine';
import type { Place } from '../../../ui/build';

const [GREEN, RED] = ['#67C119', '#D65C44'];

const coloured = (colour: string, text: string) => `<color=${colour}>${text}</c>`;

/** "0/1" with a red count while something is lacking; never more than is needed. */
export function haveOfNeed(held: number, needed: number): string {
  const have = held >= needed ? coloured(GREEN, `${needed}`) : coloured(RED, `${held}`);
  return have + coloured(GREEN, `/${needed}`);
}

/** A node that shows it. The outline keeps the green readable on paper. */
export function countText(name: string, held: number, needed: number, place: Place): Node {
  const node = new Node(name).set(place);
  const style = { size: 28, bold: true, outlineWidth: 3, outlineColor: 0x3b2318 };
  node.add(RichText, { text: haveOfNeed(held, needed), ...style }).fit();
  return node;
}
