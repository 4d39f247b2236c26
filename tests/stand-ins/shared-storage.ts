import { type LocalStore, MemoryStore } from '../../src/engine';

/** The storage of a browser, which all windows of the game share. */
export class SharedStorage extends MemoryStore {
  readonly #listeners = new Map<object, () => void>();
  #leader: object | undefined;

  /** The storage as a new window sees it. */
  openWindow(): Required<LocalStore> {
    const tellOthers = () => {
      for (const [window, callback] of this.#listeners) if (window !== windows) callback();
    };
    const windows = {
      lead: () => {
        if (this.#leader === windows) return;
        this.#leader = windows;
        tellOthers();
      },
      isLeading: () => this.#leader === windows,
      onChange: (callback: () => void) => this.#listeners.set(windows, callback),
    };
    return {
      read: (key) => this.read(key),
      write: (key, text) => {
        this.write(key, text);
        tellOthers();
      },
      remove: (key) => this.remove(key),
      windows,
    };
  }
}
