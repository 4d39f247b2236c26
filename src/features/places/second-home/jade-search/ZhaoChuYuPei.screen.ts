/*
 * Frames the search for the map in the parlour wall with a title, a start sign and the award. At
 * first a cover lies over the scene and blocks it; the start sign removes the cover and sets the
 * clue act going. Tapping the map that the act uncovers opens the award, and its callback finishes
 * the task and closes the screen.
 */
import { ui } from '../../../../core/pictures';
import { GameType, PrefabManage, screen } from '../../../../core/screens';
import { Blocker, Button, Component, HEIGHT } from '../../../../engine';
import { Good, MainTaskIdEnum, TaskManager } from '../../../../rules';
import { group, OUTLINED, picture, text } from '../../../../ui/build';
import { numbered } from '../../../../ui/numbered';
import { placeScreen } from '../../../../ui/place-screen';
import { sceneHint, titleFrame } from '../../../story';
import { startButton } from '../../shared/start-button';
import { wall } from './wall';

const TITLE = '找出皇玉藏宝图';
const HINT = {
  tipIndex: 8,
  text: numbered([
    '向下滑动果盘下的抽屉，找到水果刀',
    '把水果刀拖到墙上的裂纹处',
    '点击墙里的藏宝图',
  ]),
};

/** Task FindTrueMap: the true map is walled up in the hero's own parlour. */
class ZhaoChuYuPei extends Component {
  readonly #wall = wall();

  override onLoad(): void {
    const { act, map } = this.#wall;
    const start = startButton('startBtnTask505', '开始寻找', () => this.onStartTaskClick(), {
      y: -530,
    });
    const cover = group('maskNode', { width: 1000, height: HEIGHT }, [
      picture('shade', ui.white, { width: 1000, height: HEIGHT, tint: 0x0c1030, opacity: 90 }),
      text('title', TITLE, { y: 390 }, { ...OUTLINED, size: 56, outlineWidth: 6 }),
      start.set({ active: true }),
    ]);
    // The act is in place from the start, but the Blocker on the cover keeps touches from it until
    // the cover is switched off.
    this.node.child('stage').addChildren(act.node.set({ active: true }), cover.with(Blocker));
    map.add(Button, { handler: () => this.#takeMap() });
  }

  /** From here on the only way out is the map. */
  onStartTaskClick(): void {
    const stage = this.node.child('stage');
    // Every child beside the stage is switched off, the exit button among them.
    for (const child of this.node.children) child.active = child === stage;
    stage.child('maskNode').active = false;
    stage.addChildren(titleFrame(TITLE), sceneHint(HINT));
    this.#wall.act.findClues();
  }

  #takeMap(): void {
    const { act } = this.#wall;
    // Locked while the award is on its way, so that nothing in the scene can be played meanwhile.
    // If the award doesn't come, whenMissed unlocks it and the map can be tapped again.
    act.locked = true;
    const whenMissed = () => {
      act.locked = false;
    };
    PrefabManage.open(GameType.GetAward, { owner: this, whenMissed }, (award) =>
      award.initView([{ goodId: Good.TrueMap, goodNum: 1 }], () => {
        // The task is finished before the screen goes, and only if it is still the current one.
        TaskManager.finishIfCurrent(MainTaskIdEnum.FindTrueMap);
        this.node.destroy();
      }),
    );
  }
}

const build = () => placeScreen('ZhaoChuYuPei', group('stage', {})).with(ZhaoChuYuPei);

export default screen({ build, script: ZhaoChuYuPei });
