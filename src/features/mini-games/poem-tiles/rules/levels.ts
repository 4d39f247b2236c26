import { User } from '../../../../core/save';
import { UserManager } from '../../../../rules';
import type { Level } from './board';
import { getSingleLayerData } from './grid';
import { LINES } from './poems';

export const IQ_REWARD = 50;
const RANDOM_LAYERS = 10;
const TILES_PER_LAYER = 20;

export const FIRST_LEVEL: Level = {
  difficult: 6,
  result: LINES.slice(0, 4),
  layers: () => [
    [30, 32, 34, 36, 38, 86, 88, 90, 92, 94],
    [44, 46, 48, 50, 52, 100, 102, 104, 106, 108],
  ],
};

export const SECOND_LEVEL: Level = {
  difficult: 2,
  result: LINES,
  layers: () => Array.from({ length: RANDOM_LAYERS }, () => getSingleLayerData(TILES_PER_LAYER)),
};

/** Books a win of the second level. Returns the IQ that it brings: only the first brings any. */
export function bookWin(): number {
  if (User.getIsFinishFKSC()) return 0;
  UserManager.addUserIQ(IQ_REWARD);
  User.setIsFinishFKSC(true);
  return IQ_REWARD;
}
