import { wires } from '../core/base/wires';
import { EventMgr, kpd_Event } from '../core/events';
import { User } from '../core/save';
import { guard } from '../engine/guard';
import { GameClock } from '../rules/game-clock';
import { enterMainScene, type MainScene, preloadHome, reopenMainScene } from './main-scene';
import { type RuleCall, whenRulesCome, withRules } from './with-rules';

// Joins the floors: the calls that go upward, and the order in which the rules take their turns.
// A rule that has to do with time gets a line in one of the three lists.

type Step = (scene: MainScene) => void;

/** When the main scene opens, before any screen that needs the rules. Managers set up here. */
const AT_OPENING: Step[] = [
  rule(({ IndustryManager }) => IndustryManager.initIndustryManager()),
  rule(({ FengWeiManager }) => FengWeiManager.initFengWeiManager()),
  rule(({ NewDataManage_nls }) => NewDataManage_nls.setStartCellData()),
  rule(({ StockManager }) => StockManager.init()),
  rule(({ repairOldSave }) => repairOldSave()),
  rule(({ Dues }) => Dues.payAll()),
  rule(({ TaskManager }) => TaskManager.checkIsFinish563(User.getUserIQ())),
];

/** Once a second, unless a video plays. Income comes before the countdowns that could lower it. */
const EVERY_SECOND: Step[] = [
  GameClock.coolDownSaving,
  (scene) => {
    if (GameClock.tick()) run(AT_MIDNIGHT, scene);
  },
  rule(({ FengWeiManager }) => FengWeiManager.zhuangxiuDaoJiShiProgress()),
  rule(({ FengWeiManager }) => FengWeiManager.updateFengWeiTime()),
  rule(({ Smelter }) => Smelter.runAutomatically()),
  rule(({ IndustryManager }) => IndustryManager.earn()),
  rule(({ updateAddShouYi }) => updateAddShouYi()),
  rule(({ Recruits }) => Recruits.countDown()),
  (scene) => {
    if (GameClock.countDownComeback()) scene.showComebackFailed();
  },
];

/** Prices change between the new day and its event: the day displays add days of their own. */
const AT_MIDNIGHT: Step[] = [
  (scene) => scene.endDay(),
  GameClock.nextDay,
  rule(({ StockManager }) => StockManager.refreshAllStocksData(User.getDay())),
  rule(({ FangChanManager }) => FangChanManager.refreshAllFangChansData(User.getDay())),
  () => EventMgr.emitEvent_custom(kpd_Event.addDay),
];

/** A step that needs the rules. Calls that come before they have loaded run when they have. */
function rule(call: RuleCall): Step {
  return (scene) => whenRulesCome(call, scene);
}

/** A step that throws must not stop the others. */
function run(steps: Step[], scene: MainScene): void {
  for (const step of steps) guard(step, undefined, scene);
}

Object.assign(wires, {
  enterMainScene,
  reopenMainScene,
  preloadHome,
  sceneOpened: (scene: MainScene) => run(AT_OPENING, scene),
  secondPassed: (scene: MainScene) => run(EVERY_SECOND, scene),
  iqRaised: (iq) => withRules(({ TaskManager }) => TaskManager.checkIsFinish563(iq)),
} satisfies typeof wires);
