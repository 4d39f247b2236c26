import { sounds } from '../../engine/sound';

export const SoundMgr = {
  /** Makes the music audible or not. */
  setSoundEnabled_custom(enabled: boolean): void {
    sounds.setVolume('music', enabled ? 1 : 0);
  },
};
