import { GameType, PrefabManage, screen } from '../../../core/screens';
import { FKSCGameBase, levelScreen } from './game';
import { FIRST_LEVEL } from './rules/levels';

/** One poem, to learn the game. Its win leads straight on to the second level. */
export class GameLevel_1 extends FKSCGameBase {
  override start(): void {
    super.start();
    PrefabManage.preloadPrefabByType(GameType.FKSC_Level2);
  }

  protected successResult(): void {
    const leave = () => this.scheduleOnce(() => this.node.destroy(), 0.5);
    const goOn = () =>
      PrefabManage.open(GameType.FKSC_Level2, { owner: this, mustCome: true }, leave);
    this.scheduleOnce(goOn, 0.5);
  }
}

export default screen({
  build: () => levelScreen('level_1', FIRST_LEVEL, GameLevel_1),
  script: GameLevel_1,
});
