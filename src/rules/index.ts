// The rules of the game and their tables: what screens import. As a whole they are the bundle
// "resources", which the first scene does without.

export * from './businesses';
export { CloudCopy } from './cloud/cloud-copy';
export { isLeased, LEASES, type LeaseName, signLease } from './contracts';
export type { DrawGameKey } from './draw-game-key';
export { Dues } from './dues';
export { COMEBACK_SECONDS, GameClock } from './game-clock';
export * from './good';
export { DEALER_AREAS, type DealerArea } from './goods/areas';
export { Bag } from './goods/bag';
export { BagManager } from './goods/bag-manager';
export { ALL_GOODS, describeGood } from './goods/catalogue';
export { Dealer, type Order, type OrderRow } from './goods/dealer';
export type { DrawEntry } from './goods/draw';
export * from './goods/pools';
export { ProbabilityManager } from './goods/probability-manager';
export type { GoodsRecord, StoryGood } from './goods/record';
export { BagGoodsProductConfig, caiPuConfigs } from './goods/tables/antique-market';
export { BagGoodsConfig } from './goods/tables/story';
export { InterfaceManager } from './interface-manager';
export { JuQingManager } from './ju-qing-manager';
export { DayUnlock } from './levels/day-unlock';
export { LevelProgress, MILESTONES, type Winnings } from './levels/progress';
export {
  LEVEL_ORDER,
  levelName,
  levelRecord,
  recordOf,
  seriesOf,
  zmGameConfig,
} from './levels/records';
export * from './markets';
export { type ChatSummary, Messenger } from './messenger';
export { isOnCredit, RENTALS, type RentalName, signRental } from './rentals';
export { repairOldSave } from './repairs';
export * from './screws';
export { Stakes } from './stakes';
export { ChatManager } from './story/chat-manager';
export { homecoming } from './story/finds';
export { MainTaskIdEnum, SubTaskIdEnum } from './story/task-ids';
export type { TaskConfig } from './story/task-table';
export { CHAPTERS } from './story/texts/chapters';
export { CHAT_PERSONS } from './story/texts/persons';
export type { ChatChannel, ChatMsg, ChatPerson } from './story/texts/types';
export { TaskManager } from './task-manager';
export { UserManager } from './user-manager';
