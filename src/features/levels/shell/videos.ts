import type { GameInfo } from '../../../core/common5/level-list';
import { offerVideo, type VideoOffer } from '../../../core/screens/video-offer';

/** The name of the level list in reports. */
export const SERIES = 'vivad';

type Offer = Pick<VideoOffer, 'reward'> & Partial<Pick<VideoOffer, 'tag' | 'tip' | 'whenOver'>>;

/** Plays a rewarded video for something in a level; `what` is its name in the reports. */
export function offerLevelVideo({ title2 }: GameInfo, what: string, offer: Offer): void {
  offerVideo({ name: `${title2}${what}`, place: SERIES, tag: `${SERIES}-AD-${what}`, ...offer });
}
