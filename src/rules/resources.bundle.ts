/*
 * Hands everything the rules index exports to `bundle` as its tables.
 */
import { bundle } from '../core/screens';
import * as rules from '.';

export default bundle({ tables: rules });
