import { ui } from '../../../core/pictures';
import type { Node, Picture } from '../../../engine';
import { group, OUTLINED, picture, pictureButton, text, write } from '../../../ui/build';
import { isLocked, type Lockable } from './rules';
import art from './tool-bar.pictures';

/** The row lies above the buttons that start a go, and covers the backdrop from y = 996 on. */
const ROW = { y: -398, pitch: 148 };
const LOCKED_OPACITY = 150;

export interface ToolButton {
  name: string;
  caption: string;
  icon: Picture;
}

/** What a tool's button says just now. */
export interface ToolState {
  /** A tap asks for a video. */
  isLocked: boolean;
  /** Its price, or how many videos are watched. */
  tag: string;
  /** A line above the button. */
  note?: string;
}

/** The tag of a locked tool. */
export const videoCount = (watched: number, needed: number) => `(${watched}/${needed})`;

export function toolState(tool: Lockable, price: string): ToolState {
  const { lock } = tool;
  if (!lock || !isLocked(tool)) return { isLocked: false, tag: price };
  return { isLocked: true, tag: videoCount(lock.get(), lock.needed) };
}

class Cell {
  readonly node: Node;
  readonly #icon: Node;
  readonly #chosen = picture('selected', art.chosen);
  readonly #video = picture('sp', ui.video, { x: -46, y: 60, scale: 0.75 });
  readonly #tag = text('price', '', { y: -46 }, { ...OUTLINED, color: 0xffe45c });
  readonly #note = text('times', '', { y: 94 }, OUTLINED);

  constructor({ name, caption, icon }: ToolButton, x: number, handler: () => void) {
    this.#icon = picture('icon', icon, { y: 31, scale: 70 / icon.height });
    this.node = pictureButton(name, art.cell, handler, { x }).addChildren(
      this.#chosen,
      this.#icon,
      text('caption', caption, { y: -17 }, { size: 24, bold: true }),
      this.#tag,
      this.#note,
      this.#video,
    );
  }

  show({ isLocked, tag, note = '' }: ToolState, isChosen: boolean): void {
    this.#icon.opacity = isLocked && !isChosen ? LOCKED_OPACITY : 255;
    this.#video.active = isLocked;
    this.#chosen.active = isChosen;
    write(this.#tag, tag);
    write(this.#note, note);
  }
}

/** The tools or baits of a place, of which one is chosen. */
export class ToolBar<Tool extends { button: ToolButton }> {
  readonly node = group('toggleContainer', { y: ROW.y });
  readonly #cells = new Map<Tool, Cell>();

  constructor(tools: readonly Tool[], tapped: (tool: Tool) => void) {
    tools.forEach((tool, i) => {
      const x = (i - (tools.length - 1) / 2) * ROW.pitch;
      const cell = new Cell(tool.button, x, () => tapped(tool));
      this.#cells.set(tool, cell);
      this.node.addChild(cell.node);
    });
  }

  show(stateOf: (tool: Tool) => ToolState, chosen: Tool | undefined): void {
    for (const [tool, cell] of this.#cells) cell.show(stateOf(tool), tool === chosen);
  }
}
