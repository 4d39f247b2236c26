import type { BoxWords } from '../shared/box-popup';
import { DRAW_PLACES } from '../shared/places';

/** What the two clay guards say: the first on the left, the second on the right. */
export const GUARDS = {
  greeting: '三十年了，就你一个客人。',
  greetingAgain: '又来啦？我俩连姿势都没换。',
  afterChest: ['我是陶的，我啥也没看见。', '三十年没发工钱，随便拿。', '开箱可以，别碰我，掉渣。'],
  allOpen: '搬空了？给大王留双鞋吧。',
  refreshed: '大王的家底，厚着呢。',
};

export const CHEST: BoxWords = {
  names: { popup: 'tipBoxNode', open: 'btnFree', count: 'label', video: 'btnAd', close: '关闭' },
  title: '秦王宝箱',
  teaser: '封了三十年，缝里还透着光',
  aboutVideo: '今天的次数用完了',
  open: (left) => `开启${left}/${DRAW_PLACES.tomb.goes.full}`,
  video: '获取次数',
};
