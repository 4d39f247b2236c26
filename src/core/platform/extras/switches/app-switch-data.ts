/*
 * Turns one entry of the switch file into an object in which missing switches have their defaults.
 * The tables of rows become reader functions once, at import, inner records first because the
 * outer ones take them as rows. Data then flows from `appSwitchData` through `read` into the
 * nested readers. A missing block reaches its reader as undefined and comes back full of defaults,
 * so code can look into `wxcfg_custom` and the like without checking for it.
 */
import { now } from '../../../../engine';
import { list, record } from './record';

/** Hours of the day, 0 to 23, with 1 where something is on. */
const hours = (value: unknown) => (value ?? { ...Array(24).fill(0) }) as Record<string, unknown>;

// Ads in which pictures of other games roll by, and the banners around them.
const roll = {
  rollWayLeftUp_custom: 1,
  rollWaitNum_custom: 1,
  rollWaitTime_custom: 1,
  roolSpeed_custom: 3,
};
/**
 * Shared by `trial`, `page` and `moreGoodGame`, so a default changed here changes in all the
 * records built from them.
 */
const banner = {
  wudian_custom: 0,
  timeClick_custom: 0,
  butMoveTime_custom: 0,
  bannerShowTime_custom: 0,
  bannerHideTime_custom: 0,
  butDelayShowTime_custom: 0,
  ...roll,
};
/**
 * Text defaults keep colors as texts: a color that the file holds as the number 112233 is read as
 * "112233".
 */
const colors = { bgColor_custom: '3485fb', maskColor_custom: '' };
const trial = record({ videoIcon_custom: 0, ...banner });
const page = record({ ...colors, ...banner });

/**
 * The order inside `loopAd` matters: its `rollWayLeftUp_custom: 0` follows `...roll` and so
 * replaces the 1 from there. `trial` and `page` each serve two rows, but a reader builds a new
 * object per call, so the results are not shared.
 */
const adWxcfg = record({
  loopAd: record({ ...roll, rollWayLeftUp_custom: 0, bgColor_custom: '62d5ff' }),
  skinTrial: trial,
  revival: trial,
  moreGoodGame: record({
    ...colors,
    mouseEventIsUp_custom: 0,
    cancelIntercept_custom: 1,
    ...banner,
  }),
  moreGoodGame2: record({ ...colors, butDelayShowTime_custom: 0, ...roll }),
  bigLoopAd: page,
  settlePage: page,
});

const oppocfg = record({
  yuansheng_custom: 100,
  yuanshengSwitch_custom: 1,
  addToDesktop_custom: 0,
  oppoversions_custom: '',
  btnShowTimer_custom: 0,
  indexAdSwitch_custom: 0,
  endAdSwitch_custom: 0,
  yuansheng2_custom: 100,
  yuanshengSwitch2_custom: 1,
});

const qqcfg = record({
  kuangdianBanner_custom: 0,
  kuangdianBox_custom: 0,
  box_custom: 0,
  weiyi_custom: 0,
  qqversions_custom: '',
});

/**
 * The rows without "_custom" are looked up under exactly the name they have here, so renaming one
 * also changes the key expected in the file.
 */
const ttcfg = record({
  moreGameSwitch_custom: 0,
  kuangdianBanner_custom: 0,
  luping_custom: 0,
  ttversions_custom: '',
  videoGetPowerNum: 3,
  powerRecoverTime: 300,
  fisrtPower: 3,
  maxPower: 3,
  videoFirstGetPowerNum: 2,
  videoSecondGetPowerNum: 3,
  videoWxtlPowerNum: 3,
});

const tt2cfg = record({
  startSwitch_custom: 0,
  signInSwitch_custom: 0,
  getSwitch_custom: 0,
  useSwitch_custom: 0,
  reliveSwitch_custom: 0,
  screenCapSwitch_custom: 0,
  boxSwitch_custom: 0,
});

/**
 * Not interchangeable with `oppocfg`, despite the similar rows: `addToDesktop_custom` and
 * `btnShowTimer_custom` default to 1 here and to 0 there.
 */
const vivocfg = record({
  yuanshengSwitch_custom: 1,
  yuansheng_custom: 100,
  yuanshengSwitch2_custom: 1,
  yuansheng2_custom: 100,
  chapingSwitch_custom: 1,
  chaping_custom: 100,
  addToDesktop_custom: 1,
  vivoversions_custom: '',
  btnShowTimer_custom: 1,
});

/**
 * `tryShowWXCrazyClick_custom` needs `kuangdianBanner_custom` to be exactly 1, so its default of 0
 * keeps that banner off. `kuangdianLevelSpcacing_custom` is the number of calls per banner, and 0
 * makes each call due.
 */
const wxcfg = record({
  kuangdian_custom: 1,
  kuangdianBanner_custom: 0,
  kuangdianLevelSpcacing_custom: 0,
  ForceSkip_custom: 0,
  SlideSkip_custom: 0,
  tc_ForceSkip_custom: 0,
  tc_SlideSkip_custom: 0,
  phb_ForceSkip_custom: 0,
  phb_SlideSkip_custom: 0,
  tc_continueBanner_custom: 0,
  MainPop_custom: 0,
  hyrw_ForceSkip_custom: 0,
  hyrw_SlideSkip_custom: 0,
  hyrw_continueBanner_custom: 0,
  handShow_custom: 1,
  firstOpen_custom: 0,
  startVideo_custom: 0,
  mainBackBtn_custom: 1,
  mainMoreBtn_custom: 1,
  mainItemBtn_custom: 1,
  mainExportShow_custom: 0,
  isJumpHotPlay_custom: 0,
  moreGameShowLevel_custom: 0,
  setUserScan_custom: 0,
});

const bdcfg = record({
  version_custom: '',
  signInSwitch_custom: 0,
  taskVideo_custom: 1,
  btnDelayTime_custom: 0,
});

/**
 * A reader row gets the raw value, even undefined, and must supply its own default:
 * `crazyShowBanner` turns "5,20" into [5, 20], and a missing or empty value into [3, 10].
 */
const quickgamecfg = record({
  autoExport: 0,
  bigExportColor: '416e8d',
  bigExportColor_g: '416e8d',
  bigExportBannerType: 100,
  bigExportShowBannerTime: 1,
  bigExportHideBannerTime: 2,
  hotplayBannerType: 100,
  hotplayShowBannerTime: 1,
  hotplayHideBannerTime: 2,
  recommendBannerType: 100,
  recommendShowBannerTime: 1,
  recommendButMoveTime: 0.2,
  endBannerType: 100,
  endShowBannerTime: 1,
  endButMoveTime: 0.2,
  playButVideo: 0,
  crazyBannerHideTime: 0,
  /** Two numbers, in the file with a comma between them. */
  crazyShowBanner: (value) =>
    String(value || '3,10')
      .split(',')
      .map(Number),
});

/**
 * The second argument names the keys that cannot be derived by dropping "_custom":
 * `isNetWorkGame_custom` comes from "netWorkgame", whereas `banner_custom` simply comes from
 * "banner". If the short key is absent or null, the full row name is tried too, before the default
 * applies.
 */
const read = record(
  {
    version_custom: '',
    banner_custom: 0,
    wudian_custom: 0,
    debuginfo_custom: 0,
    isNetWorkGame_custom: 1,
    wudianAvailableTime_custom: hours,
    homePageExportTimeControl_custom: hours,
    wxWuDianBanners_custom: list(String),
    recreateBannerIDList_custom: list(String),
    bannerRecreateTime_custom: 5,
    kuangdianjiange_custom: 0,
    btnMoveTimer_custom: 1,
    bannerMoveTimer_custom: 0.5,
    bannerFreshTimer_custom: 200,
    bannerCreateFailNum_custom: 3,
    bannerTodayBannerMax_custom: 10,
    adSwitch_custom: 1,
    wudianSceneList_custom: list(Number),
    continueBtnDelayTime_custom: 2,
    bannerShowTime_custom: 30,
    fakeBtn_custom: 0,
    popAd_custom: 0,
    continueBanner_custom: 0,
    continueBannerShowTime_custom: 2,
    continueBannerHideTime_custom: 2,
    oppocfg_custom: oppocfg,
    qqcfg_custom: qqcfg,
    ttcfg_custom: ttcfg,
    tt2cfg_custom: tt2cfg,
    vivocfg_custom: vivocfg,
    wxcfg_custom: wxcfg,
    adWxcfg_custom: adWxcfg,
    bdcfg_custom: bdcfg,
    quickgamecfg_custom: quickgamecfg,
  },
  {
    isNetWorkGame_custom: 'netWorkgame',
    wudianAvailableTime_custom: 'wudianTime',
    wxWuDianBanners_custom: 'wxwudianbanners',
    bannerCreateFailNum_custom: 'createFailNum',
    bannerTodayBannerMax_custom: 'todayBannerMax',
  },
);

/**
 * Derived from the function, so a new row in the tables appears in the type by itself.
 */
export type AppSwitchData = ReturnType<typeof appSwitchData>;

/** The switches of ads and features, as an entry of the switch file sets them. */
export function appSwitchData(entry?: unknown) {
  const data = read(entry);
  // Uses the local hour as the key: at 14:30 it reads `table[14]`, where 1 and "1" both count as
  // on. An hour that the table lacks gives NaN and so counts as off.
  const isOn = (table: Record<string, unknown>) => Number(table[new Date(now()).getHours()]) === 1;
  return {
    ...data,
    // Never read from the file.
    mailiang_custom: 1,
    mailianglist_custom: [] as number[],
    mailiangSceneList_custom: [] as number[],
    // A getter, so that the answer follows the clock while the game runs. Spreading the result
    // into another object would freeze the answer of that moment.
    get wudianTimeAvaliable_custom(): boolean {
      return isOn(data.wudianAvailableTime_custom);
    },
    // Off at all hours unless the file brings its own table, since the default one holds only
    // zeros.
    get homePageExportIsOpen_custom(): boolean {
      return isOn(data.homePageExportTimeControl_custom);
    },
  };
}
