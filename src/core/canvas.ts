import { HEIGHT, Node, stage, WIDTH } from '../engine';

/** What lies over what, from bottom to top. Short tips go onto the canvas itself, above all. */
const LAYERS = [
  /** Every screen opens here unless its opener names another place. */
  'prefabLayer',
  'popLayer',
  /** Banknotes that fly about. */
  'moneyLayer',
  'moneyFlyLayer',
  'goldFlyLayer',
  'loadLayer',
] as const;

export type LayerName = (typeof LAYERS)[number];

/** Clears the stage for another part of the game: a fresh canvas with empty layers. */
export function openCanvas(): Node {
  canvas()?.destroy();
  const root = new Node('Canvas').set({ width: WIDTH, height: HEIGHT });
  for (const name of LAYERS) root.addChild(new Node(name));
  return stage.root.addChild(root);
}

/** The canvas of the running scene. */
export function canvas(): Node | undefined {
  return stage.root.find('Canvas');
}

export function layer(name: LayerName): Node | undefined {
  return canvas()?.find(name);
}
