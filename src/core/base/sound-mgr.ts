import { sounds } from '../../engine/sound';

const SoundMgr = {
  /** Mutes or unmutes the music. */
  setSoundEnabled_custom(enabled: boolean): void {
    sounds.setVolume('music', enabled ? 1 : 0);
  },
};

export default SoundMgr;
