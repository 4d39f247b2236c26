/** What the shopkeeper says, by the occasion. */
export const KEEPER = {
  greeting: '随便看！摸坏了算买。',
  missing: '没你要的？婶儿重新进货就有！',
  restocked: '新货到喽，还热乎呢！',
  sold: '拿好！好用再来啊。',
  poor: '赊账？婶儿耳背。',
  empty: '连货架你也想要？',
};

export type Occasion = keyof typeof KEEPER;

export const TIPS = { bought: '购买成功！', poor: '余额不足，请去地摊或者商人处换钱再来！' };

/** Under each card while the whole shelf is offered. */
export const tourOf = (place: number, count: number) =>
  `整个货架挨个挑（${place}/${count}），不要就换下一样`;
