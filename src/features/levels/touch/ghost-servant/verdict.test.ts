/*
 * Checks the verdict by starting from a full set of deeds, adding some and leaving others out, and
 * comparing the reason given.
 */
import { expect, it } from 'vitest';
import { REASONS } from './lines';
import { type Deed, objection } from './verdict';

// biome-ignore format: the room, then the table
const ALL: Deed[] = [
  'hongOuRen', 'lanOuRen', 'meiNv', 'quilt', 'queller', 'incense', 'hand',
  'wan1', 'kuaiZi1', 'jiuShui1', 'wan3', 'kuaiZi3',
];

// Rows two to five have two faults each and so fix the order of the reasons: seat, quilt, incense,
// queller.
it.each<[extra: Deed[], missing: Deed[], reason: string | undefined]>([
  [['jiuBei2', 'jiuBei3'], [], undefined],
  [['kuaiZi2'], ['quilt'], REASONS.seat],
  [[], ['quilt', 'incense'], REASONS.quilt],
  [[], ['incense', 'queller'], REASONS.incense],
  [[], ['queller', 'hand'], REASONS.queller],
  [[], ['lanOuRen'], REASONS.other],
  [['jiuShui3'], [], REASONS.other],
])('with %j and without %j she says: %s', (extra, missing, reason) => {
  const done = [...ALL, ...extra].filter((deed) => !missing.includes(deed));
  expect(objection(new Set(done))).toBe(reason);
});
