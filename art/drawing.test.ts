/*
 * Checks the markup that the drawing helpers produce, as text and without rendering it: ids and
 * references of inner parts, changed colours, gradient definitions and the names on cards.
 */
import { describe, expect, it } from 'vitest';
import { card, cardsIn } from './card';
import { darker, inLight, LAMPLIGHT, recolour, turnHue, underLight } from './colour';
import { combine, place } from './drawing';
import { thing } from './emoji';
import { down, gradients } from './paint';
import { box } from './shapes';

describe('thing', () => {
  const ids = (svg: string) => [...svg.matchAll(/ id="([^"]+)"/g)].map(([, id]) => id as string);

  // A reference such as `url(#…)` finds its target by id in the whole document, so two things with
  // equal ids would paint with each other's parts.
  it('gives inner parts ids of their own, also in other colours or light', () => {
    const all = [
      thing('wine-glass'),
      thing('wine-glass', { hue: 120 }),
      thing('wine-glass', { tint: '#3366cc' }),
      combine(100, 100, underLight('#8090c0', thing('wine-glass').svg)),
      thing('gem-stone'),
    ].flatMap(({ svg }) => ids(svg));
    // Without any ids the comparison below would pass as 0 = 0.
    expect(all.length).toBeGreaterThan(2);
    expect(new Set(all).size).toBe(all.length);
  });

  it('keeps every reference to an inner part', () => {
    const { svg } = thing('abacus');
    const wanted = [...svg.matchAll(/(?:url\(|href=")#([^)"]+)/g)].map(([, id]) => id as string);
    // `arrayContaining` accepts an empty list, so there must be a reference to look for.
    expect(wanted.length).toBeGreaterThan(0);
    expect(ids(svg)).toEqual(expect.arrayContaining(wanted));
  });

  it('tells the closest names when there is no such thing', () => {
    expect(() => thing('wineglass')).toThrow(/"wineglass".*wine-glass/);
  });
});

describe('colours', () => {
  it('changes colours of shapes and of gradients, and leaves the rest alone', () => {
    // '#add' would pass as a short colour; only the `href=` before it keeps it unchanged. The
    // single alpha digit 8 comes back doubled, as 88.
    const svg = `${box(0, 0, 9, 9, 0, '#abc8')}${box(0, 0, 9, 9, 0, down('#fff', '#11223380'))}<a href="#add"/>`;
    const black = recolour(svg, () => '#000000');
    expect(black).toContain('fill="#00000088"');
    expect(black).toContain('fill="url(#down-000000-00000080)"');
    expect(black).toContain('href="#add"');
  });

  // The rows are worked out while the tests are collected. Grey has no saturation, so turning its
  // hue changes nothing, and a share of 0 must survive the way through HSL and back.
  it.each([
    [turnHue('#ff0000', 120), '#00ff00'],
    [turnHue('#808080', 90), '#808080'],
    [inLight('#ffffff', '#336699'), '#336699'],
    [inLight(LAMPLIGHT, '#336699'), LAMPLIGHT],
    [darker('#4080c0', 0), '#4080c0'],
  ])('%s', (colour, expected) => expect(colour).toBe(expected));
});

it('defines each gradient that a drawing refers to once', () => {
  const fill = down('#fff', '#0008');
  const defined = gradients(box(0, 0, 9, 9, 0, fill) + box(9, 9, 9, 9, 0, fill));
  expect(defined.match(/<linearGradient/g)).toHaveLength(1);
  expect(fill).toBe(`url(#${/id="([^"]+)"/.exec(defined)?.[1]})`);
  // The short alpha 8 means 88, and 136 / 255 = 0.533….
  expect(defined).toContain('stop-color="#000" stop-opacity="0.5333333333333333"');
});

it('finds the cards in a drawing, also when they are parts of another one', () => {
  // The second name has characters that must be escaped in an attribute and decoded again by
  // `cardsIn`.
  const scene = combine(
    300,
    300,
    place(card('鞋', 80, 80), 0, 0),
    place(card('A & "B"', 80, 80), 9, 9),
  );
  expect(cardsIn(scene)).toEqual(['鞋', 'A & "B"']);
  expect(cardsIn(thing('key'))).toEqual([]);
});
