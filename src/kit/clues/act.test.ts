/*
 * Runs whole acts on the stage: heads are dragged to their silhouettes, then clues are found by
 * touch or by `find`. `begin` starts the act's steps as a generator and notes the end of each in
 * `done`, while `covered` reads which cells of the strip are still hidden. Both the scenery in
 * `set` and the event channel are shared, so the tests also check that acts and clues don't
 * disturb one another.
 */
import { beforeEach, expect, it } from 'vitest';
import { box, finger, play } from '../../../tests/kit-fixture';
import { EventMgr, kpd_Event } from '../../core/events';
import { ui } from '../../core/pictures';
import { Node, stage } from '../../engine';
import { type ActPlan, type Clue, type ClueAct, clueAct } from './act';
import { TouchBEndScript } from './clue-point';
import { line } from './speech';

let set: Node;
beforeEach(() => {
  stage.clear();
  set = new Node('set');
});

const clue = (name: string, more: Partial<Clue> = {}): Clue => ({ name, icon: ui.tick, ...more });
const covered = (act: ClueAct) => act.clueList.cells.map(({ fugaiNode }) => fugaiNode.active);

/** Plays an act, and notes the end of each step. */
function begin(plan: ActPlan, done: string[] = []) {
  // Takes `set` as it is at this moment, so the boxes of a plan belong in it before the call, and
  // a second act needs a new one.
  const act = clueAct('act', set, { bundle: '', ...plan });
  stage.root.addChild(act.node);
  act.run(
    (function* () {
      yield* act.placeHeads();
      done.push('heads');
      yield act.findClues();
      done.push('clues');
    })(),
  );
  play(0.05);
  return act;
}

it.each([
  [3, 405, 0],
  [5, 592, 83],
  [7, 592, 353],
])('a strip of %i clues is %i wide, and scrolls to what was found', (count, width, range) => {
  // Each clue takes 135: three make 405, while five make 675, which leaves 83 to scroll in a strip
  // of 592.
  const clues = Array.from({ length: count }, (_, index) => clue(`clue ${index}`));
  const act = begin({ clues });
  act.find(count - 1);
  // An index past the last clue must change nothing.
  act.find(count);
  play(0.4);
  const { scrollView } = act.clueList;
  expect([scrollView.node.width, scrollView.range.x]).toEqual([width, range]);
  expect(scrollView.scrollX).toBeCloseTo((range * (count - 1)) / count);
  expect(covered(act)).toEqual(clues.map((_, index) => index < count - 1));
});

it('takes each head only on its own silhouette, and frees the spots after the last', () => {
  const heads = [-200, 200].map((x) => ({
    ...clue(`head ${x}`),
    silhouette: box('silhouette', x, 300, set),
    figure: box('figure', x, 300, set),
  }));
  const done: string[] = [];
  const act = begin({ heads, clues: [clue('spot', { spot: box('spot', 0, 0, set) })] }, done);
  const drag = (index: number, toX: number) => {
    const { x, y } = (act.headList.icons[index] as Node).toWorld();
    finger([x, y], [toX, 300]);
    play(0.15);
  };
  drag(0, 200);
  drag(1, 200);
  // The spot is touched while one head is still missing, and its cell must stay covered.
  finger([0, 0]);
  expect([heads.map(({ figure }) => figure.active), done]).toEqual([[false, true], []]);
  // -110 is 90 away from the silhouette's middle and still counts as a match.
  drag(0, -110);
  expect([done, covered(act)]).toEqual([['heads'], [true]]);
  play(0.3);
  finger([0, 0]);
  play(0.05);
  expect(done).toEqual(['heads', 'clues']);
});

it('counts each clue once, when its reaction is over', () => {
  const done: string[] = [];
  const slow = box('slow', -200, 0, set);
  const point = box('point', 200, 0, set).with(TouchBEndScript);
  function* before() {
    done.push('before');
    yield 1;
  }
  const after = () => void done.push('after');
  const act = begin(
    { clues: [clue('slow', { spot: slow, before }), clue('point', { spot: point, after })] },
    done,
  );
  finger([-200, 0]);
  // Reports the same spot again while its reaction runs; "before" must not appear twice.
  EventMgr.emitEvent_custom(kpd_Event.NormalTouchEndCheck, { targetNode: slow });
  finger([200, 0]);
  act.find(1);
  play(0.9);
  // At 0.9 the one-second reaction of `slow` is unfinished, so its cell stays covered and the step
  // waits. The next 0.2 completes both.
  expect(covered(act)).toEqual([true, false]);
  expect(done).toEqual(['heads', 'before', 'after']);
  play(0.2);
  expect(done).toEqual(['heads', 'before', 'after', 'clues']);
});

it('leaves the bubble of another speaker when the next clue is found', () => {
  const speakers = [box('one', -200, 300, set), box('other', 200, 300, set)];
  const clues = [0, 1].map((index) =>
    clue(`clue ${index}`, { line: line(index, '有线索', { effectUrl: '' }) }),
  );
  const act = begin({ speakers, clues });
  act.find(0);
  play(1);
  act.find(1);
  play(2);
  const seen = () => act.speech.node?.children.map(({ active }) => active);
  // The first bubble is now three seconds old and the second two. One second later just the first
  // has gone, so each keeps its own time.
  expect(seen()).toEqual([true, true]);
  play(1);
  expect(seen()).toEqual([false, true]);
});

it('leaves the clues of the next act alone once it fades', () => {
  const first = begin({ clues: [clue('left over', { spot: box('spot', 0, 0, set) })] });
  first.fadeOut();
  set = new Node('set');
  const second = begin({ clues: [clue('next')] });
  // Lands on the spot of the fading act. Both acts have a clue 0, so a touch passed on by index
  // alone would uncover the new one.
  finger([0, 0]);
  expect(covered(second)).toEqual([true]);
  second.find(0);
  expect([covered(first), covered(second)]).toEqual([[true], [false]]);
});
