/*
 * Runs the parcel station by joining two parts: Requests keeps which number is asked for and what
 * is in stock, and Station shows it. A touch on a numbered parcel is checked against the current
 * request and ends in a handover or a refusal, while a touch on an unclaimed one offers it as a
 * blind box. The frame update lets Requests tell when the next customer should ask.
 */
import { screen } from '../../../core/screens';
import { Button, type Node } from '../../../engine';
import { ZhaoMuGameType } from '../../../rules';
import { picture, textButton } from '../../../ui/build';
import { recruitBadge } from '../../businesses';
import { clicking, DRAW_PLACES, drawScreen } from '../shared';
import { BoxGame } from '../shared/box-game';
import type { BoxPopup } from '../shared/box-popup';
import { BLIND_BOX } from './lines';
import { closeUpOf } from './parcels';
import { Requests } from './requests';
import { Station } from './scene';

const PLACE = DRAW_PLACES.express;

/** The express station: customers fetch parcels by number, and what nobody fetches is a blind box. */
export class NiFengKuaiDi extends BoxGame {
  readonly place = PLACE;
  protected readonly words = BLIND_BOX;
  station!: Station;
  readonly #requests = new Requests();

  override start(): void {
    super.start();
    // The touches are bound once, to the parcels that the station holds at the start.
    const { numbered, unclaimed } = this.station.parcels;
    for (const [number, parcel] of numbered) this.#onTouch(parcel, () => this.#fetch(number));
    for (const parcel of unclaimed) this.#onTouch(parcel, () => this.#offerBlindBox(parcel));
  }

  override update(seconds: number): void {
    // The number is read only after tick has reported a request, so the customer asks for the
    // current one.
    if (this.#requests.tick(seconds)) this.station.customers.ask(this.#requests.curKuaiDiIndex);
  }

  onBuHuoBtnClick(): void {
    this.#requests.restock();
    this.station.restock();
  }

  protected refilled(popup: BoxPopup): void {
    popup.close();
  }

  #onTouch(parcel: Node, react: () => void): void {
    const touchStartNode = () => {
      Button.playSound(PLACE.click);
      react();
    };
    parcel.onTouch('start', touchStartNode, this);
  }

  #fetch(number: number): void {
    // serve comes first and isSoldOut is read after it, so the handover is told how the stock
    // stands once this parcel has been served.
    if (this.#requests.serve(number)) {
      this.run(this.station.handOver(number, this.#requests.isSoldOut));
    } else {
      this.station.refuse(number);
    }
  }

  #offerBlindBox(parcel: Node): void {
    const { station } = this;
    // Nothing is unpacked or cleared here: both steps are handed to `offer` as callbacks, along
    // with a close-up of the parcel that was touched.
    this.offer(
      picture(parcel.name, closeUpOf(parcel)),
      () => station.unpack(parcel),
      () => station.clearCounter(),
    );
  }
}

function niFengKuaiDi(): Node {
  const station = new Station();
  const place = { x: 200, y: -556, width: 190 };
  // `script` is declared further down, as it needs the root that contains this button. The
  // callback reads it only on a tap, when it is set.
  const restock = textButton('btn_buHuo', '补货', 'blue', () => script.onBuHuoBtnClick(), place);
  const badge = recruitBadge(ZhaoMuGameType.KuaiDi);
  const root = drawScreen('niFengKuaiDiLayer', PLACE, station.set, clicking(PLACE, restock), badge);
  const script = root.add(NiFengKuaiDi, { station });
  return root;
}

export default screen({ build: niFengKuaiDi, script: NiFengKuaiDi });
