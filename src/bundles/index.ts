import { bundles } from '../engine';

bundles.provide('CommonRes', async () => (await import('./common-res')).default);
bundles.provide('LinJiaDaYuan', async () => (await import('./lin-jia-da-yuan')).default);
