import { keepWhole } from '../engine';

/** People, places and sayings that no dictionary knows. Lines don't break inside them. */
keepWhole(
  [
    '顾嘉 秦嘉 顾卫 卫卫 小顾 林珊 珊珊 林霸 林邪 厉娜 启兰 姐夫',
    '楚峰 楚靓 楚丽 楚瑶 老陈 冼英 红玉 妇好 妙真 木兰 铁将军 屠万山',
    '长白山脉 松花江畔 小鸟快递 秦氏部落 楚氏部落 御花园 佳丽宫 王后宫 储君宫 秦王陵 冶炼厂',
    '乌鸡 寒丹 玉佩 兵符 元宝 挖机 本少 本储君 老臣 末将',
  ].flatMap((row) => row.split(' ')),
);
