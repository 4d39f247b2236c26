/** The small key-value store that outlives the program. */
export interface LocalStore {
  /** The stored text, or null. */
  read(key: string): string | null;
  /** Throws when the platform refuses. */
  write(key: string, text: string): void;
  remove(key: string): void;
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
