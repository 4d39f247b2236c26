import { Common5 } from '../../../core/common5';
import { DateUtils } from '../../../core/common5/date-utils';
import { ui } from '../../../core/pictures';
import { User } from '../../../core/save';
import { Button, type Node } from '../../../engine';
import { BagManager, describeGood, Good, JADES, YUANBAO_PER_TON } from '../../../rules';
import { group, OUTLINED, picture, text, textButton, write } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { goodIcon } from '../../../ui/good-icon';
import type { Mode } from './workbench';

export interface Controls {
  hechengYBEvent(): void;
  autoHechengClickEvent(): void;
  clickHechengCBTEvent(): void;
}

const BOLD = { size: 30, bold: true };
const CELL_Y = 68;
const BUTTON_Y = -98;

/** A material, with how much of it the bag holds. */
function materialCell(goodId: number, x: number) {
  const count = text('labIndex', '', { x: 62, y: -8 }, { ...OUTLINED, size: 28, align: 'right' });
  const icon = goodIcon(goodId, 88, { y: 16 });
  const mask = picture('mask', ui.cross, { y: 16, scale: 0.55 });
  const node = picture(`cell_${goodId}`, ui.cell, {
    x,
    y: CELL_Y,
    width: 144,
    height: 136,
  }).addChildren(
    icon,
    mask,
    count,
    text('labName', describeGood(goodId).goodName, { y: -44 }, { ...BOLD, size: 24 }),
  );
  function refresh(): void {
    const held = BagManager.getBagGoodNums(goodId);
    write(count, Common5.getNumberChangeHanzi(held));
    mask.active = held <= 0;
    icon.opacity = held > 0 ? 255 : 110;
  }
  return { node, refresh };
}

/** The controls beneath the hall: for smelting gold, or for forging the map. */
export class Panel {
  readonly node = picture('panel', ui.panel, { y: -496, width: 600, height: 326 });
  /** Hangs above the hopper. */
  readonly oreSign = picture('oreSign', ui.plate, {
    x: -176,
    y: 404,
    width: 250,
    height: 44,
  }).addChildren(text('ziDongHeChengStr', '', {}, { ...OUTLINED, size: 24 }));
  readonly #ore = materialCell(Good.GoldOre, -190);
  readonly #jades = JADES.map((goodId, index) => materialCell(goodId, (index - 1) * 170));
  readonly #jadeCells = group(
    'iconContent',
    {},
    this.#jades.map(({ node }) => node),
  );
  readonly #stock = text(
    'lab2',
    '',
    { x: -96, y: 40 },
    { ...BOLD, align: 'left', color: 0xb8501c },
  );
  readonly #countdown = picture('倒计时框', ui.plate, {
    y: -80,
    width: 530,
    height: 112,
  }).addChildren(
    text('lab4', '', { y: 24 }, { ...OUTLINED, size: 30 }),
    text('lab3', '', { y: -22 }, { ...OUTLINED, size: 30, color: 0xffe45c }),
  );
  readonly #buttons: Node;
  readonly #hechengJYB: Node;
  readonly #hechengCBT: Node;
  readonly #patience = text('patience', '玉石熔炼中……', { y: -78 }, { ...BOLD, size: 36 });

  constructor(controls: () => Controls) {
    const at = (x: number) => ({ x, y: BUTTON_Y, width: 250 });
    const smelt = () => controls().hechengYBEvent();
    const hcBtn = textButton('hcBtn', '冶炼元宝', 'green', smelt, at(-136));
    // It clicks only when it smelts.
    (hcBtn.get(Button) as Button).sound = '';
    this.#buttons = group('buttons', {}, [
      hcBtn,
      videoButton(
        'videoBtn',
        '自动冶炼',
        'orange',
        () => controls().autoHechengClickEvent(),
        at(136),
      ),
      text('promise', '30分钟自动合成', { x: 114, y: -34 }, { ...BOLD, size: 24 }),
    ]);
    this.#hechengJYB = group('hechengJYB', {}, [
      this.#ore.node,
      text(
        'lab',
        `一吨金矿石产${YUANBAO_PER_TON}个金元宝`,
        { x: -96, y: 96 },
        { ...BOLD, align: 'left' },
      ),
      this.#stock,
      this.#buttons,
      this.#countdown,
    ]);
    this.#hechengCBT = group('hechengCBT', {}, [
      text('recipe', '藏宝图原料：顾氏环卫和田玉/玉髓/翡翠', { y: -26 }, { ...BOLD, size: 26 }),
      textButton('blueBtn', '仿制藏宝图', 'blue', () => controls().clickHechengCBTEvent(), {
        y: BUTTON_Y,
        width: 320,
      }),
    ]);
    this.node.addChildren(this.#hechengJYB, this.#jadeCells, this.#hechengCBT, this.#patience);
  }

  show(mode: Mode): void {
    this.node.active = mode !== 'closed';
    for (const node of [this.#hechengJYB, this.oreSign]) node.active = mode === 'gold';
    for (const node of [this.#hechengCBT, this.#jadeCells]) node.active = mode === 'forging';
    this.#patience.active = false;
    this.#jadeCells.opacity = 255;
  }

  /** The jades are on their way. */
  showForging(): void {
    this.#hechengCBT.active = false;
    this.#patience.active = true;
    this.#jadeCells.opacity = 90;
  }

  refreshMaterials(): void {
    for (const cell of [this.#ore, ...this.#jades]) cell.refresh();
    const tons = Common5.getNumberChangeHanzi(BagManager.getBagGoodNums(Good.GoldOre));
    write(this.#stock, `金矿数量：${tons}吨`);
    write(this.oreSign.child('ziDongHeChengStr'), `当前金矿石${tons}吨`);
  }

  /** While the automatic run lasts, its countdown takes the place of the buttons. */
  refreshRun(): void {
    const seconds = User.getAutoHeChangLeftTime();
    const made = Common5.getNumberChangeHanzi(User.getAutoHeChangYuanbao());
    this.#countdown.active = seconds > 0;
    this.#buttons.active = seconds <= 0;
    write(this.#countdown.child('lab3'), `已产生元宝：${made}`);
    write(this.#countdown.child('lab4'), `自动合成剩余：${DateUtils.formatTime_custom(seconds)}`);
  }
}
