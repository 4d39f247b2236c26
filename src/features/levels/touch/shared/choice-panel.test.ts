/*
 * Checks that a freshly offered row of cards ignores an early tap and takes a later one at the
 * same point.
 */
import { beforeEach, expect, it } from 'vitest';
import { finger, play } from '../../../../../tests/kit-fixture';
import { ui } from '../../../../core/pictures';
import { stage } from '../../../../engine';
import { ChoicePanel } from './choice-panel';

beforeEach(() => stage.clear());

it('takes no answer from a finger that was on its way elsewhere as the cards came', () => {
  const panel = new ChoicePanel();
  stage.root.addChild(panel.node);
  // The picks outlast a row: the second round expects [0] after its early tap and [0, 0] after the
  // later one.
  for (const picks of [[0], [0, 0]]) {
    const cards = ['left', 'right'].map((name) => ({ name, icon: ui.hint }));
    panel.offer(cards);
    play(0.3);
    const { x, y } = panel.node.child('chooseContent').child('choose1').toWorld();
    finger([x, y]);
    expect(panel.picks).toEqual(picks.slice(1));
    play(0.5);
    finger([x, y]);
    expect(panel.picks).toEqual(picks);
  }
});
