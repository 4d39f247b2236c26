import { handleFM_custom } from '../fm-interface';

export * from '../fm-interface';

// Scripts that import nothing find it here.
Object.assign(globalThis, { handleFM_custom });
