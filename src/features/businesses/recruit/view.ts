import { ui } from '../../../core/pictures';
import type { Node } from '../../../engine';
import type { PageView } from '../../../engine/widgets/page-view';
import { group, OUTLINED, picture, text, write } from '../../../ui/build';
import { pageArrows } from '../../../ui/page-arrows';
import { fillPlace } from '../../../ui/place-screen';
import { pageView } from '../../../ui/scrolling';
import { Page } from './page';
import art from './pictures';
import type { Candidate, RecruitSetting } from './setting';

const MEDAL_PITCH = 104;

interface Controls {
  hire(page: number): void;
  turned(): void;
}

/** The candidates on their platform, and beneath them what they bring. */
export class RecruitView {
  pages: Page[] = [];
  readonly #pageView: PageView;
  readonly #arrows: ReturnType<typeof pageArrows>;
  readonly #medals: Node[];
  readonly #timeStr = text('timeStr', '', {}, { ...OUTLINED, size: 28, color: 0xb8ff9a });
  readonly #timeNode = picture('timeNode', ui.plate, { y: 440, width: 290, height: 48 });

  constructor(
    root: Node,
    private readonly setting: RecruitSetting,
    private readonly controls: Controls,
  ) {
    this.#pageView = pageView('pageView', { width: 1000, height: 1000 }, [], () => {
      this.#arrows.refresh();
      controls.turned();
    });
    this.#arrows = pageArrows(this.#pageView, { x: 256, y: 130 });
    this.#medals = setting.multipliers.map((times, n, { length }) =>
      picture('medal', art.medal, { x: (n - (length - 1) / 2) * MEDAL_PITCH }).addChildren(
        text('times', `x${times}`, { y: 2 }, { ...OUTLINED, size: 32 }),
      ),
    );
    const terms = [`单个${setting.verb}效果持续1小时`, ...setting.terms].join('\n');
    fillPlace(
      root,
      picture('backdrop', setting.backdrop),
      this.#pageView.node,
      this.#arrows.node,
      picture('ribbon', ui.ribbon, { y: 514, width: 360 }).addChildren(
        text('title', setting.title, { y: 6 }, { ...OUTLINED, size: 40, outlineColor: 0x8c231d }),
      ),
      this.#timeNode.set({ active: false }).addChildren(this.#timeStr),
      picture('terms', ui.panel, { y: -544, width: 596, height: 224 }).addChildren(
        group('medals', { y: 108 }, this.#medals),
        text('words', terms, { y: -14, width: 540, height: 150 }, { size: 26, lineHeight: 35 }),
      ),
    );
  }

  /** The number of the page that is shown. */
  get page(): number {
    return this.#pageView.page;
  }

  setPages(candidates: Candidate[]): void {
    this.#pageView.content.destroyChildren();
    this.pages = candidates.map(
      (candidate, n) =>
        new Page(`page_${n}`, candidate, this.setting.verb, () => this.controls.hire(n)),
    );
    for (const { node } of this.pages) this.#pageView.addPage(node);
    this.#pageView.scrollToPage(0, 0);
    this.#arrows.refresh();
  }

  /** Without a text the clock is hidden. */
  showTime(words: string): void {
    this.#timeNode.active = words !== '';
    write(this.#timeStr, words);
  }

  /** A medal shines for each hire. */
  showHires(count: number): void {
    this.#medals.forEach((medal, n) => {
      medal.set({ tint: n < count ? 0xffffff : 0x8a8aa8, scale: n === count - 1 ? 1.15 : 1 });
    });
  }
}
