/*
 * Assembles the town screen: the painted ground with its buildings, trader and income bubbles, the
 * buttons, and the conversations laid above them. town() builds the nodes and passes some of them
 * on as targets of the guide, which the CityPrefab script runs. The script adds two events to what
 * it inherits from ModernMap.
 */
import { EventMgr, kpd_Event } from '../../../core/events';
import { GuideStage } from '../../../core/save';
import { GameType, screen } from '../../../core/screens';
import type { Node } from '../../../engine';
import { sceneSet } from '../../../props/set';
import { Good } from '../../../rules/good';
import { MainTaskIdEnum } from '../../../rules/story/task-ids';
import { area } from '../shared/area';
import { controls, diaryButton, extras, welfareButton } from '../shared/controls';
import { nightfall } from '../shared/daylight';
import { busButton, hasOrder, incomeBubbles, ModernMap, putBuildings } from '../shared/map';
import { storyBubble } from '../shared/story-bubble';
import { callingHomeButton } from '../shared/ways';
import { BUILDINGS, INCOMES } from './buildings';
import art from './ground.pictures';
import { bringToLife } from './life';
import { fireworks, townTrader } from './square';

class CityPrefab extends ModernMap {
  override start(): void {
    super.start();
    // A change of the dealer's orders leads to hearLetters, and the closing of a layer to the next
    // look at the guide.
    EventMgr.onEvent_custom(kpd_Event.updateDaoYe, this.hearLetters, this);
    EventMgr.onEvent_custom(kpd_Event.ExitCurLayerEvent, this.guideStep, this);
  }

  /** The guide has just let the player go to the trader, and must not point at her again. */
  protected override showNews(): void {
    this.refresh();
    this.hearLetters();
  }
}

/**
 * The order matters: the buildings must be in the set before the guide can find "lajitong" in it.
 * The trader and the home button are kept in variables because each is used again below, and the
 * guide has to point at the very nodes on the screen.
 */
function town(): Node {
  const set = sceneSet('mainNode', art.ground);
  putBuildings(set, BUILDINGS);
  bringToLife(set);
  const trader = set.put(townTrader(set), 502, 632);
  set.put(fireworks(), 502, 646);
  nightfall(set);
  set.addChild(incomeBubbles(set, INCOMES));
  const home = callingHomeButton();
  // Both story bubbles speak from the trader, but they list different conversations, so at most
  // one is active for the current story index. The guide steps to the trader also wait for
  // hasOrder, since trader() shows nobody without an order.
  return area('CityPrefab', {
    scene: [set, extras([diaryButton(), welfareButton()])],
    controls: controls({ ways: [home, busButton(GameType.ShiQuPrefab)] }),
    above: [
      storyBubble('DH_ChuLiang', trader, ['DH_5']),
      storyBubble('DH_ChuLi', trader, ['DH_12']),
    ],
  }).with(CityPrefab, {
    // biome-ignore format: one row for each
    guideSteps: [
      { step: GuideStage.Rubbish, task: MainTaskIdEnum.RepairWindow, target: set.child('lajitong') },
      { step: GuideStage.Chicken, task: MainTaskIdEnum.HuntChicken, good: Good.Chicken, target: home },
      { step: GuideStage.FirstOrder, story: 'WX_6', when: hasOrder, target: trader },
      { step: GuideStage.SecondOrder, story: 'WX_23', when: hasOrder, target: trader },
    ],
  });
}

export default screen({ build: town, script: CityPrefab });
