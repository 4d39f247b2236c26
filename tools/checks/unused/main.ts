/*
 * Searches the four source folders, and fails if something is unused.
 */
import { report, sourcesIn } from '../sources';
import { unusedThings } from './unused';

report(unusedThings(sourcesIn('src', 'art', 'tests', 'tools')));
