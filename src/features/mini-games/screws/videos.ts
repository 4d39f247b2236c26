import { offerVideo, type VideoOffer } from '../../../core/screens';

const PLACE = '技工学院';

/** A rewarded video, with its names in the reports and in the platform's analytics. */
export function schoolVideo(
  name: string,
  reward: VideoOffer['reward'],
  tag = name,
  button?: string,
): void {
  offerVideo({ name, place: PLACE, tag: `${PLACE}-AD-${tag}`, button, reward });
}
