import type { GameInfo } from '../../../core/common5/level-list';
import type { LevelDefinition } from './definition';

/** A level as it is being played. The selection may move on before the play has ended. */
export interface Play {
  /** The name of its file and its bundle. */
  name: string;
  /** Its number. A level without one saves nothing, pays no IQ and has no next level. */
  number: number | undefined;
  record: GameInfo;
  definition: LevelDefinition;
}
