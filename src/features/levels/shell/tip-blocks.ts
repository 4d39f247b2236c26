import { ui } from '../../../core/pictures';
import { Blocker, Component, Mask, Node, RichText, type ScrollView } from '../../../engine';
import type { AnswerPicture } from '../../../kit/level';
import { group, picture, text } from '../../../ui/build';
import { scrollView } from '../../../ui/scrolling';
import { Help, type HintBook } from './hint-book';
import art from './pictures';

// What the tip panel can show. Each block is as high as its content needs.

/** In units, as all sizes here. */
export const BLOCK_WIDTH = 520;
const PADDING = 22;
const GAP = 12;
const TEXT_WIDTH = BLOCK_WIDTH - 2 * PADDING;
const MOST_HEIGHT = { text: 640, list: 500, picture: 780 };
const BODY = { size: 30, lineHeight: 44, overflow: 'wrap', align: 'left' } as const;
const GREY = 0x7f7f7f;

/** Rows on a plate. They scroll if they are more than fit, and begin with the row `shown` in view. */
function sheet(name: string, rows: Node[], mostHeight: number, shown = 0): Node {
  const heightOf = (some: Node[]) => some.reduce((sum, row) => sum + row.height + GAP, -GAP);
  const needed = heightOf(rows);
  const height = Math.min(needed, mostHeight);
  const view = scrollView('view', { width: TEXT_WIDTH, height }, rows, { gap: GAP });
  const beyond = heightOf(rows.slice(0, shown)) - height / 2;
  if (beyond > 0 && needed > height) {
    view.scheduleOnce(() => view.scrollTo({ y: Math.min(beyond / (needed - height), 1) }, 0.3));
  }
  const arrow = picture('more', ui.dragArrow, { y: -height / 2 - PADDING, angle: -90, scale: 0.4 });
  return picture(name, art.paper, { width: BLOCK_WIDTH, height: height + 2 * PADDING }).addChildren(
    view.node,
    arrow.with(MoreBelow, { view }),
  );
}

/** Shows its node for as long as rows lie below the window. */
class MoreBelow extends Component {
  view!: ScrollView;

  override update(): void {
    const { range, scrollY } = this.view;
    this.node.opacity = range.y - scrollY > GAP ? 255 : 0;
  }
}

export function textBlock(name: string, content: string): Node {
  const words = new Node('text').set({ width: TEXT_WIDTH });
  words.add(RichText, { text: content, ...BODY, size: 32, bold: true }).fit();
  return sheet(name, [words], MOST_HEIGHT.text);
}

export function pictureBlock(answer: AnswerPicture): Node {
  const shown = typeof answer === 'function' ? answer() : picture('answerImg', answer);
  const scale = Math.min((BLOCK_WIDTH - 12) / shown.width, MOST_HEIGHT.picture / shown.height);
  const [width, height] = [shown.width * scale, shown.height * scale];
  return picture('imganswerNode', ui.cell, { width: width + 12, height: height + 12 }).addChildren(
    group('view', { width, height }, [group('fitted', { scale }, [shown])]).with(Mask),
    // Above the picture, so that nothing in a rebuilt scene can be touched.
    group('glass', { width, height }).with(Blocker),
  );
}

/** The hint that helps most just now, beside a light bulb. */
export function featuredBlock(content: string): Node {
  const style = { ...BODY, size: 32, bold: true, color: 0xc8401f };
  const words = text('text', content, { x: 42, width: BLOCK_WIDTH - 92 }, style);
  return group('newTipSpe', { width: BLOCK_WIDTH, height: Math.max(words.height, 72) }, [
    picture('bulb', ui.hint, { x: 36 - BLOCK_WIDTH / 2 }),
    words,
  ]);
}

/** The numbered hints: those done in this play are ticked, the others grey. */
export function listBlock(tips: readonly string[], book: HintBook, shown: number): Node {
  const rows = tips.map((tip, step) => {
    const isDone = book.finishSub.includes(step);
    const isOpen = book.helpFor(step) === Help.Answer;
    const content = `${String(step + 1).padStart(2, '0')}：${isOpen ? tip : '未获得'}`;
    const style = isDone ? BODY : { ...BODY, color: GREY };
    const words = text('text', content, { x: -22, width: TEXT_WIDTH - 44 }, style);
    const sign = isDone ? ui.tick : isOpen ? undefined : art.lock;
    return group('hint', { width: TEXT_WIDTH, height: words.height }, [
      words,
      sign && picture('sign', sign, { x: TEXT_WIDTH / 2 - 20, scale: 38 / sign.width }),
    ]);
  });
  return sheet('newTipNode', rows, MOST_HEIGHT.list, shown);
}
