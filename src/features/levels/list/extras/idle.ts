import { LogUtils } from '../../../../core/base/log-utils';
import { Common5 } from '../../../../core/common5';
import type { GameInfo } from '../../../../core/common5/level-list';
import { Button, Component, glide, type Node } from '../../../../engine';
import type { levelSelectNew } from '../level-button';

// Pieces that no screen uses yet, and that no player downloads.

/** Shows a level's button unlocked until its next redraw. */
export const updateUITmpUnlock = (button: levelSelectNew): void => button.showFace(true);

/** A popup that only has a way back. */
export class GameLoading extends Component {
  override start(): void {
    const back = this.node.child('bg').child('snBG').child('snBack');
    back.add(Button, { handler: () => this.node.destroy() });
  }
}

const BURST_SECONDS = 0.7;
const BURST_REACH = 1.5;
// biome-ignore format: a table
const DIRECTIONS = [
  [50, 42], [-11, 87], [-44, 56], [-86, 28], [-93, -11],
  [-64, -54], [-28, -74], [-13, -80], [51, -64], [67, -13],
] as const;

/** Ten flowers fly apart and fade. */
export class clickCloud extends Component {
  flowers: Node[] = [];

  override start(): void {
    DIRECTIONS.forEach(([x, y], index) => {
      const flower = this.flowers[index];
      const scale = Common5.getRandomNum(0.3, 0.7);
      const end = { x: x * BURST_REACH, y: y * BURST_REACH, opacity: 0, scale };
      if (flower) glide(flower, BURST_SECONDS, end);
    });
    this.scheduleOnce(() => this.node.destroy(), BURST_SECONDS);
  }
}

/** A cell for a level in a list of another kind. */
export class levelStar extends Component {
  gameInfo: GameInfo | null = null;
  gameNo = 0;

  initCell(gameNo: number, gameInfo: GameInfo): void {
    Object.assign(this, { gameNo, gameInfo });
    Common5.btnRegister_custom(this.node, () => LogUtils.log_custom(`Level ${this.gameNo}`));
  }
}
