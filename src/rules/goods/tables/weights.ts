/*
 * Holds the chances with which each place yields its goods. A weight belongs to the position with
 * the same index in the place's list, so inserting or moving a good there shifts the chances of
 * those behind it. Over the positions in use each table must add up to 100, which the test of the
 * tables checks; entries beyond the list are ignored there.
 */
import type { DrawGameKey } from '../../draw-game-key';

/** The chance of each position of a place's list of goods, in percent. */
export type DrawWeightTable = readonly number[];

/** Which table a draw uses: the first of `several`, `video`, `tools` and `plain` that fits it. */
export interface Weights {
  /** For any count but 1. */
  several?: DrawWeightTable;
  /**
   * Comes before `tools`, so where a place has both, as ShouLie does, a draw with a video doesn't
   * depend on the tool.
   */
  video?: DrawWeightTable;
  /**
   * By the name of the tool. The keys are plain strings, so the compiler doesn't notice a misspelt
   * one.
   */
  tools?: Record<string, DrawWeightTable>;
  /**
   * The last resort. ShouLie and TaoFen have none, as their draws go by tool or video.
   */
  plain?: DrawWeightTable;
}

/**
 * Serves TaoFen both as a tool's table and as its video table, so a change affects both. The five
 * zeros keep the first five positions from being drawn; the rest is 12 + 32 + 27 + 16 + 6 + 4 + 3
 * = 100.
 */
const RAKE = [0, 0, 0, 0, 0, 4, 4, 4, 8, 8, 8, 8, 9, 9, 9, 8, 8, 3, 3, 2, 2, 1, 1, 1];

/** Videos and better tools move the weight towards the dear end, where wanted goods stand. */
// biome-ignore format: one table on each line
export const WEIGHTS: Record<DrawGameKey, Weights> = {
  NiFengKuaidi: {
    plain: [5, 5, 5, 5, 5, 5, 5, 5, 5, 6, 6, 6, 6, 6, 5, 5, 5, 5, 1, 1, 1, 1, 1],
  },
  JiaLiGong: {
    plain: [5, 5, 6, 6, 5, 5, 6, 6, 5, 5, 5, 5, 6, 6, 5, 5, 4, 4, 3, 3],
  },
  QinWangLing: {
    plain: [5, 5, 5, 6, 6, 6, 5, 5, 5, 6, 6, 6, 6, 6, 3, 4, 4, 4, 4, 3],
  },
  ShouLie: {
    tools: {
      ShengZi: [7, 7, 8, 8, 8, 7, 7, 7, 7, 5, 5, 5, 3, 3, 3, 3, 3, 1, 1, 1, 1, 0, 0, 0],
      GongNu: [6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 4, 3, 3, 2, 2, 1, 1, 0, 0, 0],
      LieQiang: [0, 0, 0, 0, 0, 5, 5, 5, 5, 5, 5, 6, 7, 7, 8, 8, 7, 7, 6, 6, 2, 2, 2, 2],
      Wang: [0, 0, 0, 0, 0, 5, 5, 5, 5, 6, 6, 6, 6, 6, 6, 6, 6, 6, 5, 5, 4, 4, 4, 4],
    },
    video: [0, 0, 0, 0, 0, 0, 3, 3, 4, 4, 7, 7, 7, 7, 8, 8, 8, 7, 7, 7, 7, 2, 2, 2],
  },
  TaoFen: {
    tools: {
      gunzi: [6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 6, 4, 4, 3, 3, 2, 2, 2, 1, 1, 0, 0, 0],
      tanhuangguan: [2, 2, 2, 2, 2, 6, 6, 6, 6, 7, 7, 7, 7, 7, 7, 5, 5, 3, 3, 3, 2, 2, 1, 0, 0],
      xichengqi: [5, 5, 5, 5, 5, 7, 7, 7, 7, 7, 7, 6, 6, 6, 6, 3, 3, 2, 1, 0, 0, 0, 0, 0],
      jiuchidingpa: RAKE,
    },
    video: RAKE,
  },
  XiaoMaibu: {
    plain: [4, 4, 4, 4, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 3, 3, 3, 3, 3, 3, 1, 1, 1, 1, 1, 1, 0, 0, 0, 0, 0, 0, 0],
    video: [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 3, 3, 3, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 3, 3],
  },
  IceWorld: {
    plain: [5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 0, 0, 0, 0],
    video: [0, 0, 0, 0, 0, 0, 0, 0, 5, 5, 6, 6, 8, 8, 9, 9, 9, 10, 10, 3, 3, 3, 3, 3],
  },
  Dustbin: {
    plain: [2, 2, 2, 2, 6, 6, 6, 6, 6, 6, 6, 5, 5, 5, 5, 5, 5, 5, 5, 3, 3, 3, 1, 0, 0],
    several: [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 5, 5, 5, 10, 10, 10, 10, 10, 10, 10, 10, 2, 2, 1],
  },
  Diaoyu: {
    plain: [8, 8, 8, 8, 7, 7, 7, 7, 5, 5, 5, 5, 3, 3, 3, 3, 2, 2, 2, 2, 0, 0, 0, 0, 0, 0],
    video: [0, 0, 0, 0, 0, 0, 0, 0, 0, 4, 4, 4, 5, 7, 7, 7, 8, 8, 8, 8, 6, 6, 5, 5, 4, 4],
  },
  ChaChang: {
    plain: [5, 5, 5, 5, 7, 7, 7, 7, 7, 7, 6, 6, 6, 5, 5, 3, 3, 2, 2, 0, 0, 0],
    video: [0, 0, 0, 0, 0, 0, 0, 8, 8, 10, 10, 10, 10, 10, 8, 8, 8, 2, 2, 2, 2, 2],
  },
  BaiCaoJi: {
    plain: [10, 10, 10, 8, 8, 8, 8, 8, 5, 5, 5, 3, 3, 3, 2, 2, 2, 0, 0, 0],
    video: [0, 0, 0, 1, 1, 10, 10, 10, 10, 10, 10, 10, 10, 3, 3, 3, 3, 2, 2, 2],
  },
  GuShu: {
    plain: [11, 11, 11, 11, 11, 11, 11, 11, 12],
  },
};
