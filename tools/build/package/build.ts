import { readdirSync, statSync, writeFileSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { build, loadEnv } from 'vite';
import { leaveOut } from '../../../vite.config';
import { catalogue } from '../catalogue';
import { drawnPictures } from '../drawn-pictures';
import { type Platform, platforms } from './platforms';
import { FOLDER, picturesBesideCode, subpackages } from './subpackages';
import { withoutDev } from './without-dev';
import { withoutPage } from './without-page';

const ROOT = join(import.meta.dirname, '../../..');
const NAME = '从头再来';
/** Bytes of all that comes before the game begins, as the platforms allow it. */
const MAIN_LIMIT = 3 * 1024 * 1024;

export interface Package {
  folder: string;
  /** Bytes of the main package, called "", and of each subpackage. */
  sizes: Map<string, number>;
}

/**
 * Builds the game as a folder that the platform's own tool opens. The id that the platform gave to
 * the game comes from the environment or from `.env.local`, for instance `DOUYIN_ID`.
 */
export async function buildPackage(
  platform: Platform,
  folder = join(ROOT, 'dist', platform),
  { forTests = false } = {},
): Promise<Package> {
  const { api, keys, guestId } = platforms[platform];
  await build({
    root: ROOT,
    configFile: false,
    logLevel: 'warn',
    plugins: [
      catalogue,
      drawnPictures('png'),
      subpackages(),
      picturesBesideCode(),
      withoutPage,
      leaveOut,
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
      // Phones of the last five years read it as it is.
      target: ['safari15', 'chrome91'],
      lib: { entry: { game: 'src/mini-game.ts' }, formats: ['cjs'] },
      rolldownOptions: {
        output: {
          entryFileNames: '[name].js',
          chunkFileNames: '[name].js',
          assetFileNames: '[name]-[hash][extname]',
          codeSplitting: { groups: [{ name: 'shared', minShareCount: 2 }] },
        },
      },
    },
  });

  const sizes = measure(folder);
  const id = loadEnv('production', ROOT, '')[`${platform.toUpperCase()}_ID`];
  const describe = (file: string, details: object) =>
    writeFileSync(join(folder, file), `${JSON.stringify(details, null, 2)}\n`);
  describe('game.json', {
    deviceOrientation: 'portrait',
    [keys.subpackages]: [...sizes.keys()]
      .filter((name) => name)
      .map((name) => ({ name, root: `${FOLDER}/${name}/` })),
  });
  describe('project.config.json', {
    [keys.applicationId]: id ?? guestId,
    projectname: NAME,
    compileType: 'game',
    // The code is ready for phones; the tool would only make it larger.
    setting: { es6: false, enhance: false, minified: false },
  });
  return { folder, sizes };
}

/** Tells the sizes; the build is worth nothing when the platform refuses it. */
export function tellSizes({ folder, sizes }: Package): boolean {
  const fits = (sizes.get('') ?? 0) <= MAIN_LIMIT;
  console.log(relative(ROOT, folder));
  for (const [name, bytes] of sizes) {
    const what = name || `main package, ${MAIN_LIMIT / 1024} at most`;
    console.log(`${(bytes / 1024).toFixed(0).padStart(6)} KB  ${what}`);
  }
  if (!fits) console.error('The main package is too large: move things into other bundles.');
  return fits;
}

function measure(folder: string): Package['sizes'] {
  const sizes = new Map([['', 0]]);
  for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    const entry = statSync(join(folder, file));
    if (!entry.isFile()) continue;
    const [first, name = ''] = file.split(sep);
    const owner = first === FOLDER ? name : '';
    sizes.set(owner, (sizes.get(owner) ?? 0) + entry.size);
  }
  return sizes;
}
