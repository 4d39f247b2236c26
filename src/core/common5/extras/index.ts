import { Common5 as hub } from '..';
import * as geometry from './geometry';
import * as lists from './lists';
import * as loading from './loading';
import * as sounds from './sounds';
import * as times from './times';

/** The hub, with the helpers that no screen uses yet. */
export const Common5 = Object.assign(hub, {
  ...geometry,
  ...lists,
  ...loading,
  ...sounds,
  ...times,
});
