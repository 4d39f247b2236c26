import { FIELDS, User } from '../../../core/save';
import type { DealerArea, DrawGameKey } from '../../../rules';

/** A video's type in the analytics, and its name in the operation reports if it is sent there. */
export interface VideoNames {
  tag: string;
  name?: string;
}

/** Goes that are free each day. */
export interface DailyGoes {
  left(): number;
  set(left: number): void;
  /** What a new day gives, and a video where the place offers one. */
  full: number;
}

/** What sets a place of the draw games apart, other than its play. */
export interface DrawPlace {
  key: Exclude<DrawGameKey, 'XiaoMaibu'>;
  /** The dealer's list shows her goods from these. */
  areas: readonly DealerArea[];
  videos: Record<string, VideoNames>;
  /** The lengths of its play. */
  seconds?: Record<string, number>;
  goes?: DailyGoes;
  /** The sound of its buttons; without one they are silent. */
  click?: string;
  music?: string;
  /** Its music plays on when the player has left. */
  keepsMusic?: boolean;
  /** The line at the lower edge, in place of the usual one. */
  hint?: string;
}

const CLICK = '按键点击';

export const DRAW_PLACES = {
  junkyard: {
    key: 'Dustbin',
    areas: ['垃圾桶'],
    videos: { five: { tag: '垃圾桶-AD-翻个够', name: '垃圾桶翻个够' } },
    seconds: { rummage: 1, betweenRemarks: 5, remark: 2.5 },
  },
  fishing: {
    key: 'Diaoyu',
    areas: ['顾氏水产', '顾氏水产2'],
    videos: {
      worm: { tag: '钓鱼-AD-蚯蚓', name: '蚯蚓' },
      paste: { tag: '钓鱼-AD-鱼饵', name: '鱼饵' },
      liver: { tag: '钓鱼-AD-猪肝', name: '猪肝' },
      five: { tag: '松花江-AD-五连竿', name: '松花江五连竿' },
    },
    seconds: { cast: 1.3, wait: 1, bite: 1, pull: 2, lift: 2 },
    click: CLICK,
    music: 'sound/稻田钓鱼背景',
    keepsMusic: true,
    hint: '更换鱼饵可能钓到稀有鱼种',
  },
  hunting: {
    key: 'ShouLie',
    areas: ['长白山脉', '长白山脉2'],
    videos: {
      crossbow: { tag: '长白山-AD-弓箭', name: '长白山弓箭' },
      gun: { tag: '长白山-AD-枪', name: '长白山枪' },
      net: { tag: '长白山-AD-网', name: '长白山网' },
      five: { tag: '长白山-AD-五连发', name: '长白山五连发' },
    },
    music: 'sound/狩猎背景',
    hint: '长白山获取的动物可用于地摊或者和商人交易',
  },
  sewer: {
    key: 'TaoFen',
    areas: ['顾氏环卫', '顾氏环卫2'],
    videos: {
      spring: { tag: '掏粪-AD-弹簧器', name: '掏粪弹簧器' },
      vacuum: { tag: '掏粪-AD-吸尘器', name: '掏粪吸尘器' },
      five: { tag: '管道疏通-AD-五连掏', name: '管道疏通五连掏' },
    },
    seconds: { dig: 4, gurgle: 1 },
    click: CLICK,
    hint: '下水道获取的物品可用于地摊或者和商人交易',
  },
  express: {
    key: 'NiFengKuaidi',
    areas: ['顾氏快递'],
    videos: { refill: { tag: '小鸟快递-AD-获取次数×4' } },
    seconds: { betweenCustomers: 2 },
    goes: {
      left: User.getKuaiDiMangHeNum,
      set: User.setKuaiDiMangHeNum,
      full: FIELDS.kuaiDiMangHeNum.initial(),
    },
    click: 'ui',
  },
  tomb: {
    key: 'QinWangLing',
    areas: ['秦王陵', '秦王陵2'],
    videos: { refill: { tag: '秦王陵-AD-获取次数×4' } },
    goes: {
      left: User.getQingQangLingFreeNum,
      set: User.setQingQangLingFreeNum,
      full: FIELDS.qingQangLingFreeNum.initial(),
    },
  },
  palace: {
    key: 'JiaLiGong',
    areas: ['佳丽宫'],
    videos: { turn: { tag: '佳丽宫翻牌子-AD-翻牌子' } },
    seconds: { unveil: 2.5, untilVeiled: 2 },
    goes: {
      left: User.getJiaLiGongFreeNum,
      set: User.setJiaLiGongFreeNum,
      full: FIELDS.jiaLiGongFreeNum.initial(),
    },
  },
  curling: {
    key: 'IceWorld',
    areas: ['冰雪世界'],
    videos: { five: { tag: '冰雪世界-AD-五连投', name: '冰雪世界五连投' } },
    seconds: { beforeThrow: 0.2, betweenStones: 0.3 },
    music: 'sound/冰雪世界',
  },
} as const satisfies Record<string, DrawPlace>;
