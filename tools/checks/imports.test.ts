/*
 * Gives wrongImports made-up sources, as a record from path to code, so none of these files has to
 * exist on disk. The first table holds imports that must pass, the second those that must give
 * exactly one problem, and the last test looks for circles, which take several files to make.
 */
import { expect, it } from 'vitest';
import { wrongImports } from './imports';

const SCENE = 'src/features/story/scenes/hall/scene.ts';
/**
 * With this path among the sources, '../../hint' is read as src/features/story/hint/index, the one
 * module of that folder a sibling may import. '../../hint/view' stays private.
 */
const HINT = { 'src/features/story/hint/index.ts': '' };

// The cases pass for different reasons. The strips are a loose file of the family, shared/ is open
// to it, pictures are imported for their type only, build/ counts as data, and imports of a test
// file aren't looked at.
it.each([
  [SCENE, "import { Drag } from '../../../../kit/drag';"],
  [SCENE, "import { strips } from '../../strips';"],
  [SCENE, "import { chat } from '../../shared/chat';"],
  [SCENE, "import { hintButton } from '../../hint';"],
  [SCENE, "import type { pictures } from './pictures';"],
  [SCENE, "import atlas from '../../../../../build/art/Story/atlas.json';"],
  ['src/main.ts', "import('./dev/gallery');"],
  ['src/dev/inspect.ts', "import { start } from '../app/start';"],
  ['src/ui/label.ts', "// Unlike import('../app/start'), this is a comment."],
  ['src/ui/label.test.ts', "import { play } from '../../tests/player';"],
])('allows in %s: %s', (file, code) => {
  expect(wrongImports({ ...HINT, [file]: code })).toEqual([]);
});

// The order of the rules shows here: src/dev may import from every floor, but tests are refused
// before that is asked. The last case shows that a shared folder is open to its own family only.
it.each([
  ['src/kit/drag.ts', "import {\n  a,\n  b,\n} from '../features/room';", "can't import from"],
  ['src/core/save/user.ts', "export type { Task } from '../../rules/tasks';", "can't import from"],
  ['src/engine/node.ts', "  return import(\n'../core/common5');", "can't import from"],
  ['src/ui/label.ts', "export * from 'pixi.js/filters';", 'only src/render'],
  ['src/ui/label.ts', "import '../dev/inspect';", 'only the entries'],
  ['src/ui/label.ts', "import { panel } from '../../art/ui';", "isn't part of the game"],
  ['src/ui/label.ts', "import { thing } from '../../art/emoji';", "isn't part of the game"],
  ['src/ui/label.ts', "import { sample } from './label.test';", 'belongs to the tests'],
  ['src/dev/inspect.ts', "import { play } from '../../tests/player';", 'belongs to the tests'],
  ['src/attic/box.ts', "import { Node } from '../engine';", 'has no floor'],
  [SCENE, "import { lines } from '../yard/lines';", 'is private'],
  [SCENE, "import { view } from '../../hint/view';", 'is private'],
  [SCENE, "import { bag } from '../../../goods/shared/bag';", 'is private'],
])('refuses in %s: %s', (file, code, problem) => {
  const found = wrongImports({ ...HINT, [file]: `/** First line. */\n${code}\n` });
  expect(found).toEqual([expect.stringMatching(`^${file}:2: .*${problem}`)]);
});

it('finds a circle of folders once, also through different files, and one of files that run', () => {
  // No file of src/core leads back to itself here, only the folders do. The pair in src/engine is
  // no circle, since one of its imports is for a type only.
  const found = wrongImports({
    'src/core/save/user.ts': "import '../screens/tips';",
    'src/core/screens/open.ts': "import '../reports/stay';",
    'src/core/reports/player.ts': "import '../save/fields/name';",
    'src/engine/node.ts': "import type { Component } from './component';",
    'src/engine/component.ts': "import { Node } from './node';",
    'src/rules/battle/rules.ts': "import { WIDTH } from './field';",
    'src/rules/battle/field.ts': "import { speed } from './rules';",
  });
  // Circles of folders come before those of files. The first place named is the import that makes
  // the first step, from save/ to screens/.
  expect(found).toEqual([
    expect.stringContaining(
      'src/core/save/ → src/core/screens/ → src/core/reports/ → src/core/save/ (src/core/save/user.ts:1,',
    ),
    expect.stringContaining(
      'src/rules/battle/rules → src/rules/battle/field → src/rules/battle/rules',
    ),
  ]);
});
