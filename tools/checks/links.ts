import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { filesIn, report, textsOf } from './sources';

// Links and paths in the documents lead somewhere, also after a file has moved.

const LINK = /\]\((?!https?:)([^)#]+)[^)]*\)/g;
/** A path from the project's root. */
const PATH = /`((?:art|docs|src|tests|tools)\/[\w./-]+)`/g;

const documents = [
  'README.md',
  'CONTRIBUTING.md',
  ...filesIn('.md', 'art', 'docs', 'src', 'tests'),
];
report(
  Object.entries(textsOf(documents)).flatMap(([file, text]) => {
    const linked = [...text.matchAll(LINK)].map(([, path = '']) => join(dirname(file), path));
    const named = [...text.matchAll(PATH)].map(([, path = '']) => path);
    return [...linked, ...named]
      .filter((path) => !existsSync(path))
      .map((path) => `${file}: there is no ${path}`);
  }),
);
