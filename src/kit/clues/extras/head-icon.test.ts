/*
 * Fills a head cell from a bundle, then drags its icon onto a silhouette, to check that the
 * picture arrives and that the drop is logged under the head's name.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { box, finger, play } from '../../../../tests/kit-fixture';
import { LogUtils } from '../../../core/base/log-utils';
import { ui } from '../../../core/pictures';
import { bundles, Node, Sprite, stage } from '../../../engine';
import { text } from '../../../ui/build';
import { MoveTouchScript } from '../silhouette-drag';
import { HeadIconScipt } from './head-icon';

// The spy on `log_custom` would otherwise outlast its test.
afterEach(() => {
  stage.clear();
  vi.restoreAllMocks();
});

// The name reaches the log through `roleName`, which the cell sets on the icon and the drag's
// `hit` reads after the 300-unit move.
it('a cell shows the head that it is given, which is reported by its name once it is placed', async () => {
  bundles.provide('Heads', async () => ({ pictures: { girl: ui.disc } }));
  const icon = box('icon').with(Sprite);
  const cell = new Node('cell').addChildren(text('labName', ''), icon);
  stage.root.addChild(cell);
  cell.add(HeadIconScipt).setHeadIconData({ bandleName: 'Heads', url: 'girl', name: '楚靓' });
  await bundles.settled();
  play(0.05);
  expect(icon.get(Sprite)?.picture).toBe(ui.disc);
  const log = vi.spyOn(LogUtils, 'log_custom').mockReturnValue();
  icon.add(MoveTouchScript).setTouchNode(box('silhouette', 300), box('figure', 300));
  finger([0, 0], [300, 0]);
  expect(log).toHaveBeenCalledWith(expect.stringContaining('人影楚靓'));
});
