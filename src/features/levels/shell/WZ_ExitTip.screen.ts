import { Common5 } from '../../../core/common5';
import { AppPlatform } from '../../../core/platform/app-platform';
import { Component, type Node } from '../../../engine';
import { HERO } from '../../../people/family';
import { think } from '../../../people/movements/feelings';
import { person } from '../../../people/person';
import { textButton } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { popup } from '../../../ui/popup';
import { Game } from './game';
import { notice } from './parts';
import { popupScreen } from './popup-screen';
import { startLevel } from './start';
import { offerLevelVideo } from './videos';

/** Opens from the home button. The countdown runs on behind it. */
export class ExitTip extends Component {
  readonly #shell = Game.ins;

  btnCloseFunc(): void {
    this.node.destroy();
  }

  /** Who has made the deciding move behind this popup would skip his own result. */
  btnVideo(): void {
    if (this.#shell.isDecided) {
      this.btnCloseFunc();
      return;
    }
    offerLevelVideo(this.#shell.play.record, '跳过本关', {
      tip: '广告未看完',
      whenOver: () => this.btnCloseFunc(),
      reward: (keep) => {
        if (this.#shell.destroyed || this.#shell.isDecided) keep();
        else this.nextFunc();
      },
    });
  }

  /** A level that is skipped isn't cleared, and keeps its IQ for later. */
  nextFunc(): void {
    const next = this.#shell.chooseNext();
    if (next === undefined) Common5.showTips_custom('恭喜您已通关！');
    else startLevel(next);
  }

  btnExit(): void {
    this.#shell.exitGame();
  }

  btnShare(): void {
    AppPlatform.PlatformShare(() => {}, '', '');
  }
}

function exitTip(): Node {
  const close = () => view.btnCloseFunc();
  const at = (y: number) => ({ x: 108, y, width: 270 });
  const skip = videoButton('unlockOne', '跳过本关', 'blue', () => view.btnVideo(), at(-20));
  const { play, isDecided } = Game.ins;
  const hasNext = play.number !== undefined && !isDecided;
  const root = popup(
    'ExitTip',
    '要离开吗',
    { width: 580, height: 660 },
    [
      notice('notice', '中途退出 关卡进度不会保存', 205),
      person('顾嘉', HERO, { x: -155, y: -255, scale: 1.1 }).mood('worried').loop(think),
      textButton('continue', '继续游戏', 'green', close, at(85)),
      skip.set({ active: hasNext }),
      textButton('btnShare', '求助好友', 'blue', () => view.btnShare(), at(hasNext ? -125 : -72)),
      textButton('exit', '退出关卡', 'orange', () => view.btnExit(), at(-230)),
    ],
    close,
  );
  const view: ExitTip = root.add(ExitTip);
  return root;
}

export default popupScreen({
  build: exitTip,
  script: ExitTip,
  openIn: (shell) => shell.clickBack(),
});
