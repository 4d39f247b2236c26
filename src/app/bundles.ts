import { bundleFiles, screenFiles } from '../../build/catalogue';
import { provideScreen } from '../core/screens';
import { bundles } from '../engine';

// Its code and sounds are part of the main script; loading it only fetches their pictures.
bundles.provide('CommonRes', async () => ({}));
for (const [name, source] of bundleFiles) bundles.provide(name, source);
for (const [type, source] of screenFiles) provideScreen(type, source);
