/** What the popup says at the end of one scene. A scene leaves out what it never shows. */
export interface TaskResultText {
  selectContentStr?: string;
  selectLeftBtnStr?: string;
  selectRightBtnStr?: string;
  successTitle?: string;
  successStr?: string;
  successBtnStr?: string;
  /** The task is done, but it is nothing to laugh about. */
  isUneasy?: boolean;
  /** The video button of a success. */
  successBtnStr2?: string;
  failTitle?: string;
  failStr?: string;
  failADBtnStr?: string;
  failContinueBtnStr?: string;
}

/** By `idTag`. */
export const RESULT_TEXTS: readonly TaskResultText[] = [
  // 0: the birth
  {
    successStr: '恭喜，母子平安!',
    successBtnStr: '确认',
    failStr: '操作不当导致感染，需要医药费10000!',
    failADBtnStr: '免费治疗',
    failContinueBtnStr: '掏钱治病',
  },
  // 1: the lost child
  {
    selectContentStr: '经过多番查证，孩子被林家抱走了',
    selectLeftBtnStr: '抢回孩子',
    selectRightBtnStr: '忍气吞声',
    failStr: '寡不敌众被打伤赶出门，花费医药费30000!',
    failADBtnStr: '免费治疗',
    failContinueBtnStr: '确定',
  },
  // 2: the wife's new clothes
  {
    successTitle: '完美穿搭',
    successStr: '老婆心情不错，再接再厉!',
    successBtnStr: '确认',
    failTitle: '穿搭失败',
    failStr: '眼光太差老婆很不高兴，哄不好了!',
    failADBtnStr: '最美衣服',
    failContinueBtnStr: '重新试穿',
  },
  // 3: the interview; its scene passes the text with the real amount
  {
    successTitle: '剧情事件',
    successStr: '美女竟是林家奸细，盗取了公司重要机密，损失xxxx万!',
    successBtnStr: '确认',
    successBtnStr2: '追回资产',
    failStr: '失败了',
    failADBtnStr: '钞能力',
    failContinueBtnStr: '再来一次',
  },
  // 4: caught in the act
  {
    successStr: '林邪勃然大怒，将军被当局杖杀，储君夫人被打入佳丽宫',
    successBtnStr: '确认',
    isUneasy: true,
  },
  // 5: looking for Chu Feng
  {
    selectContentStr: '经过一番查找，楚峰因夜探王城被林邪抓获，生死不明',
    selectLeftBtnStr: '立即探查',
    selectRightBtnStr: '从长计议',
    failStr: '思虑不周匆匆行事，起事失败损失粮草将士共计10万元宝',
    failADBtnStr: '挽回损失',
    failContinueBtnStr: '休养生息',
  },
  // 6: the fallen come home
  {
    successTitle: '剧情事件',
    successStr: '经过一番恶战，最终夺回了冼英和红玉两位将军的遗体',
    successBtnStr: '厚葬',
  },
  // 7: the crown prince's seat
  {
    successStr: '老婆拿走了木兰符，承诺搞定林邪，让你回去静候佳音',
    successBtnStr: '确定',
    isUneasy: true,
  },
  // 8: the palace gate
  {
    selectContentStr: '老婆带领木兰女将逼宫，我方势单力薄不宜作战',
    selectLeftBtnStr: '背水一战',
    selectRightBtnStr: '暂时撤退',
    failStr: '我方刚拿下王城战士未作休整，不敌木兰女将，王位落入林珊之手',
    failContinueBtnStr: '确定',
  },
  // 9: the son comes back
  {
    successTitle: '剧情事件',
    successStr: '长时间的囚禁孩子心灵受到极大创伤，需要陪伴',
    successBtnStr: '确定',
  },
  // 10: the disguise
  { successStr: '易容成功，获得参加王后宫健美大赛资格', successBtnStr: '即刻出发' },
];
