import { type StoryGood, type StoryRow, storyGoods, VIDEO } from '../record';
import { ANCIENT_ORDERS, TOWN_ORDERS } from './orders';

const from = (GMGameType: NonNullable<StoryGood['GMGameType']>, ...rows: StoryRow[]) =>
  storyGoods({ GMGameType }, rows);

/** The goods that tasks and the dealer ask for. Rows: id, name, price in gold. */
export const BagGoodsConfig: readonly StoryGood[] = [
  ...from(
    'XiaoMaibu',
    [1701, '木板', 20],
    [1702, '纱布', 20],
    [1703, '剪刀', 50],
    [1704, '药水', 200],
    [1705, '包被', 200, VIDEO],
  ),
  ...from('ShouLie', [1706, '乌鸡', 200]),
  ...from('XiaoMaibu', [1707, '烟花', 7000, VIDEO], [1708, '进口奶粉', 80_000, VIDEO]),
  ...storyGoods({}, [
    [1709, '装修设计师证', 0],
    [1710, '飞天玉佩', 0],
  ]),
  ...from('Diaoyu', [1711, '龙形玉佩', 0, VIDEO]),
  ...from('IceWorld', [1712, '凤形玉佩', 0, VIDEO]),
  ...from('XiaoMaibu', [1713, '衣服礼包', 10_000, VIDEO]),
  ...from('Diaoyu', [1714, '和田玉', 0, VIDEO], [1715, '翡翠', 0, VIDEO], [1716, '玉髓', 0, VIDEO]),
  ...from('KuangShan', [1717, '金矿', 15_000_000, VIDEO]),
  ...from('hecheng', [1718, '皇玉藏宝图', 0, VIDEO], [1719, '皇玉藏宝图', 0, VIDEO]),
  ...from('ShouLie', [1722, '青龙符/冼英', 0, VIDEO]),
  ...from('BaiCaoJi', [1723, '雪莲花', 0, VIDEO]),
  ...from('Diaoyu', [1724, '白虎符/红玉', 0, VIDEO]),
  // The wife's things are ordinary goods, so that the street stall takes them.
  ...storyGoods({ gamePro: false }, [
    [1720, '衣服', 25_000],
    [1721, '包包', 10_000],
  ]),
  ...TOWN_ORDERS,
  ...from('hecheng', [1770, '金元宝', 0, VIDEO]),
  ...ANCIENT_ORDERS,
  ...from(
    'ChaChang',
    [2701, '少林禅茶', 0, VIDEO],
    [2702, '书剑古茶', 0, VIDEO],
    [2703, '功夫茶', 0, VIDEO],
  ),
  ...from('IceWorld', [2704, '朱雀符/妇好', 0, VIDEO]),
  ...from('JiaLiGong', [2705, '玄武符/妙真', 0, VIDEO]),
  ...from('QinWangLing', [2706, '麒麟符/木兰', 0]),
  ...from('NiFengKuaidi', [2707, '楚氏心法', 0]),
  ...from(
    'XiaoMaibu',
    [2708, '金丝眼镜', 50_000],
    [2709, '领带', 100_000],
    [2710, '肌肉衣', 5000],
    [2711, '假发', 10_000, VIDEO],
  ),
  ...from('Diaoyu', [2712, '传国玉玺', 0, VIDEO]),
  ...from('QinWangLing', [2713, '秦氏心法', 0]),
];

/** Glasses, tie, muscle shirt and wig: the hero as his brother. */
export const DISGUISE = [2708, 2709, 2710, 2711];
