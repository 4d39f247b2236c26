import type { GameInfo } from '../../../core/common5/level-list';
import { offerVideo, type VideoOffer } from '../../../core/screens/video-offer';
import { seriesOf } from '../../../rules';

type Offer = Pick<VideoOffer, 'reward'> &
  Partial<Pick<VideoOffer, 'tag' | 'tip' | 'button' | 'whenOver'>>;

/**
 * Plays a rewarded video for something in a level; `what` is its name in the reports. What comes too late
 * for one level is kept for all.
 */
export function offerLevelVideo(record: GameInfo, what: string, offer: Offer): void {
  const place = seriesOf(record);
  const [name, tag] = [`${record.title2}${what}`, `${place}-AD-${what}`];
  offerVideo({ name, place, tag, button: what, ...offer });
}
