/*
 * Shows a popup in which the operating restaurants are levelled up, with their joint income and a
 * button for the number of levels bought at once. `build` makes one row for each restaurant and
 * hands the rows and two labels to the script. The script fills them in `#draw`, which runs on
 * loading, after a change of the step and whenever a level-up is announced.
 */
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { things, ui } from '../../../core/pictures';
import { screen } from '../../../core/screens';
import { Component, clamp, type Label, type Node } from '../../../engine';
import { FengWeiManager } from '../../../rules';
import { labelOf, OUTLINED, picture, text, textButton } from '../../../ui/build';
import { currencyBar } from '../../../ui/currency-bar';
import { popup } from '../../../ui/popup';
import { scrollView } from '../../../ui/scrolling';
import { restaurantStep } from '../shared/level-step';
import { reportButton } from './common';
import { HotelLevelItem, ROW_HEIGHT } from './level-row';

/**
 * Counts in the board's height and in the list's spacing, which have to agree.
 */
const GAP = 10;
/** The board grows with its rows. Half a row at the end shows that the list goes on. */
const [MIN_ROWS, MAX_ROWS] = [2, 5.5];

/** The level-up list of the restaurants that operate when it opens. */
export class FengWeiHotelLevel extends Component {
  rows: HotelLevelItem[] = [];
  miaozhuanLab!: Label;
  shengjiLab!: Label;

  /**
   * The step is reset before the first drawing, which shows it. `#draw` is handed over unbound, so
   * the event needs `this` as its last argument.
   */
  override onLoad(): void {
    restaurantStep.reset();
    this.#draw();
    EventMgr.onEvent_custom(kpd_Event.updateIndustryLevelUp, this.#draw, this);
  }

  /**
   * `next()` is called once, inside the report, and `#draw` then shows the step that holds from
   * now on.
   */
  shengjiClickEvent(): void {
    reportButton(`批量升级${restaurantStep.next()}`);
    this.#draw();
  }

  closeClickEvent(): void {
    reportButton('离开菜谱升级');
    this.node.destroy();
  }

  /**
   * The product is taken as gold per second: 5 with a multiplier of 2 gives 5 * 2 * 60 = 600 a
   * minute. The label's parent is the plate with the coin, so without income the whole plate
   * disappears.
   */
  #draw(): void {
    const perMinute = FengWeiManager.allIndustryMoney() * FengWeiManager.multiplier() * 60;
    this.miaozhuanLab.text = `${Common5.getNumberChangeHanzi(perMinute)}/分`;
    this.miaozhuanLab.node.parent?.set({ active: perMinute > 0 });
    this.shengjiLab.text = `${restaurantStep.levels()}`;
    for (const row of this.rows) row.setDate();
  }
}

function build(): Node {
  const rows = FengWeiManager.operating().map(({ IndustryId }) => new HotelLevelItem(IndustryId));
  // No row or one gives the height of 2 rows, three give 3, and nine give 5.5, beyond which the
  // list scrolls.
  const height = clamp(rows.length, MIN_ROWS, MAX_ROWS) * (ROW_HEIGHT + GAP);
  const headY = height / 2 - 4;
  const total = text(
    'miaozhuanLab',
    '',
    { x: 22, width: 210, height: 48 },
    { ...OUTLINED, size: 32, color: 0xffe45c },
  );
  // `script` is declared further down, which works because the callback first runs on a tap, when
  // `build` has finished.
  const step = textButton('shengjiBtn', '', 'blue', () => script.shengjiClickEvent(), {
    x: 192,
    y: headY,
    width: 140,
  });
  const content = [
    picture('header', ui.plate, { x: -126, y: headY, width: 276, height: 60 }).addChildren(
      picture('coin', things.coin, { x: -106, scale: 0.6 }),
      total,
    ),
    text('caption', '批量', { x: 84, y: headY }, { size: 28, bold: true }),
    step,
    scrollView(
      'contentNode',
      { y: -58, width: 540, height },
      rows.map(({ node }) => node),
      { gap: GAP },
    ).node,
    text('empty', '还没有菜馆营业', { y: -50, active: rows.length === 0 }, { size: 30 }),
  ];
  const size = { width: 592, height: height + 190 };
  const root = popup('FengWeiHotelLevel', '食谱升级', size, content, () =>
    script.closeClickEvent(),
  );
  const script = root.addChildren(currencyBar()).add(FengWeiHotelLevel, {
    rows,
    miaozhuanLab: labelOf(total),
    shengjiLab: labelOf(step.child('caption')),
  });
  return root;
}

export default screen({ build, script: FengWeiHotelLevel });
