import { ui } from '../../../core/pictures';
import { Component, type Label, type Node } from '../../../engine';
import type { PageView } from '../../../engine/widgets/page-view';
import { LEVEL_ORDER } from '../../../rules';
import { group, labelOf, picture, pictureButton, text } from '../../../ui/build';
import { pageView } from '../../../ui/scrolling';
import { levelButton } from './level-button';
import { WHITE } from './level-card';
import art from './pictures';

const COLUMNS = 2;
const PAGE_SIZE = 6;
const PAGES = Math.ceil(LEVEL_ORDER.length / PAGE_SIZE);
/** In units: the room of one button, and of a page, which is as wide as the blackboard. */
const CELL = { width: 292, height: 278 };
const PAGE = { width: 776, height: 846 };
const PAGER_Y = -488;

/** The pages of the list. A page gets its buttons, and fetches their pictures, when it is turned to. */
export class levelPageScriptNew extends Component {
  levelPageView!: PageView;
  pageIndexLabel!: Label;
  left!: Node;
  right!: Node;

  override onLoad(): void {
    this.onPageClick();
  }

  turnBy(pages: number): void {
    this.levelPageView.scrollToPage(this.levelPageView.page + pages);
  }

  onPageClick(): void {
    const { page } = this.levelPageView;
    this.addLevelToPage(page);
    this.pageIndexLabel.text = `${page + 1}/${PAGES}`;
    this.left.active = page > 0;
    this.right.active = page < PAGES - 1;
    this.levelPageView.content.children.forEach((other, index) => {
      other.active = index === page;
    });
  }

  addLevelToPage(index: number): void {
    const page = this.levelPageView.content.children[index];
    if (!page || page.children.length > 0) return;
    const first = index * PAGE_SIZE;
    LEVEL_ORDER.slice(first, first + PAGE_SIZE).forEach((_, slot) => {
      const x = ((slot % COLUMNS) - 0.5) * CELL.width;
      const y = (1 - Math.floor(slot / COLUMNS)) * CELL.height;
      page.addChild(levelButton(first + slot).set({ x, y }));
    });
  }
}

/** The node "pageNew": the pages, and under them their number between two arrows. */
export function levelPages(): Node {
  const pages = Array.from({ length: PAGES }, (_, index) => group(`page${index + 1}`, PAGE));
  const levelPageView = pageView('pages', PAGE, pages, () => script.onPageClick());
  const arrow = (name: string, side: number) =>
    pictureButton(name, art.arrow, () => script.turnBy(side), {
      x: side * 150,
      y: PAGER_Y,
      scaleX: side * 1.15,
      scaleY: 1.15,
    });
  const [left, right] = [arrow('left', -1), arrow('right', 1)];
  const label = text('pageIndex', '', { y: 1 }, { ...WHITE, size: 38 });
  const root = group('pageNew', {}, [
    levelPageView.node,
    picture('plate', ui.plate, { y: PAGER_Y, width: 160, height: 60 }).addChildren(label),
    left,
    right,
  ]);
  const pageIndexLabel = labelOf(label);
  const script: levelPageScriptNew = root.add(levelPageScriptNew, {
    levelPageView,
    pageIndexLabel,
    left,
    right,
  });
  return root;
}
