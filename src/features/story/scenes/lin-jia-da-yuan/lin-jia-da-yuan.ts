import { GameType } from '../../../../core/base/game-type';
import { Common5 } from '../../../../core/common5';
import { kpd_Event } from '../../../../core/events/event-enum';
import { EventMgr } from '../../../../core/events/event-mgr';
import { User } from '../../../../core/save/user';
import { PrefabManage } from '../../../../core/screens/prefab-manage';
import { Component, type Node, Skeleton, tween } from '../../../../engine';
import { ChaDianListScript2 } from '../../../../kit/clues/clue-strip';
import { HeadNodeList2 } from '../../../../kit/clues/head-list';
import { showQiPao } from '../../../../ui/speech-bubble';
import { showDialogStr } from '../../../../ui/typewriter';
import { BUNDLE, CLUES, ENDING, HEADS } from './script';

/** What the player does in the current act. */
enum Stage {
  Waiting = 0,
  Silhouettes = 1,
  Clues = 2,
}

const SLAP_TIME = 2.5;
const CUT_TIME = 1.46;

/** The first scene of a new player: in two acts the hero is driven out of his wife's family. */
export class LinJiaDaYuan extends Component {
  /** The two acts, in order. */
  layerNode!: Node[];
  /** The figures of each act, in the order of the heads. */
  yingziTarget1!: Node[];
  yingziTarget2!: Node[];
  /** Holds the figures of act 1 by their names. */
  renYingShowList!: Node;
  curLayerIndex = 0;
  curSchedule = Stage.Waiting;
  /** Heads placed in the current act. */
  yingziNum = 0;
  isClickShouShangTui = false;
  maskGuideNode: Node | undefined;
  /** Spots found so far. A spot that reports twice still counts once. */
  readonly #found = new Set<string>();
  /** Lines spoken in the current act. */
  readonly #spoken = new Set<number>();
  #clothesCut = false;

  override start(): void {
    PrefabManage.showTextTips('找出豪门赘婿被羞辱的过程');
    Common5.playMusicCustom(BUNDLE, 'sound/场景1背景');
    EventMgr.onEvent_custom(kpd_Event.touchMoveCheck, this.#headPlaced, this);
    const spotTouched = ({ targetNode }: { targetNode: Node }) => this.#touched(targetNode.name);
    EventMgr.onEvent_custom(kpd_Event.NormalTouchEndCheck, spotTouched, this);
    EventMgr.onEvent_custom(kpd_Event.NormalTouchMoveCheck, spotTouched, this);
    this.refreshYingzi();
  }

  override onDestroy(): void {
    this.maskGuideNode?.destroy();
  }

  get #layer(): Node {
    return this.layerNode[this.curLayerIndex] as Node;
  }

  /** The silhouette stage of the current act. */
  refreshYingzi(): void {
    const layer = this.#layer;
    const heads = HEADS[this.curLayerIndex] ?? [];
    const figures = this.curLayerIndex === 0 ? this.yingziTarget1 : this.yingziTarget2;
    layer.child('chadianTouchList').active = false;
    for (const figure of figures) figure.active = false;
    const strip = layer.child('HeadNodeList');
    strip.active = true;
    strip.get(HeadNodeList2)?.setHeadData(heads, layer.child('renyingList'), figures);
    this.curSchedule = Stage.Silhouettes;
  }

  /** The clue stage of the current act. */
  refreshChadian(): void {
    const layer = this.#layer;
    layer.active = true;
    layer.child('HeadNodeList').active = false;
    const strip = layer.child('chadianIconList');
    strip.active = true;
    layer.child('chadianTouchList').active = true;
    strip.get(ChaDianListScript2)?.setChaDianData(CLUES[this.curLayerIndex]?.chadianIconList ?? []);
    this.curSchedule = Stage.Clues;
  }

  #headPlaced = (): void => {
    this.#layer.child('手指箭头').active = false;
    if (this.curSchedule !== Stage.Silhouettes) return;
    this.yingziNum++;
    if (this.yingziNum < (HEADS[this.curLayerIndex]?.length ?? 0)) return;
    this.yingziNum = 0;
    this.refreshChadian();
    if (this.curLayerIndex > 0) return;
    Common5.ReportDY('inLevel', '林家大院1_黑影拖拽-林家大院1');
    this.#guideToPhone();
  };

  /** Nothing but the phone can be touched until it was. */
  #guideToPhone(): void {
    const phone = this.#layer.child('chadianTouchList').child('shouJi');
    PrefabManage.open(GameType.GuideMskNode, { owner: this }, (mask) => {
      this.maskGuideNode = mask.node;
      mask.setBindNode(phone);
    });
  }

  #touched(spot: string): void {
    const react = this.#spots[spot];
    if (!react || this.#found.has(spot)) return;
    this.#found.add(spot);
    const foundAll = (...spots: string[]) =>
      spots.includes(spot) && spots.every((one) => this.#found.has(one));
    // Silence first: the last line is still heard.
    if (foundAll('beiXin', 'kuLian2', 'diXiLian')) this.#end();
    react();
    if (foundAll('shouShangTui', '丈母娘手机放大', 'kuLian')) this.#offerScissors();
  }

  readonly #spots: Record<string, () => void> = {
    shouShangTui: () => {
      this.isClickShouShangTui = true;
      this.#legHand.active = false;
      this.gameChaDianStep(0);
    },
    shouJi: () => {
      const mother = this.#figure('丈母娘');
      mother?.play('小丈母娘', false, () => mother.play('丈母娘', true));
    },
    丈母娘手机放大: () => this.#slap(),
    kuLian: () => this.gameChaDianStep(2),
    jianDao: () => this.#cutClothes(),
    beiXin: () => this.gameChaDianStep(0),
    kuLian2: () => this.gameChaDianStep(1),
    diXiLian: () => this.gameChaDianStep(2),
  };

  get #legHand(): Node {
    return (this.layerNode[0] as Node).child('手指箭头2');
  }

  /** The hero's own figure shows who hits him: the mother-in-law's steps aside meanwhile. */
  #slap(): void {
    Common5.ReportDY('inLevel', '林家大院1_第1茬点-林家大院1');
    const mother = this.renYingShowList.child('丈母娘');
    mother.active = false;
    this.#figure('男主')?.play('扇巴掌2');
    Common5.playEffectCustom(BUNDLE, 'sound/耳光');
    this.scheduleOnce(() => {
      mother.active = true;
      if (!this.#clothesCut) this.#figure('男主')?.play('男主蹲下呼吸', true);
      this.gameChaDianStep(1);
      if (!this.isClickShouShangTui) this.#legHand.active = true;
    }, SLAP_TIME);
  }

  #offerScissors(): void {
    (this.layerNode[0] as Node).child('chadianTouchList').child('jianDao').active = true;
    this.#figure('小舅子')?.play('小舅子拿剪刀', true);
  }

  #cutClothes(): void {
    this.#clothesCut = true;
    const brother = this.renYingShowList.child('小舅子');
    brother.active = false;
    this.renYingShowList.child('丈母娘').active = true;
    this.#figure('男主')?.play('剪衣服');
    this.scheduleOnce(() => {
      Common5.ReportDY('inLevel', '林家大院1_所有茬点-林家大院1');
      brother.active = true;
      this.#figure('小舅子')?.play('小舅子', true);
      this.#figure('男主')?.play('男主蹲下呼吸无衣服', true);
      this.gameChaDianStep(3);
    }, CUT_TIME);
  }

  /** A figure of act 1. */
  #figure(name: string): Skeleton | undefined {
    return this.renYingShowList.child(name).get(Skeleton);
  }

  /** A clue is found: its cell is uncovered, its line spoken. The last line ends the act. */
  gameChaDianStep(index: number): void {
    EventMgr.emitEvent_custom(kpd_Event.touchChaDianCheck, { touchIndex: index });
    const lines = CLUES[this.curLayerIndex]?.chadianLog ?? [];
    showQiPao(BUNDLE, this.#layer.child('qiPao'), lines[index]);
    if (this.curSchedule !== Stage.Clues) return;
    this.#spoken.add(index);
    if (this.#spoken.size < lines.length) return;
    this.#spoken.clear();
    if (this.curLayerIndex === 0) this.#changeAct();
  }

  #changeAct(): void {
    this.curLayerIndex = 1;
    const [first, second] = this.layerNode as [Node, Node];
    const hideFirst = () => first.set({ active: false });
    tween(first).delay(3).to(1, { opacity: 0 }).call(hideFirst).start();
    this.scheduleOnce(() => {
      // While it fades, nothing of the first act reacts any more.
      for (const name of ['chadianTouchList', 'chadianIconList']) first.child(name).active = false;
      second.active = true;
      this.refreshYingzi();
      Common5.playMusicCustom(BUNDLE, 'sound/第二幕背景');
      Common5.ReportDY('inLevel', '林家大院场景2-进入');
    }, 3);
  }

  #end(): void {
    Common5.stopMusic();
    const card = this.node.child('layer3');
    card.set({ opacity: 0, active: true });
    this.node.child('juQingTipNode').active = false;
    tween(card)
      .delay(2.5)
      .to(0.5, { opacity: 255 })
      .call(() => {
        showDialogStr(ENDING, card.child('str'), () => this.scheduleOnce(this.starGame, 1));
      })
      .start();
  }

  /** The end step; the back button comes here at any moment. */
  starGame = (): void => {
    if (User.getFirstStepIndex() === 0) User.setFirstStepIndex(1);
    // The scene stays until the room is there. Should it not load, the player can try again.
    PrefabManage.open(GameType.MyRoom, { owner: this }, () => {
      this.node.destroy();
      PrefabManage.loadPrefabByType(GameType.JiShiBen);
    });
  };
}
