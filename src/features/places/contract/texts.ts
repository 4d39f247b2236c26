/*
 * Holds the words of the contracts, one entry for each lease or rental. The sheet adds the
 * numerals and the 甲方 before the seller, so neither belongs in these texts. The rent isn't here
 * either; it reaches the sheet as a number of its own.
 */
import type { LeaseName, RentalName } from '../../../rules';

export interface Wording {
  title: string;
  seller: string;
  /** What the player gets, what it brings him, and the seller's small print. */
  clauses: readonly string[];
}

/**
 * The Record type makes a new lease or rental fail to compile until it has its wording. A clause
 * should stay under about 30 characters: at size 27 a line of 408 holds 15, and there is room for
 * two lines.
 */
export const WORDINGS: Record<LeaseName | RentalName, Wording> = {
  buyCT: {
    title: '水产承包合同',
    seller: '松花江畔渔业队',
    clauses: [
      '江畔的渔屋、码头交乙方承包，即日起改名顾氏水产。',
      '江里钓上来的东西，全归乙方，卖鱼的收益随时可取。',
      '鱼不上钩，甲方概不负责。',
    ],
  },
  buildCT: {
    title: '鱼塘建造合同',
    seller: '镇工程队',
    clauses: [
      '甲方在松花江畔为乙方建造鱼塘一座。',
      '工钱一次付清，包工包料。',
      '只管挖塘，不管放鱼。',
    ],
  },
  buyKDZ: {
    title: '快递站承包合同',
    seller: '小鸟快递',
    clauses: [
      '快递站连同货车，交乙方承包，即日起改名顾氏快递。',
      '没有人认领的包裹，任乙方拆，运费收益随时可取。',
      '招牌上那只鸟，甲方要带走。',
    ],
  },
  buyXSD: {
    title: '下水道承包合同',
    seller: '管道疏通队',
    clauses: [
      '全镇的下水道统统交乙方承包，即日起改名顾氏环卫。',
      '管道里掏出的东西，全归乙方，疏通的收益随时可取。',
      '气味随管道附送，不另收费。',
    ],
  },
  buyLSJG: {
    title: '酒楼转让合同',
    seller: '林邪',
    clauses: [
      '林氏酒楼连桌带椅，转给乙方，即日起改名顾氏酒楼。',
      '各厅由乙方自己装修、自己经营，收益全归乙方。',
      '本少自愿卖的，跟下水道无关！',
    ],
  },
  MeiShiJie: {
    title: '美食街转让合同',
    seller: '林氏商管',
    clauses: [
      '整条街三十四个摊位，转给乙方，即日起改名顾氏美食街。',
      '一张食谱开一个摊，收益全归乙方。签约就送椰子鸡食谱。',
      '手头紧，也可以借币签约。',
    ],
  },
  YeLianChang: {
    title: '冶炼厂转让合同',
    seller: '省城冶金公司',
    clauses: [
      '厂房、熔炉连同工作台，转给乙方，即日起改名顾氏冶炼。',
      '矿石乙方自备，炉里炼出来的元宝，全归乙方。',
      '手头紧，也可以借币签约。',
    ],
  },
};
