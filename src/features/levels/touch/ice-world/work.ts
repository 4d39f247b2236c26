/** How the tools are seen to work. */
import { glide, type Node, type Picture, type Script, tween } from '../../../../engine';
import { hide, show } from '../../../../kit/visibility';
import { smoke } from '../../../../props/effects/clouds';
import { pour, splash } from '../../../../props/effects/water';
import type { SceneSet } from '../../../../props/set';
import { picture } from '../../../../ui/build';
import { type IcePark, PLINTH, QUARRY, WATER_HOLE } from './scene';
import tools from './tools.pictures';

type Way = readonly (readonly [x: number, y: number])[];

const STROKE_SECONDS = 0.26;
const CHIPS = { colour: '#ffffff', silent: true } as const;

export const AROUND_QUARRY: Way = [0, 1, 2, 3, 4, 5, 6].map((n) => [
  QUARRY.x + 180 * Math.cos((n * Math.PI) / 3),
  QUARRY.y - 20 + 64 * Math.sin((n * Math.PI) / 3),
]);
export const ACROSS_QUARRY: Way = [-130, -130, 0, 0, 130, 130].map((x) => [QUARRY.x + x, 980]);
export const DOWN_THE_STATUE: Way = [0, 1, 2, 3, 4, 5].map((n) => [
  PLINTH.x + (n % 2 ? 80 : -60),
  400 + n * 66,
]);

function takeUp(set: SceneSet, tool: Picture, x: number, y: number): Node {
  return set.addChild(picture('工具', tool, { ...set.at(x, y), scale: 1.2 }));
}

/** Strikes at each point of the way, swinging so many degrees, and the chips fly. */
export function* hack(set: SceneSet, tool: Picture, way: Way, swing: number): Script {
  const node = takeUp(set, tool, ...(way[0] as Way[number]));
  for (const [x, y] of way) {
    yield tween(node)
      .to(STROKE_SECONDS * 0.7, { ...set.at(x, y - swing), angle: -swing })
      .to(STROKE_SECONDS * 0.3, { ...set.at(x, y), angle: swing })
      .play();
    splash(set, { ...set.at(x, y + 30), ...CHIPS });
  }
  node.destroy();
}

export function* scoop({ set, fullBucket }: IcePark): Script {
  const bucket = takeUp(set, tools.水桶, WATER_HOLE.x, WATER_HOLE.y - 90);
  yield tween(bucket).by(0.4, { y: -90, angle: 70 }).play();
  splash(set, set.at(WATER_HOLE.x, WATER_HOLE.y));
  yield tween(bucket).by(0.5, { y: 90, angle: -70 }).play();
  bucket.destroy();
  show(fullBucket);
}

/** The water freezes at once, and binds the blocks. */
export function* douse({ set, glaze }: IcePark): Script {
  const bucket = takeUp(set, tools.装水水桶, PLINTH.x + 80, 300);
  yield glide(bucket, 0.3, { angle: 100 });
  yield pour(set, { ...set.at(PLINTH.x + 50, 310), reach: -50, drop: 50, scale: 2 }).over;
  bucket.destroy();
  show(glaze);
}

/** In such a night no hole stays open for long. */
export function freezeOver({ cut, newIce, water }: IcePark): void {
  hide(cut);
  show(newIce);
  glide(water, 0.8, { opacity: 0 });
}

export function* cutRibbon({ ribbon, ribbons, rosette }: IcePark): Script {
  show(ribbon);
  yield 0.9;
  for (const half of ribbons) {
    glide(half, 0.5, { angle: -65 * half.scaleX }, 'backOut');
  }
  yield tween(rosette).jumpTo(0.6, { x: 0, y: -160 }, 140).play();
}

export function collapse({ statue, lights, ruin }: IcePark): void {
  hide(lights);
  tween(statue)
    .to(0.35, { scaleY: 0.3, angle: -12 }, 'quadIn')
    .call(() => {
      hide(statue);
      show(ruin);
      smoke(ruin, { ...CHIPS, scale: 2 });
    })
    .start();
}
