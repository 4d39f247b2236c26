import { random } from '../../../engine';
import { UserManager } from '../../../rules';
import { DRAW_PLACES } from '../shared/places';

/** The numbers of the parcels on the shelf, row by row: 101 lies in row 10, column 1. */
export const PARCELS = [91, 92, 93, 94, 101, 102, 103, 104, 111, 112, 113, 114];
/** Gold for each parcel that is handed over. */
export const FEE = 10;
const PAUSE_SECONDS = DRAW_PLACES.express.seconds.betweenCustomers;

export const labelOf = (parcel: number) => `${Math.floor(parcel / 10)}-${parcel % 10}`;

/** Which parcel is asked for, and when. Nothing of it is saved. */
export class Requests {
  /** The parcel that was last asked for. It stays so, even when served, until the next request. */
  curKuaiDiIndex = 0;
  /** The parcels that nobody has fetched yet. */
  KuaiDiIndexArray = [...PARCELS];
  /** Seconds without a request; the first comes at once. */
  #waited = PAUSE_SECONDS + 1;
  #isWaiting = true;

  get isSoldOut(): boolean {
    return this.KuaiDiIndexArray.length === 0;
  }

  /** Lets time pass, and returns whether a new request has opened. */
  tick(seconds: number): boolean {
    if (!this.#isWaiting) return false;
    this.#waited += seconds;
    if (this.#waited <= PAUSE_SECONDS) return false;
    this.#waited = 0;
    this.#isWaiting = false;
    const left = this.KuaiDiIndexArray;
    this.curKuaiDiIndex = left[Math.floor(random() * left.length)] as number;
    return true;
  }

  /** Pays the fee if this is the right parcel, and returns whether it was. */
  serve(parcel: number): boolean {
    if (parcel !== this.curKuaiDiIndex) return false;
    UserManager.addMoney(FEE);
    this.KuaiDiIndexArray = this.KuaiDiIndexArray.filter((other) => other !== parcel);
    this.#isWaiting = !this.isSoldOut;
    return true;
  }

  restock(): void {
    this.KuaiDiIndexArray = [...PARCELS];
    this.#isWaiting = true;
  }
}
