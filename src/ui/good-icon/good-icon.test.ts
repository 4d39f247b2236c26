/*
 * Compares drawings and catalogue both ways: every good needs a drawing, and every drawing a good.
 */
import { expect, it } from 'vitest';
import { ICONS } from '../../../art/goods';
import { ALL_GOODS } from '../../rules/goods/catalogue';
import { iconOf } from '.';

it('has an icon for every good, and a placeholder for any other id', () => {
  const placeholder = iconOf(1101);
  expect(placeholder.name).toContain('unknown');
  // Goods without a drawing get the very same placeholder object, so comparing by identity finds
  // them.
  const without = ALL_GOODS.filter((good) => iconOf(good.goodId) === placeholder);
  expect(without.map(({ goodName }) => goodName)).toEqual([]);
});

it('draws nothing twice, and nothing under a name that no good has', () => {
  const names = new Set(ALL_GOODS.map(({ descStr }) => descStr));
  const owners = new Map<string, string>();
  for (const [name, { svg }] of Object.entries(ICONS)) {
    expect(names.has(name), `No good is called ${name}`).toBe(true);
    // The SVG source is the key, so equal drawings under two names collide.
    expect(owners.get(svg), `${name} is drawn like another`).toBeUndefined();
    owners.set(svg, name);
  }
});
