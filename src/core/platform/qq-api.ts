import { MiniGame } from './mini-game';

/** The game on QQ. */
export const QQMiniGameAPI = new MiniGame('qq');
