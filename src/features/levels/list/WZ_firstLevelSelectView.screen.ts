import { covers } from '../../../../build/covers';
import { GameType } from '../../../core/base/game-type';
import { Common5 } from '../../../core/common5';
import { things, ui } from '../../../core/pictures';
import { ExitRoom } from '../../../core/screens/exit-room';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { screen } from '../../../core/screens/screen';
import { Blocker, Component, Fasten, HEIGHT, type Node, stage } from '../../../engine';
import { TaskManager } from '../../../rules';
import { group, picture, text } from '../../../ui/build';
import { currencyBar } from '../../../ui/currency-bar';
import { WHITE } from './level-card';
import { levelPages } from './level-pages';
import art from './pictures';
import { progressStrip } from './progress-strip';

/** The list of levels. It stays open under the shell while one is played. */
export class FirstLevelSelectView2 extends Component {
  /** All but the bar at the top. */
  body!: Node;

  override onLoad(): void {
    stage.followSize(this);
    PrefabManage.preloadPrefabByType(GameType.WZ_GameMain);
  }

  /** The list needs the whole height, so it gives way to what the platform lays over the top. */
  onResize(): void {
    this.body.set({ y: -stage.coveredTop / 2, scale: 1 - stage.coveredTop / HEIGHT });
  }

  override onDestroy(): void {
    Common5.selectGameInfo = null;
    TaskManager.checkIsMainTask520Finish();
  }
}

function firstLevelSelectView(): Node {
  const body = group('body', {}, [
    picture('classroom', art.classroom),
    progressStrip(462),
    levelPages().set({ y: -75 }),
    picture('brain', things.brain, { x: -136, y: -634, scale: 0.6 }),
    text('promise', '每过1关智商+1', { x: 24, y: -634 }, { ...WHITE, size: 34 }),
  ]);
  return group('firstLevelSelectView', { width: 1000, height: HEIGHT, opaque: true }, [
    picture('wall', ui.white, { width: 1000, height: HEIGHT, tint: 0xf3dcae }),
    body,
    currencyBar(),
    picture('exitRoom', ui.close).with(Fasten, { right: 12, top: 14 }).with(ExitRoom),
  ])
    .with(Blocker)
    .with(FirstLevelSelectView2, { body });
}

// Of the screens that ship, only this one imports the covers: what two import goes into the main package.
export default screen({
  build: firstLevelSelectView,
  script: FirstLevelSelectView2,
  pictures: covers,
});
