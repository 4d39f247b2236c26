import { layer } from '../../../core/base/layers';
import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { User } from '../../../core/save';
import { GameBase, GameType, PrefabManage } from '../../../core/screens';
import { Blocker, Component, HEIGHT, Node } from '../../../engine';
import { TaskManager } from '../../../rules';
import { type GuideStep, isDue } from './guide';
import { KeptScreen } from './kept-screen';

/** The script of a room or a map: a screen that the player stays in, and opens others from. */
export abstract class Area extends Component {
  /** The first row that is due gets the guide. */
  guideSteps: readonly GuideStep[] = [];
  /** Whether a scene is played in the area, which the guide leaves in the light. */
  protected isPerforming = false;
  #guide!: KeptScreen<GameType.GuideMskNode>;

  /** Draws what the save record says: at the start, and whenever the story has moved. */
  protected abstract refresh(): void;

  override start(): void {
    this.#guide = new KeptScreen(GameType.GuideMskNode, this.node.child('guide'));
    TaskManager.checkIsMainTask520Finish();
    EventMgr.onEvent_custom(kpd_Event.RefreshJuQingDuiHua, this.redraw, this);
    this.redraw();
  }

  redraw(): void {
    this.refresh();
    this.guideStep();
  }

  guideStep(): void {
    const step = this.guideSteps.find(isDue);
    if (!step) {
      this.#guide.hide();
      return;
    }
    this.#guide.show((mask) => {
      step.whenShown?.();
      mask.isWatching = () => this.isPerforming;
      mask.setBindNode(step.target);
    });
  }

  /** One of the controls. */
  button(name: string): Node {
    return this.node.child('controls').child(name);
  }

  /** Bars and buttons make way while a task is played in the area itself. */
  setCommonBtnShow(shown: boolean): void {
    this.node.child('controls').active = shown;
  }
}

/** A map reports the player's stay, plays the common music, and follows contracts and the dealer. */
export abstract class MapArea extends Area {
  override onLoad(): void {
    if (!this.node.get(GameBase)) this.node.add(GameBase);
  }

  override start(): void {
    Common5.playMusic('sound/背景音');
    super.start();
    EventMgr.onEvent_custom(kpd_Event.RefreshUnLockGame, this.showNews, this);
    EventMgr.onEvent_custom(kpd_Event.refreshJianZaoXinXi, this.refresh, this);
    EventMgr.onEvent_custom(kpd_Event.updateDaoYe, this.refresh, this);
  }

  /** Called when a place has opened, and when the player enters one. */
  protected showNews(): void {
    this.redraw();
  }
}

interface Layers {
  /** The picture, and all that is touched in it. */
  scene: Node[];
  /** From `controls()`. */
  controls: Node;
  /** Story bubbles, and whatever else lies above the buttons and the guide. */
  above?: Node[];
}

/**
 * The root node of a room or a map. The guide lies inside it, so that a screen which is open above
 * the area, such as a chat that has just started a task, can still be closed.
 */
export function area(name: string, { scene, controls, above = [] }: Layers): Node {
  return new Node(name)
    .set({ width: 1000, height: HEIGHT })
    .with(Blocker)
    .addChildren(...scene, controls, new Node('guide'), ...above);
}

/**
 * Moves to another area. The one that is left, and any that lay beneath it, close when the new one
 * is there: should it not load, the player can try again. What has opened above it meanwhile, such as
 * a reward, stays open above the new one.
 */
export function moveTo(type: GameType): void {
  PrefabManage.open(type, {}, (_script, arrived) => {
    const screens = layer('prefabLayer')?.children ?? [];
    const left = screens.filter((root) => root !== arrived && root.get(Area));
    const [top] = left.slice(-1);
    if (top) arrived.siblingIndex = top.siblingIndex + 1;
    for (const root of left) root.destroy();
  });
}

export function goHome(): void {
  moveTo(User.getIsChongFanHaoMen() ? GameType.NewRoom : GameType.MyRoom);
}
