import type { GameInfo } from './level-list';

/** State that the whole game shares while it runs. None of it is saved. */
export const state = {
  /** When the game was launched, in milliseconds since the epoch. */
  shiJianChuo: 0,
  /** The game clock stands still: a rewarded video plays, or the game restarts. */
  isVideoAdStopTime: false,
  /** Seconds until the next upload of the save record is allowed. */
  saveTime: 0,

  // Settings of the player

  isNoMusic: false,
  /** Without vibration. */
  isNoZD: false,
  isNoEffect: false,
  /** Neither music nor effects. */
  isMute: false,
  /** The number of the sound that was started last. */
  audioId: 0,

  /** The last attempt to spend stamina failed. */
  isNoPower: false,

  /** Whether the settings show the button of the developer panel. */
  ISSHOWGM: true,
  /** The game was last opened from the side bar of the platform, which earns a reward. */
  isCeBianLanEnter: false,
  /** The name of the screen that was opened last, tips and popups included. */
  curGameName: '主界面',
  /** What is reported when the game is hidden. */
  onHideState: {
    gold: 0,
    strength: 0,
    sendCardTimes: 0,
    unlockLevel: 0,
    removeTimes: 0,
    default1: 0,
    default2: 0,
    default3: 0,
  },

  // Levels

  /** Index of the chosen level in `zmGameConfig`, -1 for none. */
  selectGameNum: -1,
  selectGameInfo: null as GameInfo | null,
  /** The level that a developer or a test asked for at the start. */
  askedLevel: null as { level: string; version?: number | undefined } | null,
  /** Videos that open all levels. */
  videoWxtlPowerNum: 3,
  /** Slots for levels in the save record, a few more than there are levels: one without is locked again. */
  addGameArr: Array.from({ length: 62 }, (_, level) => level),

  // Businesses: the level that a screen shows, and how many levels a press adds

  ChanYeLevel: 0,
  ChanYeLevelUpIndex: 1,
  FengWeiLevel: 0,
  FengWeiLevelUpIndex: 1,
  earnMoneySecond: 240,

  /** The person whose chat the messenger opens at once. */
  isOpenChatPeople: '',
  /** Locks the buttons of `btnRegister_custom` for a moment after a tap. */
  isTouching: false,
};
