export { dialogue, lines, soundBank } from './bank';
export { effects } from './effects';
export { after, bell, effect, music, noise, repeat, speech, string, voice } from './recipe';
