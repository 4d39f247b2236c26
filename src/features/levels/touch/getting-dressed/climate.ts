import { glide, type Node } from '../../../../engine';
import { snow } from '../../../../props/effects/water';
import type { SceneSet } from '../../../../props/set';
import { group, picture, text, write } from '../../../../ui/build';
import art from './pictures';

/** In ℃. */
export const COLDEST = -50;
const WARMEST = 30;
const COLD_LIGHT = [0x8c, 0xbc, 0xff];
const THAW_SECONDS = 0.6;

/** The tint of the room, from blue at 0 to none at 1. */
const lightAt = (warmth: number) =>
  COLD_LIGHT.reduce((tint, cold) => (tint << 8) | (cold + (255 - cold) * warmth), 0);

/** The thermometer, and the cold that it tells of: blue light, ice, and snow indoors. */
export function climate(set: SceneSet) {
  const hanging = (x: number, y: number, width = 250) =>
    set.put(picture('冰柱', art.icicles, { anchorY: 1, width }), x, y);
  const lying = (x: number, y: number) => set.put(picture('积雪', art.drift, { anchorY: 0 }), x, y);
  const ice: Node[] = [
    ...[20, 260, 500, 740, 980].map((x) => hanging(x, 0).set({ height: 200 })),
    hanging(515, 390, 230).set({ height: 56 }),
    ...[40, 270, 730, 960].map((x) => lying(x, 1340)),
  ];
  const flakes = snow(set.backdrop, { lasting: true });

  const mercury = picture('水银', art.mercury, { y: -62, anchorY: 0 });
  const bulb = picture('球', art.bulb, { y: -75 });
  const reading = text(
    'wenDuStr',
    '',
    { x: 20, y: -132 },
    { size: 38, bold: true, color: 0xffffff, outlineColor: 0x3a4a80, outlineWidth: 4 },
  );
  const scale = picture('温度计', art.thermometer);
  const thermometer = set.put(group('温度', {}, [scale, mercury, bulb, reading]), 240, 226);

  /** Shows a temperature; the room follows within a moment. */
  function show(degrees: number, seconds = THAW_SECONDS): void {
    const warmth = (degrees - COLDEST) / (WARMEST - COLDEST);
    const tint = degrees < 0 ? 0x3f8cf0 : 0xf0483c;
    write(reading, `${degrees}℃`);
    glide(reading.set({ scale: 1.35 }), seconds, { scale: 1 }, 'backOut');
    glide(mercury, seconds, { height: 14 + 134 * warmth, tint });
    glide(bulb, seconds, { tint });
    glide(set.backdrop, seconds, { tint: lightAt(warmth) });
    for (const piece of ice) glide(piece, seconds, { scaleY: 1 - warmth });
    glide(flakes.node, seconds, { opacity: (255 * Math.max(-degrees, 0)) / -COLDEST });
  }

  show(COLDEST, 0);
  return { thermometer, showTemperature: show };
}
