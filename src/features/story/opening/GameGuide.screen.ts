import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { GameType, PrefabManage, screen } from '../../../core/screens';
import { Button, Component, Fasten, HEIGHT, type Label, Node, tween } from '../../../engine';
import { effects } from '../../../sound';
import { group, labelOf, picture, text, textButton } from '../../../ui/build';
import { notebookArt } from '../notebook';
import { FLASHBACK } from './lines';
import art from './pictures';

/** How far from its place a slide starts, in units. */
const SLIDE_WAY = 500;

/** An opening that the game doesn't show at present: the hero looks back, on four slides. */
export class GuideScript extends Component {
  sprArray!: Node;
  textFrame!: Node;
  dialogStr!: Label;
  curDialogIndex = 0;

  override start(): void {
    this.#showSlide();
  }

  onBtnNextClick(): void {
    if (!this.textFrame.active) return;
    if (this.curDialogIndex < FLASHBACK.length) this.#showSlide();
    else this.skipJuqing();
  }

  skipJuqing(): void {
    this.node.destroy();
    PrefabManage.open(GameType.GuideEnd);
  }

  #showSlide(): void {
    const slide = this.sprArray.children[this.curDialogIndex] as Node;
    const { x } = slide;
    this.textFrame.active = false;
    Common5.playRecipe(effects.swoosh);
    tween(slide.set({ x: x - SLIDE_WAY, active: true }))
      .to(1, { x }, 'elasticOut')
      .call(() => {
        this.textFrame.set({ y: slide.y - 226, active: true });
        this.dialogStr.text = FLASHBACK[this.curDialogIndex++] ?? '';
      })
      .start();
  }
}

function gameGuide(): Node {
  const slides = [art.wedding, art.chores, art.watch, art.street].map((photo, n) => {
    const side = n % 2 ? 1 : -1;
    const place = { x: side * 70, y: 410 - n * 250, angle: -side * 3, active: false };
    return picture('slide', notebookArt.mount, { ...place, width: 408, height: 300 }).addChildren(
      picture('photo', photo, { y: 2, width: 378, height: 270 }),
    );
  });
  const sprArray = group('sprArray', {}, slides);
  const line = text(
    'dialogStr',
    '',
    { y: 18, width: 500, height: 90 },
    { size: 30, align: 'left' },
  );
  const textFrame = picture('文字框', ui.panel, { width: 570, height: 170 }).addChildren(
    line,
    text('下一条', '下一条 ▶', { x: 200, y: -46 }, { size: 24, bold: true, color: 0xb5432f }),
  );
  const root = new Node('GameGuide').addChildren(
    picture('startLayer', ui.white, { width: 1000, height: HEIGHT, tint: 0x3b2a30 })
      .with(Button, { pressedScale: 1, handler: () => guide.onBtnNextClick() })
      .addChildren(sprArray, textFrame),
    textButton('skip', '跳过', 'orange', () => guide.skipJuqing()).with(Fasten, {
      right: 16,
      top: 16,
    }),
  );
  const guide = root.add(GuideScript, { sprArray, textFrame, dialogStr: labelOf(line) });
  return root;
}

export default screen({ build: gameGuide, script: GuideScript });
