import {
  GateStage,
  GuideStage,
  HomeStage,
  Taken,
  type UserGameData,
  WifeStage,
} from '../../core/save';
import type { Contracts } from '../../core/save/fields/businesses';
import { IndustryConfigs, newStall } from '../businesses/food-street-table';
import { FeiweiConfigs, newRestaurant } from '../businesses/tavern-table';
import { LEASES, type LeaseName } from '../contracts';
import { BELONGINGS, BIRTH_TOOLS, DISGUISE, Good } from '../good';
import { describeGood } from '../goods/catalogue';
import { allStocksConfig, LIN_GROUP, type StockRecord } from '../markets/stock-table';
import { RENTALS } from '../rentals';

/** Fields of the save record. */
export type Save = Partial<UserGameData>;

/** What a main task needs and leaves behind, beyond what the conversations around it do. */
export interface Trace {
  /** What the player has saved up when it starts, so that it can be played at once. */
  needs?: Save;
  /** Fields as they are when it ends. */
  leaves?: Save;
  signs?: keyof Contracts;
  /** Goods that come into the bag, if not those that the task asks for; and goods that leave it. */
  gains?: number[];
  uses?: number[];
}

const ALL_RESTAURANTS = FeiweiConfigs.map((row) => ({
  ...newRestaurant(row),
  isLock: false,
  zhuangxiuTime: 0,
}));
/** The stall whose recipe comes with the lease, and four more. */
const FIVE_STALLS = IndustryConfigs.map((row) => ({
  ...newStall(row),
  isLock: ![31, 0, 1, 2, 3].includes(row.IndustryId),
}));

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
const priceOf = (...goods: Good[]) => sum(goods.map((good) => describeGood(good).priceNum));
const LIN_SHARES = allStocksConfig.find(({ stockName }) => stockName === LIN_GROUP) as StockRecord;

const gold = (money: number): Save => ({ money });
const yuanBao = (yuanBao: number): Save => ({ yuanBao });
const lease = (name: LeaseName): Trace => ({
  needs: gold(LEASES[name].rent),
  signs: LEASES[name].flag,
});

/**
 * By task. A value stands until a later row changes it; gold and yuanbao are those of the price. What
 * candidates, the plantation and battles cost is copied: their tables lie with the features, above the
 * rules, and so do the play-throughs that fail at another price.
 */
export const TRACES: Record<number, Trace> = {
  501: {
    needs: { firstStepIndex: GuideStage.Cleaning },
    leaves: {
      firstStepIndex: GuideStage.Rubbish,
      roomGoodStatus: HomeStage.Clean,
      unLockGameNameTab: ['lajitong'],
    },
  },
  502: { leaves: { firstStepIndex: GuideStage.Coat, roomGoodStatus: HomeStage.Mended }, gains: [] },
  503: {
    leaves: {
      firstStepIndex: GuideStage.Chicken,
      roomGoodStatus: HomeStage.CoatGiven,
      money: priceOf(...BELONGINGS),
    },
  },
  504: {
    leaves: {
      roomGoodStatus: HomeStage.InLabour,
      money: priceOf(...BELONGINGS) - priceOf(...BIRTH_TOOLS),
    },
  },
  505: { leaves: { roomGoodStatus: HomeStage.WithBaby }, uses: BIRTH_TOOLS },
  507: { leaves: { firstStepIndex: GuideStage.FirstOrder } },
  509: { uses: [Good.Fireworks] },
  510: { leaves: { firstStepIndex: GuideStage.Jade } },
  511: { needs: gold(priceOf(Good.MilkPowder)) },
  513: lease('buyCT'),
  514: { gains: [Good.NewClothes] },
  515: { leaves: { roomGoodStatus: HomeStage.NewClothes } },
  517: lease('buyKDZ'),
  518: lease('buyXSD'),
  519: lease('buyLSJG'),
  // All restaurants but the last cost gold.
  520: {
    needs: gold(sum(FeiweiConfigs.slice(0, -1).map(({ unLockMoney }) => unLockMoney))),
    leaves: { FengWeiHotelList: ALL_RESTAURANTS },
    gains: [Good.Certificate],
  },
  // The three stakes on the first candidate.
  521: { needs: gold(1_090_000) },
  523: {
    needs: gold(RENTALS.MeiShiJie.rent),
    leaves: { BaoweiData: { isQianYue: true } },
    gains: [Good.CoconutChicken],
  },
  524: { leaves: { industryList: FIVE_STALLS }, uses: [Good.CoconutChicken] },
  526: {
    // Twice what all shares cost at their start price.
    needs: gold(2 * LIN_SHARES.startPrice * LIN_SHARES.stockSum),
    leaves: {
      myStockData: {
        [LIN_GROUP]: {
          stockName: LIN_GROUP,
          buyPrice: LIN_SHARES.startPrice,
          prossess: LIN_SHARES.stockSum,
        },
      },
    },
    signs: 'buyJiTuan',
  },
  527: { leaves: { isChongFanHaoMen: true } },
  530: { leaves: { firstStepIndex: GuideStage.SecondOrder, guWanShiChangIndex: GateStage.Quiet } },
  531: { leaves: { firstStepIndex: GuideStage.WayDowntown } },
  532: { needs: gold(RENTALS.YeLianChang.rent), signs: 'buyYeLianChang', gains: [Good.ForgedMap] },
  533: { leaves: { guWanShiChangIndex: GateStage.Quiet }, uses: [Good.ForgedMap] },
  534: { gains: [Good.TrueMap] },
  535: { leaves: yuanBao(20_000) },
  536: { leaves: { guWanShiChangIndex: GateStage.Open } },
  537: { needs: yuanBao(15_000) },
  538: { leaves: yuanBao(0), signs: 'buyChaChang' },
  539: { leaves: { firstStepIndex: GuideStage.Battlefield } },
  540: { leaves: { yuanBao: 200_000, isFinishTask540: true } },
  543: { leaves: { newRoomStatus: WifeStage.Well } },
  544: { needs: yuanBao(200_000), leaves: { firstStepIndex: GuideStage.Done } },
  546: { needs: yuanBao(1_250_000), leaves: { xiaoYanZhanChangStatus: Taken.Wall } },
  548: { needs: yuanBao(2_700_000), leaves: { xiaoYanZhanChangStatus: Taken.SingersPalace } },
  550: { needs: yuanBao(7_700_000) },
  553: { needs: yuanBao(11_400_000) },
  556: { needs: yuanBao(14_200_000), leaves: { xiaoYanZhanChangStatus: Taken.Garden } },
  558: { uses: DISGUISE },
  // The three stakes on the fifth candidate.
  559: { needs: yuanBao(37_959), leaves: { xiaoYanZhanChangStatus: Taken.QueensPalace } },
  560: { leaves: { roomGoodStatus: HomeStage.SonBack } },
  561: { needs: yuanBao(18_000_000) },
  562: { leaves: { xiaoYanZhanChangStatus: Taken.PrincesPalace } },
  // Forty levels, so that the poem's 50 are enough.
  563: { needs: { userIQ: 90 }, leaves: { userIQ: 140 } },
  565: { needs: yuanBao(25_000_000), leaves: { xiaoYanZhanChangStatus: Taken.RoyalPalace } },
};
