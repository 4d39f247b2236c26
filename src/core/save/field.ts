/** A map from texts to values, which no text such as "constructor" can disturb. */
export type TextMap<T> = Record<string, T>;

/**
 * One field of the save record: its value in a new game and what befalls it later. `Get` and `Set`
 * are the names of its accessors on `User`: '*' follows the field's own name (`money`: `getMoney`,
 * `setMoney`), '' means that there is none.
 */
export class Field<T, Get extends string = '*', Set extends string = '*'> {
  getter = '*' as Get;
  setter = '*' as Set;
  isQuiet = false;
  isDaily = false;
  isFleeting = false;
  /** What a restart of the game makes of the value. */
  restart: (old: T) => T;

  constructor(
    /** Makes the value of a new game. */
    readonly initial: () => T,
    /** Makes a value of the right kind of whatever is stored. */
    readonly fit = (stored: unknown): T => fitted(initial(), stored) as T,
  ) {
    this.restart = initial;
  }

  /** Names the accessors whose names don't follow from the field's. */
  as<G extends string, S extends string>(getter: G, setter: S): Field<T, G, S> {
    return Object.assign(this as unknown as Field<T, G, S>, { getter, setter });
  }

  /** The setter never asks for a save: the change is written along with the next one. */
  quiet(): this {
    this.isQuiet = true;
    return this;
  }

  /** Begins anew on the first start of each real day. */
  daily(): this {
    this.isDaily = true;
    return this;
  }

  /** Lives only while the program runs: a stored value is not taken up. */
  fleeting(): this {
    this.isFleeting = true;
    return this;
  }

  /** A restart of the game leaves the value alone. */
  kept(): this {
    this.restart = (old) => old;
    return this;
  }

  /** A restart of the game sets another value than a new game has. */
  restartsAs(value: T): this {
    this.restart = () => value;
    return this;
  }
}

export const number = (initial: number) => new Field<number>(() => initial);
export const text = (initial: string) => new Field<string>(() => initial);
export const flag = (initial: boolean) => new Field<boolean>(() => initial);
export const list = <T>(...initial: T[]) => new Field<T[]>(() => [...initial]);
/** What isn't a record would stop everybody who goes through the list. */
export const records = <T extends object>() =>
  new Field<T[]>(
    () => [],
    (stored) => (Array.isArray(stored) ? stored.filter((value) => kindOf(value) === 'record') : []),
  );
export const map = <T>() => new Field<TextMap<T>>(() => Object.create(null));
export const record = <T extends object>(initial: () => T) => new Field<T>(initial);
/** A record that may be absent. */
export const recordOrNull = <T extends object>() => new Field<T | null>(() => null);

/**
 * The stored value if it is of the model's kind, else the model. A stored record is fitted in
 * member by member, so one that an older version wrote gains what it lacks.
 */
function fitted(model: unknown, stored: unknown): unknown {
  const kind = kindOf(stored);
  if (model === null) return kind === 'record' ? stored : null;
  if (kind !== kindOf(model)) return model;
  if (kind !== 'record') return stored;
  const members = model as TextMap<unknown>;
  for (const [name, value] of Object.entries(stored as object)) {
    // That name would lead out of the record, to what all records share.
    if (name === '__proto__' || value === null) continue;
    members[name] = name in members ? fitted(members[name], value) : value;
  }
  return members;
}

function kindOf(value: unknown): string {
  if (Array.isArray(value)) return 'list';
  if (value === null) return 'null';
  return typeof value === 'object' ? 'record' : typeof value;
}
