import type { TextMap } from '../../core/save';

/** One item of the cloud text: how it is written and read. */
export interface Item {
  /** Undefined leaves the item out; null writes its key alone. */
  write(): unknown;
  /** The text may be cut off or garbled: what can't be read changes nothing. */
  read(text: string): void;
}

/** The number, or NaN. */
export function amount(text: string): number {
  const value = Number(text);
  return text.trim() && Number.isFinite(value) ? value : Number.NaN;
}

/** A number that may be left out. */
export const count = (text: string): number => (text ? amount(text) : 0);
export const word = (text: string): boolean => text !== 'false';
export const plain = (text: string): string => text;

/** The members of a record in the order of the text, and how each is read. */
type Members<R> = { [Name in keyof R]: (text: string) => R[Name] };

/** Undefined if one of the record's numbers is invalid. */
export function readRecord<R>(text: string, members: Members<R>, between: string): R | undefined {
  const parts = text.split(between);
  const record: TextMap<unknown> = {};
  for (const name in members) record[name] = members[name](parts.shift() ?? '');
  return Object.values(record).some(Number.isNaN) ? undefined : (record as R);
}

export function writeRecord<R>(record: Partial<R>, members: Members<R>, between: string): string {
  return Object.keys(members)
    .map((name) => record[name as keyof R])
    .join(between);
}

/** The elements of a list. There is a "?" between or after them. */
export const elements = (text: string): string[] => text.split('?').filter(Boolean);

const writeList = (list: unknown[]): string => list.map((element) => `${element}?`).join('');

export function number(get: () => number | undefined, set: (value: number) => void): Item {
  return {
    write: get,
    read(text) {
      const value = amount(text);
      if (!Number.isNaN(value)) set(value);
    },
  };
}

/** A progress counter: 0 leaves the stored value unchanged. */
export function step(get: () => number | undefined, set: (value: number) => void): Item {
  return number(get, (value) => {
    if (value) set(value);
  });
}

export function flag(get: () => boolean, set: (value: boolean) => void): Item {
  return {
    write: get,
    read(text) {
      if (text) set(word(text));
    },
  };
}

/** A list of numbers; an empty one changes nothing. */
export function numbers(get: () => number[], set: (list: number[]) => void): Item {
  return {
    write: () => writeList(get()),
    read(text) {
      const list = elements(text)
        .map(amount)
        .filter((value) => !Number.isNaN(value));
      if (list.length > 0) set(list);
    },
  };
}

/** A task of the story; a new game has none. */
export function task<R extends { Id: number }>(
  members: Members<R>,
  get: () => Partial<R>,
  set: (task: R) => void,
): Item {
  return {
    write: () => (get().Id === undefined ? undefined : writeRecord(get(), members, '?')),
    read(text) {
      const record = text && readRecord(text, members, '?');
      if (record) set(record);
    },
  };
}

/** Records, which replace those on the device unless there are none. */
export function records<R>(members: Members<R>, get: () => R[], set: (list: R[]) => void): Item {
  return {
    write: () => writeList(get().map((record) => writeRecord(record, members, '&'))),
    read(text) {
      const list = elements(text).flatMap((part) => readRecord(part, members, '&') ?? []);
      if (list.length > 0) set(list);
    },
  };
}

/** The same for a map from names to records that hold their names. */
export function recordMap<R>(
  nameOf: keyof R,
  members: Members<R>,
  get: () => TextMap<R>,
  set: (map: TextMap<R>) => void,
): Item {
  return records(
    members,
    () => Object.values(get()),
    (list) => {
      const named = list.map((record) => [`${record[nameOf]}`, record] as const);
      const map = toMap(named.filter(([name]) => name && name !== 'undefined'));
      if (Object.keys(map).length > 0) set(map);
    },
  );
}

/** The same for a map from names to numbers. */
export function numberMap(get: () => TextMap<number>, set: (map: TextMap<number>) => void): Item {
  return records(
    { name: plain, value: count },
    () => Object.entries(get()).map(([name, value]) => ({ name, value })),
    (list) => set(toMap(list.map(({ name, value }) => [name, value]))),
  );
}

/** Without a prototype, so that keys such as "__proto__" from the server are harmless. */
function toMap<T>(entries: (readonly [string, T])[]): TextMap<T> {
  return Object.assign(Object.create(null), Object.fromEntries(entries));
}
