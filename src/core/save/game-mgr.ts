import { type LocalStore, now, stage } from '../../engine';
import type { GameType } from '../base/game-type';
import { LogUtils } from '../base/log-utils';
import { services } from './services';
import { restore, toText } from './user-game-data';

/** Milliseconds that must have passed since the last write. */
const PAUSE = 3000;

/**
 * Leads from the start into the game, and writes the save record into the local store. A request
 * waits for the end of a frame, when no action is half done, and until the last write is old enough.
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
  /** What the store holds, as far as this window of the game knows. */
  #stored: string | null = null;

  /** Restores the player from the store and keeps the record there from then on. */
  loadGameData(store: LocalStore, key: string): void {
    this.#store = undefined;
    this.#stored = null;
    this.#key = key;
    try {
      this.#stored = store.read(key);
      restore(recordIn(this.#stored, store, key));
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
   * Writes at once, and tells whether the record is safe. For the moments after which there may be
   * no other: the platform says that the game is hidden or closed. Not for the rules of the game:
   * they may be in the middle of an action.
   */
  saveNow(): boolean {
    this.saveTime = now();
    const text = toText();
    // A window that is closed long after it was hidden leaves alone what another one has written.
    if (text !== this.#stored && !this.#write(this.#key, text)) {
      this.saveGameData_custom();
      return false;
    }
    this.#stored = text;
    stage.frameEnds.delete(this.#writeWhenDue);
    return true;
  }

  /**
   * Takes over what the player has done in another window of the browser while this one was hidden,
   * and tells whether there was something.
   */
  catchUp(): boolean {
    const text = this.#store?.read(this.#key);
    if (!this.#store || !text || text === this.#stored) return false;
    this.loadGameData(this.#store, this.#key);
    return true;
  }

  /** Keeps the record as it is under a name of its own, before another replaces it. */
  keepCopy(name: string): boolean {
    return this.#write(`${this.#key}.${name}`, toText());
  }

  #write(key: string, text: string): boolean {
    try {
      this.#store?.write(key, text);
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

/** The record in a stored text, if there is one. A text that isn't one is put aside, never lost. */
function recordIn(text: string | null, store: LocalStore, key: string): object | undefined {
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
