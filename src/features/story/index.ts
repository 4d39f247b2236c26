export type { Walkthrough } from './hint';
export { showTaskResult, type TaskResultText } from './result';
export { sceneHint, titleFrame } from './scenes/frame';
