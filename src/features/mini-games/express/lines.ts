/*
 * Holds the station's wording, with the size of a refill taken from the place's settings so that
 * the texts follow it.
 */
import type { BoxWords } from '../shared/box-popup';
import { DRAW_PLACES } from '../shared/places';
import { labelOf } from './requests';

export const request = (parcel: number) => `老板，${labelOf(parcel)}的快递`;
export const WRONG_PARCEL = '取错了！';

const { full } = DRAW_PLACES.express.goes;

export const BLIND_BOX: BoxWords = {
  names: {
    popup: 'tankuang',
    open: 'btn_open',
    count: 'leftTimes',
    video: 'btn_openAd',
    close: 'btn_close',
  },
  title: '快递盲盒',
  teaser: '三年没人来取，摇着还有响儿',
  aboutVideo: `看一次广告免费获取${full}次数`,
  // With 4 boxes to a refill and 3 left it reads 开启盲盒（3/4）.
  open: (left) => `开启盲盒（${left}/${full}）`,
  video: `获取次数x${full}`,
};
