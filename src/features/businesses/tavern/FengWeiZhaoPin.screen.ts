/*
 * Shows the popup where the cashier is hired and trained, with a page of skills for each level.
 * `build` creates all the nodes with empty labels and passes them to the script, whose `#refresh`
 * reads her state from the rules and decides what shows. Hiring and training both change the rules
 * first and then go through `#celebrate`, which refreshes before it adds sound and sparkle.
 * Turning pages is separate: it changes only the arrows and the heading.
 */
import { Common5 } from '../../../core/common5';
import { things, ui } from '../../../core/pictures';
import { offerVideo, PrefabManage, screen } from '../../../core/screens';
import { Component, type Label, type Node } from '../../../engine';
import type { PageView } from '../../../engine/widgets/page-view';
import { FengWeiManager, zhaopinMoney } from '../../../rules';
import { effects } from '../../../sound';
import { group, labelOf, OUTLINED, picture, text, textButton } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { currencyBar } from '../../../ui/currency-bar';
import { pageArrows } from '../../../ui/page-arrows';
import { popup } from '../../../ui/popup';
import { pageView } from '../../../ui/scrolling';
import { sparkle } from '../../../ui/sparkle';
import { cashierPages } from './cashier-pages';
import { PLACE, reportButton } from './common';

const TURN_SECONDS = 0.6;

/** Hires the tavern's cashier for gold, and trains her with videos. */
export class FengWeiHotelZhaoPin extends Component {
  pageView!: PageView;
  arrows!: ReturnType<typeof pageArrows>;
  jinengLab!: Label;
  zhaopinLevel!: Label;
  zhaopinNode!: Node;
  shengjiNode!: Node;
  /** Takes the place of the buttons at her highest level. */
  topNode!: Node;

  /**
   * The page event is called directly, so that arrows and heading are filled even if she is at
   * level 1 and the view is already on her page.
   */
  override start(): void {
    this.#refresh();
    this.socrllPageEvent();
  }

  /**
   * The heading names the level of the page in view, which needn't be her own. Pages count from 0,
   * so page 2 reads as level 3.
   */
  socrllPageEvent(): void {
    this.arrows.refresh();
    this.jinengLab.text = `${this.pageView.page + 1}级收银员技能`;
  }

  /**
   * The hiring itself reports whether it worked; the price isn't checked here beforehand.
   */
  zhaopinClickEvent(): void {
    reportButton('花钱招聘');
    if (FengWeiManager.hireCashier()) this.#celebrate();
    else PrefabManage.showTextTips('余额不足，请去地摊或者商人处换钱再来！！');
  }

  shengjiClickEvent(): void {
    offerVideo({
      name: '一家酒馆招聘升级',
      place: PLACE,
      tag: '一家酒馆-AD-招聘升级',
      // The level is raised even if the popup has been closed in the meantime. Only the
      // celebration is skipped then, as it would work on destroyed nodes.
      reward: () => {
        FengWeiManager.setZhaoPinLevelUp();
        if (!this.destroyed) this.#celebrate();
      },
    });
  }

  closeClickEvent(): void {
    reportButton('关闭招聘');
    this.node.destroy();
  }

  /**
   * Refreshing comes first, so that the sparkle appears on the new level.
   */
  #celebrate(): void {
    this.#refresh();
    Common5.playRecipe(effects.success);
    sparkle(this.zhaopinLevel.node);
  }

  /**
   * The three nodes share one place. Before hiring, the hire button shows; afterwards the video
   * button, until the highest level puts the text there instead.
   */
  #refresh(): void {
    const level = FengWeiManager.getZhaopinLevel();
    // Despite its name, the method's true is taken here as hired already: it hides the hire
    // button.
    const isHired = FengWeiManager.getIsNeedZhaopin();
    this.zhaopinLevel.text = `${level}级`;
    // Levels count from 1 and pages from 0, so level 3 turns to page 2.
    this.pageView.scrollToPage(level - 1, TURN_SECONDS);
    this.zhaopinNode.active = !isHired;
    this.topNode.active = FengWeiManager.getIsZhaoPinLevelMax();
    // Reads `topNode.active`, so it has to come after the line that sets it.
    this.shengjiNode.active = isHired && !this.topNode.active;
  }
}

/** What she has brought in up to the moment when the screen opens. */
function totals(): Node {
  const { earnMoney, xiaofei } = FengWeiManager.getFengWeiEarnMoney();
  // The two columns are 250 wide around -128 and 128, so they reach from -253 to -3 and from 3 to
  // 253, which fits the plate of 530.
  const total = (name: string, caption: string, gold: number, x: number) =>
    text(
      name,
      caption + Common5.getNumberChangeHanzi(gold),
      { x, y: -22, width: 250, height: 40 },
      { size: 28, bold: true, color: 0xb8461c },
    );
  return picture('totals', ui.cell, { y: -182, width: 530, height: 112 }).addChildren(
    text('heading', '累计收银', { y: 24 }, { size: 28, bold: true }),
    total('jiangliMoney', '奖励：', earnMoney, -128),
    total('xiaofeiMoney', '小费：', xiaofei, 128),
  );
}

function build(): Node {
  // The callback uses `script`, which is assigned at the end of `build`, so no page event may
  // arrive before that.
  const pages = pageView('pageView', { y: 164, width: 540, height: 570 }, cashierPages(), () =>
    script.socrllPageEvent(),
  );
  const arrows = pageArrows(pages, { x: 190, y: 28 });
  const jinengLab = text('jinengLab', '', { y: 28 }, { size: 32, bold: true, color: 0xb8461c });
  const level = text('zhaopinLevel', '', { y: -20 }, { ...OUTLINED, size: 40, color: 0xffe45c });
  const zhaopinNode = group('zhaopinNode', { x: 96, y: -324 }, [
    textButton('招聘', '招聘', 'orange', () => script.zhaopinClickEvent(), { y: -16, width: 260 }),
    picture('coin', things.coin, { x: -42, y: 54, scale: 0.5 }),
    text(
      'labMoney',
      Common5.getNumberChangeHanzi(zhaopinMoney),
      { x: 16, y: 54 },
      { size: 32, bold: true },
    ),
  ]);
  const shengjiNode = videoButton(
    'shengjiNode',
    '升级',
    'green',
    () => script.shengjiClickEvent(),
    { x: 96, y: -320, width: 260 },
  );
  const topNode = text(
    'topNode',
    '金牌收银员，已满级',
    { x: 96, y: -316 },
    { size: 32, bold: true, color: 0xb8461c },
  );
  const content = [
    pages.node,
    arrows.node,
    jinengLab,
    totals(),
    picture('level', ui.plate, { x: -170, y: -316, width: 170, height: 116 }).addChildren(
      text('caption', '当前等级', { y: 30 }, OUTLINED),
      level,
    ),
    zhaopinNode,
    shengjiNode,
    topNode,
    text('hint', '提示：一次雇佣，永久有效', { y: -410 }, { size: 26 }),
  ];
  const root = popup(
    'FengWeiHotelZhaoPin',
    '招聘收银员',
    { width: 592, height: 940 },
    content,
    () => script.closeClickEvent(),
  );
  // The fields are declared without a value, and `start` uses them all, so each has to be handed
  // over here.
  const script: FengWeiHotelZhaoPin = root.addChildren(currencyBar()).add(FengWeiHotelZhaoPin, {
    pageView: pages,
    arrows,
    jinengLab: labelOf(jinengLab),
    zhaopinLevel: labelOf(level),
    zhaopinNode,
    shengjiNode,
    topNode,
  });
  return root;
}

export default screen({ build, script: FengWeiHotelZhaoPin });
