/** Converts a value of the switch file, or returns the default when it is missing. */
type Reader = (value: unknown) => unknown;

/** Rows of a record: a default for a number or a text, or a reader for something else. */
export type Rows = Record<string, number | string | Reader>;

export type RecordOf<R extends Rows> = {
  [Name in keyof R]: R[Name] extends (value: unknown) => infer Value
    ? Value
    : R[Name] extends number
      ? number
      : string;
};

/**
 * Makes the reader of a record. Numbers may be written as texts. The file's keys are the rows'
 * names without "_custom", unless `keys` names another.
 */
export function record<R extends Rows>(
  rows: R,
  keys: { [Name in keyof R]?: string } = {},
): (value: unknown) => RecordOf<R> {
  return (value) => {
    const source = (value ?? {}) as Record<string, unknown>;
    const fields = Object.entries(rows).map(([name, row]) => {
      const key = keys[name] ?? name.replace('_custom', '');
      return [name, read(row, source[key] ?? source[name])];
    });
    return Object.fromEntries(fields);
  };
}

function read(row: Rows[string], value: unknown): unknown {
  if (typeof row === 'function') return row(value);
  if (value === undefined || value === null) return row;
  if (typeof row === 'string') return String(value);
  return Number.isNaN(Number(value)) ? row : Number(value);
}

export function list<Item>(item: (value: unknown) => Item): (value: unknown) => Item[] {
  return (value) => (Array.isArray(value) ? value.map((entry) => item(entry)) : []);
}
