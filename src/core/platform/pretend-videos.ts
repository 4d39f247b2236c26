import { stage } from '../../engine';
import { AppPlatform } from './app-platform';

export type VideoOutcome = 'watched' | 'closed' | 'failed' | 'never';

/** Makes every rewarded video end in the given way, for tests and development. */
export function pretendVideos(outcome: VideoOutcome): void {
  AppPlatform.playVideo_custom = ({ onClose, onFailed }) => {
    if (outcome === 'never') return;
    stage.nextFrame(() => (outcome === 'failed' ? onFailed?.() : onClose?.(outcome === 'watched')));
  };
}
