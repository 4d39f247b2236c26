import { basename } from 'node:path';
import { GameType } from '../../../src/core/screens';
import { screenTable } from '../../../src/core/screens/screen-table';
import { LEVEL_ORDER, levelName, recordOf } from '../../../src/rules/levels/records';

/** The name of the main package, among those of the subpackages. */
export const MAIN = '';
/** Bundles and screens that the first scene needs: a new player waits for no subpackage. */
const IN_MAIN = ['resources', 'LinJiaDaYuan', 'GuideMskNode', 'JuQingTipView', 'CommonTextTips'];
/** A page of the list of levels. */
const LEVELS_TOGETHER = 6;
/** Code that no player's package holds. */
const NOT_PLAYED = /\.(test|play|steps)\.ts$|^src\/dev\/|\/extras\//;

const LOADED = /\.(screen|bundle|level)\.ts$/;
const nameOf = (file: string) => basename(file).replace(LOADED, '');
const isScreen = (file: string) => file.endsWith('.screen.ts');

/** What is loaded by its name, and where a package has it. */
export interface Contents {
  /** The subpackage of each screen, bundle and level, by its file. */
  homes: Map<string, string>;
  /** The names of those that no player can reach. */
  leftOut: string[];
}

/** `sources` is the code of the game, by the paths of its files from the root. */
export function contentsOf(sources: Map<string, string>): Contents {
  const named = namedScreens(sources);
  const contents: Contents = { homes: new Map(), leftOut: [] };
  for (const file of [...sources.keys()].filter((file) => LOADED.test(file))) {
    const name = nameOf(file);
    let home: string | undefined = name;
    if (isScreen(file)) home = named.has(name) ? bundleOf(name) : undefined;
    if (file.endsWith('.level.ts')) home = pageOf(name);
    if (home === undefined) contents.leftOut.push(name);
    else contents.homes.set(file, IN_MAIN.includes(name) ? MAIN : home);
  }
  return contents;
}

/**
 * A screen can be opened only by code that says `GameType.<its name>`. What a screen's own file
 * says counts once that screen is named itself.
 */
function namedScreens(sources: Map<string, string>): Set<string> {
  const files = [...sources.keys()].filter((file) => !NOT_PLAYED.test(file));
  const screens = new Map(files.filter(isScreen).map((file) => [nameOf(file), file]));
  const named = new Set<string>();
  // It grows while it is gone through.
  const reached = new Set(files.filter((file) => !isScreen(file)));
  for (const file of reached) {
    for (const [, name = ''] of sources.get(file)?.matchAll(/\bGameType\.(\w+)/g) ?? []) {
      named.add(name);
      reached.add(screens.get(name) ?? file);
    }
  }
  return named;
}

function bundleOf(screen: string): string {
  const record = screenTable.find(({ gameType }) => GameType[gameType] === screen);
  if (!record) throw new Error(`The screen ${screen} has no row in the screen table`);
  return record.bundleName;
}

function pageOf(level: string): string | undefined {
  const place = LEVEL_ORDER.findIndex((number) => levelName(recordOf(number)) === level);
  return place < 0 ? undefined : `levels${Math.floor(place / LEVELS_TOGETHER) + 1}`;
}
