/**
 * Checks stored values against a model: an example of the right kind, whose members are also the
 * defaults. A list in a model holds one example of its elements; `undefined` accepts any value.
 * Each function returns undefined when nothing usable is stored.
 */

/** A map from texts to values. It has no prototype, so that "constructor" is a key like any other. */
export type TextMap<T> = Record<string, T>;

/** The stored value, made to fit the model at every depth. Numbers and their texts are converted. */
export function fitValue<T>(model: T, stored: unknown): T | undefined {
  if (stored === undefined || stored === null) return undefined;
  if (model === undefined) return stored as T;
  if (Array.isArray(model)) {
    if (!Array.isArray(stored)) return undefined;
    // The index may have a meaning, so a bad element is replaced rather than dropped.
    return stored.map((element) => fitOrDefault(model[0], element)) as T;
  }
  if (isRecord(model)) {
    if (!isRecord(stored)) return undefined;
    // Members that the model lacks are kept: a newer version may have written them.
    const record = Object.fromEntries(entriesOf(stored));
    for (const name in model) record[name] = fitOrDefault(model[name], stored[name]);
    return record as T;
  }
  if (typeof model === 'string' && typeof stored === 'number') return String(stored) as T;
  if (typeof model === 'number') {
    const value = typeof stored === 'string' && stored.trim() ? Number(stored) : stored;
    return Number.isFinite(value) ? (value as T) : undefined;
  }
  return typeof stored === typeof model ? (stored as T) : undefined;
}

/** Like `fitValue`, for a record that its first member identifies: without that one it is unusable. */
export function fitEntry<T>(model: T, stored: unknown): T | undefined {
  if (isRecord(model) && isRecord(stored)) {
    const id = Object.keys(model)[0] as string;
    if (fitValue(model[id], stored[id]) === undefined) return undefined;
  }
  return fitValue(model, stored);
}

/** The usable entries of a stored list. */
export function fitList<T>(model: T, stored: unknown): T[] | undefined {
  if (!Array.isArray(stored)) return undefined;
  return stored.map((entry) => fitEntry(model, entry)).filter((entry) => entry !== undefined);
}

/** The usable entries of a stored map. */
export function fitMap<T>(model: T, stored: unknown): TextMap<T> | undefined {
  if (!isRecord(stored)) return undefined;
  const map: TextMap<T> = Object.create(null);
  for (const [name, value] of entriesOf(stored)) {
    const entry = fitEntry(model, value);
    if (entry !== undefined) map[name] = entry;
  }
  return map;
}

function fitOrDefault(model: unknown, stored: unknown): unknown {
  const value = fitValue(model, stored);
  if (value !== undefined) return value;
  if (Array.isArray(model)) return [];
  return isRecord(model) ? fitValue(model, {}) : model;
}

/** Leaves out "__proto__": assigning it would change the prototype. */
function entriesOf(record: TextMap<unknown>): [string, unknown][] {
  return Object.entries(record).filter(([name]) => name !== '__proto__');
}

export function isRecord(value: unknown): value is TextMap<unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
