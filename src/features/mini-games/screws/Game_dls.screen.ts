import { EventMgr, kpd_Event } from '../../../core/events';
import { ui } from '../../../core/pictures';
import { OUTTYPE, ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { ExitRoom, GameType, PrefabManage, screen } from '../../../core/screens';
import { Blocker, Component, Fasten, HEIGHT, Node, type Picture } from '../../../engine';
import { type ScrewProp, NewDataManage_nls as Screws } from '../../../rules';
import { type ButtonColor, OUTLINED, picture, text, textButton } from '../../../ui/build';
import { guideMask, NewGuideScript } from '../../../ui/guide-mask';
import { DLSBase } from './board';
import art from './pictures';
import { progressPanel } from './progress-panel';
import { schoolVideo } from './videos';

/** The screw puzzle of the technical school. Each continue and each level gets a new screen. */
export class DLSGame extends Component {
  board!: DLSBase;
  panel!: ReturnType<typeof progressPanel>;
  buttons!: Record<ScrewProp, Node>;
  /** Keeps the video of the god finger that has opened the cover. */
  #keepFinger = () => {};

  override onLoad(): void {
    EventMgr.onEvent_custom(kpd_Event.DaLuosiFailExit, this.#giveUp, this);
    EventMgr.onEvent_custom(kpd_Event.DaLuosiFailContinue, this.#resort, this);
    EventMgr.onEvent_custom(kpd_Event.DaLuosiNextLevel, this.#reopen, this);
    EventMgr.onEvent_custom(kpd_Event.DLSProgress, this.refreshProgress, this);
    // Only now is the finger used up: who closes the game before that has it again.
    this.board.rack.whenCovered = () => Screws.setUses('freeJInshouzhi', 1);
    this.changeBtn();
    this.refreshProgress();
    Screws.grantCertificate();
    PrefabManage.preloadPrefabByType(GameType.Game_dlsResult);
    if (!Screws.isGuided()) return;
    const [first, ...others] = this.board.rack.fronts().slice(0, 3);
    const guide = this.node.addChild(guideMask()).get(NewGuideScript);
    guide?.setBindNode(first as Node, others);
  }

  /** With the cover still off, no screw was taken from under it. */
  override onDestroy(): void {
    if (this.board.rack.isOpen) this.#keepFinger();
  }

  refreshProgress(): void {
    const { muBiaoQu_cellData: made } = Screws.getGameProgressData();
    this.panel.show(Screws.getCurGuanQiaConfig(), made.length);
  }

  /** A prop's button says that it is free, or that it plays a video. */
  changeBtn(): void {
    const { isOpen } = this.board.rack;
    for (const [prop, button] of Object.entries(this.buttons)) {
      const isInUse = isOpen && prop === 'freeJInshouzhi';
      const isFree = !isInUse && Screws.isFree(prop as ScrewProp);
      button.child('node1').active = !isFree;
      button.child('node2').active = isFree;
    }
  }

  /** While the cover is off, it only says again what that is for. */
  shouzhiClick(): void {
    const { rack } = this.board;
    if (rack.isOpen && !Screws.isWon()) {
      this.board.liftCover();
      return;
    }
    this.#use('freeJInshouzhi', '神指', (keep) => {
      if (rack.isOpen || Screws.getIsFaZhiQuFull()) return keep();
      this.#keepFinger = keep;
      this.board.liftCover();
    });
  }

  paixuClick(): void {
    this.#use('freePaixu', '重排', () => {
      Screws.setUses('freePaixu', 1);
      this.#resort();
    });
  }

  #use(prop: ScrewProp, name: string, effect: (keep: () => void) => void): void {
    if (Screws.isWon()) {
      PrefabManage.showTextTips('当前关卡已经完成，等待下一关');
    } else if (Screws.isFree(prop)) {
      effect(() => {});
      this.changeBtn();
    } else {
      schoolVideo(name, (keep) => (this.destroyed || Screws.isWon() ? keep() : effect(keep)));
    }
  }

  #giveUp(): void {
    ZaVuDurizo.OUTReport(OUTTYPE.SHIBAI, '打螺丝');
    Screws.failGameRestart();
    this.node.destroy();
  }

  #resort(): void {
    Screws.failGameContinue();
    this.#reopen();
  }

  /** This screen stays until the new one is there, so that the map doesn't flash through. */
  #reopen(): void {
    if (this.destroyed) return;
    PrefabManage.open(GameType.Game_dls, { whenOver: () => this.node.destroy() });
  }
}

function propButton(name: string, icon: Picture, colour: ButtonColor, x: number, use: () => void) {
  const button = textButton(name, name, colour, use, { x, y: -604, width: 260 });
  button.child('caption').x = 26;
  const corner = { x: 104, y: 34 };
  return button.addChildren(
    picture('icon', icon, { x: -62, y: 8 }),
    picture('node1', ui.video, corner),
    text('node2', '免费', corner, { ...OUTLINED, size: 28, color: 0xffe45c }),
  );
}

function gameDls(): Node {
  const board = DLSBase.build();
  const panel = progressPanel(Screws.getCurGuanQiaConfig());
  const buttons = {
    freeJInshouzhi: propButton('神指', art.finger, 'blue', -146, () => script.shouzhiClick()),
    freePaixu: propButton('重排', art.shuffle, 'green', 146, () => script.paixuClick()),
  };
  const root = new Node('game_dls')
    .set({ width: 1000, height: HEIGHT, opaque: true })
    .with(Blocker)
    .addChildren(
      board.node,
      panel.node.set({ x: 54 }).with(Fasten, { top: 22 }),
      ...Object.values(buttons),
      picture('exitRoom', ui.back).with(Fasten, { left: 14, top: 46 }).with(ExitRoom),
    );
  const script = root.add(DLSGame, { board, panel, buttons });
  return root;
}

export default screen({ build: gameDls, script: DLSGame });
