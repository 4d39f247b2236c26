/*
 * Lists the ten things to find with their captions; the two marked `isCanTouch: false` must be
 * released before a tap finds them.
 */
import type { ItemOf, MapRecord } from '../shared';

export const RECORD = {
  ChaNode: {
    jiaoqi: { desc: '脚气' },
    nvqi: { desc: '怒气' },
    kouqi: { desc: '口气', isCanTouch: false },
    anqi: { desc: '氨气', isCanTouch: false },
    qishui: { desc: '汽水' },
    zhengqi: { desc: '蒸汽' },
    nuanqi: { desc: '暖气' },
    wuqi: { desc: '雾气' },
    ranqi: { desc: '燃气' },
    shaqi: { desc: '杀气' },
  },
} satisfies MapRecord;

/**
 * Derived from the record, so a new entry there widens this type by itself.
 */
export type Name = ItemOf<typeof RECORD>;
