export { showTaskResult } from './result';
export { sceneHint, titleFrame } from './scenes/frame';
