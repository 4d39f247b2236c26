import { readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { build, loadEnv } from 'vite';
import { list } from '../../../src/core/platform/settings';
import { leaveOut, numbersForEnums } from '../../../vite.config';
import { findFiles } from '../../draw/find';
import { catalogue } from '../catalogue';
import { drawnPictures } from '../drawn-pictures';
import { licences } from '../licences';
import { contentsOf, MAIN } from './contents';
import { es2017 } from './es2017';
import { type Platform, platforms } from './platforms';
import { excessesOf, type Sizes, sizesIn, tableOf } from './sizes';
import { FOLDER, subpackages } from './subpackages';
import { withoutDev } from './without-dev';
import { withoutPage } from './without-page';

const ROOT = join(import.meta.dirname, '../../..');
const NAME = '从头再来';
const ENTRY = 'src/mini-game.ts';

export interface Package {
  folder: string;
  sizes: Sizes;
  /** The screens and levels that no player can reach. */
  leftOut: string[];
  /** Whether the publisher has given ad units for rewarded videos. */
  hasVideos: boolean;
}

/**
 * Builds the game as a folder that the platform's own tool opens. The id that the platform gave to
 * the game comes from the environment or from `.env.local`, for instance `DOUYIN_ID`.
 */
export async function buildPackage(
  platform: Platform,
  folder = join(ROOT, 'dist', platform),
  { forTests = false, envDir = ROOT as string | false } = {},
): Promise<Package> {
  const { api, keys, guestId } = platforms[platform];
  const sources = findFiles(/^src\/.*\.ts$/).map(
    (file) => [file, readFileSync(join(ROOT, file), 'utf8')] as const,
  );
  const contents = contentsOf(new Map(sources));
  await build({
    root: ROOT,
    envDir,
    configFile: false,
    logLevel: 'warn',
    plugins: [
      catalogue,
      drawnPictures('png'),
      subpackages(contents, ENTRY),
      es2017,
      licences,
      withoutPage,
      leaveOut,
      numbersForEnums,
      !forTests && withoutDev,
    ],
    define: {
      PLATFORM: JSON.stringify(platform),
      PLATFORM_API: api,
      FOR_TESTS: String(forTests),
      'process.env.NODE_ENV': '"production"',
    },
    build: {
      outDir: folder,
      copyPublicDir: false,
      lib: { entry: { game: ENTRY }, formats: ['cjs'] },
      rolldownOptions: {
        checks: { pluginTimings: false },
        output: {
          entryFileNames: '[name].js',
          assetFileNames: '[hash][extname]',
        },
      },
    },
  });

  const sizes = sizesIn(folder);
  const given = loadEnv('production', envDir, '');
  const name = platform.toUpperCase();
  const describe = (file: string, details: object) =>
    writeFileSync(join(folder, file), `${JSON.stringify(details, null, 2)}\n`);
  describe('game.json', {
    deviceOrientation: 'portrait',
    [keys.subpackages]: [...sizes.keys()]
      .filter((name) => name !== MAIN)
      .map((name) => ({ name, root: `${FOLDER}/${name}/` })),
  });
  describe('project.config.json', {
    [keys.applicationId]: given[`${name}_ID`] ?? guestId,
    projectname: NAME,
    compileType: 'game',
    // The code is ready for phones; the tool would only make it larger.
    setting: { es6: false, enhance: false, minified: false },
  });
  const hasVideos = list(given[`VITE_${name}_VIDEOS`]).length > 0;
  return { folder, sizes, leftOut: contents.leftOut, hasVideos };
}

/** Prints the sizes, and returns whether the platforms would take the package. */
export function tellSizes({ folder, sizes, leftOut, hasVideos }: Package): boolean {
  console.log(`${relative(ROOT, folder)}\n${tableOf(sizes)}`);
  console.log(`Left out, as no player can reach them: ${leftOut.join(', ')}`);
  if (!hasVideos) console.log('No ad units are set: what a video would pay for is free');
  const excesses = excessesOf(sizes);
  for (const excess of excesses) console.error(excess);
  return excesses.length === 0;
}
