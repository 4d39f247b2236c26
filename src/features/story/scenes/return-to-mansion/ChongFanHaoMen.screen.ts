import { Common5 } from '../../../../core/common5';
import { EventMgr, kpd_Event } from '../../../../core/events';
import { User } from '../../../../core/save';
import { GameType, PrefabManage } from '../../../../core/screens';
import { Component, type Node, type Script } from '../../../../engine';
import { COMEBACK_SECONDS, GameClock, MainTaskIdEnum, TaskManager } from '../../../../rules';
import { group } from '../../../../ui/build';
import { backButton, sceneHint, titleFrame, turnToAct } from '../frame';
import { spotScreen } from '../spot-scene';
import { door } from './door';
import { gate } from './gate';
import { hall } from './hall';
import { BUNDLE, HINT, TITLE } from './lines';
import { sounds } from './sounds';

/** The family's mansion: shut to the hero at first, and then the place of his bitter comeback. */
export class ChongFanHaoMen extends Component {
  override onLoad(): void {
    Common5.playMusicCustom(BUNDLE, 'sound/场景1背景');
  }

  override start(): void {
    // Opened from the address bar, it has not been told its state.
    if (this.node.children.length === 0) this.showStatusNode(2);
  }

  override onDestroy(): void {
    GameClock.isComingBack = false;
  }

  /** The opener says what the visit is: 1, mockery at the gate; 2, the comeback. */
  showStatusNode(state: 1 | 2): void {
    if (state === 1) this.#showGate();
    else this.#showComeback();
    this.node.addChildren(titleFrame(TITLE), backButton(this.exitRoom));
  }

  #showGate(): void {
    const { node, mock } = gate();
    this.node.addChild(node);
    this.run(mock());
  }

  #showComeback(): void {
    const acts = { first: door(), second: hall() };
    const hint = sceneHint(HINT);
    // The second act lies beneath the first, which fades away.
    const story = group('statusNode2', {}, [acts.second.act.node, acts.first.act.node]);
    this.node.addChildren(story, hint);
    PrefabManage.showTextTips(TITLE);
    this.run(this.#play(acts.first, acts.second, hint));
  }

  *#play(first: ReturnType<typeof door>, second: ReturnType<typeof hall>, hint: Node): Script {
    yield* first.act.placeHeads();
    PrefabManage.open(GameType.GuideMskNode, { parent: this.node }, (mask) =>
      mask.setBindNode(first.plate),
    );
    yield first.act.findClues();
    yield 3.5;

    first.act.fadeOut();
    turnToAct(hint, 1);
    yield second.act.findClues();
    GameClock.isComingBack = true;
    this.run(second.part());
    yield 5;
    this.starGame();
  }

  /** The end step. */
  starGame(): void {
    User.setIsChongFanHaoMen(true);
    User.setChongFanHaoMenTimes(COMEBACK_SECONDS);
    TaskManager.finishIfCurrent(MainTaskIdEnum.ReturnToMansion);
    EventMgr.emitEvent_custom(kpd_Event.RefreshJuQingDuiHua);
    this.exitRoom();
  }

  /** Nothing of the visit is saved: the next one starts from the beginning. */
  exitRoom = (): void => {
    Common5.playMusic('sound/背景音');
    this.node.destroy();
  };
}

export default spotScreen(BUNDLE, ChongFanHaoMen, sounds);
