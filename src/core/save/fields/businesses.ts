import type { KeyValue } from '../data-manage-util';
import { flag, list, map, number, record, records, text } from '../field';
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

/** The contracts of `userHeTong`, in the order of the cloud text. */
export const CONTRACTS = [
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

/** Nobody recruited. */
export const noRecruits = (): RecruitRecord => ({ unLockTab: [], zhaoMuTime: 0, zhaoMuBeiShu: 1 });

export const businesses = {
  userHeTong: record(() => Object.fromEntries(CONTRACTS.map((name) => [name, false])) as Contracts),
  /** Seconds of construction at the pond. */
  jianZaoLeftTime: number(720).as('getJianZaoLeftTimes', 'setJianZaoLeftTimes'),
  /** Contracts of the counter-attack group on offer today. */
  nixiHetongNum: records<ContractRecord>()
    .daily()
    .as('getNixiHetongNumArray', 'setNixiHetongNumArray'),
  provideMoneyArray: records<DebtRecord>(),

  /** Income waiting to be collected, by the title of the business. */
  shouYiMoneyCount: map<number>().as('getAllGameShouYi', 'setAllGameShouYi'),
  /** The IQ with which a business was first entered: its income grows with the IQ gained since. */
  jieSuoBaseIQ: map<number>().as('getALlJieSuoBaseIQ', 'setALlJieSuoBaseIQ'),

  // Tavern
  FengWeiHotelList: records<RestaurantRecord>(),
  FengWeiEarnMoney: record(() => ({ earnMoney: 0, xiaofei: 0 })),
  FengWeiZhaopin: record(() => ({ isZhaoPin: false, zhaopinLevel: 0 })),
  fengWeiGirlSpineStr: text(''),
  isNeedJiuGuanGuide: flag(true),

  // Food street
  industryList: records<IndustryRecord>(),
  BaoweiData: record<BaoweiData>(() => ({
    buildBlood: 1000000000,
    zhiyuanPeople: 1,
    isQianYue: false,
  })),

  // Recruits: of the courier station, the fish shop and the sewer service, in these places of the
  // list; of tea; of the smelter
  meiNvZhaoMuData: list<RecruitRecord>(),
  chaChangZhaoMuData: record(noRecruits),
  yeLianChangZhaoMuData: record(noRecruits),

  /** Seconds left of the smelter's automatic run, and the yuanbao it has made. */
  autoHeChangLeftTime: number(0),
  autoHeChangYuanbao: number(0),

  // Street stall and shops; what they offer changes every day
  ditan_data: records<KeyValue>().as('getDitanData', 'setDitanData'),
  ditanSaleGoodsIndex: number(0),
  kuaiDiList: records<DailyGood>().daily(),
  kuaiDiMangHeFirstIn: flag(false).as('getkuaiDiMangHeFirstIn', 'setkuaiDiMangHeFirstIn'),
  chaChangList: records<TeaPlot>().daily(),
  baiCaoJiList: records<DailyGood>().daily(),
  guShuList: records<DailyGood>().daily(),
  baiCaoJiShuoMingUnlock: flag(false),

  // Travelling trader
  daoyeGoodList: records<DealerOrderLine>(),
  daoyeJiaoHuo: flag(false),
  /** Refreshes of the order that were used. */
  daoyeShuaXin: number(0),
  /** 1 once the story has brought the trader. */
  daoyeIndex: number(0),
};
