import type { GameInfo } from '../../../core/common5/level-list';
import { offerVideo, type VideoOffer } from '../../../core/screens/video-offer';
import { seriesOf } from '../../../rules';

type Offer = Pick<VideoOffer, 'reward'> &
  Partial<Pick<VideoOffer, 'tag' | 'tip' | 'button' | 'whenOver'>>;

/** Plays a rewarded video for something in a level; `what` is its name in the reports. */
export function offerLevelVideo(record: GameInfo, what: string, offer: Offer): void {
  const place = seriesOf(record);
  offerVideo({ name: `${record.title2}${what}`, place, tag: `${place}-AD-${what}`, ...offer });
}
