/** One of them hangs above the table. */
export const SLOGANS = ['搏一搏单车变摩托', '时也、命也，来一把'];

export const TIPS = {
  noGold: '去地摊或商人处换钱再来',
  noBall: '请选择任意小球',
  tooPoor: '余额不足挣钱去吧',
};

/**
 * Must agree with awardMoney, which is twice the stake.
 */
export const NOTE = '注：奖励为投入金额的2倍';

export const LOSS = { title: '选择错误', line: '运气不佳，没有中奖呢~' };
/**
 * The sum arrives as text, already shortened for reading.
 */
export const win = (gold: string) => ({
  title: '恭喜中奖',
  line: `恭喜您选对了，获得${gold}元!`,
  isWin: true,
});
