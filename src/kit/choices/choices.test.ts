/*
 * Plays through the choice layer, the reply list and the rule button as a player would, and checks
 * the events they raise. `heard` collects the events, `tap` waits and then touches a button where
 * it stands. Layers are asked several times in a row, since leftovers of an earlier question would
 * show in the next.
 */
import { beforeEach, expect, it } from 'vitest';
import { box, boxWith, finger, heard, play } from '../../../tests/kit-fixture';
import { kpd_Event } from '../../core/events';
import { type Node, stage } from '../../engine';
import { type ChoiceSet, Common } from '../level';
import { ChooseBtnLayer, choiceLayer } from './choice-layer';
import { GuizeTouch } from './extras/rule-button';
import { DuiChoosePrefab, replyList } from './replies';

beforeEach(() => stage.clear());

function tap(node: Node | undefined): void {
  // Each is read before it is answered.
  play(0.8);
  // Read after the wait, so that shifts by the layout or the pop-in during it are counted.
  const { x, y } = (node as Node).toWorld();
  finger([x, y]);
}

it('a choice shows the buttons of the latest set, hides at the pick and tells it', () => {
  const picks = heard(kpd_Event.chooseResult);
  const layer = stage.root.addChild(choiceLayer()).get(ChooseBtnLayer) as ChooseBtnLayer;
  const ask = (set: ChoiceSet, answer: string) => {
    Common.GameSubChooseArray = set;
    layer.node.active = true;
    layer.setChooseBtnView();
    tap(layer.btnNodeContent.find(`选项：${answer}`));
  };
  ask({ btnArray: ['左边', '中间', '右边'] }, '右边');
  ask({ btnArray: ['跑', '躲'], btnArrayResult: ['result2', 'result1'] }, '躲');
  // The strict comparison also proves that a set without `btnArrayResult` yields no `result` key,
  // not even an undefined one.
  expect(picks).toStrictEqual([{ touchIndex: 2 }, { touchIndex: 1, result: 'result1' }]);
  expect([layer.node.active, layer.btnNodeContent.children.length]).toEqual([false, 2]);
});

it('a reply tells its place in the list, whatever the length of the lists before', () => {
  const picks = heard(kpd_Event.DuiChooseResult);
  const node = stage.root.addChild(replyList().set({ active: true }));
  const list = node.get(DuiChoosePrefab) as DuiChoosePrefab;
  const shown = () => list.content.children.filter(({ active }) => active);
  // Lengths of 3, 2 and 3 make the third button rest hidden for one round and return. Buttons are
  // reused, so three remain at the end, not eight.
  for (const words of ['甲乙丙', '丁戊', '己庚辛']) {
    list.setDuiChooseList([...words].map((str) => ({ str })));
    expect(shown()).toHaveLength(words.length);
    tap(shown().at(-1));
    expect(shown()).toEqual([]);
  }
  const told = picks.map(({ touchIndex, duiChooseInfo }) => touchIndex + duiChooseInfo.str);
  expect([told, list.content.children.length]).toEqual([['2丙', '1戊', '2辛'], 3]);
});

it('a rule button tells its index and hides its target', () => {
  const picks = heard(kpd_Event.GuiZeGameBtnClick);
  const hideTarget = box('rule', 300);
  tap(boxWith(GuizeTouch, { touchIndex: 3, hideTarget }));
  expect([picks, hideTarget.active]).toEqual([[{ touchIndex: 3 }], false]);
});
