import { device } from './device';

export const VibrateMgr = {
  /** The player's switch. */
  isEnable_custom: true,

  vibrateShort_custom(): void {
    if (VibrateMgr.isEnable_custom) device.vibrateShort();
  },
};
