import { type Plugin, parseAst } from 'vite';

// biome-ignore lint/suspicious/noExplicitAny: a node of any kind; each test below knows its own
type Syntax = Record<string, any>;

const isSpread = ({ type }: Syntax) => type === 'SpreadElement' || type === 'RestElement';
const always = () => true;
/** Lookbehind, named groups and Unicode properties. */
const NEWER_PATTERN = /\(\?<|\\[pP]\{/;
const textOf = (node?: Syntax): string => node?.value ?? node?.quasis?.[0].value.cooked ?? '';
/** The compiler turns a newer pattern into such a call, on which some phones then throw. */
const makesNewerPattern = ({ callee, arguments: [pattern] }: Syntax) =>
  callee.name === 'RegExp' && NEWER_PATTERN.test(textOf(pattern));

/** By the kind of a node: whether it is written in a way that came after ES2017. */
const IS_NEWER: Record<string, (node: Syntax) => boolean> = {
  ChainExpression: always,
  PropertyDefinition: always,
  PrivateIdentifier: always,
  StaticBlock: always,
  ImportExpression: always,
  MetaProperty: ({ meta }) => meta.name === 'import',
  LogicalExpression: ({ operator }) => operator === '??',
  AssignmentExpression: ({ operator }) => ['??=', '||=', '&&='].includes(operator),
  ObjectExpression: ({ properties }) => properties.some(isSpread),
  ObjectPattern: ({ properties }) => properties.some(isSpread),
  CatchClause: ({ param }) => !param,
  ForOfStatement: (loop) => loop.await,
  FunctionDeclaration: ({ async, generator }) => async && generator,
  FunctionExpression: ({ async, generator }) => async && generator,
  CallExpression: makesNewerPattern,
  NewExpression: makesNewerPattern,
  Literal: ({ regex, raw }) =>
    regex
      ? /[dsv]/.test(regex.flags) || NEWER_PATTERN.test(regex.pattern)
      : /^[\d.].*[_n]/.test(raw),
};

/** The first piece of the code that is newer than ES2017. */
export function newerSyntaxIn(code: string): string | undefined {
  const open: Syntax[] = [parseAst(code)];
  for (let node = open.pop(); node; node = open.pop()) {
    if (IS_NEWER[node.type]?.(node)) return code.slice(node.start, node.end).slice(0, 120);
    for (const child of Object.values(node))
      if (child && typeof child === 'object') open.push(child);
  }
  return undefined;
}

/** WeChat's upload refuses newer syntax. The check reads the finished files: minifiers write code too. */
export const es2017: Plugin = {
  name: 'es2017',
  config: () => ({ build: { target: 'es2017' } }),
  generateBundle(_, output) {
    for (const file of Object.values(output)) {
      const found = file.type === 'chunk' && newerSyntaxIn(file.code);
      if (found) this.error(`${file.fileName} is newer than ES2017: ${found}`);
    }
  },
};
