/*
 * Feeds `unusedThings` a small made-up project, as texts by path, and compares the problems it
 * returns in their order: exports first, then the entries of sets.
 */
import { expect, it } from 'vitest';
import { unusedThings } from './unused';

it('names exports, pictures and sounds that nothing uses, but none that a name is put together for', () => {
  const found = unusedThings({
    'src/ui/label.ts': `/** Unlike paint(), this is used. */
export const label = () => colour;
export const colour = 'red';
export function paint() {}
export interface Frame {}`,
    'src/ui/extras/old.ts': 'export const oldLabel = 1;',
    'src/ui/bar.ts': `import { label } from './label';
picture('ring', art.ring, art[\`storey\${label}\`]);`,
    'src/ui/pictures.ts': `const gold = '#ff0';
export default pictures({
  ring: thing('ring', {
    colour: gold,
  }),
  storey1: card('1'),
  'soft/beam': card('2'),
  bell,
});`,
    'src/features/gate/sounds.ts': `export const sounds = soundBank({
  '钟,远': effect(gong(80)),
  门: effect(gong(90)),
});`,
    'src/features/gate/scene.ts': "screen({ sounds }); voice('钟,远');",
    'src/features/door/scene.ts': "voice('门');",
    'tests/bar.test.ts': "expect(art.bell).toBe('soft/beam');",
  });
  // `storey1` is spared by the template with `storey` in it, and `oldLabel` by its `extras`
  // folder. Outside their set, `soft/beam` and `bell` stand in a test alone, which doesn't count.
  // 门 is asked for by another feature.
  expect(found).toEqual([
    'src/ui/label.ts: nothing uses paint',
    'src/ui/label.ts: nothing uses Frame',
    'src/ui/pictures.ts: nothing uses soft/beam',
    'src/ui/pictures.ts: nothing uses bell',
    'src/features/gate/sounds.ts: nothing uses 门',
  ]);
});
