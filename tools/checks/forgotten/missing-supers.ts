import { isClassLikeDeclaration, isMethodDeclaration, type Node, SyntaxKind } from 'typescript/ast';
import type { Project } from 'typescript/sync';
import type { Problem } from './forgotten';

/** The steps of a component's life. A base class does its own part in them. */
const LIFE = ['onLoad', 'start', 'update', 'onEnable', 'onDisable', 'onDestroy'];

/** Overrides that leave out what the base class does at that step of a component's life. */
export function missingSupers(nodes: readonly Node[], project: Project): Problem[] {
  return nodes.filter(isClassLikeDeclaration).flatMap(({ heritageClauses, members }) => {
    const base = heritageClauses?.find(({ token }) => token === SyntaxKind.ExtendsKeyword)
      ?.types[0];
    if (!base) return [];
    return members.filter(isMethodDeclaration).flatMap((method) => {
      const name = method.name.getText();
      if (!LIFE.includes(name) || method.getText().includes(`super.${name}(`)) return [];
      const inherited = project.checker.getTypeAtLocation(base).getProperty(name)?.valueDeclaration;
      const overridden = inherited?.resolve(project);
      const does =
        overridden && isMethodDeclaration(overridden) && overridden.body?.statements.length;
      const text = `${name}() leaves out what its base class does there: call super.${name}()`;
      return does ? [{ node: method, text }] : [];
    });
  });
}
