// Bundled together with all play-through files, which fill this list.
export { playThroughs } from '../player/without-runner';
