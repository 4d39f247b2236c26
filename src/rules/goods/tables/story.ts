/*
 * Builds the list of story goods from short rows. Each group of rows is turned into records by
 * `storyGoods`, which gets the fields that the group shares, and the groups are spread into one
 * array together with the town and ancient orders from their own table. A good's `GMGameType` must
 * match the place to which a task sends the player for it, apart from the few exceptions that the
 * test of the tables lists.
 */
import { Good } from '../../good';
import { type StoryGood, type StoryRow, storyGoods, VIDEO } from '../record';
import { ANCIENT_ORDERS, TOWN_ORDERS } from './orders';

/**
 * Gives all its rows the same place. The type rules out a missing place, so goods without one,
 * such as `Good.Certificate`, go to `storyGoods` directly. Spreading keeps the written order,
 * which is why 'XiaoMaibu' has four separate calls: merging them would move goods within the
 * array.
 */
const from = (GMGameType: NonNullable<StoryGood['GMGameType']>, ...rows: StoryRow[]) =>
  storyGoods({ GMGameType }, rows);

/** The goods that tasks and the dealer ask for. Rows: id, name, price in gold. */
export const BagGoodsConfig: readonly StoryGood[] = [
  ...from(
    'XiaoMaibu',
    [Good.Board, '木板', 20],
    [Good.Gauze, '纱布', 20],
    [Good.Scissors, '剪刀', 50],
    [Good.Medicine, '药水', 200],
    [Good.Swaddle, '包被', 200, VIDEO],
  ),
  ...from('ShouLie', [Good.Chicken, '乌鸡', 200]),
  ...from(
    'XiaoMaibu',
    [Good.Fireworks, '烟花', 7000, VIDEO],
    [Good.MilkPowder, '进口奶粉', 80_000, VIDEO],
  ),
  ...storyGoods({}, [
    [Good.Certificate, '装修设计师证', 0],
    [Good.ApsaraPendant, '飞天玉佩', 0],
  ]),
  ...from('Diaoyu', [Good.DragonPendant, '龙形玉佩', 0, VIDEO]),
  ...from('IceWorld', [Good.PhoenixPendant, '凤形玉佩', 0, VIDEO]),
  ...from('XiaoMaibu', [Good.NewClothes, '衣服礼包', 10_000, VIDEO]),
  ...from(
    'Diaoyu',
    [Good.Nephrite, '和田玉', 0, VIDEO],
    [Good.Jadeite, '翡翠', 0, VIDEO],
    [Good.Chalcedony, '玉髓', 0, VIDEO],
  ),
  ...from('KuangShan', [Good.GoldOre, '金矿', 15_000_000, VIDEO]),
  ...from(
    'hecheng',
    [Good.ForgedMap, '皇玉藏宝图', 0, VIDEO],
    [Good.TrueMap, '皇玉藏宝图', 0, VIDEO],
  ),
  ...from('ShouLie', [Good.DragonTally, '青龙符/冼英', 0, VIDEO]),
  ...from('BaiCaoJi', [Good.SnowLotus, '雪莲花', 0, VIDEO]),
  ...from('Diaoyu', [Good.TigerTally, '白虎符/红玉', 0, VIDEO]),
  // The wife's things are ordinary goods, so that the street stall takes them.
  ...storyGoods({ gamePro: false }, [
    [Good.Coat, '衣服', 25_000],
    [Good.Handbag, '包包', 10_000],
  ]),
  ...TOWN_ORDERS,
  ...from('hecheng', [Good.GoldIngot, '金元宝', 0, VIDEO]),
  ...ANCIENT_ORDERS,
  ...from(
    'ChaChang',
    [Good.ShaolinTea, '少林禅茶', 0, VIDEO],
    [Good.SwordTea, '书剑古茶', 0, VIDEO],
    [Good.KungFuTea, '功夫茶', 0, VIDEO],
  ),
  ...from('IceWorld', [Good.BirdTally, '朱雀符/妇好', 0, VIDEO]),
  ...from('JiaLiGong', [Good.TortoiseTally, '玄武符/妙真', 0, VIDEO]),
  ...from('QinWangLing', [Good.QilinTally, '麒麟符/木兰', 0]),
  ...from('NiFengKuaidi', [Good.ChuManual, '楚氏心法', 0]),
  ...from(
    'XiaoMaibu',
    [Good.GoldGlasses, '金丝眼镜', 50_000],
    [Good.Tie, '领带', 100_000],
    [Good.MuscleShirt, '肌肉衣', 5000],
    [Good.Wig, '假发', 10_000, VIDEO],
  ),
  ...from('Diaoyu', [Good.RoyalSeal, '传国玉玺', 0, VIDEO]),
  ...from('QinWangLing', [Good.QinManual, '秦氏心法', 0]),
];
