import {
  isCallExpression,
  isNewExpression,
  isNumericLiteral,
  isYieldExpression,
  type Node,
  type SourceFile,
} from 'typescript/ast';
import type { Project } from 'typescript/sync';
import type { Problem } from './forgotten';

/** No scene makes the player wait for as long: such a number was meant as milliseconds. */
const TOO_MANY_SECONDS = 100;
/** A quick look at the code, before any type is asked for. */
const LONG = /(yield |\(|, )\d{3}/;
const DEVICE = /Math\.random\(|Date\.now\(|new Date\(\)/;

/** Waits of the game that were given in milliseconds. */
export function longWaits(files: readonly SourceFile[], project: Project): Problem[] {
  const waits = files.flatMap((file) => matching(file, LONG));
  return waits
    .filter((node) => isLongWait(node, project))
    .map((node) => ({ node, text: 'this takes seconds, not milliseconds' }));
}

/** Chance and dates that no seed and no test can repeat. */
export function unrepeatable(files: readonly SourceFile[]): Problem[] {
  const uses = files.flatMap((file) => matching(file, DEVICE));
  return uses
    .filter((node) => node.getText().search(DEVICE) === 0)
    .map((node) => ({ node, text: "take the engine's random() or now(): a seed repeats those" }));
}

/** The calls and the like whose code matches, at any depth. */
function matching(node: Node, pattern: RegExp): Node[] {
  if (!pattern.test(node.getText())) return [];
  const found = [isCallExpression, isNewExpression, isYieldExpression].some((is) => is(node))
    ? [node]
    : [];
  node.forEachChild((child) => {
    found.push(...matching(child, pattern));
  });
  return found;
}

function isLongWait(node: Node, { checker }: Project): boolean {
  if (isYieldExpression(node)) return isLong(node.expression);
  if (!isCallExpression(node) || !node.arguments.some(isLong)) return false;
  const parameters = checker.getResolvedSignature(node)?.getParameters() ?? [];
  return node.arguments.some((it, i) => isLong(it) && parameters[i]?.name === 'seconds');
}

const isLong = (node: Node | undefined): boolean =>
  !!node && isNumericLiteral(node) && Number(node.text) >= TOO_MANY_SECONDS;
