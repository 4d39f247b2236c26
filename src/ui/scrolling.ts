import { Layout, Mask, Node, ScrollView } from '../engine';
import { List } from '../engine/widgets/list';
import { PageView } from '../engine/widgets/page-view';
import { group, type Place } from './build';

type Window = Place & { width: number; height: number };

function masked(name: string, place: Window, content: Node): Node {
  return group(name, place, [content]).with(Mask);
}

/** A window on children of any size, lined up in a column or a row. Add more to its `content`. */
export function scrollView(
  name: string,
  place: Window,
  children: Node[],
  { kind = 'column', gap = 0, padding = 0 }: Lining = {},
): ScrollView {
  const content = group('content', { width: place.width, height: place.height }, children);
  content.add(Layout, { kind, gapX: gap, gapY: gap, padding });
  const horizontal = kind === 'row';
  return masked(name, place, content).add(ScrollView, {
    content,
    horizontal,
    vertical: !horizontal,
  });
}

interface Lining {
  kind?: 'column' | 'row';
  gap?: number;
  padding?: number;
}

/**
 * A column or a grid of equal rows, of which only those in view exist. `numItems` shows them:
 *
 *     const list = listView('goods', size, { columns: 4, tmpNode: goodsCell, renderEvent: fill });
 *     list.numItems = goods.length;
 */
export function listView(
  name: string,
  place: Window,
  rows: Pick<List, 'tmpNode' | 'renderEvent'> &
    Partial<Pick<List, 'columns' | 'gapX' | 'gapY' | 'padding'>>,
): List {
  const content = new Node('content');
  return masked(name, place, content).add(List, { content, ...rows });
}

/** Pages that are swiped sideways, each as wide as the window. */
export function pageView(
  name: string,
  place: Window,
  pages: Node[],
  onTurn?: (page: number) => void,
): PageView {
  const content = group('content', {}, pages);
  return masked(name, place, content).add(PageView, { content, onTurn });
}
