/*
 * Gives the lines spoken in the rescue at sea and its hints.
 */
import { narration } from '../shared';

export const GRANNY_SAYS = {
  dance: narration('奶奶：天塌下来，每天这支舞也不能停！'),
  ship: narration('奶奶：哎哟，还是豪华游轮坐着舒坦！'),
  wine: narration('奶奶：汽水哪行？八二年的红酒才解渴！'),
  seafood: narration('奶奶：吃好喝好，龙虾就当咸菜啦！'),
  lights: narration('奶奶：灯光打起来，气氛搞起来！'),
  toilet: narration('奶奶：破圈圈换金马桶，这才坐得舒服！'),
  swimRing: narration('奶奶：小鱼怪可怜的，给它套个游泳圈！'),
  goldTeeth: narration('奶奶：镶一口金牙，小鱼你多吃点儿！'),
  cleanSea: narration('奶奶：水这下干净了，都能照镜子喽！'),
};
export const AT_YOUR_SERVICE = narration('服务员：美丽的女士，很荣幸为您服务！');
export const BACK_AGAIN = narration('爷爷：老伴儿，我上天转了一圈，回来啦！');

/**
 * The index is the number passed to step and hint, so the order must hold: 0 is the dance, 10 the
 * old man.
 */
export const HINTS = [
  '把钱拖给奶奶',
  '把钱拖到木桶上',
  '把钱拖到船上的帅哥海报上',
  '把钱拖到服务员托盘里的汽水上',
  '把钱拖到船上的空餐桌上',
  '把钱拖到船边挂着灯泡的围栏上',
  '把钱拖到船头的破游泳圈上',
  '把钱拖给鲨鱼',
  '再给缺牙的鲨鱼一次钱',
  '把钱扔进脏兮兮的海水里',
  '把钱拖给水里的爷爷',
];
