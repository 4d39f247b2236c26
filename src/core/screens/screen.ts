import {
  type BundleContent,
  bundles,
  type Component,
  type ComponentClass,
  type Node,
} from '../../engine';
import { GameType } from '../base/game-type';
import { pathOf, type ScreenRecord, screenTable } from './screen-table';

/**
 * A screen. Its sounds, and the pictures and tables that it asks for by a path, join the bundle that
 * the screen table names for it.
 */
export interface Screen<Script extends Component | undefined = Component | undefined>
  extends BundleContent {
  build(): Node;
  /** The component on the screen's root node that its opener is handed. */
  script?: new () => Script;
}

/** The default export of a file `<name in GameType>.screen.ts`. The build finds it by that name. */
export function screen<Script extends Component | undefined = undefined>(
  definition: Screen<Script>,
): Screen<Script> {
  return definition;
}

/** The default export of a file `<name>.bundle.ts`. The build finds it by that name. */
export function bundle(content: BundleContent): BundleContent {
  return content;
}

/** The modules of the screens by their type. The build's catalogue fills it in. */
// biome-ignore lint/suspicious/noEmptyInterface: only an interface can be added to
export interface ScreenFiles {}

/** The script of a screen; `undefined` for one that has none, or is only a row of the table. */
export type ScriptOf<Type extends GameType> = Type extends keyof ScreenFiles
  ? ScreenFiles[Type] extends { default: Screen<infer Script> }
    ? Script
    : undefined
  : undefined;

export type ScreenSource = () => Promise<{ default: Screen }>;

/** The screens by their paths. */
const owners = new Map<string, GameType>();
/** The scripts of the screens that are loaded, by their paths. */
const scripts = new Map<string, ComponentClass>();

/** Makes a screen a part of the bundle that the screen table names for it. */
export function provideScreen(type: GameType, source: ScreenSource): void {
  const record = screenTable.find(({ gameType }) => gameType === type);
  if (!record) throw new Error(`${GameType[type]} has no row in the screen table`);
  const path = pathOf(record);
  const owner = owners.get(path) ?? type;
  if (owner !== type) {
    throw new Error(`${GameType[type]} and ${GameType[owner]} have one path in the screen table`);
  }
  owners.set(path, type);
  bundles.provide(path, async () => {
    const { build, script, ...content } = (await source()).default;
    if (script) scripts.set(path, script as ComponentClass);
    return { ...content, scenes: { ...content.scenes, [record.prefabUrl]: build } };
  });
}

/** The script on the root node of a screen that was just built. */
export function scriptOn(root: Node, record: ScreenRecord): Component | undefined {
  const script = scripts.get(pathOf(record));
  const found = script && root.get(script);
  if (script && !found) throw new Error(`The script of "${record.desc}" isn't on its root node`);
  return found;
}
