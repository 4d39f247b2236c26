import { Fasten, HEIGHT, Node, type Picture, stage, WIDTH } from '../../engine';
import { canvas, type LayerName } from '../base/layers';
import { things } from '../pictures';
import { loadingLayer } from './loading-layer';
import { MoneyFlyEffect } from './money-fly-effect';
import { videoLayer } from './video-layer';

/** Clears the stage for another part of the game: a fresh canvas with its layers. */
export function openCanvas(): Node {
  canvas()?.destroy();
  const root = new Node('Canvas').set({ width: WIDTH, height: HEIGHT });
  root.addChildren(
    layer('prefabLayer'),
    layer('popLayer'),
    layer('moneyLayer').with(MoneyFlyEffect, { picture: things.banknote }),
    flightLayer('moneyFlyLayer', things.coin, 31),
    flightLayer('goldFlyLayer', things.yuanbao, 193),
    loadingLayer(),
    videoLayer(),
  );
  return stage.root.addChild(root);
}

function layer(name: LayerName): Node {
  return new Node(name);
}

/** The coins fly to the currency bar, `left` units from the edge of the window. */
function flightLayer(name: LayerName, picture: Picture, left: number): Node {
  const endPoint = new Node('endPoint').with(Fasten, { left, top: 56 });
  return layer(name).with(MoneyFlyEffect, { picture, endPoint }).addChildren(endPoint);
}
