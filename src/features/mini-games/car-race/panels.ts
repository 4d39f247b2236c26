/*
 * Builds the three panels of the race: the choice of a target, the win and the loss. They hold no
 * state of the game; each button calls a handler from the screen, which also replaces the panel.
 * Both results come from the shared outcome panel and then get their own opening movement.
 */
import { Common5 } from '../../../core/common5';
import { things, ui } from '../../../core/pictures';
import { type Node, stopTweens, tween } from '../../../engine';
import { picture, text, textButton } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { popup } from '../../../ui/popup';
import { BELOW_EXIT, silent } from '../shared';
import { outcomePanel } from '../shared/outcome';
import art from './pictures';
import { TARGETS, type Target } from './race';
import { REVELLER } from './scene';

/**
 * Names the handlers a panel needs, so that a forgotten one fails to compile.
 */
type Handlers<Name extends string> = Record<Name, () => void>;

const BUTTON = { width: 236 };
const GOLD_SUM = { size: 34, bold: true, color: 0xd8392c };

/** The choice of the target: the more packets, the more gold. */
export function selectNode(choose: (target: Target) => void): Node {
  const rows = TARGETS.map((target, i) => {
    const caption = `接到${target.hongBaoNum}个红包`;
    const place = { x: 76, y: -32, width: 320 };
    // Large sums are shortened, 188000 to 18.8万. The win panel writes its sum in full.
    const gold = `x${Common5.getNumberChangeHanzi(target.awardNum)}`;
    // A fan of 1, 3 or 5 packets, centred on upright: in the third row i is 2, and the angles are
    // 28, 14, 0, -14 and -28.
    const packets = Array.from({ length: 2 * i + 1 }, (_, n) =>
      picture('packet', art.packet, {
        x: -166,
        y: -52,
        anchorY: -0.1,
        angle: (i - n) * 14,
        scale: 1.2,
      }),
    );
    // Rows lie 190 apart, at 176, -14 and -204.
    return picture(`row${i + 1}`, ui.cell, {
      y: 176 - i * 190,
      width: 510,
      height: 178,
    }).addChildren(
      ...packets,
      picture('coin', things.coin, { x: 0, y: 48, scale: 0.6 }),
      text(`awardStr${i + 1}`, gold, { x: 32, y: 48, anchorX: 0 }, GOLD_SUM),
      silent(textButton(`btn${i + 1}`, caption, 'red', () => choose(target), place)),
    );
  });
  return popup('selectNode', '新年红包', { width: 570, height: 670 }, rows).set({
    order: BELOW_EXIT,
  });
}

export function successBg({ awardNum }: Target, on: Handlers<'collect' | 'share'>): Node {
  const outcome = { title: '获得奖励', line: `x${awardNum}`, isWin: true, look: REVELLER };
  const collect = silent(textButton('btn_lingQu', '领取奖励', 'green', on.collect, BUTTON));
  return springing(outcomePanel('successBg', outcome, [shareButton(on.share), collect]));
}

export function failBg(on: Handlers<'revive' | 'restart' | 'share'>): Node {
  const outcome = { title: '好可惜', line: '还差一点点', look: REVELLER };
  const again = [
    silent(textButton('btn_restart', '重新开始', 'green', on.restart, BUTTON)),
    videoButton('btn_fuhuo', '复活继续', 'orange', on.revive, BUTTON),
  ];
  return springing(outcomePanel('failBg', outcome, again, [shareButton(on.share)]));
}

/**
 * Both results carry this button, and the play tests take its node name as the sign that a run is
 * over.
 */
const shareButton = (share: () => void) => textButton('btn_share', '分 享', 'blue', share, BUTTON);

/** A result springs up further than other popups do. */
function springing(panel: Node): Node {
  const board = panel.child('frame').child('board');
  // The popup's own opening would work on the same board. Since it is cut short, scale and opacity
  // are set outright, or the board could stay half faded.
  stopTweens(board);
  board.set({ scale: 0.5, opacity: 255 });
  tween(board).to(0.2, { scale: 1.1 }).to(0.15, { scale: 1 }).start();
  return panel;
}
