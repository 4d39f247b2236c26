export type { Walkthrough } from './hint';
export { blows, showTaskResult, type TaskResultText, throwTo } from './result';
export { sceneHint, titleFrame } from './scenes/frame';
