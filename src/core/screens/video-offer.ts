import { layer } from '../base/layers';
import { Common5 } from '../common5';
import { AppPlatform } from '../platform/app-platform';
import type { VideoOutcome } from '../platform/pretend-videos';
import { ZaVuDurizo } from '../reports/za-vu-durizo';
import { unsaved } from '../save/user-game-data';
import { VideoLayer } from './video-layer';

/** Something that the player can have for a rewarded video. */
export interface VideoOffer {
  /**
   * Called when the video was watched to its end, even if the offering screen has closed. If there is
   * nothing to use it on by then, call `keep`: it makes the next press of the same button free.
   */
  reward(keep: () => void): void;
  /** Sent to the platform's analytics with the reward, unless that does it: "设置-AD-更换头像1". */
  tag?: string;
  /** What the buttons have in common that `keep` makes free; the tag, if there is one. */
  button?: string;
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
export function offerVideo(offer: VideoOffer): void {
  const { reward, tag = '', button = tag, name, place, tip, whenOver } = offer;
  const { vouchers } = unsaved;
  const pay = () =>
    reward(() => {
      vouchers.push(button);
      Common5.showTips_custom('这次没用上，下次免费');
    });
  if (vouchers.includes(button)) {
    vouchers.splice(vouchers.indexOf(button), 1);
    whenOver?.('watched');
    pay();
    return;
  }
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
      // A video that was asked for in a former game has nothing to do with this one.
      if (vouchers === unsaved.vouchers) pay();
    },
    onFailed: () => whenOver?.('failed'),
  });
}
