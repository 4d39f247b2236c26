/*
 * Builds the downtown map and runs what happens when the player uses the jade at the portal. A tap
 * goes through clickGuWanJuQingEvent, which starts a script; the script picks a scene by the
 * current task and the saved stage of the gate, plays the portal and then opens the next screen.
 * The one exception is the forged map, which explodes and moves the stage on by itself.
 */
import { Common5 } from '../../../core/common5';
import { GateStage, GuideStage, User } from '../../../core/save';
import { GameType, PrefabManage, screen } from '../../../core/screens';
import { type Node, type Script, tween } from '../../../engine';
import { smoke } from '../../../props/effects/clouds';
import { impact } from '../../../props/effects/stars';
import { sceneSet } from '../../../props/set';
import { BagManager, Good, MainTaskIdEnum, TaskManager } from '../../../rules';
import { passGuideStep } from '../../../rules/story/progress';
import { area } from '../shared/area';
import { controls } from '../shared/controls';
import { nightfall } from '../shared/daylight';
import { busButton, ModernMap, passesGate, putBuildings } from '../shared/map';
import { Portal } from '../shared/map/portal';
import { isMessageDue } from '../shared/phone-button';
import { callingHomeButton } from '../shared/ways';
import { BUILDINGS } from './buildings';
import art from './ground.pictures';
import { bringToLife } from './life';

const EXPLOSION_SECONDS = 2;

class ShiQuPrefab extends ModernMap {
  portal!: Portal;

  protected override refresh(): void {
    super.refresh();
    this.portal.showSlot();
    this.portal.mark.active = isMessageDue('XG');
  }

  clickGuWanJuQingEvent(): void {
    // Both guide steps point at the same slot, so a tap reports both. They stand before the gate
    // check and so are reported even when the gate refuses.
    passGuideStep(GuideStage.Jade);
    passGuideStep(GuideStage.DragonTally);
    if (passesGate(GameType.HuXinGongYuan)) this.run(this.#useJade());
  }

  *#useJade(): Script {
    const { portal } = this;
    const stage = User.getGuWanShiChangIndex();
    // The task is asked first and wins over whatever stage is saved. In a stage without a branch,
    // nothing plays and the portal just goes to rest.
    if (TaskManager.isCurrentTask(MainTaskIdEnum.SeeWifeOff)) {
      yield* portal.playGuWanSpine(0);
      PrefabManage.open(GameType.WenRouYiJi);
    } else if (stage === GateStage.ForgedMap) {
      yield* portal.playGuWanSpine(0);
      yield* this.#explode();
    } else if (stage === GateStage.Identity || stage === GateStage.OldEnd) {
      yield* portal.playGuWanSpine(0);
      // Downtown stays beneath the new screen until that screen calls back, and is destroyed only
      // then.
      PrefabManage.open(GameType.ZhaoChuShenFen, {}, (scene) =>
        scene.initView(() => this.node.destroy()),
      );
    } else if (stage === GateStage.Open) {
      yield* portal.playGuWanSpine(1);
      PrefabManage.open(GameType.GuChangJing);
    }
    portal.rest();
  }

  /** The forged map doesn't bear the gate's power. Meanwhile the player may go elsewhere. */
  *#explode(): Script {
    const { cover, jade, node } = this.portal;
    // The cover has to go before the wait, or the map would stay blocked for the whole explosion.
    cover.active = false;
    const burst = { x: 0, y: 104 };
    Common5.playEffect('sound/玉佩爆炸');
    tween(jade.set({ ...burst, active: true }))
      .to(0.1, { scale: 2 })
      .call(() => {
        jade.active = false;
        smoke(node, { ...burst, colour: '#8a8498', scale: 1.3, silent: true });
        smoke(node, { ...burst, colour: '#6fcf9f', scale: 0.8, silent: true });
        impact(node, { ...burst, scale: 1.6 });
      })
      .start();
    // The tween runs beside this script and needs only 0.1 seconds to reach the burst; the wait
    // leaves time for the smoke. The stage, the bag and the task change together after it, so
    // until then the save still holds the forged map.
    yield EXPLOSION_SECONDS;
    User.setGuWanShiChangIndex(GateStage.Quiet);
    BagManager.subBagList(Good.ForgedMap);
    TaskManager.finishIfCurrent(MainTaskIdEnum.TryForgedMap);
  }
}

function downtown(): Node {
  const set = sceneSet('mainNode', art.ground);
  putBuildings(set, BUILDINGS);
  bringToLife(set);
  nightfall(set);
  // The portal must exist before the script, which receives it, yet its click handler needs the
  // script. That works because the handler reads the variable only when tapped; if the portal
  // called it while being built, it would throw.
  const portal = new Portal(
    () => script.clickGuWanJuQingEvent(),
    () => User.getGuWanShiChangIndex() !== GateStage.Quiet,
  );
  set.put(portal.node, 690, 1126);
  const root = area('ShiQuPrefab', {
    scene: [set],
    controls: controls({
      ways: [callingHomeButton(), busButton(GameType.CityPrefab)],
      hasNotebook: false,
    }),
    above: [portal.cover],
  });
  const script = root.add(ShiQuPrefab, {
    portal,
    guideSteps: [
      { step: GuideStage.Jade, task: MainTaskIdEnum.SeeWifeOff, target: portal.slot },
      { step: GuideStage.DragonTally, good: Good.DragonTally, target: portal.slot },
    ],
  });
  return root;
}

export default screen({ build: downtown, script: ShiQuPrefab });
