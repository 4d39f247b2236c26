// The game without a screen, as play-throughs and the robot run it. See tools/bundle.ts.
export { startGame } from '../../src/app/start';
export { connectPlatform } from '../../src/core/platform/platform';
export * as inspect from '../../src/dev/inspect';
export * as engine from '../../src/engine';
