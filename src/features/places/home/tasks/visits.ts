import { GameType, PrefabManage } from '../../../../core/screens';
import { MainTaskIdEnum, TaskManager } from '../../../../rules';
import { KeptScreen } from '../../shared/kept-screen';
import { startButton } from '../../shared/start-button';
import { RoomTask, START_PLACE } from './room-task';

// Tasks that the room only starts: their scenes end them.

/** Task DressWife: the wife tries on clothes, in a scene inside the room. */
export class Fitting extends RoomTask {
  readonly #start = startButton('startBtnTask515', '开始换装', () => this.#begin(), START_PLACE);
  #scene!: KeptScreen<GameType.HuanYiTask515>;

  override onLoad(): void {
    this.node.addChild(this.#start);
    this.#scene = new KeptScreen(GameType.HuanYiTask515, this.node);
  }

  check(): void {
    const isDue = TaskManager.isCurrentTask(MainTaskIdEnum.DressWife);
    if (!isDue) this.playing = undefined;
    if (!this.playing) this.#scene.hide();
    this.#start.active = isDue && !this.playing;
    this.room.hut.wife.active = !this.playing;
  }

  #begin(): void {
    this.#scene.show(() => {
      this.playing = '面试，换衣服关卡';
      this.room.redraw();
    });
  }
}

/** Task HireAssistant: the interview of the assistant, above the room. */
export class Interview extends RoomTask {
  readonly #start = startButton('startBtnTask522', '俘获助理', () => this.#begin(), START_PLACE);

  override onLoad(): void {
    this.node.addChild(this.#start);
  }

  check(): void {
    this.#start.active = TaskManager.isCurrentTask(MainTaskIdEnum.HireAssistant);
  }

  #begin(): void {
    PrefabManage.open(GameType.FuHuoQiLan, { owner: this });
  }
}
