export type { Walkthrough } from './hint';
export { showTaskResult, type TaskResultText } from './result';
export { roomHint, sceneHint, titleFrame } from './scenes/frame';
