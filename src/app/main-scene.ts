import { GameType } from '../core/base/game-type';
import { canvas } from '../core/base/layers';
import { Common5 } from '../core/common5';
import { kpd_Event } from '../core/events/event-enum';
import { EventMgr } from '../core/events/event-mgr';
import { AppPlatform } from '../core/platform/app-platform';
import { askForCloudCopy } from '../core/platform/common-define';
import { platform } from '../core/platform/platform';
import { ZaVuDurizo } from '../core/reports/za-vu-durizo';
import { services } from '../core/save/services';
import { User } from '../core/save/user';
import { openCanvas } from '../core/screens/canvas';
import { PrefabManage } from '../core/screens/prefab-manage';
import { after, Component, now } from '../engine';
import { guard } from '../engine/guard';
import type { Launch } from '../hosts/platform-api';
import { InterfaceManager } from '../rules/interface-manager';

/** Minutes of the game clock that pass in a second: a day takes 4 minutes and 48 seconds. */
const MINUTES = 5;

/**
 * What the passing seconds change beside the clock: income, countdowns. Whatever has to do with it
 * adds itself; while a video plays, nothing here is called.
 */
export const everySecond = new Set<() => void>();

/** Seconds until a first screen that did not load is asked for again. */
const PAUSE = 3;

const HOMES = [GameType.MyRoom, GameType.NewRoom];

/** Lies on the canvas and turns the game clock for as long as the scene lasts. */
export class MainScene extends Component {
  hour = 0;
  min = 0;
  /** A day has begun since the scene opened: from then on, the cloud copy follows the game. */
  isNewDay = false;

  override onLoad(): void {
    this.hour = User.getTimeHour();
    this.min = User.getTimeMin();
    this.schedule(this.#tick, 1);
  }

  #tick = (): void => {
    if (Common5.isVideoAdStopTime) return;
    if (Common5.saveTime > 0) Common5.saveTime--;
    this.min += MINUTES;
    if (this.min >= 60) {
      this.min = 0;
      this.hour++;
    }
    if (this.hour >= 24) this.#beginDay();
    User.setTime(this.hour, this.min);
    // Whoever fails costs the others nothing.
    for (const call of everySecond) guard(call);
  };

  #beginDay(): void {
    this.hour = 0;
    this.saveData();
    this.isNewDay = true;
    User.setDay(User.getDay() + 1);
    EventMgr.emitEvent_custom(kpd_Event.addDay);
  }

  saveData(): void {
    if (this.isNewDay) InterfaceManager.saveData();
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
    askForCloudCopy(() => after(0.5, reopen));
    whenOpen?.();
  };
  const open = () => {
    PrefabManage.open(screen, { whenMissed: () => after(PAUSE, open, scene) }, opened);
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

/** Opens the game that came from the server, once a video that plays has paid its reward. */
function reopen(): void {
  if (Common5.isVideoAdStopTime) after(0.5, reopen);
  else openMainScene();
}

services.MainScene = {
  /** Comes once, at the end of the start. */
  enter(screen) {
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
  },

  reopen: openMainScene,

  preload() {
    Common5.loadConfigLocal_custom(() => {
      for (const screen of [GameType.MyRoom, GameType.JiShiBen]) {
        PrefabManage.preloadPrefabByType(screen);
      }
    });
  },
};
