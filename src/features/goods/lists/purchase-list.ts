import { EventMgr, kpd_Event } from '../../../core/events';
import { GameType } from '../../../core/screens';
import { Button, Component, type Node } from '../../../engine';
import { Dealer, type DealerArea, InterfaceManager } from '../../../rules';
import { group, type Place, picture } from '../../../ui/build';
import art from './pictures';
import { goodsRow, heading, SLIP_WIDTH, slip } from './slip';

const TITLE = '商人收购单';
const ARROW_BAR = { width: SLIP_WIDTH, height: 64 };

/** Lists the goods of the dealer's order that come from this place. It can be folded up. */
export class CurGameJinHuoDesc extends Component {
  /** Stands in for the list while that is folded up. */
  jianTouXia!: Node;
  descView!: Node;
  curGameName: readonly string[] = [];

  override onLoad(): void {
    EventMgr.onEvent_custom(kpd_Event.RefreshCurJinHuoDesc, this.refreshView, this);
  }

  override start(): void {
    this.refreshView();
  }

  refreshView(): void {
    const rows = Dealer.order()
      .rows.filter(({ good }) =>
        this.curGameName.includes(InterfaceManager.getGoodInGame(good.goodId) ?? ''),
      )
      .map(({ good, needed }) => goodsRow(good.goodId, needed));
    this.node.active = rows.length > 0 && InterfaceManager.getHaveKaiye(GameType.GDaoYeShouGou);
    const jianTouShang = group('箭头向上', ARROW_BAR, [
      picture('arrow', art.arrow, { angle: 180 }),
    ]);
    jianTouShang.add(Button, { handler: () => this.onCloseDescView() });
    this.descView.destroyChildren();
    this.descView.addChildren(heading(TITLE), ...rows, jianTouShang);
  }

  onOpenDescView(): void {
    this.jianTouXia.active = false;
    this.descView.active = true;
  }

  onCloseDescView(): void {
    this.jianTouXia.active = true;
    this.descView.active = false;
  }
}

/**
 * It hangs down from its place, and hides itself while the dealer wants nothing from these areas.
 * It starts folded up, since ten rows would cover the game.
 */
export function purchaseList(curGameName: readonly DealerArea[], place: Place = {}): Node {
  const descView = slip('descView').set({ active: false });
  const jianTouXia = picture('箭头向下', art.slip, { ...ARROW_BAR, y: -ARROW_BAR.height / 2 })
    .addChildren(
      heading(TITLE).set({ x: -24, y: 2 }),
      picture('arrow', art.arrow, { x: 106, y: 2 }),
    )
    .with(Button, { handler: () => list.onOpenDescView() });
  const node = group('curGameJinHuoDesc', { width: SLIP_WIDTH, ...place }, [jianTouXia, descView]);
  const list = node.add(CurGameJinHuoDesc, { jianTouXia, descView, curGameName });
  return node;
}
