import atlas from '../../build/art/CommonRes/atlas.json';
import type { Atlas, BundleContent } from '../engine';

export default { atlas: atlas as unknown as Atlas } satisfies BundleContent;
