import { canvas, layer } from '../core/base/layers';
import { wires } from '../core/base/wires';
import { Common5 } from '../core/common5';
import { EventMgr, kpd_Event } from '../core/events';
import { AppPlatform } from '../core/platform/app-platform';
import { askForCloudCopy } from '../core/platform/common-define';
import { platform } from '../core/platform/platform';
import { ZaVuDurizo } from '../core/reports/za-vu-durizo';
import { GuideStage, User } from '../core/save';
import { GameType, type Opening, openCanvas, PrefabManage } from '../core/screens';
import { after, bundles, Component, type Node, now, stage } from '../engine';
import type { Launch } from '../hosts/platform-api';
import { nod } from '../kit/nod';
import { GameClock } from '../rules/game-clock';
import { withRules } from './with-rules';

/** The table of the goods' icons is fetched this long after the start, in the background. */
const ICONS_DELAY_SECONDS = 1.5;

/** A closed screen leaves the memory within this time. */
const SWEEP_SECONDS = 3;

/** Sits on the canvas and ticks once a second. What a tick does is listed in wiring.ts. */
export class MainScene extends Component {
  /** A day has begun since the scene opened; only then are cloud uploads made. */
  isNewDay = false;
  /** The player has been told that the time for his comeback is over. */
  isShowCFHMFail = false;

  override onLoad(): void {
    EventMgr.onEvent_custom(kpd_Event.updateMainTask, this.#taskChanged, this);
    this.schedule(this.#tick, 1);
    this.schedule(() => stage.sweep(), SWEEP_SECONDS);
    // Nothing waits for it: a screen that shows goods fetches the icons' table anyway.
    this.scheduleOnce(() => bundles.load('GoodIcon', () => {}), ICONS_DELAY_SECONDS);
    wires.sceneOpened(this);
  }

  #tick = (): void => {
    if (!Common5.isVideoAdStopTime) wires.secondPassed(this);
  };

  #taskChanged({ taskInfo }: { taskInfo: { Id: number } }): void {
    // Deferred, so that a task which finishes as it starts opens no panel of its own.
    if (taskInfo.Id) this.scheduleOnce(this.#showTask);
  }

  #showTask = (): void => this.#openOnTop(GameType.TaskInfoNode);

  showComebackFailed(): void {
    if (this.isShowCFHMFail) return;
    this.isShowCFHMFail = true;
    this.#openOnTop(GameType.CFHMFailNode, { mustCome: true }, (popup) => {
      // It can load so late that he has made it by then.
      if (!GameClock.isComingBack && !User.getIsChongFanHaoMen()) return;
      popup.destroy();
      this.isShowCFHMFail = false;
    });
  }

  /** Waits for the first screen, which would cover a popup that came before it. */
  #openOnTop(type: GameType, opening?: Opening, whenOpen?: (popup: Node) => void): void {
    if (layer('prefabLayer')?.children.length)
      PrefabManage.open(type, opening, (_, popup) => whenOpen?.(popup));
    else this.scheduleOnce(() => this.#openOnTop(type, opening, whenOpen));
  }

  endDay(): void {
    this.saveData();
    this.isNewDay = true;
  }

  saveData(): void {
    if (this.isNewDay) withRules(({ InterfaceManager }) => InterfaceManager.saveData());
  }

  /** Called when the platform hides the game, which may never be shown again. */
  onHide(): void {
    const state = Common5.onHideState;
    state.default1 = (now() - ZaVuDurizo.getStayTime()) / 1000;
    state.gold = User.getMoney();
    ZaVuDurizo.OnHideReport2('onHide', state, Common5.curGameName);
    this.saveData();
  }

  onShow(): void {
    ZaVuDurizo.setStayTime(now());
  }
}

/** Entering through the platform's side bar earns a reward. */
function noteSideBar({ launch_from, location }: Launch): void {
  if (launch_from !== 'homepage' || location !== 'sidebar_card') return;
  Common5.isCeBianLanEnter = true;
  EventMgr.emitEvent_custom(kpd_Event.CheckIsEnterFromCeBianLan);
}

/**
 * Called as soon as the game's code runs. If the side bar has started the game, Douyin says so only in
 * its first show event.
 */
export function watchSideBar(): void {
  AppPlatform.PlatformOnShow(noteSideBar);
}

/** Opens the main scene on a fresh canvas. A new player gets the first story scene, others their home. */
export function openMainScene(whenOpen?: () => void, asked?: GameType): void {
  const screen = asked ?? firstScreen();
  openCanvas().add(MainScene);
  stage.touches.witnesses.add(nod);
  PrefabManage.open(screen, { mustCome: true }, () => {
    askForCloudCopy(receiveCloudCopy);
    whenOpen?.();
  });
}

/** The screen that the save record calls for. */
export function firstScreen(): GameType {
  if (User.getFirstStepIndex() === GuideStage.FirstScene) return GameType.LinJiaDaYuan;
  return User.getIsChongFanHaoMen() ? GameType.NewRoom : GameType.MyRoom;
}

/**
 * Opens it anew with another save record. The screens close first: some then book what was under way,
 * which is no business of the new record.
 */
export function reopenMainScene(replace?: () => void, whenOpen?: () => void): void {
  canvas()?.destroy();
  replace?.();
  openMainScene(whenOpen);
}

function receiveCloudCopy(text: string | null): void {
  withRules(({ CloudCopy }) => {
    const replace = CloudCopy.receive(text);
    if (replace) after(0.5, () => reopenSoon(replace));
  });
}

/** Waits until a running video has paid its reward. */
function reopenSoon(replace: () => void): void {
  if (Common5.isVideoAdStopTime) after(0.5, () => reopenSoon(replace));
  else reopenMainScene(replace);
}

/** Called once, when start-up has finished. */
export function enterMainScene(screen?: GameType): void {
  // Platform handlers can't be removed, so they look up the current scene.
  const scene = () => canvas()?.get(MainScene);
  AppPlatform.PlatformOnHide(() => scene()?.onHide());
  AppPlatform.PlatformOnShow(() => scene()?.onShow());
  noteSideBar(platform().api.getLaunchOptionsSync?.() ?? {});
  openMainScene(() => {
    Common5.ReportDY('inLevel', 'MainScene加载完成-登录游戏');
    ZaVuDurizo.setLoadingFinishTime(now());
    ZaVuDurizo.getOpenUserId();
    User.setFirstInNew(false);
  }, screen);
}

/** Fetches the rules and the screens that follow the first scene. */
export function preloadHome(): void {
  Common5.loadConfigLocal_custom(() => {
    for (const screen of [GameType.MyRoom, GameType.JiShiBen]) {
      PrefabManage.preloadPrefabByType(screen);
    }
  });
}
