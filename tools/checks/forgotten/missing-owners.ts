/*
 * Finds calls of after that have fewer than three arguments and stand inside a component. The
 * search goes from cheap to dear: text first, then syntax, and the checker is asked for a type
 * only at the end.
 */
import {
  isCallExpression,
  isClassLikeDeclaration,
  type Node,
  type SourceFile,
} from 'typescript/ast';
import type { Checker, Project, Type } from 'typescript/sync';
import type { Problem } from './forgotten';
import { matching } from './wrong-times';

/** Seconds, callback, owner. */
const WITH_OWNER = 3;

/** Calls of `after` in a component that would come although the component is gone. */
export function missingOwners(files: readonly SourceFile[], { checker }: Project): Problem[] {
  // The text also matches calls that merely contain one of after, such as run(() => after(1,
  // stop)), so the name of the called function is compared as well.
  return files
    .flatMap((file) => matching(file, /\bafter\(/))
    .filter(
      (node) =>
        isCallExpression(node) &&
        node.expression.getText() === 'after' &&
        node.arguments.length < WITH_OWNER &&
        isInComponent(node, checker),
    )
    .map((node) => ({
      node,
      text: 'this also comes when the component is gone: add "this" as the owner',
    }));
}

function isInComponent(node: Node, checker: Checker): boolean {
  // The nearest class decides, even if a component surrounds it.
  if (isClassLikeDeclaration(node)) return isComponent(checker.getTypeAtLocation(node));
  return node.parent !== undefined && isInComponent(node.parent, checker);
}

/**
 * Climbs the base classes: Pram extends Level, which extends Component, so Pram counts.
 */
const isComponent = (type: Type | undefined): boolean =>
  type?.getSymbol()?.name === 'Component' || !!type?.getBaseTypes()?.some(isComponent);
