import {
  isBinaryExpression,
  isCallExpression,
  isIdentifier,
  isNewExpression,
  isNumericLiteral,
  isPropertyAssignment,
  isYieldExpression,
  type Node,
  type SourceFile,
  SyntaxKind,
} from 'typescript/ast';
import type { Checker, Project } from 'typescript/sync';
import type { Problem } from './forgotten';

/** No scene makes the player wait for as long: such a number was meant as milliseconds. */
const TOO_MANY_SECONDS = 30;
/** What other calls are given may be a limit. */
const TOO_MANY_FOR_A_PARAMETER = 100;
/** An option such as `seconds` may also be the countdown of a level. */
const TOO_MANY_FOR_AN_OPTION = 1000;
/** What parameters and options are called that take seconds. */
const TIME = /(?<!milli)seconds$|^delay(Time)?$|^interval$/i;
/** Constants that hold such a number. One that is called "…SECONDS" means it. */
const LONG_CONSTANT = /\bconst (\w+)(?<!SECONDS) = (?:[3-9]\d|[\d_]{3})/g;
const KINDS = [
  isBinaryExpression,
  isCallExpression,
  isNewExpression,
  isYieldExpression,
  isPropertyAssignment,
];
/** Between numbers of which each makes a wait longer. */
const ADDING: readonly SyntaxKind[] = [SyntaxKind.PlusToken, SyntaxKind.AsteriskToken];
const DEVICE = /Math\.random\(|Date\.now\(|new Date\(\)|set(Timeout|Interval)\(/;

/** Waits of the game that were given in milliseconds. */
export function longWaits(files: readonly SourceFile[], project: Project): Problem[] {
  const constants = files.flatMap(({ text }) =>
    [...text.matchAll(LONG_CONSTANT)].map(([, name]) => `${name}\\b`),
  );
  // A quick look at the code, before any type is asked for.
  const number = ['\\d{3}', ...new Set(constants)].join('|');
  const wait = `(yield |after\\()(.*\\W)?([3-9]\\d|${number})`;
  const long = new RegExp(`${wait}|(\\(|, |: )(${number})`);
  const waits = files.flatMap((file) => matching(file, long));
  return waits
    .filter((node) => isLongWait(node, project))
    .map((node) => ({ node, text: 'this takes seconds, not milliseconds' }));
}

/** Chance, dates and waits that no seed and no test can repeat. */
export function unrepeatable(files: readonly SourceFile[]): Problem[] {
  const uses = files.flatMap((file) => matching(file, DEVICE));
  return uses
    .filter((node) => !isBinaryExpression(node) && node.getText().search(DEVICE) === 0)
    .map((node) => ({
      node,
      text: "take the engine's random(), now() or after(): a test repeats those",
    }));
}

/** The calls, comparisons, options and the like whose code matches, at any depth. */
export function matching(node: Node, pattern: RegExp): Node[] {
  if (!pattern.test(node.getText())) return [];
  const found = KINDS.some((is) => is(node)) ? [node] : [];
  node.forEachChild((child) => {
    found.push(...matching(child, pattern));
  });
  return found;
}

function isLongWait(node: Node, { checker }: Project): boolean {
  const isLong = (wait: Node | undefined, tooMany: number): boolean =>
    !!wait && numberIn(wait, checker) >= tooMany;
  if (isPropertyAssignment(node)) {
    return TIME.test(node.name.getText()) && isLong(node.initializer, TOO_MANY_FOR_AN_OPTION);
  }
  if (isYieldExpression(node)) return isLong(node.expression, TOO_MANY_SECONDS);
  if (!isCallExpression(node) || node.getText().search(DEVICE) === 0) return false;
  if (node.expression.getText() === 'after') return isLong(node.arguments[0], TOO_MANY_SECONDS);
  const long = node.arguments.map((it) => isLong(it, TOO_MANY_FOR_A_PARAMETER));
  if (!long.includes(true)) return false;
  const parameters = checker.getResolvedSignature(node)?.getParameters() ?? [];
  return long.some((is, i) => is && TIME.test(parameters[i]?.name ?? ''));
}

/** The number that is written there, also in a sum or a product, or that the constant there has. */
function numberIn(node: Node, checker: Checker): number {
  if (isNumericLiteral(node)) return Number(node.text);
  if (isBinaryExpression(node) && ADDING.includes(node.operatorToken.kind)) {
    return Math.max(numberIn(node.left, checker), numberIn(node.right, checker));
  }
  const type = isIdentifier(node) ? checker.getTypeAtLocation(node) : undefined;
  return type?.isNumberLiteralType() ? type.value : 0;
}
