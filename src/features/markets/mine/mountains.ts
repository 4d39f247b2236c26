export type PriceClass = '高' | '中' | '低';

export interface Mountain {
  id: number;
  mountingName: string;
  priceType: PriceClass;
  /** Of one dig, in gold. */
  mountingPrice: number;
  mountingDesc: string;
  iconName: string;
  /** A still picture, or one that moves. */
  mountingEffectType: 'Sprite' | 'Spine';
  effectPath: string;
  /** What a dig may bring, in tons, and the chance of each in percent. */
  getMineralsNum: readonly number[];
  getMineralsRateArr: readonly number[];
}

type Row = [
  name: string,
  priceType: PriceClass,
  price: number,
  icon: string,
  picture: string,
  tons: number[],
  chances: number[],
];

const ROWS: Row[] = [
  ['昆仑雪山', '高', 1_200_000_000, '雪山', '雪山', [70, 80, 100], [20, 40, 40]],
  ['千年火山', '高', 950_000_000, '火山', '火山', [60, 70, 80], [20, 40, 40]],
  ['神架仙山', '高', 760_000_000, '仙山', '仙山', [50, 60, 70], [20, 40, 40]],
  ['极地黑山', '高', 680_000_000, '黑山', '黑山', [40, 50, 60], [30, 30, 40]],
  ['西疆玉山', '中', 500_000_000, '玉山', '玉山', [30, 40, 50], [30, 40, 30]],
  ['南极冰山', '中', 420_000_000, '冰山', '冰山', [28, 32, 40], [30, 30, 40]],
  ['日照金山', '中', 360_000_000, '金山', '金山', [24, 28, 35], [30, 30, 40]],
  ['北境银山', '中', 250_000_000, '银山', '银山', [20, 24, 30], [30, 30, 40]],
  ['炎地镜山', '中', 200_000_000, '镜山', '镜山', [18, 20, 28], [30, 30, 40]],
  ['荒野陨山', '中', 165_000_000, '陨山', '陨石山', [15, 18, 23], [40, 40, 20]],
  ['东岭石山', '低', 100_000_000, '石山', '石头山', [13, 15, 20], [40, 40, 20]],
  ['荒漠丘山', '低', 86_000_000, '丘山', '沙丘', [11, 13, 18], [40, 40, 20]],
  ['村南土山', '低', 75_000_000, '土山', '土堆山', [8, 10, 15], [40, 40, 20]],
  ['中东垃圾山', '低', 68_000_000, '垃圾山', '垃圾', [6, 8, 12], [40, 40, 20]],
  ['密林竹山', '低', 50_000_000, '竹山', '竹山', [5, 7, 9], [40, 40, 20]],
];

const DESCRIPTIONS: Record<string, string> = {
  雪山: '万山之祖，雪有多厚，底下的金子就有多厚。',
  火山: '烧了一千年，金子都替你炼到七分熟了。',
  仙山: '神仙搬走时走得急，家底全落在山里。',
  黑山: '黑得伸手不见五指，伸手却能摸到金子。',
  玉山: '别人来这儿捡玉，嫌金子硌脚。',
  冰山: '露出来的只是一角，值钱的都冻在下面。',
  金山: '都说那是太阳照的，可阴天它也这么亮。',
  银山: '外面一层是银的，那只是包装。',
  镜山: '山壁亮得能照人，照见的都是未来的首富。',
  陨山: '天上掉的不是馅饼，但馅儿是金的。',
  石山: '看着是块老实石头，其实藏了私房钱。',
  丘山: '吹尽黄沙始到金，记得戴口罩。',
  土山: '村长家的鸡在这儿刨出过金豆子。',
  垃圾山: '垃圾是放错地方的宝贝，这儿放错了一整山。',
  竹山: '挖不着多少金子，好歹还能挖两根笋。',
};

export const AllMountingConfig: readonly Mountain[] = ROWS.map(
  ([mountingName, priceType, mountingPrice, iconName, effectPath, tons, chances], id) => ({
    id,
    mountingName,
    priceType,
    mountingPrice,
    mountingDesc: DESCRIPTIONS[iconName] ?? '',
    iconName,
    mountingEffectType: 'Sprite',
    effectPath,
    getMineralsNum: tons,
    getMineralsRateArr: chances,
  }),
);
