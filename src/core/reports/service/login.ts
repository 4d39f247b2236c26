import type { LoginAnswer } from '../../../hosts/platform-api';
import { platform } from '../../platform/platform';

/** The query parameters by which an advertiser's link says where a player came from. */
const ORIGINS = [
  'clickid',
  'adid',
  'creativeid',
  'advertiser_id',
  'request_id',
  'projectid',
  'channel',
];

/** The platform's login codes; none when it refuses. */
export function platformCodes(): Promise<LoginAnswer> {
  return new Promise((success) => {
    const { api } = platform();
    if (api.login) api.login({ force: false, success, fail: () => success({}) });
    else success({});
  });
}

/** The fields of a login request that say how the game was opened. Only Douyin fills them in. */
export function origin(): object {
  const { kind, api } = platform();
  const { query, scene = '' } = (kind === 'douyin' && api.getLaunchOptionsSync?.()) || {};
  return {
    ...Object.fromEntries(ORIGINS.map((name) => [name, query?.[name] ?? ''])),
    adid: query?.adid ?? query?.promotionid ?? '',
    ostype: ostype(),
    scene: String(scene),
    launch: query ?? '',
  };
}

export function ostype(): '1' | '2' {
  return platform().api.getSystemInfoSync?.().platform === 'ios' ? '1' : '2';
}
