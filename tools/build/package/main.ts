import { buildPackage, tellSizes } from './build';
import { type Platform, platforms } from './platforms';

// Builds the game for the platforms that are named: "douyin", "wechat" …
for (const name of process.argv.slice(2)) {
  if (!(name in platforms)) {
    throw new Error(`There is no platform "${name}", only ${Object.keys(platforms).join(', ')}`);
  }
  if (!tellSizes(await buildPackage(name as Platform))) process.exitCode = 1;
}
