import { Common5 } from '../../core/common5';
import { kpd_Event } from '../../core/events/event-enum';
import { EventMgr } from '../../core/events/event-mgr';
import { Component, Label, type Node, ScrollView, Sprite } from '../../engine';
import { sparkle } from '../../ui/sparkle';
import { reportTouch } from '../report';

/** A clue of a scene, as its strip shows it. */
export interface ClueIcon {
  bandleName: string;
  name: string;
  url: string;
  isCheck?: boolean;
  /** Sound of the bundle "WordGame" played when the clue is found. */
  effectUrl?: string;
}

const CELL_WIDTH = 135;
const STRIP_HEIGHT = 140;
/** From this number of cells on, the strip keeps its width and scrolls. */
const SCROLLING_CELLS = 5;

/** One cell of the strip. */
export class ChaDianScript extends Component {
  setChadianIconData(clue: ClueIcon): void {
    const label = this.node.child('labName').get(Label);
    if (label) label.text = clue.name;
    const icon = this.node.child('icon').get(Sprite);
    Common5.getSpriteFrameFromBundle(clue.bandleName, clue.url, icon);
  }
}

/** The strip of covered clues; it uncovers a cell when that clue is found. */
export class ChaDianListScript extends Component {
  /** The hidden cell that all others are copies of. */
  chadianNode!: Node;
  chadianNodeContent!: Node;
  chadianData: ClueIcon[] = [];

  override start(): void {
    const background = this.node.find('scrollView')?.get(Sprite);
    if (background) background.enabled = false;
    EventMgr.onEvent_custom(kpd_Event.touchChaDianCheck, this.#found, this);
  }

  override onDisable(): void {
    EventMgr.offEvent_custom(kpd_Event.touchChaDianCheck, this.#found, this);
  }

  #found = ({ touchIndex }: { touchIndex: number }): void => this.refreshChaDian(touchIndex);

  setChaDianData(clues: ClueIcon[]): void {
    const scroll = this.node.child('scrollView');
    for (const node of [scroll, scroll.child('view')]) {
      node.height = STRIP_HEIGHT;
      if (clues.length < SCROLLING_CELLS) node.width = CELL_WIDTH * clues.length;
    }
    this.chadianData = clues;
    for (const clue of clues) {
      const cell = this.chadianNode.clone();
      cell.active = true;
      cell.set({ x: 0, y: -23 });
      this.chadianNodeContent.addChild(cell);
      cell.child('fugaiNode').active = true;
      cell.get(ChaDianScript)?.setChadianIconData(clue);
    }
    scroll.get(ScrollView)?.scrollTo({ x: 0 });
  }

  refreshChaDian(index: number): void {
    const cells = this.chadianNodeContent.children;
    const cell = cells[index];
    const clue = this.chadianData[index];
    if (!cell || !clue) return;
    const cover = cell.child('fugaiNode');
    if (cover.active) sparkle(cell);
    cover.active = false;
    cell.child('labName').active = true;
    cell.child('icon').active = true;
    this.node
      .find('scrollView')
      ?.get(ScrollView)
      ?.scrollTo({ x: index / cells.length }, 0.3);
    reportTouch(clue.name);
    if (clue.effectUrl) Common5.playEffectCustom('WordGame', clue.effectUrl);
  }
}

/** The name that the story scenes use. */
export { ChaDianListScript as ChaDianListScript2, ChaDianScript as ChaDianScript2 };
