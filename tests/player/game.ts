// The game without a screen, as play-throughs and the robot run it. See tools/bundle.ts.
export { shareWith } from '../../src/app/other-windows';
export { startGame } from '../../src/app/start';
export { AppPlatform } from '../../src/core/platform/app-platform';
export { connectPlatform } from '../../src/core/platform/platform';
export { pretendVideos } from '../../src/core/platform/pretend-videos';
export { FIELDS, gameData } from '../../src/core/save/user-game-data';
export * as inspect from '../../src/dev/inspect';
export * from '../../src/dev/screens';
export * from '../../src/dev/staging';
export * from '../../src/dev/touch-areas';
export * as engine from '../../src/engine';
