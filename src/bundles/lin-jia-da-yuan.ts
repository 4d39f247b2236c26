/*
 * An empty bundle: it can be loaded, but `addScene` finds nothing in it.
 */
import type { BundleContent } from '../engine';

export default {} satisfies BundleContent;
