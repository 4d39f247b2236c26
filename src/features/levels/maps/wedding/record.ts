/*
 * Lists the ten things to find with their captions, and derives the type of their names.
 */
import type { ItemOf, MapRecord } from '../shared';

/**
 * `satisfies` checks the shape but keeps the exact keys for `Name`.
 */
export const RECORD = {
  ChaNode: {
    LaoTaiTaiLian: { desc: '老太太脸', isCanTouch: false },
    WaWaLian: { desc: '娃娃脸' },
    JingZhongLian: { desc: '镜中脸' },
    XiaoHaiLian: { desc: '小孩脸' },
    LianPu: { desc: '脸谱' },
    ZhongKuiLian: { desc: '钟馗脸' },
    MaoLian: { desc: '猫脸' },
    JinTongLian: { desc: '金童脸' },
    YuNvLian: { desc: '玉女脸' },
    MianJu: { desc: '面具', isCanTouch: false },
  },
} satisfies MapRecord;

export type Name = ItemOf<typeof RECORD>;
