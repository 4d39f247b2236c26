import { canvas } from '../../../core/base/layers';
import { offerVideo, PrefabManage } from '../../../core/screens';
import { after, type Node } from '../../../engine';
import { group, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';
import { playFigure } from '../../figure';
import { SwipeDirection } from '../../swipe/swipe';
import { DropBinding } from '../bindings';
import { type Attrs, bind, CccGame as used } from '../ccc-game';
import { AxisBinding, CopyBinding, PressBinding, SwipeBinding, TapOrDropBinding } from './bindings';

/** Told of the end of the figure's animations, until another takes its place. */
const listeners = new WeakMap<Node, (node: Node) => void>();

/** The binders, with those that no level uses yet. */
export const CccGame = Object.assign(used, {
  /** Drag onto a target. */
  onNodeTouchCheckEvent(
    node: Node,
    checkNode: Node,
    attrs: Attrs = {},
    moveNode: Node | null = null,
    allowEmitNode: Node | null = null,
  ): DropBinding {
    return bind(DropBinding, node, attrs, { checkNode, moveNode, allowEmitNode });
  },

  /** The same along one axis: 0 is sideways, 1 up and down. */
  onNodeUnidirMoveCheckEvent(
    node: Node,
    checkNodeArray: readonly Node[],
    attrs: Attrs = {},
    axis = 0,
    moveNode: Node | null = null,
  ): AxisBinding {
    return bind(AxisBinding, node, attrs, { checkNodeArray, axis, moveNode });
  },

  /** A quick touch is a tap, a longer one a drag onto the target. */
  onNodeTouchClickAndCheckEvent(
    node: Node,
    checkNode: Node,
    attrs: Attrs = {},
    moveNode: Node | null = null,
    allowEmitNode: Node | null = null,
  ): TapOrDropBinding {
    return bind(TapOrDropBinding, node, attrs, { checkNode, moveNode, allowEmitNode });
  },

  /** Drag of a copy; the node itself stays. */
  onCloneNodeTouchCheckEvent(
    node: Node,
    checkNode: Node,
    attrs: Attrs = {},
    allowEmitNode: Node | null = null,
  ): CopyBinding {
    const copy = node.clone().set({ opacity: 0 });
    node.parent?.addChild(copy);
    return bind(CopyBinding, copy, attrs, { checkNode, allowEmitNode });
  },

  /** Short and long presses. */
  onNodeTouchLongClickEvent(
    node: Node,
    hideFlag = true,
    seconds = 1,
    attrs: Attrs = {},
  ): PressBinding {
    return bind(PressBinding, node, attrs, { isHide: hideFlag, seconds });
  },

  onNodeDirTouchEvent(
    node: Node,
    directIndex = SwipeDirection.UP,
    directvalue = 50,
    hideFlag = true,
    attrs: Attrs = {},
  ): SwipeBinding {
    return bind(SwipeBinding, node, attrs, { isHide: hideFlag, directIndex, directvalue });
  },

  /**
   * Shows the node and plays an animation on it. With a number of seconds, the block node is shown
   * for so long, and the end listener comes after it.
   */
  playAnimation(
    node: Node,
    animName: string,
    loop = false,
    seconds = -1,
    hideAfter = false,
    blockNode: Node | null = null,
  ): { setEndListener(listener: () => void): void } {
    let whenDone: (() => void) | undefined;
    const end = () => {
      if (hideAfter) node.active = false;
      if (blockNode) blockNode.active = false;
      whenDone?.();
    };
    if (blockNode) blockNode.active = true;
    playFigure(node, animName, loop);
    if (seconds < 0) end();
    else after(seconds, end, node);
    return {
      setEndListener(listener) {
        whenDone = listener;
      },
    };
  },

  /** The same in another look; `onComplete` comes at the end of the first turn, of later animations too. */
  playAnimation2(
    node: Node,
    animName: string,
    loop = false,
    skin: string | null = null,
    onComplete: ((node: Node) => void) | null = null,
  ): void {
    if (onComplete) listeners.set(node, onComplete);
    const listener = listeners.get(node);
    playFigure(node, animName, loop, skin, listener && (() => listener(node)));
  },

  /** Offers another try for a rewarded video. */
  showAddTimesView(parent: Node | null, onAdd?: () => void, onCancel?: () => void): void {
    const close = (answer?: () => void) => {
      view.destroy();
      answer?.();
    };
    const watch = () =>
      offerVideo({
        tip: '广告未观看完！',
        whenOver(outcome) {
          if (outcome === 'failed') PrefabManage.showTextTips('加载广告失败！');
        },
        reward: () => close(onAdd),
      });
    const buttons = group('btnLayout', { y: -60 }, [
      textButton('加次数', '加次数', 'green', watch, { x: -120 }),
      textButton('取消', '取消', 'orange', () => close(onCancel), { x: 120 }),
    ]);
    const view = popup('AddTimesView', '次数不足', { width: 560, height: 340 }, [buttons]);
    (parent ?? canvas())?.addChild(view);
  },
});
