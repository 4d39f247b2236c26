/*
 * Builds a tree of sample nodes at fixed places and returns it without putting it on the stage.
 * The parts that need wiring, such as the progress bar, the scrolling list and the masks, are made
 * first, and the last statement joins them with the plain ones. The spinner's tween and the typed
 * line are started while the tree is still being built.
 */
import { things, ui } from '../core/pictures';
import { Mask, Node, ProgressBar, RichText, ScrollView, Sprite, stage, tween } from '../engine';
import { group, picture, text, textButton } from '../ui/build';
import { Typewriter } from '../ui/typewriter';

/** All that the renderer can do on one screen, for developers: `?scene=gallery`. */
export function gallery(): Node {
  const bar = picture('bar', ui.progressFill, { width: 300, height: 24 });
  const sprite = bar.get(Sprite) as Sprite;
  sprite.mode = 'filled';
  // Being 12 units wider and 8 higher than the bar, the track shows as a rim of 6 units at the
  // sides and 4 above and below.
  const track = picture('track', ui.progressTrack, { x: 130, y: 395, width: 312, height: 32 });
  track.addChild(bar);
  track.add(ProgressBar, { bar }).progress = 0.6;

  const rows = Array.from({ length: 12 }, (_, index) =>
    picture(`row${index}`, ui.cell, {
      y: -50 - index * 90,
      width: 220,
      height: 80,
    }).addChildren(text('name', `第${index + 1}行 ×${index * 7}`, {}, { size: 28, bold: true })),
  );
  // With its anchor at the top, the content starts at y 130, the upper edge of the 260 high list.
  // The last row has its middle at -50 - 11 * 90 = -1040 and ends at -1080, so 1100 holds all the
  // rows.
  const content = new Node('content').set({ width: 240, height: 1100, anchorY: 1, y: 130 });
  content.addChildren(...rows);
  const list = new Node('list')
    .set({ x: -180, y: 130, width: 240, height: 260 })
    .with(Mask)
    .with(ScrollView, { content })
    .addChildren(content);

  const spinner = picture('spinner', ui.disc, { x: 180, y: 190, angle: 20 }).with(Mask);
  spinner.addChildren(picture('coin', things.coin, { width: 140, height: 140, x: 30 }));
  tween(spinner).by(4, { angle: 360 }).repeat().start();

  const bubble = picture('bubble', ui.bubble, { y: -180, width: 520, height: 120 });
  const line = text('line', '', { width: 460, height: 90 }, { size: 32, bold: true });
  bubble.addChildren(line);
  line.add(Typewriter).write('你给我滚出林家！从今天起，你我恩断义绝。');

  const rich = new Node('rich').set({ y: -300, width: 600, height: 50 }).with(RichText, {
    text: '线索 <color=#67C119>1</c>/3，奖励 <color=#D8472B>5000</color> 元 😀',
    size: 32,
  });
  // The coloured button stands at x 150, the grey one at 280. They share a name, so a lookup has
  // to ask for "grey[0]" or "grey[1]".
  const greys = [false, true].map((grey, index) => {
    const node = picture('grey', ui.buttonRed, { x: 150 + index * 130, y: 60, width: 120 });
    (node.get(Sprite) as Sprite).grey = grey;
    return node;
  });
  // The inverted mask cuts its own 60 × 50 box out of the larger dark picture, which stays visible
  // around it.
  const holed = new Node('holed').set({ x: 210, y: -60, width: 60, height: 50 });
  holed
    .with(Mask, { inverted: true })
    .addChildren(
      picture('dark', ui.white, { width: 240, height: 110, tint: 0x224466, opacity: 180 }),
    );
  const floor = picture('floor', things.coin, { y: 0, width: 750, height: 1334 });
  (floor.get(Sprite) as Sprite).mode = 'tiled';
  // An opacity of 40 out of 255 is under the 128 that `inspect` asks for, so the floor doesn't
  // count there as a picture that a player can see.
  floor.opacity = 40;

  // The order is from back to front: the wall must come first, or it would cover the rest. The
  // text of `edge` is read once, here, and doesn't follow a later change of the window.
  return group('gallery', {}, [
    picture('wall', ui.white, { width: 1000, height: 1334, tint: 0xf4dfb4 }),
    floor,
    picture('panel', ui.panel, { y: 60, width: 600, height: 900 }),
    text(
      'title',
      '从头再来 Go 2024！',
      { y: 460 },
      { size: 56, bold: true, color: 0xffffff, outlineWidth: 5 },
    ),
    text(
      'wrapped',
      '这是一段比较长的文字，要在给定的宽度里换行，标点不能放在行首。English words stay whole.',
      { x: -120, y: 340, width: 300, height: 130 },
      { size: 24, overflow: 'wrap', align: 'left' },
    ),
    text(
      'shrunk',
      '太长的文字要自己缩小到框里面去才行',
      { x: 160, y: 340, width: 220, height: 40 },
      { size: 40 },
    ),
    track,
    list,
    spinner,
    ...greys,
    holed,
    bubble,
    rich,
    textButton('ok', '放入背包', 'orange', () => {}, { x: -130, y: -420 }),
    textButton('no', '双倍领取', 'green', () => {}, { x: 130, y: -420 }),
    text('turned', '旋转的字 123', { x: -200, y: -520, angle: 12 }, { size: 40, bold: true }),
    text('small', '小字 12,345 元', { x: 100, y: -520 }, { size: 20 }),
    text('edge', `${stage.visibleHeight}`, { y: -640 }, { size: 24 }),
  ]);
}
