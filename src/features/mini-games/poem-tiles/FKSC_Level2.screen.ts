/*
 * Adds to the shared level script an entrance banner and the booking of the win. The banner runs
 * as a script of its own from onLoad, beside the game's play, while a win ends in the success
 * window.
 */
import { Common5 } from '../../../core/common5';
import { GameType, screen } from '../../../core/screens';
import { type Node, type Script, tween } from '../../../engine';
import { effects } from '../../../sound';
import { picture, text } from '../../../ui/build';
import { FKSCGameBase, levelScreen } from './game';
import art from './pictures';
import { bookWin, SECOND_LEVEL } from './rules/levels';

const BANNER = { size: 88, bold: true, color: 0xffe9a0, outlineWidth: 7, outlineColor: 0x5c1210 };

/** Ten poems in ten layers. */
export class GameLevel_2 extends FKSCGameBase {
  override onLoad(): void {
    // The lookup goes by name, so it must match the name given to the banner picture below.
    this.run(this.#announce(this.node.child('nanDuTiShen')));
  }

  protected successResult(): void {
    Common5.playEffect('GameRes/sound/success');
    // Booked before the window opens, so that the callback already has the gain to show.
    const gain = bookWin();
    this.openResult(GameType.FKSC_Success, (window) => window.showGain(gain));
  }

  /**
   * The banner is gone after two seconds: 0.3 of waiting, 0.3 in, 1.15 at rest and 0.25 out.
   */
  *#announce(banner: Node): Script {
    yield 0.3;
    Common5.playRecipe(effects.gong);
    this.study.startle();
    yield tween(banner.set({ active: true, x: -800 }))
      .to(0.3, { x: 0 }, 'backOut')
      .delay(1.15)
      .to(0.25, { x: 800 }, 'backIn')
      .play();
    banner.active = false;
  }
}

const nanDuTiShen = () =>
  picture('nanDuTiShen', art.brushStroke, { y: 60, angle: 4, active: false }).addChildren(
    text('words', '难度飙升', { x: -14 }, BANNER),
  );

export default screen({
  build: () => levelScreen('level_2', SECOND_LEVEL, GameLevel_2, nanDuTiShen()),
  script: GameLevel_2,
});
