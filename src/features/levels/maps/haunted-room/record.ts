/*
 * Lists the ten things to find in the haunted room and one spoken call; the four things marked
 * `isCanTouch: false` start out shut away or covered in the scene.
 */
import { type ItemOf, line, type MapRecord } from '../shared';

export const RECORD = {
  ChaNode: {
    ChangPao: { desc: '戏服', isCanTouch: false },
    ChangXue: { desc: '长靴' },
    FaZan: { desc: '发簪' },
    ShuXin: { desc: '书信', isCanTouch: false },
    PiPa: { desc: '琵琶' },
    BoPian: { desc: '拨片' },
    DiaoZhui: { desc: '定情玉佩' },
    QuPu: { desc: '曲谱', isCanTouch: false },
    HuaZhuangHe: { desc: '化妆盒' },
    JiaZhuang: { desc: '嫁妆', isCanTouch: false },
  },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;

export const CALL = line(0, '娘子——我考完啦！', { effectUrl: 'sound/niangzi' });
