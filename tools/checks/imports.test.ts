import { expect, it } from 'vitest';
import { wrongImports } from './imports';

it.each([
  ['src/story/scene.ts', "import { Node } from '../engine';", ''],
  ['src/levels/one/level.ts', "import { Drag } from '../../kit/drag';", ''],
  ['src/engine/node.ts', "import type { Mask } from './widgets/mask';", ''],
  ['src/main.ts', "import './render/stage';", ''],
  ['src/bundles/story.ts', "import atlas from '../../build/art/Story/atlas.json';", ''],
  [
    'src/kit/drag.ts',
    "import { MyRoom } from '../story/room';",
    "src/kit can't import from src/story",
  ],
  [
    'src/engine/node.ts',
    "  return import('../core/common5');",
    "src/engine can't import from src/core",
  ],
  [
    'src/ui/label.ts',
    "export * from 'pixi.js/filters';",
    'only src/render imports pixi.js/filters',
  ],
  ['src/ui/label.ts', "import { panel } from '../../art/ui';", "art/ui isn't part of the game"],
])('%s with %s', (file, line, problem) => {
  const found = wrongImports(file, `// first line\n${line}\n`);
  expect(found).toEqual(problem ? [`${file}:2: ${problem}`] : []);
});
