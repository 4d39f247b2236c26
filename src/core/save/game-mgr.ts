import { type LocalStore, now, stage } from '../../engine';
import type { GameType } from '../game-type';
import { LogUtils } from '../log-utils';
import { services } from './services';
import { restore, toText } from './user-game-data';

/** Milliseconds that must have passed since the last write. */
const PAUSE = 3000;

/**
 * Leads from the start into the game, and writes the save record into the local store. A request waits for the end of a frame, when no
 * action is half done, and until the last write is old enough.
 */
export class GameMgr {
  static #instance = new GameMgr();

  static getInstance_custom(): GameMgr {
    return GameMgr.#instance;
  }

  /** When the record was last written, in milliseconds since the epoch. */
  saveTime = 0;
  /** Absent until the player is restored: before that there is nothing worth writing. */
  #store: LocalStore | undefined;
  #key = '';

  /** Restores the player from the store and keeps the record there from then on. */
  loadGameData(store: LocalStore, key: string): void {
    this.#store = undefined;
    this.#key = key;
    try {
      restore(readRecord(store, key));
      this.#store = store;
    } catch (error) {
      // What can't be read may still be there: it is not written over.
      LogUtils.error_custom('The store can not be read. This game is not kept.', error);
      restore(undefined);
    }
    this.saveTime = 0;
    this.saveGameData_custom();
  }

  /** Opens the game: at the screen that was asked for, else where the player left off. */
  onLoadToWorldScene_custom(screen?: GameType): void {
    services.MainScene?.enter(screen);
  }

  /** Fetches what a new player will see next. */
  preloadScene_custom(): void {
    services.MainScene?.preload();
  }

  /** Asks for the record to be written soon. */
  saveGameData_custom(): void {
    stage.frameEnds.add(this.#writeWhenDue);
  }

  /**
   * Writes at once. For the moments after which there may be no other: the platform says that the
   * game is hidden or closed. Not for the rules of the game: they may be in the middle of an action.
   */
  saveNow(): void {
    this.saveTime = now();
    if (this.#write(this.#key)) stage.frameEnds.delete(this.#writeWhenDue);
    else this.saveGameData_custom();
  }

  /** Keeps the record as it is under a name of its own, before another replaces it. */
  keepCopy(name: string): boolean {
    return this.#write(`${this.#key}.${name}`);
  }

  #write(key: string): boolean {
    try {
      this.#store?.write(key, toText());
      return this.#store !== undefined;
    } catch (error) {
      LogUtils.warn_custom('The store refused the save', error);
      return false;
    }
  }

  #writeWhenDue = (): void => {
    // The player may have set the clock back.
    if (this.#store && Math.abs(now() - this.saveTime) > PAUSE) this.saveNow();
  };
}

/** The stored record, if there is one. A text that isn't one is put aside, never lost. */
function readRecord(store: LocalStore, key: string): object | undefined {
  const text = store.read(key);
  if (!text) return undefined;
  try {
    const record: unknown = JSON.parse(text);
    if (record && typeof record === 'object' && !Array.isArray(record)) return record;
  } catch {}
  LogUtils.error_custom('The save is broken. A new game begins, and the text is kept.');
  try {
    store.write(`${key}.broken`, text);
  } catch (error) {
    LogUtils.error_custom('The store refused to keep the broken save', error);
  }
  return undefined;
}
