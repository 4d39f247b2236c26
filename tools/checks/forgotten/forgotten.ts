import { relative } from 'node:path';
import {
  isArrowFunction,
  isClassLikeDeclaration,
  isExpressionStatement,
  type Node,
} from 'typescript/ast';
import type { Project } from 'typescript/sync';
import { bareMembers } from './bare-members';
import { missingOwners } from './missing-owners';
import { missingSupers } from './missing-supers';
import { unusedResults } from './unused-results';
import { longWaits, unrepeatable } from './wrong-times';

export interface Problem {
  node: Node;
  text: string;
}

/** Drawings have no scripts, and `build/` is generated. */
const LOOKED_AT = /^(src|tests|tools)\/(?!.*([/.]pictures\.ts|\.json)$)/;

/** Where chance and the date come from, and what keeps to the device's own time. */
const DEVICE = /^src\/(engine|hosts|render|sound|dev)\//;
/** What tests do with time is their own affair. */
const TEST = /\.(test|play|steps)\.ts$|^(tests|tools)\//;

/** What the compiler allows, but nobody wants: one line for each, with its place. */
export function forgottenThings(project: Project): string[] {
  const { program } = project;
  const root = program.getCurrentDirectory();
  const names = program.getSourceFileNames().filter((name) => LOOKED_AT.test(relative(root, name)));
  const files = names.flatMap((name) => program.getSourceFile(name) ?? []);
  const game = files.filter(({ fileName }) => !TEST.test(relative(root, fileName)));
  const nodes = files.flatMap((file) => behaviourIn(file, file.text));
  return [
    ...unusedResults(nodes, project),
    ...missingSupers(nodes, project),
    ...missingOwners(game, project),
    ...bareMembers(files, project),
    ...longWaits(game, project),
    ...unrepeatable(game.filter(({ fileName }) => !DEVICE.test(relative(root, fileName)))),
  ].map(({ node, text }) => {
    const file = node.getSourceFile();
    const { line } = file.getLineAndCharacterOfPosition(node.getStart());
    return `${relative(root, file.fileName)}:${line + 1}: ${text}`;
  });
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
