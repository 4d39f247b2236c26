import { Component, Label, type Node } from '../engine';

/** Writes a text into the label of its node, letter by letter. */
export class Typewriter extends Component {
  letterSeconds = 0.07;
  #letters: string[] = [];
  #written = 0;
  #whenDone: (() => void) | undefined;

  /** A new text takes the place of the one under way. */
  write(text: string, whenDone?: () => void): void {
    this.#letters = [...text];
    this.#written = 0;
    this.#whenDone = whenDone;
    const label = this.node.get(Label);
    if (label) Object.assign(label, { text: '', keepsRoomFor: text });
    this.schedule(this.#next, this.letterSeconds, this.#letters.length);
    if (!text) whenDone?.();
  }

  #next = (): void => {
    this.#written++;
    const label = this.node.get(Label);
    if (label) label.text = this.#letters.slice(0, this.#written).join('');
    if (this.#written === this.#letters.length) this.#whenDone?.();
  };
}

/** Types the text into a label node. */
export function showDialogStr(text: string, label: Node, whenDone?: () => void): void {
  (label.get(Typewriter) ?? label.add(Typewriter)).write(text, whenDone);
}
