import { fitEntry, fitList, fitMap, fitValue, type TextMap } from './fit';

export type { TextMap };

/**
 * One field of the save record: its default, and how restore, new day and restart treat it. `Get`
 * and `Set` are the names of its accessors on `User`: '*' follows the field's own name (`money`:
 * `getMoney`, `setMoney`), '' means that there is none.
 */
export class Field<T, Get extends string = '*', Set extends string = '*'> {
  getter = '*' as Get;
  setter = '*' as Set;
  isQuiet = false;
  isDaily = false;
  isFleeting = false;
  /** Gives the value after a restart of the game. */
  restart: (old: T) => T;

  constructor(
    /** Makes the value of a new game. */
    readonly initial: () => T,
    /** Makes a valid value of whatever is stored; undefined when that is unusable. */
    private readonly read = (stored: unknown): T | undefined => fitValue(initial(), stored),
  ) {
    this.restart = initial;
  }

  /** The stored value as far as it is usable, else that of a new game. */
  fit(stored: unknown): T {
    return this.read(stored) ?? this.initial();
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

  /** Reset to its default on the first start of each real day. */
  daily(): this {
    this.isDaily = true;
    return this;
  }

  /** Lives only while the program runs: the stored value is ignored. */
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

/** `number<HomeStage>(0)` takes only the numbers of that enum. */
export const number = <T extends number = number>(initial: NoInfer<T>) =>
  new Field<T>(() => initial);
export const text = (initial: string) => new Field<string>(() => initial);
export const flag = (initial: boolean) => new Field<boolean>(() => initial);

// The functions below take a model of the entries, against which stored values are checked: see fit.ts.

/** A list whose unusable entries are dropped. */
export const list = <T>(model: T, initial: T[] = []) =>
  new Field<T[]>(
    () => [...initial],
    (stored) => fitList(model, stored),
  );

/** A list whose indexes have a meaning: an unusable element is replaced by the model. */
export const slots = <T>(model: T) =>
  new Field<T[]>(
    () => [],
    (stored) => fitValue([model], stored),
  );

export const map = <T>(model: T) =>
  new Field<TextMap<T>>(
    () => Object.create(null),
    (stored) => fitMap(model, stored),
  );

/** A record that begins as the model. */
export const record = <T extends object>(model: T) => new Field<T>(() => fitValue(model, {}) as T);

/** A record that is `{}` until it is first set. */
export const recordOrEmpty = <T extends object>(model: T) =>
  new Field<Partial<T>>(
    () => ({}),
    (stored) => fitEntry(model, stored),
  );

/** A record that is null until it is first set. */
export const recordOrNull = <T extends object>(model: T) =>
  new Field<T | null>(
    () => null,
    (stored) => fitEntry(model, stored),
  );
