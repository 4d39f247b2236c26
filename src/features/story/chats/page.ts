import { ui } from '../../../core/pictures';
import { ExitRoom } from '../../../core/screens';
import {
  Blocker,
  Fasten,
  glide,
  HEIGHT,
  type Label,
  type Node,
  type ScrollView,
  Sprite,
} from '../../../engine';
import { group, labelOf, picture, text } from '../../../ui/build';
import { currencyBar } from '../../../ui/currency-bar';
import { scrollView } from '../../../ui/scrolling';
import art from './pictures';
import type { Theme } from './themes';

/** The widest that the stage gets. */
export const FULL_WIDTH = 1000;
/** The currency bar is the phone's status bar; the header reaches from behind it down to here. */
const HEADER_BOTTOM = 216;
const BAR_HEIGHT = 104;
/** The header stays above the page's popups; currency bar and back button lie on it. */
const ON_TOP = { order: 1 };

/** The root of a messenger's screen. Its opener tells which messenger it is, and then gets a `Page`. */
export function emptyPage(name: string): Node {
  const back = group('exitNode', { width: 110, height: BAR_HEIGHT, order: 2 }, [
    picture('arrow', art.back, { x: -8 }),
  ]);
  return group(name, { width: FULL_WIDTH, height: HEIGHT, opaque: true }, [
    statusBar(),
    back.with(ExitRoom).with(Fasten, { left: 0, top: HEADER_BOTTOM - BAR_HEIGHT }),
  ]).with(Blocker);
}

/** The currencies without their dark strip, so that they lie on the header's colour. */
function statusBar(): Node {
  const bar = currencyBar().set({ order: 2 });
  (bar.get(Sprite) as Sprite).enabled = false;
  bar.child('cap').active = false;
  return bar;
}

/** What the list and a conversation have in common: a header, and a column on wallpaper. */
export class Page {
  readonly column: ScrollView;
  readonly #title: Node;
  readonly #status: Label;

  /** `footer` is the height that stays free below the column. */
  constructor(root: Node, theme: Theme, title: string, footer = 0) {
    const whole = { width: FULL_WIDTH, height: HEIGHT };
    const status = text('status', '', { y: 26 }, { size: 24, color: 0xffffff }).set({
      opacity: 210,
    });
    this.column = scrollView('chatContentScrollview', whole, [], { gap: 18, padding: 24 });
    this.#title = text(
      'tittleStr',
      title,
      { y: BAR_HEIGHT / 2 },
      { size: 36, bold: true, color: 0xffffff },
    );
    this.column.node.with(Fasten, { top: HEADER_BOTTOM, bottom: footer });
    glide(this.column.node.set({ x: 60 }), 0.2, { x: 0 }, 'quadOut');
    this.#status = labelOf(status);
    const edge = { width: FULL_WIDTH, anchorY: 0 };
    root.addChildren(
      picture('wall', ui.white, { ...whole, tint: theme.wall }),
      tiled(picture('wallpaper', theme.wallpaper, { ...whole, tint: theme.wallpaperInk })),
      this.column.node,
      group('header', ON_TOP, [
        picture('shadow', ui.white, { ...edge, y: -5, height: 5, tint: 0, opacity: 30 }),
        picture('ground', ui.white, { ...edge, height: HEIGHT / 2, tint: theme.header }),
        theme.border &&
          tiled(picture('border', theme.border, { ...edge, y: 2, tint: 0xf5c04a, opacity: 56 })),
        this.#title,
        status,
      ]).with(Fasten, { top: HEADER_BOTTOM }),
    );
  }

  /** A small line under the title. */
  showStatus(status: string): void {
    this.#status.text = status;
    this.#title.y = BAR_HEIGHT / 2 + (status ? 16 : 0);
  }
}

function tiled(node: Node): Node {
  (node.get(Sprite) as Sprite).mode = 'tiled';
  return node;
}

/** A text of more than so many letters is cut there, and ends in dots. */
export function shortened(words: string, letters: number): string {
  const all = [...words];
  return all.length > letters ? `${all.slice(0, letters).join('')}...` : words;
}
