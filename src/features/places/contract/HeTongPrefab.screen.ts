import { Common5 } from '../../../core/common5';
import { kpd_Event } from '../../../core/events/event-enum';
import { EventMgr } from '../../../core/events/event-mgr';
import { things, ui } from '../../../core/pictures';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { GameBase } from '../../../core/screens/game-base';
import { PrefabManage } from '../../../core/screens/prefab-manage';
import { screen } from '../../../core/screens/screen';
import { Label, Node, type Picture, type Script, tween } from '../../../engine';
import { AutoShouYiConfig, LEASES, type LeaseName, signLease, UserManager } from '../../../rules';
import { effects } from '../../../sound/effects';
import { group, picture, pictureButton, text, textButton } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';
import { curtain } from '../../../ui/popup';
import art from './pictures';
import { WORDINGS, type Wording } from './texts';

const INK = 0x4a2c1a;
const RED = 0xc8362e;
const BODY = { size: 27, lineHeight: 38, color: INK, align: 'left' } as const;
const SEAL_AT = { x: 150, y: -322 };
/** The event's payload when no income bubble is to be shown. */
const NO_SLOT = -1;

/** The contract through which the player buys a business of the town, or the restaurant. */
export class DHeTong extends GameBase {
  paper!: Node;
  zujinLab!: Label;
  gaizhangNode!: Node;
  gaizhangSpine!: Node;
  curGameType: LeaseName | undefined;
  isClickE = false;

  /** `goal` shows the business as it will be once it is the player's. */
  initView(lease: LeaseName, goal: Picture): void {
    const { rent, incomeSlot = NO_SLOT } = LEASES[lease];
    const missing = rent - UserManager.getCurMoney();
    this.curGameType = lease;
    this.zujinLab.text = Common5.getNumberChangeHanzi(rent);
    this.zujinLab.color = missing > 0 ? RED : 0x2c8a44;
    this.paper.addChild(wording(WORDINGS[lease]), 0);
    this.paper.addChild(prospect(goal, AutoShouYiConfig[incomeSlot]?.money), 0);
  }

  qianyueClickEvent(): void {
    const lease = this.curGameType;
    if (this.isClickE || !lease) return;
    this.reportKey(() => ZaVuDurizo.BtnsReport('签约'));
    this.isClickE = signLease(lease);
    if (this.isClickE) this.run(this.gaizhangAnim());
    else PrefabManage.showTextTips('余额不足，请去地摊或者商人处换钱再来！！');
    const slot = this.isClickE ? LEASES[lease].incomeSlot : undefined;
    EventMgr.emitEvent_custom(kpd_Event.refreshJianZaoXinXi, slot ?? NO_SLOT);
  }

  *gaizhangAnim(): Script {
    const stamp = this.gaizhangSpine;
    const raised = { x: SEAL_AT.x + 50, y: SEAL_AT.y + 190, scale: 1.4, angle: -14 };
    PrefabManage.spendMoneyEffect(this.paper.child('price').child('coin'));
    stamp.set({ ...raised, active: true, opacity: 0 });
    tween(stamp)
      .by(0.35, { y: 40, opacity: 255 }, 'quadOut')
      .to(0.15, { ...SEAL_AT, scale: 1, angle: 0 }, 'quadIn')
      .delay(0.25)
      .to(0.3, { ...raised, opacity: 0 }, 'quadOut')
      .start();
    yield 0.5;
    Common5.playRecipe(effects.hit);
    this.gaizhangNode.active = true;
    tween(this.paper).by(0.05, { y: -10 }).by(0.15, { y: 10 }, 'backOut').start();
    yield 0.4;
    Common5.playRecipe(effects.success);
    yield 0.8;
    this.node.destroy();
  }
}

/** The business, and the gold that it earns by itself in a second. */
function prospect(goal: Picture, income: number | undefined): Node {
  const promise = income ? `每秒自动进账\n${income}金币` : '省城第一楼\n从此姓顾';
  const style = { size: 32, lineHeight: 46, bold: true, color: 0x1d4f86 };
  return picture('prospect', art.view, { y: 252 }).addChildren(
    picture('business', goal, { x: -118, y: -86, anchorY: 0 }),
    text('promise', promise, { x: 110, y: 18, width: 220, height: 100 }, style),
  );
}

function wording({ title, seller, clauses }: Wording): Node {
  const line = (name: string, content: string, y: number) =>
    text(name, content, { y, width: 460, height: 40 }, { ...BODY, bold: true });
  const top = { height: 80, anchorY: 1 };
  const style = { ...BODY, verticalAlign: 'top' } as const;
  return group('文字', {}, [
    text('title', title, { y: 392 }, { size: 46, bold: true, color: RED }),
    ...clauses.flatMap((clause, index) => [
      text(
        'number',
        `${'一二三'[index]}、`,
        { ...top, x: -200, y: 130 - index * 84, width: 60 },
        style,
      ),
      text('clause', clause, { ...top, x: 28, y: 130 - index * 84, width: 408 }, style),
    ]),
    line('seller', `甲方：${seller}`, -290),
    line('buyer', '乙方：顾嘉', -344),
  ]);
}

function contract(): Node {
  const rent = text('zujin', '', { x: 96, y: 2 }, { size: 52, bold: true });
  const seal = picture('章', art.seal, { ...SEAL_AT, angle: 14, active: false });
  const stamp = picture('gaizhang', art.stamp, { anchorY: 0.2, active: false });
  const root = new Node('DHeTong');
  const paper = picture('底图', art.paper, { y: 20, width: 580, height: 1000 })
    .with(PopIn, { from: 0.86 })
    .addChildren(
      picture('price', ui.cell, { y: -186, width: 468, height: 100 }).addChildren(
        text('caption', '价款', { x: -156, y: 2 }, { size: 34, bold: true, color: INK }),
        picture('coin', things.coin, { x: -50, width: 60, height: 60 }),
        rent,
      ),
      seal,
      picture('clip', art.clip, { y: 494 }),
      textButton('blueBtn', '签 约', 'blue', () => script.qianyueClickEvent(), {
        y: -470,
        width: 300,
      }),
      pictureButton('关闭按钮', ui.close, () => root.destroy(), { x: 252, y: 482 }),
      stamp,
    );
  root.addChildren(curtain().set({ name: 'maskBGdi' }), paper);
  const zujinLab = rent.get(Label) as Label;
  const script = root.add(DHeTong, { paper, zujinLab, gaizhangNode: seal, gaizhangSpine: stamp });
  return root;
}

export default screen({ build: contract, script: DHeTong });
