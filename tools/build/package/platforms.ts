import type { PlatformKind } from '../../../src/core/platform/platform';

/** How the package of a platform for mini games differs from the others. */
export interface PlatformRow {
  /** Name of the platform's global object. */
  api: string;
  /** Names that the platform's tool reads in game.json and in project.config.json. */
  keys: { subpackages: string; applicationId: string };
  /** With this id the tool opens a package that has none of its own. */
  guestId: string;
}

export const platforms = {
  douyin: {
    api: 'tt',
    keys: { subpackages: 'subPackages', applicationId: 'appid' },
    guestId: 'testappid',
  },
  wechat: {
    api: 'wx',
    keys: { subpackages: 'subpackages', applicationId: 'appid' },
    guestId: 'touristappid',
  },
  qq: {
    api: 'qq',
    keys: { subpackages: 'subpackages', applicationId: 'qqappid' },
    guestId: '',
  },
} satisfies Partial<Record<PlatformKind, PlatformRow>>;

export type Platform = keyof typeof platforms;
