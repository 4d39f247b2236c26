import { type LocalStore, now, stage } from '../../engine';
import type { GameType } from '../base/game-type';
import { LogUtils } from '../base/log-utils';
import { wires } from '../base/wires';
import { isRecord } from './fit';
import { restore, toText } from './user-game-data';

const WRITE_INTERVAL_MS = 3000;
/** Where the first versions kept the save; on a page, others may use that name, too. */
const FORMER_KEY = 'data';

const BROKEN = '存档已损坏，无法读取，只能重新开始游戏。';
const NOT_KEPT = '当前无法保存进度，请检查存储空间后重新进入游戏。';

/**
 * Opens the main scene after start-up, and writes the save record to the local store. A write waits
 * for the end of a frame, when no action is half done, and for `WRITE_INTERVAL_MS` after the last
 * one.
 */
export class GameMgr {
  static #instance = new GameMgr();

  static getInstance_custom(): GameMgr {
    return GameMgr.#instance;
  }

  /** When the record was last written, in milliseconds since the epoch. */
  saveTime = 0;
  /** Undefined until the record is restored, so that defaults never overwrite a save. */
  #store: LocalStore | undefined;
  #key = '';
  /** What this window of the game has read from the store, or written there. */
  #stored: string | null = null;
  /** The record at that time. While it stays the same there is nothing to write. */
  #unchanged: string | undefined;
  /** An unreadable save that has no backup yet. It must not be overwritten until it has one. */
  #broken: string | undefined;
  /** What the player has to be told about his save; each message once. */
  readonly #troubles = new Set<string>();
  #onTrouble: ((message: string) => void) | undefined;

  /** Restores the player from the store and keeps the record there from then on. */
  loadGameData(store: LocalStore, key: string): void {
    this.#store = undefined;
    this.#stored = null;
    this.#unchanged = undefined;
    this.#broken = undefined;
    this.#troubles.clear();
    this.#key = key;
    try {
      this.#stored = store.read(key) ?? formerSave(store);
      const record = recordIn(this.#stored);
      restore(record);
      this.#store = store;
      if (record) this.#unchanged = toText();
      else if (this.#stored) {
        LogUtils.error_custom('The save is broken. A new game begins, and the text is kept.');
        this.#broken = this.#stored;
        this.#report(BROKEN);
      }
    } catch (error) {
      // The save may still exist, so `#store` stays unset and nothing overwrites it.
      LogUtils.error_custom('The store can not be read. This game is not kept.', error);
      restore(undefined);
      this.#report(NOT_KEPT);
    }
    this.saveTime = 0;
    this.saveGameData_custom();
  }

  /** Passes on the messages for the player about his save, also those that arose before this call. */
  onTrouble(tell: (message: string) => void): void {
    this.#onTrouble = tell;
    for (const message of this.#troubles) tell(message);
  }

  #report(message: string): void {
    if (this.#troubles.has(message)) return;
    this.#troubles.add(message);
    this.#onTrouble?.(message);
  }

  /** Opens the game: at the screen that was asked for, else where the player left off. */
  onLoadToWorldScene_custom(screen?: GameType): void {
    wires.enterMainScene(screen);
  }

  /** Fetches what a new player will see next. */
  preloadScene_custom(): void {
    wires.preloadHome();
  }

  /** Asks for the record to be written soon. */
  saveGameData_custom(): void {
    stage.frameEnds.add(this.#writeWhenDue);
  }

  /**
   * Writes at once and returns whether the record is stored. For when the game is hidden or closed;
   * rules must not call it, as they may be in the middle of an action.
   */
  saveNow(): boolean {
    this.saveTime = now();
    stage.frameEnds.delete(this.#writeWhenDue);
    const text = toText();
    if (text === this.#unchanged) return true;
    // The player has gone on in another window.
    if (this.isOutdated()) return false;
    if (!this.#backUpBroken() || !this.#write(this.#key, text)) {
      if (this.#store) this.#report(NOT_KEPT);
      this.saveGameData_custom();
      return false;
    }
    this.#stored = text;
    this.#unchanged = text;
    return true;
  }

  /** Takes over the record if another window of the game has written a newer one. */
  catchUp(): void {
    if (this.isOutdated()) this.goBack();
    // The other window may still be about to write its last changes.
    this.saveTime = now();
  }

  /** Takes the stored record, and forgets what has changed since it was written. */
  goBack(): void {
    if (this.#store) this.loadGameData(this.#store, this.#key);
  }

  /** Whether another window of the game has written since this one last read or wrote. */
  isOutdated(): boolean {
    if (!this.#store?.windows) return false;
    const text = this.#store.read(this.#key);
    return !!text && text !== this.#stored;
  }

  /** Backs up the record under another key, before it is replaced. */
  keepCopy(name: string): boolean {
    return this.#write(`${this.#key}.${name}`, toText());
  }

  #backUpBroken(): boolean {
    if (this.#broken && !this.#write(`${this.#key}.broken`, this.#broken)) return false;
    this.#broken = undefined;
    return true;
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
    if (this.#store && Math.abs(now() - this.saveTime) > WRITE_INTERVAL_MS) this.saveNow();
  };
}

function formerSave(store: LocalStore): string | null {
  const text = store.read(FORMER_KEY);
  const record = recordIn(text);
  return record && 'firstStepIndex' in record ? text : null;
}

function recordIn(text: string | null): object | undefined {
  try {
    const record: unknown = JSON.parse(text ?? '');
    return isRecord(record) ? record : undefined;
  } catch {
    return undefined;
  }
}
