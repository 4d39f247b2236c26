/*
 * Supplies a bundle that has an atlas and nothing else.
 */
import atlas from '../../../build/art/Loading/atlas.json';
import type { Atlas, BundleContent } from '../../engine';

export default { atlas: atlas as unknown as Atlas } satisfies BundleContent;
