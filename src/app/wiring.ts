import { wires } from '../core/base/wires';
import { kpd_Event } from '../core/events/event-enum';
import { EventMgr } from '../core/events/event-mgr';
import { User } from '../core/save/user';
import { guard } from '../engine/guard';
import { enterMainScene, type MainScene, openMainScene, preloadHome } from './main-scene';
import { type Rules, whenRulesCome, withRules } from './with-rules';

// Joins the floors: the calls that go upward, and the order in which the rules take their turns.
// A rule that has to do with time gets a line in one of the three lists.

type Step = (rules: Rules, scene: MainScene) => void;

/** When the main scene opens, before any screen that needs the rules. Managers set up here. */
const AT_OPENING: Step[] = [({ TaskManager }) => TaskManager.checkIsFinish563(User.getUserIQ())];

/** Once a second, unless a video plays. Business timers, income and countdowns follow the clock. */
const EVERY_SECOND: Step[] = [
  ({ GameClock }) => GameClock.coolDownSaving(),
  (rules, scene) => {
    if (rules.GameClock.tick()) run(AT_MIDNIGHT, rules, scene);
  },
];

/** Prices change between the new day and its event: the day displays add days of their own. */
const AT_MIDNIGHT: Step[] = [
  (_, scene) => scene.endDay(),
  ({ GameClock }) => GameClock.nextDay(),
  () => EventMgr.emitEvent_custom(kpd_Event.addDay),
  ({ TaskManager }) => TaskManager.checkIsTaskFail(User.getDay()),
];

/** A step that throws must not stop the others. */
function run(steps: Step[], rules: Rules, scene: MainScene): void {
  for (const step of steps) guard(() => step(rules, scene));
}

/** What happens in the first scene is made up for when the rules come. */
const runInTurn = (steps: Step[]) => (scene: MainScene) =>
  whenRulesCome((rules) => run(steps, rules, scene), scene);

Object.assign(wires, {
  enterMainScene,
  reopenMainScene: openMainScene,
  preloadHome,
  sceneOpened: runInTurn(AT_OPENING),
  secondPassed: runInTurn(EVERY_SECOND),
  iqRaised: (iq) => withRules(({ TaskManager }) => TaskManager.checkIsFinish563(iq)),
} satisfies typeof wires);
