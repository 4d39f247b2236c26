import { type BundleContent, bundles } from '../../engine';
import { findTable } from '../base/bundle-content';
import { LogUtils } from '../base/log-utils';
import { type ChatPerson, state } from './state';

/** The bundle that brings all tables of the game in one piece. */
const RESOURCES = 'resources';

/** Starts loading the tables; the game doesn't wait for them. */
export function loadConfigLocal_custom(callback?: () => void): void {
  LogUtils.log_custom('加载本地json===');
  loadAllJson();
  callback?.();
}

/**
 * Loads the tables, if that isn't done yet, and says when they are there. After an error the next
 * call tries again.
 */
export function loadAllJson(whenDone?: (error?: unknown) => void): void {
  if (!bundles.has(RESOURCES) || state.chatPersonConfig) {
    whenDone?.();
    return;
  }
  bundles.load(RESOURCES, (error, content) => {
    if (content) share(content);
    else LogUtils.error_custom('加载json错误>:', error);
    whenDone?.(error);
  });
}

function share(content: BundleContent): void {
  const rows = (path: string): unknown[] => {
    const table = findTable(content, `Json/${path}`);
    if (Array.isArray(table)) return table;
    LogUtils.error_custom(`No table "${path}"`);
    return [];
  };
  state.chatPersonConfig = rows('JuQingChatConfig/ChatPerson') as ChatPerson[];
  for (const { jsonName } of state.chatPersonConfig) {
    // Some people have nothing to say yet.
    const chat = findTable(content, `Json/JuQingChatConfig/${jsonName}`);
    if (Array.isArray(chat)) state.allJuQingChatConfig[jsonName] = chat;
  }
  state.allStocksConfig = rows('stockConfig/allStockConfig');
  state.caiPuConfigs = rows('gameConfig/caipu');
}
