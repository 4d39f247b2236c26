import { Common5 } from '../../core/common5';
import { kpd_Event } from '../../core/events/event-enum';
import { EventMgr } from '../../core/events/event-mgr';
import { ui } from '../../core/pictures';
import { Component, Mask, type Node, type Picture, ScrollView } from '../../engine';
import { group, picture, text } from '../../ui/build';
import { PopIn } from '../../ui/pop-in';
import { sparkle } from '../../ui/sparkle';
import { shake } from '../answers/shake';
import { reportTouch } from '../report';
import { fitted, STRIP_Y, stripNote, tray } from './tray';

/** A clue of a scene, as its strip shows it. */
export interface ClueIcon {
  name: string;
  icon: Picture;
  /** A sound of the bundle "WordGame", played when the clue is found. */
  effectUrl?: string;
}

/** Cells are as wide as they can be with all in view. If they would be too narrow the strip scrolls. */
const CELL_WIDTH = { most: 135, least: 118 };
const STRIP_HEIGHT = 140;
/** What the narrowest phone shows, but for a margin. */
const STRIP_WIDTH = 592;
/** How long the strip shows what was found before it goes on to what is missing. */
const SIGHT_SECONDS = 1.5;
const CAPTION = { size: 24, lineHeight: 25, bold: true };

function cellWidth(count: number): number {
  const width = Math.min(STRIP_WIDTH / count, CELL_WIDTH.most);
  return width < CELL_WIDTH.least ? CELL_WIDTH.most : width;
}

/** One cell of the strip. */
export class ChaDianScript extends Component {
  clue!: ClueIcon;
  fugaiNode!: Node;
  /** The picture and its caption. */
  front!: Node;

  uncover(): void {
    if (this.fugaiNode.active) sparkle(this.node);
    this.fugaiNode.active = false;
    this.front.active = true;
  }
}

function clueCell(clue: ClueIcon, width: number): ChaDianScript {
  const lineWidth = width - 9;
  const isLong = clue.name.length * CAPTION.size > lineWidth;
  const height = CAPTION.lineHeight * (isLong ? 2 : 1) + 4;
  const front = group('front', { active: false }, [
    fitted('icon', clue.icon, Math.min(126 - height, lineWidth)).set({ y: height / 2 + 1 }),
    text('labName', clue.name, { y: height / 2 - 63, width: lineWidth, height }, CAPTION),
  ]).with(PopIn);
  const fugaiNode = picture('fugaiNode', ui.clueCover);
  return picture('chadian', ui.cell, { width: width - 2, height: STRIP_HEIGHT })
    .addChildren(front, fugaiNode)
    .add(ChaDianScript, { clue, front, fugaiNode });
}

/** The strip of covered clues; it uncovers a cell when that clue is found. */
export class ChaDianListScript extends Component {
  scrollView!: ScrollView;
  view!: Node;
  /** Says what to do until the first clue is found, and again when a covered cell is tapped. */
  note!: Node;
  cells: ChaDianScript[] = [];

  override start(): void {
    EventMgr.onEvent_custom(kpd_Event.touchChaDianCheck, this.#found, this);
  }

  override onDisable(): void {
    EventMgr.offEvent_custom(kpd_Event.touchChaDianCheck, this.#found, this);
  }

  #found = ({ touchIndex }: { touchIndex: number }): void => this.refreshChaDian(touchIndex);

  /** Called once. */
  setChaDianData(clues: readonly ClueIcon[]): void {
    const { content, node } = this.scrollView;
    const width = cellWidth(clues.length);
    this.cells = clues.map((clue) => clueCell(clue, width));
    for (const { fugaiNode } of this.cells) {
      fugaiNode.onTouch('end', () => {
        shake(fugaiNode);
        this.note.active = true;
      });
    }
    content.addChildren(...this.cells.map(({ node }, i) => node.set({ x: (i + 0.5) * width })));
    content.width = width * clues.length;
    node.width = this.view.width = Math.min(content.width, STRIP_WIDTH);
    this.scrollView.scrollTo({ x: 0 });
  }

  refreshChaDian(index: number): void {
    const cell = this.cells[index];
    if (!cell) return;
    cell.uncover();
    this.note.active = false;
    this.scrollView.scrollTo({ x: index / this.cells.length }, 0.3);
    reportTouch(cell.clue.name);
    if (cell.clue.effectUrl) Common5.playEffectCustom('WordGame', cell.clue.effectUrl);
    this.scheduleOnce(this.#showMissing, SIGHT_SECONDS);
  }

  /** Else a player might think that he has found all. */
  #showMissing = (): void => {
    const missing = this.cells.findIndex(({ fugaiNode }) => fugaiNode.active);
    if (missing >= 0) this.scrollView.scrollTo({ x: missing / (this.cells.length - 1) }, 0.3);
  };
}

/** The hidden strip of clues. */
export function clueStrip(y = STRIP_Y): ChaDianListScript {
  const size = { width: STRIP_WIDTH, height: STRIP_HEIGHT };
  const content = group('content', { height: STRIP_HEIGHT, anchorX: 0 });
  const view = group('view', size, [content]).with(Mask);
  const scrollView = group('scrollView', size, [view]).add(ScrollView, {
    content,
    horizontal: true,
    vertical: false,
  });
  const note = stripNote('点击画面中可疑的地方，找出线索').with(PopIn);
  return group('chadianIconList', { y, active: false }, [tray(), scrollView.node, note]).add(
    ChaDianListScript,
    { scrollView, view, note },
  );
}
