import { BundleMgr } from '../../core/base/bundle-mgr';
import { handleFM_custom } from '../../core/base/fm-interface';
import { layer } from '../../core/base/layers';
import { LogUtils } from '../../core/base/log-utils';
import { Common5 } from '../../core/common5';
import { EventMgr, kpd_Event } from '../../core/events';
import { AppConfig, SAVE_KEY } from '../../core/platform/app-config';
import { AppPlatform } from '../../core/platform/app-platform';
import { CommonDefine } from '../../core/platform/common-define';
import { settings } from '../../core/platform/settings';
import { WXAPI } from '../../core/platform/wx-api';
import { ZaVuDurizo } from '../../core/reports/za-vu-durizo';
import { GameMgr, GuideStage, User } from '../../core/save';
import { type GameType, PrefabManage } from '../../core/screens';
import { pathOf } from '../../core/screens/screen-table';
import { after, BrokenCode, bundles, Component, type LocalStore, now, tween } from '../../engine';
import { firstScreen } from '../main-scene';
import { LoadingView, loadingView } from './loading-view';

/** The static title that is shown until the game draws its first frame. */
export interface Cover {
  remove(): void;
}

/**
 * How long the cover stays before the loading screen replaces it. Building that screen takes time
 * too, so a fast start skips it.
 */
const COVER_SECONDS = 1;
/** After this the game opens without a login. */
const LOGIN_TIMEOUT_SECONDS = 3;
/** Delay before a bundle that failed to load is requested again. */
const RETRY_SECONDS = 2;
/** After this the caption says that the network is slow. */
const SLOW_NOTICE_SECONDS = 10;
const PRELOAD_DELAY_SECONDS = 8;
/** Fetches a new player's next screen, long after the loading scene has gone. */
const preloadLater = () =>
  after(PRELOAD_DELAY_SECONDS, () => GameMgr.getInstance_custom().preloadScene_custom());

/** Progress per frame, as a share of the bar. */
const FAST_STEP = 1 / 80;
const SLOW_STEP = 0.005;
/** The bar runs fast up to this share of its target. */
const FAST_SHARE = 0.7;

const SHARE_TITLE = '失败不是终点，而是逆袭的起点，勇往直前，无所畏惧';

/** How the loading bar moves. */
export enum BarState {
  Idle,
  /** Runs until it is near its target. */
  Fast,
  /** Creeps up to the target and waits there. */
  Slow,
  /** Runs to its end in 20 frames. */
  Finish,
  Done,
}

/** Brings the game from a cold start to its first screen. Bundles and login load in parallel. */
export class Main extends Component {
  /** Holds the save record. */
  store!: LocalStore;
  cover?: Cover | null | undefined;
  /** Overrides the first screen that the save record calls for. */
  screen: GameType | undefined;
  /** Called once the first screen has opened. */
  whenOpen: (() => void) | undefined;

  loadView_custom: LoadingView | undefined;
  /** The share of the bar that the bundles fill. */
  loadSubpackageTotal_custom = 0.8;
  /** The bar's target while only the login is outstanding. */
  loadHttpNetworkTotal_custom = 1;
  subpackageIndex_custom = 0;
  subpackageSum_custom = 0;
  loadingState_custom = BarState.Idle;
  /** The target of the bar. */
  needProcessNum_custom = 0;
  /** The step of the bar in each frame. */
  loadingSpeed_custom = 0;
  /** The status text. */
  #news = '正在加载……';
  #isBroken = false;
  readonly #loaded = new Set<string>();
  #isLoginOver = false;
  #hasEntered = false;

  override onLoad(): void {
    Common5.shiJianChuo = now();
    ZaVuDurizo.setLoadingTime(now());
    ZaVuDurizo.setStayTime(now());
    AppPlatform.checkUpdate_custom();
    GameMgr.getInstance_custom().loadGameData(this.store, SAVE_KEY);

    after(this.cover ? COVER_SECONDS : 0, () => this.#showView(), this);
    AppConfig.subResArray_custom = bundlesFor(this.screen ?? firstScreen());
    this.subpackageSum_custom = AppConfig.subResArray_custom.length;
    for (const name of AppConfig.subResArray_custom) this.#fetch(name);
    this.loadSubpackage_custom();

    AppPlatform.loginPlatform_custom(
      (code) => this.go_Login_custom(code),
      () => this.Login_fail_custom(),
      () => this.#loginOver(),
    );
    after(LOGIN_TIMEOUT_SECONDS, () => this.Login_fail_custom(), this);
    after(SLOW_NOTICE_SECONDS, () => this.#tell('网络不太顺畅，请再等一会儿……'), this);
  }

  #showView(): void {
    this.loadView_custom = this.node.addChild(loadingView()).get(LoadingView);
    this.loadView_custom?.tell(this.#news);
    this.cover?.remove();
  }

  #tell(news: string): void {
    if (this.#isBroken) return;
    this.#news = news;
    this.loadView_custom?.tell(news);
  }

  /** Loads a bundle, and retries until it succeeds or turns out to be broken. */
  #fetch(name: string): void {
    const answer = (error: unknown) => {
      if (!error) {
        this.#loaded.add(name);
        AppPlatform.loadSubpackageFinish_custom(name);
        this.loadSubpackage_custom();
        return;
      }
      // A newer release may have put it right.
      bundles.whenMissed(error);
      if (error instanceof BrokenCode) {
        LogUtils.error_custom(`"${name}" can't be used.`, error);
        this.#tell('游戏出了故障，请过一会儿重新打开');
        this.#isBroken = true;
        return;
      }
      LogUtils.warn_custom(`The bundle "${name}" did not load`, error);
      this.#tell('网络不太顺畅，正在重试……');
      after(RETRY_SECONDS, () => this.#fetch(name), this);
    };
    BundleMgr.loadBundleByName_custom(name, handleFM_custom(answer));
  }

  /** Moves the bar's target past the bundles that have loaded; goes on once all have. */
  loadSubpackage_custom(): void {
    const { subpackageSum_custom: sum } = this;
    if (this.subpackageIndex_custom === sum) return;
    while (this.#loaded.has(AppConfig.subResArray_custom[this.subpackageIndex_custom] ?? '')) {
      this.subpackageIndex_custom++;
    }
    if (this.subpackageIndex_custom === sum) this.onLoadResComplate_custom();
    else {
      const share = (this.subpackageIndex_custom + 1) / sum;
      this.setStartLoadingPerNum_custom(share * this.loadSubpackageTotal_custom);
    }
  }

  onLoadResComplate_custom(): void {
    this.setStartLoadingPerNum_custom(this.loadHttpNetworkTotal_custom);
    if (this.#isLoginOver) this.setDownloadOver_custom();
  }

  /** The platform login succeeded, possibly after the game has opened without it. */
  go_Login_custom(code: string): void {
    CommonDefine.loginCode = code;
    User.code_custom = code;
    tellLogin(0, '平台登录成功');
    this.#loginOver();
  }

  Login_fail_custom(): void {
    if (this.#isLoginOver) return;
    tellLogin(1, '平台登录失败');
    this.#loginOver();
  }

  #loginOver(): void {
    if (this.#isLoginOver) return;
    this.#isLoginOver = true;
    if (this.subpackageIndex_custom === this.subpackageSum_custom) this.setDownloadOver_custom();
  }

  /** Starts the reporting service. Start-up doesn't call this, so the game sends it nothing. */
  async hxbtqesdkInit(): Promise<void> {
    const { ZEVOR } = await import('../../core/reports/service/zevor');
    await ZEVOR.initSdk();
  }

  setDownloadOver_custom(): void {
    this.initGame_custom();
    this.setLoadingState_custom(BarState.Finish, 1);
  }

  initGame_custom(): void {
    AppPlatform.initGame_custom();
    if (!AppPlatform.is_WECHAT_GAME_custom()) {
      this.#enter();
      return;
    }
    openShareMenu();
    AppPlatform.loginPlatform_custom(this.#enter, this.#enter);
    after(LOGIN_TIMEOUT_SECONDS, this.#enter, this);
  }

  #enter = (): void => {
    if (this.#hasEntered) return;
    this.#hasEntered = true;
    GameMgr.getInstance_custom().onLoadToWorldScene_custom(this.screen);
  };

  override update(): void {
    this.#moveBar();
    if (!this.#hasEntered) return;
    const isOpen = (layer('prefabLayer')?.children.length ?? 0) > 0;
    // If no screen opened and nothing is loading, leave anyway, so that the error tip can be read.
    if (isOpen || bundles.pending === 0) this.#leave();
  }

  #leave(): void {
    this.enabled = false;
    const scene = this.node;
    const fading = this.loadView_custom ? 0.25 : 0;
    tween(scene)
      .to(fading, { opacity: 0 })
      .call(() => scene.destroy())
      .start();
    this.cover?.remove();
    GameMgr.getInstance_custom().onTrouble((message) => PrefabManage.showSpecialTextTips(message));
    this.whenOpen?.();
    if (User.getFirstStepIndex() !== GuideStage.FirstScene) return;
    preloadLater();
  }

  setStartLoadingPerNum_custom(target: number): void {
    this.setLoadingState_custom(BarState.Fast, target);
  }

  setLoadingState_custom(state: BarState, target: number): void {
    this.loadingState_custom = state;
    this.needProcessNum_custom = target;
    if (state === BarState.Fast) this.loadingSpeed_custom = FAST_STEP;
    if (state === BarState.Slow) this.loadingSpeed_custom = SLOW_STEP;
    if (state === BarState.Finish) {
      const left = 1 - (this.loadView_custom?.getProcess_custom() ?? 0);
      this.loadingSpeed_custom = left / 20 || 0.5;
    }
  }

  #moveBar(): void {
    const view = this.loadView_custom;
    if (!view) return;
    const target = this.needProcessNum_custom;
    const progress = view.getProcess_custom() + this.loadingSpeed_custom;
    view.setProcess_custom(Math.min(progress, target));
    if (this.loadingState_custom === BarState.Fast && progress >= FAST_SHARE * target) {
      this.setLoadingState_custom(BarState.Slow, target);
    } else if (this.loadingState_custom === BarState.Finish && progress >= 1) {
      this.setLoadingState_custom(BarState.Done, target);
    }
  }
}

/** Allows players on WeChat to share the game from the platform's menu. */
function openShareMenu(): void {
  const menus = ['shareAppMessage', 'shareTimeline'];
  WXAPI.ask('showShareMenu', { withShareTicket: true, menus });
  WXAPI.api.onShareAppMessage?.(() => ({ title: SHARE_TITLE, ...settings.sharePicture }));
}

function tellLogin(state: number, info: string): void {
  EventMgr.emitEvent_custom(kpd_Event.kpd_PlatformLoginState_custom, { state, info });
}

/** The bundles that must load before the screen opens. Only the first scene needs no tables. */
function bundlesFor(screen: GameType): string[] {
  const record = PrefabManage.getPrefabInfoByGameType(screen);
  const names = ['CommonRes'];
  if (record?.isNeedLoading && bundles.has('resources')) names.push('resources');
  if (record && bundles.has(record.bundleName)) names.push(pathOf(record));
  return names;
}
