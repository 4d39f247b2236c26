import { Common5 } from '../core/common5';
import { EventMgr, kpd_Event } from '../core/events';
import { things } from '../core/pictures';
import { User } from '../core/save';
import { WidthAdaptor } from '../core/screens';
import { Component, Fasten, type Node } from '../engine';
import { TaskManager } from '../rules';
import { text, write } from './build';
import { FULL, stripPlate } from './currency-bar';

/**
 * Shows the day and the time of the game clock. At midnight each display adds a day itself, so
 * days pass faster while one is shown.
 */
export class Daily extends Component {
  hour = 0;
  min = 0;

  override onLoad(): void {
    this.#readClock();
    this.schedule(() => Common5.isVideoAdStopTime || this.#readClock(), 1);
    EventMgr.onEvent_custom(kpd_Event.addDay, this.#dayPassed, this);
  }

  #readClock(): void {
    this.hour = User.getTimeHour();
    this.min = User.getTimeMin();
    this.#refresh();
  }

  #dayPassed(): void {
    User.setDay(User.getDay() + 1);
    this.#refresh();
    TaskManager.checkIsTaskFail(User.getDay());
  }

  #refresh(): void {
    this.#write('day', `第${User.getDay()}天`);
    this.#write('time', `${this.hour}:${String(this.min).padStart(2, '0')}`);
  }

  #write(name: string, content: string): void {
    write(this.node.child(name), content);
  }
}

const TEXT = { bold: true, color: 0xffffff, outlineWidth: 4, outlineColor: 0x2c1a12 };

/** The node "daily", at the right end of the strip with the currencies. */
export function dayDisplay(): Node {
  const width = 146;
  return stripPlate('daily', things.calendar, { width })
    .with(WidthAdaptor, FULL)
    .with(Fasten, { right: 10, top: 34 })
    .with(Daily)
    .addChildren(
      text('day', '', { x: 92, y: 13, width: 94, height: 32 }, { ...TEXT, size: 24 }),
      text('time', '', { x: 92, y: -14 }, { ...TEXT, size: 24, color: 0xe8d6c0 }),
    );
}
