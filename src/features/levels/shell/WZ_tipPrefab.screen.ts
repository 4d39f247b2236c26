import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { Component, Node } from '../../../engine';
import { Common, HintKind } from '../../../kit/level';
import { textButton } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { popup } from '../../../ui/popup';
import { Game } from './game';
import { Help } from './hint-book';
import { popupScreen } from './popup-screen';
import { BLOCK_WIDTH, featuredBlock, listBlock, pictureBlock, textBlock } from './tip-blocks';
import { offerLevelVideo } from './videos';

/** Units of the board above, between and below the blocks. */
const MARGIN = { top: 70, between: 20, bottom: 165 };

interface Page {
  title: string;
  blocks: Node[];
  /** What a further video buys. */
  offer?: { caption: string; buy(): void } | undefined;
}

/** The tip panel: the tip or the answer of a step, or the numbered list of hints. */
export class tipsPrefabScript extends Component {
  readonly #shell = Game.ins;
  #step = 0;

  initView(step: number): void {
    this.#step = step;
    this.#redraw();
    EventMgr.onEvent_custom(kpd_Event.finish_game, () => this.node.destroy(), this);
  }

  answerAd(): void {
    this.#offer('答案', () => this.#shell.hints.unlock(this.#step, Help.Answer));
  }

  newTipBtn(): void {
    const buy = this.#shell.hints.order(this.#step);
    this.#offer('提示', () => {
      const bought = buy();
      this.#step = bought ?? this.#step;
      return bought !== undefined;
    });
  }

  btnClose(): void {
    this.node.destroy();
    EventMgr.emitEvent_custom(kpd_Event.tooltipClose);
  }

  /** `unlock` returns whether it has brought anything. */
  #offer(what: string, unlock: () => boolean): void {
    offerLevelVideo(this.#shell.play.record, what, {
      button: what,
      reward: (keep) => {
        if (!unlock()) keep();
        else if (!this.destroyed) this.#redraw();
      },
    });
  }

  #page(): Page {
    const { hints } = this.#shell;
    const tips = Common.GameSubTipConfigs ?? [];
    if (Common.Type === HintKind.List) {
      const featured = Common.SpeTip || (tips[hints.featured()] ?? '');
      const more = { caption: '更多提示', buy: () => this.newTipBtn() };
      const blocks = [featuredBlock(featured), listBlock(tips, hints, this.#step)];
      return { title: '关卡提示', blocks, offer: hints.firstLocked() < 0 ? undefined : more };
    }
    const tip = tips[this.#step] ?? '';
    if (hints.helpFor(this.#step) !== Help.Answer) {
      const offer = { caption: '查看答案', buy: () => this.answerAd() };
      return { title: '关卡提示', blocks: [textBlock('tipNode', tip)], offer };
    }
    const answer = Common.answerPicture
      ? pictureBlock(Common.answerPicture)
      : textBlock('answerNode', Common.GameSubAnswerConfigs?.[this.#step] ?? '');
    const blocks = Common.Type === HintKind.Rule ? [featuredBlock(tip), answer] : [answer];
    return { title: Common.answerPicture ? '图片答案' : '关卡答案', blocks };
  }

  #redraw(): void {
    const { title, blocks, offer } = this.#page();
    const inner = blocks.reduce((sum, { height }) => sum + height + MARGIN.between, 0);
    const height = MARGIN.top + inner - MARGIN.between + MARGIN.bottom;
    let top = height / 2 - MARGIN.top;
    for (const block of blocks) {
      block.y = top - block.height / 2;
      top -= block.height + MARGIN.between;
    }
    const close = () => this.btnClose();
    const at = (x: number) => ({ x, y: 88 - height / 2, width: 244 });
    const buttons = [textButton('关闭提示', '我知道了', 'orange', close, at(offer ? -132 : 0))];
    if (offer) buttons.push(videoButton(offer.caption, offer.caption, 'green', offer.buy, at(132)));
    this.node.children[0]?.destroy();
    const size = { width: BLOCK_WIDTH + 64, height };
    this.node.addChild(popup('panel', title, size, [...blocks, ...buttons], close));
  }
}

export default popupScreen({
  build: () => new Node('tipPrefab').with(tipsPrefabScript),
  script: tipsPrefabScript,
  openIn: (shell) => shell.showTipAnswer(),
});
