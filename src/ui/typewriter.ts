import { Component, Label, type Node } from '../engine';

/** Seconds from letter to letter. */
const PACE = 0.07;

/** Writes a text into the label of its node, letter by letter. */
export class Typewriter extends Component {
  #text = '';
  #written = 0;
  #whenDone: (() => void) | undefined;

  /** A new text takes the place of the one under way. */
  write(text: string, whenDone?: () => void): void {
    this.#text = text;
    this.#written = 0;
    this.#whenDone = whenDone;
    this.#show();
    if (text) this.schedule(this.#next, PACE, text.length);
    else whenDone?.();
  }

  #next = (): void => {
    this.#written++;
    this.#show();
    if (this.#written === this.#text.length) this.#whenDone?.();
  };

  #show(): void {
    const label = this.node.get(Label);
    if (label) label.text = this.#text.slice(0, this.#written);
  }
}

/** Types the text into a label node. */
export function showDialogStr(text: string, label: Node, whenDone?: () => void): void {
  (label.get(Typewriter) ?? label.add(Typewriter)).write(text, whenDone);
}
