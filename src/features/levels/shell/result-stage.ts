import { Common5 } from '../../../core/common5';
import { AppPlatform } from '../../../core/platform/app-platform';
import { TTAPI } from '../../../core/platform/tt-api';
import { WXAPI } from '../../../core/platform/wx-api';
import { glide, Node, type Picture } from '../../../engine';
import { group, picture, text } from '../../../ui/build';
import { PopIn } from '../../../ui/pop-in';
import { curtain, unasked } from '../../../ui/popup';
import { AboveBubbles } from '../../../ui/speech-bubble';

// What the success screen and the fail screen have in common.

/** Where the feet of the couple are. */
export const FLOOR = -40;

interface Look {
  title: string;
  ribbon: Picture;
  /** The outline of the title, and the shade over the level. */
  ink: number;
  shade: number;
  podium: Picture;
}

/** The level darkens, a banner drops in, and a podium rises with those who act the result. */
export function resultStage(name: string, look: Look, behind: Node[], cast: Node[]): Node {
  const shade = curtain(0).set({ tint: look.shade });
  glide(shade, 0.25, { opacity: 236 });
  const style = { size: 62, bold: true, color: 0xffffff, outlineWidth: 7, outlineColor: look.ink };
  const banner = group('banner', { y: 740 }, [
    picture('ribbon', look.ribbon, { width: 370, scale: 1.5 }),
    text('title', look.title, { y: 12 }, style),
  ]).with(AboveBubbles);
  glide(banner, 0.4, { y: 518 }, 'backOut');
  const podium = picture('podium', look.podium, { y: FLOOR - 18 });
  const stage = group('stage', {}, [...behind, podium, ...cast]).with(PopIn, { from: 0.7 });
  return unasked(new Node(name).addChildren(shade, stage, banner));
}

/** Ends the recording and the level's sounds, and then plays the jingle of the result. */
export function soundTheEnd(jingle: string): void {
  TTAPI.stopRecord_custom();
  Common5.stopMusic();
  if (!Common5.isNoMusic) Common5.playEffect(jingle);
}

export function shareResult(): void {
  WXAPI.share_custom(undefined, '', '');
  // WeChat has no recordings, and has just shared in its own way.
  if (AppPlatform.is_WECHAT_GAME_custom()) return;
  TTAPI.shareRecord_custom(
    () => {},
    () => Common5.showTips_custom('录屏分享失败，请稍后再试！'),
  );
}
