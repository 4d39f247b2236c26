import { now } from '../../../engine';
import { state } from '../../common5/state';
import { EventMgr, kpd_Event } from '../../events';

const PASS_MS = 24 * 60 * 60 * 1000;

/** Stamina: a few points that come back with time, or a pass that makes them unlimited. */
export const PhysicalPowerManger = {
  MaxPhysical: 3,
  /** Seconds until a spent point is back. */
  RecoverPhysicalTime: 300,

  physicalNum: 0,
  /** When the refill of the next point began, in milliseconds since the epoch; 0 when full. */
  physicalTime: 0,
  /** When the pass ends; 0 without one. */
  physicalAllTime: 0,
  physicalAllNum: 0,

  getNowTime: now,

  /**
   * Spends points if there are enough, but none with a pass, not even in the moment when it ends.
   * Returns whether the player may go on.
   */
  isCanUserPhysical(cost = 1): boolean {
    const hasPass = power.physicalAllTime > 0;
    power.updatePhysicalTime();
    const canGoOn = hasPass || power.physicalNum >= cost;
    state.isNoPower = !canGoOn;
    if (canGoOn && !hasPass) power.addPhysicalNum(-cost);
    return canGoOn;
  },

  /** Brings the points and the pass up to date. */
  updatePhysicalTime(): void {
    if (power.physicalAllTime > 0 && now() >= power.physicalAllTime) {
      power.physicalAllTime = 0;
      power.physicalNum = power.MaxPhysical;
    }
    if (power.physicalAllTime === 0) recover();
    EventMgr.emitEvent_custom(kpd_Event.updatePhysicalPower);
  },

  /** Grants a pass, or extends the running one. */
  addNewPhysicalAll(): void {
    // A pass that has run out ends first, or the new one would count from its end.
    power.updatePhysicalTime();
    power.physicalAllTime = (power.physicalAllTime || now()) + PASS_MS;
    power.updatePhysicalTime();
  },

  getPhysicalNum: (): number => power.physicalNum,
  setPhysicalNum(points: number): void {
    power.physicalNum = points;
    power.updatePhysicalTime();
  },
  addPhysicalNum: (points: number): void => power.setPhysicalNum(power.physicalNum + points),

  getPhyVideoTime: (): number => power.physicalTime,
  setPhyVideoTime(time: number): void {
    power.physicalTime = time;
  },
  getPhyVideoAllTime: (): number => power.physicalAllTime,
  setPhyVideoAllTime(time: number): void {
    power.physicalAllTime = time;
  },
  getPhyVideoAllNum: (): number => power.physicalAllNum,
  setPhyVideoAllNum(count: number): void {
    power.physicalAllNum = count;
  },
};

const power = PhysicalPowerManger;

/** Gives back the points for the time since the clock was started. */
function recover(): void {
  const { MaxPhysical, RecoverPhysicalTime } = power;
  const missing = MaxPhysical - power.physicalNum;
  power.physicalTime ||= now();
  const pause = RecoverPhysicalTime * 1000;
  const back = Math.min(Math.floor((now() - power.physicalTime) / pause), missing);
  if (back > 0) {
    power.physicalNum += back;
    power.physicalTime += back * pause;
  }
  if (power.physicalNum >= MaxPhysical) power.physicalTime = 0;
}
