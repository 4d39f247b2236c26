import { soft } from '../../../core/pictures';
import { type Node, type Point, tween } from '../../../engine';
import { type Colour, rgb } from '../../../people/colour';
import { startEffect } from '../../../props/effects/effect';
import { type Swarm, slowing, swell, wave } from '../../../props/effects/swarm';
import { picture } from '../../../ui/build';
import art from './pictures';

/** The whistle of the sound "烟花" lasts as long. */
export const RISE_SECONDS = 0.75;
const BLOOM_SECONDS = 1.9;
/** A ring has one spark for so many units of its radius. */
const SPARK_SPACING = 7;

export interface Shell extends Point {
  colour: Colour;
  /** Of the whole bloom, in units. */
  radius: number;
}

/** Sparks that fly apart in a ring, slow down and sink. */
const ring = (radius: number, colour: Colour, shown = art.spark): Swarm => ({
  picture: shown,
  colour,
  count: Math.round(radius / SPARK_SPACING),
  seconds: BLOOM_SECONDS,
  together: true,
  pose({ age, share, a }) {
    const reach = radius * (1 + a * 0.07) * slowing(Math.min(age * 1.6, 1));
    return {
      x: wave(share + 0.25) * reach,
      y: wave(share) * reach - age * age * 46,
      turn: share * 360,
      scale: 1.25 - age * 0.6,
      alpha: swell(age, 0.02, 0.35),
    };
  },
});

function bloom(sky: Node, { x, y, colour, radius }: Shell): void {
  const size = { width: radius * 3.2, height: radius * 3.2 };
  const flash = sky.addChild(picture('flash', soft.glow, { x, y, ...size, tint: rgb(colour) }));
  tween(flash)
    .to(1.1, { opacity: 0 }, 'quadOut')
    .call(() => flash.destroy())
    .start();
  const swarms = [
    ring(radius, colour),
    ring(radius * 0.84, '#fff3c0', art.ember),
    ring(radius * 0.66, colour),
  ];
  startEffect(sky, { x, y }, { name: 'bloom', from: 'middle', swarms });
}

/** A rocket rises from a point and bursts. */
export function launch(sky: Node, from: Point, shell: Shell): void {
  const { x, y } = shell;
  const angle = (Math.atan2(y - from.y, x - from.x) * 180) / Math.PI;
  const rocket = picture('rocket', art.spark, {
    ...from,
    angle,
    scaleX: 2.4,
    scaleY: 1.4,
    tint: 0xffe08c,
  });
  tween(sky.addChild(rocket))
    .to(RISE_SECONDS, { x, y }, 'quadOut')
    .call(() => {
      bloom(sky, shell);
      rocket.destroy();
    })
    .start();
}
