import type { Point } from '../engine';
import type { PageView } from '../engine/widgets/page-view';
import { group, pictureButton } from './build';
import art from './page-arrows.pictures';

const BACK_SECONDS = 0.6;
const FORWARD_SECONDS = 1;

/**
 * Arrows that turn the pages, `x` to the left and to the right of the middle. Call `refresh` when
 * the page has turned: the arrow that would lead off an end is hidden.
 */
export function pageArrows(
  view: PageView,
  { x, y }: Point,
  [back, forward] = [BACK_SECONDS, FORWARD_SECONDS],
) {
  const turn = (by: number, seconds: number) => () => view.scrollToPage(view.page + by, seconds);
  const left = pictureButton('btnLeft', art.next, turn(-1, back), { x: -x, scaleX: -1 });
  const right = pictureButton('btnRight', art.next, turn(1, forward), { x });
  const refresh = () => {
    left.active = view.page > 0;
    right.active = view.page < view.pageCount - 1;
  };
  refresh();
  return { node: group('arrows', { y }, [left, right]), refresh };
}
