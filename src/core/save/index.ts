// What players keep, and how to read and change it.
export type { TextMap } from './field';
export { GameMgr } from './game-mgr';
export { askForSave } from './plain-accessors';
export type * from './shapes';
export * from './stages';
export { User } from './user';
export { FIELDS, gameData, levelSlots, toText, type UserGameData } from './user-game-data';
