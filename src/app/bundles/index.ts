import { bundles } from '../../engine';
import commonRes from './common-res';
import loading from './loading';

// Nothing can be played without these, so they come with the game itself.
bundles.provide('Loading', async () => loading);
bundles.provide('CommonRes', async () => commonRes);
bundles.provide('LinJiaDaYuan', async () => (await import('./lin-jia-da-yuan')).default);
bundles.provide('MainPrefab', async () => (await import('./main-prefab')).default);
bundles.provide('GameRes', async () => (await import('./game-res')).default);
bundles.provide('GameRes2', async () => (await import('./game-res-2')).default);
