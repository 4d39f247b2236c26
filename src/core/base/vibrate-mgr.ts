/*
 * Passes short vibrations to the device while the player's switch is on.
 */
import { device } from './device';

const VibrateMgr = {
  /** The player's switch. */
  isEnable_custom: true,

  vibrateShort_custom(): void {
    if (VibrateMgr.isEnable_custom) device.vibrateShort();
  },
};

export default VibrateMgr;
