import { Common5 } from '../core/common5';
import { EventMgr, kpd_Event } from '../core/events';
import { soft, things, ui } from '../core/pictures';
import { User } from '../core/save';
import { WidthAdaptor } from '../core/screens';
import type { Picture } from '../engine';
import { Component, Fasten, type Node, stopTweens, tween } from '../engine';
import { group, labelOf, picture, text, write } from './build';

interface Currency {
  thing: Picture;
  color: number;
  value(): number;
  /** Carries the signed change, or 0 for a redraw only. */
  event: kpd_Event;
}

const CURRENCIES = {
  金币: { thing: things.coin, color: 0xffeaa8, value: User.getMoney, event: kpd_Event.updateMoney },
  元宝: {
    thing: things.yuanbao,
    color: 0xffd07a,
    value: User.getYuanBao,
    event: kpd_Event.updateYuanBao,
  },
  智商: {
    thing: things.brain,
    color: 0xffd3de,
    value: User.getUserIQ,
    event: kpd_Event.updatePeopleIQ,
  },
} satisfies Record<string, Currency>;

type CurrencyName = keyof typeof CURRENCIES;
const NAMES = Object.keys(CURRENCIES) as CurrencyName[];

/** Shows gold, yuanbao and IQ in one of two layouts, and floats every change beside its counter. */
export class YuanBao extends Component {
  statusNode1!: Node;
  /** The layout until the story introduces yuanbao. */
  statusNode2!: Node;

  override onLoad(): void {
    for (const name of NAMES) {
      this.#show(name);
      const changed = (change?: unknown) => this.#changed(name, change);
      EventMgr.onEvent_custom(CURRENCIES[name].event, changed, this);
    }
    this.checkStatus();
    EventMgr.onEvent_custom(kpd_Event.updateJinBiYuanBaoStatus, this.checkStatus, this);
  }

  checkStatus(): void {
    const isEarly = User.getJinBiYuanBaoShowStatus() === 0;
    this.statusNode1.active = !isEarly;
    this.statusNode2.active = isEarly;
  }

  showMoney(): void {
    this.#show('金币');
  }

  showIQ(): void {
    this.#show('智商');
  }

  showYuanBao(): void {
    this.#show('元宝');
  }

  /** A copy of the label floats away with the change. */
  changeLabelAni(template: Node, change: number): void {
    const copy = template.clone();
    const label = labelOf(copy);
    label.text = (change > 0 ? '+' : '') + Common5.getNumberChangeHanzi(change);
    label.color = change > 0 ? 0xb9f58a : 0xffb3a1;
    copy.active = true;
    template.parent?.addChild(copy);
    tween(copy)
      .delay(0.2)
      .by(2, { y: 20 })
      .call(() => copy.destroy())
      .start();
  }

  #counters(name: CurrencyName): Node[] {
    return [this.statusNode1.child(name), this.statusNode2.child(name)];
  }

  #show(name: CurrencyName): void {
    const text = Common5.getNumberChangeHanzi(CURRENCIES[name].value());
    for (const counter of this.#counters(name)) {
      write(counter.child('numStr'), text);
    }
  }

  #changed(name: CurrencyName, change: unknown): void {
    this.#show(name);
    if (typeof change !== 'number' || !change) return;
    for (const counter of this.#counters(name)) {
      this.changeLabelAni(counter.child('changeLabel'), change);
      const icon = counter.child('icon');
      stopTweens(icon);
      tween(icon).to(0.08, { scale: 1.3 }).to(0.25, { scale: 1 }, 'backOut').start();
    }
  }
}

const NUMBER = { size: 26, bold: true, outlineWidth: 4, outlineColor: 0x2c1a12 };
const ICON_SIZE = 46;
/** What lies in the strip becomes smaller in windows narrower than this. */
export const FULL = { width: 600 };
const GAP = 8;

/** A dark plate with the picture of a thing at its left end and room for a text. */
export function stripPlate(name: string, thing: Picture, place: { x?: number; width: number }) {
  return group(name, { ...place, height: 44, anchorX: 0 }, [
    picture('plate', ui.plate, { width: place.width, height: 44, anchorX: 0 }),
    picture('icon', thing, { x: ICON_SIZE / 2 - 4, width: ICON_SIZE, height: ICON_SIZE }),
  ]);
}

function counter(name: CurrencyName, x: number, width: number): Node {
  const { thing, color } = CURRENCIES[name];
  const middle = (ICON_SIZE + width) / 2 - 4;
  const room = width - ICON_SIZE - 2;
  return stripPlate(name, thing, { x, width }).addChildren(
    text('numStr', '', { x: middle, width: room, height: 40 }, { ...NUMBER, color }),
    text('changeLabel', '', { x: middle, y: -48, active: false }, NUMBER),
  );
}

/** The counters in a row from the left edge, each with a width of its own. */
function layout(name: string, widths: Record<CurrencyName, number>): Node {
  let x = 0;
  const counters = NAMES.map((currency) => {
    const node = counter(currency, x, widths[currency]);
    x += widths[currency] + GAP;
    return node;
  });
  return group(name, {}, counters).with(WidthAdaptor, FULL).with(Fasten, { left: 12 });
}

/** The node "yuanBao": a dark strip along the upper edge of the window. */
export function currencyBar(): Node {
  const statusNode1 = layout('statusNode1', { 金币: 168, 元宝: 156, 智商: 100 });
  const statusNode2 = layout('statusNode2', { 金币: 168, 元宝: 112, 智商: 134 });
  // Where the platform covers the upper edge, the strip hangs lower: this closes the gap above it.
  const cap = picture('cap', ui.white, {
    y: 206,
    width: 1000,
    height: 300,
    tint: 0x3b2318,
    opacity: 245,
  });
  return picture('yuanBao', soft.topStrip)
    .with(Fasten, { left: 0, right: 0, top: 0 })
    .with(YuanBao, { statusNode1, statusNode2 })
    .addChildren(cap, statusNode1, statusNode2);
}
