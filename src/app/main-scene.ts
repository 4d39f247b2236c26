import { GameType } from '../core/base/game-type';
import { canvas } from '../core/base/layers';
import { wires } from '../core/base/wires';
import { Common5 } from '../core/common5';
import { kpd_Event } from '../core/events/event-enum';
import { EventMgr } from '../core/events/event-mgr';
import { AppPlatform } from '../core/platform/app-platform';
import { askForCloudCopy } from '../core/platform/common-define';
import { platform } from '../core/platform/platform';
import { ZaVuDurizo } from '../core/reports/za-vu-durizo';
import { User } from '../core/save/user';
import { openCanvas } from '../core/screens/canvas';
import { PrefabManage } from '../core/screens/prefab-manage';
import { after, Component, now } from '../engine';
import type { Launch } from '../hosts/platform-api';
import { withRules } from './with-rules';

/** Until a first screen that did not load is asked for again. */
const RETRY_SECONDS = 3;

const HOMES = [GameType.MyRoom, GameType.NewRoom];

/** Lies on the canvas and gives the game its beat. What happens on each beat is in wiring.ts. */
export class MainScene extends Component {
  /** A day has begun since the scene opened: from then on, the cloud copy follows the game. */
  isNewDay = false;

  override onLoad(): void {
    EventMgr.onEvent_custom(kpd_Event.updateMainTask, this.#taskChanged, this);
    this.schedule(this.#tick, 1);
    wires.sceneOpened(this);
  }

  #tick = (): void => {
    if (!Common5.isVideoAdStopTime) wires.secondPassed(this);
  };

  #taskChanged({ taskInfo }: { taskInfo: { Id: number } }): void {
    // A task that is done as it starts gives way to the next: one panel tells of that one.
    if (taskInfo.Id) this.scheduleOnce(this.#showTask);
  }

  #showTask = (): void => PrefabManage.loadPrefabByType(GameType.TaskInfoNode);

  endDay(): void {
    this.saveData();
    this.isNewDay = true;
  }

  saveData(): void {
    if (this.isNewDay) withRules(({ InterfaceManager }) => InterfaceManager.saveData());
  }

  /** The player leaves the game for a while, or for ever. */
  onHide(): void {
    const state = Common5.onHideState;
    state.default1 = (now() - ZaVuDurizo.getStayTime()) / 1000;
    state.gold = User.getMoney();
    ZaVuDurizo.OnHideReport2('onHide', state, Common5.curGameName);
    this.saveData();
  }

  onShow(launch: Launch): void {
    ZaVuDurizo.setStayTime(now());
    noteSideBar(launch);
  }
}

/** Who comes through the platform's side bar has earned a reward. */
function noteSideBar({ launch_from, location }: Launch): void {
  if (launch_from !== 'homepage' || location !== 'sidebar_card') return;
  Common5.isCeBianLanEnter = true;
  EventMgr.emitEvent_custom(kpd_Event.CheckIsEnterFromCeBianLan);
}

/**
 * Opens the scene in which the whole game takes place, on a fresh canvas: at the start, and anew when
 * the save record was replaced. A new player begins with the first story, others go on at home.
 */
export function openMainScene(whenOpen?: () => void, asked?: GameType): void {
  const screen = asked ?? firstScreen();
  const scene = openCanvas().add(MainScene);
  const opened = () => {
    // For as long as the story goes no further, the notebook tells so. Who asks for the room itself
    // wants to see it.
    if (asked === undefined && HOMES.includes(screen))
      PrefabManage.loadPrefabByType(GameType.JiShiBen);
    askForCloudCopy(receiveCloudCopy);
    whenOpen?.();
  };
  const open = () => {
    PrefabManage.open(screen, { whenMissed: () => after(RETRY_SECONDS, open, scene) }, opened);
    // Until it is there, the player has nothing else to see.
    PrefabManage.showLoading(true);
  };
  open();
}

/** The screen with which the player begins or goes on. */
export function firstScreen(): GameType {
  if (User.getFirstStepIndex() === 0) return GameType.LinJiaDaYuan;
  return User.getIsChongFanHaoMen() ? GameType.NewRoom : GameType.MyRoom;
}

function receiveCloudCopy(text: string | null): void {
  withRules(({ CloudCopy }) => {
    if (CloudCopy.receive(text)) after(0.5, reopen);
  });
}

/** Opens the game that came from the server, once a video that plays has paid its reward. */
function reopen(): void {
  if (Common5.isVideoAdStopTime) after(0.5, reopen);
  else openMainScene();
}

/** Called once, when start-up has finished. */
export function enterMainScene(screen?: GameType): void {
  // Platforms keep their handlers for ever: these find the scene of the moment.
  const scene = () => canvas()?.get(MainScene);
  AppPlatform.PlatformOnHide(() => scene()?.onHide());
  AppPlatform.PlatformOnShow((launch) => scene()?.onShow(launch));
  // It was shown for the first time before anybody could listen.
  noteSideBar(platform().api.getLaunchOptionsSync?.() ?? {});
  openMainScene(() => {
    Common5.ReportDY('inLevel', 'MainScene加载完成-登录游戏');
    ZaVuDurizo.setLoadingFinishTime(now());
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
