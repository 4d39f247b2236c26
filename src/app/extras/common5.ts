import { Common5 as hub } from '../../core/screens/extras/loaders';
import { guwanConfigs } from '../../features/markets/antiques/extras/gu-wan-manager';
import { AllMountingConfig } from '../../features/markets/mine/mountains';
import { CHAT_PERSONS, caiPuConfigs, LEVEL_ORDER, zmGameConfig } from '../../rules';
import { allStocksConfig, juQingStocksConfig } from '../../rules/markets/extras/stocks';
import { CHAT_FILES } from '../../rules/story/texts/chats';

/** The hub, with all its members: also the tables, which the game's code imports by themselves. */
export const Common5 = Object.assign(hub, {
  /** The levels, and the order of their list. */
  gameConfig: { zmGameConfig, GameAllType: [{ Levels: LEVEL_ORDER }] },
  /** The position in `GameAllType`. */
  curWordGameType: 0,
  chatPersonConfig: CHAT_PERSONS as typeof CHAT_PERSONS | null,
  /** The lines of each chat by its `jsonName`. */
  allJuQingChatConfig: CHAT_FILES,
  allStocksConfig,
  juQingStocksConfig,
  caiPuConfigs,
  guwanConfigs,
  AllMountingConfig,

  loadJuQingChatConfig(): void {
    Common5.chatPersonConfig = null;
  },
});
