// What a publisher has set, in the environment or in `.env.local`, is for the builds that he publishes.
// Tests and tools don't see it, and have settings of their own.
for (const name of Object.keys(process.env)) {
  if (name.startsWith('VITE_')) delete process.env[name];
}
Object.assign(process.env, {
  VITE_DOUYIN_VIDEOS: 'video-1, video-2, video-3',
  VITE_WECHAT_VIDEOS: 'video',
  VITE_QQ_VIDEOS: 'video',
  VITE_OPPO_VIDEOS: 'video',
  VITE_VIVO_VIDEOS: 'video',
});

/** Part of the configuration of all their builds, so that these read no such file. */
export const ownSettings = { envDir: false } as const;
