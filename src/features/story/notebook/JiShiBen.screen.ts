import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { ui } from '../../../core/pictures';
import { User } from '../../../core/save';
import { screen, WidthAdaptor } from '../../../core/screens';
import { Component, glide, type Label, Node, type ScrollView, tween } from '../../../engine';
import { CHAPTERS } from '../../../rules';
import { effects } from '../../../sound';
import {
  group,
  labelOf,
  picture,
  pictureButton,
  redraw,
  text,
  textButton,
} from '../../../ui/build';
import { Deadline } from '../../../ui/deadline';
import { PopIn } from '../../../ui/pop-in';
import { curtain } from '../../../ui/popup';
import { scrollView } from '../../../ui/scrolling';
import art from './pictures';
import { bookShut, pageTurn } from './sounds';
import { FADED, light, memoryTree, photoOf } from './tree';

const CLOSING_SECONDS = 0.6;
/** The share of the way down the tree at which the second act is in view. */
const SECOND_ACT = 0.8;

/** The notebook of the story: a photo for each chapter, in colour once it has been reached. */
export class JiShiBen extends Component {
  /** All that can be touched. */
  bgNode!: Node;
  /** The book that shuts and flies away. */
  endSpine!: Node;
  /** Its children are the chapters, in order. */
  treeNode!: Node;
  scrollViewNode!: ScrollView;
  /** The popup with a chapter's synopsis. */
  boxNode!: Node;
  boxTittleLab!: Label;
  boxNodeLab!: Label;
  boxPhoto!: Node;

  override start(): void {
    Common5.playRecipe(pageTurn);
    this.refreshProgress();
    if (User.getIsChongFanHaoMen()) this.scrollViewNode.scrollTo({ y: SECOND_ACT }, 1);
    else this.scrollViewNode.interactable = false;
  }

  refreshProgress(): void {
    const reached = this.treeNode.children.slice(0, User.getTreeUnlockIndex());
    for (const [n, node] of reached.entries()) light(node, 0.25 + n * 0.05);
    const [latest] = reached.slice(-1);
    if (!latest) return;
    tween(latest)
      .to(0.9, { angle: 3 }, 'sineInOut')
      .to(0.9, { angle: -3 }, 'sineInOut')
      .repeat()
      .start();
  }

  /** `value` is the node's position in the tree, counted from 0. */
  clickJishibenNodeClick(value: string): void {
    const position = Number(value);
    const chapter = CHAPTERS[position];
    Common5.playRecipe(chapter ? pageTurn : effects.wrong);
    if (!chapter) return;
    this.boxTittleLab.text = chapter.nameStr;
    this.boxNodeLab.text = chapter.desc;
    redraw(this.boxPhoto, photoOf(position));
    const isReached = position < User.getTreeUnlockIndex();
    this.boxPhoto.set(isReached ? { tint: 0xffffff, opacity: 255 } : FADED);
    this.boxNode.active = true;
  }

  boxNodeSureClick(): void {
    this.boxNode.active = false;
  }

  onBtnClose(): void {
    this.bgNode.active = false;
    this.endSpine.active = true;
    Common5.playRecipe(bookShut);
    glide(this.endSpine.child('cover'), 0.25, { scaleX: 1 }, 'quadIn');
    // Toward the corner in which rooms and maps keep its button.
    tween(this.endSpine)
      .delay(0.25)
      .to(CLOSING_SECONDS - 0.25, { x: -230, y: -560, scale: 0.06, angle: 20 }, 'quadIn')
      .start();
    EventMgr.emitEvent_custom(kpd_Event.closeJiShiBen);
    this.scheduleOnce(() => this.node.destroy(), CLOSING_SECONDS);
  }
}

/** It turns about the spine. */
const cover = (scaleX: number) =>
  picture('cover', art.cover, { x: -art.cover.width / 2, anchorX: 0, scaleX });

/** What the clock on the notebook's button counts. */
const deadline = () =>
  text('deadline', '', { y: 507 }, { size: 26, bold: true, color: 0xa8402c }).with(Deadline, {
    words: (time) => `${time}内重返豪门，不然老婆跑了`,
  });

const fitted = (name: string, children: (Node | undefined)[]) =>
  group(name, { y: -24 }, children).with(WidthAdaptor, { width: art.book.width + 12 });

const HEADING = { size: 44, bold: true, color: 0xa8402c };

/** A chapter's photo, taken out of the book, with the synopsis written under it. */
function synopsisBox(onSure: () => void) {
  const boxPhoto = picture('photo', photoOf(0), { y: 176, width: 476, height: 340 });
  const title = text('boxTittleLab', '', { y: -44 }, HEADING);
  const desc = text(
    'descNode',
    '',
    { y: -162, width: 470, height: 150 },
    { size: 31, lineHeight: 47, align: 'left' },
  );
  const card = picture('card', art.mount, { width: 540, height: 760 })
    .with(PopIn, { from: 0.8 })
    .addChildren(
      boxPhoto,
      picture('tape', art.tape, { y: 374, angle: 4 }),
      title,
      desc,
      textButton('sureBtn', '确 定', 'orange', onSure, { y: -304, width: 240 }),
    );
  return {
    boxNode: group('boxNode', { active: false }, [curtain(150), fitted('frame', [card])]),
    boxTittleLab: labelOf(title),
    boxNodeLab: labelOf(desc),
    boxPhoto,
  };
}

function jiShiBen(): Node {
  const { content, treeNode } = memoryTree((value) => notebook.clickJishibenNodeClick(value));
  const scrollViewNode = scrollView('scrollView', { x: 6, y: -6, width: 520, height: 1000 }, [
    content,
  ]);
  const opening = cover(1);
  tween(opening)
    .to(0.35, { scaleX: 0 }, 'quadIn')
    .call(() => opening.destroy())
    .start();
  const book = fitted('book', [
    picture('pages', art.book),
    text('heading', '记事本', { y: 547 }, HEADING),
    scrollViewNode.node,
    // Once he is back, the clock runs on without a meaning.
    User.getIsChongFanHaoMen() ? undefined : deadline(),
    text('hint', '点击章节查看剧情简介', { y: -528 }, { size: 26, bold: true, color: 0x9a6a42 }),
    opening,
    pictureButton('closeBtn', ui.close, () => notebook.onBtnClose(), { x: 254, y: 548 }),
  ]);
  const box = synopsisBox(() => notebook.boxNodeSureClick());
  const bgNode = group('bgNode', {}, [curtain(), book, box.boxNode]);
  const endSpine = fitted('endSpine', [picture('pages', art.book), cover(0)]).set({
    active: false,
  });
  const root = new Node('JiShiBen').addChildren(bgNode, endSpine);
  const notebook = root.add(JiShiBen, { bgNode, endSpine, treeNode, scrollViewNode, ...box });
  return root;
}

export default screen({ build: jiShiBen, script: JiShiBen });
