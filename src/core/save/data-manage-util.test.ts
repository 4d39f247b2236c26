/*
 * Checks key/value lists that hold a key twice, hold a number as text, or lack the key.
 */
import { expect, it } from 'vitest';
import { DataManageUtil, type KeyValue } from './data-manage-util';

it('reads the first entry of a key, writes all, and adds what is missing', () => {
  // The array index becomes the value, so the two 'fawang' entries hold 0 and 2.
  const list: KeyValue[] = ['fawang', '4', 'fawang'].map((dataCol, dataVal) => ({
    dataCol,
    dataVal,
  }));
  expect(DataManageUtil.getDataByDataCol(list, 'fawang')).toBe(0);
  expect(DataManageUtil.getDataByDataCol(list, 4)).toBe(1);
  expect(DataManageUtil.getDataByDataCol(list, 'yuer')).toBeNull();
  expect(DataManageUtil.setDataByDataCol(list, 'fawang', true)).toBe(list);
  DataManageUtil.setDataByDataCol(list, 'yuer', false);
  expect(list.map(({ dataVal }) => dataVal)).toEqual([true, 1, true, false]);
});
