import { Common5 } from '../../../core/common5';
import { EventMgr, kpd_Event } from '../../../core/events';
import { ui } from '../../../core/pictures';
import { User } from '../../../core/save';
import { PrefabManage, screen } from '../../../core/screens';
import { Button, Component, type Node } from '../../../engine';
import { BagManager, describeGood, Good, InterfaceManager } from '../../../rules';
import { effects } from '../../../sound';
import { bubbleParts } from '../../../ui/bubble-parts';
import { group, picture, text, textButton, write } from '../../../ui/build';
import { goodIcon } from '../../../ui/good-icon';
import { PopIn } from '../../../ui/pop-in';
import { popup } from '../../../ui/popup';
import { countPlate } from '../shared/have-of-need';

const XinYuanQingDanConfigId = [
  Good.MinkCoat,
  Good.MassageChair,
  Good.JadeBracelet,
  Good.Ganoderma,
];

const ROW = { width: 500, height: 112, pitch: 122, top: 190 };
const SOURCE_SECONDS = 3;

/** What the wife would like from the grocery. All four goods are handed over at once. */
export class XinYuanDan extends Component {
  rows: Node[] = [];
  /** Tells where a good comes from. */
  huoyuanNode!: Node;
  /** As the rows show it: counted once, when the list opens. */
  isCanJiaohuo = XinYuanQingDanConfigId.every(BagManager.holds);

  override start(): void {
    this.scheduleOnce(() => this.#showSource(0), 0.1);
  }

  clickHuoyuan(index: number): void {
    this.#showSource(index);
    this.scheduleOnce(this.#hideSource, SOURCE_SECONDS);
  }

  tihuoTaskClickEvent(): void {
    if (!this.isCanJiaohuo) {
      PrefabManage.showTextTips('数量不够交货');
      return;
    }
    for (const goodId of XinYuanQingDanConfigId) {
      BagManager.subBagList(goodId);
      User.setNianHuoExistIdTab(goodId);
    }
    EventMgr.emitEvent_custom(kpd_Event.RefreshMyRoom);
    Common5.playRecipe(effects.success);
    this.node.destroy();
    PrefabManage.showTextTips('单子划完了，背面写着：\n“貂皮不用买，我不冷。”');
  }

  #showSource(index: number): void {
    const row = this.rows[index] as Node;
    const place = InterfaceManager.getGoodInGame(XinYuanQingDanConfigId[index] as number);
    write(this.huoyuanNode.child('lab'), place ?? '');
    this.#hideSource();
    this.huoyuanNode.set({ x: row.child('问号').x + 10, y: row.y + 65, active: true });
  }

  #hideSource = (): void => {
    this.huoyuanNode.active = false;
  };
}

const QUESTION = { size: 30, bold: true, color: 0xffffff };

function row(goodId: number, index: number, tapped: () => void): Node {
  const { width, height, pitch, top } = ROW;
  const name = describeGood(goodId).goodName;
  return picture('lay', ui.cell, { width, height, y: top - index * pitch })
    .addChildren(
      goodIcon(goodId, 88, { x: -186 }),
      text(
        'name',
        name,
        { x: -40, width: 170, height: 50 },
        { size: 34, bold: true, align: 'left' },
      ),
      picture('问号', ui.disc, { x: 84, width: 44, height: 44, tint: 0x4a90d8 }).addChildren(
        text('sign', '?', {}, QUESTION),
      ),
      countPlate('num', BagManager.getBagGoodNums(goodId), 1, { x: 190 }),
    )
    .with(Button, { handler: tapped, pressedScale: 0.98 });
}

function sourceBubble(): Node {
  return group('huoyuanNode', { active: false }, [
    ...bubbleParts({ width: 150, height: 66 }, { x: -10, y: -50, width: 40 }),
    text('lab', '', { y: 2 }, { size: 28, bold: true }),
  ]).with(PopIn);
}

function xinYuanDan(): Node {
  const rows = XinYuanQingDanConfigId.map((goodId, index) =>
    row(goodId, index, () => list.clickHuoyuan(index)),
  );
  const huoyuanNode = sourceBubble();
  const content = [
    text('note', '珊珊嘴上说不要，单子从没空过', { y: 316 }, { size: 28, bold: true }),
    ...rows,
    textButton('tihuo', '交 货', 'green', () => list.tihuoTaskClickEvent(), { y: -310 }),
    huoyuanNode,
  ];
  const size = { width: 580, height: 800 };
  const root = popup('xinYuanDan', '心愿清单', size, content, () => root.destroy());
  const list = root.add(XinYuanDan, { rows, huoyuanNode });
  return root;
}

export default screen({ build: xinYuanDan, script: XinYuanDan });
