import * as analytics from './common5/analytics';
import * as buttons from './common5/buttons';
import * as chance from './common5/chance';
import * as geometry from './common5/geometry';
import * as lists from './common5/lists';
import * as loading from './common5/loading';
import * as numbers from './common5/numbers';
import * as sounds from './common5/sounds';
import { state } from './common5/state';
import * as tables from './common5/tables';
import * as times from './common5/times';
import * as tips from './common5/tips';

/**
 * The hub that the whole game uses: shared state and helpers under one name. Each subject has its
 * file in `common5/`.
 */
export const Common5 = Object.assign(state, {
  ...analytics,
  ...buttons,
  ...chance,
  ...geometry,
  ...lists,
  ...loading,
  ...numbers,
  ...sounds,
  ...tables,
  ...times,
  ...tips,
});
