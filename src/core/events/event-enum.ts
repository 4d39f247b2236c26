/**
 * Every event of the bus, by number. The number is the event: of two names with one number, each
 * reaches the listeners of both. `payloads.ts` says what they carry.
 */
export enum kpd_Event {
  None_custom = 0,

  kpd_ADKRQ_ClickQuit_custom = 400,
  kpd_Export3_Dismiss_custom = 401,
  kpd_App_CloseFirstLoadingView_custom = 500,
  kpd_AD_OnShareAdFail_custom = 501,
  kpd_Game_OnViewOpen_custom = 600,
  kpd_Game_OnViewClose_custom = 601,
  kpd_Game_OnUserMoneyChange_custom = 701,
  kpd_Game_OnUserCrystalChange_custom = 702,
  kpd_Game_OnUserUnlockedStore_custom = 703,

  kpd_Game_OnLevelStart_custom = 1000,
  kpd_Game_OnLevelComplate_custom = 1001,

  kpd_AD_WudianBanner_LoadComplete_custom = 2217,
  kpd_AD_WudianBanner_Show_custom = 2218,
  kpd_AD_WudianBanner_Hide_custom = 2219,
  kpd_AD_WudianBanner_PreLoad_custom = 2220,
  kpd_App_OnUpdateIpBlockState_custom = 2221,
  kpd_Umeng_custom = 2230,

  kpd_PlatformLoginState_custom = 2997,
  kpd_NetLoginState_custom = 2998,
  kpd_NetUserDataState_custom = 2999,
  kpd_Video_Finish_custom = 3000,
  kpd_Video_UnFinish_custom = 3001,
  kpd_Video_Error_custom = 3002,
  kpd_SET_LIST_PARAM = 3003,
  updatePhysicalPower = 3004,
  tooltipClose = 3005,
  timeOut = 3006,
  unlockLevel = 3007,
  checkInLevel = 3008,
  shounaSuccessNotice = 3009,
  stopTimeTick = 3010,
  startTimeTick = 3011,
  recordFinish = 3012,

  shounaSuccess2Notice = 4000,
  /** The player chose another head picture. */
  setHeadImg = 4001,
  subBack = 4002,
  /** The clock passed midnight; the day displays advance the day. */
  addDay = 4003,
  /** Gold changed. */
  updateMoney = 4004,
  updateBankProvideMoney = 4005,
  EmergencyEnent = 4006,
  updateBankProvideMoneyRedPoint = 4007,
  updateStockView = 4008,
  Event_JuQingHasNewMsg = 4009,
  Event_ShangshiMsg = 4010,
  Event_hideMounting = 4011,
  Event_fuhaokaRefresh = 4012,
  updateTime = 4013,
  updateFangchan = 4014,
  updateShengWang = 4020,
  updateFirstGuideView = 4021,
  updateTaskDesc = 4022,
  updateJuQingPerson = 4023,
  updateJuQingQiPao = 4024,
  updateGameBtnStatus = 4025,
  updateTaskRedPoint = 4026,
  updateTaskProgress = 4027,
  updateKDKuangChanView = 4028,
  updateJiaoFeiLevels = 4029,
  updateChengHao = 4030,
  UpDateSubTaskState = 4031,
  /** Goods left the bag. */
  updateBagDate = 4032,
  updateCarLevel = 4033,
  updateCarShowZhaoPin = 4034,
  updateCarShowFire = 4035,
  updateCarShowJieMiansha = 4036,
  updateZhanTingCar = 4037,
  updateHeChangCar = 4038,
  updateBuyCar = 4039,
  checkTaskFinish = 4040,
  /** A screen closed. */
  ExitCurLayerEvent = 4041,
  // biome-ignore lint/suspicious/noDuplicateEnumValues: three pairs of events share a number
  updateGuaGuaLeStock = 4041,
  /** IQ changed. */
  updatePeopleIQ = 4042,
  updateDayOrNight = 4043,
  updateIndustry = 4044,
  updateIndustryEarnMoney = 4045,
  updateIndustryEarnMoneyTime = 4046,
  updateIndustryLevelUp = 4047,
  updateGoldNum = 4048,
  updateName = 4049,
  updateFangChanView = 4050,
  Event_HasNewMsg = 4051,
  Event_HasTask = 4052,
  Event_HasQianDao = 4053,
  updatePaoTui = 4054,
  Event_NewGuideFinish = 4055,
  xuyuanEvent = 4056,
  /** A close button was pressed. */
  ExitBtnEvent = 4057,
  /** A cell of the bag was tapped. */
  ViewpPoperty = 4058,
  workPoperty = 4059,
  workDownPoperty = 4060,
  weixiuEvent = 4061,
  bagItemEvent = 4062,
  refreshPersonGrowthProperty = 4063,
  YuanZhuWar = 4064,
  YuanZhuWarAttack = 4065,
  JianzhuGanBao = 4066,
  changePersonGrowthProperty2 = 4067,
  CaidanPoperty = 4068,
  clearAllYangYuData = 4069,
  continueAndSetYangYuData = 4070,
  /** A contract was signed. */
  refreshJianZaoXinXi = 4071,
  chiTangJianZao = 4072,
  refreshFuHaoJRMK = 4073,
  updateHotelZhuangXiu = 4074,
  soonFinishZhuangXiu = 4075,
  updateIndustryEarnMoneyTimeAuto = 4076,
  updateIndustryEarnMoneyTimePart = 4077,
  refreshFengWeiGirlSpine = 4078,
  /** The game was opened again from the platform's side bar. */
  CheckIsEnterFromCeBianLan = 4079,
  CheckCeBianLan = 4080,
  /** A node was swiped. */
  DirectTouchMoveCheck = 4081,
  unLockAllLevelUpdate = 4082,
  unLockAllLevelTmp = 4083,
  unlockAllTipLevelUpdate = 4084,
  unlockAllTipLevelFinish = 4085,
  unLockLevel = 4086,
  loadGame = 4087,
  game_continue = 4088,
  openGuizeLayerEvent = 4089,
  finish_game = 4090,
  addTimeSucc = 4091,
  updateLevel = 4092,
  /** The player goes on after losing a level. */
  WordGameRevive = 4093,
  ClickLuoSi = 4094,
  ShenZhiProClick = 4095,
  ChongPaiProClick = 4096,
  LuosiScuucess = 4097,
  LuosiFail = 4098,
  DaLuosiNextLevel = 4099,
  DaLuosiFailExit = 4100,
  DaLuosiFailContinue = 4101,
  DLSProgress = 4102,
  /** A clue was found. */
  touchChaDianCheck = 4103,
  /** A node was tapped. */
  NormalTouchEndCheck = 4104,
  /** A node was dragged onto its target. */
  NormalTouchMoveCheck = 4105,
  /** A choice was made, or the choices were closed. */
  chooseResult = 4106,
  roleNodeTouchCheck = 4107,
  /** A drag began or ended: the background stands still meanwhile. */
  openBGMove = 4108,
  GuiZeGameBtnClick = 4109,
  itemIconTouchTrue = 4110,
  itemIconTouchFalse = 4111,
  /** The shadow of a node was dragged onto its target. */
  touchMoveCheck = 4112,
  NormalTouchMoveDirCheck = 4113,
  /** A reply was chosen. */
  DuiChooseResult = 4114,
  XianSuoHeChengEvent = 4115,
  XianSuoPopUpEnd = 4116,
  /** The story went on: bubbles, buttons and guide steps follow. */
  RefreshJuQingDuiHua = 4117,
  unLockAllLevelTmp_rvjd = 4118,
  RefreshMyRoom = 4119,
  /** A place of the maps was unlocked, or lost its mark of a new one. */
  RefreshUnLockGame = 4120,
  /** Goods came into the bag. */
  RefreshCurJinHuoDesc = 4121,
  /** Another main task has begun. */
  updateMainTask = 4122,
  /** A task item was dropped. */
  goodTouchMoveCheck = 4123,
  /** The travelling trader got his goods. */
  updateDaoYe = 4124,
  /** The notebook was closed. */
  closeJiShiBen = 4125,
  /** The recruits of a business, or their time, changed. */
  refreshZhaoMuTimes = 4126,
  /** Yuanbao changed. */
  updateYuanBao = 4127,
  /** The currency bar changes its layout. */
  updateJinBiYuanBaoStatus = 4128,
  /** A second of automatic smelting has passed. */
  autoAddYuanBao = 4128,
  yiJianShouYiEvent = 4129,

  /** The code of a safe was entered. */
  Check1209Mima = 9004,
  Check1303Mima = 9005,
  Check1501Mima = 9006,

  kpd_updateContentShow = 10000,
  game_hide_bottom = 10002,
  game_show_bottom = 10003,
  Game_Fail = 10004,
  Game_Win = 10005,
  game_restart = 10006,
  start_hideWxtlBtn = 10007,
  finish_newer = 10009,
  finish_scale = 10009,
  finish_left = 10010,
}
