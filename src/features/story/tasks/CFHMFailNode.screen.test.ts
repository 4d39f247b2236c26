import { afterEach, expect, it, vi } from 'vitest';
import { finger, play } from '../../../../tests/kit-fixture';
import { wires } from '../../../core/base/wires';
import { findNode } from '../../../dev/inspect';
import { stage } from '../../../engine';
import failure from './CFHMFailNode.screen';

afterEach(() => stage.clear());

it('wipes no game for a finger that was on its way elsewhere as it came', () => {
  const reopen = vi.fn();
  Object.assign(wires, { reopenMainScene: reopen });
  stage.root.addChild(failure.build());
  play(0.3);
  const { x, y } = findNode('btnRestart').toWorld();
  finger([x, y]);
  expect(reopen).not.toHaveBeenCalled();
  play(0.6);
  finger([x, y]);
  expect(reopen).toHaveBeenCalledOnce();
});
