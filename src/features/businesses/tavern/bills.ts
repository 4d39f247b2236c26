import { PrefabManage } from '../../../core/screens';
import { type Node, stopTweens, tween } from '../../../engine';
import { group, picture } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';
import art from './pictures';

/** Above the heads of the guests. */
const REST_Y = 218;
const BOB_UNITS = 20;
const BOB_SECONDS = 2;
/** Where the bills of the three lowest storeys float, of the middle ones, and of the highest. */
const PLACES_X = [
  [-156, 76],
  [-156, 40, 238],
  [-156, -4, 84, 238],
];

/** The banknotes that float in a restaurant while its income waits to be collected. */
export class Bills {
  readonly node: Node;

  constructor(id: number, collect: () => void) {
    const bills = (PLACES_X[Math.floor(id / 3)] ?? []).map((x) => {
      const bill = picture('bill', art.bill, { x, y: REST_Y, active: false }).with(PopIn);
      bill.onTouch('start', collect);
      return bill;
    });
    this.node = group('No自动收银', {}, bills);
  }

  /** Shows the bills that are hidden. Those that float already aren't restarted. */
  show(): void {
    for (const bill of this.node.children.filter(({ active }) => !active)) {
      tween(bill.set({ y: REST_Y, active: true }))
        .to(BOB_SECONDS, { y: REST_Y + BOB_UNITS }, 'sineInOut')
        .to(BOB_SECONDS, { y: REST_Y - BOB_UNITS }, 'sineInOut')
        .repeat()
        .start();
    }
  }

  flyAway(): void {
    for (const bill of this.node.children) {
      PrefabManage.showMoneyFlyEffect(bill);
      stopTweens(bill.set({ active: false }));
    }
  }
}
