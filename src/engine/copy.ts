import type { Component, ComponentClass } from './component';
import type { Node } from './node';

/** Fields that are not copied: they follow from the copy's own place in the tree and life cycle. */
const NODE_LIFE = new Set([
  'parent',
  'children',
  'components',
  'touchListeners',
  'destroyed',
  'shown',
]);
const COMPONENT_LIFE = new Set(['node', 'life', 'awake', 'painted']);

type Copies<Thing extends object> = Map<Thing, Thing>;
type Fields = Record<string, unknown>;

/** A deep copy of a node, as `Node.clone` describes it. */
export function copyOf(original: Node): Node {
  const nodes: Copies<Node> = new Map();
  const components: Copies<Component> = new Map();
  const copy = copyTree(original, nodes, components);
  const copies = new Map<unknown, object>([...nodes, ...components]);
  for (const [node, twin] of nodes) copyFields(node, twin, NODE_LIFE, copies);
  for (const [component, twin] of components) {
    copyFields(component, twin, COMPONENT_LIFE, copies);
  }
  for (const twin of components.values()) twin.copied?.();
  return copy;
}

function copyTree(node: Node, nodes: Copies<Node>, components: Copies<Component>): Node {
  const copy = new (node.constructor as new () => Node)();
  copy.active = node.active;
  nodes.set(node, copy);
  for (const component of node.components) {
    const twin = new (component.constructor as ComponentClass)();
    twin.node = copy;
    twin.enabled = component.enabled;
    copy.components.push(twin);
    components.set(component, twin);
  }
  for (const child of node.children) {
    const twin = copyTree(child, nodes, components);
    twin.parent = copy;
    copy.children.push(twin);
  }
  return copy;
}

function copyFields(
  original: object,
  twin: object,
  own: ReadonlySet<string>,
  copies: ReadonlyMap<unknown, object>,
): void {
  const fields = twin as Fields;
  for (const [key, value] of Object.entries(original)) {
    // Arrow functions from the copy's own constructor are bound to the copy: keep them.
    if (!own.has(key) && typeof fields[key] !== 'function') fields[key] = redirected(value, copies);
  }
}

/**
 * Redirects references to copied nodes and components to their copies. Arrays are always copied; a
 * plain object is shared unless it holds such a reference.
 */
function redirected(value: unknown, copies: ReadonlyMap<unknown, object>): unknown {
  if (Array.isArray(value)) return value.map((item) => redirected(item, copies));
  if (Object.getPrototypeOf(value ?? 0) === Object.prototype) {
    const entries = Object.entries(value as object);
    if (!entries.some(([, item]) => copies.has(item))) return value;
    return Object.fromEntries(entries.map(([key, item]) => [key, copies.get(item) ?? item]));
  }
  return copies.get(value) ?? value;
}
