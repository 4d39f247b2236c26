import type { ComponentClass, Node } from '../../engine';
import type { Touchable } from '../touchable';
import { ChoiceBinding, TapBinding } from './bindings';

/** Fields that are copied onto the bound node, for the level's listeners to read. */
export type Attrs = Record<string, unknown> | null;

export function bind<B extends Touchable>(
  type: ComponentClass<B>,
  node: Node,
  attrs: Attrs,
  values: Partial<B>,
): B {
  const binding = node.add(type, values);
  binding.bind();
  Object.assign(node, attrs);
  return binding;
}

/**
 * Binds touches from code. Each binder returns a handle that takes the listeners and ends the
 * binding:
 *
 *     const drag = CccGame.onNodeTouchMoreCheckEvent(key, locks);
 *     drag.setSuccessListener(({ targetNode }) => …);
 */
export const CccGame = {
  /** While it is set, things with several targets can be dropped on this one alone. */
  SpecilalShowNode: null as Node | null,

  /** Drag onto one of several targets. The list itself is kept: it can change. */
  onNodeTouchMoreCheckEvent(
    node: Node,
    checkNodeArray: readonly Node[],
    attrs: Attrs = {},
    moveNode: Node | null = null,
  ): ChoiceBinding {
    return bind(ChoiceBinding, node, attrs, { checkNodeArray, moveNode, isOpen: takesDrops });
  },

  /** Taps, as many as needed within two seconds. */
  onNodeTouchMoreClickEvent(
    node: Node,
    hideOnComplete = true,
    emitTimes = 1,
    attrs: Attrs = {},
  ): TapBinding {
    return bind(TapBinding, node, attrs, { isHide: hideOnComplete, emitTimes });
  },
};

/** While there is a `SpecilalShowNode`, only it does. One left over from a destroyed level is ignored. */
export function takesDrops(target: Node): boolean {
  const only = CccGame.SpecilalShowNode;
  return !only || only.destroyed || only === target;
}
