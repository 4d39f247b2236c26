import { Common5 } from '../common5';
import { AppPlatform } from '../platform/app-platform';
import { ZaVuDurizo } from '../reports/za-vu-durizo';

/** Something that the player can have for a rewarded video. */
export interface VideoOffer {
  /** Comes for a video that was watched to its end, also when the screen that offered it has closed. */
  reward(): void;
  /** Told to the platform's statistics with the reward: "设置-AD-更换头像1". */
  tag: string;
  /** The offer in the operation reports, which hear how every video ended, and the place that it is in. */
  name?: string;
  place?: string;
  /** Comes before the reward, and also when there is none: for what was locked meanwhile. */
  whenOver?(): void;
}

/** Plays a rewarded video for something. Who leaves it early reads why there is nothing. */
export function offerVideo({ reward, tag, name, place, whenOver }: VideoOffer): void {
  AppPlatform.playVideo_custom({
    onClose(watched) {
      whenOver?.();
      if (name) ZaVuDurizo.ADReport(name, watched ? 1 : 0, place);
      if (!watched) {
        Common5.showTips_custom('广告未观看完');
        return;
      }
      Common5.ReportDY('inLevel', tag);
      reward();
    },
    onFailed: () => whenOver?.(),
  });
}
