/** What the hero calls; two lines of six characters fit his bubble. */
export const CRIES = {
  empty: ['摊儿有了，\n西北风也有！'],
  hawking: ['走过路过，\n不要错过！', '老板穿背心，\n价格最良心！', '瞧一瞧嘞，\n看看不要钱！'],
  sold: ['谢谢老板！', '您真识货！', '好嘞，拿好！'],
  soldOut: ['对不住，\n刚卖完！'],
  allSold: ['全卖光啦！\n老板大气！'],
} as const;

export const SOURCES = '摆摊物品可从长白山，松花江，\n垃圾桶，零工日结，小卖部中获取';
export const OFFER = '不挑了，我帮你<color=#ffe45c>清空货仓</color>！';
