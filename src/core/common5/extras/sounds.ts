import { state } from '../state';

/** The number of the sound that was started last. */
export function getPlayMusicAudioId(): number {
  return state.audioId;
}
