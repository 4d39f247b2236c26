import { type Node, stage } from '../../engine';

/** The layers of the canvas, from bottom to top. Short tips lie on the canvas itself, above all. */
export type LayerName =
  /** Every screen opens here unless its opener names another place. */
  | 'prefabLayer'
  | 'popLayer'
  /** Banknotes that are spent. */
  | 'moneyLayer'
  /** Coins that fly to the currency bar. */
  | 'moneyFlyLayer'
  /** The same for yuanbao. */
  | 'goldFlyLayer'
  | 'loadLayer'
  /** Lies over the game while a rewarded video loads and plays. */
  | 'videoLayer';

/** The canvas of the running scene. */
export function canvas(): Node | undefined {
  return stage.root.find('Canvas');
}

export function layer(name: LayerName): Node | undefined {
  return canvas()?.find(name);
}
