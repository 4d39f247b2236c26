import * as analytics from './analytics';
import * as buttons from './buttons';
import * as chance from './chance';
import * as geometry from './geometry';
import * as loading from './loading';
import * as numbers from './numbers';
import * as sounds from './sounds';
import { state } from './state';
import * as tables from './tables';
import * as times from './times';
import * as tips from './tips';

/**
 * The hub that the whole game uses: shared state and helpers under one name. Each subject has its
 * file in this folder.
 */
export const Common5 = Object.assign(state, {
  ...analytics,
  ...buttons,
  ...chance,
  ...geometry,
  ...loading,
  ...numbers,
  ...sounds,
  ...tables,
  ...times,
  ...tips,
});
