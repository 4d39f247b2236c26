/*
 * Shows what a business earns per second at the player's IQ and what it would earn at the next
 * step, and leads to the place where the IQ can be raised. `zhiShangTiSheng` builds the popup and
 * hands its labels to the component. Whoever opens it must then call `initView` with the business,
 * which fills in the numbers. The rules supply the factors and the base income; nothing is saved
 * here.
 */
import { Common5 } from '../../../core/common5';
import { things, ui } from '../../../core/pictures';
import { User } from '../../../core/save';
import { GameType, PrefabManage, screen } from '../../../core/screens';
import type { Picture } from '../../../engine';
import { Component, type Label, type Node } from '../../../engine';
import { baseIncome, type IqBusiness, UserManager } from '../../../rules';
import { group, labelOf, picture, text, textButton } from '../../../ui/build';
import { popup } from '../../../ui/popup';

/** Shows a business's income at the player's IQ and at the next step. */
export class ZhiShangTiSheng extends Component {
  /**
   * These four labels are built empty and get their text in `initView`.
   */
  curIQ!: Label;
  curSpeed!: Label;
  nextIQ!: Label;
  nextSpeed!: Label;
  /** The next step, if there is one. */
  nextNode!: Node;

  initView(business: IqBusiness): void {
    const { times, nextIQ, nextTimes } = UserManager.getShouYiTimes(business);
    const income = baseIncome(business);
    // A base income of 6000 with the factor 2 reads "1.2万/秒".
    const speed = (factor: number) => `${Common5.getNumberChangeHanzi(income * factor)}/秒`;
    this.curIQ.text = String(User.getUserIQ());
    this.curSpeed.text = speed(times);
    this.nextIQ.text = String(nextIQ);
    this.nextSpeed.text = speed(nextTimes);
    // A next IQ of 0 means that there is no further step. The labels were filled all the same, so
    // the whole part has to be hidden, or it would promise an IQ of 0.
    this.nextNode.active = nextIQ !== 0;
  }

  onBtnTiSheng(): void {
    // The popup closes in the callback for the opened screen, not at the tap, so it stays until
    // the other screen is there.
    PrefabManage.loadPrefabByType(GameType.WZ_firstLevelSelectView, null, () => this.onBtnClose());
  }

  onBtnClose(): void {
    this.node.destroy();
  }
}

const VALUE = { size: 44, bold: true };

/** Two values side by side: an IQ and the income that it brings. */
function step(y: number, colour: number, captions: [string, string], icons: [Picture, Picture]) {
  // Collected in the order of the captions: the IQ has to come first and the income second, since
  // the result picks them by position.
  const labels: Label[] = [];
  const values = captions.map((caption, index) => {
    const value = text('value', '', { x: 36, y: -20, width: 156, height: 56 }, VALUE);
    const label = labelOf(value);
    label.color = colour;
    labels.push(label);
    // The two columns stand at x = -125 and x = 125.
    return group(caption, { x: index * 250 - 125 }, [
      picture('icon', icons[index] as Picture, { x: -84, width: 66, height: 66 }),
      text('caption', caption, { x: 36, y: 30 }, { size: 28 }),
      value,
    ]);
  });
  const node = picture('step', ui.cell, { y, width: 510, height: 132 });
  return { node: node.addChildren(...values), iq: labels[0] as Label, speed: labels[1] as Label };
}

/** The screen "ZhiShangTiSheng". */
export function zhiShangTiSheng(): Node {
  // Both rows are built alike; the colour sets the present values apart from the promised ones.
  const now = step(150, 0x4a2a17, ['当前智商', '当前收益'], [things.brain, things.coin]);
  const next = step(0, 0x2c8a48, ['智商达到', '收益提升'], [things.brain, things.coin]);
  // The arrow and the second row share this node, so that one switch hides both.
  const nextNode = group('nextNode', { y: -46 }, [
    picture('arrow', ui.dragArrow, { y: 98, angle: -90, scale: 0.5 }),
    next.node,
  ]);
  const root = popup(
    'zhiShangTiSheng',
    '智商提升',
    { width: 580, height: 620 },
    [
      now.node,
      nextNode,
      text('hint', '总裁培训班可快速提升智商', { y: -148 }, { size: 28, color: 0x96571f }),
      textButton('提升智商', '提升智商', 'green', () => view.onBtnTiSheng(), {
        y: -222,
        width: 280,
      }),
    ],
    () => view.onBtnClose(),
  );
  // The button handlers above refer to `view` before it is assigned. That works because they run
  // on a tap, after this function has returned; calling one while building would throw.
  const view = root.add(ZhiShangTiSheng, {
    curIQ: now.iq,
    curSpeed: now.speed,
    nextIQ: next.iq,
    nextSpeed: next.speed,
    nextNode,
  });
  return root;
}

export default screen({ build: zhiShangTiSheng, script: ZhiShangTiSheng });
