import { MiniGame } from './mini-game';
import { settings } from './settings';

/** The game on QQ. */
export const QQMiniGameAPI = new MiniGame('qq', { units: settings.videos.qq });
