/** The small key-value store that outlives the program. */
export interface LocalStore {
  /** The stored text, or null. */
  read(key: string): string | null;
  /** Throws when the platform refuses. */
  write(key: string, text: string): void;
  remove(key: string): void;
  /** Only in browsers, where several windows of the game can share the store. */
  readonly windows?: Windows;
}

/** The windows in which the game is open. One of them leads, and the others must not play. */
export interface Windows {
  /** Takes the lead from the window that has it. */
  lead(): void;
  isLeading(): boolean;
  /** Calls back when another window has changed the store, also by taking the lead. */
  onChange(callback: () => void): void;
}

/** A store in memory, for tests. */
export class MemoryStore implements LocalStore {
  readonly entries: Map<string, string>;

  constructor(entries: Record<string, string> = {}) {
    this.entries = new Map(Object.entries(entries));
  }

  read(key: string): string | null {
    return this.entries.get(key) ?? null;
  }

  write(key: string, text: string): void {
    this.entries.set(key, text);
  }

  remove(key: string): void {
    this.entries.delete(key);
  }
}
