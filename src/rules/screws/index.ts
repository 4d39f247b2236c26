export type { ScrewLevel } from './levels';
export { NewDataManage_nls, type ScrewProp } from './progress';
export type { Merge, MoveResult } from './puzzle';
