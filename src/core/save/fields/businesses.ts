import type { KeyValue } from '../data-manage-util';
import { Field, flag, list, map, number, record, slots, text } from '../field';
import { fitValue } from '../fit';
import type {
  BaoweiData,
  ContractRecord,
  DailyGood,
  DealerOrderLine,
  DebtRecord,
  IndustryRecord,
  RecruitRecord,
  RestaurantRecord,
  TeaPlot,
} from '../shapes';

/** The contracts of `userHeTong`. */
const CONTRACTS = [
  'buyDitan',
  'buyChiTang',
  /** Construction at the pond: ordered, then finished. */
  'buildChiTang',
  'isBuildChiTangFinish',
  'buyKuaiDiZhan',
  'buyXiaShuiDao',
  'buyJiuGuan',
  'buyJiTuan',
  'buyDaYuan',
  'buyYeLianChang',
  'buyChaChang',
] as const;

export type Contracts = Record<(typeof CONTRACTS)[number], boolean>;

/** A record without recruits. */
export const noRecruits = (): RecruitRecord => ({ unLockTab: [], zhaoMuTime: 0, zhaoMuBeiShu: 1 });

const RECRUITS: RecruitRecord = { ...noRecruits(), unLockTab: [0] };
const BUSINESS = {
  IndustryId: 0,
  isLock: true,
  levelNum: 0,
  levelUpMoney: 0,
  earnMoneyTime: 0,
  earnMoney: 0,
  timeAdd: 0,
};
const DAILY_GOOD: DailyGood = { goodId: 0, saveNum: 0 };

export const businesses = {
  userHeTong: record(Object.fromEntries(CONTRACTS.map((name) => [name, false])) as Contracts),
  /** Seconds of construction at the pond. */
  jianZaoLeftTime: number(720).as('getJianZaoLeftTimes', 'setJianZaoLeftTimes'),
  /** Contracts of the counter-attack group on offer today. */
  nixiHetongNum: list<ContractRecord>({ heTongId: 0, isqianshu: false })
    .daily()
    .as('getNixiHetongNumArray', 'setNixiHetongNumArray'),
  provideMoneyArray: list<DebtRecord>({
    titleStr: '',
    titleType: 1,
    qiankuanMoney: 0,
    xuhuanMoney: 0,
    shengyuDay: 0,
    isTodayHuanwan: false,
    isHuanwan: false,
  }),

  /** Income waiting to be collected, by the title of the business. */
  shouYiMoneyCount: map(0).as('getAllGameShouYi', 'setAllGameShouYi'),
  /** The IQ with which a business was first entered: its income grows with the IQ gained since. */
  jieSuoBaseIQ: map(0).as('getALlJieSuoBaseIQ', 'setALlJieSuoBaseIQ'),

  // Tavern
  FengWeiHotelList: list<RestaurantRecord>({
    ...BUSINESS,
    zhuangxiuTime: 0,
    baoliuEarnMoney: 0,
    xaiofei: 0,
  }),
  FengWeiEarnMoney: record({ earnMoney: 0, xiaofei: 0 }),
  FengWeiZhaopin: record({ isZhaoPin: false, zhaopinLevel: 0 }),
  fengWeiGirlSpineStr: text(''),
  isNeedJiuGuanGuide: flag(true),

  // Food street
  industryList: list<IndustryRecord>({ ...BUSINESS, IndustryNum: 0 }),
  /** Nothing reads the two numbers of a new game. A cloud copy lacks them, and a restart adds none. */
  BaoweiData: new Field<BaoweiData>(
    () => ({ buildBlood: 1000000000, zhiyuanPeople: 1, isQianYue: false }),
    (stored) => fitValue<BaoweiData>({ isQianYue: false }, stored),
  ),

  // Recruits: of the courier station, the fish shop and the sewer service, in these places of the
  // list; of tea; of the smelter
  meiNvZhaoMuData: slots(RECRUITS),
  chaChangZhaoMuData: record(RECRUITS),
  yeLianChangZhaoMuData: record(RECRUITS),

  /** Seconds left of the smelter's automatic run, and the yuanbao it has made. */
  autoHeChangLeftTime: number(0),
  autoHeChangYuanbao: number(0),

  // Street stall and shops; what they offer changes every day
  ditan_data: list<KeyValue>({ dataCol: '', dataVal: undefined }).as(
    'getDitanData',
    'setDitanData',
  ),
  ditanSaleGoodsIndex: number(0),
  kuaiDiList: list(DAILY_GOOD).daily(),
  /** The grocery has been visited. */
  kuaiDiMangHeFirstIn: flag(false).as('getkuaiDiMangHeFirstIn', 'setkuaiDiMangHeFirstIn'),
  chaChangList: list<TeaPlot>({ ...DAILY_GOOD, colorIndex: 0 }).daily(),
  baiCaoJiList: list(DAILY_GOOD).daily(),
  guShuList: list(DAILY_GOOD).daily(),
  baiCaoJiShuoMingUnlock: flag(false),

  // Travelling trader
  daoyeGoodList: list<DealerOrderLine>({ goodId: 0, buyNum: 0, buyPercent: 0, gameType: '' }),
  daoyeJiaoHuo: flag(false),
  /** Refreshes of the order that were used. */
  daoyeShuaXin: number(0),
  /** 1 once the story has brought the trader. */
  daoyeIndex: number(0),
};
