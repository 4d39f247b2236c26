export type { Walkthrough } from './hint';
export { blows, showTaskResult, type TaskResultText, throwTo } from './result';
export { roomHint, sceneHint, titleFrame } from './scenes/frame';
