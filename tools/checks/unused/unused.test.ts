/*
 * Hands `unusedThings` made-up projects, as texts by path, and compares the problems it returns.
 * Exports are judged by counting words, sounds by the texts near them, and pictures by what is
 * taken from the imported set.
 */
import { expect, it } from 'vitest';
import { unusedThings } from './unused';

it('names exports and sounds that nothing uses', () => {
  const found = unusedThings({
    'src/ui/label.ts': `/** Unlike paint(), this is used. */
export const label = () => colour;
export const colour = 'red';
export function paint() {}
export interface Frame {}`,
    'src/ui/extras/old.ts': 'export const oldLabel = 1;',
    'src/ui/bar.ts': "import { label } from './label';",
    'src/features/gate/sounds.ts': `export const sounds = soundBank({
  '钟,远': effect(gong(80)),
  门: effect(gong(90)),
});`,
    'src/features/gate/scene.ts': "screen({ sounds }); voice('钟,远');",
    'src/features/door/scene.ts': "voice('门');",
  });
  // The comment that mentions `paint` is cut off before words are counted, so its declaration is
  // the one place left. 门 is voiced in `door`, but the sound belongs to `gate`.
  expect(found).toEqual([
    'src/ui/label.ts: nothing uses paint',
    'src/ui/label.ts: nothing uses Frame',
    'src/features/gate/sounds.ts: nothing uses 门',
  ]);
});

it('names pictures that nothing shows, however common their names, but none that are looked up', () => {
  const found = unusedThings({
    'src/core/pictures/ui.pictures.ts': `export default pictures({
  button: card('1'),
  panel: card('2'),
});`,
    'src/features/gate/pictures.ts': `const gold = '#ff0';
export default pictures({
  ring: thing('ring', {
    colour: gold,
  }),
  'soft/beam': card('2'),
  table,
  bell,
});`,
    'src/features/gate/icons.pictures.ts': `export default pictures({
  storey1: card('1'),
  rug: card('2'),
  mat: card('2'),
  lamp: card('3'),
  vase: card('4'),
});`,
    'src/features/gate/scene.ts': `import { ui } from '../../core/pictures';
import art from './pictures';
import icons from './icons.pictures';
const table = picture('table', ui.button);
picture('bell', art.ring, art['soft/beam']);
for (const name of ['lamp', \`storey\${table}\`]) picture(name, pictureNamed({ ...icons }, name));`,
    'src/features/gate/gate.test.ts': "import art from './pictures';\nexpect(art.bell);",
    'src/features/door/scene.ts': "const vase = picture('panel');",
    'src/rules/goods.ts': "const vase = ['rug'];\nconst prices = { mat: 3 };",
  });
  // `panel`, `table` and `bell` stand in scenes as plain words or texts, which doesn't help them:
  // nothing looks names up in their sets. `...icons` hands a whole set on, so there words do
  // count: `lamp` as a text, `storey1` by the template, `rug` and `mat` by a text and a key in the
  // rules. `vase` is just a variable there, and in another feature.
  expect(found).toEqual([
    'src/core/pictures/ui.pictures.ts: nothing uses panel',
    'src/features/gate/pictures.ts: nothing uses table',
    'src/features/gate/pictures.ts: nothing uses bell',
    'src/features/gate/icons.pictures.ts: nothing uses vase',
  ]);
});
