import { Common5 } from '../../../../core/common5';
import { GuideStage, User } from '../../../../core/save';
import { GameType, PrefabManage, screen } from '../../../../core/screens';
import { Blocker, Component, HEIGHT, Node, type Script, stage } from '../../../../engine';
import { sounds as mixer } from '../../../../engine/sound';
import { backButton, sceneHint, titleFrame, turnToAct } from '../frame';
import { door } from './door';
import { hall } from './hall';
import { BUNDLE, HINT, TITLE } from './lines';
import { oldHouse } from './old-house';
import { sounds } from './sounds';

/** The first scene of a new player: in two acts the hero is driven out of his wife's family. */
export class LinJiaDaYuan extends Component {
  readonly #hall = hall();
  readonly #door = door();
  readonly #card = oldHouse();
  readonly #title = titleFrame(TITLE);
  readonly #hint = sceneHint(HINT);

  override onLoad(): void {
    // The second act lies beneath the first, which fades away.
    this.node.addChildren(this.#door.node, this.#hall.act.node, this.#title, this.#hint);
    this.node.addChildren(this.#card.node, backButton(this.starGame));
    this.run(this.#play());
  }

  *#play(): Script {
    const { act: first, phone } = this.#hall;
    const second = this.#door;
    PrefabManage.showTextTips(TITLE);
    Common5.playMusicCustom(BUNDLE, 'sound/场景1背景');
    yield* first.placeHeads();
    Common5.ReportDY('inLevel', '林家大院1_黑影拖拽-林家大院1');
    this.#guideTo(phone);
    yield first.findClues();
    yield 3;

    first.fadeOut();
    turnToAct(this.#hint, 1);
    Common5.playMusicCustom(BUNDLE, 'sound/第二幕背景');
    Common5.ReportDY('inLevel', '林家大院场景2-进入');
    yield* second.placeHeads();
    yield second.findClues();

    // Only the music: the last line is still being spoken.
    mixer.stopMusic();
    this.#hint.active = false;
    yield* this.#card.tell();
    this.starGame();
  }

  /** Nothing else can be touched until the spot was. Inside the scene, it stays beneath a hint. */
  #guideTo(spot: Node): void {
    PrefabManage.open(GameType.GuideMskNode, { parent: this.node }, (mask) =>
      mask.setBindNode(spot),
    );
  }

  /** The end step; the back button comes here at any moment. */
  starGame = (): void => {
    if (User.getFirstStepIndex() === GuideStage.FirstScene) {
      User.setFirstStepIndex(GuideStage.Cleaning);
    }
    // The scene stands still until the room is there. Should it not load, the player can try again.
    stage.pause(this.node);
    const whenOver = () => stage.resume(this.node);
    PrefabManage.open(GameType.MyRoom, { owner: this, whenOver }, () => {
      this.node.destroy();
      PrefabManage.loadPrefabByType(GameType.JiShiBen);
    });
  };
}

const build = () =>
  new Node('LinJiaDaYuan').set({ width: 1000, height: HEIGHT }).with(Blocker).with(LinJiaDaYuan);

export default screen({ build, script: LinJiaDaYuan, sounds });
