import { EventMgr, kpd_Event } from '../../../core/events';
import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { GameBase, PrefabManage, screen } from '../../../core/screens';
import { Node, type Picture, type Script } from '../../../engine';
import { AutoShouYiConfig, LEASES, type LeaseName, signLease } from '../../../rules';
import { textButton } from '../../../ui/build';
import { ContractSheet } from './sheet';
import { WORDINGS } from './texts';

/** The event's payload when no income bubble is to be shown. */
const NO_SLOT = -1;

/** The contract through which the player buys a business of the town, or the restaurant. */
export class DHeTong extends GameBase {
  sheet!: ContractSheet;
  curGameType: LeaseName | undefined;
  isClickE = false;

  /** `goal` shows the business as it will be once it is the player's. */
  initView(lease: LeaseName, goal: Picture): void {
    const { rent, incomeSlot = NO_SLOT } = LEASES[lease];
    const income = AutoShouYiConfig[incomeSlot]?.money;
    const promise = income ? `每秒自动进账\n${income}金币` : '省城第一楼\n从此姓顾';
    this.curGameType = lease;
    this.sheet.write({ wording: WORDINGS[lease], rent, goal, promise });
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
    this.sheet.showPayment();
    yield* this.sheet.stamp();
    this.node.destroy();
  }
}

function contract(): Node {
  const root = new Node('DHeTong');
  const script = root.add(DHeTong);
  const sign = textButton('blueBtn', '签 约', 'blue', () => script.qianyueClickEvent(), {
    width: 300,
  });
  script.sheet = new ContractSheet(root, [sign], () => root.destroy());
  return root;
}

export default screen({ build: contract, script: DHeTong });
