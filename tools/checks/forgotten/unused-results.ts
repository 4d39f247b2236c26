import {
  type CallExpression,
  type Expression,
  isArrowFunction,
  isBinaryExpression,
  isCallExpression,
  isConditionalExpression,
  isExpressionStatement,
  isParenthesizedExpression,
  isPropertyAccessExpression,
  type Node,
  SyntaxKind,
} from 'typescript/ast';
import { type Project, type Type, TypeFlags } from 'typescript/sync';
import type { Problem } from './forgotten';

/** Between the two sides of an expression, of which the right one may be its result. */
const CHOICES: readonly SyntaxKind[] = [
  SyntaxKind.AmpersandAmpersandToken,
  SyntaxKind.BarBarToken,
  SyntaxKind.QuestionQuestionToken,
];

/** Calls that do nothing, or nothing in time, because their result isn't used. */
export function unusedResults(nodes: readonly Node[], project: Project): Problem[] {
  const calls = nodes.flatMap((node) => {
    if (isExpressionStatement(node)) return callsAtTheEnd(node.expression);
    return isArrowFunction(node) && isCallExpression(node.body) ? [node.body] : [];
  });
  const types = project.checker.getTypeAtLocation(calls);
  const kinds = new Map<number, string[]>();
  return calls.flatMap((call, index) => {
    const type = types[index] as Type;
    const kind = kinds.get(type.id) ?? kindsOf(type);
    kinds.set(type.id, kind);
    const text = kind.length > 0 && problemOf(call, kind);
    return text && !isAnswer(call, project) && !isStored(call, project)
      ? [{ node: call, text }]
      : [];
  });
}

function problemOf(call: CallExpression, kinds: readonly string[]): string | undefined {
  const [name, ...before] = chainOf(call);
  if (kinds.includes('Generator')) {
    return `${name}() is a script, which this doesn't run: write yield* or run(…)`;
  }
  if (kinds.includes('Tween') && before.at(-1) === 'tween' && name !== 'start') {
    return 'the tween is never started: end it with .start()';
  }
  if (kinds.includes('Promise') && !['then', 'catch', 'finally'].includes(name as string)) {
    return `nothing waits for ${name}(): write await, or void if that is meant`;
  }
  return undefined;
}

/** The classes of what a call may answer. */
function kindsOf(type: Type): string[] {
  const types = type.isUnionType() ? type.getTypes() : [type];
  return types.flatMap((one) =>
    one.flags & TypeFlags.Object ? (one.getSymbol()?.name ?? []) : [],
  );
}

/** The names that are called, the last one first: `tween(node).to(…)` gives "to" and "tween". */
function chainOf(call: Expression): string[] {
  if (!isCallExpression(call)) return [];
  const { expression: called } = call;
  if (!isPropertyAccessExpression(called)) return [called.getText()];
  return [called.name.text, ...chainOf(called.expression)];
}

/** The calls that an expression may come down to: `isOpen && close()` to `close()`. */
function callsAtTheEnd(expression: Expression): CallExpression[] {
  if (isCallExpression(expression)) return [expression];
  if (isParenthesizedExpression(expression)) return callsAtTheEnd(expression.expression);
  if (isConditionalExpression(expression)) {
    return [expression.whenTrue, expression.whenFalse].flatMap(callsAtTheEnd);
  }
  if (!isBinaryExpression(expression)) return [];
  return CHOICES.includes(expression.operatorToken.kind) ? callsAtTheEnd(expression.right) : [];
}

/** Whether the call is what a callback answers to somebody who wants an answer. */
function isAnswer(call: CallExpression, { checker }: Project): boolean {
  if (!isArrowFunction(call.parent)) return false;
  const wanted = checker.getContextualType(call.parent)?.getNonNullableType();
  if (!wanted) return true;
  const takers = wanted.isUnionType() ? wanted.getTypes() : [wanted];
  const answers = takers.flatMap((taker) =>
    taker.getCallSignatures().map((s) => s.getReturnType()),
  );
  return !answers.every(({ flags }) => flags & TypeFlags.Void);
}

/** Whether the call takes the result out of a list or the like: it was made elsewhere. */
function isStored(call: CallExpression, { checker, program }: Project): boolean {
  const { declaration } = checker.getResolvedSignature(call);
  const file = declaration && program.getSourceFileByPath(declaration.path);
  return file !== undefined && program.isSourceFileDefaultLibrary(file);
}
