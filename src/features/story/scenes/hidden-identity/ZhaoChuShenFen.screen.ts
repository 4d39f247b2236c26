import { EventMgr, kpd_Event } from '../../../../core/events';
import { GateStage, User } from '../../../../core/save';
import { GameType, PrefabManage } from '../../../../core/screens';
import type { Script } from '../../../../engine';
import { MainTaskIdEnum, TaskManager } from '../../../../rules';
import { dialogue, soundBank } from '../../../../sound';
import { backButton } from '../frame';
import { SpotScene, spotScreen } from '../spot-scene';
import { homage } from './homage';
import { HINT, LINES } from './lines';

/** The hero learns that he is the prince, and goes through the gate. */
class ZhaoChuShenFen extends SpotScene {
  readonly task = MainTaskIdEnum.LearnIdentity;
  readonly title = '找出顾嘉真实身份';
  readonly hint = HINT;
  readonly stage = homage();
  exitCallFunc: (() => void) | undefined;
  #isLeaving = false;

  override onLoad(): void {
    super.onLoad();
    this.node.addChild(backButton(this.exitRoom));
    PrefabManage.preloadPrefabByType(GameType.GuChangJing);
  }

  /** `exit` runs as the scene closes. */
  initView(exit: () => void): void {
    this.exitCallFunc = exit;
  }

  protected override *search(): Script {
    const { act, jade, offerJade } = this.stage;
    yield* super.search();
    yield 1;
    offerJade();
    yield act.touched(jade);
  }

  *ending(): Script {
    const { hero, elder, sister, merchant, hail, flyIntoPortal } = this.stage;
    if (TaskManager.isCurrentTask(this.task)) {
      User.setGuWanShiChangIndex(GateStage.Open);
      TaskManager.finishCurMainTask(this.task);
      EventMgr.emitEvent_custom(kpd_Event.RefreshJuQingDuiHua);
    }
    hail();
    yield 3;
    for (const traveller of [hero, elder, sister, merchant]) {
      flyIntoPortal(traveller);
      yield 1;
    }
    this.exitRoom();
  }

  /** The scene stays until the ancient quarter is there. Should it not load, the player can try again. */
  exitRoom = (): void => {
    if (this.#isLeaving) return;
    this.#isLeaving = true;
    const whenMissed = () => {
      this.#isLeaving = false;
    };
    PrefabManage.open(GameType.GuChangJing, { owner: this, whenMissed }, () => {
      this.exitCallFunc?.();
      this.node.destroy();
    });
  };
}

const sounds = soundBank(
  dialogue(['man', 'old-man', 'dry-woman', 'loud-girl'], Object.values(LINES)),
);

export default spotScreen('ZhaoChuShenFen', ZhaoChuShenFen, sounds);
