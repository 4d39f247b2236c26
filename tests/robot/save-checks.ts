import { isDeepStrictEqual } from 'node:util';

type Save = Record<string, unknown>;

/** What every start of the game writes anew. */
const SET_AT_START = ['lastOnlineTime', 'lastOnlineTimestamp'];

/** The places in a record that hold NaN or an infinity: "goods.3.goodNum is NaN". */
export function brokenNumbers(value: unknown, path = 'save'): string[] {
  if (typeof value === 'number') return Number.isFinite(value) ? [] : [`${path} is ${value}`];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, inner]) => brokenNumbers(inner, `${path}.${key}`));
}

/** The fields that came back from a restart with another value, but for those that may. */
export function lostFields(before: Save, after: Save, mayChange: (name: string) => unknown) {
  return Object.keys(before)
    .filter((name) => !SET_AT_START.includes(name) && !mayChange(name))
    .filter((name) => !isDeepStrictEqual(meaning(before, name), meaning(after, name)))
    .map(
      (name) => `${name} was ${JSON.stringify(before[name])}, is ${JSON.stringify(after[name])}`,
    );
}

/** A start fills the list of levels up with locked ones, which changes nothing. */
function meaning(save: Save, name: string): unknown {
  return name === 'levelNum_Array' ? `${save[name]}`.replace(/(^|,)0(,0)*$/, '') : save[name];
}
