/*
 * Draws a small picture for each of the ten thoughts and for the two that they can be changed
 * into. The tray, the clouds, the answer panel and the cover look them up by name, so a key has to
 * be spelled exactly as in the lines.
 */
import { centred, pictures, place } from '../../../../../art/drawing';
import { thing, thingAt } from '../../../../../art/emoji';
import { moved, slab, solid } from '../../../../../art/people/part';
import { posed } from '../../../../../art/people/still';
import { box, label, stroke } from '../../../../../art/shapes';
import type { Garment } from '../../../../people/look';
import { dance } from '../../../../people/movements/feelings';
import { dress, longHair, pumps, stockings } from '../../../../people/wardrobe/basics';

/**
 * The parts are laid out around the middle, so the square reaches from -60 to 60 both ways.
 */
const icon = (...parts: string[]) => centred(120, 120, ...parts);

/**
 * The extra garments also decide the pose. Without any she stands still, as in `美女`; with the
 * stockings of `黑丝美女` she is caught in the dance, so the changed picture differs by more than its
 * clothes.
 */
const dancer = (...more: Garment[]) =>
  moved(
    'translate(0 57) scale(.35)',
    posed(
      {
        woman: true,
        mood: 'happy',
        wears: [longHair('#e8b04a'), dress('#e8404c'), pumps('#e8404c'), ...more],
      },
      more.length > 0 ? { play: dance } : {},
      false,
    ),
  );

/**
 * Parts listed later lie over earlier ones. In `八卦` the paper comes first, then the melon, then
 * the red box, and last the word that has to be readable on it.
 */
export default pictures({
  拉屎: icon(thingAt('toilet', -60, -56, 112), thingAt('pile-of-poo', -2, -48, 58)),
  游戏: thing('video-game', { size: 120 }),
  学习资料: icon(
    thingAt('file-folder', -58, -62, 116),
    label('500G', -2, 22, 30, '#8a4a14'),
    thingAt('locked', 18, 16, 42),
  ),
  美女: icon(dancer()),
  黑丝美女: icon(
    dancer(stockings('#3a3248')),
    thingAt('sparkles', 24, 8, 36),
    thingAt('red-heart', -58, -48, 28),
  ),
  锻刀: icon(
    solid('M-56 6H48V24Q22 26 22 40L38 56H-30L-14 40Q-14 28-30 26Q-50 22-56 6Z', '#78839a', 4),
    solid(
      'M-54-20H20V4H-22Q-48 0-54-20Z',
      '#ff8a3c',
      0,
      stroke('M-44-10Q-36 0 20-1', '#ffe27a', 6),
    ),
    solid(slab(20, -18, 36, 12), '#7a4a2c', 0),
    place(thing('hammer', { size: 56 }), -14, -62, { turn: -20 }),
    stroke('M-30-30l-12-12M-20-36l-3-16M-42-26l-12-2', '#ffb020', 4),
  ),
  美食: icon(
    thingAt('bubble-tea', -12, -60, 80),
    thingAt('shortcake', -58, -20, 78),
    thingAt('poultry-leg', 6, 6, 52),
  ),
  新闻: thing('newspaper', { size: 120 }),
  八卦: icon(
    place(thing('newspaper', { size: 92 }), -54, -56, { turn: -10 }),
    thingAt('watermelon', -28, -26, 86),
    box(16, -58, 42, 38, 10, '#f0403c'),
    label('爆', 37, -29, 28, '#fff'),
  ),
  化妆品: icon(thingAt('lotion-bottle', -16, -46, 90), thingAt('lipstick', -76, -54, 108)),
  衣服: icon(
    place(thing('coat', { size: 84 }), -22, -54),
    place(thing('dress', { size: 100, tint: '#b070e8' }), -66, -42),
  ),
  搞钱: icon(thingAt('money-bag', -58, -58, 104), thingAt('coin', 12, 12, 46)),
});
