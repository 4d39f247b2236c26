import { canvas } from '../core/base/layers';
import { ui } from '../core/pictures';
import { Blocker, Button, Component, Fasten, glide, type Label, Node } from '../engine';
import { labelOf, picture, text, textButton } from './build';

/** Longer than any sum in the game. */
const MAX_DIGITS = 24;

/** A field for a number. It has a number pad of its own, as not every platform offers a keyboard. */
export class NumberBox extends Component {
  label!: Label;
  /** Shown while the field is empty. */
  placeholder = '';
  #text = '';
  #pad: Node | undefined;

  get string(): string {
    return this.#text;
  }

  set string(value: string) {
    this.#text = value;
    this.#show();
  }

  override onLoad(): void {
    this.node.add(Button, { pressedScale: 1, handler: this.open });
    this.#show();
  }

  override onDestroy(): void {
    this.#pad?.destroy();
  }

  open = (): void => {
    this.#pad?.destroy();
    this.#pad = canvas()?.addChild(numberPad(this.#press, this.close));
    this.#show();
  };

  close = (): void => {
    this.#pad?.destroy();
    this.#pad = undefined;
    this.#show();
  };

  #press = (key: string): void => {
    if (key === '删除') this.string = this.#text.slice(0, -1);
    else if (key === '清空') this.string = '';
    else this.string = (this.#text + key.replace('万', '0000')).slice(0, MAX_DIGITS);
  };

  #show(): void {
    const isOpen = this.#pad !== undefined;
    const isEmpty = !this.#text && !isOpen;
    this.label.text = isEmpty ? this.placeholder : this.#text + (isOpen ? '|' : '');
    this.label.color = isEmpty ? 0xa98a66 : 0x4a2a17;
  }
}

export function numberBox(
  name: string,
  placeholder: string,
  place: { x?: number; y?: number; width: number },
): Node {
  const room = { width: place.width - 40, height: 50 };
  const content = text('text', '', room, { size: 32, bold: true, align: 'left' });
  return picture(name, ui.cell, { ...place, height: 72 })
    .with(NumberBox, { label: labelOf(content), placeholder })
    .addChildren(content);
}

const KEYS = [
  ['1', '2', '3', '删除'],
  ['4', '5', '6', '清空'],
  ['7', '8', '9', '万'],
  ['0', '00', '000', '确定'],
];
const PAD = { width: 600, height: 420 };

/** Keys along the lower edge of the window. A touch beside them ends the typing and passes through. */
function numberPad(press: (key: string) => void, end: () => void): Node {
  const keys = KEYS.flatMap((row, y) =>
    row.map((key, x) => {
      const color = /\d/.test(key) ? 'blue' : key === '确定' ? 'green' : 'orange';
      const place = { x: (x - 1.5) * 142, y: 142 - y * 96, width: 134 };
      return textButton(`key ${key}`, key, color, key === '确定' ? end : () => press(key), place);
    }),
  );
  // Its lower corners lie beyond the edge of the window.
  const board = picture('board', ui.panel, { ...PAD, y: -PAD.height })
    .with(Blocker)
    .addChildren(...keys);
  glide(board, 0.2, { y: -12 }, 'quadOut');
  const around = new Node('around').set({ width: 4000, height: 4000 });
  around.onTouch('start', (touch) => {
    touch.pass();
    end();
  });
  const foot = new Node('foot').set(PAD).with(Fasten, { bottom: 0 }).addChildren(board);
  return new Node('numberPad').addChildren(around, foot);
}
