import { bundles } from '../engine';
import commonRes from './common-res';

// Nothing can be played without it, so it comes with the game itself.
bundles.provide('CommonRes', async () => commonRes);
bundles.provide('LinJiaDaYuan', async () => (await import('./lin-jia-da-yuan')).default);
