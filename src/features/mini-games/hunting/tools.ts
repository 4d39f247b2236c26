import { User } from '../../../core/save';
import { UserManager } from '../../../rules';
import { DRAW_PLACES } from '../shared/places';
import { isLocked, type VideoLock } from '../shared/rules';
import type { ToolButton } from '../shared/tool-bar';
import art from './pictures';

const { videos } = DRAW_PLACES.hunting;
/** Shots with the net that a video pays for. */
const NET_USES = 5;

/** A tool's name is also that of its weights in the draw. */
export type ShouLieProp = 'ShengZi' | 'GongNu' | 'LieQiang' | 'Wang';

export interface Tool {
  propType: ShouLieProp;
  button: ToolButton;
  /** The price on its button, in gold. */
  moneyNum: number;
  /** Each shot costs that price. */
  isPaid?: boolean;
  lock?: VideoLock;
  /** From the tap to the shot, and from there to the reward. */
  seconds: { aim: number; catch: number };
  sound: string;
}

const ROPE: Tool = {
  propType: 'ShengZi',
  button: { name: 'btn_shengZi', caption: '绳索', icon: art.rope },
  moneyNum: 20,
  isPaid: true,
  seconds: { aim: 1.5, catch: 0.8 },
  sound: 'sound/绳子',
};

export const CROSSBOW: Tool = {
  propType: 'GongNu',
  button: { name: 'btn_gongJian', caption: '弓弩', icon: art.crossbowIcon },
  moneyNum: 180,
  lock: {
    video: videos.crossbow,
    needed: 1,
    get: User.getSLCGongJianAd,
    set: User.setSLCGongJianAd,
  },
  seconds: { aim: 1.3, catch: 0.9 },
  sound: 'sound/弓弩',
};

const GUN: Tool = {
  propType: 'LieQiang',
  button: { name: 'btn_qiang', caption: '猎枪', icon: art.gunIcon },
  moneyNum: 800,
  isPaid: true,
  lock: { video: videos.gun, needed: 2, get: User.getSLCLieQiangAd, set: User.setSLCLieQiangAd },
  seconds: { aim: 0.5, catch: 0.9 },
  sound: 'sound/枪声',
};

export const NET: Tool = {
  propType: 'Wang',
  button: { name: 'btn_wang', caption: '网', icon: art.net },
  moneyNum: 0,
  // It counts the uses that are left, and so locks again after the last.
  lock: {
    video: videos.net,
    needed: 1,
    get: User.getSLCWangAd,
    set: () => User.setSLCWangAd(NET_USES),
  },
  seconds: { aim: 1, catch: 1.5 },
  sound: 'sound/绳子',
};

export const ShouLiePropConfig = [ROPE, CROSSBOW, GUN, NET];

/** Takes the gold or the use that a shot costs, and returns whether the player had it. */
export function payShot(tool: Tool): boolean {
  if (tool === NET) {
    if (isLocked(NET)) return false;
    User.setSLCWangAd(User.getSLCWangAd() - 1);
  } else if (tool.isPaid) {
    if (UserManager.getCurMoney() < tool.moneyNum) return false;
    UserManager.subMoney(tool.moneyNum);
  }
  return true;
}

export function startCaption(tool: Tool): string {
  if (tool !== NET) return tool.isPaid ? `${tool.button.caption}${tool.moneyNum}` : '狩猎';
  return isLocked(NET) ? '免费次数0' : `免费次数${User.getSLCWangAd()}/${NET_USES}`;
}
