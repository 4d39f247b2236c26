import { layer } from '../base/layers';
import { Common5 } from '../common5';
import { AppPlatform } from '../platform/app-platform';
import type { VideoOutcome } from '../platform/pretend-videos';
import { ZaVuDurizo } from '../reports/za-vu-durizo';
import { VideoLayer } from './video-layer';

/** Something that the player can have for a rewarded video. */
export interface VideoOffer {
  /** Called when the video was watched to its end, even if the offering screen has closed. */
  reward(): void;
  /** Sent to the platform's analytics with the reward, unless that does it: "设置-AD-更换头像1". */
  tag?: string;
  /**
   * The names of the offer and of its place in the operation reports, which record every outcome.
   */
  name?: string;
  place?: string;
  /** Shown when the video was closed early, in place of the usual tip; empty for none. */
  tip?: string;
  /** Called on every outcome, before the reward: unlock here what was locked for the video. */
  whenOver?(outcome: VideoOutcome): void;
}

/** Plays a rewarded video. Closing it early shows a tip instead of the reward. */
export function offerVideo({ reward, tag, name, place, tip, whenOver }: VideoOffer): void {
  AppPlatform.playVideo_custom({
    onPhase: (phase, dismiss) => layer('videoLayer')?.get(VideoLayer)?.turn(phase, dismiss),
    onClose(watched) {
      whenOver?.(watched ? 'watched' : 'closed');
      if (name) ZaVuDurizo.ADReport(name, watched ? 1 : 0, place);
      if (!watched) {
        if (tip !== '') Common5.showTips_custom(tip ?? '广告未观看完');
        return;
      }
      if (tag) Common5.ReportDY('inLevel', tag);
      reward();
    },
    onFailed: () => whenOver?.('failed'),
  });
}
