/*
 * Checks, on mere path strings, which file names the catalogue takes for twins.
 */
import { expect, it } from 'vitest';
import { catalogueOf } from './catalogue';

it('refuses two screens or two bundles of one name, wherever they lie', () => {
  const inn = 'src/features/inn/Inn.screen.ts';
  expect(() => catalogueOf([inn, 'src/features/town/Inn.screen.ts'])).toThrow(inn);
  // Capitals don't tell names apart, but the message quotes the second path unchanged.
  expect(() => catalogueOf(['src/a/map19.bundle.ts', 'src/b/Map19.bundle.ts'])).toThrow('Map19');
  expect(() => catalogueOf([inn, 'src/features/inn/Inn.bundle.ts'])).not.toThrow();
});
