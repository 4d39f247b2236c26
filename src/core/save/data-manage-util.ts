/** One entry of a key/value list. */
export interface KeyValue {
  dataCol: string | number;
  dataVal: unknown;
}

/** Reads and changes key/value lists in place. A number and its text are the same key. */
export const DataManageUtil = {
  /** The value of the key, or null. */
  getDataByDataCol(list: KeyValue[], key: string | number): unknown {
    return list.find(hasKey(key))?.dataVal ?? null;
  },

  /** Hands back the list, to be stored. */
  setDataByDataCol(list: KeyValue[], key: string | number, value: unknown): KeyValue[] {
    const entries = list.filter(hasKey(key));
    for (const entry of entries) entry.dataVal = value;
    if (entries.length === 0) list.push({ dataCol: key, dataVal: value });
    return list;
  },
};

function hasKey(key: string | number): (entry: KeyValue) => boolean {
  return ({ dataCol }) => `${dataCol}` === `${key}`;
}
