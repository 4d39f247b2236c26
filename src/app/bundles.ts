import { bundleFiles, screenFiles } from '../../build/catalogue';
import { provideScreen } from '../core/screens/screen';
import { bundles } from '../engine';

// Its code and sounds come with the game itself. Loading it fetches the pictures which that code uses.
bundles.provide('CommonRes', async () => ({}));
for (const [name, source] of bundleFiles) bundles.provide(name, source);
for (const [type, source] of screenFiles) provideScreen(type, source);
