import { GuideStage } from '../../../core/save';
import { GameType, PrefabManage, screen } from '../../../core/screens';
import { Button, type Node, type Script } from '../../../engine';
import { ANCIENT } from '../../../people/cast';
import { wave } from '../../../people/movements/basics';
import { person } from '../../../people/person';
import { type SceneSet, sceneSet } from '../../../props/set';
import { MainTaskIdEnum, TaskManager } from '../../../rules';
import { passGuideStep } from '../../../rules/story/progress';
import { area, moveTo } from '../shared/area';
import { controls } from '../shared/controls';
import {
  incomeBubbles,
  MapScreen,
  putBuildings,
  shownWhile,
  TRADER_SCALE,
  trader,
} from '../shared/map';
import { Portal } from '../shared/map/portal';
import { isMessageDue } from '../shared/phone-button';
import { startButton } from '../shared/start-button';
import { homeButton, isNeededAtHome } from '../shared/ways';
import { putBattlefield } from './battlefield';
import { BUILDINGS, INCOMES } from './buildings';
import { putConquest } from './conquest';
import art from './ground.pictures';
import { bringToLife } from './life';

/** The story's scenes, each with its sign where it is played. */
const SCENES: [task: number, caption: string, scene: GameType, x: number, y: number][] = [
  [MainTaskIdEnum.VisitSon, '潜入王城', GameType.FuZiJiaoLiu, 504, 516],
  [MainTaskIdEnum.ExposeGeneral, '王室秘闻', GameType.ZhuoJianXianChang, 322, 880],
  [MainTaskIdEnum.BringFallenHome, '忠魂归乡', GameType.ZhongHunGuiXiang, 322, 880],
  [MainTaskIdEnum.ExchangeForSon, '换回儿子', GameType.HuanHuiErZi, 504, 500],
  [MainTaskIdEnum.FaceWife, '宫门哗变', GameType.MuYiTianXia, 504, 516],
];

/** The royal city beyond the gate. */
class GuChangJing extends MapScreen {
  portal!: Portal;
  /** The guide's last step is saved as soon as it is shown, but stays until it is followed. */
  isPointingAtBattle = false;

  protected override refresh(): void {
    super.refresh();
    this.portal.showSlot();
    this.portal.mark.active = isNeededAtHome() || isMessageDue('WX');
  }

  *clickGuWanJuQingEvent(): Script {
    yield* this.portal.playGuWanSpine(1);
    passGuideStep(GuideStage.WayDowntown);
    moveTo(GameType.ShiQuPrefab);
    this.portal.rest();
  }
}

function storyButtons(set: SceneSet): Node[] {
  return SCENES.map(([task, caption, scene, x, y]) => {
    const open = () => PrefabManage.open(scene);
    const button = startButton(`startBtnTask${task}`, caption, open, {
      ...set.at(x, y),
      scale: 0.8,
    });
    (button.get(Button) as Button).sound = '';
    return shownWhile(button, () => TaskManager.isCurrentTask(task));
  });
}

function ancientQuarter(): Node {
  const set = sceneSet('mainNode', art.ground);
  putBuildings(set, BUILDINGS);
  putConquest(set);
  bringToLife(set);
  const battlefield = putBattlefield(set, () => {
    script.isPointingAtBattle = false;
  });
  const merchant = person('大姐大', ANCIENT.MERCHANT, { scale: TRADER_SCALE });
  set.put(trader(2, [merchant.face('left').loop(wave)]), 730, 1116);
  const portal = new Portal(() => script.run(script.clickGuWanJuQingEvent()));
  set.put(portal.node, 596, 1130);
  set.addChildren(incomeBubbles(set, INCOMES, 'yuanbao'), ...storyButtons(set));

  const root = area('GuChangJing', {
    scene: [set],
    controls: controls({ ways: [homeButton()], messenger: 'XG' }),
    above: [portal.cover],
  });
  const script: GuChangJing = root.add(GuChangJing, { portal });
  script.guideSteps = [
    { step: GuideStage.WayDowntown, task: MainTaskIdEnum.FindDragonTally, target: portal.slot },
    {
      step: GuideStage.Battlefield,
      task: MainTaskIdEnum.AttackWall,
      target: battlefield,
      whenShown() {
        passGuideStep(GuideStage.Battlefield);
        script.isPointingAtBattle = true;
      },
    },
    { task: MainTaskIdEnum.AttackWall, when: () => script.isPointingAtBattle, target: battlefield },
  ];
  return root;
}

export default screen({ build: ancientQuarter, script: GuChangJing });
