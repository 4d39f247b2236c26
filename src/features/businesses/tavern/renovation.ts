/*
 * Shows a storey under renovation: a hammering builder and a board with the time left, a progress
 * bar and a button to finish at once. It keeps no clock of its own; the storey passes in the time
 * and progress with `draw`, and a tap on the button goes back to the storey through `finishNow`.
 */
import { Common5 } from '../../../core/common5';
import { ui } from '../../../core/pictures';
import { type Node, ProgressBar, Sprite } from '../../../engine';
import { person } from '../../../people/person';
import { group, picture, text, write } from '../../../ui/build';
import { videoButton } from '../../../ui/buttons';
import { BUILDER, chui } from './looks';
import art from './pictures';

/** A builder at work, beside the countdown and the video that ends it. */
export class Renovation {
  /**
   * The storey adds this to its own node and switches it on and off, so the object itself is made
   * once and reused.
   */
  readonly node: Node;
  readonly #timeLab = text(
    'timeLab',
    '',
    { x: 62, y: 66 },
    { size: 32, bold: true, color: 0xb8461c },
  );
  readonly #bar: ProgressBar;

  constructor(finishNow: () => void) {
    const bar = picture('bar', ui.progressFill, { width: 264 });
    (bar.get(Sprite) as Sprite).mode = 'filled';
    // The track is 12 wider than the bar, which leaves an edge of 6 at either end.
    const track = picture('progressBar', ui.progressTrack, { y: 22, width: 276, height: 32 });
    this.#bar = track.addChildren(bar).add(ProgressBar, { bar });
    this.node = group('shengjiNode', {}, [
      picture('site', art.site, { x: -160, y: 12, anchorY: 0 }),
      person('chuiziNode', BUILDER, { x: -140, y: 16, scale: 0.56 }).face('left').loop(chui),
      picture('board', ui.cell, { x: 122, y: 134, width: 312, height: 216 }).addChildren(
        text('caption', '装修中', { x: -84, y: 66 }, { size: 30, bold: true }),
        this.#timeLab,
        track,
        videoButton('立即完成', '立即完成', 'green', finishNow, { y: -54, width: 250 }),
      ),
    ]);
  }

  /**
   * Both values are shown as they come, without a check here, so the caller has to keep them in
   * step with each other.
   */
  draw(seconds: number, progress: number): void {
    write(this.#timeLab, Common5.formatTime_custom(seconds));
    this.#bar.progress = progress;
  }
}
