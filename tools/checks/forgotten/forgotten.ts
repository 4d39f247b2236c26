import { relative } from 'node:path';
import {
  isArrowFunction,
  isClassLikeDeclaration,
  isExpressionStatement,
  type Node,
} from 'typescript/ast';
import type { Project } from 'typescript/sync';
import { missingSupers } from './missing-supers';
import { unusedResults } from './unused-results';

export interface Problem {
  node: Node;
  text: string;
}

/** Drawings have no scripts, and `build/` is generated. */
const LOOKED_AT = /^(src|tests|tools)\/(?!.*([/.]pictures\.ts|\.json)$)/;

/** What the compiler allows, but nobody wants: one line for each, with its place. */
export function forgottenThings(project: Project): string[] {
  const { program } = project;
  const root = program.getCurrentDirectory();
  const nodes = program.getSourceFileNames().flatMap((name) => {
    const file = LOOKED_AT.test(relative(root, name)) && program.getSourceFile(name);
    return file ? behaviourIn(file, file.text) : [];
  });
  return [...unusedResults(nodes, project), ...missingSupers(nodes, project)].map(
    ({ node, text }) => {
      const file = node.getSourceFile();
      const { line } = file.getLineAndCharacterOfPosition(node.getStart());
      return `${relative(root, file.fileName)}:${line + 1}: ${text}`;
    },
  );
}

/** The statements, callbacks and classes in a piece of code. */
function behaviourIn(node: Node, code: string): Node[] {
  // To go through everything takes twice as long.
  if (!/;|=>/.test(code.slice(node.pos, node.end))) return [];
  const found = [isExpressionStatement, isArrowFunction, isClassLikeDeclaration].some((is) =>
    is(node),
  )
    ? [node]
    : [];
  node.forEachChild((child) => {
    found.push(...behaviourIn(child, code));
  });
  return found;
}
