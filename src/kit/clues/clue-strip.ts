import { Common5 } from '../../core/common5';
import { EventMgr, kpd_Event } from '../../core/events';
import { ui } from '../../core/pictures';
import { Component, Mask, type Node, type Picture, ScrollView } from '../../engine';
import { group, picture, text } from '../../ui/build';
import { PopIn } from '../../ui/pop-in';
import { sparkle } from '../../ui/sparkle';
import { reportTouch } from '../report';
import { fitted, STRIP_Y, tray } from './tray';

/** A clue of a scene, as its strip shows it. */
export interface ClueIcon {
  name: string;
  icon: Picture;
  /** A sound of the bundle "WordGame", played when the clue is found. */
  effectUrl?: string;
}

const CELL_WIDTH = 135;
const STRIP_HEIGHT = 140;
/** What the narrowest phone shows, but for a margin. More than four cells scroll. */
const STRIP_WIDTH = 592;
const CAPTION = { size: 24, lineHeight: 25, bold: true };

/** One cell of the strip. */
export class ChaDianScript extends Component {
  clue!: ClueIcon;
  readonly fugaiNode = picture('fugaiNode', ui.clueCover);
  /** The picture and its caption. */
  readonly front = group('front', { active: false }).with(PopIn);

  setChadianIconData(clue: ClueIcon): void {
    this.clue = clue;
    const lineWidth = CELL_WIDTH - 9;
    const isLong = clue.name.length * CAPTION.size > lineWidth;
    const height = CAPTION.lineHeight * (isLong ? 2 : 1) + 4;
    this.front.addChildren(
      fitted('icon', clue.icon, Math.min(126 - height, lineWidth)).set({ y: height / 2 + 1 }),
      text('labName', clue.name, { y: height / 2 - 63, width: lineWidth, height }, CAPTION),
    );
    this.node.addChildren(this.front, this.fugaiNode);
  }

  uncover(): void {
    if (this.fugaiNode.active) sparkle(this.node);
    this.fugaiNode.active = false;
    this.front.active = true;
  }
}

function clueCell(clue: ClueIcon): ChaDianScript {
  const size = { width: CELL_WIDTH - 2, height: STRIP_HEIGHT };
  const cell = picture('chadian', ui.cell, size).add(ChaDianScript);
  cell.setChadianIconData(clue);
  return cell;
}

/** The strip of covered clues; it uncovers a cell when that clue is found. */
export class ChaDianListScript extends Component {
  scrollView!: ScrollView;
  view!: Node;
  cells: ChaDianScript[] = [];

  override start(): void {
    EventMgr.onEvent_custom(kpd_Event.touchChaDianCheck, this.#found, this);
  }

  override onDisable(): void {
    EventMgr.offEvent_custom(kpd_Event.touchChaDianCheck, this.#found, this);
  }

  #found = ({ touchIndex }: { touchIndex: number }): void => this.refreshChaDian(touchIndex);

  /** Adds a covered cell for each clue. */
  setChaDianData(clues: readonly ClueIcon[]): void {
    const { content, node } = this.scrollView;
    this.cells.push(...clues.map(clueCell));
    content.addChildren(
      ...this.cells.map(({ node }, i) => node.set({ x: (i + 0.5) * CELL_WIDTH })),
    );
    content.width = this.cells.length * CELL_WIDTH;
    node.width = this.view.width = Math.min(clues.length * CELL_WIDTH, STRIP_WIDTH);
    this.scrollView.scrollTo({ x: 0 });
  }

  refreshChaDian(index: number): void {
    const cell = this.cells[index];
    if (!cell) return;
    cell.uncover();
    this.scrollView.scrollTo({ x: index / this.cells.length }, 0.3);
    reportTouch(cell.clue.name);
    if (cell.clue.effectUrl) Common5.playEffectCustom('WordGame', cell.clue.effectUrl);
  }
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
  return group('chadianIconList', { y, active: false }, [tray(), scrollView.node]).add(
    ChaDianListScript,
    { scrollView, view },
  );
}
