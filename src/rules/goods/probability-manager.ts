import type { DrawGameKey } from '../draw-game-key';
import { POOLS } from './pools';

/** The weights of a draw, and the counting that decides which draws may force a wanted good. */
export const ProbabilityManager = {
  /** Counts the draw, and gives its weights. */
  getMangHeProbability(key: DrawGameKey, count: number, isVideo: boolean, tool: string) {
    ProbabilityManager.gameClickTimeAdd(key, isVideo);
    return POOLS[key].weightsFor(count, isVideo, tool);
  },

  gameClickTimeAdd(key: DrawGameKey, isVideo: boolean): void {
    if (key !== 'Dustbin') POOLS[key].countDraw(isVideo);
  },

  /** The rubbish bin's screen counts for itself: only the rummages that a button starts. */
  gameClickLajiTimeAdd: (isVideo: boolean): void => POOLS.Dustbin.countDraw(isVideo),

  getCanChangeList: (key: DrawGameKey): boolean => POOLS[key].takeForcingChance(),
};
