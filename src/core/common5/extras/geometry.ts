import { clock, contains, type Node, type Point, type Script, ScriptRun } from '../../../engine';

/** Whether the box of the first node lies inside that of the second. */
export function checkIsOutOfArea(first: Node, second: Node): boolean {
  const { x, y, width, height } = first.worldBox();
  const area = second.worldBox();
  return contains(area, x, y) && contains(area, x + width, y + height);
}

export function setNodePos(node: Node, x: number, y: number): void {
  node.set({ x, y });
}

/** Moves the node along an arc whose control point lies `height` above the midpoint. */
export function parabolaFunc(
  node: Node,
  start: Point,
  end: Point,
  height: number,
  seconds: number,
  callback?: () => void,
): void {
  const began = clock.time;
  const fly = function* (): Script {
    for (let share = 0; share < 1; ) {
      yield;
      share = Math.min((clock.time - began) / seconds, 1);
      const bend = 2 * share * (1 - share) * height;
      node.x = start.x + (end.x - start.x) * share;
      node.y = start.y + (end.y - start.y) * share + bend;
    }
    callback?.();
  };
  new ScriptRun(fly(), node);
}
