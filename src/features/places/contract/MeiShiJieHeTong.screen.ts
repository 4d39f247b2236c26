import { ZaVuDurizo } from '../../../core/reports/za-vu-durizo';
import { GameBase, GameType, offerVideo, PrefabManage, screen } from '../../../core/screens';
import { Node, type Picture, type Script } from '../../../engine';
import { Dues, Good, isOnCredit, RENTALS, type RentalName, signRental } from '../../../rules';
import { textButton } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { ContractSheet } from './sheet';
import { WORDINGS } from './texts';

const VIEWS = {
  MeiShiJie: { promise: '三十四个摊\n夜夜生意旺', report: '签约' },
  YeLianChang: { promise: '矿石进炉\n元宝出炉', report: '冶炼厂签约' },
};

/** The lease of the food street or of the smelter: signed for gold, or on credit for a video. */
export class MeiShiHeTong extends GameBase {
  sheet!: ContractSheet;
  /** Whether a signing has been accepted. */
  isClickE = false;
  #rental: RentalName = 'MeiShiJie';
  #goal: Picture | undefined;

  /** `goal` shows the business as it will be once it is the player's. */
  initView(goal: Picture): void {
    this.#goal = goal;
  }

  /** The same for the smelter. */
  setYLCView(goal: Picture): void {
    this.#rental = 'YeLianChang';
    this.initView(goal);
  }

  override start(): void {
    const rental = this.#rental;
    const { promise } = VIEWS[rental];
    const { rent } = RENTALS[rental];
    this.sheet.write({ wording: WORDINGS[rental], rent, goal: this.#goal, promise });
  }

  qianyueClickEvent(): void {
    if (this.isClickE) return;
    this.reportKey(() => ZaVuDurizo.BtnsReport(VIEWS[this.#rental].report));
    if (signRental(this.#rental, 'gold')) {
      this.sheet.showPayment();
      this.#seal();
    } else PrefabManage.showTextTips('余额不足！');
  }

  freeClickEvent(): void {
    if (this.isClickE) return;
    offerVideo({
      tag: '美食街产业-AD-合同借币签约',
      name: '借币签约',
      place: this.GameScene,
      reward: (keep) => {
        if (isOnCredit(this.#rental)) keep();
        else if (signRental(this.#rental, 'debt')) this.#seal();
      },
    });
  }

  /** Once the lease is signed, closing only cuts the stamp short. */
  closeClickEvent(): void {
    this.node.destroy();
    if (this.isClickE && this.#rental === 'MeiShiJie') handOverFoodStreet();
  }

  #seal(): void {
    this.isClickE = true;
    if (this.#rental === 'MeiShiJie') Dues.owe(Good.CoconutChicken, 1);
    if (this.destroyed) this.closeClickEvent();
    else this.run(this.#stamp());
  }

  *#stamp(): Script {
    yield* this.sheet.stamp();
    this.closeClickEvent();
  }
}

/** The first recipe, and then the street in which to open its stall. */
function handOverFoodStreet(): void {
  PrefabManage.open(GameType.GetAward, { mustCome: true }, (award) =>
    award.initView([{ goodId: Good.CoconutChicken, goodNum: 1 }], () =>
      PrefabManage.open(GameType.MeiShiJieChanYe),
    ),
  );
}

function lease(): Node {
  const root = new Node('MeiShiHeTong');
  const script = root.add(MeiShiHeTong);
  const side = (x: number) => ({ x, width: 250 });
  const buttons = [
    textButton('蓝色按钮', '签 约', 'blue', () => script.qianyueClickEvent(), side(-136)),
    videoButton('videoBtn', '借币签约', 'green', () => script.freeClickEvent(), side(136)),
  ];
  script.sheet = new ContractSheet(root, buttons, () => script.closeClickEvent());
  return root;
}

export default screen({ build: lease, script: MeiShiHeTong });
