import { isBinaryExpression, isNumericLiteral, type SourceFile } from 'typescript/ast';
import { type Project, type Type, TypeFlags } from 'typescript/sync';
import type { Problem } from './forgotten';
import { matching } from './wrong-times';

/** Tasks, stages and the like that are set or compared by a number in place of a member's name. */
export function bareMembers(files: readonly SourceFile[], { checker }: Project): Problem[] {
  const pairs = files
    .flatMap((file) => matching(file, /[=<>] \d/))
    .filter(isBinaryExpression)
    .filter(({ right }) => isNumericLiteral(right));
  const types = checker.getTypeAtLocation(pairs.map(({ left }) => left));
  return pairs
    .filter((_, index) => isOfEnum(types[index] as Type))
    .map((node) => ({ node, text: `${node.right.getText()} has a name in its enum: take that` }));
}

/** What may be missing, or has been compared before, has the type of some members. */
const isOfEnum = (type: Type): boolean =>
  !!(type.flags & TypeFlags.EnumLike) || (type.isUnionType() && type.getTypes().some(isOfEnum));
