import { Bundled } from '../player/bundled';

/** A wait of so many seconds or more is sat out in long frames, as on a very slow phone. */
const LONG_WAIT_SECONDS = 30;
const LONG_FRAME_SECONDS = 0.1;

/** The one device on which the story is played. It keeps count across all restarts. */
export class Phone extends Bundled {
  /** Seconds in which the game was open, without the videos. */
  seconds = 0;
  videos = 0;

  /** Every video is watched to its end. */
  protected override async load() {
    const game = await super.load();
    const { AppPlatform } = game;
    game.pretendVideos('watched');
    const watch = AppPlatform.playVideo_custom;
    AppPlatform.playVideo_custom = (request) => {
      this.videos++;
      watch(request);
    };
    return game;
  }

  override play(seconds: number) {
    this.seconds += seconds;
    return super.play(seconds, seconds >= LONG_WAIT_SECONDS ? LONG_FRAME_SECONDS : undefined);
  }

  /** With the same seed, every start would bring the same luck. */
  override restart(awaySeconds = 0) {
    this.options = { ...this.options, seed: (this.options.seed ?? 0) + 1 };
    return super.restart(awaySeconds);
  }
}
